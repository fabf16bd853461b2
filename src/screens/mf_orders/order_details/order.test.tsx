// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import type { OrderRecord } from '../../../core/api/families/reportRecords';
import { textOf } from '../../../theme/testing/textOf';
import type { OrderDetailsParams } from './orderDetailsParams';
import { OrderHead } from './OrderHead';
import { OrderStatus } from './OrderStatus';
import { shownOrder } from './shownOrder';

/**
 * A pending purchase with id 7, unless a case says otherwise. `more` is spread last, so it can
 * replace the name too.
 */
const opened = (order: Partial<OrderDetailsParams['orderData']>, more?: Partial<OrderDetailsParams>): OrderDetailsParams => ({
  orderData: {
    OrderID: 7,
    OrderSetId: 1,
    Transaction: 'Purchase',
    TransactionStatus: 'Pending',
    ...order,
  } as OrderDetailsParams['orderData'],
  Name: 'Alpha',
  ...more,
});
/**
 * A deposit needs both of these: this one goes into the params, beside the row, and `fixedDeposit`
 * into the row itself.
 */
const deposit = { UsedByCFD: true } as const;
const fixedDeposit = { ProductType: 'Fixed Deposit', OrderType: 'Buy', Amount: 50000 };

// Each case gives the params, the order's record, the exchange's report and the whole text of the
// head. The row and the record disagree on purpose: in the first case the row says settled, but
// the record's `ExchangeStatus` wins and the order has failed. A SIP with `FirstOrderStatus` 1
// goes by the report alone, so without one it is in process even though its row is settled. The
// amount of 900 stays hidden as that order has no record, while a deposit keeps the 50,000 of its
// row even against a record that says 1.
test.each<[string, OrderDetailsParams, Partial<OrderRecord> | undefined, string | undefined, string]>([
  [
    'a purchase as the exchange has it',
    opened({ TransactionStatus: 'Settled' }),
    { Type: 'Purchase', ExchangeStatus: 'Rejected/Reversal', Amount: 150000 },
    undefined,
    'Buy Order Failed Alpha ₹1,50,000',
  ],
  [
    'a purchase that the exchange says nothing of',
    opened({ TransactionStatus: 'SETTLED' }),
    { OrderType: 'Purchase', Amount: 500.5 },
    undefined,
    'Buy Order Successful Alpha ₹500.5',
  ],
  [
    'a sale by units',
    opened({ Transaction: 'Redeem' }),
    { Amount: 0, Quantity: 12.5 },
    undefined,
    'Sell Order In Process Alpha Units: 12.5',
  ],
  [
    'a SIP whose first instalment went through',
    opened({ Transaction: 'SIP' }),
    { Type: 'SIP', FirstOrderStatus: 1, Amount: 1000 },
    'Processed by RTA',
    'SIP Order Successful Alpha SIP Amount ₹1,000',
  ],
  [
    'the same before the exchange has reported',
    opened({ Transaction: 'SIP', TransactionStatus: 'Settled' }),
    { Type: 'SIP', FirstOrderStatus: 1, Amount: 1000 },
    undefined,
    'SIP Order In Process Alpha SIP Amount ₹1,000',
  ],
  ['an order without its record', opened({ TransactionStatus: 'Failed', Amount: 900 }), undefined, undefined, 'Buy Order Failed Alpha'],
  ['a deposit without its record', opened(fixedDeposit, deposit), undefined, undefined, 'Buy Order Pending Alpha ₹50,000'],
  [
    'a deposit that is paid',
    opened(fixedDeposit, deposit),
    { PaymentStatus: 1, Amount: 1 },
    undefined,
    'Buy Order Successful Alpha ₹50,000',
  ],
])('the head of %s', (_, params, record, TRXN_STATUS, text) => {
  // A missing record has to stay undefined; spreading it into an object would make an order that
  // has only its row look like one whose record came.
  const order = shownOrder(params, record && ({ ID: 7, ...record } as OrderRecord));
  expect(textOf(<OrderHead order={order} report={TRXN_STATUS ? { TRXN_STATUS } : undefined} />)).toBe(text);
});

/**
 * Without a `StatusDate`, so the date has to come from `AddDate`; the capitals check that case
 * doesn't matter for a failure.
 */
const step = { Status: 'CANCELLED', AddDate: '2026-03-09T14:05:00' };
/**
 * An order the exchange still works on, with its payment pending. Cases spread it and change what
 * they are about; it names no payment mode, so those that depend on one add it.
 */
const onNSE = { Exchange: 2, OrderType: 'Purchase', OrderStatus: 2, PaymentStatus: 2, OrderDate: '2026-03-09', Amount: 500, Price: 10.25 };
const mail = 'Re-Trigger Transaction Email';

// The last two columns are words the card must have and words it must not have. Payment mode 3
// counts as online and offers to reprocess; mode 4 doesn't, and offers the mail. `OrderStatus` 3
// takes the refresh away, and so does 'Ended' on the SIP, whose `SysOrderStatus` of 2 would need
// 'Active' beside it. `Exchange` comes once as '2' to check that a text is read as a number.
test.each<[string, OrderDetailsParams, Partial<OrderRecord> | undefined, string[], string[]]>([
  [
    'paid online on NSE, whose id may come as a text',
    opened({ Rational: 'Why' }),
    { ...onNSE, Exchange: '2', PaymentModeId: 3, ClientRiskId: 3, ProductRiskId: 3 },
    [
      'Payment Status Pending',
      'Reprocess Payment',
      'Refresh Transaction Status',
      '09 March 2026 02:05:00 PM CANCELLED Failed',
      '₹500 / 0 / ₹10.25',
      'View Rationale',
    ],
    [mail, 'View Remarks'],
  ],
  ['paid by mandate on NSE, and done', opened({}), { ...onNSE, PaymentModeId: 4, OrderStatus: 3 }, [mail], ['Refresh']],
  ['that its client has just paid', opened({}, { isPaid: true }), onNSE, ['Payment Status Successful'], ['Reprocess']],
  ['that failed at the exchange all the same', opened({}, { isPaid: true }), { ...onNSE, PaymentStatus: 0 }, ['Payment Status Failed'], []],
  ['on BSE', opened({}), { ...onNSE, Exchange: 1 }, ['Order Type Purchase'], ['Payment Status', 'Refresh', 'Reprocess', mail]],
  [
    'a SIP that has ended on NSE',
    opened({ Transaction: 'SIP' }),
    {
      Exchange: 2,
      Type: 'SIP',
      SysOrderStatus: 2,
      OrderStatus: 'Ended',
      Status: '0',
      BankName: 'Coral',
      AccNo: '123456789',
      MandateNumber: 'U1',
      MandateAmount: 5000,
      Amount: 700,
    },
    ['Amount ₹700', 'Coral xxxx6789', 'Coral-U1 (MandateAmount:-5000)', 'First Order Status No', 'Status Failed'],
    ['Refresh', 'Suitability'],
  ],
  ['unknown but for its row', opened({}), undefined, ['Order Type Purchase', 'Order Remarks -'], ['₹', 'Suitability', 'Payment Status']],
  [
    'a deposit',
    opened({ ...fixedDeposit, TransactionDate: '2026-03-09' }, { ...deposit, Name: 'Issuer - 12 - Cumulative' }),
    undefined,
    ['Payment Status Pending', 'Date 09/03/2026', 'Order Type Buy', 'Amount ₹50,000', 'Scheme Type Cumulative'],
    ['CANCELLED', 'UCC', 'Rationale'],
  ],
])('the card of an order %s', (_, params, record, says, saysNot) => {
  const order = shownOrder(params, record && ({ ID: 7, ...record } as OrderRecord));
  const nothing = () => {};
  // Every case gets the same log, which lets the deposit's case show that its steps are held back.
  const text = textOf(
    <OrderStatus
      order={order}
      orderLogs={[step]}
      handlePortfolio={nothing}
      handleRefreshOrderStatus={nothing}
      handleRetriggerEmail={nothing}
    />,
  );
  // Words may stand anywhere on the card, so their order isn't checked.
  for (const words of says) expect(text).toContain(words);
  // Short entries rule out the most: '₹' forbids every amount, and 'Refresh' any label that
  // contains it.
  for (const words of saysNot) expect(text).not.toContain(words);
});

// Each case is given the same trouble. It gives way only in the last one, where the row itself
// brings a `PaymentStatus`; the deposit before it has none, so being a deposit isn't enough.
test.each([
  ['whose payment is not known', opened({}), 'No answer'],
  ['of the list of deposits', opened(fixedDeposit, deposit), 'No answer'],
  ['for a deposit that was just paid', opened({ ...fixedDeposit, PaymentStatus: 1 }, deposit), 'Payment Status Successful'],
])('without its record, an order %s says so', (_, params, says) => {
  const nothing = () => {};
  const text = textOf(
    <OrderStatus
      order={shownOrder(params)}
      trouble="No answer"
      handlePortfolio={nothing}
      handleRefreshOrderStatus={nothing}
      handleRetriggerEmail={nothing}
    />,
  );
  // Checks the start of the text, because trouble and payment share the first place on the card
  // and the facts follow in either case.
  expect(text.startsWith(says)).toBe(true);
});
