import type { GrandTotal, PortfolioSummary } from '../../core/api/families/portfolioRecords';
import type { DashboardAmounts, ProductCard } from '../../state/home/slice';
import { CONST } from '../../theme/constants';
import { PRODUCT_TYPE_ROUTES } from './productRoutes';

/** Adding leaves traces behind the decimals of the back end. They would show, or cost a rupee where an amount is cut. */
const tidy = (sum: number) => Math.round(sum * 1e4) / 1e4;

/** Short and long term together. With one of the two missing there is no sum to show. */
const gains = (short: number | null | undefined, long: number | null | undefined) => tidy(Number(short) + Number(long)) || 0;

/** What a profit is made of. */
export const returnsOf = (total: GrandTotal) => ({
  RealisedGains: gains(total.RGST, total.RGLT),
  UnrealisedGains: gains(total.URGST, total.URGLT),
  DividiendPayout: total.DividiendPayout ?? 0,
  NetPL: total.NetPl,
});
export type Returns = Pick<DashboardAmounts, keyof ReturnType<typeof returnsOf>>;

/** The figures at the top of the dashboard. An empty total has none. */
export function totals(total: GrandTotal | null | undefined): DashboardAmounts | undefined {
  if (!total || Object.keys(total).length === 0) return undefined;
  return {
    InvestedCapital: total.InvestedCapital,
    GrandXirr: total.XIRR,
    ABS: total.ABS,
    MarketValue: total.CurrentValue || 0,
    TodayPL: total.TodayPL ?? 0,
    TodayPLPer: total.TodayPLPer ?? 0,
    ...returnsOf(total),
  };
}

export type SiteProduct = { ID: number; Name: string; DisplayName: string; $id?: string };

/** What the clients together hold of each product type, in the order in which the types first occur. */
function held(portfolio: PortfolioSummary): ProductCard[] {
  const cards = new Map<number, ProductCard & { CurrentValue: number }>();
  for (const { ProductTypeId, ProductType, CurrentValue } of portfolio.Result?.flatMap(client => client?.ChildData ?? []) ?? []) {
    if (ProductTypeId == null || !PRODUCT_TYPE_ROUTES.has(ProductTypeId)) continue;
    const card = cards.get(ProductTypeId) ?? { ID: ProductTypeId, ProductType, CurrentValue: 0 };
    card.CurrentValue = tidy(card.CurrentValue + (CurrentValue || 0));
    cards.set(ProductTypeId, card);
  }
  return [...cards.values()];
}

const isInsurance = ({ DisplayName }: SiteProduct) => DisplayName === 'Insurance';

/** The cards with what is held now. What has none yet comes after them. */
function filled(cards: ProductCard[], holdings: ProductCard[]) {
  const all = cards.map(({ CurrentValue: _before, ...card }): ProductCard => card);
  for (const holding of holdings) {
    const card = all.find(({ ID }) => ID === holding.ID);
    if (card) card.CurrentValue = holding.CurrentValue || '';
    else all.push(holding);
  }
  return all;
}

/** The cards that are there already, for as long as nobody knows what the site wants to show. */
export const newValues = (cards: ProductCard[], portfolio: PortfolioSummary) => filled(cards, held(portfolio));

/**
 * The cards of the product grid: what the site wants to show, with the values that the clients hold, then what they
 * hold besides. One card stands for every kind of insurance. Without the site's list there is only what they hold.
 */
export function productCards(portfolio: PortfolioSummary, site: SiteProduct[] | undefined): ProductCard[] {
  const holdings = held(portfolio);
  if (!site) return holdings;

  const named = site
    .filter(product => !isInsurance(product))
    .map(({ ID, Name, $id }) => ({ ID: Number(ID), ProductType: Name, ...($id !== undefined && { $id }) }));
  const cards = filled(named, holdings);

  const place = site.findIndex(isInsurance);
  if (place >= 0) {
    const InsurancePolicies = site.filter(isInsurance).map(({ ID, Name }) => ({ ProductType: Name, ID }));
    cards.splice(place, 0, { ID: CONST.PRODUCT_TYPES.INSURANCE, ProductType: 'Insurance', InsurancePolicies });
  }
  return cards;
}

const FIRST = new Set<unknown>([CONST.PRODUCT_TYPES.MUTUAL_FUND, CONST.PRODUCT_TYPES.STOCKS, CONST.PRODUCT_TYPES.FD]);

/** Funds, stocks and deposits stand first as the site has them; the others follow, the largest value first. */
export function inGridOrder(cards: ProductCard[]) {
  const others = cards.filter(({ ID }) => !FIRST.has(ID)).sort((a, b) => (Number(b.CurrentValue) || 0) - (Number(a.CurrentValue) || 0));
  return [...cards.filter(({ ID }) => FIRST.has(ID)), ...others];
}
