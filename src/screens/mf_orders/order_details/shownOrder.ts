import type { OrderRecord } from '../../../core/api/families/reportRecords';
import { PAYMENT_STATUS_CODE } from '../../../core/utils/status';
import type { OrderDetailsParams } from './orderDetailsParams';

type Order = OrderDetailsParams['orderData'];

/** An order as its page shows it: its record, as far as it is known, under what the page was opened with. */
export type ShownOrder = Partial<Omit<Order, 'OrderID' | 'OrderSetId'>> & Omit<OrderDetailsParams, 'orderData'>;

export function shownOrder({ orderData, ...title }: OrderDetailsParams, record?: OrderRecord): ShownOrder {
  if (title.UsedByCFD) return { ...orderData, ...title, PaymentStatus: record?.PaymentStatus ?? orderData.PaymentStatus };
  const { TradeCode, Rational, Transaction, TransactionDate, TransactionStatus } = orderData;
  // The back end may not have heard yet that he has paid. What the exchange has reported since goes before it.
  const isPaid = title.isPaid && record?.PaymentStatus !== PAYMENT_STATUS_CODE.failed;
  const PaymentStatus = isPaid ? PAYMENT_STATUS_CODE.success : record?.PaymentStatus;
  return { ...record, ...title, PaymentStatus, TradeCode, Rational, Transaction, TransactionDate, TransactionStatus };
}

/** Who has just paid brings it along. Trouble with its record would read as trouble with the payment. */
export const isPaymentKnown = ({ PaymentStatus }: ShownOrder) => typeof PaymentStatus === 'number';

/** Before its record is there, nothing can be said of an order's amount, risk or instalments. */
export const isKnown = ({ ID, UsedByCFD }: ShownOrder) => Boolean(ID || UsedByCFD);
