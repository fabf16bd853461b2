// @vitest-environment happy-dom
import { act } from 'react';
import { expect, test } from 'vitest';
import { backEnd, signInAs } from '../../core/testing/backEnd';
import { Store } from '../../app/Store';
import { i18Key } from '../../i18n';
import { session } from '../../session/slice';
import { draw, find, press, pressText, type } from '../../theme/testing/draw';
import { Pages } from '../../theme/testing/Pages';
import { BuyStock } from './order/BuyStock';
import { orderAmount, sharePortfolio, stockLine, stockOrderFault, type StockForm, type StockOrderParams } from './order/stockOrder';
import { cardAt } from './research/Carousel';

const form: StockForm = { accountId: 1, quantity: '4', isLimit: false, limitPrice: 12.5, rationale: '' };
const limit = { isLimit: true, limitPrice: '13' };
const purchase: StockOrderParams = {
  stockInfo: { ID: 2001, currentUnit: 10, RiskId: 3 },
  rateInfo: { Close: 12.5 },
  orderType: 'BUY',
  buySaleType: 'Buy',
};
const sale: StockOrderParams = { ...purchase, orderType: 'Sell' };

test.each<[string, Partial<StockForm>, StockOrderParams, string | undefined]>([
  ['nothing filled in: the account comes first', { accountId: undefined, quantity: ' ' }, purchase, i18Key.SELECT_UCC_NO],
  ['no quantity', { quantity: ' ' }, purchase, i18Key.ENTER_QUANTITY],
  ['a quantity that is no number', { quantity: 'four' }, purchase, i18Key.ENTER_VALID_QTY],
  ['less than nothing', { quantity: '-4' }, purchase, i18Key.ENTER_VALID_QTY],
  ['a purchase of more than is held', { quantity: '12' }, purchase, undefined],
  ['a sale of more than is held', { quantity: '12' }, sale, i18Key.ENTER_VALID_QTY],
  ['a sale of all', { quantity: '10' }, sale, undefined],
  ['a sale when nobody knows what is held', { quantity: '12' }, { ...sale, stockInfo: { ID: 1 } }, undefined],
  ['a quantity that only a program reads', { quantity: '1e2' }, purchase, i18Key.ENTER_VALID_QTY],
  ['a price that only a program reads', { isLimit: true, limitPrice: '0x10' }, sale, i18Key.ENTER_VALID_AMT],
  ['a sale for nothing', { isLimit: true, limitPrice: '0' }, sale, i18Key.ENTER_VALID_AMT],
  ['no price', {}, { ...purchase, rateInfo: {} }, i18Key.ENTER_VALID_AMT],
])('an order with %s', (_, part, params, fault) => expect(stockOrderFault({ ...form, ...part }, params)).toBe(fault));

test.each<[string, Partial<StockForm>, number | undefined, unknown]>([
  ['the price of one until a quantity is typed', { quantity: '' }, 12.5, 12.5],
  ['the quantity at today’s price', {}, 12.5, '50.00'],
  ['to the paisa', { quantity: '3' }, 0.335, '1.01'],
  ['the client’s own price', limit, 12.5, '13'],
  ['nothing without a price', {}, undefined, ''],
])('the amount is %s', (_, part, price, amount) => expect(orderAmount({ ...form, ...part }, price)).toBe(amount));

test.each([
  [3, purchase, {}, { TradeFlag: 'M', Suitability: true, ClientRiskId: 3, Amount: '50.00', Unit: '4', Price: 12.5, OrderStatus: 3 }],
  [2, sale, limit, { TradeFlag: 'L', Suitability: false, OrderType: 'Sell', Amount: '13' }],
  [undefined, purchase, {}, { Suitability: false, ClientRiskId: '' }],
])('the order of a client of risk %s', (clientRisk, params, part, line) =>
  expect(stockLine({ ...form, ...part }, params, { ID: 9 }, clientRisk)).toMatchObject(line),
);

const goals = (...types: number[]) => types.map((FeeType, index) => ({ ID: index + 1, GoalName: '', FeeType }));
test.each([
  [goals(2, 1, 1), 2],
  [goals(2), null],
  [[], ''],
])('of the portfolios %j shares go into %j', (all, id) => expect(sharePortfolio(all)).toBe(id));

test.each([
  [156, 0],
  [157, 1],
  [1000, 3],
  [1027.5, 4],
])('%i points into the cards dot %i is lit', (offset, dot) => expect(cardAt(offset, 1028, 5, 360)).toBe(dot));

test('a purchase goes out as it stands on the form', async () => {
  const loginUser = signInAs('meera@example.com');
  Store.dispatch(session.loginSuccess({ loginUser } as never));
  Store.dispatch(session.storeLoggedInUserId(loginUser.UserId));
  const answers = () => act(() => new Promise<void>(resolve => setTimeout(resolve, 300)));
  await draw(<Pages all={{ BuyStock: () => <BuyStock route={{ params: { ...purchase, selectedPortfolioId: 1011 } }} /> }} />);
  await answers();
  await press(find('[role="combobox"]'));
  await pressText('HW0101S'); // of her four accounts the only one that trades shares
  await type(find('input[aria-label="Quantity"]') as HTMLInputElement, '4');
  await pressText('Place Buy Order');
  await answers();

  expect(backEnd.requests.flatMap(({ method, body }) => (method === 'POST' ? [body] : []))).toMatchObject([
    { ClientTradingID: 1014, GoalAssignID: 1011 },
    { ClientTradingID: 1014, ProductID: 2001, OrderType: 'BUY', BuySellType: 'Buy', Unit: '4', Amount: '50.00', ClientRiskId: 4 },
  ]);
});
