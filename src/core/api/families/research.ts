import { getKelmorBaseURL } from '../addresses';
import { asBody, del, get, post, type Id } from '../endpoint';
import type { FundHouseRow } from './products';

/** One scheme of the screener, and the `Scheme` of a theme's funds. */
export type RecommendedSchemeRow = {
  ScriptId: Id;
  ProductName: string;
  /** Names the fund house's logo. */
  Code?: string;
  SchemeType?: string;
  Return1Yr?: number | null;
  Return3Yr?: number | null;
  Return5Yr?: number | null;
  IsRecommended?: boolean;
  ProductOwnerId?: Id;
};

export type CartRow = { MFAddToCartId: Id; ScriptId: Id; ProductName: string; Code?: string; ProductOwnerId?: Id };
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
type Research<T> = { Data?: { Api?: T } };
export type TrailingReturns = Research<{ Raw?: TrailingReturnRow[] }>;
/** The lists of a fund's research page; several are read by their first row only. */
export type FundResearchData = { lstValueResearchDataById?: Record<string, Record<string, any>[] | undefined> };
/** A fund as the research service knows it. */
type Fund = Record<string, unknown>;

type Answer<T> = { Status: number; message?: string } & T;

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
  getFundManager: post<Fund, Research<{ FMManagers?: { Manager?: { Name: string }[] } }>>(
    'Api/MorningStar/GetFundManager',
    question,
  ),

  getMFRecommendation: get<MFRecommendationQuery, Answer<{ MFRecommendedList?: RecommendedSchemeRow[] }>>(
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
  getAllSubCategory: get<void, Answer<{ AssetClassList?: SubCategoryRow[] }>>('Api/MFRecommendation/GetAllSubCategory'),
  getAllAssetClassForMFRecommendation: get<void, { CategoryList?: AssetClassRow[] }>(
    'Api/ProductCategory/GetAllAssetClassForMFRecommendation',
  ),
  getAllProductOwner: get<void, FundHouseRow[]>('Api/Product/GetAllProductOwner'),
  getMFThemeFunds: get<{ siteId: Id }, Answer<{ MFThemeFundList?: ThemeRow[] }>>('Api/MFRecommendation/GetAllMFThemeFunds', {
    query: ({ siteId }) => ({ SiteID: siteId }),
  }),
  getMFThemeFundByThemeId: get<
    { themeId: Id; siteId: Id; clientId: Id },
    Answer<{ MFThemeFundByThermeId?: { Scheme?: RecommendedSchemeRow | null }[] }>
  >('Api/MFRecommendation/GetMFThemeFundByThemeId', {
    query: ({ themeId, siteId, clientId }) => ({ themeID: themeId, siteId, clientId }),
  }),
  getMFRecommendedAddToCart: get<{ themeId: Id; clientId: Id; siteId: Id }, Answer<{ MFRecommendedAddToCart?: CartRow[] }>>(
    'Api/MFRecommendation/GetMFRecommendedAddToCart',
    { query: ({ themeId, clientId, siteId }) => ({ themeID: themeId, clientId, siteId, productId: '' }) },
  ),
  /** Without an `ID` in its answer the scheme was not added. */
  insertMFRecommendedAddToCart: post<InsertMFRecommendedAddToCartBody, Answer<{ MFRecommendedAddToCart?: { ID?: Id } }>>(
    'Api/MFRecommendation/InsertMFRecommendedAddToCart',
    asBody,
  ),
  deleteSchemeFromCart: del<{ Id: Id }, Answer<{ MFRecommendedAddToCart?: Id }>>(
    'Api/MFRecommendation/DeleteMFRecommendedAddToCart',
    {
      query: ({ Id: line }) => ({ Id: line }),
    },
  ),
};
