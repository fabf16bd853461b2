import { beforeEach, expect, test } from 'vitest';
import '../../app/Store';
import { backEnd, signInAs } from '../../core/testing/backEnd';
import { onceOf } from './orderLines';
import { placeEach, type Lines } from './placeEach';

const SCHEMES = [1241, 1011, 1012];
const set = { ClientTradingID: 2011, Description: '', GoalAssignID: 2011, AddDate: '', AddUser: 201 };
const lines: Lines = SCHEMES.map(productId => opened => ({
  ...onceOf({ accountId: 2011, productId, folio: '1/2' }, opened, {}),
  OrderType: 'SELL',
  Amount: '1000',
}));

/** What the back end has in the latest set. */
const ordered = () =>
  backEnd.data.orders.filter(({ OrderSetId }) => OrderSetId === backEnd.data.orderSets.at(-1)?.ID).map(({ ProductID }) => ProductID);
beforeEach(() => void signInAs('asha'));

test('each order is placed once, in one set', async () => {
  expect(await placeEach(set, lines)).toEqual(SCHEMES.map(() => ({ isPlaced: true })));
  expect(ordered().sort()).toEqual([...SCHEMES].sort());
});

test.each([
  ['is refused', { status: 400, body: { message: 'Too little.' } }, { isPlaced: false, trouble: 'Your order was not placed. Too little.' }],
  [
    'is refused in plain text',
    { body: 'Client is not active' },
    { isPlaced: false, trouble: 'Your order was not placed. Client is not active' },
  ],
  ['gets an empty answer', { body: null }, { isPlaced: false, trouble: expect.stringContaining('may have been placed'), isInDoubt: true }],
])('one order %s, and the client learns of each what has become of it', async (_, fault, end) => {
  backEnd.next({ path: 'Api/orders/InsertOrderSet' });
  backEnd.next({ path: 'Api/orders/InsertOrder', ...fault, after: 100 }); // the last answer to come
  const ends = await placeEach(set, lines);
  expect(ends.filter(({ isPlaced }) => isPlaced)).toHaveLength(2);
  expect(ends.find(({ isPlaced }) => !isPlaced)).toEqual(end);
  expect(ordered().sort()).toEqual(SCHEMES.filter((_, index) => ends[index].isPlaced).sort());
});

test('without a set nothing is sent', async () => {
  backEnd.next({ path: 'Api/orders/InsertOrderSet', body: { Message: 'Not yours.' } });
  expect(await placeEach(set, lines)).toEqual(SCHEMES.map(() => ({ isPlaced: false, trouble: 'Your order was not placed. Not yours.' })));
  expect(backEnd.requests.at(-1)?.path).toBe('Api/orders/InsertOrderSet');
});
