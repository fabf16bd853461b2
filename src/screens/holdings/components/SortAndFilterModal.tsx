import { useState } from 'react';
import { joined } from '../../../core/utils/texts';
import { i18Key, useTranslation } from '../../../i18n';
import { FilterSheet } from '../../../theme/controls/FilterSheet';
import type { useSelection } from '../useSelection';
import { isSameGroup, isSameSubgroup, SORTS, subgroupsOf, VIEWS, type Sort, type ViewName } from '../views';
import { Choice } from './Choice';

type SortAndFilterModalProps = {
  selection: ReturnType<typeof useSelection>;
  views: readonly ViewName[];
  onReset: () => void;
  onClose: () => void;
};

/** Sorts the holdings, or leaves those of one asset class, category or issuer. */
export function SortAndFilterModal({ selection, views, onReset, onClose }: SortAndFilterModalProps) {
  const { t } = useTranslation();
  const [option, setOption] = useState<'sort' | 'view'>('sort');
  const { chosen, choose, chooseView, groups, loading, apply } = selection;

  return (
    <FilterSheet
      options={[{ name: 'sort', label: t(i18Key.SORT_BY_FILTER) }, { name: 'view', label: t(i18Key.VIEW_BY_FILTER) }]}
      selected={option}
      onSelect={setOption}
      loading={loading}
      onApply={() => apply() && onClose()}
      onReset={onReset}
      onClose={onClose}>
      {option === 'sort'
        ? (Object.keys(SORTS) as Sort[]).map(sort => (
            <Choice key={sort} label={t(SORTS[sort].label)} isSelected={sort === chosen.sort} onPress={() => choose({ sort })} />
          ))
        : views.flatMap(view => [
            <Choice key={view} label={t(VIEWS[view].label)} isSelected={view === chosen.view} onPress={() => chooseView(view)} />,
            ...(view === chosen.view ? groups.flatMap(group => groupRows(group)) : []),
          ])}
    </FilterSheet>
  );

  function groupRows(group: (typeof groups)[number]) {
    const view = VIEWS[chosen.view];
    const name = ('name' in view && group[view.name]) || '';
    const isSelected = isSameGroup(chosen.view, group, chosen.group);
    return [
      <Choice key={`${chosen.view} ${name}`} depth={1} label={name} isSelected={isSelected} onPress={() => choose({ group, subgroup: undefined })} />,
      ...(isSelected && chosen.view === 'asset' ? subgroupsOf(group) : []).map(subgroup => (
        <Choice
          key={joined([name, subgroup.FundClassName])}
          depth={2}
          label={subgroup.FundClassName ?? ''}
          isSelected={isSameSubgroup(subgroup, chosen.subgroup)}
          onPress={() => choose({ subgroup })}
        />
      )),
    ];
  }
}
