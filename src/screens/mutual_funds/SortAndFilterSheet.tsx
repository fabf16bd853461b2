import { useState } from 'react';
import type { HoldingRow } from '../../core/api/families/portfolioRecords';
import { useAsk } from '../../core/store/useAsk';
import { useOneRun } from '../../core/store/useOneRun';
import { i18Key, useTranslation } from '../../i18n';
import { home } from '../../state/home/slice';
import { CONST } from '../../theme/constants';
import { FilterSheet } from '../../theme/controls/FilterSheet';
import { Popup } from '../../theme/Popup';
import { Choice } from '../holdings/components/Choice';
import { groupQuery } from '../holdings/groupQuery';
import { SORTS, VIEWS, type Sort, type ViewName } from '../holdings/views';
import { organizeSchemesByCategory, sortFunds, type GroupField, type HoldingGroup } from './fundGroups';

/** The funds one by one, or in groups that are named by a field. */
export type FundList = { rows: readonly HoldingRow[] } | { groups: HoldingGroup[]; groupBy: GroupField };

type Chosen = { tab: 'sort' | 'view'; sort: Sort; view: ViewName };
const AT_FIRST: Chosen = { tab: 'sort', sort: 'name', view: 'all' };
const TABS = [
  { name: 'sort', label: i18Key.SORT_BY_FILTER },
  { name: 'view', label: i18Key.GROUP_BY },
] as const;
const CHOICES = { sort: SORTS, view: VIEWS };

type SortAndFilterSheetProps = {
  isOpen: boolean;
  dismissSheet: () => void;
  /** All funds, as the back end sends them. */
  holdings: readonly HoldingRow[];
  /** Those on view, in their order. */
  shown: readonly HoldingRow[];
  /** Groups come with the place of their question. */
  onApply: (list: FundList, asked?: number) => void;
};

/** Sorts the funds, or puts them into groups. Only the tab on view is applied; the choices stay for the next time. */
export function SortAndFilterSheet({ isOpen, dismissSheet, holdings, shown, onApply }: SortAndFilterSheetProps) {
  const ask = useAsk();
  const { t } = useTranslation();
  const [chosen, setChosen] = useState(AT_FIRST);
  const { run, isRunning } = useOneRun();

  function finish(list: FundList, asked?: number) {
    onApply(list, asked);
    dismissSheet();
  }

  async function group(view: Exclude<ViewName, 'all'>) {
    const { FilterBy, name } = VIEWS[view];
    const answer = await ask(home.getFilterDataRequest({ params: groupQuery(CONST.PRODUCT_TYPES.MUTUAL_FUND, FilterBy) }));
    if (answer.ok) return finish({ groups: organizeSchemesByCategory(answer.value?.Result ?? [], name), groupBy: name }, answer.asked);
    dismissSheet();
    if (!answer.reason && answer.message !== CONST.INTERNET_CONNECTION_ERROR) Popup.error(answer.message); // that one is told already
  }

  function apply() {
    const { tab, sort, view } = chosen;
    if (tab === 'sort') finish({ rows: sortFunds(shown, sort) });
    else if (view === 'all') finish({ rows: holdings });
    else void run(() => group(view));
  }

  function reset() {
    setChosen(AT_FIRST);
    finish({ rows: sortFunds(shown, AT_FIRST.sort) });
  }

  if (!isOpen) return null;
  return (
    <FilterSheet
      options={TABS.map(({ name, label }) => ({ name, label: t(label) }))}
      selected={chosen.tab}
      onSelect={tab => setChosen({ ...chosen, tab })}
      loading={isRunning}
      onApply={apply}
      onReset={reset}
      onClose={dismissSheet}>
      {Object.entries(CHOICES[chosen.tab]).map(([name, { label }]) => (
        <Choice key={name} label={t(label)} isSelected={name === chosen[chosen.tab]} onPress={() => setChosen({ ...chosen, [chosen.tab]: name })} />
      ))}
    </FilterSheet>
  );
}
