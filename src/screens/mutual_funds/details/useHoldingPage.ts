import { useEffect, useEffectEvent } from 'react';
import type { HoldingRow } from '../../../core/api/families/portfolioRecords';
import { currentState, dispatch } from '../../../core/store/current';
import { clientIdOnView } from '../../../session/selectors';
import { home } from '../../../state/home/slice';

/** Asks what selling a holding would cost, which the fund's details show, and leaves nothing of them behind. */
export function useHoldingPage({ ScriptId, FolioID, CurrentUnits }: HoldingRow) {
  const open = useEffectEvent(() => {
    const clientId = clientIdOnView(currentState()) ?? '';
    dispatch(home.getTentativeSummaryRequest({ folioId: FolioID ?? 0, unit: CurrentUnits ?? 0, productId: ScriptId ?? 0, clientId }));
  });
  useEffect(() => {
    open();
    return () => void dispatch(home.resetDetailsSheetData());
  }, []);
}
