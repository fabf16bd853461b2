import { useState } from 'react';
import type { SummaryNode } from '../../../core/api/families/portfolioRecords';
import { i18Key, useTranslation } from '../../../i18n';
import { FilterSheet } from '../../../theme/controls/FilterSheet';
import type { useSelection } from '../useSelection';
import { chosenOf, groupName, SORTS, subgroupsOf, VIEWS, type Sort, type ViewName } from '../views';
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
  const group = chosenOf(chosen.view, groups, chosen.group);
  const subgroups = chosen.view === 'asset' ? subgroupsOf(group) : [];
  const subgroup = chosenOf('category', subgroups, chosen.subgroup);

  return (
    <FilterSheet
      options={[
        { name: 'sort', label: t(i18Key.SORT_BY_FILTER) },
        { name: 'view', label: t(i18Key.VIEW_BY_FILTER) },
      ]}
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
            ...(view === chosen.view ? groups.flatMap(groupRows) : []),
          ])}
    </FilterSheet>
  );

  function groupRows(one: SummaryNode, at: number) {
    return [
      <Choice
        key={`${chosen.view} ${at}`}
        depth={1}
        label={groupName(chosen.view, one)}
        isSelected={one === group}
        onPress={() => choose({ group: one, subgroup: undefined })}
      />,
      ...(one === group ? subgroups : []).map((part, place) => (
        <Choice
          key={`${chosen.view} ${at} ${place}`}
          depth={2}
          label={groupName('category', part)}
          isSelected={part === subgroup}
          onPress={() => choose({ subgroup: part })}
        />
      )),
    ];
  }
}
