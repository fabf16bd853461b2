import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Id } from '../../../core/api/endpoint';
import type { TradeOrderRow } from '../../../core/api/families/reportRecords';
import { Navigation, navigationRef, type Route } from '../../../core/navigation/Navigation';
import { currentState } from '../../../core/store/current';
import { useDispatch } from '../../../core/store/hooks';
import { useAsk } from '../../../core/store/useAsk';
import { dayText } from '../../../core/utils/days';
import { PAYMENT_STATUS_CODE } from '../../../core/utils/status';
import { i18Key, i18n } from '../../../i18n';
import { clientIdOnView, siteId as siteIdOf } from '../../../session/selectors';
import { home } from '../../../state/home/slice';
import { CONST } from '../../../theme/constants';
import { Popup } from '../../../theme/Popup';
import type { OrderPaymentParams } from '../openPages';
import { findOrder } from '../order_details/findOrder';
import { orderDetails, type OrderDetailsParams } from '../order_details/orderDetailsParams';
import { paymentCode } from './paymentResult';
import { stackAfterPayment } from './stackAfterPayment';

/** More than anybody orders in some days. */
const ALL = 500;

const isSame = (one: Id, other: Id) => String(one) === String(other);

function leaveFor(hasLeftForm?: boolean, details?: OrderDetailsParams) {
  const kept = stackAfterPayment((navigationRef.getRootState()?.routes ?? []) as Route[], hasLeftForm);
  const routes: Route[] = details ? [...kept, { name: 'OrderDetails', params: details }] : kept;
  Navigation.reset(routes.length - 1, routes);
}

type Report = { orders?: TradeOrderRow[]; /** The back end knows of all that there is to tell. */ isTold: boolean };

/**
 * The only way out of the payment page, and what it leaves behind. `result` is what the web page has said so far: the back end
 * learns it at once, since the client may close the app on that news. Leaving tells again only what could not be told.
 */
export function useLeavePayment(params: OrderPaymentParams, result?: string) {
  const { orderSetId, orderId, clientId, currentPaymentStatus, hasLeftForm } = params;
  const ask = useAsk();
  const dispatch = useDispatch();
  const [leaving, setLeaving] = useState(false);
  const paid = useRef<Promise<TradeOrderRow[] | undefined>>(undefined);
  const report = useRef<Promise<Report>>(undefined);
  /** The payment status that the back end has heard of each order. */
  const heard = useRef(new Map<Id, number>());
  const hasFailed = useRef(false);
  const isOpen = useRef(false);

  /** The orders of the set. One that is paid again can be of any day. */
  async function fetchOrders() {
    // The exchange's today can be the client's yesterday or tomorrow.
    const day = (fromToday: number) => (orderId === undefined ? dayText(dayjs().add(fromToday, 'day')) : undefined);
    const state = currentState();
    const answer = await ask(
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
    return answer.ok ? (answer.value?.Model ?? []).filter(order => isSame(order.OrderSetId, orderSetId)) : undefined;
  }

  const open = useEffectEvent(() => {
    isOpen.current = true;
    paid.current = fetchOrders();
  });
  useEffect(() => {
    open();
    return () => void (isOpen.current = false);
  }, []);

  /** What the payment was for. Of a set that is paid again, an order may be paid already; one that can't be looked up is left alone, too. */
  async function unpaidOf(orders: TradeOrderRow[]) {
    if (orderId === undefined) return orders;
    const unpaid: TradeOrderRow[] = [];
    for (const order of orders) {
      const found = isSame(order.OrderID, orderId) ? undefined : await findOrder(ask, order);
      const isUnpaid = !found || (found.ok && found.value && found.value.PaymentStatus !== PAYMENT_STATUS_CODE.success);
      if (isUnpaid) unpaid.push(order);
    }
    return unpaid;
  }

  const tell = useEffectEvent(async (orders: TradeOrderRow[]) => {
    const SiteId = siteIdOf(currentState()) ?? '';
    const PaymentStatus = paymentCode(result, currentPaymentStatus);
    const news = orders.filter(({ OrderID }) => heard.current.get(OrderID) !== PaymentStatus);
    const answers = await Promise.all(
      news.map(async ({ OrderID, Transaction }) => {
        const IsSystematicOrder = Transaction?.toLowerCase() === 'sip';
        const { ok } = await dispatch(
          home.updateOrderPaymentStatusRequest({ params: { SiteId, OrderId: OrderID, PaymentStatus, IsSystematicOrder } }),
        );
        if (ok) heard.current.set(OrderID, PaymentStatus);
        return ok;
      }),
    );
    return answers.every(Boolean);
  });

  const isPaidHere = ({ OrderID }: TradeOrderRow) => orderId === undefined || isSame(OrderID, orderId);

  const reportAfter = useEffectEvent(async (before?: Promise<Report>): Promise<Report> => {
    await before; // the last word counts
    const orders = (await paid.current) ?? (await (paid.current = fetchOrders()));
    // Without its orders nobody can be told that they are paid, and the client would be asked to pay again.
    if (!orders) return { isTold: false };
    return { orders, isTold: !orders.some(isPaidHere) || (await tell(await unpaidOf(orders))) };
  });
  const begin = useEffectEvent(() => void (report.current = reportAfter(report.current)));
  useEffect(() => {
    if (result !== undefined) begin();
  }, [result]);

  /** How the last report has ended. Another one may begin meanwhile. */
  async function reported(): Promise<Report | undefined> {
    const last = report.current;
    const end = await last;
    return last === report.current ? end : reported();
  }

  const goOn = useEffectEvent(async () => {
    if (!(await reported())?.isTold) begin();
    const { orders, isTold } = (await reported())!;
    if (!isOpen.current) return; // the session has ended
    if (isTold || hasFailed.current) {
      const order = orders?.find(isPaidHere);
      return leaveFor(hasLeftForm, order && orders?.length === 1 ? { ...orderDetails(order), clientId } : undefined);
    }
    // The next press tries again, and then the client is let go.
    hasFailed.current = true;
    setLeaving(false);
    Popup.error(i18n.t(i18Key.PAYMENT_NOT_TOLD));
  });
  useEffect(() => {
    if (leaving) void goOn();
  }, [leaving]);

  return { leaving, leave: () => setLeaving(true) };
}
