import { get, type Id } from '../endpoint';

/** Least and greatest amounts of a product on one exchange; the first row of the answer counts. */
export type ProductAmountLimits = {
  Minimum_Purchase_Amount?: number | null;
  /** For a purchase into a folio that exists. */
  Minimum_Additional_Purchase_Amount?: number | null;
  Maximum_Purchase_Amount?: number | null;
  Purchase_Amount_Multiplier?: number | null;
  /** The product's risk level, from 1 to 5. */
  RiskId?: number | null;
};

export type SipFrequencyRow = {
  /** On NSE the first row holds all frequencies, joined by commas. */
  SIP_FREQUENCY: string;
  /** Days of the month, joined by commas. */
  SIP_DATES?: Id | null;
  SIP_MINIMUM_INSTALLMENT_AMOUNT?: number | null;
  SIP_MULTIPLIER_AMOUNT?: number | null;
  SIP_MINIMUM_INSTALLMENT_NUMBERS?: number | null;
  SIP_MAXIMUM_INSTALLMENT_NUMBERS?: number | null;
  RiskId?: number | null;
};

export type FolioOption = { $id?: string | null; FolioNo: string; DPC?: string | null; TRXNDATE?: string | null };
export type FundHouseRow = { ID: Id; Name: string; Code?: string | null };
export type SchemeRow = { ID: Id; Name: string; [field: string]: unknown };
export type SchemeList = { ProductList?: SchemeRow[] | null };
export type LiveRates = { Low?: number | null; High?: number | null; PreClose?: number | null; Close?: number | null };

/** `Model` of the folio answer. */
export type FolioRecord = {
  PrimaryDetails?: { FOLIONO?: string | null; [field: string]: unknown } | null;
  HolderContactBankDetails?: Record<string, string | null | undefined> | null;
};

export type SwitchProductQuery = {
  producttype: Id;
  transactiontype: string;
  amc: Id;
  plan: Id | null;
  OffSet: number;
  NextRows: number;
  Search: string;
  SchemeAs: string;
  Dividend_Reinvest?: string;
  exchangeId?: Id | null;
};

export type MFProductSearchQuery = {
  siteid: Id;
  producttype: Id;
  transactiontype: string;
  plan: string;
  search: string;
  /** From 0. */
  pageIndex: number;
  pageSize: number;
  // Ids joined by commas.
  categoryId: string;
  amcId: string;
  assetId: string;
};
export type MFProductSearchAnswer = {
  Status: number;
  message?: string | null;
  Data?: { ID: Id; Name: string }[] | null;
  RecordsCount?: number | null;
};

type OnExchange = { productId: Id; exchange?: Id | null };
const onExchange = { query: ({ productId, exchange }: OnExchange) => ({ ProductId: productId, exchange }) };

/** The exchanges list the schemes that they trade themselves; BSE trades the platform's whole list. */
const PRODUCT_LISTS: Record<string, string> = { 2: 'GetAllNSEProductList', 3: 'GetAllMFUProductList' };

/** Products, schemes and folios. */
export const products = {
  getSchemeList: get<{ transactiontype: string; plan: string; schemeAs: string }, SchemeList>('Api/Product/GetAllProductList', {
    query: ({ transactiontype, plan, schemeAs }) => ({
      producttype: 1,
      transactiontype,
      amc: '',
      plan,
      OffSet: 0,
      NextRows: 25,
      Search: '',
      categoryId: 0,
      subCategoryId: 0,
      SchemeAs: schemeAs,
    }),
  }),
  getSearchStockList: get<{ productType: Id }, SchemeList>('Api/Product/GetAllProductList', {
    query: ({ productType }) => ({
      producttype: productType,
      transactiontype: '',
      amc: '',
      plan: '',
      OffSet: 0,
      NextRows: 25,
      Search: '',
    }),
  }),
  getSwitchProductList: get<SwitchProductQuery, SchemeList>(
    ({ exchangeId }) => `Api/Product/${PRODUCT_LISTS[exchangeId ?? 1] ?? 'GetAllProductList'}`,
    {
      query: ({ producttype, transactiontype, amc, plan, OffSet, NextRows, Search, SchemeAs, Dividend_Reinvest = '' }) => ({
        producttype,
        transactiontype,
        amc,
        plan,
        OffSet,
        NextRows,
        Search,
        SchemeAs,
        Dividend_Reinvest,
      }),
    },
  ),
  getAllMFProduct: get<MFProductSearchQuery, MFProductSearchAnswer>('Api/Product/GetAllMFProductList', {
    query: ({ siteid, producttype, transactiontype, plan, search, pageIndex, pageSize, categoryId, amcId, assetId }) => ({
      siteid,
      producttype,
      transactiontype,
      plan,
      search,
      pageIndex,
      pageSize,
      categoryId,
      amcId,
      assetId,
    }),
  }),
  getLiveProductsRate: get<{ productId: Id }, { RateDetails?: LiveRates | null }>('Api/Product/GetLiveProductRatesDetail', {
    query: ({ productId }) => ({ productId, exchange: 1 }),
  }),
  getMinProdAmt: get<OnExchange, ProductAmountLimits[]>('Api/Product/GetMinProductAmount', onExchange),
  getNSEProductListByProductId: get<OnExchange, ProductAmountLimits[]>('Api/Product/GetNSEProductListByProductId', onExchange),
  getMFUProductListByProductId: get<OnExchange, ProductAmountLimits[]>('Api/Product/GetMFUProductListByProductId', onExchange),
  getFrequency: get<{ productId: Id; exchangeId?: Id | null; type: string }, SipFrequencyRow[]>('Api/Product/SIPAmountDetails', {
    query: ({ productId, exchangeId, type }) => ({ ProductId: productId, exchange: exchangeId, type }),
  }),
  /** The days allowed on NSE, joined by commas. Null when it knows none. */
  getNSESIPDates: get<{ ProductId: Id; Frequency: string }, { Dates?: Id | null } | null>(
    'Api/Product/GetDateFromSystematicFrequencyMaster',
    {
      query: ({ ProductId, Frequency }) => ({ ProductId, Type: 'SIP', Frequency }),
    },
  ),
  getAllProductOwners: get<void, FundHouseRow[]>('Api/Product/GetAllProductOwner'),
  getSchemePlans: get<
    { siteTransactionDetailId: Id | null; siteType: Id | null },
    { SchemeDetails?: { Name: string; Value: Id }[] | null }
  >('Api/Orders/GetSchemePlan', { query: ({ siteTransactionDetailId, siteType }) => ({ siteTransactionDetailId, siteType }) }),
  getFolioInfo: get<{ ClientId: Id; FolioNo: string; SchemeId: Id; SiteId: Id }, { Model?: FolioRecord | null }>(
    'Api/Folio/GetFolioModal',
    {
      query: ({ ClientId, FolioNo, SchemeId, SiteId }) => ({ ClientId, FolioNo, SchemeId, SiteID: SiteId }),
    },
  ),
  getFolioNew: get<{ clientId: Id; ownerId?: Id | null }, FolioOption[]>('Api/Model/GetFolioByClientIdOwnerId', {
    query: ({ clientId, ownerId }) => ({ ClientId: clientId, OwnerId: ownerId }),
  }),
  getFolioNumberLists: get<{ ClientId: Id; OwnerId?: Id | null }, FolioOption[]>('Api/Model/GetFolioByClientIdOwnerId', {
    params: true,
  }),
};
