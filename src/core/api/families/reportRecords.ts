import type { Id } from '../endpoint';

export type TransactionReportQuery = {
  /** "MM-DD-YYYY". */
  fromDate: string;
  toDate: string;
  siteId?: number;
  clientId: Id;
  folioNo?: string | null;
  sortDirection: string;
  sortColumn: string;
  pageIndex: number;
  pageSize: number;
  transactionStatus: number;
  /** Filter ids: "" or 0 for all. */
  assetType: Id;
  categoryType: Id;
  amc: Id;
  productType: Id;
  /** The id of the security or scheme, for the transactions of one holding. */
  schemeName?: Id | null;
};

export type TransactionRow = {
  ID?: number | null;
  InvestmentName?: string | null;
  TransactionType?: string | null;
  TransactionDate?: string | null;
  Amount?: number | null;
  Units?: number | null;
  /** The interest rate, for products that bear interest. */
  UnitPricePerUnit?: number | null;
  MaturityDate?: string | null;
  /** In years. */
  InvestmentPeriod?: Id | null;
  Folio?: string | null;
  ISIN?: string | null;
  Code?: string | null;
  /** The goal that the holding is meant for. */
  PortfolioName?: string | null;
};

/** One page of a longer list; `Total` counts the whole. */
export type Page<Row> = { Model?: Row[] | null; Total?: number | null };

export type TradeOrdersQuery = {
  pageIndex: number;
  pageSize: number;
  sortCol: string;
  sortDir: string;
  siteId?: number;
  clientId: Id;
  productType: Id;
  fromDate?: string;
  toDate?: string;
};

export type TradeOrderRow = {
  OrderSetId: number;
  OrderID: number;
  /** "Purchase", "Redeem", "Switch", "SIP", "STP" or "SWP". */
  Transaction: string;
  TransactionDate: string;
  SecurityName: string;
  FolioNo: string | null;
  TradeCode: string;
  TransactionStatus: string;
  Logo: string | null;
  Rational?: string | null;
  Amount?: number | null;
  OrderType?: string | null;
};

export type OrderSetQuery = { orderSetId: Id; sortDirection: string; sortColumn: string; pageIndex: number; pageSize: number };

/** One order of an order set. Systematic orders carry the fields from `StartDate` on. */
export type OrderRecord = {
  ID: number;
  Type?: string | null;
  OrderType?: string | null;
  /** 1 BSE, 2 NSE, 3 MF Utility. */
  Exchange?: Id | null;
  OrderStatus?: Id | null;
  ExchangeStatus?: string | null;
  PaymentStatus?: number | null;
  PaymentModeId?: number | null;
  Amount?: number | null;
  Quantity?: number | null;
  Price?: number | null;
  OrderDate?: string | null;
  DisplayName?: string | null;
  ToDisplayName?: string | null;
  TradeCode?: string | null;
  RegistrationNo?: string | null;
  SiteTransactionId?: Id | null;
  UniqueNo?: Id | null;
  ProductID?: number | null;
  OrderRemark?: string | null;
  Suitability?: boolean | null;
  ClientRiskId?: number | null;
  ClientRiskName?: string | null;
  ProductRiskId?: number | null;
  ProductRiskName?: string | null;
  StartDate?: string | null;
  SIPDay?: Id | null;
  SysOrderStatus?: number | null;
  FirstOrderStatus?: number | null;
  StepupOrder?: boolean | null;
  BankName?: string | null;
  AccNo?: Id | null;
  MandateNumber?: Id | null;
  MandateStatus?: Id | null;
  MandateAmount?: number | null;
  Status?: string | null;
};

export type OrderStatusLogRow = { Status: string; StatusDate?: string | null; AddDate?: string | null };

/** In the order in which the keys travel. */
export type SIPReportQuery = {
  AmcId: Id | null;
  CategoryId: Id | null;
  ClientId: Id | null;
  FilterBy: string;
  FilterType: number;
  FromDate: string | null;
  FundId: Id | null;
  GroupBy: string;
  Mode: string;
  ProductId: Id | null;
  ProductOwnerId: Id | null;
  RegistrarId: Id | null;
  SiteId?: number;
  SiteMemberId: Id | null;
  SubCategoryId: Id | null;
  ToDate: string | null;
  Type: number;
};

export type SIPReportRow = {
  ClientId: number;
  Investor: string;
  Scheme: string | null;
  Folio: string | null;
  Amount: number;
  StartDate: string;
  EndDate: string | null;
  Frequency: string;
  BankName: string | null;
  Accno: string | null;
  Code: string | null;
};
export type SIPReportAnswer = {
  SIPDetailList?: SIPReportRow[] | null;
  SIPDetailReportTotal?: { Amount?: number | null } | null;
  message?: string | null;
};

/** A report as base64 text. */
export type ReportAnswer = { ReportByte?: string | null; message?: string | null };

/** One client statement; the newest comes first. */
export type PortfolioReportRow = {
  ID: number;
  /** When it was asked for. */
  AddDate: string;
  AsOnDate: string;
  /** 0 waiting, 1 being made, 2 ready. */
  ReportStatus: number;
  /** 1 when there is a PDF. */
  ISPDFExists: number;
};
