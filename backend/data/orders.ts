import type { OrderRecord, OrderStatusLogRow, TradeOrderRow } from '../../src/core/api/families/reportRecords.ts';
import { schemeOf } from './schemes.ts';
import type { TradingAccount } from './trading.ts';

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
    EndDate?: string;
    Frequency?: string;
    log: OrderStatusLogRow[];
  };

/** These orders repeat; the back end keeps them in lists of their own. */
export const isSystematic = ({ Transaction }: Order) => ['SIP', 'STP', 'SWP'].includes(Transaction);

const RISKS = ['Conservative', 'Moderately Conservative', 'Balanced', 'Moderately Balanced', 'Aggressive'];

/** Without a zone, as the back end writes every time: "2026-03-09T14:05:00". */
export const localTime = (date = new Date()) =>
  new Date(date.getTime() - date.getTimezoneOffset() * 60_000).toISOString().slice(0, 19);
const daysAgo = (days: number) => localTime(new Date(Date.now() - days * 86_400_000));

export type Line = {
  productId: number;
  transaction: string;
  amount?: number;
  units?: number;
  folio?: string | null;
  toProductId?: unknown;
  /** For what is no mutual fund. */
  product?: { name: string; type: number; price: number };
  status?: 'Pending' | 'Settled' | 'Failed';
  date?: string;
  /** What only orders that repeat have. */
  systematic?: Partial<Order>;
};

const EXCHANGE_STATUS = { Pending: 'Pending Authorization', Settled: 'Processed by RTA', Failed: 'Rejected by RTA with Reason' };
const LAST_STEP = { Pending: [], Settled: ['Units allotted'], Failed: ['Failed'] };

export function createOrder(ID: number, set: OrderSet, account: TradingAccount | undefined, line: Line): Order {
  const { productId, transaction, amount = 0, units = 0, folio = null, product, systematic } = line;
  const { status = 'Pending', date = localTime() } = line;
  const scheme = schemeOf(productId);
  const name = scheme?.Name ?? product?.name ?? `Product ${productId}`;
  const risk = scheme?.category.risk ?? 4;
  return {
    ID, OrderID: ID, OrderSetId: set.ID, ClientId: set.ClientId, productType: product?.type ?? 1, ProductID: productId,
    Transaction: transaction, Type: transaction, OrderType: transaction, TransactionDate: date, OrderDate: date,
    SecurityName: name, DisplayName: name, ToDisplayName: schemeOf(line.toProductId)?.Name ?? null, FolioNo: folio,
    Logo: scheme?.house.Code ?? null,
    TradeCode: account?.TradeCode ?? '', Exchange: account?.ExchangeId ?? 1,
    SiteTransactionId: account?.SiteTransactionDetailsId ?? 1,
    Amount: amount, Quantity: units, Price: scheme?.nav ?? product?.price ?? 0, Rational: set.Description,
    TransactionStatus: status, OrderStatus: 2, ExchangeStatus: EXCHANGE_STATUS[status], UniqueNo: `U${ID}`,
    RegistrationNo: systematic ? `R${ID}` : null,
    PaymentStatus: set.PaymentStatus, PaymentModeId: set.PaymentModeId,
    OrderRemark: status === 'Failed' ? 'The payment did not arrive in time.' : '',
    ClientRiskId: 4, ClientRiskName: RISKS[3], ProductRiskId: risk, ProductRiskName: RISKS[risk - 1], Suitability: risk <= 4,
    ...systematic,
    log: ['Order placed', ...LAST_STEP[status]].map(step => ({ Status: step, StatusDate: date, AddDate: date })),
  };
}

const monthly = (SIPDay: number, MandateNumber: string): Partial<Order> => ({
  StartDate: daysAgo(400).slice(0, 10), EndDate: '2049-12-31', SIPDay, Frequency: 'MONTHLY', SysOrderStatus: 2,
  OrderStatus: 'Active', Status: '1',
  FirstOrderStatus: null, BankName: 'Coral Coast Bank', AccNo: '501010014471', MandateNumber, MandateStatus: 'Approved',
  MandateAmount: 100000,
});

/** Trading account, days ago, the state of the payment, the order itself. */
const PAST: [account: number, days: number, paid: number | null, line: Line][] = [
  [1012, 1, 2, { productId: 1021, transaction: 'Purchase', amount: 25000, status: 'Pending' }],
  [1011, 12, 1, { productId: 1011, transaction: 'Purchase', amount: 50000, folio: '410101/22' }],
  [2011, 20, 1, { productId: 1241, transaction: 'Purchase', amount: 20000 }],
  [1012, 27, 0, { productId: 1181, transaction: 'Purchase', amount: 15000, status: 'Failed' }],
  [1011, 41, null, { productId: 1081, transaction: 'Redeem', units: 120.5, folio: '410108/11' }],
  [1011, 63, null, { productId: 1011, transaction: 'SIP', amount: 10000, folio: '410101/22', systematic: monthly(5, '7100481') }],
  [2011, 64, null, { productId: 1241, transaction: 'SIP', amount: 4000, systematic: monthly(15, '7100633') }],
  [1021, 75, null, { productId: 1311, transaction: 'SIP', amount: 5000, systematic: monthly(10, '7100517') }],
  [1011, 90, null, { productId: 1081, transaction: 'Switch', amount: 30000, folio: '410108/11', toProductId: 1031 }],
  [1011, 118, 1, { productId: 1071, transaction: 'Purchase', amount: 40000 }],
  [1011, 328, 1, { productId: 2201, transaction: 'Purchase', amount: 500000, product: { name: 'Coral Coast Bank Fixed Deposit 7.4%', type: 5, price: 1 } }],
];

/** The orders of the past months, each in a set of its own. */
export function pastOrders(accounts: TradingAccount[]) {
  const orderSets: OrderSet[] = [];
  const orders = PAST.map(([id, days, PaymentStatus, line], index) => {
    const account = accounts.find(({ ID }) => ID === id)!;
    const set = {
      ID: 900 + index, ClientId: account.ClientId, ClientTradingID: id, Description: 'Long-term savings',
      GoalAssignID: account.ClientId * 10 + 1,
      PaymentModeId: PaymentStatus === null ? null : 2, PaymentStatus,
    };
    orderSets.push(set);
    return createOrder(5000 + index, set, account, { status: 'Settled', ...line, date: daysAgo(days) });
  });
  return { orderSets, orders };
}
