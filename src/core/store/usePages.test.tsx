// @vitest-environment happy-dom
import { backEnd, signInAs } from '../testing/backEnd';
import { act } from 'react';
import { expect, test } from 'vitest';
import { home } from '../../state/home/slice';
import { draw } from '../../theme/testing/draw';
import { usePages } from './usePages';

const SIZE = 25;
const PATH = 'Api/Reports/TradeOrders';
const orders = (from: number, to: number) => Array.from({ length: to - from }, (_, at) => ({ OrderID: from + at }));

/** A list on the screen. `step` gives how many rows it has once its move is over. */
async function drawList(options?: { keepsRows: boolean }) {
  signInAs('asha');
  const list = { pages: undefined! as ReturnType<typeof usePages>, asked: [] as number[], clientId: 201, step };
  function Orders() {
    list.pages = usePages(
      SIZE,
      pageIndex => {
        list.asked.push(pageIndex);
        return home.getTradeOrdersRequest({ pageIndex, pageSize: SIZE, sortCol: '', sortDir: '', clientId: list.clientId, productType: 1 });
      },
      options,
    );
    return null;
  }
  async function step(move: 'load' | 'loadMore' | 'refresh', fault: object) {
    backEnd.next({ path: PATH, ...fault });
    await act(async () => list.pages[move]());
    while (list.pages.loading || list.pages.waitsForMore || list.pages.refreshing) await act(() => new Promise<void>(resolve => setTimeout(resolve, 5)));
    return list.pages.rows?.length;
  }
  await draw(<Orders />);
  return list;
}

test('pages follow one another, each row once; a page that failed is asked again, and none after the last', async () => {
  const list = await drawList();
  const Total = 60;
  expect(await list.step('load', { body: { Model: orders(0, 25), Total } })).toBe(25);
  expect(await list.step('loadMore', { status: 500 })).toBe(25);
  expect(list.pages.trouble).toMatch(/went wrong/);
  // An order was placed meanwhile: the last row comes a second time.
  expect(await list.step('loadMore', { body: { Model: orders(24, 49), Total } })).toBe(49);
  expect(list.pages.trouble).toBeUndefined();
  expect(await list.step('loadMore', { body: { Model: orders(49, 60), Total } })).toBe(60);
  await act(async () => list.pages.loadMore());
  expect(list.asked).toEqual([0, 1, 1, 2]);
  expect(list.pages.total).toBe(60);
  expect(await list.step('refresh', { body: { Model: orders(0, 25), Total } })).toBe(25);
});

test('what another question found is not shown where this one has failed', async () => {
  const list = await drawList();
  expect(await list.step('load', { body: { Model: orders(0, 25) } })).toBe(25);
  expect(await list.step('load', { status: 500 })).toBe(25);
  list.clientId = 202;
  expect(await list.step('load', { status: 500 })).toBeUndefined();
});

test.each([
  [false, 0],
  [true, 60],
])('pulled down, a list whose rows stay (%s) counts %i after an answer without any; opened anew, it has none', async (keepsRows, total) => {
  const list = await drawList({ keepsRows });
  await list.step('load', { body: { Model: orders(0, 25), Total: 60 } });
  expect(await list.step('refresh', { body: { Model: null, Total: 0 } })).toBe(total && 25);
  expect(list.pages.total).toBe(total);
  expect(await list.step('load', { body: { Model: [], Total: 0 } })).toBe(0);
});
