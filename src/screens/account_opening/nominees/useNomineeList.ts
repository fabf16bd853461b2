import { useEffect, useState } from 'react';
import type { CallAction } from '../../../core/store/calls';
import { useSelector } from '../../../core/store/hooks';
import { useAsk } from '../../../core/store/useAsk';
import { getNomineeIdentityTypesByExchange } from '../../../core/utils/tables';
import type { ExchangeRow } from '../../../session/openingRecords';
import { siteId, siteRecord } from '../../../session/selectors';

type Request = (payload: { params: { SiteId?: number } }) => CallAction<any, ExchangeRow[]>;

/** What the site's exchange accepts of nominees; nothing is asked for while `isWanted` is false. */
export function useNomineeList(request: Request, isWanted = true) {
  const ask = useAsk();
  const exchange = useSelector(state => siteRecord(state)?.ExchangeId);
  const SiteId = useSelector(siteId);
  const [rows, setRows] = useState<ExchangeRow[]>([]);
  const [loading, setLoading] = useState(isWanted);

  useEffect(() => {
    if (!isWanted) return;
    ask(request({ params: { SiteId } })).then(answer => {
      if (answer.ok) setRows(answer.value);
      setLoading(false);
    });
  }, []);

  return { rows: getNomineeIdentityTypesByExchange(exchange, rows), loading };
}
