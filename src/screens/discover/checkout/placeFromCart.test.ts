import { beforeEach, expect, test, vi } from 'vitest';
import { schemeOf } from '../../../../backend/data/schemes';
import '../../../app/Store';
import { backEnd, signInAs } from '../../../core/testing/backEnd';
import { invest } from '../../../state/invest/slice';
import { orderList, purchaseLine } from '../../mf_orders/orderLines';
import type { Order } from '../../mf_orders/placeOrders';
import { noteOrdered, orderedRows } from './orderedRows';
import { placeFromCart } from './placeFromCart';

const [ASHA, MEERA] = [201, 101];
const items = [1031, 1241].map((ScriptId, index) => ({ MFAddToCartId: 701 + index, ScriptId, ProductName: '' }));
const order: Order = {
  set: { ClientTradingID: 2011, Description: '', GoalAssignID: 2011, AddDate: '', AddUser: ASHA },
  lines: set =>
    invest.addInsertOrderListRequest(
      orderList(items.map(({ ScriptId: productId }) => purchaseLine({ accountId: 2011, productId, amount: '5000', folio: '' }, set, {}))),
    ),
};

beforeEach(async () => {
  signInAs('asha');
  backEnd.data.cart = items.map(({ MFAddToCartId, ScriptId }) => ({ MFAddToCartId, ClientId: ASHA, scheme: schemeOf(ScriptId)! }));
  await noteOrdered(ASHA, [702]); // whose last order is in doubt
});

test.each([
  ['is placed', undefined, []],
  ['is refused', { path: 'Api/orders/InsertOrderList', body: { Status: '1' } }, [702]],
  ['is in doubt', { path: 'Api/orders/InsertOrderList', status: 500 }, [701, 702]],
  ['is placed, and stays in the cart', { path: 'Api/MFRecommendation/DeleteMFRecommendedAddToCart', status: 500 }, [701, 702]],
])('the device knows what may be bought already when the order %s', async (_, fault, rows) => {
  if (fault) backEnd.next(fault);
  await placeFromCart(order, ASHA, items);
  expect(await orderedRows(ASHA)).toEqual(rows);
  expect(await orderedRows(MEERA)).toEqual([]);
});

test('a scheme that was in no cart changes nothing of that', async () => {
  backEnd.next({ path: 'Api/orders/InsertOrderList', status: 500 });
  await placeFromCart(
    order,
    ASHA,
    items.map(({ MFAddToCartId: _, ...scheme }) => scheme),
  );
  expect(await orderedRows(ASHA)).toEqual([702]);
});

test('a device that can keep nothing keeps nobody from ordering', async () => {
  const setItem = vi.spyOn(localStorage, 'setItem').mockImplementation(() => {
    throw new Error('Full');
  });
  expect(await placeFromCart(order, ASHA, items)).toMatchObject({ isPlaced: true });
  setItem.mockRestore();
});
