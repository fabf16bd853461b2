import { useState } from 'react';
import type { Id } from '../../core/api/endpoint';
import { i18Key, useTranslation } from '../../i18n';
import { CheckBox } from '../../theme/controls/CheckBox';
import { FilterSheet } from '../../theme/controls/FilterSheet';
import { Spinner } from '../../theme/controls/Spinner';
import { Trouble } from '../../theme/controls/Trouble';
import { toggled } from './toggled';
import { assetName, type FilterLists } from './useFilterLists';
import { NOTHING_TICKED, type Ticked } from './schemeQuery';

const OPTIONS = [
  { name: 'houses', label: i18Key.AMC },
  { name: 'assets', label: i18Key.ASSET_CLASS },
  { name: 'categories', label: i18Key.CATEGORY },
] as const;

type MFRecommandationFilterProps = { lists: FilterLists; ticked: Ticked; onApply: (ticked: Ticked) => void; onClose: () => void };

/** Narrows the schemes by fund house, asset class and category. What is ticked counts when it is applied. */
export function MFRecommandationFilter({ lists, ticked, onApply, onClose }: MFRecommandationFilterProps) {
  const { t } = useTranslation();
  const [option, setOption] = useState<keyof Ticked>('houses');
  const [choice, setChoice] = useState(ticked);
  const { loading, trouble, load } = lists[option];
  const rows: { ID: Id; label: string }[] =
    {
      houses: lists.houses.rows?.map(({ ID, Name }) => ({ ID, label: Name })),
      assets: lists.assets.rows?.map(row => ({ ID: row.ID, label: assetName(row) })),
      categories: lists.categories.rows?.map(({ ID, Name }) => ({ ID, label: Name })),
    }[option] ?? [];

  return (
    <FilterSheet
      hasCross
      options={OPTIONS.map(({ name, label }) => ({ name, label: t(label) }))}
      selected={option}
      onSelect={setOption}
      onApply={() => onApply(choice)}
      onReset={() => onApply(NOTHING_TICKED)}
      onClose={onClose}>
      {loading && <Spinner />}
      {trouble && <Trouble text={trouble} retry={load} />}
      {rows.map(({ ID, label }) => (
        <CheckBox
          key={ID}
          label={label}
          isChecked={choice[option].includes(ID)}
          onPress={() => setChoice({ ...choice, [option]: toggled(choice[option], ID) })}
        />
      ))}
    </FilterSheet>
  );
}
