import type { OrderRecord, OrderStatusLogRow, TradeOrderRow } from '../../src/core/api/families/reportRecords.ts';
import { inDays, inMonths, localTime } from './days.ts';
import { latestProfile, riskName, type RiskProfile } from './riskProfiles.ts';
import { schemeOf } from './schemes.ts';
import type { BankAccount, Mandate, TradingAccount } from './trading.ts';

export type OrderSet = {
  ID: number;
  ClientId: number;
  ClientTradingID: number;
  /** The client's reason. */
  Description: string;
  GoalAssignID: number | null;
  PaymentModeId: number | null;
  /** The bank account that pays. */
  BankId?: number | null;
  /** What the exchange's payment page said: 0 failed, 1 success, 2 pending, null when there is nothing to pay. */
  PaymentStatus: number | null;
};

/** A row of the orders report and of its order set at once, with what the SIP report adds. */
export type Order = TradeOrderRow &
  OrderRecord & {
    ClientId: number;
    /** 1 mutual funds, 2 shares, 5 fixed deposits. */
    productType: number;
    /** The portfolio that was chosen for it. */
    GoalId: number | null;
    /** Where a switch leads. */
    ToProductID?: number;
    EndDate?: string;
    Frequency?: string;
    log: OrderStatusLogRow[];
  };

/** These orders repeat; the back end keeps them in lists of their own. */
export const isSystematic = ({ Transaction }: Order) => ['SIP', 'STP', 'SWP'].includes(Transaction);

export type Line = {
  productId: number;
  transaction: string;
  amount?: number;
  units?: number;
  folio?: string | null;
  toProductId?: number;
  /** How bold the client is, when he has a risk profile. */
  clientRisk?: number;
  /** For what is no mutual fund. */
  product?: { name: string; type: number; price: number };
  status?: 'Pending' | 'Settled' | 'Failed';
  date?: string;
  /** What only orders that repeat have. */
  systematic?: Partial<Order>;
};

const EXCHANGE_STATUS = { Pending: 'Pending Authorization', Settled: 'Processed by RTA', Failed: 'Rejected by RTA with Reason' };
const LAST_STEP = { Pending: [], Settled: ['Units allotted'], Failed: ['Failed'] };
/** Nothing has to be paid for a sale: it is under way at once. */
const isPaidFor = (transaction: string) => ['Purchase', 'SIP'].includes(transaction);

/** The product type of deposits, which are as safe as a company's bonds. */
const DEPOSIT = 5;

export function createOrder(ID: number, set: OrderSet, account: TradingAccount | undefined, line: Line): Order {
  const { productId, transaction, amount = 0, units = 0, folio = null, clientRisk, product, systematic } = line;
  const { status = 'Pending', date = localTime() } = line;
  const scheme = schemeOf(productId);
  const name = scheme?.Name ?? product?.name ?? `Product ${productId}`;
  const risk = scheme?.category.risk ?? (product?.type === DEPOSIT ? 2 : 4);
  return {
    ID,
    OrderID: ID,
    OrderSetId: set.ID,
    ClientId: set.ClientId,
    productType: product?.type ?? 1,
    ProductID: productId,
    Transaction: transaction,
    Type: transaction,
    OrderType: transaction,
    TransactionDate: date,
    OrderDate: date,
    GoalId: set.GoalAssignID,
    ToProductID: line.toProductId,
    SecurityName: name,
    DisplayName: name,
    ToDisplayName: schemeOf(line.toProductId)?.Name ?? null,
    FolioNo: folio,
    Logo: scheme?.house.Code ?? null,
    TradeCode: account?.TradeCode ?? '',
    Exchange: account?.ExchangeId ?? 1,
    SiteTransactionId: account?.SiteTransactionDetailsId ?? 1,
    Amount: amount,
    Quantity: units,
    Price: scheme?.nav ?? product?.price ?? 0,
    Rational: set.Description,
    TransactionStatus: status === 'Pending' && !isPaidFor(transaction) ? 'In Process' : status,
    OrderStatus: 2,
    ExchangeStatus: EXCHANGE_STATUS[status],
    UniqueNo: `U${ID}`,
    RegistrationNo: systematic ? `R${ID}` : null,
    PaymentStatus: set.PaymentStatus,
    PaymentModeId: set.PaymentModeId,
    OrderRemark: status === 'Failed' ? 'The payment did not arrive in time.' : '',
    ClientRiskId: clientRisk,
    ClientRiskName: riskName(clientRisk),
    ProductRiskId: risk,
    ProductRiskName: riskName(risk),
    Suitability: clientRisk !== undefined && risk <= clientRisk,
    ...systematic,
    // The units of an order that repeats come with its instalments.
    log: ['Order placed', ...(systematic ? [] : LAST_STEP[status])].map(step => ({ Status: step, StatusDate: date, AddDate: date })),
  };
}

/** What an order that repeats says of the mandate that pays it. */
export const paidBy = (bank: BankAccount | undefined, mandate: Mandate | undefined): Partial<Order> => ({
  BankName: bank?.BankName ?? '',
  AccNo: bank?.AccNo ?? '',
  MandateNumber: mandate?.MandateNumber ?? null,
  MandateStatus: mandate?.Status ?? null,
  MandateAmount: mandate?.MandateAmount ?? null,
});

/** A SIP without end. The exchange needs ten days before the first instalment. */
function monthly(SIPDay: number, daysAgo: number): Partial<Order> {
  const ready = inDays(10 - daysAgo);
  const [sameMonth, nextMonth] = [0, 1].map(months => inMonths(ready, months, SIPDay));
  return {
    StartDate: (sameMonth < ready ? nextMonth : sameMonth).slice(0, 10),
    EndDate: '2049-12-31',
    SIPDay,
    Frequency: 'MONTHLY',
    SysOrderStatus: 2,
    OrderStatus: 'Active',
    Status: '1',
    FirstOrderStatus: null,
  };
}

/** Trading account, days ago, the state of the payment, the order itself; of a SIP its day too. */
const PAST: [account: number, days: number, paid: number | null, line: Line, sipDay?: number][] = [
  [1012, 1, 2, { productId: 1021, transaction: 'Purchase', amount: 25000, status: 'Pending' }],
  [1011, 12, 1, { productId: 1011, transaction: 'Purchase', amount: 50000, folio: '410101/22' }],
  [2011, 20, 1, { productId: 1241, transaction: 'Purchase', amount: 20000 }],
  [1012, 27, 0, { productId: 1181, transaction: 'Purchase', amount: 15000, status: 'Failed' }],
  [1011, 41, null, { productId: 1081, transaction: 'Redeem', units: 120.5, folio: '410108/11' }],
  [1011, 418, null, { productId: 1011, transaction: 'SIP', amount: 10000, folio: '410101/22' }, 5],
  [2011, 407, null, { productId: 1241, transaction: 'SIP', amount: 4000 }, 15],
  [1021, 433, null, { productId: 1311, transaction: 'SIP', amount: 5000 }, 10],
  [1011, 90, null, { productId: 1081, transaction: 'Switch', amount: 30000, folio: '410108/11', toProductId: 1031 }],
  [1011, 118, 1, { productId: 1071, transaction: 'Purchase', amount: 40000 }],
  [
    1011,
    328,
    1,
    {
      productId: 2210,
      transaction: 'Purchase',
      amount: 150000,
      product: { name: 'Shriram Finance - Fixed Deposit - On-Maturity', type: 5, price: 1 },
    },
  ],
];

type Known = { accounts: TradingAccount[]; banks: BankAccount[]; mandates: Mandate[]; profiles: RiskProfile[] };

/** The orders of the past, each in a set of its own. */
export function pastOrders({ accounts, banks, mandates, profiles }: Known) {
  const orderSets: OrderSet[] = [];
  const orders = PAST.map(([id, days, PaymentStatus, line, sipDay], index) => {
    const account = accounts.find(({ ID }) => ID === id)!;
    const mandate = mandates.find(({ ClientTradingId }) => ClientTradingId === id);
    const bank = banks.find(({ ID }) => ID === mandate?.BankId);
    const set = {
      ID: 900 + index,
      ClientId: account.ClientId,
      ClientTradingID: id,
      Description: 'Long-term savings',
      GoalAssignID: account.ClientId * 10 + 1,
      PaymentModeId: PaymentStatus === null ? null : 2,
      PaymentStatus,
    };
    orderSets.push(set);
    const systematic = sipDay && { ...monthly(sipDay, days), ...paidBy(bank, mandate) };
    const date = inDays(-days).replace('T00:00', 'T11:24');
    const clientRisk = latestProfile(profiles, account.ClientId)?.RiskID;
    return createOrder(5000 + index, set, account, { status: 'Settled', ...line, date, clientRisk, ...(systematic && { systematic }) });
  });
  return { orderSets, orders };
}
