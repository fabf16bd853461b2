import { CONST } from '../../theme';

const TYPE = CONST.PRODUCT_TYPES;
const known = new Set<unknown>(Object.values(TYPE));

/** Exactly as the back end sends it: the number 1, not the text "1". */
export const isProductType = (id: unknown) => known.has(id);

/** The list of one member's holdings of each product type. Structured bonds have none. */
export const PRODUCT_TYPE_ROUTES = new Map<number | string, string>([
  [TYPE.MUTUAL_FUND, 'MutualFunds'],
  [TYPE.STOCKS, 'Stocks'],
  [TYPE.FD, 'FD'],
  [TYPE.PMS, 'PMS'],
  [TYPE.PRIVATE_EQUITY, 'PE'],
  [TYPE.AIF, 'AIF'],
  [TYPE.CORPORATE_BONDS, 'CorporateBonds'],
  [TYPE.GOVERNMENT_BONDS, 'GovernmentBonds'],
  [TYPE.NCD, 'NCD'],
  [TYPE.MARKET_LINK_DEB, 'MLD'],
  [TYPE.P2P, 'P2P'],
  [TYPE.NPS, 'NPS'],
  [TYPE.SGB, 'SGB'],
  [TYPE.IE, 'IE'],
  [TYPE.STRUCTURE_DEB, 'StructureMLD'],
  [TYPE.INSURANCE, 'Insurance'],
  [TYPE.UNLISTED_EQUITY, 'UE'],
  [TYPE.G_SEC, 'GSecs'],
]);
