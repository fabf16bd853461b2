import { useState } from 'react';
import { useOneRun } from '../../core/store/useOneRun';
import { i18Key, useTranslation } from '../../i18n';
import { FilterSheet } from '../../theme/controls/FilterSheet';
import { Choice } from '../holdings/components/Choice';
import { SORTS, VIEWS, type Sort, type ViewName } from '../holdings/views';
import type { useFunds } from './useFunds';

type Chosen = { tab: 'sort' | 'view'; sort: Sort; view: ViewName };
const AT_FIRST: Chosen = { tab: 'sort', sort: 'name', view: 'all' };
const TABS = [
  { name: 'sort', label: i18Key.SORT_BY_FILTER },
  { name: 'view', label: i18Key.GROUP_BY },
] as const;
const CHOICES = { sort: SORTS, view: VIEWS };

type SortAndFilterSheetProps = Pick<ReturnType<typeof useFunds>, 'sort' | 'group'> & {
  isOpen: boolean;
  dismissSheet: () => void;
};

/** Sorts the funds, or puts them into groups. Only the tab on view is applied; the choices stay for the next time. */
export function SortAndFilterSheet({ isOpen, dismissSheet, sort, group }: SortAndFilterSheetProps) {
  const { t } = useTranslation();
  const [chosen, setChosen] = useState(AT_FIRST);
  const { run, isRunning } = useOneRun();

  async function apply() {
    if (chosen.tab === 'sort') sort(chosen.sort);
    else await group(chosen.view === 'all' ? undefined : chosen.view);
    dismissSheet();
  }

  function reset() {
    setChosen(AT_FIRST);
    sort(AT_FIRST.sort);
    dismissSheet();
  }

  if (!isOpen) return null;
  return (
    <FilterSheet
      options={TABS.map(({ name, label }) => ({ name, label: t(label) }))}
      selected={chosen.tab}
      onSelect={tab => setChosen({ ...chosen, tab })}
      loading={isRunning}
      onApply={() => void run(apply)}
      onReset={reset}
      onClose={dismissSheet}>
      {Object.entries(CHOICES[chosen.tab]).map(([name, { label }]) => (
        <Choice
          key={name}
          label={t(label)}
          isSelected={name === chosen[chosen.tab]}
          onPress={() => setChosen({ ...chosen, [chosen.tab]: name })}
        />
      ))}
    </FilterSheet>
  );
}
