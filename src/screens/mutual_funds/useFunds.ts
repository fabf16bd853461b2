import { useCallback, useState } from 'react';
import type { HoldingRow } from '../../core/api/families/portfolioRecords';
import { currentState } from '../../core/store/current';
import { useNewerMoney } from '../../core/store/money';
import { home } from '../../state/home/slice';
import { CONST } from '../../theme/constants';
import { useHoldings } from '../holdings/useHoldings';
import type { FundList } from './SortAndFilterSheet';

const FUNDS = { type: CONST.PRODUCT_TYPES.MUTUAL_FUND, getList: home.getMFListRequest };
const NONE: HoldingRow[] = [];

/** The client's funds, as he has them sorted or grouped, and the groups that he has opened. */
export function useFunds() {
  const held = useHoldings(FUNDS);
  const holdings = held.holdings ?? NONE;
  const [arranged, setArranged] = useState<{ list: FundList; asked: number }>();
  const [open, setOpen] = useState<readonly string[]>([]);
  const toggle = useCallback(
    (name: string) => setOpen(names => (names.includes(name) ? names.filter(other => other !== name) : [...names, name])),
    [],
  );
  // Funds that are asked anew come as the back end has them.
  const forget = () => setArranged(undefined);
  useNewerMoney(arranged?.asked, forget);

  return {
    ...held,
    holdings,
    isKnown: held.holdings !== undefined,
    list: arranged?.list ?? { rows: holdings },
    open,
    toggle,
    refresh() {
      forget();
      held.refresh();
    },
    /** Groups are asked on their own, the others are those on view. */
    arrange: (list: FundList, asked = currentState().Blacklist.moneySince) => setArranged({ list, asked }),
  };
}
