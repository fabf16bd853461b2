import type { Id } from '../../core/api/endpoint';
import type { HoldingRow } from '../../core/api/families/portfolioRecords';
import { navigate } from '../../core/navigation/Navigation';
import { preload } from '../../core/navigation/preload';

/** What an order screen is told of the scheme: by the page of a holding, or by the one of a fund that is new to the client. */
export type BuyMFInfo = {
  /** The scheme's product id. */
  ID?: Id | null;
  Name?: string | null;
  /** "" for a folio of its own. */
  folioNumber?: string | null;
  RiskId?: Id | null;
  /** The fund house's logo code. */
  scriptImage?: string | null;
  AmcId?: Id | null;
  /** Absent when the order screen is to ask for the trading account. */
  exchangeId?: Id | null;
  selectedUccId?: Id | null;
  CurrentUnits?: number | null;
  CurrentValue?: number | null;
  /** The order stays in the folio, and in the portfolio that the folio belongs to. */
  isExistingScheme?: boolean;
  FSCBI_IndianRiskLevel?: string | null;
  /** "Y", "N", or null for a growth scheme. */
  dividentReinvestment?: string | null;
  existingPortFolio?: Id;
};

export const infoOfHolding = (holding: HoldingRow): BuyMFInfo => ({
  ID: holding.ScriptId,
  Name: holding.ScriptName,
  folioNumber: holding.FolioNo,
  RiskId: holding.RiskId,
  scriptImage: holding.Code,
  AmcId: holding.AMCId,
  exchangeId: holding.exchangeId,
  selectedUccId: holding.selectedUccId,
  CurrentUnits: holding.CurrentUnits,
  CurrentValue: holding.CurrentValue,
  isExistingScheme: true,
  FSCBI_IndianRiskLevel: holding.FSCBI_IndianRiskLevel,
});

const SCREENS = {
  BUY: { route: 'PurchaseMF', buySaleType: 'Buy' },
  SIP: { route: 'SipMF', buySaleType: 'sip' },
  SELL: { route: 'SaleMF', buySaleType: 'Sale' },
  SwitchMF: { route: 'SwitchMF', buySaleType: undefined },
} as const;
export type OrderType = keyof typeof SCREENS;

/** What an order screen is opened with. */
export type OrderParams = { buyMFInfo: BuyMFInfo; orderType: OrderType; buySaleType?: string; tradeFlag: 'M' };
/** An order screen takes it from its route. */
export type OrderRoute = { route: { params: OrderParams } };

/** Loads the code of an order screen while the client is still reading. */
export const preloadOrder = (orderType: OrderType) => preload(SCREENS[orderType].route);

/** Opens the order screen of a kind of order. */
export function openOrder(orderType: OrderType, buyMFInfo: BuyMFInfo) {
  const { route, buySaleType } = SCREENS[orderType];
  navigate(route, { buyMFInfo, orderType, buySaleType, tradeFlag: 'M' });
}
