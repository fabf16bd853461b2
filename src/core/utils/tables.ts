import { i18Key, i18n } from '../../i18n';
import { COLORS } from '../../theme/colors';
import { CONST } from '../../theme/constants';
import { IMAGES } from '../../theme/images';
import { exchangeById } from './status';

/** The ways in which the dashboard divides a client's investments. */
export const SEGMENT_IDS = {
  TAGS: 'tags',
  FAMILY: 'family',
  ASSETS: 'assets',
  PRODUCTS: 'products',
  SECTORS: 'sectors',
  SECURITIES: 'securities',
  PORTFOLIO_ALLOCATION: 'portfolio_allocation',
} as const;

/** The `FilterBy` names of the portfolio summary, by their number. */
export const PORTFOLIO_SUMMARY_FILTER_TYPES = ['All', 'AssetWiseProductType', 'Asset', 'Category', 'AMC', 'Security', 'FamilyTag'] as const;

export type Segment = {
  id: (typeof SEGMENT_IDS)[keyof typeof SEGMENT_IDS];
  /** A number of `PORTFOLIO_SUMMARY_FILTER_TYPES`. */
  FilterBy: number;
  /** The key of the tab's title. */
  label: string;
  /** The field that names the rows, and the title of its column, for each level that a client can go down. */
  keys: string[];
  sortingTitles: string[];
  isLoading: boolean;
  segmentData: any[];
  sorting1: boolean;
  sorting2: boolean;
  isAscending: boolean;
  grandTotal: Record<string, any>;
};

const LEVEL_TITLES = {
  ClientName: 'Client Name',
  ProductType: 'Product Type',
  ScriptName: 'Schemes',
  Category: 'Product Category',
  FundClassName: 'Categories',
  GoalName: 'Goal Name',
  TagName: 'Tag Name',
};

const segment = (id: Segment['id'], FilterBy: number, label: string, keys: (keyof typeof LEVEL_TITLES)[]): Segment => ({
  id,
  FilterBy,
  label,
  keys,
  sortingTitles: keys.map(key => LEVEL_TITLES[key]),
  isLoading: false,
  segmentData: [],
  sorting1: false,
  sorting2: false,
  isAscending: false,
  grandTotal: {},
});

/** In the order of the dashboard's tabs. */
export const DEFAULT_SEGMENTS: Segment[] = [
  segment('family', 0, i18Key.FAMILY_TEXT, ['ClientName', 'ProductType', 'ScriptName']),
  segment('assets', 1, i18Key.ASSETS, ['Category', 'ClientName', 'ProductType', 'FundClassName', 'ScriptName']),
  segment('products', 2, i18Key.PRODUCTS, ['ProductType', 'ClientName', 'Category', 'FundClassName', 'ScriptName']),
  segment('portfolio_allocation', 1, i18Key.PORTFOLIO_ALLOCATION, [
    'GoalName',
    'Category',
    'ClientName',
    'ProductType',
    'FundClassName',
    'ScriptName',
  ]),
  segment('sectors', 3, i18Key.SECTORS, ['FundClassName', 'ClientName', 'ScriptName']),
  segment('securities', 5, i18Key.SECURITIES, ['ScriptName', 'ClientName']),
  segment('tags', 6, i18Key.TAGS, ['TagName', 'ClientName', 'ProductType', 'ScriptName']),
];

/** The distributor's own business, what is held elsewhere, or both. */
export const BUSINESS_TYPES = { OWN: 0, HELD_AWAY: 1, ALL: null } as const;
export const MY_INVESTMENT_ROUTE_NAMES = { DEEP_DIVE_LIST: 'DEEP_DIVE_LIST' } as const;
/** The plans that a site offers, by its `SiteType`. */
export const PLAN_BY_SITE_TYPES: Readonly<Partial<Record<number, string>>> = Object.freeze({ 1: 'direct', 4: 'regular', 5: 'regular' });
export const PROFILE_TYPE = Object.freeze({ CONSOLIDATED: 'Consolidated', DEFAULT: 'Default' });
export const DISCOVER_TAB = { SCREENER: 1, THEME_FUND_WISE: 2, FIXED_DEPOSITE: 3 } as const;

export const ADD_NOMINEE_OPTION = [
  { label: 'Yes', value: 'Y' },
  { label: 'No', value: 'N' },
] as const;
export const NOMINEE_ID_OPTIONS = [
  { value: '1', label: 'PAN' },
  { value: '2', label: 'Aadhaar' },
  { value: '3', label: 'Driving Licence' },
  { value: '4', label: 'Passport' },
] as const;

export type ExchangeCodes = { BSE?: string | null; NSE?: string | null; MFU?: string | null };

/** The identity papers of nominees with their code at each exchange, for sites that name none. */
export const NOMINEE_IDENITITY_TYPES = [
  { ID: 1, Name: 'PAN', BSE: '1', NSE: '1', MFU: '1' },
  { ID: 2, Name: 'Adhaar', BSE: '2', NSE: '2', MFU: '2' },
  { ID: 3, Name: 'Driving licence', BSE: '3', NSE: '3', MFU: '3' },
  { ID: 4, Name: 'Passport', BSE: '4', NSE: '4', MFU: null },
];

/** The rows that an exchange accepts, ready for a dropdown. */
export function getNomineeIdentityTypesByExchange<Row extends ExchangeCodes & { ID: unknown; Name: string }>(
  exchangeId: number | null | undefined,
  rows: readonly Row[],
) {
  const exchange = exchangeById(exchangeId);
  if (!exchange) return [];
  return rows.filter(row => row[exchange] !== null).map(row => ({ ...row, value: row.ID as Row['ID'], label: row.Name }));
}

type IdentityType = number | string | undefined;

const IDENTITY_NUMBERS = new Map([
  ['1', { rule: /^[A-Z]{5}\d{4}[A-Z]$/, length: 10 }],
  ['2', { rule: /^(\d{12}|\d{4}\s\d{4}\s\d{4}|\d{4}-\d{4}-\d{4})$/, length: 12 }],
  ['3', { rule: /^[A-Z]{2}\d{2}(19|20)\d{2}\d{6,7}$/, length: 15 }],
  ['4', { rule: /^[A-PR-WY]\d{7}$/i, length: 8 }],
]);

/** Types: 1 PAN, 2 Aadhaar, 3 driving licence, 4 passport. */
export const validateIndianID = (type: IdentityType, number: string) => IDENTITY_NUMBERS.get(String(type))?.rule.test(number) ?? false;

export const getIndianIDMaxLength = (type: IdentityType) => IDENTITY_NUMBERS.get(String(type))?.length ?? 20;

export const assetsTypesID = { Equity: 1, Debt: 2, Hybrid: 3, Others: 4 } as const;

const SCHEME_TYPES: Partial<Record<number, string>> = { 1: 'Equity', 2: 'Debt', 3: 'Hybrid', 4: 'Commodities' };
export const getSchemeTypeByAssestID = (assetType: number) => SCHEME_TYPES[assetType];

const riskLevel = (key: string, labelColor: string, activeBarColor: string) => ({
  get name() {
    return i18n.t(key);
  },
  labelColor,
  activeBarColor,
});

/** The riskometer's levels, lowest first. */
export const riskMeterNameList = [
  riskLevel(i18Key.TO_SLOW, COLORS.WHITE, '#12783c'),
  riskLevel(i18Key.VERY_SLOW, COLORS.WHITE, '#80ba47'),
  riskLevel(i18Key.MODERATE, COLORS.WHITE, '#c88e34'),
  riskLevel(i18Key.MODERATELY_HIGH, '#FE8C6A', '#b96110'),
  riskLevel(i18Key.HIGH_LABEL, '#14eb6e', '#b91014'),
];

/** The name of a risk level from 1 to 5. */
export const riskIdWiseRiskName = (level: number) => riskMeterNameList[level - 1]?.name;

const CATEGORY_ICONS = new Map([
  ['Stocks', IMAGES.STOCKS],
  ['Equity', IMAGES.EQUITY],
  ['Debt', IMAGES.DEBT],
  ['Mutual Funds', IMAGES.MUTUAL_FUND_ICON],
  ['Pharmaceuticals', IMAGES.MEDICAL_INSURANCE],
  ['Chemicals', IMAGES.HEALTH],
]);
export const getIcon = (category: string) => CATEGORY_ICONS.get(category) ?? IMAGES.MONEY_GROWTH;

/** Only mutual funds have a page of their own. */
export const getProductDetailsScreenNameByProductTypeId = (productType: number) =>
  productType === CONST.PRODUCT_TYPES.MUTUAL_FUND ? 'MFDetails' : '';
