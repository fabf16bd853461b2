// @vitest-environment happy-dom
import { backEnd, signInAs } from '../testing/backEnd';
import { act } from 'react';
import { expect, test } from 'vitest';
import { Store } from '../../app/Store';
import { blacklist } from '../../state/blacklist/slice';
import { home } from '../../state/home/slice';
import { draw } from '../../theme/testing/draw';
import { callsUnderWay } from './callWorkflows';
import { usePages } from './usePages';

const SIZE = 25;
const PATH = 'Api/Reports/TradeOrders';
/** `$id` counts the records of an answer. */
const orders = (from: number, to: number) => Array.from({ length: to - from }, (_, at) => ({ $id: String(at + 2), OrderID: from + at }));

const page = (pageIndex: number, pageSize = SIZE, clientId = 201) =>
  home.getTradeOrdersRequest({ pageIndex, pageSize, sortCol: '', sortDir: '', clientId, productType: 1 });

/** The pages that the back end was asked for, with their sizes. */
const asked = () => backEnd.requests.map(({ query }) => `${query.pageIndex} ${query.pageSize}`);

/** A list on the screen. `step` gives how many rows it has once its move is over. */
async function drawList(options: { keepsRows?: boolean; changing?: 'TransactionStatus'[] } = {}) {
  signInAs('asha');
  backEnd.requests.length = 0;
  const list = { pages: undefined! as ReturnType<typeof usePages>, clientId: 201, step, ended };
  function Orders() {
    const pages = usePages(SIZE, (pageIndex, pageSize) => page(pageIndex, pageSize, list.clientId), options);
    list.pages = pages;
    return null;
  }
  async function step(move: 'load' | 'loadMore' | 'refresh' | 'renew', fault: object) {
    backEnd.next({ path: PATH, ...fault });
    await act(async () => list.pages[move]());
    return ended();
  }
  async function ended() {
    while (callsUnderWay) await act(() => new Promise<void>(resolve => setTimeout(resolve, 5)));
    return list.pages.rows?.length;
  }
  await draw(<Orders />);
  return list;
}

test('pages follow one another, each row once; a page that failed is asked again, and none after the last', async () => {
  const list = await drawList({ changing: ['TransactionStatus'] });
  const Total = 60;
  expect(await list.step('load', { body: { Model: orders(0, 25), Total } })).toBe(25);
  expect(await list.step('loadMore', { status: 500 })).toBe(25);
  expect(list.pages.trouble).toMatch(/went wrong/);
  // An order was placed meanwhile: the last row comes a second time, and may have changed.
  const settled = { OrderID: 24, TransactionStatus: 'Settled' };
  expect(await list.step('loadMore', { body: { Model: [settled, ...orders(25, 49)], Total } })).toBe(49);
  expect(list.pages.rows![24]).toEqual(settled);
  expect(list.pages.trouble).toBeUndefined();
  // Whoever comes back to the list finds his place in it, and what is as before is drawn no second time.
  const [first] = list.pages.rows!;
  expect(await list.step('renew', { body: { Model: orders(0, 50), Total } })).toBe(50);
  expect(list.pages.rows![0]).toBe(first);
  expect(list.pages.rows![24]).not.toEqual(settled);
  expect(await list.step('loadMore', { body: { Model: orders(50, 60), Total } })).toBe(60);
  await act(async () => list.pages.loadMore());
  expect(asked()).toEqual(['0 25', '1 25', '1 25', '0 50', '2 25']);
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

test('whoever was handed "load" loads the rows of the member who is chosen by then', async () => {
  signInAs('meera@example.com');
  backEnd.requests.length = 0;
  const handedOut: (() => void)[] = [];
  function Orders({ clientId }: { clientId: number }) {
    handedOut.push(usePages(SIZE, (pageIndex, pageSize) => page(pageIndex, pageSize, clientId)).load);
    return null;
  }
  const redraw = await draw(<Orders clientId={101} />);
  await redraw(<Orders clientId={102} />);
  await act(async () => handedOut[0]());
  await expect.poll(() => backEnd.requests.map(({ query }) => query.ClientId)).toEqual(['102']);
});

test.each([0, undefined])('all rows come where the id of each is %s', async OrderID => {
  const list = await drawList();
  const rows = (count: number) => Array.from({ length: count }, () => ({ OrderID }));
  expect(await list.step('load', { body: { Model: rows(25), Total: 30 } })).toBe(25);
  expect(await list.step('loadMore', { body: { Model: rows(5), Total: 30 } })).toBe(30);
  expect(await list.step('renew', { body: { Model: rows(30), Total: 30 } })).toBe(30);
  expect(new Set(list.pages.rows).size).toBe(30);
});

test('an order that repeats is there beside another one that has its id', async () => {
  const list = await drawList();
  await list.step('load', { body: { Model: orders(1, 26), Total: 26 } });
  expect(await list.step('loadMore', { body: { Model: [{ OrderID: 7, Transaction: 'SIP' }], Total: 26 } })).toBe(26);
});

test('rows that a page brings once more from further up stay there: nothing moves under the reader', async () => {
  const list = await drawList();
  await list.step('load', { body: { Model: orders(0, 25) } });
  await list.step('loadMore', { body: { Model: [...orders(25, 49), ...orders(3, 4)] } });
  expect(list.pages.rows!.map(({ OrderID }) => OrderID)).toEqual(orders(0, 49).map(({ OrderID }) => OrderID));
});

test('newer money waits for the page that the client has asked for', async () => {
  const list = await drawList();
  await list.step('load', { body: { Model: orders(0, 25), Total: 30 } });
  const news = await Store.dispatch(page(0));
  backEnd.next({ path: PATH, after: 1000, body: { Model: orders(25, 30), Total: 30 } });
  await act(async () => list.pages.loadMore());
  await act(async () => void Store.dispatch(blacklist.setMoneySince(news.ok ? news.asked! : 0)));
  expect(list.pages.waitsForMore).toBe(true);
  await list.ended();
  await expect.poll(asked).toEqual(['0 25', '0 25', '1 25', '0 50']);
});

test.each([
  ['renew', 'loadMore', '0 25'],
  ['loadMore', 'renew', '1 25'], // he opens an order while the next page is on its way, and comes back
] as const)('newer rows and the next page come together: %s, then %s', async (first, second, overtaken) => {
  const list = await drawList();
  const paid = { OrderID: 0, TransactionStatus: 'Settled' };
  await list.step('load', { body: { Model: orders(0, 25), Total: 30 } });
  // The two requests may arrive in either order.
  backEnd.next({ path: PATH, query: { pageSize: '25' }, after: 1000, body: { Model: [], Total: 30 } });
  await act(async () => list.pages[first]());
  expect(await list.step(second, { body: { Model: [paid, ...orders(1, 30)], Total: 30 } })).toBe(30);
  expect(list.pages.rows![0]).toEqual(paid);
  expect(asked().sort()).toEqual(['0 25', overtaken, '0 50'].sort());
});

test('a list that is renewed goes on to its end also where the back end gives one page at a time', async () => {
  const list = await drawList();
  await list.step('load', { body: { Model: orders(0, 25) } });
  await list.step('loadMore', { body: { Model: orders(25, 50) } });
  expect(await list.step('renew', { body: { Model: orders(0, 25) } })).toBe(25);
  expect(await list.step('loadMore', { body: { Model: orders(25, 50) } })).toBe(50);
  expect(await list.step('loadMore', { body: { Model: orders(50, 55) } })).toBe(55);
  expect(asked()).toEqual(['0 25', '1 25', '0 50', '1 25', '2 25']);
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
