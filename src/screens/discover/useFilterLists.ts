import { useState } from 'react';
import type { FundHouseRow } from '../../core/api/families/products';
import type { AssetClassRow, SubCategoryRow } from '../../core/api/families/research';
import { rowsOf } from '../../core/store/fields';
import { useAsk } from '../../core/store/useAsk';
import { discover } from '../../state/discover/slice';

/** What schemes can be narrowed by. A list is absent until it is known. */
export type FilterLists = { houses?: FundHouseRow[]; assets?: AssetClassRow[]; categories?: SubCategoryRow[] };

export function useFilterLists() {
  const ask = useAsk();
  const [lists, setLists] = useState<FilterLists>({});
  const keep = (part: FilterLists) => setLists(known => ({ ...known, ...part }));

  async function loadHouses() {
    const answer = await ask(discover.getAllProductOwnerRequest());
    if (answer.ok) keep({ houses: rowsOf(answer.value) });
  }
  async function loadAssets() {
    const answer = await ask(discover.getAllAssetClassForMFRequest());
    if (answer.ok) keep({ assets: answer.value?.CategoryList ?? [] });
  }
  async function loadCategories() {
    const answer = await ask(discover.getAllSubCategoryRequest());
    if (answer.ok) keep({ categories: answer.value.AssetClassList ?? [] });
  }

  return {
    lists,
    /** Asks for what is not known yet. */
    complete() {
      if (!lists.houses) void loadHouses();
      if (!lists.assets) void loadAssets();
      if (!lists.categories) void loadCategories();
    },
  };
}

/** Tax savers go by their short name. */
export const assetName = ({ CategoryName }: AssetClassRow) => (/^elss/i.test(CategoryName) ? 'ELSS' : CategoryName);
