import '../../../core/testing/backEnd';
import { expect, test } from 'vitest';
import type { TradeOrderRow } from '../../../core/api/families/reportRecords';
import type { Ask } from '../../../core/store/useAsk';
import { findOrder } from './findOrder';

const order = (OrderID: number) => ({ OrderID, OrderSetId: 1, Transaction: 'Purchase' }) as TradeOrderRow;

test('an order is found on any page of its set, and looked for no further', async () => {
  const set = Array.from({ length: 12 }, (_, at) => ({ ID: at + 1 }));
  let pages = 0;
  const ask = (async ({ payload: { pageIndex, pageSize } }: any) => {
    pages++;
    return { ok: true, value: { Model: set.slice(pageIndex * pageSize, (pageIndex + 1) * pageSize), Total: set.length } };
  }) as unknown as Ask;
  expect(await findOrder(ask, order(7))).toEqual({ ok: true, value: { ID: 7 } });
  expect(pages).toBe(2);
  expect(await findOrder(ask, order(99))).toEqual({ ok: true, value: undefined });
  expect(pages).toBe(5);
});
