import { CONST } from '../../theme';
import type { ProductRoute } from '../holdings/products';

type Types = typeof CONST.PRODUCT_TYPES;

/** The list of one member's holdings of each product type. Structured bonds have none. */
const ROUTES = {
  MUTUAL_FUND: 'MutualFunds',
  STOCKS: 'Stocks',
  FD: 'FD',
  PMS: 'PMS',
  PRIVATE_EQUITY: 'PE',
  AIF: 'AIF',
  CORPORATE_BONDS: 'CorporateBonds',
  GOVERNMENT_BONDS: 'GovernmentBonds',
  NCD: 'NCD',
  MARKET_LINK_DEB: 'MLD',
  P2P: 'P2P',
  NPS: 'NPS',
  SGB: 'SGB',
  IE: 'IE',
  INTERNATIONAL_EQUITIES: 'IE',
  STRUCTURE_BONDS: null,
  STRUCTURE_DEB: 'StructureMLD',
  INSURANCE: 'Insurance',
  UNLISTED_EQUITY: 'UE',
  G_SEC: 'GSecs',
  G_SECS: 'GSecs',
} satisfies Record<keyof Types, ProductRoute | 'MutualFunds' | 'Insurance' | null>;

/** By the product type exactly as the back end sends it: the number 1, not the text "1". */
export const PRODUCT_TYPE_ROUTES = new Map(
  (Object.keys(ROUTES) as (keyof Types)[]).map(name => [CONST.PRODUCT_TYPES[name] as number | string, ROUTES[name]]),
);
