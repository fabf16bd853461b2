/** The fund houses, their funds and each fund's plans. All of them are invented. */
export type FundHouse = { ID: number; Name: string; Code: string };

export const fundHouses: FundHouse[] = ['Marigold', 'Gulmohar', 'Tamarind', 'Peepal', 'Cardamom', 'Saffron'].map((name, index) => ({
  ID: index + 1,
  Name: `${name} Mutual Fund`,
  /** Names the logo: Images/AMC/MARIGOLD.png. */
  Code: name.toUpperCase(),
}));

export const assetClasses = [
  { ID: 1, CategoryName: 'Equity' },
  { ID: 2, CategoryName: 'Debt' },
  { ID: 3, CategoryName: 'Hybrid' },
  { ID: 4, CategoryName: 'Commodities' },
  { ID: 5, CategoryName: 'ELSS Tax Saver' },
];

type Category = {
  ID: number;
  Name: string;
  /** Its asset class. */
  asset: number;
  /** From 1, the calmest, to 5. */
  risk: number;
  /** Yearly returns over one, three and five years, in per cent. */
  returns: [number, number, number];
  benchmark: string;
};

export const categories: Category[] = [
  { ID: 1, Name: 'Large Cap', asset: 1, risk: 4, returns: [9.8, 13.1, 14.2], benchmark: 'India 100 TRI' },
  { ID: 2, Name: 'Flexi Cap', asset: 1, risk: 4, returns: [11.4, 15.2, 16.1], benchmark: 'India 500 TRI' },
  { ID: 3, Name: 'Mid Cap', asset: 1, risk: 5, returns: [14.6, 20.3, 21.7], benchmark: 'India Midcap 150 TRI' },
  { ID: 4, Name: 'Small Cap', asset: 1, risk: 5, returns: [-3.2, 21.8, 25.4], benchmark: 'India Smallcap 250 TRI' },
  { ID: 5, Name: 'ELSS Tax Saver', asset: 5, risk: 5, returns: [10.9, 15.8, 16.6], benchmark: 'India 500 TRI' },
  { ID: 6, Name: 'Aggressive Hybrid', asset: 3, risk: 4, returns: [8.7, 12.4, 13.3], benchmark: 'Hybrid 65+35 Index' },
  { ID: 7, Name: 'Balanced Advantage', asset: 3, risk: 3, returns: [7.9, 10.8, 11.2], benchmark: 'Hybrid 50+50 Index' },
  { ID: 8, Name: 'Liquid', asset: 2, risk: 1, returns: [7.1, 6.4, 5.6], benchmark: 'Liquid Debt Index' },
  { ID: 9, Name: 'Short Duration', asset: 2, risk: 2, returns: [7.8, 6.7, 6.5], benchmark: 'Short Duration Debt Index' },
  { ID: 10, Name: 'Corporate Bond', asset: 2, risk: 2, returns: [8.2, 6.9, 6.8], benchmark: 'Corporate Debt Index' },
  { ID: 11, Name: 'Gold', asset: 4, risk: 4, returns: [24.3, 17.6, 14.1], benchmark: 'Domestic Price of Gold' },
];

/** How a plan is sold and what it does with its dividends; `reinvest` is "Y", "N" or "" as an order names it. */
const PLANS = [
  { words: 'Regular Growth', plan: 'regular', schemeAs: 'Growth', reinvest: '' },
  { words: 'Direct Growth', plan: 'direct', schemeAs: 'Growth', reinvest: '' },
  { words: 'Regular IDCW Payout', plan: 'regular', schemeAs: 'Dividend', reinvest: 'N' },
  { words: 'Regular IDCW Reinvestment', plan: 'regular', schemeAs: 'Dividend', reinvest: 'Y' },
] as const;

export type Scheme = (typeof PLANS)[number] & {
  ID: number;
  Name: string;
  fundName: string;
  /** The same for every plan of a fund. */
  fund: number;
  house: FundHouse;
  category: Category;
  returns: [number, number, number];
  nav: number;
  minimum: number;
  recommended: boolean;
};

const round = (value: number) => Math.round(value * 100) / 100;

/** Marigold Large Cap Fund - Regular Growth is 1010, its direct plan 1011; the next fund begins at 1020. */
export const schemes: Scheme[] = fundHouses.flatMap((house, h) =>
  categories.flatMap((category, c) => {
    const fund = h * categories.length + c + 1;
    const fundName = `${house.Name.replace(' Mutual Fund', '')} ${category.Name} Fund`;
    // Each house does a little better or worse than its category.
    const luck = ((fund * 7) % 11) / 5 - 1;
    return PLANS.map((plan, p) => ({
      ...plan,
      ID: 1000 + fund * 10 + p,
      Name: `${fundName} - ${plan.words}`,
      fundName,
      fund,
      house,
      category,
      returns: category.returns.map(rate => round(rate + luck + (plan.plan === 'direct' ? 0.8 : 0))) as Scheme['returns'],
      nav: round((plan.schemeAs === 'Growth' ? 40 : 14) + ((fund * 37) % 97) * 1.37 + p),
      minimum: category.asset === 2 ? 5000 : 500,
      recommended: fund % 3 === 1,
    }));
  }),
);

const byId = new Map(schemes.map(scheme => [scheme.ID, scheme]));
export const schemeOf = (id: unknown) => byId.get(Number(id));
