import type { RouteName } from '../../core/navigation/Navigation';
import { i18Key } from '../../i18n';
import { home } from '../../state/home/slice';
import { CONST } from '../../theme/constants';
import { TRANSACTION_LAYOUTS, type TransactionLayout } from './transactionLayouts';

const TYPE = CONST.PRODUCT_TYPES;
const { share, unlisted, note, fund, interest, account, debt } = TRANSACTION_LAYOUTS;

export type Product = {
  /** The back end's product type. */
  type: number;
  /** Asks for the holdings of one client. */
  getList: typeof home.getStocksListRequest;
  /** The page of one holding. */
  details: RouteName;
  title: string;
  /** What the tab of the holdings is called. */
  own: string;
  /** The word after the number of holdings. */
  one: string;
  many: string;
  none: string;
  /** The holdings bear interest until a day, and their cards show it. */
  bearsInterest?: true;
  chip?: 'ISIN' | 'FolioNo';
  transactions: TransactionLayout;
  /** Transactions come with the oldest first. */
  oldestFirst?: true;
  /** Each company issues its own. */
  hasNoIssuers?: true;
  /** The client's orders have a tab of their own. */
  hasOrders?: true;
};

/** The list of holdings of each product type, by its route. */
export const PRODUCTS = {
  Stocks: {
    type: TYPE.STOCKS,
    getList: home.getStocksListRequest,
    details: 'StockDetails',
    title: i18Key.STOCKS,
    own: i18Key.MY_STOCKS,
    one: i18Key.STOCK,
    many: i18Key.STOCKS,
    none: i18Key.EMPTY_STOCK_MESSAGE,
    chip: 'ISIN',
    hasNoIssuers: true,
    transactions: share,
  },
  FD: {
    type: TYPE.FD,
    getList: home.getFDListRequest,
    details: 'FDDetails',
    title: i18Key.FD,
    own: i18Key.MY_FDs,
    one: i18Key.FD,
    many: i18Key.FDs,
    none: i18Key.FD_NOT_FOUND,
    bearsInterest: true,
    transactions: interest,
    hasOrders: true,
  },
  PMS: {
    type: TYPE.PMS,
    getList: home.getPMSListRequest,
    details: 'PMSDetails',
    title: i18Key.PMS,
    own: i18Key.MY_PMS,
    one: i18Key.PMS,
    many: i18Key.PMS,
    none: i18Key.PMS_NOT_FOUND,
    transactions: account,
  },
  AIF: {
    type: TYPE.AIF,
    getList: home.getAIFListRequest,
    details: 'AIFDetails',
    title: i18Key.AIF_TITLE,
    own: i18Key.MY_AIF,
    one: i18Key.AIF_TITLE,
    many: i18Key.AIF_TITLE,
    none: i18Key.AIF_NOT_FOUND,
    chip: 'FolioNo',
    transactions: fund,
  },
  PE: {
    type: TYPE.PRIVATE_EQUITY,
    getList: home.getPEListRequest,
    details: 'PEDetails',
    title: i18Key.PE_TITLE,
    own: i18Key.MY_PE,
    one: i18Key.EQUITY,
    many: i18Key.EQUITIES,
    none: i18Key.PE_NOT_FOUND,
    transactions: share,
  },
  CorporateBonds: {
    type: TYPE.CORPORATE_BONDS,
    getList: home.getCBListRequest,
    details: 'BondDetails',
    title: i18Key.CB,
    own: i18Key.MY_CB,
    one: i18Key.BOND,
    many: i18Key.BONDS,
    none: i18Key.BONDS_NOT_FOUND,
    bearsInterest: true,
    transactions: interest,
    oldestFirst: true,
  },
  NCD: {
    type: TYPE.NCD,
    getList: home.getNCDListRequest,
    details: 'NCDDetails',
    title: i18Key.NCD,
    own: i18Key.MY_NCD,
    one: i18Key.NCD,
    many: i18Key.NCDs,
    none: i18Key.NCD_NOT_FOUND,
    transactions: debt,
    oldestFirst: true,
  },
  GovernmentBonds: {
    type: TYPE.GOVERNMENT_BONDS,
    getList: home.getGovBondListRequest,
    details: 'GovBondsDetails',
    title: i18Key.GOVBONDS_TITLE,
    own: i18Key.MY_CB,
    one: i18Key.BOND,
    many: i18Key.BONDS,
    none: i18Key.BONDS_NOT_FOUND,
    transactions: debt,
    oldestFirst: true,
  },
  MLD: {
    type: TYPE.MARKET_LINK_DEB,
    getList: home.getMLDListRequest,
    details: 'MLDDetails',
    title: i18Key.MLD,
    own: i18Key.MY_MLD,
    one: i18Key.MLD,
    many: i18Key.MLDs,
    none: i18Key.MLD_NOT_FOUND,
    transactions: note,
    oldestFirst: true,
  },
  P2P: {
    type: TYPE.P2P,
    getList: home.getP2PListRequest,
    details: 'P2PDetails',
    title: i18Key.P2P_TITLE,
    own: i18Key.MY_P2P,
    one: i18Key.P2P_TITLE,
    many: i18Key.P2ps,
    none: i18Key.P2P_NOT_FOUND,
    transactions: debt,
    oldestFirst: true,
  },
  NPS: {
    type: TYPE.NPS,
    getList: home.getNPSListRequest,
    details: 'NPSDetails',
    title: i18Key.NPS_TITLE,
    own: i18Key.MY_NPS,
    one: i18Key.NPS_TITLE,
    many: i18Key.NPS_TITLE,
    none: i18Key.NPS_NOT_FOUND,
    transactions: account,
    oldestFirst: true,
  },
  SGB: {
    type: TYPE.SGB,
    getList: home.getSGBListRequest,
    details: 'SGBDetails',
    title: i18Key.SGB_TITLE,
    own: i18Key.MY_SGB,
    one: i18Key.SGB_TITLE,
    many: i18Key.SGB,
    none: i18Key.SGB_NOT_FOUND,
    bearsInterest: true,
    transactions: interest,
    oldestFirst: true,
  },
  IE: {
    type: TYPE.IE,
    getList: home.getIEListRequest,
    details: 'IEDetails',
    title: i18Key.IE_TITLE,
    own: i18Key.MY_IE,
    one: i18Key.EQUITY,
    many: i18Key.EQUITIES,
    none: i18Key.IE_NOT_FOUND,
    chip: 'ISIN',
    transactions: share,
    oldestFirst: true,
  },
  GSecs: {
    type: TYPE.G_SEC,
    getList: home.getGSecListRequest,
    details: 'GSecsDetails',
    title: i18Key.GSEC_TITLE,
    own: i18Key.MY_GSEC,
    one: i18Key.GSEC_TITLE,
    many: i18Key.GSEC_TITLE,
    none: i18Key.GSEC_NOT_FOUND,
    bearsInterest: true,
    transactions: interest,
    oldestFirst: true,
  },
  UE: {
    type: TYPE.UNLISTED_EQUITY,
    getList: home.getUEListRequest,
    details: 'UEDetails',
    title: i18Key.UE_TITLE,
    own: i18Key.MY_UE,
    one: i18Key.EQUITY,
    many: i18Key.EQUITIES,
    none: i18Key.UE_NOT_FOUND,
    transactions: unlisted,
  },
  StructureMLD: {
    type: TYPE.STRUCTURE_DEB,
    getList: home.getStructureMLDListRequest,
    details: 'StructureMLDDetails',
    title: i18Key.STRUCTURE_MLD_TITLE,
    own: i18Key.MY_MLD,
    one: i18Key.MLD,
    many: i18Key.MLDs,
    none: i18Key.MLD_NOT_FOUND,
    transactions: note,
    oldestFirst: true,
  },
} satisfies Record<string, Product>;

export type ProductRoute = keyof typeof PRODUCTS;
