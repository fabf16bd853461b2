import { useEffect, useState } from 'react';
import type { CallAction } from '../../core/store/calls';
import { useAsk } from '../../core/store/useAsk';
import { useSelector } from '../../core/store/hooks';
import { EXCHANGE_IDS } from '../../core/utils/status';
import type { MasterListQuery } from '../../session/openingRecords';
import { siteRecord } from '../../session/selectors';

export const masterListQuery = (exchange: number | undefined): MasterListQuery => ({
  BSE: exchange === EXCHANGE_IDS.BSE ? 1 : 0,
  NSE: exchange === EXCHANGE_IDS.NSE ? 1 : 0,
  MFU: exchange === EXCHANGE_IDS.MFU ? 1 : 0,
  ClientRegType: 1,
});

/** What the site's exchange lets a client choose from. A list that an earlier step has loaded can be handed over as `known`. */
export function useMasterList<Row>(request: (query: MasterListQuery) => CallAction<any, Row[]>, known: Row[] = []) {
  const ask = useAsk();
  const exchange = useSelector(state => siteRecord(state)?.ExchangeId);
  const [rows, setRows] = useState(known);
  const [loading, setLoading] = useState(known.length === 0);

  useEffect(() => {
    if (!loading) return;
    ask(request(masterListQuery(exchange))).then(answer => {
      if (answer.ok && Array.isArray(answer.value)) setRows(answer.value);
      setLoading(false);
    });
  }, []);

  return { rows, loading };
}
