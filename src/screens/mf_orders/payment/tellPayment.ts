import dayjs from 'dayjs';
import type { Id } from '../../../core/api/endpoint';
import type { TradeOrderRow } from '../../../core/api/families/reportRecords';
import { currentState, dispatch } from '../../../core/store/current';
import { rowsOf } from '../../../core/store/fields';
import { dayText } from '../../../core/utils/days';
import { PAYMENT_STATUS_CODE } from '../../../core/utils/status';
import { clientIdOnView, siteId as siteIdOf } from '../../../session/selectors';
import { home } from '../../../state/home/slice';
import { CONST } from '../../../theme/constants';
import type { OrderPaymentParams } from '../openPages';
import { findOrder } from '../order_details/findOrder';
import { paymentCode } from './paymentResult';

/** More than anybody orders in some days. */
const ALL = 500;

const isSame = (one: Id, other: Id) => String(one) === String(other);

export type Payment = {
  /** What the web page has said so far. */
  result?: string;
  /** The payment status that the back end has heard of each order. */
  heard: Map<Id, number>;
};

export type Report = {
  /** What was paid for, when its set has no other order. */
  order?: TradeOrderRow;
  /** The back end knows of all that there is to tell. */
  isTold: boolean;
};

/** The orders of the set. One that is paid again can be of any day. */
async function fetchOrders({ orderSetId, orderId, clientId }: OrderPaymentParams) {
  // The exchange's today can be the client's yesterday or tomorrow.
  const day = (fromToday: number) => (orderId === undefined ? dayText(dayjs().add(fromToday, 'day')) : undefined);
  const state = currentState();
  const answer = await dispatch(
    home.getTradeOrdersRequest({
      pageIndex: 0,
      pageSize: ALL,
      sortCol: CONST.TRANSACTION_DATE,
      sortDir: CONST.DESC,
      siteId: siteIdOf(state),
      clientId: clientId ?? clientIdOnView(state) ?? '',
      productType: CONST.PRODUCT_TYPES.MUTUAL_FUND,
      fromDate: day(-1),
      toDate: day(1),
    }),
  );
  return answer.ok ? rowsOf(answer.value?.Model).filter(order => isSame(order.OrderSetId, orderSetId)) : undefined;
}

/**
 * Tells the back end how a payment went. It goes on when the client has left the page, and reads the result at the last
 * moment: the web page may say more meanwhile.
 */
export async function tellPayment(params: OrderPaymentParams, payment: Payment): Promise<Report> {
  const isPaidHere = ({ OrderID }: TradeOrderRow) => params.orderId === undefined || isSame(OrderID, params.orderId);
  const status = () => paymentCode(payment.result, params.currentPaymentStatus);

  /**
   * Whether an order is to be left alone. The exchange may have told the back end itself that it is paid, and no page takes
   * that back: the client would be asked to pay again. Nothing is given when it can't be learnt.
   */
  async function isSettled(order: TradeOrderRow) {
    if (status() === PAYMENT_STATUS_CODE.success && isPaidHere(order)) return false;
    const found = await findOrder(dispatch, order);
    return found.ok ? !found.value || Number(found.value.PaymentStatus) === PAYMENT_STATUS_CODE.success : undefined;
  }

  async function tell(order: TradeOrderRow) {
    const settled = await isSettled(order);
    if (settled !== false) return settled === true;
    const { OrderID, Transaction } = order;
    const PaymentStatus = status();
    if (payment.heard.get(OrderID) === PaymentStatus) return true;
    const IsSystematicOrder = Transaction?.toLowerCase() === 'sip';
    const SiteId = siteIdOf(currentState()) ?? '';
    const { ok } = await dispatch(
      home.updateOrderPaymentStatusRequest({ params: { SiteId, OrderId: OrderID, PaymentStatus, IsSystematicOrder } }),
    );
    if (ok) payment.heard.set(OrderID, PaymentStatus);
    return ok;
  }

  // Asked anew each time: an order that was placed a moment ago may not have been listed yet.
  const orders = await fetchOrders(params);
  const order = orders?.find(isPaidHere);
  // Without its order nobody can be told that it is paid. That matters only once the page has said something.
  if (!orders || !order) return { isTold: orders !== undefined && payment.result === undefined };
  const told = await Promise.all(orders.map(tell));
  const isWhole = payment.result === undefined || orders.length >= (params.orders ?? 1);
  return { order: orders.length === 1 ? order : undefined, isTold: isWhole && told.every(Boolean) };
}
