import type { ReactNode } from 'react';
import { expect, test } from 'vitest';
import type { TradeOrderRow } from '../../core/api/families/reportRecords';
import { textOf, type State } from '../../theme/testing/textOf';
import { HoldingDetails } from '../mf_orders/account/HoldingDetails';
import { UCCandARN } from '../mf_orders/account/UCCandARN';
import { orderDetails } from '../mf_orders/order_details/orderDetailsParams';
import { MyFundItem } from './MyFundItem';
import { SIPListHeader } from './sips/SIPListHeader';

const fund = {
  ScriptName: 'Alpha Fund - Growth',
  InvestedCapital: 1500.5,
  CurrentValue: 0,
  XIRR: 2.345,
  ABS: 5,
  NetPL: 12.75,
  TodayPL: -3,
  TodayPLPer: -0.2,
};
const withPaise = { Auth: { isDecimalAmountFormated: true } };
const short = { Auth: { isAmtsFormated: true } };
/** What the family has gained today is no business of a single fund. */
const today = { Home: { dashboardAmounts: { TodayPL: 900, TodayPLPer: 1 } } };

test.each<[string, ReactNode, State, string]>([
  [
    'a fund',
    <MyFundItem item={fund} />,
    withPaise,
    'Alpha Fund (G) Invested ₹1,500.5 Current 0 XIRR 2.35% Gain / Loss ₹12 1 Day Change ₹-3 -0.20%',
  ],
  [
    'a fund with a SIP',
    <MyFundItem item={{ FolioNo: '7/1', SIP: 2500, SIPStatus: 'Active' }} />,
    today,
    '7/1 SIP : 2,500 Active Invested 0 Current 0 Gain / Loss 0 1 Day Change',
  ],
  ['one SIP', <SIPListHeader numberOfSchemes={1} totalAmount={0} />, {}, '1 Scheme Total Amt. 0'],
  ['several, in short', <SIPListHeader numberOfSchemes={3} totalAmount={4000} />, short, '3 Schemes Total Amt. ₹4.00 K'],
  ['no trading account', <UCCandARN />, {}, 'UCC : ARN :'],
  [
    'who inherits an account',
    <HoldingDetails dataObj={{ NomineeName: 'Asha', NomineePerc: 0, Nominee2Name: 'Ravi', Nominee2Perc: 33.333 } as never} />,
    {},
    'UCC Holding Details Nominee 1 Asha Nominee 2 Ravi - 33.33%',
  ],
])('%s', (_, part, state, text) => expect(textOf(part, state)).toBe(text));

test("an order's page gets a deposit with the issuer's picture, and a fund with its logo", () => {
  const order = { SecurityName: 'Alpha', Logo: null } as TradeOrderRow;
  expect(orderDetails(order)).toEqual({ orderData: order, Name: 'Alpha', Logo: null });
  expect(orderDetails({ ...order, Logo: 'ALPHA' }).Logo).toMatch(/Images\/AMC\/ALPHA\.png$/);
  expect(orderDetails(order, true)).toMatchObject({
    orderData: { ProductType: 'Fixed Deposit' },
    UsedByCFD: true,
    Icon: expect.anything(),
  });
});
