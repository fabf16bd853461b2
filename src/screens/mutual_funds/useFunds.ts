import { useCallback, useMemo, useState } from 'react';
import type { HoldingRow } from '../../core/api/families/portfolioRecords';
import { home } from '../../state/home/slice';
import { CONST } from '../../theme/constants';
import { useGroupings, type GroupedView } from '../holdings/useGroupings';
import { useHoldings } from '../holdings/useHoldings';
import { VIEWS, type Sort } from '../holdings/views';
import { organizeSchemesByCategory, sortFunds, type GroupField, type HoldingGroup } from './fundGroups';

const FUNDS = { type: CONST.PRODUCT_TYPES.MUTUAL_FUND, getList: home.getMFListRequest };
const NONE: HoldingRow[] = [];

/** The funds one by one, or in groups that are named by a field. */
type FundList = { rows: readonly HoldingRow[] } | { groups: HoldingGroup[]; groupBy: GroupField };

/** The client's funds, as he has them sorted or grouped, and the groups that he has opened. */
export function useFunds() {
  const held = useHoldings(FUNDS);
  const holdings = held.holdings ?? NONE;
  const { find, groupsOf, forget } = useGroupings(FUNDS.type);
  const [order, setOrder] = useState<{ sort: Sort } | { view: GroupedView }>();
  const [open, setOpen] = useState<readonly string[]>([]);
  const toggle = useCallback(
    (name: string) => setOpen(names => (names.includes(name) ? names.filter(other => other !== name) : [...names, name])),
    [],
  );

  const nodes = order && 'view' in order ? groupsOf(order.view) : undefined;
  const list = useMemo((): FundList => {
    if (order && 'sort' in order) return { rows: sortFunds(holdings, order.sort) };
    if (!order || !nodes) return { rows: holdings };
    const groupBy = VIEWS[order.view].name;
    return { groups: organizeSchemesByCategory(nodes, groupBy), groupBy };
  }, [order, nodes, holdings]);

  return {
    ...held,
    holdings,
    isKnown: held.holdings !== undefined,
    list,
    open,
    toggle,
    refresh() {
      setOrder(undefined);
      forget();
      held.refresh();
    },
    sort: (sort: Sort) => setOrder({ sort }),
    /** Without a view the funds stand one by one, as the back end has them. */
    async group(view?: GroupedView) {
      if (!view || (await find(view))) setOrder(view && { view });
    },
  };
}
