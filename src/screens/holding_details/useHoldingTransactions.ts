import { useEffect, useEffectEvent, useState } from 'react';
import type { HoldingRow } from '../../core/api/families/portfolioRecords';
import type { TransactionRow } from '../../core/api/families/reportRecords';
import { useSelector } from '../../core/store/hooks';
import { OVERTAKEN } from '../../core/store/useAsk';
import { useLoad } from '../../core/store/useLoad';
import { clientIdOnView, siteId as siteIdOf } from '../../session/selectors';
import type { Period } from '../../state/home/periods';
import { home } from '../../state/home/slice';
import { transactionQuery } from '../../state/home/transactionQuery';
import { CONST } from '../../theme/constants';

/** The newest transactions of a holding, or those of a period. `newest` is how many without one. */
export function useHoldingTransactions(holding: HoldingRow, productType: number, newest: number = CONST.DEFAULT_LIMIT) {
  const { load, waitsFor, trouble } = useLoad<'rows'>();
  const clientId = useSelector(clientIdOnView) ?? '';
  const siteId = useSelector(siteIdOf);
  const [period, setPeriod] = useState<Period>();
  const [rows, setRows] = useState<TransactionRow[]>();

  async function fetch(asked?: Period) {
    const query = transactionQuery(holding, { clientId, siteId, productType, period: asked, pageSize: asked ? CONST.LIMIT : newest });
    const answer = await load('rows', home.getTransactionListRequest(query));
    if (answer === OVERTAKEN) return;
    setRows(answer.ok ? (answer.value.data?.Model ?? []) : undefined);
  }
  const open = useEffectEvent(() => void fetch());
  useEffect(() => open(), []);

  return {
    rows,
    trouble,
    loading: waitsFor !== undefined,
    load: () => void fetch(period),
    period,
    /** Without a period it asks anew in any case; the same period is asked again only when it could not be had. */
    setPeriod(next?: Period) {
      setPeriod(next);
      if (!next || trouble || next.from !== period?.from || next.to !== period?.to) void fetch(next);
    },
  };
}
