import { inDays } from './days.ts';
import { categories, schemeOf } from './schemes.ts';

/** The names by which the app knows the product types. */
export const productTypes: Record<number, string> = {
  1: 'Mutual Funds',
  2: 'Stocks',
  4: 'PMS',
  5: 'Fixed Deposit',
  7: 'AIF',
  8: 'NPS',
  9: 'Private Equity',
  14: 'Unlisted Equity',
  21: 'NCD',
  33: 'Government Bonds',
  34: 'Corporate Bonds',
  35: 'Market Linked Debentures',
  38: 'P2P',
  43: 'Structured Product - MLD',
  44: 'International Equities',
  45: 'SGB',
  46: 'G Secs',
};

export type Security = {
  ID: number;
  name: string;
  type: number;
  /** "Equity", "Debt", "Hybrid" or "Commodities". */
  asset: string;
  fundClass: string;
  /** `Code` names the logo. */
  issuer: { ID: number; Name: string; Code: string };
  /** Today's price of a unit, and what it grows by in a year, in per cent. */
  price: number;
  growth: number;
  /** How far the price strays from that growth. */
  swing: number;
  /** From 1, the calmest, to 5. */
  risk: number;
  /** What it pays in a year, in per cent, and the day on which it is paid back. */
  interest?: number;
  matures?: string;
  isin?: string;
  sector?: string;
  cap?: string;
};

const ASSETS: Record<number, string> = { 1: 'Equity', 2: 'Debt', 3: 'Hybrid', 4: 'Commodities', 5: 'Equity' };
const SWINGS = [0, 0, 0.004, 0.03, 0.05, 0.08];

type Other = Pick<Security, 'name' | 'type' | 'price' | 'growth'> & Partial<Security> & { by?: string };
const equity = (
  name: string,
  type: number,
  price: number,
  growth: number,
  sector: string,
  cap: string,
  more: Partial<Other> = {},
): Other => ({
  name,
  type,
  price,
  growth,
  sector,
  cap,
  fundClass: sector,
  ...more,
});
/** It is paid back in so many days; "YEAR" in its name is the year of that. */
const debt = (name: string, type: number, price: number, interest: number, days: number, by: string, more: Partial<Other> = {}): Other => {
  const matures = inDays(days);
  return {
    name: name.replace('YEAR', matures.slice(0, 4)),
    type,
    price,
    growth: interest,
    interest,
    matures,
    by,
    asset: 'Debt',
    fundClass: 'Fixed Income',
    risk: 2,
    swing: 0,
    ...more,
  };
};

/** Everything that is no mutual fund, from 2001 on. All names are invented. */
const others: Record<number, Other> = {
  2001: equity('Bluepeak Steel Ltd', 2, 612.4, 17, 'Metals', 'Large Cap'),
  2002: equity('Monsoon Software Ltd', 2, 1874.55, 21, 'Information Technology', 'Large Cap'),
  2003: equity('Harvest Foods Ltd', 2, 438.1, 12, 'Consumer Goods', 'Mid Cap'),
  2004: equity('Lantern Power Ltd', 2, 286.75, -6, 'Power', 'Mid Cap'),
  2005: equity('Riverbend Cement Ltd', 2, 923.3, 14, 'Construction', 'Small Cap'),
  2101: equity('Harbour Focused Equity PMS', 4, 164.2, 15, 'Diversified Equity', 'Mid Cap', { by: 'Harbour Wealth' }),
  2102: equity('Banyan Real Assets Fund II', 7, 1182, 11, 'Real Estate', 'Small Cap', { by: 'Banyan Alternatives', swing: 0.02 }),
  2103: equity('Pension Tier I - Scheme E', 8, 52.85, 12, 'Financial Services', 'Large Cap', {
    fundClass: 'Pension',
    by: 'Lakeside Pension',
    swing: 0.03,
  }),
  2104: equity('Kestrel Logistics Pvt Ltd', 9, 248, 19, 'Logistics', 'Small Cap', { swing: 0 }),
  2105: equity('Kaveri Depository Ltd', 14, 905, 23, 'Financial Services', 'Mid Cap', { swing: 0.02 }),
  2106: equity('Northwind Robotics Inc', 44, 15240, 18, 'Information Technology', 'Large Cap'),
  2107: debt('Sovereign Gold Bond YEAR Series II', 45, 9120, 2.5, 1790, 'Government of India', {
    growth: 16,
    asset: 'Commodities',
    fundClass: 'Gold',
    risk: 3,
    swing: 0.03,
  }),
  2201: debt('Coral Coast Bank Fixed Deposit 7.4%', 5, 1, 7.4, 402, 'Coral Coast Bank'),
  2202: debt('Lakeside Housing Fixed Deposit 8.1%', 5, 1, 8.1, 655, 'Lakeside Housing Finance'),
  2203: debt('Aravalli Finance 9.2% NCD YEAR', 21, 1064.5, 9.2, 870, 'Aravalli Finance'),
  2204: debt('State Development Loan 7.4% YEAR', 33, 104.3, 7.4, 2560, 'Government of India', { risk: 1 }),
  2205: debt('Lantern Power 8.3% YEAR', 34, 1041.2, 8.3, 1130, 'Lantern Power', { risk: 3 }),
  2206: debt('Aravalli Index-Linked Debenture YEAR', 35, 121400, 8.8, 505, 'Aravalli Finance', { risk: 3 }),
  2207: debt('Sangam Lending Pool', 38, 1, 10.6, 190, 'Sangam Lending', { risk: 4 }),
  2208: debt('Coral Coast Structured Note YEAR', 43, 112800, 9.1, 790, 'Coral Coast Bank', { risk: 4 }),
  2209: debt('Government Security 7.1% YEAR', 46, 102.6, 7.1, 2890, 'Government of India', { risk: 1 }),
  // Of the one issuer whose deposits the app offers.
  2210: debt('Shriram Finance Fixed Deposit 7.9%', 5, 1, 7.9, 767, 'Shriram Finance'),
};
const issuers = [...new Set(Object.values(others).map(({ by, name }) => by ?? name))];

const CAPS: Record<string, string> = { 'Large Cap': 'Large Cap', 'Mid Cap': 'Mid Cap', 'Small Cap': 'Small Cap' };

function fund(ID: number): Security | undefined {
  const scheme = schemeOf(ID);
  if (!scheme) return undefined;
  const { category } = scheme;
  return {
    ID,
    name: scheme.Name,
    type: 1,
    asset: ASSETS[category.asset],
    fundClass: category.Name,
    issuer: scheme.house,
    price: scheme.nav,
    growth: scheme.returns[1],
    swing: SWINGS[category.risk],
    risk: category.risk,
    isin: `INF${100 + scheme.house.ID}K0${ID}`,
    cap: CAPS[category.Name] ?? 'Large Cap',
  };
}

export function securityOf(ID: number): Security {
  const { by, ...other } = others[ID] ?? {};
  const found = fund(ID);
  if (found) return found;
  if (!other.name) throw new Error(`There is no security ${ID}`);
  const issuer = issuers.indexOf(by ?? other.name);
  return {
    ID,
    asset: 'Equity',
    swing: 0.06,
    risk: 4,
    isin: `INE${ID}A0${(ID % 97) + 10}`,
    fundClass: '',
    ...other,
    issuer: { ID: 100 + issuer, Name: by ?? other.name, Code: (by ?? other.name).split(' ')[0].toUpperCase() },
  } as Security;
}

/** Long and short ones that never meet in the same way, or a price would rise and fall like a saw. */
const WAVES = [
  [0.6, 41],
  [0.18, 13.7],
  [0.08, 5.3],
  [0.05, 2.3],
  [0.04, 1.1],
] as const;

/** What a unit was worth some days ago. It grows steadily, and strays a little on the way. */
export function priceOf({ ID, price, growth, swing }: Security, days: number) {
  const wave = (day: number) =>
    1 + swing * WAVES.reduce((sum, [height, length], at) => sum + height * Math.sin(day / length + (at + 1) * ID), 0);
  return (price * (1 + growth / 100) ** (-days / 365) * wave(days)) / wave(0);
}

/** The indices that a portfolio is measured against. */
export const benchmarks = [...new Set(categories.map(({ benchmark }) => benchmark))].map((BenchMarkName, index) => {
  const { returns, risk } = categories.find(({ benchmark }) => benchmark === BenchMarkName)!;
  const security = { ID: index + 1, price: 1000 + index * 137, growth: returns[2] - 1, swing: SWINGS[risk] } as Security;
  return { ID: index + 1, BenchMarkName, security };
});
