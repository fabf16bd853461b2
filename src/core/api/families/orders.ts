/*
 * Describes what an order needs beforehand, namely trading accounts, goals, folios and expected
 * costs, and then the requests that place it. Placing runs through an order set: addOrderSet opens
 * it, and its ID goes into the lines sent by insertOrder, addInsertOrderList or addSysmaticOrder
 * and into the payment sent by insertOrderPurchase. The set must come first because the line types
 * require OrderSetID. Later calls, such as placeOrderPurchase and updatePayment, name the set in
 * the path. Nothing here chains these steps, so the caller has to check one answer before sending
 * the next request.
 */
import { textOf } from '../../utils/texts';
import { asBody, get, post, type Id } from '../endpoint';
import type {
  InsertOrderBody,
  InsertOrderListBody,
  InsertOrderPurchaseBody,
  InsertOrderSetBody,
  InsertSystematicOrderListBody,
  OrderPlacementResult,
  OrderSet,
} from './orderRecords';

/** A trading account of the client (UCC). */
export type ClientTradingRow = {
  ID: Id;
  TradeCode: string;
  /** 1 BSE, 2 NSE, 3 MF Utility. */
  ExchangeId?: Id | null;
  SiteTransactionDetailsId?: Id | null;
  Holding?: string | null;
  ArnNo?: string | null;
  /** "OB" marks an account for shares. */
  ClientRegistrationCode?: string | null;
  HoldingNature?: string | null;
  JointName1?: string | null;
  JointName2?: string | null;
  GuardianName?: string | null;
  /**
   * Up to three nominees lie side by side as numbered fields, the first without a number. A reader
   * has to test each name for itself, since any of them may be null.
   */
  NomineeName?: string | null;
  NomineePerc?: number | null;
  Nominee2Name?: string | null;
  Nominee2Perc?: number | null;
  Nominee3Name?: string | null;
  Nominee3Perc?: number | null;
};

export type ClientGoalRow = { ID: Id; GoalName: string; IsWealthCreation?: boolean | null; FeeType?: number | null };

/** What redeeming some units of a folio today would cost, in rupees. */
export type TentativeSummary = {
  /**
   * Any of these figures can be missing or null, so treat an absent one with care before adding it
   * to a total.
   */
  ExitLoad?: number | null;
  GainST?: number | null;
  GainLT?: number | null;
  LossST?: number | null;
  TaxST?: number | null;
  TaxLT?: number | null;
  Amount?: number | null;
  [field: string]: unknown;
};

/** A folio whose units can be redeemed. */
export type RedeemFolioRow = {
  scriptid: Id;
  FolioId: Id;
  Folio: string;
  DisplayName: string;
  /** The units that are free. */
  Free?: number | null;
  NAV?: number | null;
  CurrentValue?: number | null;
  Days?: number | null;
  /**
   * Limits come in two sets, the Redemption_Amount fields for orders by amount and the Qty fields
   * for orders by units. Choose the set that matches the order, and expect null in either.
   */
  Redemption_Amount_Minimum?: number | null;
  Redemption_Amount_Maximum?: number | null;
  Redemption_Amount_Multiple?: number | null;
  Minimum_Redemption_Qty?: number | null;
  Maximum_Redemption_Qty?: number | null;
  Redemption_Qty_Multiplier?: number | null;
  [field: string]: unknown;
};
/**
 * Extends the redemption row, so code written for RedeemFolioRow also accepts a row meant for
 * switching.
 */
export type SwitchFolioRow = RedeemFolioRow & { LTUnits?: number | null; STUnits?: number | null };

/**
 * Shared by redemption and switch, which need the same three ids but spell the exchange's key
 * differently in their queries.
 */
type GoalOnExchange = { clientId: Id; clientGoalId: Id; exchangeId: Id };
/**
 * Ownerid has an effect only together with FolioNo: without a folio, getClientTradingDetails
 * leaves both out.
 */
type ClientTradingQuery = { clientId: Id; siteId: Id; Ownerid?: Id | null; FolioNo?: string | null };

/**
 * A body of an empty array, built anew whenever the function runs, for posts whose details travel
 * in the path or the query.
 */
const EMPTY_LIST = { body: () => [] };

/** What an order needs to know, and the placing of orders. */
export const orders = {
  /** With a folio, only the accounts that hold it. */
  getClientTradingDetails: get<ClientTradingQuery, ClientTradingRow[]>('Api/Client/ClientTradingDetailsForMobile', {
    // A missing or blank folio trims to an empty text, and spreading that adds no keys, so Ownerid
    // is dropped with it. With a folio such as " 12 " both keys are sent. The trimming serves only
    // the test; FolioNo itself goes out with its spaces.
    query: ({ siteId, clientId, Ownerid, FolioNo }) => ({
      SiteId: siteId,
      ClientId: clientId,
      ...(textOf(FolioNo).trim() && { Ownerid, FolioNo }),
    }),
  }),
  getClientGoalInfo: get<{ siteId: Id; clientId: Id }, ClientGoalRow[]>('Api/Goal/GoalDetailsByClient', {
    query: ({ siteId, clientId }) => ({ SiteId: siteId, ClientId: clientId }),
  }),
  getTentativeSummary: get<{ folioId: Id; unit: Id; productId: Id; clientId: Id }, { SummaryDetails?: TentativeSummary[] | null }>(
    'Api/Orders/GetTentativeSummary',
    { query: ({ folioId, unit, productId, clientId }) => ({ folioId, unit, productId, clientId }) },
  ),
  getRedeemInformation: get<GoalOnExchange, RedeemFolioRow[]>('Api/orders/RedeemInvestmentDetails', {
    // Here exchangeId keeps its lower-case first letter, while getSwitchInformation sends
    // ExchangeId. In both, the goal's key is written wholly in lower case.
    query: ({ clientId, clientGoalId, exchangeId }) => ({ ClientId: clientId, clientgoalid: clientGoalId, exchangeId }),
  }),
  getSwitchInformation: get<GoalOnExchange, SwitchFolioRow[]>('Api/orders/SwitchInvestmentDetails', {
    query: ({ clientId, clientGoalId, exchangeId }) => ({
      ClientId: clientId,
      clientgoalid: clientGoalId,
      ExchangeId: exchangeId,
    }),
  }),
  getSiteTransactionDetails: get<{ siteId: Id }, unknown>('Api/SiteTransaction/DefaultSiteTransactionDetails', {
    query: ({ siteId }) => ({ SiteId: siteId }),
  }),
  /** The terms as a web page. */
  getTradeOrderTermsAndCondition: get<{ SiteId: Id; LoginType: string }, string>('Api/orders/GetTradeOrderTermsAndCondition', {
    params: true,
    responseType: 'text',
  }),

  addOrderSet: post<InsertOrderSetBody, OrderSet>('Api/orders/InsertOrderSet', asBody),
  insertOrder: post<InsertOrderBody, unknown>('Api/orders/InsertOrder', asBody),
  addInsertOrderList: post<InsertOrderListBody, OrderPlacementResult>('Api/orders/InsertOrderList', asBody),
  addSysmaticOrder: post<InsertSystematicOrderListBody, OrderPlacementResult>('Api/Orders/InsertSystematicOrderList', asBody),
  insertOrderPurchase: post<InsertOrderPurchaseBody, unknown>('Api/orders/InsertOrderPurchase', asBody),

  orderListExecute: get<{ orderId: Id; exchangeId: Id }, unknown>('Api/Orders/OrderListForExecute', {
    // The exchange's id travels under the shorter key exchange, not exchangeId.
    query: ({ orderId, exchangeId }) => ({ orderId, exchange: exchangeId }),
  }),
  placeOrderPurchase: post<Id, unknown>(orderSetId => `Api/BSE/PlaceOrderPurchase/${encodeURIComponent(orderSetId)}`, EMPTY_LIST),
  updatePayment: post<{ orderSetId: Id }, unknown>(
    ({ orderSetId }) => `Api/BSE/Update_Payment/${encodeURIComponent(orderSetId)}`,
    EMPTY_LIST,
  ),
  checkOrderStatus: get<{ orderId: Id; orderSetId: Id }, unknown>('Api/Orders/CheckOrderStatus', {
    // Asks for one order within its set, so both ids are required; the set's id alone is not
    // enough for this type.
    query: ({ orderId, orderSetId }) => ({ OrderId: orderId, OrderSetId: orderSetId }),
  }),
  sendOrderReminder: get<{ orderId: Id; siteId: Id }, unknown>('Api/Orders/SendOrdersReminder', {
    query: ({ orderId, siteId }) => ({ OrderId: orderId, SiteId: siteId }),
  }),
  bse2FactorAuth: post<{ clientCode: string; siteId: Id }, unknown>('Api/OnBoarding/BSETwoFactorAuthentication', {
    // The caller's clientCode is sent as TradeCode. The spread below adds the empty list as the
    // body, so this post carries its data in the query alone.
    query: ({ clientCode, siteId }) => ({ TradeCode: clientCode, SiteId: siteId }),
    ...EMPTY_LIST,
  }),
};
