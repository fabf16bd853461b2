/*
 * Runs `findOrder` against an invented set of ten orders and counts the pages it asks for.
 */
import '../../../core/testing/backEnd';
import { expect, test } from 'vitest';
import type { TradeOrderRow } from '../../../core/api/families/reportRecords';
import type { Ask } from '../../../core/store/useAsk';
import { findOrder } from './findOrder';

const order = (OrderID: number) => ({ OrderID, OrderSetId: 1, Transaction: 'Purchase' }) as TradeOrderRow;

test.each([
  ['that are counted', { Total: 10 }, 2],
  ['that nobody counts', {}, 3],
  ['that nobody counts, on a back end that knows only one page', { isOnePage: true }, 2],
])(
  'an order is found on any page %s, and looked for no further',
  async (_, { Total, isOnePage }: { Total?: number; isOnePage?: boolean }, all) => {
    // `all` is what a fruitless search costs at five rows a page: two pages if the total is known,
    // three if only an empty page tells the end, two if the second page repeats the first.
    const set = Array.from({ length: 10 }, (_row, at) => ({ ID: at + 1 }));
    let pages = 0;
    const ask = (async ({ payload: { pageIndex, pageSize } }: any) => {
      pages++;
      const from = isOnePage ? 0 : pageIndex * pageSize;
      return { ok: true, value: { Model: set.slice(from, from + pageSize), Total } };
    }) as unknown as Ask;
    expect(await findOrder(ask, order(3))).toEqual({ ok: true, value: { ID: 3 } });
    expect(pages).toBe(1);
    expect(await findOrder(ask, order(7))).toEqual({ ok: true, value: isOnePage ? undefined : { ID: 7 } });
    // Order 7 took two more pages, as the count runs on from the first search.
    expect(pages).toBe(3);
    expect(await findOrder(ask, order(99))).toEqual({ ok: true, value: undefined });
    expect(pages).toBe(3 + all);
  },
);
