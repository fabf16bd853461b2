// @vitest-environment happy-dom
import { useEffect } from 'react';
import { expect, test } from 'vitest';
import { backEnd, signInAs } from '../../core/testing/backEnd';
import { until } from '../../theme/testing/client';
import { draw, press } from '../../theme/testing/draw';
import { useFilterLists } from './useFilterLists';
import { useScreener } from './useScreener';

const seen = new Set<string>();

/** What the client sees of the schemes. */
function Schemes() {
  const { rows, loading, query, change, renew } = useScreener(useFilterLists().assets);
  const text = loading ? 'waits' : `${rows?.length} of ${query.isRecommended ? 'the recommended' : 'all'}`;
  useEffect(() => void seen.add(text), [text]);
  return (
    <>
      <p>{text}</p>
      <button onClick={() => change({ isRecommended: false })}>All</button>
      <button onClick={renew}>Back from another page</button>
    </>
  );
}
const shown = () => document.querySelector('p')!.textContent;
const comes = (text: string) => until(() => shown() === text || undefined, text);
const SCHEMES = 'Api/MFRecommendation/GetMFRecommendedSchemes';
const answer = (count: number) => ({ Status: 1, MFRecommendedList: Array.from({ length: count }, (_, ScriptId) => ({ ScriptId })) });

test('who comes back before his schemes are there sees that they are on their way', async () => {
  signInAs('asha');
  backEnd.next({ path: SCHEMES, body: answer(3) });
  await draw(<Schemes />);
  await comes('3 of the recommended');
  backEnd.next({ path: SCHEMES, body: answer(7), after: 1000 });
  const [all, back] = document.querySelectorAll('button');
  await press(all);
  await press(back);
  expect(shown()).toBe('waits');
  await comes('7 of all');
});

test('where nothing is recommended he waits for the asset class that he begins with', async () => {
  signInAs('asha');
  backEnd.next({ path: SCHEMES, body: answer(0) });
  backEnd.next({ path: SCHEMES, body: answer(7) });
  backEnd.next({ path: 'Api/ProductCategory/GetAllAssetClassForMFRecommendation', after: 200 });
  seen.clear();
  await draw(<Schemes />);
  await comes('7 of all');
  expect([...seen]).toEqual(['waits', '7 of all']);
});
