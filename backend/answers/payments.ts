/*
 * Lists bank accounts and mandates, registers new mandates and stands in for the exchange's
 * payment page. A registered mandate goes into the shared list, where the mandate lists and the
 * placing of orders find it. The payment page only adds up an order set and links to a closing
 * page with the outcome in its address. The orders themselves change in a separate request,
 * NSEUpdatePaymentStatus, one order at a time.
 */
import { rowsOf, type Answers, type Ask } from '../ask.ts';
import { localTime } from '../data/days.ts';
import { serves, type Mandate } from '../data/trading.ts';
import { page } from '../pages.ts';

/**
 * The position is the ExchangeId, and the first entry fills place 0 because the IDs start at 1.
 * The numbers passed to register have to match this order.
 */
const EXCHANGES = ['', 'BSE', 'NSE', 'MFU'];

const withBank = ({ data }: Ask, mandate: Mandate) => {
  const bank = data.bankAccounts.find(({ ID }) => ID === mandate.BankId);
  const client = data.clients.find(({ ID }) => ID === mandate.ClientId);
  // The copy leaves the stored mandate untouched. A missing bank gives empty texts rather than
  // undefined, which the sorting by BankName in MandateList depends on.
  return {
    ...mandate,
    BankName: bank?.BankName ?? '',
    AccNo: bank?.AccNo ?? '',
    ExchangeName: EXCHANGES[mandate.ExchangeId],
    CLIENTNAME: client?.CLIENTNAME ?? '',
  };
};

/** What wasn't chosen travels as "null" or not at all. */
const fits = (wanted: string | undefined, value: number) => !Number(wanted) || Number(wanted) === value;

/** Registers an e-mandate. The exchanges say in fields of their own how it went. */
const register = (ExchangeId: number) => async (ask: Ask) => {
  const form = await ask.form();
  const read = (name: string) => String(form.get(name) ?? '');
  const account = ask.data.tradingAccounts.find(({ ID }) => ID === Number(read('ClientTradeId')));
  // The account number alone is not enough: the bank account also has to serve the trading
  // account. The test for account comes first so that serves is not called without one.
  const bank = ask.data.bankAccounts.find(one => one.AccNo === read('accountno') && account && serves(one, account));
  const own = account && rowsOf(ask, [account], account.ClientId).length > 0;
  // An amount that is missing, zero, negative or not a number fails the negated comparison. All
  // these cases share one refusal, and nothing has been written by then.
  if (!own || !bank || !(Number(read('amount')) > 0)) {
    return { StatusCode: 1, respStatus: 'Bank account not known', Msg: 'The exchange does not know this bank account.' };
  }
  const ID = Math.max(...ask.data.mandates.map(mandate => mandate.ID)) + 1;
  // The owner comes from the trading account, not from the form. The mandate number is built from
  // the ID, so mandate 12 gets "7100012".
  ask.data.mandates.push({
    ID,
    ClientId: account.ClientId,
    ExchangeId,
    ClientTradingId: account.ID,
    BankId: bank.ID,
    MandateNumber: String(7_100_000 + ID),
    MandateAmount: Number(read('amount')),
    Status: 'Approved',
    EndDate: read('enddate') || '2099-12-31',
  });
  return { StatusCode: 2, respStatus: '0', Msg: 'The mandate is registered.', Data: { IsSuccess: true, Remark: '' } };
};

/** Payment states: 0 failed, 1 success, 2 pending. */
const AFTER_PAYMENT = [
  { TransactionStatus: 'Failed', ExchangeStatus: 'Rejected/Reversal', step: 'Failed' },
  { TransactionStatus: 'In Process', ExchangeStatus: 'Authorized', step: 'Payment received' },
];

/**
 * An order that rowsOf holds back is treated as unknown, so the requests below need no check of
 * their own.
 */
const orderOf = (ask: Ask, id: unknown) =>
  ask.data.orders.find(order => order.ID === Number(id) && rowsOf(ask, [order], order.ClientId).length);

const paymentPage = (origin: string, set: unknown) => `${origin}/pages/exchange-payment?set=${Number(set)}`;

/** Banks, mandates, and what the exchanges know of an order. */
export const payments: Answers = {
  'Api/Bank/GetBankBySiteIdClientIdTradeId': (ask: Ask) => {
    const account = ask.data.tradingAccounts.find(({ ID }) => ID === Number(ask.query.clientTradeId));
    // Without a known trading account no bank passes, and the answer is an empty list.
    const banks = rowsOf(ask, ask.data.bankAccounts, ask.query.clientId).filter(bank => account && serves(bank, account));
    // Takes the exchanges field out of the answer through a copy, because serves may still need it
    // on the stored row.
    return banks.map(({ exchanges: _, ...bank }) => bank);
  },
  'Api/Lov/3021': [
    { Name: 'Net Banking', Value: 2 },
    { Name: 'UPI', Value: 3 },
    { Name: 'RTGS/NEFT', Value: 1 },
    { Name: 'Mandate', Value: 4 },
  ],
  'Api/Lov/3071': [
    { Name: 'Net Banking', Value: 2 },
    { Name: 'UPI', Value: 3 },
    { Name: 'NEFT', Value: 1 },
    { Name: 'RTGS', Value: 5 },
  ],
  'Api/LOV/7': [
    { Name: 'Physical Mandate', Value: 1 },
    { Name: 'XSIP Mandate', Value: 3 },
    { Name: 'E-Mandate', Value: 4 },
  ],

  'Api/bank/GetMandateList': (ask: Ask) => ({
    MandateList: rowsOf(ask, ask.data.mandates, ask.query.ClientId)
      .filter(
        ({ BankId, ExchangeId, ClientTradingId }) =>
          fits(ask.query.bankid, BankId) && fits(ask.query.exchange, ExchangeId) && fits(ask.query.ClientTradingId, ClientTradingId),
      )
      .map(mandate => withBank(ask, mandate)),
  }),
  'Api/bank/MandateList': (ask: Ask) => {
    const rows = rowsOf(ask, ask.data.mandates, ask.query.ClientId).map(mandate => withBank(ask, mandate));
    // Pages count from 0: index 2 with size 10 starts at row 20.
    const from = Number(ask.query.pageIndex) * Number(ask.query.pageSize);
    // map has made a new array, so sorting it does not disturb the shared list. Sorting comes
    // before slicing, as the order has to run across pages, and Total counts the rows of all
    // pages.
    return {
      Model: rows.sort((a, b) => b.BankName.localeCompare(a.BankName)).slice(from, from + Number(ask.query.pageSize)),
      Total: rows.length,
    };
  },
  'Api/NSE/GetEmandateChannelTypeNSE': {
    Data: [
      { Name: 'Net Banking', Value: 'NET' },
      { Name: 'Debit Card', Value: 'DEBIT' },
      { Name: 'Aadhaar', Value: 'AADHAAR' },
    ],
  },
  'Api/OnBoarding/UserCredentials': [{ MemberId: '10388', UserId: '1038801', Password: 'sample' }],
  'POST Api/BSE/CreateMandate': register(1),
  'POST Api/BSE/NseMandate': register(2),
  'POST Api/MFU/CreateMandate': register(3),

  'POST Api/NSE/OrderStatus': { StatusCode: 0, Message: 'The status is up to date.' },
  'POST Api/NSE/NSETransactionReport': (ask: Ask) => {
    const order = orderOf(ask, ask.query.orderId);
    // An unknown order is no error here; it just gives an empty list.
    return { StatusCode: 1, data: order ? [{ TRXN_STATUS: order.ExchangeStatus }] : [] };
  },
  'POST Api/NSE/NSESYSREGISTRATIONSReport': { StatusCode: 1, data: [] },
  'POST Api/NSE/RetriggerTransactionEmail': (ask: Ask) => {
    const order = orderOf(ask, ask.query.orderId);
    // On success the message is the payment link itself, otherwise it is the reason.
    return { IsSuccess: Boolean(order), Message: order ? paymentPage(ask.origin, order.OrderSetId) : 'The order is not known.' };
  },
  'POST Api/NSE/NSEUpdatePaymentStatus': (ask: Ask) => {
    const order = orderOf(ask, ask.query.OrderId);
    if (!order) return { IsSuccess: false, Message: 'The order is not known.' };
    const PaymentStatus = Number(ask.query.PaymentStatus);
    // Pending (2) has no entry in the table, so step is undefined and state is empty: only
    // PaymentStatus changes and nothing is logged. Taking step out keeps it from being written
    // onto the order.
    const { step, ...state } = AFTER_PAYMENT[PaymentStatus] ?? {};
    Object.assign(order, { PaymentStatus }, state);
    if (step) order.log.push({ Status: step, StatusDate: localTime(), AddDate: localTime() });
    return { IsSuccess: true };
  },

  'GET pages/exchange-payment': ({ query, data, origin }: Ask) => {
    const set = Number(query.set);
    // Every order of the set counts, and one without an amount adds 0. Orders of 5000 and 2500
    // show as ₹7,500.
    const amount = data.orders.filter(({ OrderSetId }) => OrderSetId === set).reduce((sum, order) => sum + (order.Amount ?? 0), 0);
    const ends = (status: string) => `${origin}/pages/set-payment?PaymentStatus=${status}&OrderSetId=${set}`;
    return page('Pay your order', `Order set ${set}: ₹${amount.toLocaleString('en-IN')}`, {
      Pay: ends('SUCCESS'),
      'Pay later': ends('PENDING'),
      Cancel: ends('FAILURE'),
    });
  },
  'GET pages/set-payment': page('Thank you', 'You can go back to the app.'),
};
