/*
 * Turns a flat list of holdings into the grouped tree and the totals of a portfolio. summary picks
 * the grouping levels, and tree splits the holdings level by level until the single rows remain.
 * The figures of each group are worked out by amounts from its holdings themselves, not from the
 * groups below, because a yearly return or a percentage can't be added up.
 */
import type { Amounts, HoldingRow, PortfolioSummary, SummaryNode } from '../../src/core/api/families/portfolioRecords.ts';
import { xirr, type Flows, type Holding } from './holdings.ts';

type Level = 'ClientName' | 'ProductType' | 'Category' | 'FundClassName' | 'AMCNAME' | 'TagName' | 'ScriptName';

/** By what each `FilterBy` groups the holdings, from the top down. Below stand the holdings themselves. */
export const GROUPINGS: Record<string, Level[]> = {
  All: ['ClientName', 'ProductType'],
  AssetWiseProductType: ['Category', 'ClientName', 'ProductType', 'FundClassName'],
  Asset: ['ProductType', 'ClientName', 'Category', 'FundClassName'],
  Category: ['FundClassName', 'ClientName'],
  AMC: ['AMCNAME', 'ClientName'],
  Security: ['ScriptName'],
  FamilyTag: ['TagName', 'ClientName', 'ProductType'],
};

/** What a group says of itself, and of the groups that it lies in. */
const NAMES: Record<Level, (keyof HoldingRow)[]> = {
  ClientName: ['ClientName', 'ClientId'],
  ProductType: ['ProductType', 'ProductTypeId'],
  Category: ['Category', 'CategoryId'],
  FundClassName: ['FundClassName'],
  AMCNAME: ['AMCNAME', 'AMCId'],
  TagName: ['TagName'],
  ScriptName: ['ScriptName', 'ScriptId', 'Code', 'ProductType', 'ProductTypeId'],
};

/**
 * The fields that may simply be added. Percentages are left out and worked out anew from these
 * sums.
 */
const SUMS = ['InvestedCapital', 'CurrentValue', 'NetPL', 'TodayPL', 'RGST', 'RGLT', 'URGST', 'URGLT', 'DividiendPayout'] as const;
const round = (value: number) => Math.round(value * 100) / 100;

export const byValue = (a: { CurrentValue?: number }, b: { CurrentValue?: number }) => (b.CurrentValue ?? 0) - (a.CurrentValue ?? 0);

export function amounts(holdings: Holding[]): Amounts & { NetPL: number } {
  const sums = Object.fromEntries(SUMS.map(field => [field, 0])) as Record<(typeof SUMS)[number], number>;
  const flows: Flows = new Map();
  for (const holding of holdings) {
    for (const field of SUMS) sums[field] += holding.row[field] ?? 0;
    // Payments of the same day are merged into one, since the map has one entry per day and a
    // second would replace the first.
    for (const [days, amount] of holding.flows) flows.set(days, (flows.get(days) ?? 0) + amount);
  }
  // Rounded once after adding, so that small errors don't pile up row by row.
  for (const field of SUMS) sums[field] = round(sums[field]);
  const { NetPL, InvestedCapital, CurrentValue, TodayPL } = sums;
  // The day's gain is measured against yesterday's value: 20 on a value of 1020 is 20 / 1000, or 2
  // per cent. Where a divisor would be 0, 1 takes its place, so that no group shows NaN or
  // Infinity.
  return {
    ...sums,
    XIRR: xirr(flows),
    ABS: round((NetPL / (InvestedCapital || 1)) * 100),
    TodayPLPer: round((TodayPL / (CurrentValue - TodayPL || 1)) * 100),
  };
}

export function group<Row, Key>(rows: Row[], key: (row: Row) => Key) {
  const groups = new Map<Key, Row[]>();
  for (const row of rows) {
    const found = groups.get(key(row));
    if (found) found.push(row);
    else groups.set(key(row), [row]);
  }
  return groups;
}

/**
 * Takes one level off the list at each step; when none is left, the rows themselves become the
 * leaves. The names gather on the way down, so a product below a member also carries that member's
 * ClientName and ClientId.
 */
function tree(holdings: Holding[], [level, ...deeper]: Level[], named: (keyof HoldingRow)[] = []): SummaryNode[] {
  if (!level) return holdings.map(({ row }) => ({ ...row, ChildData: null })).sort(byValue);
  const names = [...named, ...NAMES[level]];
  return [...group(holdings, ({ row }) => row[level]).values()]
    .map(part => ({
      ...Object.fromEntries(names.map(name => [name, part[0].row[name]])),
      ...amounts(part),
      ChildData: tree(part, deeper, names),
    }))
    .sort(byValue);
}

/** Totals and tree come from the same rows, so they always agree. */
export function summary(holdings: Holding[], filterBy = 'All'): PortfolioSummary {
  // The total spells this field NetPl, while the groups keep NetPL. An unknown filter is grouped
  // like "All".
  const { NetPL, ...total } = amounts(holdings);
  return { GrandTotal: { ...total, NetPl: NetPL }, Result: tree(holdings, GROUPINGS[filterBy] ?? GROUPINGS.All) };
}
