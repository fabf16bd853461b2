import type { Id } from '../endpoint';

/** Opens an order set; its lines and its payment follow in requests of their own. */
export type InsertOrderSetBody = {
  /** The trading account. */
  ClientTradingID: Id;
  /** Why the client places the order. */
  Description: string;
  GoalAssignID?: Id;
  /** Local date and time with the offset from UTC. */
  AddDate: string;
  AddUser: Id;
};

/** Without an `ID` no set was opened. */
export type OrderSet = { ID?: Id | null; GoalAssignID?: Id | null; Message?: string | null };

export type InsertOrderPurchaseBody = {
  OrderSetId?: Id;
  /** What the SIP screen calls it. */
  OrderSetID?: Id;
  /** 1 NEFT or RTGS, 2 net banking, 3 UPI, 4 mandate, 5 RTGS on MF Utility. */
  PaymentModeId: number;
  BankId?: Id | null;
  PayemtDetail: string;
  AddUser: Id;
  MandateId?: Id | null;
};

/** One line of a purchase, redemption or switch. A field that is left out does not travel. */
export type OrderRequest = {
  ClientTradingID: Id;
  OrderSetID: Id;
  ToProductID: Id | null;
  ProductID: Id;
  OrderType: string;
  /** Rupees, as digits; 0 when the order is for units. */
  Amount: Id;
  Unit: Id;
  /** 1 when the whole folio goes. */
  AllUnits?: number | boolean;
  OrderStatus: number;
  /** "MM/DD/YYYY hh:mm a". */
  OrderDate: string;
  FolioNo: string;
  ToFolioNo: null;
  ToGoalAssignID: Id | null;
  BuySellType: string;
  DividentReinvestment: string | null;
  DPTxn: null;
  ToDPTxn: null;
  IsFee: number;
  Price?: number | null;
  securityId: null;
  ClientRiskId?: Id;
  ProductRiskId?: Id | null;
  TradeFlag: string;
  Suitability: boolean;
  IsFromApplication?: boolean;
  OrderRemarks?: string;
  ExchangeScheme_Code?: string;
  bankId?: Id | null;
  MandateId?: Id | null;
  IsFirstInstallmentProcessed?: boolean | '';
};
export type InsertOrderListBody = { lstOrderRequest: OrderRequest[]; IsDIYTrade: boolean; OrderStatus: number };

/** A line that goes alone: of several folios, or of shares. */
export type InsertOrderBody = Omit<OrderRequest, 'bankId'> & { BankId?: Id | null };

export type SystematicOrderRequest = {
  ClientTradingID: Id;
  OrderSetID: Id;
  ProductID: Id;
  Amount: string;
  BankId: Id;
  BuySellType: string;
  DPTxn: null;
  ToDPTxn: null;
  DividentReinvestment: string | null;
  /** "MM-DD-YYYY", as the other dates. */
  EndDate: string;
  FolioNo: string;
  FrequencyType: string;
  IsFirstInstallmentProcessed: boolean;
  LastOrderDate: string;
  MandateId: Id;
  NumOfInstallment: number;
  OrderDate: string;
  OrderStatus: number;
  Orders: [];
  RegDate: '';
  SIPDay: Id;
  StartDate: string;
  Status: number;
  SystematicType: number;
  ToFolioNo: null;
  ToGoalAssignID: null;
  ToProductID: null;
  Type: string;
  Unit: number | null;
  OrderRemarks: string;
  IsFromApplication: boolean;
};
export type InsertSystematicOrderListBody = { lstOrderRequest: SystematicOrderRequest[]; IsDIYTrade: boolean; OrderStatus: number };

export type OrderPlacementResult = {
  /** "0" or 0 when the order was placed; anything else is a refusal. */
  Status?: Id | null;
  /** Why it was refused. */
  Remark?: string | null;
  /** The exchange's payment page. */
  PaymentLink?: string | null;
  OrderDate?: string | null;
  Type?: string | null;
};
