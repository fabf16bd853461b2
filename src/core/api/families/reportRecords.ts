import type { Id } from '../endpoint';

export type TransactionReportQuery = {
  /** "MM-DD-YYYY". */
  fromDate: string;
  toDate: string;
  siteId?: number;
  clientId: Id;
  folioNo?: string;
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
  schemeName?: Id;
};

export type TransactionRow = {
  ID?: number;
  InvestmentName?: string;
  TransactionType?: string;
  TransactionDate?: string;
  Amount?: number;
  Units?: number;
  /** The interest rate, for products that bear interest. */
  UnitPricePerUnit?: number;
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
export type Page<Row> = { Model?: Row[]; Total?: number };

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
  Amount?: number;
  OrderType?: string;
};

export type OrderSetQuery = { orderSetId: Id; sortDirection: string; sortColumn: string; pageIndex: number; pageSize: number };

/** One order of an order set. Systematic orders carry the fields from `StartDate` on. */
export type OrderRecord = {
  ID: number;
  Type?: string;
  OrderType?: string;
  /** 1 BSE, 2 NSE, 3 MF Utility. */
  Exchange?: number;
  OrderStatus?: Id;
  ExchangeStatus?: string | null;
  PaymentStatus?: number | null;
  PaymentModeId?: number | null;
  Amount?: number;
  Quantity?: number;
  Price?: number;
  OrderDate?: string;
  DisplayName?: string;
  ToDisplayName?: string | null;
  TradeCode?: string;
  RegistrationNo?: string | null;
  SiteTransactionId?: Id | null;
  UniqueNo?: Id | null;
  ProductID?: number;
  OrderRemark?: string | null;
  Suitability?: boolean;
  ClientRiskId?: number;
  ClientRiskName?: string;
  ProductRiskId?: number;
  ProductRiskName?: string;
  StartDate?: string;
  SIPDay?: Id;
  SysOrderStatus?: number;
  FirstOrderStatus?: number | null;
  StepupOrder?: boolean;
  BankName?: string;
  AccNo?: string;
  MandateNumber?: Id | null;
  MandateStatus?: Id | null;
  MandateAmount?: number | null;
  Status?: string;
};

export type OrderStatusLogRow = { Status: string; StatusDate?: string | null; AddDate?: string };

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
export type SIPReportAnswer = { SIPDetailList?: SIPReportRow[]; SIPDetailReportTotal?: { Amount?: number }; message?: string };

/** A report as base64 text. */
export type ReportAnswer = { ReportByte?: string; message?: string };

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
