import { useEffect, useEffectEvent } from 'react';
import type { HoldingRow } from '../../../core/api/families/portfolioRecords';
import { currentState, dispatch } from '../../../core/store/current';
import { clientIdOnView } from '../../../session/selectors';
import { home } from '../../../state/home/slice';

/** Asks what selling a holding would cost, which the fund's details show, and leaves nothing of them behind. */
export function useHoldingPage({ ScriptId = 0, FolioID = 0, CurrentUnits = 0 }: HoldingRow) {
  const open = useEffectEvent(() => {
    const clientId = clientIdOnView(currentState()) ?? '';
    dispatch(home.getTentativeSummaryRequest({ folioId: FolioID, unit: CurrentUnits, productId: ScriptId, clientId }));
  });
  useEffect(() => {
    open();
    return () => void dispatch(home.resetDetailsSheetData());
  }, []);
}
