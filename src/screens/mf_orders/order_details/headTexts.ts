import type { Amount } from '../../../core/utils/numbers';
import { getOrderPaymentCodeToWord, getOrderStatus, getOrderTypeName } from '../../../core/utils/status';
import { i18Key, i18n } from '../../../i18n';
import { typeOf } from './orderKinds';
import { isKnown, type ShownOrder } from './shownOrder';

/** What the exchange reports of an order, as far as this page reads it. */
export type TransactionReport = { TRXN_STATUS?: string | null };

/** How an order stands, in one word. The exchange knows better than the list of orders. */
export function orderStatusWord(order: ShownOrder, report?: TransactionReport) {
  if (order.ProductType === 'Fixed Deposit') return getOrderPaymentCodeToWord(order.PaymentStatus);
  const type = typeOf(order)?.toLowerCase();
  if (type === 'purchase' && order.ExchangeStatus) return getOrderStatus(order.ExchangeStatus);
  if (type === 'sip' && Number(order.FirstOrderStatus) === 1) return getOrderStatus(report?.TRXN_STATUS);
  const status = order.TransactionStatus?.toLowerCase();
  if (status === 'failed') return i18n.t(i18Key.FAILED);
  return i18n.t(status === 'settled' ? i18Key.SUCCESSFULL : i18Key.INPROCESS);
}

export const orderName = ({ ProductType, OrderType, Transaction }: ShownOrder) =>
  getOrderTypeName(ProductType === 'Fixed Deposit' ? OrderType : Transaction?.toLowerCase(), ProductType) ?? '';

/** What was ordered: an amount, or units where a sale names no amount. Nothing while it isn't known. */
export function orderedText(order: ShownOrder, amountText: (amount: Amount) => string) {
  if (!isKnown(order)) return undefined;
  const isSale = ['redeem', 'switch'].includes(order.Transaction?.toLowerCase() ?? '');
  return isSale && !order.Amount ? `${i18n.t(i18Key.UNIT)}: ${order.Quantity ?? 0}` : amountText(order.Amount);
}
