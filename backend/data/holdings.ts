import type { HoldingFields } from '../../src/core/api/families/portfolioRecords.ts';
import type { Client } from './clients.ts';
import { daysSince, inDays, inMonths } from './days.ts';
import { isSystematic, type Order } from './orders.ts';
import { priceOf, productTypes, securityOf, type Security } from './securities.ts';

/** Something bought (units above 0), sold (below 0) or paid out (no units). The amount is never negative. */
export type Trade = { days: number; type: string; units: number; amount: number };

/** One holding: all else about it follows from its trades and the prices of its security. */
export type Position = {
  ID: number;
  ClientId: number;
  security: Security;
  folio: string | null;
  GoalId: number;
  tag: string;
  /** Bought elsewhere, and only watched here. */
  away: boolean;
  trades: Trade[];
  sip: number;
};

type Held = {
  client: number;
  security: number;
  /** How much, and how many days ago: rupees of a fund or deposit, pieces of anything else. */
  bought: [much: number, days: number][];
  sold?: [much: number, days: number][];
  /** Rupees. */
  paidOut?: [much: number, days: number][];
  folio?: string;
  /** The first goal of a client is 1, the second 2. */
  goal?: 1 | 2;
  tag?: string;
  away?: true;
};

/** What the clients held before the orders of the past months. */
const HELD: Held[] = [
  { client: 101, security: 1011, folio: '410101/22', bought: [[300000, 1460]] },
  {
    client: 101,
    security: 1021,
    folio: '410101/22',
    bought: [
      [150000, 900],
      [100000, 560],
    ],
  },
  { client: 101, security: 1081, folio: '410108/11', bought: [[400000, 240]], tag: 'Emergency' },
  { client: 101, security: 1151, folio: '520115/07', bought: [[350000, 1100]], away: true },
  { client: 101, security: 1241, folio: '630124/44', bought: [[180000, 700]], goal: 2 },
  { client: 102, security: 1311, folio: '640131/09', bought: [[240000, 830]], tag: 'Emergency' },
  { client: 102, security: 1371, folio: '750137/18', bought: [[600000, 1320]], goal: 2 },
  { client: 103, security: 1461, folio: '860146/03', bought: [[120000, 610]] },
  { client: 201, security: 1241, folio: '630201/12', bought: [[90000, 520]] },
  { client: 201, security: 1061, folio: '410201/05', bought: [[150000, 1250]] },
  { client: 101, security: 1031, folio: '410108/11', bought: [[150000, 1380]], goal: 2 },
  { client: 101, security: 1071, folio: '410107/05', bought: [[200000, 980]], tag: 'Income' },
  { client: 202, security: 1011, folio: '410202/01', bought: [[75000, 430]] },

  {
    client: 101,
    security: 2001,
    bought: [
      [320, 1210],
      [180, 610],
    ],
    sold: [[100, 150]],
    paidOut: [[4200, 95]],
  },
  { client: 101, security: 2002, bought: [[140, 1480]] },
  { client: 102, security: 2003, bought: [[400, 930]], paidOut: [[2600, 160]] },
  { client: 102, security: 2004, bought: [[650, 420]] },
  { client: 201, security: 2002, bought: [[25, 380]] },
  { client: 201, security: 2005, bought: [[60, 790]] },

  { client: 101, security: 2201, bought: [[500000, 328]], tag: 'Income' },
  { client: 102, security: 2202, bought: [[800000, 440]], tag: 'Income', goal: 2 },
  { client: 201, security: 2201, bought: [[200000, 250]], tag: 'Income' },
  { client: 202, security: 2202, bought: [[100000, 190]], tag: 'Income' },

  { client: 102, security: 2101, bought: [[42000, 1150]], goal: 2 },
  { client: 102, security: 2102, bought: [[9000, 840]] },
  { client: 101, security: 2103, bought: [[9400, 1900]], away: true },
  { client: 102, security: 2104, bought: [[3000, 700]] },
  { client: 102, security: 2105, bought: [[450, 510]], away: true },
  { client: 101, security: 2106, bought: [[32, 640]], away: true },
  { client: 103, security: 2107, bought: [[40, 860]] },
  { client: 101, security: 2203, bought: [[300, 590]], tag: 'Income' },
  { client: 102, security: 2204, bought: [[4000, 730]], tag: 'Income' },
  { client: 101, security: 2205, bought: [[250, 320]], tag: 'Income' },
  { client: 102, security: 2206, bought: [[5, 560]] },
  { client: 102, security: 2207, bought: [[150000, 270]], away: true },
  { client: 101, security: 2208, bought: [[4, 470]] },
  { client: 102, security: 2209, bought: [[2500, 610]], tag: 'Income' },
];

/** What a statement import brings: funds that the family bought elsewhere. */
const ON_STATEMENT: Held[] = [
  {
    client: 101,
    security: 1601,
    folio: '910160/77',
    bought: [
      [150000, 1105],
      [150000, 740],
    ],
    away: true,
  },
  { client: 102, security: 1501, folio: '910150/31', bought: [[220000, 690]], away: true },
  { client: 201, security: 1601, folio: '910160/12', bought: [[100000, 470]], away: true },
];

const round = (value: number, places = 2) => Math.round(value * 10 ** places) / 10 ** places;
/** Funds and deposits are bought for an amount, everything else by the piece. */
const byAmount = ({ type }: Security) => [1, 5, 38].includes(type);

function trade(security: Security, type: string, days: number, { amount, units }: { amount?: number; units?: number }, sign = 1): Trade {
  const price = priceOf(security, days);
  const many = units ?? round(amount! / price, 3);
  return { days, type, units: sign * many, amount: amount ?? round(many * price) };
}

function position(held: Held, ID: number): Position {
  const { client, bought, sold = [], paidOut = [], folio = null, goal = 1, tag = 'Long term', away = false } = held;
  const security = securityOf(held.security);
  const much = (size: number) => (byAmount(security) ? { amount: size } : { units: size });
  const words = security.type === 1 ? ['Fresh', 'Additional', 'Redemption'] : ['BUY', 'BUY', 'SELL'];
  return {
    ID,
    ClientId: client,
    security,
    folio,
    GoalId: client * 10 + goal,
    tag,
    away,
    sip: 0,
    trades: [
      ...bought.map(([size, days], at) => trade(security, words[at ? 1 : 0], days, much(size))),
      ...sold.map(([size, days]) => trade(security, words[2], days, much(size), -1)),
      ...paidOut.map(([amount, days]) => ({ days, type: 'Dividend', units: 0, amount })),
    ],
  };
}

export const positions = () => HELD.map((held, index) => position(held, 301 + index));
export const onStatement = () => ON_STATEMENT.map((held, index) => position(held, 401 + index));

/** The days since each instalment of a SIP: one a month, on its day. */
export function instalments({ StartDate, SIPDay }: Order) {
  const start = StartDate ?? '';
  const first = daysSince(start)!;
  const found: number[] = [];
  for (let month = 0; ; month++) {
    const days = daysSince(inMonths(start, month, Number(SIPDay)))!;
    if (days < 0) return found;
    if (days <= first) found.push(days);
  }
}

const FUND = 1;
const DEPOSIT = 5;

/** What the settled orders changed: each adds to the holding that it belongs to, or opens one. Every deposit is its own. */
function withOrders(held: Position[], orders: Order[]) {
  const all = held.map(one => ({ ...one, trades: [...one.trades] }));
  // A SIP runs whatever has become of a first instalment that was paid by itself.
  const settled = orders.filter(
    order => [FUND, DEPOSIT].includes(order.productType) && (order.TransactionStatus === 'Settled' || order.Transaction === 'SIP'),
  );
  /** What the client holds of a security, or a holding that the order opens. */
  const holdingOf = ({ ClientId, FolioNo, GoalId, ID, productType }: Order, security: number, folio = FolioNo) => {
    const isDeposit = productType === DEPOSIT;
    const held = isDeposit ? undefined : all.find(one => one.ClientId === ClientId && one.security.ID === security);
    if (held) return held;
    const opened = position(
      { client: ClientId, security, bought: [], ...(isDeposit ? { tag: 'Income' } : { folio: folio ?? `${ClientId}${ID}/01` }) },
      ID,
    );
    all.push({ ...opened, GoalId: GoalId ?? opened.GoalId });
    return all.at(-1)!;
  };
  for (const order of settled) {
    const { Transaction, Amount, Quantity, ProductID, ToProductID } = order;
    const days = daysSince(order.TransactionDate)!;
    const own = holdingOf(order, ProductID ?? 0);
    const add = (type: string, when: number, sign?: number) =>
      own.trades.push(trade(own.security, type, when, Amount ? { amount: Amount } : { units: Quantity ?? undefined }, sign));

    if (Transaction === 'Purchase') add(own.trades.length ? 'Additional' : 'Fresh', days);
    else if (Transaction === 'Redeem') add('Redemption', days, -1);
    else if (Transaction === 'Switch') {
      add('STP-OUT', days, -1);
      const to = holdingOf(order, ToProductID!, null);
      // Units of one fund are worth something else in another.
      to.trades.push(trade(to.security, 'STP-IN', days, { amount: own.trades.at(-1)!.amount }));
    } else if (isSystematic(order) && Transaction === 'SIP') {
      instalments(order).forEach(when => add('Additional(SIP)', when));
      own.sip += Amount ?? 0;
    }
  }
  return all.filter(({ trades }) => trades.length);
}

/** A holding as it stood some days ago: what is left of each purchase, and what was earned by then. */
export function standing({ security, trades }: Position, asOf = 0) {
  const lots: { days: number; units: number; cost: number }[] = [];
  const earned = { short: 0, long: 0, paidOut: 0 };
  for (const { days, units, amount } of trades.filter(one => one.days >= asOf).sort((a, b) => b.days - a.days)) {
    if (units > 0) lots.push({ days, units, cost: amount });
    if (!units) earned.paidOut += amount;
    for (let left = -units; left > 1e-6 && lots.length;) {
      const [lot] = lots;
      const part = Math.min(left, lot.units);
      const cost = (lot.cost * part) / lot.units;
      earned[lot.days - days > 365 ? 'long' : 'short'] += (amount * part) / -units - cost;
      Object.assign(lot, { units: lot.units - part, cost: lot.cost - cost });
      if (lot.units < 1e-6) lots.shift();
      left -= part;
    }
  }
  const price = priceOf(security, asOf);
  const units = lots.reduce((sum, lot) => sum + lot.units, 0);
  return { lots, earned, price, units, invested: lots.reduce((sum, lot) => sum + lot.cost, 0), value: units * price };
}

/** Money put in counts as negative. */
export type Flows = Map<number, number>;

/** The yearly return at which all that was put in would have grown to all that came out. Per cent. */
export function xirr(flows: Flows) {
  const all = [...flows].filter(([, amount]) => amount);
  if (all.length < 2) return 0;
  const worth = (rate: number) => all.reduce((sum, [days, amount]) => sum + amount * (1 + rate) ** (days / 365), 0);
  let [low, high] = [-0.99, 10];
  for (let step = 0; step < 50; step++) {
    const middle = (low + high) / 2;
    if (worth(middle) > 0) low = middle;
    else high = middle;
  }
  return round(low * 100);
}

export type Holding = {
  row: Partial<HoldingFields> & Pick<HoldingFields, 'ClientId' | 'ProductTypeId'>;
  flows: Flows;
  GoalId: number;
  away: boolean;
  position: Position;
};

const RISKS = ['', 'Low', 'Low to Moderate', 'Moderate', 'High', 'Very High'];
const ASSETS = ['', 'Equity', 'Debt', 'Hybrid', 'Commodities'];

/** One row of the family's holdings, with everything that the app shows of it, as it stood some days ago. */
function holding(one: Position, clients: Client[], asOf: number): Holding {
  const { security, ClientId, folio } = one;
  const { lots, earned, price, units, invested, value } = standing(one, asOf);
  const flows: Flows = new Map([[asOf, value]]);
  const gainedThisYear = lots.reduce((sum, lot) => sum + (lot.days - asOf > 365 ? 0 : lot.units * price - lot.cost), 0);
  for (const { days, units: many, amount } of one.trades.filter(({ days }) => days >= asOf)) {
    flows.set(days, (flows.get(days) ?? 0) + (many > 0 ? -amount : amount));
  }

  // Rounded first and added then: what the app adds up itself comes to the same.
  const [InvestedCapital, CurrentValue, URGST] = [invested, value, gainedThisYear].map(amount => round(amount));
  const [RGST, RGLT] = [round(earned.short), round(earned.long)];
  const URGLT = round(CurrentValue - InvestedCapital - URGST);
  const NetPL = round(URGST + URGLT + RGST + RGLT + earned.paidOut);
  const TodayPL = value - units * priceOf(security, asOf + 1);
  const { interest, matures = null } = security;
  const daysLeft = asOf - (daysSince(matures) ?? 0);
  const deposit = security.type === 5 || security.type === 38;
  return {
    flows,
    GoalId: one.GoalId,
    away: one.away,
    position: one,
    row: {
      ClientId,
      ClientName: clients.find(({ ID }) => ID === ClientId)?.CLIENTNAME ?? '',
      ProductTypeId: security.type,
      ProductType: productTypes[security.type],
      CategoryId: ASSETS.indexOf(security.asset),
      Category: security.asset,
      FundClassName: security.fundClass,
      AMCId: security.issuer.ID,
      AMCNAME: security.issuer.Name,
      TagName: one.tag,
      ScriptId: security.ID,
      ScriptName: security.name,
      SchemeName: interest ? 'Cumulative' : null,
      Code: security.issuer.Code,
      Logo: security.issuer.Code,
      ISIN: deposit ? null : (security.isin ?? null),
      MSTARID: security.type === 1 ? `F${security.ID}` : null,
      FolioID: one.ID,
      FolioNo: folio ?? '',
      RiskId: security.risk,
      FSCBI_IndianRiskLevel: RISKS[security.risk],
      exchangeId: 1,
      selectedUccId: ClientId * 10 + 1,
      SIP: one.sip,
      SIPStatus: one.sip ? 'Active' : null,
      CurrentUnits: deposit ? 1 : round(units, 3),
      Avgdays: Math.round(lots.reduce((sum, lot) => sum + (lot.days - asOf) * lot.cost, 0) / (invested || 1)),
      AvgRate: round(invested / (units || 1)),
      AvgNav: round(invested / (units || 1)),
      CurrentRate: interest ?? round(price),
      CurrentDate: inDays(-1 - asOf),
      MaturityDate: matures,
      MaturityValue: matures === null ? null : round(value * (1 + security.growth / 100) ** (daysLeft / 365)),
      InterestFrequency: interest ? 'On maturity' : null,

      InvestedCapital,
      CurrentValue,
      NetPL,
      URGST,
      URGLT,
      RGST,
      RGLT,
      DividiendPayout: earned.paidOut,
      ABS: round((NetPL / (invested || 1)) * 100),
      XIRR: xirr(flows),
      TodayPL: round(TodayPL),
      TodayPLPer: round((TodayPL / (value - TodayPL || 1)) * 100),
    },
  };
}

type Known = { positions: Position[]; orders: Order[]; clients: Client[] };

/** Everything that all clients hold now, or held some days ago. */
export const holdings = ({ positions: held, orders, clients }: Known, asOf = 0) =>
  withOrders(held, orders)
    .map(one => holding(one, clients, asOf))
    .filter(({ row }) => row.CurrentValue);
