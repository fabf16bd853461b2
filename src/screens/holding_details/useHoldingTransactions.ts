import { useEffect, useEffectEvent, useState } from 'react';
import type { HoldingRow } from '../../core/api/families/portfolioRecords';
import type { TransactionRow } from '../../core/api/families/reportRecords';
import { useSelector } from '../../core/store/hooks';
import { useLoad } from '../../core/store/useLoad';
import { dayText } from '../../core/utils/dayText';
import { clientIdOnView, siteId as siteIdOf } from '../../session/selectors';
import { home } from '../../state/home/slice';
import { CONST } from '../../theme/constants';
import type { Period } from '../holdings/periods';

/** The newest transactions of a holding, or those of a period. `newest` is how many without one. */
export function useHoldingTransactions({ ScriptId, FolioNo }: HoldingRow, productType: number, newest: number = CONST.DEFAULT_LIMIT) {
  const { load, waitsFor, trouble } = useLoad<'rows'>();
  const clientId = useSelector(clientIdOnView) ?? '';
  const siteId = useSelector(siteIdOf);
  const [period, setPeriod] = useState<Period>();
  const [rows, setRows] = useState<TransactionRow[]>();

  async function fetch(asked?: Period) {
    const answer = await load(
      'rows',
      home.getTransactionListRequest({
        fromDate: asked?.from ?? '01/01/2000',
        toDate: asked?.to ?? dayText(),
        siteId,
        clientId,
        folioNo: productType === CONST.PRODUCT_TYPES.MUTUAL_FUND ? FolioNo : undefined, // the back end knows only funds by folio
        schemeName: ScriptId,
        productType,
        sortDirection: CONST.DESC,
        sortColumn: CONST.TRANSACTION_DATE,
        pageIndex: 0,
        pageSize: asked ? CONST.LIMIT : newest,
        transactionStatus: 2,
        assetType: 0,
        categoryType: 0,
        amc: 0,
      }),
    );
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
    /** Without a period it asks anew in any case: so a list that failed has a second try. */
    setPeriod(next?: Period) {
      setPeriod(next);
      if (!next || next.from !== period?.from || next.to !== period?.to) void fetch(next);
    },
  };
}
