import dayjs from 'dayjs';
import { toBase64 } from '../../utils/toBase64';
import { accessToken } from '../accessToken';
import { BASE_URL } from '../addresses';
import { asBody, get, post, whole, written, type Id } from '../endpoint';
import { withRenewal } from '../HttpClient';
import { send, type Query } from '../send';
import type {
  OrderRecord,
  OrderSetQuery,
  OrderStatusLogRow,
  Page,
  PortfolioReportRow,
  ReportAnswer,
  SIPReportAnswer,
  SIPReportQuery,
  TradeOrderRow,
  TradeOrdersQuery,
  TransactionReportQuery,
  TransactionRow,
} from './reportRecords';

const DATE = 'MM/DD/YYYY';
const yesterday = () => dayjs().subtract(1, 'day').format(DATE);

const transactionReport = (query: TransactionReportQuery, folio: Query, schemeName: Id | null | undefined): Query => ({
  FromDate: query.fromDate,
  ToDate: query.toDate,
  SiteId: query.siteId,
  SiteMemberId: null,
  ClientId: query.clientId,
  Portfolio: '',
  clientGoalAssignID: '',
  searchTex: '',
  ...folio,
  sortDirection: query.sortDirection,
  sortColumn: query.sortColumn,
  pageIndex: query.pageIndex,
  pageSize: query.pageSize,
  ArnNo: '',
  transactionStatus: query.transactionStatus,
  assetType: query.assetType,
  categoryType: query.categoryType,
  productType: query.productType,
  schemeName,
  license: 0,
  amc: query.amc,
  transactionType: 0,
  familyMemberId: 0,
  familyId: 0,
});

const ofOrderSet = {
  query: ({ orderSetId, sortDirection, sortColumn, pageIndex, pageSize }: OrderSetQuery) => ({
    OrderSetId: orderSetId,
    sortDirection,
    sortColumn,
    pageIndex,
    pageSize,
    searchTex: '',
  }),
};

/**
 * A file comes by a plain request, with the token as its only header. Gives its base64 text, or nothing when it can't be
 * had: an error page must not end up as the client's report.
 */
const download =
  <A>(path: string | ((args: A) => string), query?: (args: A) => Query) =>
  async (args: A): Promise<string | undefined> => {
    const address = BASE_URL + (typeof path === 'string' ? path : path(args));
    const url = query ? `${address}?${written(query(args))}` : address;
    try {
      const { data } = await withRenewal(() =>
        send<ArrayBuffer>({ method: 'GET', url, headers: { Authorization: `bearer ${accessToken ?? ''}` }, responseType: 'bytes' }),
      );
      return toBase64(data);
    } catch {
      return undefined;
    }
  };

type Holdings = {
  siteId?: number;
  /** "MM/DD/YYYY". */
  transDate: string;
  clientId: Id;
  loginUserId: Id;
  /** "1" with transactions and folios. */
  type?: string;
  profileType?: string;
};
type CashflowReport = { SiteId?: number; ClientId: Id; benchmarkid?: Id | null; ClientGoalAssignId: string; AsOnDate: string };
type CapitalGain = { siteId?: number; clientId: Id; fromDate: string; toDate: string; loginUserId?: Id };

const ALL_PRODUCTS = { productType: '', productIds: '', folioId: '', amcId: '', parentCategoryId: '', categoryId: '' };

/** The valuation report has three makers: one for site 3, one with transactions, one without. */
const holdingReport = get<Holdings, ReportAnswer | string>(({ siteId, transDate, clientId, loginUserId, type, profileType }) => {
  const navDate = transDate === dayjs().format(DATE) ? yesterday() : transDate;
  const common = { clientId, balType: 1, siteId, FilterBy: 'All', navDate };
  if (Number(siteId) === 3) {
    const filters = { folioNo: '', folioId: '', productType: '', amcId: '', categoryId: '', businessType: '' };
    return `Api/CrystalReport/Report?${written({
      ...common,
      HeadId: clientId,
      transdate: transDate,
      active: 1,
      ...filters,
      stampDuty: true,
      dividendReinvetment: true,
      RegularDirect: '',
      DematPhysical: '',
      showMe: 'Holding Summary',
      fundId: '',
    })}`;
  }
  if (type === '1') {
    // The back end wants `stampDuty` twice.
    return `Api/Dashboard/ClientPortfolioValuationPDFReport?${written({
      ...common,
      parentClientId: loginUserId,
      transdate: transDate,
      active: 1,
      stampDuty: true,
      dividendReinvetment: true,
      withTransaction: true,
      withFolio: true,
    })}&${written({ stampDuty: true, GroupBy: 'Client', profileType, ignoreProfile: false })}`;
  }
  return `Api/ExportPDF/Generate?${written({
    ...common,
    clientParentId: loginUserId,
    transdate: transDate,
    active: 1,
    stampDuty: true,
    dividendReinvetment: true,
    RegularDirect: '',
    DematPhysical: '',
    profileType,
    ignoreProfile: false,
  })}`;
});

/** Transactions, order history and reports. */
export const reports = {
  getTransactions: whole<TransactionReportQuery, Page<TransactionRow>>('GET', 'Api/Reports/TransactionsReportForMobile', {
    query: query => transactionReport(query, { folioNo: query.folioNo ?? '' }, query.schemeName),
  }),
  getStockAndMFTransactionList: whole<TransactionReportQuery, Page<TransactionRow>>('GET', 'Api/Reports/TransactionsReportForMobile', {
    query: query => transactionReport(query, {}, 0),
  }),
  getOrdersList: get<{ fromDate: string; toDate: string; siteId?: number; clientId: Id; folioNo: string; scriptId: Id; arnNo: string }>(
    'Api/Reports/GetTransactions',
    {
      query: ({ fromDate, toDate, siteId, clientId, folioNo, scriptId, arnNo }) => ({
        FromDate: fromDate,
        ToDate: toDate,
        SiteId: siteId,
        ClientId: clientId,
        folioNo,
        scriptId,
        ArnNo: arnNo,
      }),
    },
  ),
  getTradeOrders: get<TradeOrdersQuery, Page<TradeOrderRow>>('Api/Reports/TradeOrders', {
    query: ({ siteId, clientId, fromDate, toDate, pageIndex, pageSize, sortCol, sortDir, productType }) => ({
      SiteId: siteId,
      SiteMemberId: clientId,
      ClientId: clientId,
      FromDate: fromDate ?? '',
      ToDate: toDate ?? '',
      TradeStatus: '',
      pageIndex,
      pageSize,
      sortColumn: sortCol,
      sortDirection: sortDir,
      productType,
    }),
  }),
  getOrdersByOrderSet: get<OrderSetQuery, Page<OrderRecord>>('Api/orders/GetOrdersByOrderSet', ofOrderSet),
  getOrderStatusLog: get<{ orderId: Id }, OrderStatusLogRow[]>('Api/orders/GetOrderStatusLog', {
    query: ({ orderId }) => ({ OrderId: orderId }),
  }),
  getSystematicOrdersByOrderSet: get<OrderSetQuery, Page<OrderRecord>>('Api/Orders/GetSystematicOrderListByOrderSet', ofOrderSet),
  getSystematicOrderStatusLog: get<{ orderId: Id }, OrderStatusLogRow[]>('Api/Orders/GetSystematicOrderLogBySysOrderId', {
    query: ({ orderId }) => ({ systematicOrderId: orderId }),
  }),
  /** The back end reads its filter from the query and wants it as the body too. */
  fetchSIPDetails: post<SIPReportQuery, SIPReportAnswer>('Api/Orders/GetSIPReportList', {
    query: ({
      AmcId,
      CategoryId,
      ClientId,
      FilterBy,
      FilterType,
      FromDate,
      FundId,
      GroupBy,
      Mode,
      ProductId,
      ProductOwnerId,
      RegistrarId,
      SiteId,
      SiteMemberId,
      SubCategoryId,
      ToDate,
      Type,
    }) => ({
      AmcId,
      CategoryId,
      ClientId,
      FilterBy,
      FilterType,
      FromDate,
      FundId,
      GroupBy,
      Mode,
      ProductId,
      ProductOwnerId,
      RegistrarId,
      SiteId,
      SiteMemberId,
      SubCategoryId,
      ToDate,
      Type,
    }),
    ...asBody,
  }),
  getMinTransDateDetails: get<{ clientId: Id }, { minDate?: string | null }[]>('Api/Orders/GetMinTransactionDate', {
    query: ({ clientId }) => ({ clientId }),
  }),

  generateHoldingPDF: holdingReport,
  downloadExcelHolding: download<Holdings>('Api/ExportPDF/ExcelHoldingPortfolioValuationReport', ({ clientId, siteId, ...asked }) => ({
    clientId,
    balType: 1,
    transdate: asked.transDate,
    navDate: yesterday(),
    active: 1,
    productIds: '',
    folioNos: '',
    folioId: '',
    productType: '',
    amcId: '',
    parentCategoryId: '',
    categoryId: '',
    businessType: '',
    stampDuty: true,
    clientParentId: asked.loginUserId,
    FilterBy: 'All',
    dividendReinvetment: true,
    UnqNo: '',
    SiteId: siteId,
  })),
  downloadCapitalPDF: get<CapitalGain, ReportAnswer>('Api/Dashboard/CapitalGainPdf', {
    query: ({ siteId, clientId, fromDate, toDate, loginUserId }) => ({
      siteId,
      clientId,
      FromDate: fromDate,
      ToDate: toDate,
      IndexFlag: true,
      filter: 'Detail',
      type: 'Actual',
      ...ALL_PRODUCTS,
      parentClientID: loginUserId,
    }),
  }),
  downloadCapitalGainExcel: download<CapitalGain>('Api/Dashboard/CapitalGainExcel', ({ siteId, clientId, fromDate, toDate }) => ({
    siteId,
    clientId,
    FromDate: fromDate,
    ToDate: toDate,
    filter: 'Detail',
    type: 'Actual',
    ...ALL_PRODUCTS,
  })),
  /** Asks for a client statement, which is made in the background. */
  generateReport: post<FormData>('Api/Reports/InsertReportInformation', asBody),
  fetchPortfolioReports: get<{ siteId?: number; clientId: Id; siteMemberId: Id }, PortfolioReportRow[]>('Api/Reports/GetPortfolioReports', {
    query: ({ siteId, clientId, siteMemberId }) => ({ siteId, clientId, SiteMemberId: siteMemberId }),
  }),
  downloadPortfolioReport: download<{ reportId: Id }>(
    ({ reportId }) => `Api/Reports/DownloadPortFolioReport/${encodeURIComponent(reportId)}`,
  ),
  generateBRBPReport: get<CashflowReport, ReportAnswer>('Api/Reports/Generate_BR_BP_Report', { params: true }),
  GetReportFieldHideShowConfig: get<{ ClientId: Id }, { IsConsolidated?: boolean | null }[]>(
    'Api/Reports/GetReportFieldHideShowCongifuration',
    { params: true },
  ),
};
