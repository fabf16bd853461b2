import type { Id } from '../endpoint';

/** What a client, a product or a single holding is worth. Rupees and percent. */
export type Amounts = {
  InvestedCapital: number;
  CurrentValue: number;
  XIRR: number;
  ABS: number;
  TodayPL: number;
  TodayPLPer: number;
  /** Realised and unrealised gains, each short and long term. */
  RGST: number;
  RGLT: number;
  URGST: number;
  URGLT: number;
  DividiendPayout: number;
};

/** The back end spells the gain `NetPl` in totals and `NetPL` everywhere else. */
export type GrandTotal = Partial<Amounts & { NetPl: number }>;

/** One holding, or everything that a group of them has in common. */
export type HoldingRow = Partial<
  Amounts & {
    NetPL: number;
    ClientId: number;
    ClientName: string;
    ProductTypeId: number;
    ProductType: string;
    CategoryId: number;
    Category: string;
    FundClassName: string;
    AMCId: number;
    AMCNAME: string;
    TagName: string;
    ScriptId: number;
    ScriptName: string;
    SchemeName: string | null;
    /** File names of the logo, with or without ".png". */
    Code: string | null;
    Logo: string | null;
    ISIN: string | null;
    MSTARID: string | null;
    FolioID: number;
    FolioNo: string;
    FSCBI_IndianRiskLevel: string;
    RiskId: number;
    exchangeId: number;
    selectedUccId: number;
    SIP: number;
    SIPStatus: string | null;
    CurrentUnits: number;
    Avgdays: number;
    AvgRate: number;
    AvgNav: number;
    /** The price of a unit; the yearly interest of deposits and bonds. */
    CurrentRate: number;
    CurrentDate: string;
    MaturityDate: string | null;
    MaturityValue: number | null;
    InterestFrequency: string | null;
  }
>;

export type SummaryNode = HoldingRow & { GrandTotal?: GrandTotal; ChildData?: SummaryNode[] | null };
/** A tree whose leaves are holdings. The query's `FilterBy` says by what its levels are grouped. */
export type PortfolioSummary = { GrandTotal?: GrandTotal | null; Result?: SummaryNode[] | null };
export type PortfolioSummaryAnswer = { statusCode?: Id; message?: string; data?: PortfolioSummary | null };

export type PortfolioSummaryQuery = {
  /** Several are joined by commas. */
  clientId: Id;
  siteId?: number;
  /** "" for all. */
  productType: Id;
  /** "MM-DD-YYYY". */
  transDate: string;
  /** A name of `PORTFOLIO_SUMMARY_FILTER_TYPES` or its number. */
  FilterBy?: Id;
  folioId?: Id;
  clientGoalAssignId?: Id;
  businessType?: Id | null;
};

export type SortFilterParams = {
  clientId: Id;
  balType: number;
  productType: Id;
  ProductIds: string;
  FolioNos: string;
  folioId: string;
  amcId: Id;
  parentCategoryId: Id;
  categoryId: Id;
  businessType: Id | null;
  dividendReinvetment: boolean;
  GroupBy?: string;
  FilterBy: string;
  siteId?: number;
  transDate: string;
  navDate: string;
  stampDuty?: boolean;
  active?: number;
};

export type FamilyMember = {
  ID: number;
  CLIENTNAME: string;
  CLIENTCODE?: string;
  EMAIL?: string;
  TagTemplateID?: number | null;
};

export type GoalAssignment = {
  ID: number;
  GoalName: string;
  ClientName: string;
  ClientId: number;
  Allocation: number;
  PresentValue: number;
  Abs: number;
  XIRR: number;
};

export type BenchMark = { ID: number; BenchMarkName: string };
export type GraphRow = { Date: string; InvestedCapital: number; MarketValue: number; BenchmarkValue: number | null };
export type SecurityWeight = { Name: string; Type: string; Weight: number };
export type SectorWeight = { Sector: string; Weight: number };
export type MarketCapWeight = { MarketCap: string; Weight: number };

/** One row of the totals by category, product type or security. */
export type TypeWiseRow = {
  Allocation?: number;
  CurrentValue?: number;
  InvestedCapital?: number;
  Category?: string;
  ProductType?: string;
  ProductTypeId?: number;
  ScriptName?: string;
};

export type CashflowSummary = {
  TotalInflow: number;
  TotalOutFlow: number;
  NetCashFlow: number;
  DivPayout: number;
  NETGain: number;
  ABS: number;
  XIRR: number;
};

export type TradingAccount = {
  ID: number;
  ClientId: number;
  TradeCode: string;
  /** 1 BSE, 2 NSE, 3 MF Utility. */
  Exchange: number;
  Holding?: string;
  IsActive?: boolean;
  [field: string]: unknown;
};

export type InsuranceQuery = {
  ClientIds: string;
  /** 1 life, 2 mediclaim, 3 motor, 4 others. */
  InsuranceTypeId: number;
  PageNo: number;
  PageSize: number;
  SiteId?: number;
  SiteMemberId?: number;
  SortColumn: string;
  SortOrder: string;
};

export type InsurancePolicy = {
  ID: number;
  ClientId: number;
  InsuranceTypeId: number;
  InsuranceCompanyName: string;
  PolicyType: string | null;
  PolicyName: string | null;
  PolicyNumber: string;
  SumInsured: number;
  TotalYearlyPremium: number;
  PolicyTerm: number | null;
  LifeInsuranceStatus: string;
  DateOfPolicy: string;
  PolicyMaturityDate: string | null;
  NextDueDate: string | null;
  LastPaidDate: string | null;
  RenewalDate: string | null;
};
export type InsuranceAnswer = { IsSuccess: boolean; TotalCount?: number; Data?: InsurancePolicy[]; message?: string };
export type PolicyCount = { TotalPolicyCount?: number; TotalMediclaimCount?: number };

export type AssetDetail = {
  RiskCategory?: string;
  FundManager?: string;
  Theme?: string;
  Custodian?: string;
  FundType?: string;
  AIFType?: string;
};
