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

test('pages follow one another, each row once; a page that failed is asked again, and none after the last', async () => {
  signInAs('asha');
  let pages!: ReturnType<typeof usePages>;
  const asked: number[] = [];
  function Orders() {
    pages = usePages(SIZE, pageIndex => {
      asked.push(pageIndex);
      return home.getTradeOrdersRequest({ pageIndex, pageSize: SIZE, sortCol: '', sortDir: '', clientId: 201, productType: 1 });
    });
    return null;
  }
  await draw(<Orders />);

  const step = async (move: () => void, fault: object) => {
    backEnd.next({ path: PATH, ...fault });
    await act(async () => move());
    while (pages.loading || pages.waitsForMore || pages.refreshing) await act(() => new Promise<void>(resolve => setTimeout(resolve, 5)));
    return pages.rows?.length;
  };
  const Total = 60;
  expect(await step(() => pages.load(), { body: { Model: orders(0, 25), Total } })).toBe(25);
  expect(await step(() => pages.loadMore(), { status: 500 })).toBe(25);
  expect(pages.trouble).toMatch(/went wrong/);
  // An order was placed meanwhile: the last row comes a second time.
  expect(await step(() => pages.loadMore(), { body: { Model: orders(24, 49), Total } })).toBe(49);
  expect(pages.trouble).toBeUndefined();
  expect(await step(() => pages.loadMore(), { body: { Model: orders(49, 60), Total } })).toBe(60);
  await act(async () => pages.loadMore());
  expect(asked).toEqual([0, 1, 1, 2]);
  expect(pages.total).toBe(60);
  expect(await step(() => pages.refresh(), { body: { Model: orders(0, 25), Total } })).toBe(25);
});
