import { useMemo, useState } from 'react';
import type { HoldingRow, SummaryNode } from '../../core/api/families/portfolioRecords';
import { useNewerMoney } from '../../core/store/money';
import { useLoad } from '../../core/store/useLoad';
import { home } from '../../state/home/slice';
import { Popup } from '../../theme/Popup';
import { groupQuery } from './groupQuery';
import { select, VIEWS, type Selection, type ViewName } from './views';

const START: Selection = { sort: 'name', view: 'all' };
const NONE: HoldingRow[] = [];
const NO_GROUPS: SummaryNode[] = [];

/** Which of the holdings are shown, and in what order. What is chosen counts once it is applied. */
export function useSelection(productType: number, holdings: HoldingRow[] = NONE) {
  const { load, waitsFor } = useLoad<'groups'>();
  const [chosen, setChosen] = useState(START);
  const [applied, setApplied] = useState<Selection>();
  const [loaded, setLoaded] = useState<{ view: ViewName; groups: SummaryNode[] }>();
  const shown = useMemo(() => (applied ? select(holdings, applied) : holdings), [applied, holdings]);

  // Groups are rows of their own: with newer money they are old.
  useNewerMoney(chosen.asked, () => setChosen(START));
  useNewerMoney(applied?.asked, () => setApplied(undefined));

  async function chooseView(view: ViewName) {
    if (view === chosen.view) return;
    setChosen({ sort: chosen.sort, view });
    setLoaded(undefined);
    if (view === 'all') return;
    const answer = await load('groups', home.getChildSortOptionsRequest(groupQuery(productType, VIEWS[view].FilterBy)));
    if (!answer.ok) return setChosen(({ sort }) => ({ sort, view: 'all' }));
    setLoaded({ view, groups: answer.value.data?.Result ?? [] });
    setChosen(now => ({ ...now, asked: answer.asked }));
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
  }

  return {
    shown,
    applied,
    chosen,
    choose: (change: Partial<Selection>) => setChosen({ ...chosen, ...change }),
    chooseView,
    groups: loaded?.view === chosen.view ? loaded.groups : NO_GROUPS,
    loading: waitsFor !== undefined,
    apply,
    reset,
  };
}
