import type { Id } from '../../../core/api/endpoint';
import type { ClientGoalRow } from '../../../core/api/families/orders';
import type { InsertOrderBody } from '../../../core/api/families/orderRecords';
import type { LiveRates } from '../../../core/api/families/products';
import { roundTo } from '../../../core/utils/numbers';
import { numberText } from '../../../core/utils/typedNumbers';
import { i18Key } from '../../../i18n';
import { onceOf } from '../../mf_orders/orderLines';
import type { OpenSet } from '../../mf_orders/placeOrders';

export type Stock = {
  /** Its product id. */
  ID: Id;
  Name?: string;
  Rate?: number | null;
  RiskId?: Id;
  /** How many the client holds: no more can be sold. */
  currentUnit?: number | null;
};

/** What the order form is opened with. */
export type StockOrderParams = {
  stockInfo: Stock;
  rateInfo?: LiveRates;
  orderType?: 'BUY' | 'Sell';
  buySaleType?: string;
  /** Null when none of the client's portfolios takes the order. */
  selectedPortfolioId?: Id | null;
};

export type StockForm = {
  accountId?: Id;
  quantity: string;
  /** The client sells for a price of his own, or not at all. */
  isLimit: boolean;
  limitPrice: Id;
  rationale: string;
};

/** The portfolio that shares go into: the first one that is charged in the usual way. "" when the client has no portfolio at all. */
export const sharePortfolio = (goals: readonly ClientGoalRow[]) =>
  goals.length ? (goals.find(({ FeeType }) => FeeType === 1)?.ID ?? null) : '';

/** Rupees of the order, or of one share when the client names his price. The price of one share until a quantity is typed. */
export function orderAmount({ quantity, isLimit, limitPrice }: StockForm, price: number | null | undefined): Id {
  if (isLimit) return limitPrice;
  if (price == null) return '';
  const count = Number(numberText(quantity));
  return count > 0 ? roundTo(count * price, 2).toFixed(2) : price;
}

/** The first thing that keeps the order from being placed, as the key of its text. */
export function stockOrderFault(form: StockForm, { stockInfo, rateInfo, orderType }: StockOrderParams) {
  const quantity = Number(numberText(form.quantity));
  const most = orderType === 'Sell' ? (stockInfo.currentUnit ?? Infinity) : Infinity;
  if (!form.accountId) return i18Key.SELECT_UCC_NO;
  if (!form.quantity.trim()) return i18Key.ENTER_QUANTITY;
  if (!(quantity > 0 && quantity <= most)) return i18Key.ENTER_VALID_QTY;
  if (!(Number(numberText(String(orderAmount(form, rateInfo?.Close)))) > 0)) return i18Key.ENTER_VALID_AMT;
  return undefined;
}

/** The order as the back end takes it. */
export function stockLine(form: StockForm, params: StockOrderParams, set: OpenSet, clientRisk: Id = ''): InsertOrderBody {
  const { stockInfo, rateInfo, orderType = '', buySaleType = '' } = params;
  const risks = { clientRisk, productRisk: stockInfo.RiskId };
  return {
    ...onceOf({ accountId: form.accountId!, productId: stockInfo.ID, folio: '', dividend: '' }, set, risks),
    OrderType: orderType,
    BuySellType: buySaleType,
    Amount: orderAmount(form, rateInfo?.Close),
    Unit: numberText(form.quantity),
    AllUnits: 0,
    Price: rateInfo?.Close,
    ClientRiskId: clientRisk,
    ProductRiskId: stockInfo.RiskId,
    TradeFlag: form.isLimit ? 'L' : 'M',
    OrderRemarks: 'ALGO Agreement Client',
  };
}
