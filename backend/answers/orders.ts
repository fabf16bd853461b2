/*
 * Takes orders from the first request to the placed lines. InsertOrderSet opens a set for a
 * trading account, InsertOrderPurchase records how the set is paid, and the list requests put
 * lines into it through place. That order matters, because place reads the payment mode from the
 * set to decide on a payment link. Each line becomes an order through add, which writes to the
 * shared list. place reports a refusal as Status "1" with a remark, while InsertOrder and
 * InsertOrderPurchase answer with a 400.
 */
import { reply, rowsOf, type Answers, type Ask } from '../ask.ts';
import { lotOf, saleOf, type Folio } from '../data/folios.ts';
import { createOrder, paidBy, type Line, type Order, type OrderSet } from '../data/orders.ts';
import { latestProfile } from '../data/riskProfiles.ts';
import { schemeOf } from '../data/schemes.ts';
import { priceOf, securityOf } from '../data/securities.ts';
import { serves } from '../data/trading.ts';
import { heldBy } from './portfolio.ts';

const REFUSED = 'This trading account is not yours.';

/**
 * The row goes to rowsOf in a list of its own, and an empty result means no match. An account that
 * rowsOf holds back therefore looks just like one that does not exist.
 */
const ownAccount = (ask: Ask, id: unknown) =>
  ask.data.tradingAccounts.find(row => row.ID === Number(id) && rowsOf(ask, [row], row.ClientId).length);
const ownSet = (ask: Ask, id: unknown) => ask.data.orderSets.find(row => row.ID === Number(id) && rowsOf(ask, [row], row.ClientId).length);

/** Working days until the money of a sale is there. */
const SETTLEMENT_DAYS = 3;

/**
 * A folio counts as a whole on one side: at 366 days all its units are LTUnits, at 365 days all
 * are still STUnits. The value is rounded to two decimals, so 12.345 units at 50 come to 617.25.
 */
const saleable = (folio: Folio) => ({
  scriptid: folio.scheme.ID,
  FolioId: folio.FolioId,
  Folio: folio.FolioNo,
  DisplayName: folio.scheme.Name,
  ID: folio.scheme.house.ID,
  Free: folio.units,
  NAV: folio.scheme.nav,
  CurrentValue: Math.round(folio.units * folio.scheme.nav * 100) / 100,
  Days: SETTLEMENT_DAYS,
  LTUnits: folio.days > 365 ? folio.units : 0,
  STUnits: folio.days > 365 ? 0 : folio.units,
  Redemption_Amount_Minimum: 500,
  Redemption_Amount_Maximum: 10_000_000,
  Redemption_Amount_Multiple: 1,
  Minimum_Redemption_Qty: 0.001,
  Maximum_Redemption_Qty: 1_000_000,
  Redemption_Qty_Multiplier: 0.001,
});
const folios = (ask: Ask) => rowsOf(ask, ask.data.folios, ask.query.ClientId).map(saleable);

/** "03-09-2026" as the back end keeps it. */
const isoDate = (date = '') => date.replace(/^(\d\d)-(\d\d)-(\d{4})$/, '$3-$1-$2');

const add = ({ data }: Ask, set: OrderSet, line: Line) => {
  const account = data.tradingAccounts.find(({ ID }) => ID === set.ClientTradingID);
  // The latest risk profile is read when the order is made, so a later profile does not change
  // orders already placed.
  const clientRisk = latestProfile(data.riskProfiles, set.ClientId)?.RiskID;
  // The highest ID is read anew for each line: three lines placed after order 40 become 41, 42 and
  // 43. clientRisk stands behind the spread so that it wins over a value in the line.
  const order = createOrder(Math.max(...data.orders.map(({ ID }) => ID)) + 1, set, account, { ...line, clientRisk });
  // New orders go to the front, so the list runs from newest to oldest.
  data.orders.unshift(order);
  return order;
};

/** A line of a purchase, redemption or switch. */
const lineOf = (body: any): Line => {
  const productId = Number(body.ProductID);
  // For a fund scheme the three names stay undefined and the line carries no product. place has
  // already refused what is no scheme, so the lookup of other securities serves InsertOrder.
  const { name, type, price } = schemeOf(productId) ? ({} as Partial<ReturnType<typeof securityOf>>) : securityOf(productId);
  // Absent or non-numeric amounts and units become 0, and an empty folio number becomes null.
  return {
    productId,
    transaction: body.OrderType || 'Purchase',
    amount: Number(body.Amount) || 0,
    units: Number(body.Unit) || 0,
    folio: body.FolioNo || null,
    toProductId: Number(body.ToProductID) || undefined,
    ...(name && { product: { name, type: type!, price: price! } }),
  };
};

/** The bank account and the mandate that a request names have to serve the trading account. Most requests name none. */
function strangeMoney({ data }: Ask, { ClientTradingID }: OrderSet, { BankId, MandateId }: any) {
  // The lookup counts on a set made by InsertOrderSet, which copies the ID from an account it has
  // found.
  const account = data.tradingAccounts.find(({ ID }) => ID === ClientTradingID)!;
  const bank = data.bankAccounts.find(({ ID }) => ID === Number(BankId));
  // Number() makes an absent, null or zero BankId falsy, which skips the test. A named account has
  // to exist as well as serve the trading account.
  if (Number(BankId) && !(bank && serves(bank, account))) return 'This bank account does not belong to the trading account.';
  const mandate = data.mandates.find(({ ID }) => ID === Number(MandateId));
  // An unknown mandate yields undefined here, which differs from the account's ID, so it is
  // refused like somebody else's.
  return Number(MandateId) && mandate?.ClientTradingId !== account.ID ? 'This mandate does not belong to the trading account.' : undefined;
}

const refusalOf = (body: any) => {
  // This comes first because the tests below need the scheme's minimum and name.
  const scheme = schemeOf(body.ProductID);
  if (!scheme) return 'This scheme is not offered any more.';
  // isoDate turns a missing date into an empty text, for which Date.parse gives NaN. sip relies on
  // this test, since it may cut the day out of StartDate.
  if (body.Type === 'SIP' && !Date.parse(isoDate(body.StartDate))) return 'A SIP needs a start date.';
  const least = body.FolioNo || body.Type === 'SIP' ? 100 : scheme.minimum; // an instalment is less than a lump sum
  // Only purchases have a least amount. Where the scheme's minimum is 5000, a first lump sum of
  // 1000 is refused, but 1000 into an existing folio passes.
  const tooLittle = body.BuySellType === 'Buy' && Number(body.Amount) < least;
  return tooLittle ? `The least amount of ${scheme.Name} is ${least} rupees.` : undefined;
};

/** Places all lines or none. The exchange's page takes the payment, unless a mandate pays. */
function place(ask: Ask, type: string, create: (body: any, set: OrderSet) => Line, paysNow: (body: any) => boolean) {
  // Without lines, the lookup below finds no set and the request is refused. That is why lines[0]
  // and orders[0] can be read further down.
  const lines: any[] = ask.body?.lstOrderRequest ?? [];
  const set = ownSet(ask, lines[0]?.OrderSetID);
  // All lines have to name the same set as the first one, because the payment link covers exactly
  // one set.
  if (!set || lines.some(line => Number(line.OrderSetID) !== set.ID)) return { Status: '1', Remark: 'The order set is not known.' };
  // Every line is checked before any is added, which is what makes it all or none. The first
  // refusal in the order of the lines is the one reported.
  const refusal = lines.map(line => strangeMoney(ask, set, line) ?? refusalOf(line)).find(Boolean);
  if (refusal) return { Status: '1', Remark: refusal };
  const orders = lines.map(line => add(ask, set, create(line, set)));
  // Mode 4 is the mandate, which needs no payment page. A single line that has to be paid now is
  // enough for a link.
  const toPay = set.PaymentModeId !== 4 && lines.some(paysNow);
  return {
    Status: '0',
    Remark: '',
    PaymentLink: toPay ? `${ask.origin}/pages/exchange-payment?set=${set.ID}` : '',
    OrderDate: orders[0].OrderDate,
    Type: lines[0].OrderType ?? type,
  };
}

function sip(ask: Ask, body: any): Partial<Order> {
  const mandate = ask.data.mandates.find(({ ID }) => ID === Number(body.MandateId));
  // On NSE a SIP names none: its mandate does.
  const bank = ask.data.bankAccounts.find(({ ID }) => ID === (Number(body.BankId) || mandate?.BankId));
  // The dates put the month first: "03-09-2026" becomes "2026-03-09". Characters 3 to 5 are
  // therefore the day, here 9, which is used when the request names no SIPDay.
  return {
    StartDate: isoDate(body.StartDate),
    EndDate: isoDate(body.EndDate),
    SIPDay: Number(body.SIPDay) || Number(body.StartDate.slice(3, 5)),
    Frequency: body.FrequencyType,
    SysOrderStatus: 2,
    OrderStatus: 'Active',
    Status: '1',
    FirstOrderStatus: body.IsFirstInstallmentProcessed ? 1 : null,
    StepupOrder: false,
    ...paidBy(bank, mandate),
  };
}

const done = { Status: 1, Message: 'Done' };

/** What an order needs to know, and the placing of orders. */
export const orders: Answers = {
  'Api/Client/ClientTradingDetailsForMobile': (ask: Ask) => rowsOf(ask, ask.data.tradingAccounts, ask.query.ClientId),
  'Api/Goal/GoalDetailsByClient': (ask: Ask) => rowsOf(ask, ask.data.goals, ask.query.ClientId),
  'Api/Orders/GetTentativeSummary': (ask: Ask) => {
    const { folioId, productId, clientId, unit } = ask.query;
    const own = heldBy(ask, clientId);
    // The folio is the closer match and goes first; the product only decides when no holding has
    // that folio.
    const holding = own.find(({ row }) => row.FolioID === Number(folioId)) ?? own.find(({ row }) => row.ScriptId === Number(productId));
    if (!holding) return { SummaryDetails: [] };
    const lot = lotOf(holding);
    // A missing or zero unit means the whole lot, and more than the lot is cut down to it. With
    // 120 units held, 50 gives 50, while 500 or nothing gives 120.
    return { SummaryDetails: [saleOf(lot, priceOf(holding.position.security, 0), Math.min(lot.units, Number(unit) || lot.units))] };
  },
  'Api/orders/RedeemInvestmentDetails': folios,
  'Api/orders/SwitchInvestmentDetails': folios,
  'Api/SiteTransaction/DefaultSiteTransactionDetails': { ID: 1, ExchangeId: 1, MemberId: '10388' },
  'Api/orders/GetTradeOrderTermsAndCondition':
    '<h3>Terms of orders</h3><p>An order goes to the exchange on the day it is placed. ' +
    'After the cut-off time it goes on the next working day.</p>' +
    '<p>The fund house allots units at the price of the day on which your payment reaches it.</p>',

  'POST Api/orders/InsertOrderSet': (ask: Ask) => {
    const { body, data } = ask;
    const account = ownAccount(ask, body.ClientTradingID);
    const goal = ask.data.goals.find(({ ID }) => ID === Number(body.GoalAssignID));
    if (!account || (goal && goal.ClientId !== account.ClientId)) return { Message: REFUSED };
    // The account may belong to another client whom rowsOf lets through, but AddUser has to be the
    // one who is signed in.
    if (Number(body.AddUser) !== ask.clientId) return { Message: 'You are signed in as somebody else.' };
    // The payment fields stay null until InsertOrderPurchase fills them.
    const set: OrderSet = {
      ID: Math.max(...data.orderSets.map(({ ID }) => ID)) + 1,
      ClientId: account.ClientId,
      ClientTradingID: account.ID,
      Description: body.Description ?? '',
      GoalAssignID: Number(body.GoalAssignID) || null,
      PaymentModeId: null,
      PaymentStatus: null,
    };
    data.orderSets.push(set);
    return { ID: set.ID, GoalAssignID: set.GoalAssignID };
  },
  'POST Api/orders/InsertOrderPurchase': (ask: Ask) => {
    const set = ownSet(ask, ask.body.OrderSetId ?? ask.body.OrderSetID);
    const message = set ? strangeMoney(ask, set, ask.body) : 'The order set is not known.';
    if (!set || message) return reply(400, { message });
    // The set is changed in place, so place sees the mode later. It compares the mode strictly
    // with the number 4, and the value is kept here as it came.
    Object.assign(set, { PaymentModeId: ask.body.PaymentModeId, PaymentStatus: 2, BankId: Number(ask.body.BankId) || null });
    return { ID: set.ID, OrderSetId: set.ID, PaymentModeId: set.PaymentModeId };
  },
  'POST Api/orders/InsertOrderList': (ask: Ask) => place(ask, 'Purchase', lineOf, ({ BuySellType }) => BuySellType === 'Buy'),
  'POST Api/Orders/InsertSystematicOrderList': (ask: Ask) =>
    place(
      ask,
      'SIP',
      // It is settled when the exchange has it, unless its first instalment is still to be paid.
      body => ({
        ...lineOf(body),
        transaction: body.Type,
        status: body.IsFirstInstallmentProcessed ? 'Pending' : 'Settled',
        systematic: sip(ask, body),
      }),
      ({ IsFirstInstallmentProcessed }) => IsFirstInstallmentProcessed,
    ),
  'POST Api/orders/InsertOrder': (ask: Ask) => {
    const set = ownSet(ask, ask.body.OrderSetID);
    const message = set ? strangeMoney(ask, set, ask.body) : 'The order set is not known.';
    if (!set || message) return reply(400, { message });
    // A single order does not go through place, so the caller gets its ID and no payment link.
    return { ID: add(ask, set, lineOf(ask.body)).ID };
  },

  'Api/Orders/OrderListForExecute': done,
  'POST Api/BSE/PlaceOrderPurchase/': done,
  'POST Api/BSE/Update_Payment/': done,
  'Api/Orders/CheckOrderStatus': ({ data, query }: Ask) => ({
    Status: data.orders.find(({ ID }) => ID === Number(query.OrderId))?.TransactionStatus ?? null,
  }),
  'Api/Orders/SendOrdersReminder': done,
  'POST Api/OnBoarding/BSETwoFactorAuthentication': done,
};
