import type { Id } from '../../core/api/endpoint';
import type { BuyMFInfo } from '../mf_orders/openOrder';

/** What the lists of folios are opened with. */
export type FolioOrderParams = {
  /** The scheme that the client comes from. */
  buyMFInfo?: BuyMFInfo & { CategoryName?: string; Option?: string };
  /** The trading account. */
  selectedUccId?: Id;
  exchangeId?: Id;
  /** The portfolio whose folios are shown. */
  selectedPortfolioId?: Id;
  /** Both travel with every order, as the back end names its kinds. */
  orderType?: string;
  buySaleType?: string;
  /** Of this plan are the schemes to switch to. */
  schemePlanId?: Id;
};
