import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { i18Key } from '../../../i18n';
import { cartOrder } from './cartOrder';
import { lineOf, lumpSumLimits, monthlySip, withLimits, type Entry } from './lines';
import { orderFault, type Checkout } from './orderFault';

const item = { MFAddToCartId: 701, ScriptId: 11, ProductName: 'Alpha Equity Fund - Direct Growth', ProductOwnerId: 1 };
const limits = { least: 1000, leastInFolio: 200, multiplier: 0, riskId: 3 };
/** The client's choices before the limits came, and after. */
const line = (after: Entry = {}, before: Entry = {}) =>
  lineOf(item, { ...withLimits(before, { limits: after.limits ?? limits, sipDays: ['5', '20'] }), ...after });

const checkout = (part: Partial<Checkout> = {}): Checkout => ({
  lines: [line()],
  isSip: false,
  isFirstInstallment: false,
  portfolioId: 1,
  accountId: 2,
  exchangeId: 1,
  mode: i18Key.NET_BANKING,
  bankId: 3,
  mandateId: 4,
  paymentDetail: '',
  upiHandle: '',
  rationale: '',
  ...part,
});
const sip = (part: Partial<Checkout> = {}) => checkout({ isSip: true, mode: undefined, lines: [line({ sipDay: '20' })], ...part });
const steps = (amount: string, multiplier: number) => [line({ sipDay: '5', limits: { ...limits, least: 1, multiplier }, amount })];

test.each<[string, Checkout, string | undefined]>([
  ['a lump sum', checkout(), undefined],
  ['a SIP', sip(), undefined],
  ['no portfolio', checkout({ portfolioId: undefined }), 'Select Portfolio'],
  ['no account', checkout({ accountId: undefined }), 'Select UCC Number'],
  ['no amount', checkout({ lines: [line({ amount: '' })] }), 'Enter amount for Alpha Equity Fund (DG)'],
  ['an amount that is none', checkout({ lines: [line({ amount: '5oo0' })] }), 'Enter amount for Alpha Equity Fund (DG)'],
  ['an amount that only a program reads', checkout({ lines: [line({ amount: '1e5' })] }), 'Enter amount for Alpha Equity Fund (DG)'],
  [
    'too little for a new folio',
    checkout({ lines: [line({ amount: '900' })] }),
    'Amount must be greater than or equal to 1000 for Alpha Equity Fund (DG)',
  ],
  ['enough for a folio that exists', checkout({ lines: [line({ amount: '900' }, { folio: '12/3' })] }), undefined],
  ['an amount as the page writes it', checkout({ lines: [line({ amount: '10,000' })] }), undefined],
  ['a SIP without a day', sip({ lines: [line()] }), 'Please select SIP Day for Alpha Equity Fund (DG)'],
  ['a day that the exchange does not have', sip({ lines: [line({ sipDay: '28' })] }), 'Please select SIP Day for Alpha Equity Fund (DG)'],
  ['no bank', checkout({ bankId: undefined }), 'Select bank'],
  ['a SIP whose first instalment no bank pays', sip({ bankId: undefined, exchangeId: 2, mode: i18Key.UPI }), 'Select bank'],
  ['a SIP without a bank, which its mandate names', sip({ bankId: undefined }), undefined],
  ['a mandate whose bank nobody knows', checkout({ mode: i18Key.MANDATE, bankId: undefined }), 'Select bank'],
  ['a SIP without a mandate', sip({ mandateId: undefined }), 'Please select mandate first'],
  ['a mandate that is to pay, but is not chosen', checkout({ mode: i18Key.MANDATE, mandateId: undefined }), 'Please select mandate first'],
  ['UPI without a handle', checkout({ mode: i18Key.UPI }), 'Enter UPI details'],
  ['UPI on NSE, which asks itself', checkout({ mode: i18Key.UPI, exchangeId: 2 }), undefined],
  ['steps of a hundred', sip({ lines: steps('1550', 100) }), 'Multiplier result invalid, it should be integer for Alpha Equity Fund (DG)'],
  ['steps of fifty paise', sip({ lines: steps('100.5', 0.5) }), undefined],
])('%s', (_, order, fault) => expect(orderFault(order)).toBe(fault));

test('the least amount stands in the line until the client types one', () => {
  const lines = [
    line(),
    line({}, { folio: '12/3' }),
    line({ folio: '12/3' }),
    line({ amount: '' }),
    line({}, { amount: '7' }),
    lineOf(item),
  ];
  expect(lines.map(({ amount }) => amount)).toEqual(['1000', '200', '1000', '', '1000', '']);
});

test('limits that are missing forbid nothing', () => {
  expect(lumpSumLimits([])).toEqual({ least: 0, leastInFolio: 0, multiplier: 0, riskId: undefined });
  expect(monthlySip([], 1)).toEqual({ limits: { least: 0, leastInFolio: 0, multiplier: 0, riskId: undefined }, sipDays: [] });
});

test('of several rows of a frequency the last one counts; NSE names all frequencies in its first', () => {
  const row = (SIP_FREQUENCY: string, least: number) => ({ SIP_FREQUENCY, SIP_DATES: '1,5', SIP_MINIMUM_INSTALLMENT_AMOUNT: least });
  const rows = [row('WEEKLY', 100), row('MONTHLY', 500), row('MONTHLY', 700)];
  expect(monthlySip(rows, 1)).toMatchObject({ limits: { least: 700 }, sipDays: ['1', '5'] });
  expect(monthlySip([row('MONTHLY,QUARTERLY', 300)], 2)).toMatchObject({ limits: { least: 300 } });
});

beforeEach(() => void vi.useFakeTimers({ now: new Date(2028, 1, 10, 15, 20), toFake: ['Date'] }));
afterEach(() => void vi.useRealTimers());

const sent = (order: Checkout, clientRisk?: number) => {
  const { payment, lines } = cartOrder(order, 7, clientRisk);
  return { payment: payment?.(99), lines: lines({ ID: 99 }).payload.lstOrderRequest };
};

test.each([
  [3, 2, true],
  [3, 3, true],
  [3, 4, false],
  [undefined, 2, false],
  [3, undefined, false],
])('a client of risk %s and a scheme of risk %s: suitable is %s', (clientRisk, riskId, Suitability) => {
  const [bought] = sent(checkout({ lines: [line({ limits: { ...limits, riskId } })] }), clientRisk).lines;
  expect(bought).toMatchObject({ Suitability, ProductRiskId: riskId ?? null, OrderDate: '02/10/2028 03:20 pm' });
  expect(JSON.stringify(bought).includes('ClientRiskId')).toBe(clientRisk !== undefined);
});

test('a new folio has no number yet', () => {
  const [fresh, added] = sent(checkout({ lines: [line(), line({ folio: '12/3' })] })).lines;
  expect([fresh.FolioNo, added.FolioNo]).toEqual(['', '12/3']);
});

test.each([
  ['20', false, '02-20-2028', '02-20-2058'],
  ['17', false, '03-17-2028', '03-17-2058'], // within a week
  ['29', false, '02-29-2028', '02-28-2058'],
  ['5', true, '04-05-2028', '04-05-2058'],
  ['20', true, '03-20-2028', '03-20-2058'],
])('a SIP on day %s, first instalment now: %s', (sipDay, isFirstInstallment, StartDate, EndDate) => {
  const order = sip({ isFirstInstallment, lines: [line({ sipDays: [sipDay], sipDay })] });
  expect(sent(order).lines).toMatchObject([
    { SIPDay: sipDay, StartDate, LastOrderDate: StartDate, EndDate, NumOfInstallment: 360, MandateId: 4, BankId: 3 },
  ]);
});

test.each<[string, Partial<Checkout>, object | undefined]>([
  ['a SIP that begins later', { isSip: true, mode: undefined }, undefined],
  ['its first instalment', { isSip: true, mode: i18Key.UPI, exchangeId: 2 }, { PaymentModeId: 3, PayemtDetail: '', MandateId: 4 }],
  ['a transfer', { mode: i18Key.NEFT_RTGS }, { PaymentModeId: 1, PayemtDetail: 'N123', MandateId: null }],
  ['UPI after a transfer was typed', { mode: i18Key.UPI }, { PaymentModeId: 3, PayemtDetail: 'asha@bank' }],
  ['a mandate', { mode: i18Key.MANDATE }, { PaymentModeId: 4, PayemtDetail: '', MandateId: 4 }],
])('the payment of %s', (_, part, payment) => {
  const paid = sent(checkout({ paymentDetail: 'N123', upiHandle: 'asha@bank', ...part })).payment;
  if (payment) expect(paid).toMatchObject({ OrderSetId: 99, BankId: 3, AddUser: 7, ...payment });
  else expect(paid).toBeUndefined();
});
