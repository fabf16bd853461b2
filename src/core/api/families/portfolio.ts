/*
 * Describes the reads behind the dashboard and the portfolio screens: summaries, allocations,
 * graphs, family members and offline assets. Most entries only translate arguments into the query
 * keys of their endpoint, whose spelling varies from one to the next. Two things are worked out
 * when a request is built: the plain summary adds yesterday's date, and getBRBPdata takes the
 * selected members and the site from the session's state. Some definitions are shared under two
 * names, so an edit there shows up in both places.
 */
import dayjs from 'dayjs';
import { sessionSiteId } from '../../../session/selectors';
import { currentState } from '../../store/current';
import type { Query } from '../send';
import { dayText } from '../../utils/days';
import { PORTFOLIO_SUMMARY_FILTER_TYPES } from '../../utils/tables';
import { asBody, get, post, type Id } from '../endpoint';
import type {
  AssetDetail,
  BenchMark,
  CashflowSummary,
  FamilyMember,
  GoalAssignment,
  GraphRow,
  InsuranceAnswer,
  InsuranceQuery,
  MarketCapWeight,
  PolicyCount,
  PortfolioSummaryAnswer,
  PortfolioSummaryQuery,
  SectorWeight,
  SecurityWeight,
  SortFilterParams,
  TradingAccount,
  TypeWiseRow,
} from './portfolioRecords';

/**
 * Two entries use this address with different queries: getClientPortFolio fills in fixed values
 * and defaults, and getStockMfFilterData passes on what the filter holds.
 */
const SUMMARY = 'Api/Dashboard/ClientPortfolioSummaryNew';

/** Prices are those of the last closing. */
const yesterday = () => dayText(dayjs().subtract(1, 'day'));

/**
 * Builds the summary query from a few arguments and many constants. A numeric FilterBy is an index
 * into PORTFOLIO_SUMMARY_FILTER_TYPES, a text goes through as it is, and a missing one counts as
 * index 0. The "??" defaults catch both null and undefined. The price date is computed for each
 * query, so a request built on 2 March asks for the prices of 1 March.
 */
const summary = get<PortfolioSummaryQuery, PortfolioSummaryAnswer | undefined>(SUMMARY, {
  query: ({ clientId, productType, folioId, businessType, FilterBy = 0, siteId, transDate, clientGoalAssignId }) => ({
    clientId,
    balType: 1,
    productType,
    ProductIds: '',
    FolioNos: '',
    folioId: folioId ?? '',
    amcId: '',
    parentCategoryId: '',
    categoryId: '',
    businessType: businessType ?? '',
    dividendReinvetment: true,
    GroupBy: 'Client',
    FilterBy: typeof FilterBy === 'string' ? FilterBy : PORTFOLIO_SUMMARY_FILTER_TYPES[FilterBy],
    SiteId: siteId,
    transdate: transDate,
    navDate: yesterday(),
    active: 1,
    stampDuty: true,
    clientGoalAssignId: clientGoalAssignId ?? '',
  }),
});

/**
 * Without an insuranceId the query carries 0, because the mapper below supplies that default for
 * undefined.
 */
type PolicyQuery = { clientId: Id; siteId?: number; insuranceId?: number };

/**
 * Serves both getPolicyCount and getFamilyInsuredCount. The outcome is in IsSuccess, and data may
 * be null or absent, so test both before reading a count.
 */
const policies = get<PolicyQuery, { IsSuccess: boolean; message?: string | null; data?: PolicyCount | null }>(
  'Api/OfflineAssets/GetInsuranceClientDetailforMobile',
  { query: ({ clientId, siteId, insuranceId = 0 }) => ({ clientid: clientId, siteid: siteId, InsuranceId: insuranceId }) },
);

/**
 * Only the client and the script are required; getGraphDetails fills in the benchmark, goal and
 * dates when they are undefined.
 */
type GraphQuery = {
  siteId?: number;
  clientId: Id;
  benchMarkId?: Id;
  clientGoalAssignId?: Id;
  scriptId: Id;
  startDate?: string;
  endDate?: string;
};
/**
 * Carries the fields for both graph endpoints. isCashflowEnabled decides which of siteId and
 * AsOnDate is used, and the flag itself is not sent.
 */
type PerformanceQuery = {
  clientId: Id;
  benchMarkId: Id;
  siteId?: number;
  /** The site works with cash flows, and the client looks at them. */
  isCashflowEnabled: boolean;
  AsOnDate: string;
};

/** All of these go by the client ids, several joined by commas. */
type Clients = { clientId: Id };
/**
 * Sends clientId and nothing else. The sector, holdings and market capital reads share it, so a
 * key added here would go to all of them.
 */
const byClient = { query: ({ clientId }: Clients) => ({ clientId }) };

/**
 * As a Record over these names, the type requires every key to be present, though its value may be
 * null or undefined. Leaving a filter out is a compile error, which forces a caller to decide on
 * each one.
 */
export type FolioFilterQuery = Record<
  | 'siteId'
  | 'clientId'
  | 'transdate'
  | 'groupBy'
  | 'navDate'
  | 'balType'
  | 'businessType'
  | 'siteMemberId'
  | 'categoryId'
  | 'productType'
  | 'fundId'
  | 'amcId'
  | 'scriptId',
  Id | null | undefined
>;

/** Dashboard and portfolio. */
export const portfolio = {
  // The summary may come back undefined, and spreading undefined gives an empty object, so callers
  // can read fields without testing the answer itself. The result is a shallow copy. A failed
  // request still rejects, as nothing is caught here.
  getClientPortFolio: async (query: PortfolioSummaryQuery): Promise<PortfolioSummaryAnswer> => ({ ...(await summary(query)) }),
  getStockMfFilterData: get<SortFilterParams, PortfolioSummaryAnswer>(SUMMARY, {
    // Unlike the plain summary, this one has no defaults: navDate, balType and the ids come from
    // the filter, and FilterBy is not looked up in the table. stampDuty and active are added only
    // when they are exactly true and 1. A filter with stampDuty false therefore sends no such key,
    // rather than false.
    query: filter => ({
      clientId: filter.clientId,
      balType: filter.balType,
      productType: filter.productType,
      ProductIds: filter.ProductIds,
      FolioNos: filter.FolioNos,
      folioId: filter.folioId,
      amcId: filter.amcId,
      parentCategoryId: filter.parentCategoryId,
      categoryId: filter.categoryId,
      businessType: filter.businessType,
      dividendReinvetment: filter.dividendReinvetment,
      GroupBy: 'Client',
      FilterBy: filter.FilterBy,
      SiteId: filter.siteId,
      transdate: filter.transDate,
      navDate: filter.navDate,
      ...(filter.stampDuty === true && { stampDuty: true }),
      ...(filter.active === 1 && { active: 1 }),
    }),
  }),
  getDashboardAmounts: get<Clients & { siteId?: number; transDate: string }>('Api/Dashboard/GetAnalysis', {
    // Here the date's key is transDate with a capital D, while the summary queries use transdate.
    // Active is fixed at 1 and cannot be changed by the caller.
    query: ({ clientId, siteId, transDate }) => ({ clientId, siteId, transDate, Active: 1 }),
  }),
  getClientDashboardTypeWise: get<Clients & { siteId?: number; groupBy: string }, TypeWiseRow[]>('Api/Dashboard/ClientDashboardTypeWise', {
    // The caller chooses the grouping, but balType is fixed at 1, the same value the plain summary
    // sends.
    query: ({ siteId, clientId, groupBy }) => ({ siteId, clientId, GroupBy: groupBy, balType: 1 }),
  }),
  getSectorDetail: get<Clients, SectorWeight[]>('Api/Dashboard/ClientSectors', byClient),
  getSecotrAllocations: get<Clients, SectorWeight[]>('Api/Dashboard/ClientSectors', byClient),
  getHoldings: get<Clients, SecurityWeight[]>('Api/Dashboard/ClientSecurities', byClient),
  getMarketCapital: get<Clients, MarketCapWeight[]>('Api/Dashboard/ClientMarketCap', byClient),
  getFilterData: get<FolioFilterQuery>('Api/Dashboard/GetFolioFilterList', {
    // Only groupBy changes its name, to GroupBy. The fields are listed singly, so a name added to
    // FolioFilterQuery has to be added here as well before it is sent.
    query: filter => ({
      siteId: filter.siteId,
      clientId: filter.clientId,
      transdate: filter.transdate,
      GroupBy: filter.groupBy,
      navDate: filter.navDate,
      balType: filter.balType,
      businessType: filter.businessType,
      siteMemberId: filter.siteMemberId,
      categoryId: filter.categoryId,
      productType: filter.productType,
      fundId: filter.fundId,
      amcId: filter.amcId,
      scriptId: filter.scriptId,
    }),
  }),
  getBenchMarkList: get<void, BenchMark[]>('Api/BenchMark/GetBenchMarks'),
  getPerformanceGraph: get<PerformanceQuery, GraphRow[]>(
    ({ isCashflowEnabled }) => (isCashflowEnabled ? 'Api/ImportLegacy/GetBRBPGraphdata' : 'Api/Dashboard/GetGraphdata'),
    {
      // This choice has to match the one made for the path above, since the two endpoints take
      // different keys. With cash flows the query has AsOnDate and no siteId; without them it has
      // siteId and no date. Changing only one of the two conditions would send the wrong keys to
      // an endpoint.
      query: ({ siteId, clientId, benchMarkId, isCashflowEnabled, AsOnDate }) =>
        isCashflowEnabled ? { clientId, benchmarkid: benchMarkId, AsOnDate } : { siteId, clientId, benchmarkid: benchMarkId },
    },
  ),
  getGraphDetails: get<GraphQuery, GraphRow[]>('Api/Dashboard/GetGraphdata', {
    // These defaults apply to undefined only, so a null from untyped code would pass through as
    // null. Three keys are written wholly in lower case except clientGoalAssignId and the ids of
    // site and client, which keep their names.
    query: ({ siteId, clientId, benchMarkId = '', clientGoalAssignId = '', scriptId, startDate = '', endDate = '' }) => ({
      siteId,
      clientId,
      benchmarkid: benchMarkId,
      clientGoalAssignId,
      scriptid: scriptId,
      startdate: startDate,
      enddate: endDate,
    }),
  }),
  /** Of the members that are selected in the session. */
  getBRBPdata: get<void, { IsSuccess: boolean; Data?: CashflowSummary[] | null }>('Api/ImportLegacy/GetBRBPClientListData', {
    // Takes no arguments and reads the state when the query is built, so a change of selection
    // shows only in a request made afterwards. join() puts commas between the ids: members 11 and
    // 12 become "11,12".
    query: (): Query => ({
      ClientId: currentState().Auth.selectedMembers.join(),
      SiteId: sessionSiteId(currentState()),
      ClientGoalAssignId: '',
    }),
  }),
  getMaxProductRateDate: get<void, { Success: boolean; ProductRateMaxDate?: { maxDate?: string | null }[] }>(
    'Api/Product/GetMaxProductRateDate',
  ),
  getPortfolioAllocation: get<{ GoalStatusId: number; clientId: string }, GoalAssignment[]>('Api/goal/GetGoalAssignByFilter', {
    params: true,
  }),
  getFamilyList: get<Clients & { siteId?: number }, FamilyMember[]>('Api/ClientFamilyMapping/GetFamily', {
    // IsActive is fixed at 1, so a caller has no way to ask for other family mappings through this
    // entry.
    query: ({ siteId, clientId }) => ({ SiteId: siteId, ClientId: clientId, IsActive: 1 }),
  }),
  getClientTradingDetailsAll: get<Clients & { siteId?: number }, TradingAccount[]>('Api/Client/ClientTradingDetailsAll', {
    // Sends the client and the site alone, with no folio or owner to narrow the accounts.
    query: ({ siteId, clientId }) => ({ SiteId: siteId, ClientId: clientId }),
  }),
  getPmsDetails: get<
    { offlineAssetType: number; productId: Id },
    { IsSuccess: boolean; message?: string | null; Response?: AssetDetail[] | null }
  >('Api/OfflineAssets/GetPMSDetail', { query: ({ offlineAssetType, productId }) => ({ offlineAssetType, productId }) }),
  fetchInsuranceInfo: post<InsuranceQuery, InsuranceAnswer>('Api/OfflineAssets/GetInsurance', asBody),
  getPolicyCount: policies,
  getFamilyInsuredCount: policies,
};
