import { getKelmorBaseURL } from '../addresses';
import { asBody, del, get, post, type Id } from '../endpoint';
import type { FundHouseRow } from './products';

/** One scheme of the screener, and the `Scheme` of a theme's funds. */
export type RecommendedSchemeRow = {
  ScriptId: Id;
  ProductName: string;
  /** Names the fund house's logo. */
  Code?: string | null;
  SchemeType?: string | null;
  Return1Yr?: number | null;
  Return3Yr?: number | null;
  Return5Yr?: number | null;
  IsRecommended?: boolean | null;
  ProductOwnerId?: Id | null;
};

export type CartRow = { MFAddToCartId: Id; ScriptId: Id; ProductName: string; Code?: string | null; ProductOwnerId?: Id | null };
export type ThemeRow = { ID: Id; Name: string; Logo?: string | null; Description?: string | null };
export type AssetClassRow = { ID: Id; CategoryName: string };
export type SubCategoryRow = { ID: Id; Name: string };

export type MFRecommendationQuery = {
  // Ids joined by commas.
  categoryId: string;
  amcId: string;
  assetId: string;
  /** From 1. */
  pageno: number;
  pagesize: number;
  sortcolumn: string;
  sortOrder: string;
  productId: Id;
  isRecommended: boolean;
  clientId: Id;
  SiteID: Id;
  plan: string;
};
export type InsertMFRecommendedAddToCartBody = { productId: Id; SiteId: Id; ThemeId: Id; ClientId: Id };

export type TrailingReturnBody = { AddUser: ''; ClientId: null; EndDate: string; MstarId: string; SiteId: Id; StartDate: string };
export type TrailingReturnRow = { Date: string; Value: number };
/** What the research service answers: everything lies in `Data.Api`. */
type Research<T> = { Data?: { Api?: T | null } | null };
export type TrailingReturns = Research<{ Raw?: TrailingReturnRow[] | null }>;
/** The lists of a fund's research page; several are read by their first row only. */
export type FundResearchData = { lstValueResearchDataById?: Record<string, Record<string, any>[] | undefined> | null };
/** A fund as the research service knows it. */
type Fund = Record<string, unknown>;

type Answer<T> = { Status: number; message?: string | null } & T;

const onResearchBase = { base: getKelmorBaseURL };
const question = { ...asBody, ...onResearchBase };

/** Fund research, recommendations, themes and the cart. */
export const research = {
  getValueReserachDatabyId: get<{ plan_id: Id }, FundResearchData>('Api/MorningStar/GetValueReserachDatabyId', { params: true }),
  getValueReserachGraphData: post<TrailingReturnBody, TrailingReturns>('Api/MorningStar/GetTraillingReturn', question),
  getVRPDFDownloadData: get<{ productId: Id }, ArrayBuffer>('Api/MorningStar/ExportFundSnapshotPDF', {
    ...onResearchBase,
    params: true,
    responseType: 'bytes',
  }),
  getMfGraphDetails: post<Fund, TrailingReturns>('Api/MorningStar/GetTraillingReturn', question),
  getFundOverView: post<Fund, Research<Record<string, any>>>('Api/MorningStar/GetFundBasicDetail', question),
  getAssetAllocation: post<Fund, Research<Record<string, any>>>('Api/MorningStar/GetAssetAllocation', question),
  getMarketCapitaliztion: post<Fund, Research<Record<string, any>>>('Api/MorningStar/GetPortFolio', question),
  getFundManager: post<Fund, Research<{ FMManagers?: { Manager?: { Name: string }[] | null } | null }>>(
    'Api/MorningStar/GetFundManager',
    question,
  ),

  getMFRecommendation: get<MFRecommendationQuery, Answer<{ MFRecommendedList?: RecommendedSchemeRow[] | null }>>(
    'Api/MFRecommendation/GetMFRecommendedSchemes',
    {
      query: ({
        pageno,
        pagesize,
        sortcolumn,
        sortOrder,
        categoryId,
        amcId,
        assetId,
        productId,
        isRecommended,
        clientId,
        SiteID,
        plan,
      }) => ({
        categoryId,
        amcId,
        assetId,
        PageNo: pageno,
        PageSize: pagesize,
        SortColumn: sortcolumn,
        SortOrder: sortOrder,
        productId,
        isRecommended,
        clientId,
        SiteID,
        plan,
      }),
    },
  ),
  /** The sub-categories arrive as `AssetClassList`, and the asset classes as `CategoryList`. */
  getAllSubCategory: get<void, Answer<{ AssetClassList?: SubCategoryRow[] | null }>>('Api/MFRecommendation/GetAllSubCategory'),
  getAllAssetClassForMFRecommendation: get<void, { CategoryList?: AssetClassRow[] | null }>(
    'Api/ProductCategory/GetAllAssetClassForMFRecommendation',
  ),
  getAllProductOwner: get<void, FundHouseRow[]>('Api/Product/GetAllProductOwner'),
  getMFThemeFunds: get<{ siteId: Id }, Answer<{ MFThemeFundList?: ThemeRow[] | null }>>('Api/MFRecommendation/GetAllMFThemeFunds', {
    query: ({ siteId }) => ({ SiteID: siteId }),
  }),
  getMFThemeFundByThemeId: get<
    { themeId: Id; siteId: Id; clientId: Id },
    Answer<{ MFThemeFundByThermeId?: { Scheme?: RecommendedSchemeRow | null }[] | null }>
  >('Api/MFRecommendation/GetMFThemeFundByThemeId', {
    query: ({ themeId, siteId, clientId }) => ({ themeID: themeId, siteId, clientId }),
  }),
  getMFRecommendedAddToCart: get<{ themeId: Id; clientId: Id; siteId: Id }, Answer<{ MFRecommendedAddToCart?: CartRow[] | null }>>(
    'Api/MFRecommendation/GetMFRecommendedAddToCart',
    { query: ({ themeId, clientId, siteId }) => ({ themeID: themeId, clientId, siteId, productId: '' }) },
  ),
  /** Without an `ID` in its answer the scheme was not added. */
  insertMFRecommendedAddToCart: post<InsertMFRecommendedAddToCartBody, Answer<{ MFRecommendedAddToCart?: { ID?: Id | null } | null }>>(
    'Api/MFRecommendation/InsertMFRecommendedAddToCart',
    asBody,
  ),
  deleteSchemeFromCart: del<{ Id: Id }, Answer<{ MFRecommendedAddToCart?: Id | null }>>(
    'Api/MFRecommendation/DeleteMFRecommendedAddToCart',
    {
      query: ({ Id: line }) => ({ Id: line }),
    },
  ),
};
