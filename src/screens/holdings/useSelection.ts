/*
 * Keeps two selections apart: `chosen` follows each press, and `applied` decides which rows are
 * shown. `apply` copies the first into the second when nothing is missing, while the groups to
 * choose from come from `useGroupings`. Since those may be asked anew, the applied group is
 * matched with the present records on the way to the rows.
 */
import { useMemo, useState } from 'react';
import type { HoldingRow, SummaryNode } from '../../core/api/families/portfolioRecords';
import { Popup } from '../../theme/Popup';
import { useGroupings } from './useGroupings';
import { renewed, select, type Selection, type ViewName } from './views';

const START: Selection = { sort: 'name', view: 'all' };
/**
 * One lasting array: a new one for each render would make the memo below sort again every time.
 */
const NONE: HoldingRow[] = [];
const NO_GROUPS: SummaryNode[] = [];

/** Which of the holdings are shown, and in what order. What is chosen counts once it is applied. */
export function useSelection(productType: number, holdings: HoldingRow[] = NONE) {
  const { find, groupsOf, forget, loading } = useGroupings(productType);
  const [chosen, setChosen] = useState(START);
  const [applied, setApplied] = useState<Selection>();
  const groups = applied && groupsOf(applied.view);
  const shown = useMemo(() => (applied ? select(holdings, renewed(applied, groups)) : holdings), [applied, groups, holdings]);

  async function chooseView(view: ViewName) {
    const isChosen = view === chosen.view;
    // Group and subgroup are dropped, as they belong to the former view.
    if (!isChosen) setChosen({ sort: chosen.sort, view });
    if (view === 'all' || (isChosen && groupsOf(view))) return;
    // Only a failure goes back to all. Undefined means that a later press has taken over, whose
    // view must stay.
    if ((await find(view)) === false) setChosen(({ sort }) => ({ sort, view: 'all' }));
  }

  /** Tells whether the selection was complete. */
  function apply() {
    const missing = chosen.view !== 'all' && !chosen.group ? 'type' : chosen.view === 'asset' && !chosen.subgroup && 'sub type';
    if (missing) Popup.error(`Select any ${missing}`);
    else setApplied(chosen);
    return !missing;
  }

  function reset() {
    setChosen(START);
    setApplied(undefined);
    forget();
  }

  return {
    shown,
    applied,
    chosen,
    choose: (change: Partial<Selection>) => setChosen({ ...chosen, ...change }),
    chooseView,
    groups: groupsOf(chosen.view) ?? NO_GROUPS,
    loading,
    apply,
    reset,
  };
}
