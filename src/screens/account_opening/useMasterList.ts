import type { Question } from '../../core/store/calls';
import { useSelector } from '../../core/store/hooks';
import { useLookUp } from '../../core/store/useLookUp';
import { EXCHANGE_IDS } from '../../core/utils/status';
import type { MasterListQuery } from '../../session/openingRecords';
import { siteRecord } from '../../session/selectors';
import { toasts } from '../../theme/toasts';

const masterListQuery = (exchange: number | null | undefined): MasterListQuery => ({
  BSE: exchange === EXCHANGE_IDS.BSE ? 1 : 0,
  NSE: exchange === EXCHANGE_IDS.NSE ? 1 : 0,
  MFU: exchange === EXCHANGE_IDS.MFU ? 1 : 0,
  ClientRegType: 1,
});

const NONE: never[] = [];

/** What the site's exchange lets a client choose from. A list that an earlier step has loaded can be handed over as `known`. */
export function useMasterList<Row>(request: (query: MasterListQuery) => Question<Row[]>, known: Row[] = NONE) {
  const exchange = useSelector(state => siteRecord(state)?.ExchangeId);
  const { answer, retry, ...wait } = useLookUp(known.length ? undefined : request(masterListQuery(exchange)));
  const askAgain = () => {
    toasts.hide(); // what was said of the last try
    retry?.();
  };
  return { ...wait, rows: known.length ? known : (answer ?? NONE), retry: retry && askAgain };
}
