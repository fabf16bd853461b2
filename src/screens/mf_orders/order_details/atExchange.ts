import type { OrderRecord } from '../../../core/api/families/reportRecords';
import { EXCHANGE_IDS, PAYMENT_STATUS_CODE } from '../../../core/utils/status';
import { i18Key } from '../../../i18n';

type Order = Partial<OrderRecord>;

/** `OrderStatus`, or `SysOrderStatus` of an order that repeats, while the exchange works on it. */
const AT_EXCHANGE = 2;
/** Net banking and UPI: the exchange's page takes such a payment again. */
const ONLINE: readonly unknown[] = [2, 3];

const isOnNSE = ({ Exchange }: Order) => Number(Exchange) === EXCHANGE_IDS.NSE;

/** The exchange may know more of the order than the back end. */
export const mayHaveChanged = (order: Order) =>
  isOnNSE(order) && [order.OrderStatus, order.SysOrderStatus].some(status => Number(status) === AT_EXCHANGE);

export const canRefresh = (order: Order) => {
  const { OrderType, OrderStatus, SysOrderStatus } = order;
  if (!isOnNSE(order)) return false;
  return (OrderType === 'Purchase' && Number(OrderStatus) === AT_EXCHANGE) || (SysOrderStatus === AT_EXCHANGE && OrderStatus === 'Active');
};

/** The key of what a client can do about a payment that the exchange waits for. */
export function paymentAction(order: Order) {
  if (!isOnNSE(order) || order.PaymentStatus !== PAYMENT_STATUS_CODE.pending) return undefined;
  return ONLINE.includes(order.PaymentModeId) ? i18Key.REPROCESS_PAYMENT : i18Key.ORDER_RETRIGGER_EMAIL;
}
