/*
 * Answers the dashboard and portfolio requests with figures worked out anew from the holdings. The
 * summaries, graphs, cash flows and goals start at heldBy, which keeps the holdings of clients who
 * are both asked for and visible to the asker. These are then filtered, grouped and turned into
 * amounts or weights. No function here writes to the shared data, so the requests need no
 * particular order.
 */
import type {
  BenchMark,
  CashflowSummary,
  FamilyMember,
  GoalAssignment,
  InsuranceAnswer,
  MarketCapWeight,
  PortfolioSummaryAnswer,
  SectorWeight,
  SecurityWeight,
  TradingAccount,
  TypeWiseRow,
} from '../../src/core/api/families/portfolioRecords.ts';
import { family, rowsOf, type Answers, type Ask } from '../ask.ts';
import { daysSince, inDays } from '../data/days.ts';
import { history } from '../data/history.ts';
import type { Holding } from '../data/holdings.ts';
import { benchmarks } from '../data/securities.ts';
import { amounts, group, summary } from '../data/summary.ts';
import { chosen } from './products.ts';

const round = (value: number) => Math.round(value * 100) / 100;
const ascending = (a: { ClientId: number }, b: { ClientId: number }) => a.ClientId - b.ClientId;

/** What the asked clients hold, or held some days ago, as far as the one who asks may see it. */
export function heldBy(ask: Ask, clients: unknown, daysAgo?: number): Holding[] {
  // The clients come as text such as "101,103". A missing value turns into NaN, matches no client
  // and gives no holdings.
  const wanted = String(clients).split(',').map(Number);
  const seen = family(ask);
  // Both conditions are needed: the first follows the request, the second keeps out clients beyond
  // the asker's family.
  return ask.data.holdings(daysAgo).filter(({ row }) => wanted.includes(row.ClientId) && seen.includes(row.ClientId));
}

/** Every filter that the summary knows; an empty one lets everything through. */
const filtered = (ask: Ask) => {
  const { productType, ProductIds, FolioNos, folioId, amcId, categoryId, parentCategoryId, businessType, clientGoalAssignId } = ask.query;
  // All filters have to agree. The category wins over its parent category when both are given.
  // Folio numbers are compared as text, and a businessType of "0" is a real filter, since the text
  // is not empty: it keeps the holdings whose away is false.
  return heldBy(ask, ask.query.clientId).filter(
    ({ row, GoalId, away }) =>
      chosen(productType, row.ProductTypeId) &&
      chosen(ProductIds, row.ScriptId!) &&
      chosen(folioId, row.FolioID!) &&
      chosen(amcId, row.AMCId!) &&
      chosen(categoryId || parentCategoryId, row.CategoryId!) &&
      chosen(clientGoalAssignId, GoalId) &&
      (!FolioNos || FolioNos.split(',').includes(row.FolioNo!)) &&
      (!businessType || Number(businessType) === Number(away)),
  );
};

/** Each part's weight in per cent. What one is rounded by is made up for by the next, so that they come to 100. */
const shares = <Name extends string>(parts: [name: Name, value: number][]) => {
  const total = parts.reduce((sum, [, value]) => sum + value, 0);
  let [sum, shared] = [0, 0];
  return parts
    .map(([name, value]) => {
      sum += value;
      // Each weight is the rounded running total less what has been given out already. Three equal
      // parts get 33.33, 33.34 and 33.33. A total of 0 is replaced by 1, so the weights become 0
      // instead of NaN.
      const Weight = round((sum / (total || 1)) * 100 - shared);
      shared += Weight;
      return { name, Weight };
    })
    .sort((a, b) => b.Weight - a.Weight);
};
/**
 * Adds up the current value for each name; the pairs are what shares expects.
 */
const valuesBy = (holdings: Holding[], name: (holding: Holding) => string) =>
  [...group(holdings, name)].map(([key, part]): [string, number] => [key, part.reduce((sum, { row }) => sum + row.CurrentValue!, 0)]);

/** A fund's money lies in many trades; a share's in its own. */
const FUND_SECTORS: [string, number][] = [
  ['Financial Services', 0.34],
  ['Information Technology', 0.18],
  ['Consumer Goods', 0.14],
  ['Healthcare', 0.12],
  ['Metals', 0.08],
  ['Power', 0.08],
  ['Construction', 0.06],
];
/**
 * A hybrid fund counts with its whole value, not just with the part that lies in shares.
 */
const equities = (ask: Ask) => heldBy(ask, ask.query.clientId).filter(({ row }) => row.Category === 'Equity' || row.Category === 'Hybrid');

function sectors(ask: Ask): SectorWeight[] {
  const found = new Map<string, number>();
  for (const { position, row } of equities(ask)) {
    const { sector } = position.security;
    // A security with a sector of its own puts its full value there. Any other is spread over
    // FUND_SECTORS: 10,000 adds 3,400 to Financial Services and 600 to Construction. Those parts
    // have to come to 1, or value would be lost or gained.
    for (const [name, part] of sector ? [[sector, 1] as const] : FUND_SECTORS)
      found.set(name, (found.get(name) ?? 0) + row.CurrentValue! * part);
  }
  return shares([...found]).map(({ name, Weight }) => ({ Sector: name, Weight }));
}

const GROUP_BY: Record<string, 'Category' | 'ProductType' | 'ScriptName'> = {
  asset: 'Category',
  product: 'ProductType',
  security: 'ScriptName',
};

function typeWise(ask: Ask): TypeWiseRow[] {
  // A missing or unknown GroupBy falls back to the category, and capital letters make no
  // difference.
  const field = GROUP_BY[ask.query.GroupBy?.toLowerCase()] ?? 'Category';
  const held = heldBy(ask, ask.query.clientId);
  // The 1 prevents a division by zero when there are no holdings or they are worth nothing.
  const total = amounts(held).CurrentValue || 1;
  return [...group(held, ({ row }) => row[field]).values()].map(part => {
    const { CurrentValue, InvestedCapital } = amounts(part);
    // The labels come from the group's first holding. Only the field that was grouped by is sure
    // to hold for the whole group.
    const { Category, ProductType, ProductTypeId, ScriptName } = part[0].row;
    return {
      Category,
      ProductType,
      ProductTypeId,
      ScriptName,
      CurrentValue,
      InvestedCapital,
      Allocation: round((CurrentValue / total) * 100),
    };
  });
}

const graph = (ask: Ask) => {
  const { clientId, benchmarkid, scriptid, startdate, enddate, clientGoalAssignId } = ask.query;
  const held = heldBy(ask, clientId).filter(({ row, GoalId }) => chosen(scriptid, row.ScriptId!) && chosen(clientGoalAssignId, GoalId));
  // Both ends are counted in days before today. An end date that is missing or lies ahead becomes
  // 0, which is today.
  return history(held, { benchmark: Number(benchmarkid), from: daysSince(startdate), to: Math.max(0, daysSince(enddate) ?? 0) });
};

function cashFlows(ask: Ask): CashflowSummary {
  const held = heldBy(ask, ask.query.ClientId);
  const { CurrentValue, DividiendPayout, XIRR } = amounts(held);
  const trades = held.flatMap(({ position }) => position.trades);
  // Positive units count as money put in, negative ones as money taken out; a trade without units
  // is on neither side.
  const sum = (sign: number) => round(trades.reduce((all, { units, amount }) => all + (Math.sign(units) === sign ? amount : 0), 0));
  const [TotalInflow, TotalOutFlow] = [sum(1), sum(-1)];
  const NetCashFlow = round(TotalInflow - TotalOutFlow);
  // Gain is what is there now plus what was paid out, less the net money put in. With 10,000 in,
  // 3,000 out, a value of 8,000 and a payout of 200, the net is 7,000 and the gain 1,200, so ABS
  // is 17.14.
  const NETGain = round(CurrentValue + DividiendPayout - NetCashFlow);
  return {
    TotalInflow,
    TotalOutFlow,
    NetCashFlow,
    DivPayout: DividiendPayout,
    NETGain,
    ABS: round((NETGain / (NetCashFlow || 1)) * 100),
    XIRR,
  };
}

/** Every holding serves one goal, so that the goals add up to the portfolio. */
function goals(ask: Ask): GoalAssignment[] {
  const held = heldBy(ask, ask.query.clientId);
  const total = amounts(held).CurrentValue || 1;
  return [...group(held, ({ GoalId }) => GoalId)].map(([ID, part]) => {
    const { CurrentValue, ABS, XIRR } = amounts(part);
    // The first holding lends its client to the whole goal, even if several clients were asked
    // for.
    const { ClientId, ClientName } = part[0].row;
    // A GoalId without a matching goal still gets a row, under the general name.
    const GoalName = ask.data.goals.find(goal => goal.ID === ID)?.GoalName ?? 'Wealth Creation';
    const Allocation = round((CurrentValue / total) * 100);
    return { ID, GoalName, ClientId, ClientName: ClientName!, Allocation, PresentValue: CurrentValue, Abs: ABS, XIRR };
  });
}

/**
 * The keys are in lower case because GetFolioFilterList lowers GroupBy before it looks here.
 */
const FOLIO_FILTERS: Record<string, (holding: Holding) => { ID?: number; Name?: string }> = {
  producttype: ({ row }) => ({ ID: row.ProductTypeId, Name: row.ProductType }),
  category: ({ row }) => ({ ID: row.CategoryId, Name: row.Category }),
  amc: ({ row }) => ({ ID: row.AMCId, Name: row.AMCNAME }),
  folio: ({ row }) => ({ ID: row.FolioID, Name: row.FolioNo }),
};

const summaryOf = (ask: Ask): PortfolioSummaryAnswer => ({ statusCode: 1, data: summary(filtered(ask), ask.query.FilterBy) });

/** Dashboard and portfolio. */
export const portfolio: Answers = {
  'Api/Dashboard/ClientPortfolioSummaryNew': summaryOf,
  'Api/Dashboard/GetAnalysis': (ask: Ask) => amounts(heldBy(ask, ask.query.clientId)),
  'Api/Dashboard/ClientDashboardTypeWise': typeWise,
  'Api/Dashboard/ClientSectors': sectors,
  'Api/Dashboard/ClientSecurities': (ask: Ask): SecurityWeight[] => {
    const held = heldBy(ask, ask.query.clientId);
    // shares sorts the result, so the largest weight comes first. The type is looked up by name,
    // which always succeeds because the names were taken from the same holdings.
    return shares(valuesBy(held, ({ row }) => row.ScriptName!)).map(({ name, Weight }) => ({
      Name: name,
      Type: held.find(({ row }) => row.ScriptName === name)!.row.Category!,
      Weight,
    }));
  },
  'Api/Dashboard/ClientMarketCap': (ask: Ask): MarketCapWeight[] =>
    shares(valuesBy(equities(ask), ({ position }) => position.security.cap ?? 'Large Cap')).map(({ name, Weight }) => ({
      MarketCap: name,
      Weight,
    })),
  'Api/Dashboard/GetFolioFilterList': (ask: Ask) => {
    const option = FOLIO_FILTERS[ask.query.GroupBy?.toLowerCase()] ?? FOLIO_FILTERS.producttype;
    // The map keeps one option for each ID: five holdings of two product types give two options,
    // in the order in which the types first appear.
    return [...new Map(heldBy(ask, ask.query.clientId).map(holding => [option(holding).ID, option(holding)])).values()];
  },

  'Api/BenchMark/GetBenchMarks': benchmarks.map(({ ID, BenchMarkName }): BenchMark => ({ ID, BenchMarkName })),
  'Api/Dashboard/GetGraphdata': graph,
  'Api/ImportLegacy/GetBRBPGraphdata': graph,
  'Api/ImportLegacy/GetBRBPClientListData': (ask: Ask) => ({ IsSuccess: true, Data: [cashFlows(ask)] }),
  'Api/Product/GetMaxProductRateDate': () => ({ Success: true, ProductRateMaxDate: [{ maxDate: inDays(-1) }] }),

  'Api/goal/GetGoalAssignByFilter': goals,
  'Api/ClientFamilyMapping/GetFamily': (ask: Ask): FamilyMember[] => {
    const asked = Number(ask.query.ClientId);
    // Asking for the head of a family gives the head and the members; asking for a member who
    // heads nobody gives that member alone. Clients outside the asker's family are left out either
    // way.
    return ask.data.clients
      .filter(({ ID, head }) => family(ask).includes(ID) && (ID === asked || head === asked))
      .map(({ ID, CLIENTNAME, CLIENTCODE, EMAIL }) => ({ ID, CLIENTNAME, CLIENTCODE, EMAIL, TagTemplateID: 1 }));
  },
  'Api/Client/ClientTradingDetailsAll': (ask: Ask): TradingAccount[] =>
    rowsOf(ask, ask.data.tradingAccounts, ask.query.ClientId).map(account => ({
      ...account,
      Exchange: account.ExchangeId,
      IsActive: true,
    })),

  'Api/OfflineAssets/GetPMSDetail': (ask: Ask) => {
    // Any holding of the product will do, because the answer describes the product and not the
    // holder.
    const found = ask.data.holdings().find(({ row }) => row.ScriptId === Number(ask.query.productId));
    if (!found) return { IsSuccess: false, message: 'This product is not known.' };
    const { row, position } = found;
    // A security without a sector uses its fund class as the theme.
    const theme = position.security.sector ?? row.FundClassName;
    const common = { FundManager: 'Devika Nair', Custodian: 'Lakeside Custody', FundType: 'Open-ended', AIFType: 'Category II' };
    return { IsSuccess: true, Response: [{ ...common, RiskCategory: row.FSCBI_IndianRiskLevel, Theme: theme }] };
  },
  'POST Api/OfflineAssets/GetInsurance': (ask: Ask): InsuranceAnswer => {
    const { ClientIds, InsuranceTypeId, PageNo = 1, PageSize = 100 } = ask.body;
    // The filter returns a new array, so the sorting leaves the stored policies in their order.
    const found = rowsOf(ask, ask.data.policies, ClientIds)
      .filter(policy => policy.InsuranceTypeId === Number(InsuranceTypeId))
      .sort(ascending);
    // Pages count from 1 here: page 2 with size 100 takes rows 100 to 199. TotalCount is taken
    // before the cut, so it covers all pages.
    return { IsSuccess: true, TotalCount: found.length, Data: found.slice((PageNo - 1) * PageSize, PageNo * PageSize) };
  },
  'Api/OfflineAssets/GetInsuranceClientDetailforMobile': (ask: Ask) => {
    const found = rowsOf(ask, ask.data.policies, ask.query.clientid);
    const policy = ask.data.policies.find(({ ID }) => ID === Number(ask.query.InsuranceId));
    return { IsSuccess: true, data: { TotalPolicyCount: found.length, TotalMediclaimCount: policy?.insured ?? 0 } };
  },
};
