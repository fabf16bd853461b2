import { startTransition, useCallback, useEffect, useRef, useState } from 'react';
import { currentState } from '../../../core/store/current';
import { useSelector } from '../../../core/store/hooks';
import { useAsk } from '../../../core/store/useAsk';
import { SEGMENT_IDS } from '../../../core/utils/tables';
import { blacklist } from '../../../state/blacklist/slice';
import { CONST } from '../../../theme';
import { Popup } from '../../../theme/Popup';
import { dayText } from '../../../core/utils/days';
import { newTotals } from '../figures';
import { about } from '../requests';
import type { DeepDiveParams } from './levels';
import { preloadDrillDown } from './MyInvestmentBottomSheet';

/** Opens the sheet with what a row is made of. What a goal is made of has to be asked for first. */
export function useDrillDown(segmentId: string) {
  const ask = useAsk();
  const members = useSelector(({ Auth }) => Auth.selectedMembers);
  const [sheet, setSheet] = useState<{ isOpen: boolean; first?: DeepDiveParams }>({ isOpen: false });
  const [isWaiting, setWaiting] = useState(false);
  const wanted = useRef<DeepDiveParams>(undefined);

  const close = useCallback(() => setSheet(({ first }) => ({ isOpen: false, first })), []);

  // What was pressed for other members, or on a page that the client has left, isn't opened any more.
  useEffect(
    () => () => {
      wanted.current = undefined;
      setWaiting(false);
      close();
    },
    [segmentId, members, close],
  );

  const breakDown = useCallback(
    async (goal: DeepDiveParams): Promise<DeepDiveParams | undefined> => {
      const answer = await ask(
        blacklist.getMyInvestmentPortfolioSegmentRequest({
          clientId: goal.clientId!,
          siteId: about().siteId,
          transDate: dayText(),
          productType: '',
          FilterBy: 1,
          segmentId: SEGMENT_IDS.PORTFOLIO_ALLOCATION,
          clientGoalAssignId: goal.clientGoalAssignId,
        }),
      );
      if (!answer.ok) return undefined;
      void newTotals({ goal: goal.clientGoalAssignId! }, answer.value.GrandTotal);
      const { ChildData = [], grandTotal } = currentState().Blacklist;
      return { ...goal, data: ChildData, grandTotal: grandTotal ?? goal.grandTotal };
    },
    [ask],
  );

  const open = useCallback(
    async (below: DeepDiveParams) => {
      wanted.current = below;
      setWaiting(true);
      const isGoal = below.segment_type === SEGMENT_IDS.PORTFOLIO_ALLOCATION;
      const [first] = await Promise.all([isGoal ? breakDown(below) : below, preloadDrillDown()]).catch(() => {
        Popup.error(CONST.INTERNET_CONNECTION_ERROR);
        return [];
      });
      if (wanted.current !== below) return;
      setWaiting(false);
      if (first) startTransition(() => setSheet({ isOpen: true, first }));
    },
    [breakDown],
  );

  return { ...sheet, open, close, isWaiting };
}
