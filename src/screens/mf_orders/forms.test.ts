import { expect, test } from 'vitest';
import { i18Key } from '../../i18n';
import { bankOption } from './bankOption';
import { debitedBank } from './debitedBank';
import { leastAmount, paymentFault, wholeAmountFault } from './faults';
import { purchaseLine, saleLine, switchLine } from './orderLines';
import type { Payment } from './paymentOf';
import { quantityFault, soldQuantity, type Count } from './sale/quantity';
import { portfoliosOf } from './usePortfolios';

const { AMOUNT, UNIT, ALL_UNITS, NET_BANKING, UPI, MANDATE, NEFT_RTGS, ONLY_RTGS } = i18Key;

const limits = { Minimum_Purchase_Amount: 5000, Minimum_Additional_Purchase_Amount: 1000 };
test.each([
  ['1000', 'New folio', 'Amount must be greater than or equal to 5000'],
  ['5000', 'New folio', undefined],
  ['1000', '630201/12', undefined],
  ['1000', '', 'Amount must be greater than or equal to 5000'],
  ['0', '630201/12', 'Enter amount'],
  ['5000.5', '630201/12', 'Enter valid amount'],
])('%s rupees into folio "%s"', (amount, folio, fault) => expect(wholeAmountFault(amount, leastAmount(limits, folio))).toBe(fault));

const [BSE, NSE, MFU] = [1, 2, 3];
test.each<[string, number, Partial<Payment>, string | undefined]>([
  [NET_BANKING, BSE, {}, undefined],
  [NET_BANKING, BSE, { bankId: undefined }, 'Select bank'],
  [MANDATE, BSE, {}, 'Please select mandate first'],
  [MANDATE, BSE, { mandateId: 2 }, undefined],
  [NEFT_RTGS, BSE, {}, 'Enter payment details'],
  [NEFT_RTGS, BSE, { paymentDetail: 'N123' }, undefined],
  [NEFT_RTGS, NSE, {}, undefined],
  [ONLY_RTGS, MFU, {}, 'Enter payment details'],
  [UPI, MFU, {}, 'Enter UPI details'],
  [UPI, NSE, {}, undefined],
])('%s on exchange %i with %o', (mode, exchangeId, part, fault) => {
  const payment = { mode, exchangeId, bankId: 1, paymentDetail: '', upiHandle: '', ...part } as Payment;
  expect(paymentFault(payment)).toBe(fault);
});

test.each([
  [{ AccNo: '502' }, 12, [12]],
  [{ AccNo: 502 }, 12, [12]],
  [{ AccNo: 'XXX2' }, 11, [11, 12, 13, 14]],
  [{ AccNo: 'XXX3' }, 11, [11, 12, 13, 14]],
  [{}, 11, [11, 12, 13, 14]],
  [undefined, 11, []],
])('a payment by the mandate %o comes from bank account %s, out of %o', (mandate, bankId, offered) => {
  const banks = ['501', '502', 'XXX3', 'XXX3'].map((AccNo, index) => bankOption({ ID: 11 + index, BankName: 'Coral', AccNo }));
  const debited = debitedBank({ banks, bankId: 11 } as never, mandate as never);
  expect([debited.bankId, debited.banks.map(({ ID }) => ID)]).toEqual([bankId, offered]);
});

const holding = { CurrentUnits: 120.5, CurrentValue: 15000.75 };
const set = { ID: 99, GoalAssignID: 7 };
const choice = { accountId: 1, productId: 2, folio: '410101/22' };
test('a purchase, as it travels', () => {
  const line = purchaseLine({ ...choice, amount: '5000' }, set, { clientRisk: 3, productRisk: 4 });
  expect(JSON.stringify({ ...line, OrderDate: '' })).toBe(
    '{"ClientTradingID":1,"OrderSetID":99,"ToProductID":null,"ProductID":2,"OrderType":"Purchase","Amount":"5000","Unit":0,' +
      '"OrderStatus":3,"OrderDate":"","FolioNo":"410101/22","ToFolioNo":null,"ToGoalAssignID":null,"BuySellType":"Buy",' +
      '"DividentReinvestment":null,"DPTxn":null,"ToDPTxn":null,"IsFee":0,"Price":null,"securityId":null,"ClientRiskId":3,' +
      '"ProductRiskId":4,"TradeFlag":"","Suitability":false,"IsFromApplication":true,"OrderRemarks":"","ExchangeScheme_Code":""}',
  );
});

test.each<[Count, string, string | object]>([
  [AMOUNT, '15000.00', { Amount: '15000', Unit: 0, AllUnits: 0 }],
  [AMOUNT, '14999.50', 'Enter valid amount'],
  [AMOUNT, '15001', 'Value must be less than 15000.75'],
  [AMOUNT, '', 'Enter amount'],
  [UNIT, '120.5', { Amount: 0, Unit: '120.5', AllUnits: 0 }],
  [UNIT, '1,20.5', 'Please enter valid unit'],
  [UNIT, '120.501', 'Value must be less than 120.5'],
  [UNIT, '', 'Please enter unit'],
  [UNIT, '0', 'Please enter valid unit'],
  [UNIT, '1,2', 'Please enter valid unit'],
  [UNIT, '1e2', 'Please enter valid unit'],
  [ALL_UNITS, '120.5', { Amount: 0, Unit: 120.5, AllUnits: 1 }],
])('a sale by %s of "%s"', (count, text, end) => {
  const quantity = { count, text };
  const fault = quantityFault(quantity, holding);
  if (typeof end === 'string') return expect(fault).toBe(end);
  expect(fault).toBeUndefined();

  const sale = { ...choice, ...soldQuantity(quantity, holding) };
  const risks = { clientRisk: 3, productRisk: 4 };
  const both = {
    ...end,
    ClientTradingID: 1,
    ProductID: 2,
    OrderSetID: 99,
    FolioNo: '410101/22',
    ToFolioNo: null,
    OrderStatus: 3,
    OrderDate: expect.any(String),
    ClientRiskId: 3,
    ProductRiskId: 4,
    Suitability: false,
    DPTxn: null,
    ToDPTxn: null,
    IsFee: 0,
    Price: null,
    securityId: null,
    TradeFlag: '',
    IsFromApplication: true,
    OrderRemarks: '',
    ExchangeScheme_Code: '',
  };
  const sold = { OrderType: 'Redeem', BuySellType: 'Sell', bankId: 5, ToProductID: null, ToGoalAssignID: null, DividentReinvestment: null };
  expect(saleLine(sale, 5, set, risks)).toEqual({ ...both, ...sold });
  const switched = { OrderType: 'Switch', BuySellType: 'Fresh', ToProductID: 6, ToGoalAssignID: 7, DividentReinvestment: 'Y' };
  return expect(switchLine({ ...sale, dividend: 'Y' }, 6, set, risks)).toEqual({
    ...both,
    ...switched,
    IsFirstInstallmentProcessed: '',
    MandateId: '',
  });
});

const goals = ['Wealth Creation', 'Education - Anaya', 'Education Fund'].map((GoalName, ID) => ({
  ID,
  GoalName,
  IsWealthCreation: ID === 0,
}));
test.each([
  ['a new investment', undefined, [0, 1, 2], 0],
  ['a holding', ['Education', 'Education'], [1], 1],
  ['a holding of two portfolios', ['Education', 'Wealth Creation'], [0, 1], 0],
  ['a holding whose portfolio is not known', [null], [0, 1, 2], undefined],
])('%s goes into its portfolio, or the client chooses', (_, held, offered, preset) => {
  const { portfolios, usual } = portfoliosOf(
    goals,
    held?.map(PortfolioName => ({ PortfolioName })),
  );
  expect([portfolios.map(({ ID }) => ID), usual?.ID]).toEqual([offered, preset]);
  expect(portfoliosOf([goals[1]], []).usual).toBe(goals[1]); // there is no other
});
