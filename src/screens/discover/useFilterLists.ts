import { useEffect, useEffectEvent, useState } from 'react';
import type { AssetClassRow } from '../../core/api/families/research';
import type { Outcome, Question } from '../../core/store/calls';
import { rowsOf } from '../../core/store/fields';
import { troubleOf } from '../../core/store/trouble';
import { OVERTAKEN, useAsk } from '../../core/store/useAsk';
import { discover } from '../../state/discover/slice';

/** What schemes can be narrowed by. */
export function useFilterLists() {
  const houses = useList(discover.getAllProductOwnerRequest(), rowsOf);
  const assets = useList(discover.getAllAssetClassForMFRequest(), answer => rowsOf(answer?.CategoryList));
  const categories = useList(discover.getAllSubCategoryRequest(), answer => rowsOf(answer.AssetClassList));
  return {
    houses,
    assets,
    categories,
    /** Asks again for what could not be had. */
    complete: () => [houses, assets, categories].forEach(({ trouble, load }) => trouble && load()),
  };
}
export type FilterLists = ReturnType<typeof useFilterLists>;

/** A list that is asked for once. Its failure is told only where the client looks for it. */
function useList<Answer, Row>(request: Question<Answer>, rowsIn: (answer: Answer) => Row[]) {
  const ask = useAsk();
  const [answer, setAnswer] = useState<Outcome<Answer>>();

  async function load() {
    setAnswer(undefined);
    const next = await ask(request);
    if (next !== OVERTAKEN) setAnswer(next);
  }
  const begin = useEffectEvent(load);
  useEffect(() => void begin(), []);

  return {
    rows: answer?.ok ? rowsIn(answer.value) : undefined,
    loading: answer === undefined,
    trouble: answer && troubleOf(answer),
    load: () => void load(),
  };
}

/** Tax savers go by their short name. */
export const assetName = ({ CategoryName }: AssetClassRow) => (/^elss/i.test(CategoryName) ? 'ELSS' : CategoryName);
