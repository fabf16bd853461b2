/*
 * Holds the state of the drill-down sheet and decides when it may open. `open` takes the level
 * below a pressed row: ordinary rows are ready at once, while a goal goes through `breakDown`,
 * which asks for its parts. Either way the sheet's code is loaded alongside, and the sheet opens
 * only if that press is still the wanted one. A change of segment, members or focus drops the
 * press and closes the sheet.
 */
import { useIsFocused } from '@react-navigation/native';
import { startTransition, useCallback, useEffect, useRef, useState } from 'react';
import { currentState } from '../../../core/store/current';
import { useSelector } from '../../../core/store/hooks';
import { useNewerMoney } from '../../../core/store/money';
import { tellTrouble } from '../../../core/store/trouble';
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

/** What the sheet opens with, and when that was asked. */
type Opened = { first: DeepDiveParams; asked?: number };

/** Opens the sheet with what a row is made of. What a goal is made of has to be asked for first. */
export function useDrillDown(segmentId: string) {
  const ask = useAsk();
  const members = useSelector(({ Auth }) => Auth.selectedMembers);
  const isInView = useIsFocused();
  const [sheet, setSheet] = useState<{ isOpen: boolean } & Partial<Opened>>({ isOpen: false });
  const [isWaiting, setWaiting] = useState(false);
  // The latest press, compared by identity. It is a ref so that an `open` still waiting sees the
  // current value.
  const wanted = useRef<DeepDiveParams>(undefined);

  // Keeps `first`, so the sheet still has its content while it closes. The function must stay the
  // same one: the effect below depends on it, and its cleanup closes the sheet.
  const close = useCallback(() => setSheet(({ first }) => ({ isOpen: false, first })), []);
  useNewerMoney(sheet.asked, close);

  // What was pressed for other members, or on a page that the client has left, isn't opened any more.
  useEffect(
    () => () => {
      // Makes an `open` that is still waiting stop at its check.
      wanted.current = undefined;
      setWaiting(false);
      close();
    },
    [segmentId, members, isInView, close],
  );

  const breakDown = useCallback(
    async (goal: DeepDiveParams): Promise<Opened | undefined> => {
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
      // Gives no `Opened`, so `open` ends the waiting without opening the sheet.
      if (!answer.ok) return tellTrouble(answer);
      void newTotals({ goal: goal.clientGoalAssignId!, total: answer.value.GrandTotal }, answer.asked!);
      // Read from the store after the answer, since values from the render would date from before
      // the request. Without a new total, the goal's own amount stays the measure of the shares.
      const { ChildData = [], grandTotal } = currentState().Blacklist;
      return { first: { ...goal, data: ChildData, grandTotal: grandTotal ?? goal.grandTotal }, asked: answer.asked };
    },
    [ask],
  );

  const open = useCallback(
    async (below: DeepDiveParams) => {
      wanted.current = below;
      setWaiting(true);
      const isGoal = below.segment_type === SEGMENT_IDS.PORTFOLIO_ALLOCATION;
      const rows = { first: below, asked: currentState().Blacklist.moneySince };
      // Both must be done first, as the sheet draws a navigator that is unset until the preload
      // ends. If either rejects, the empty list leaves `opened` undefined.
      const [opened] = await Promise.all([isGoal ? breakDown(below) : rows, preloadDrillDown()]).catch(() => {
        Popup.error(CONST.INTERNET_CONNECTION_ERROR);
        return [];
      });
      // If B is pressed while A loads, A stops here and leaves `isWaiting` on for B.
      if (wanted.current !== below) return;
      setWaiting(false);
      if (opened) startTransition(() => setSheet({ isOpen: true, ...opened }));
    },
    [breakDown],
  );

  return { isOpen: sheet.isOpen, first: sheet.first, open, close, isWaiting };
}
