import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Navigation, navigationRef, type Route } from '../../../core/navigation/Navigation';
import { useOneRun } from '../../../core/store/useOneRun';
import { WEB_PAYMENT_STATUS } from '../../../core/utils/status';
import { i18Key, i18n } from '../../../i18n';
import { Popup } from '../../../theme/Popup';
import type { OrderPaymentParams } from '../openPages';
import { orderDetails } from '../order_details/orderDetailsParams';
import { stackAfterPayment } from './stackAfterPayment';
import { fetchOrders, tellLater, tellPayment, type Payment, type Report } from './tellPayment';

/**
 * How a payment goes, and the only way out of its page. The back end learns what the web page says at once, since the client may
 * close the app on that news. Leaving tells again only what could not be told.
 */
export function usePayment(params: OrderPaymentParams) {
  const { run, isRunning: leaving, isOpen } = useOneRun();
  const [result, setResult] = useState<string>();
  const payment = useRef<Payment>({ heard: new Map() });
  const report = useRef<Promise<Report>>(undefined);
  const hasFailed = useRef(false);

  const open = useEffectEvent(() => void (payment.current.orders = fetchOrders(params)));
  useEffect(() => open(), []);

  /** Never twice at once. */
  const tell = () => (report.current ??= tellPayment(params, payment.current).finally(() => (report.current = undefined)));

  /** The web page says how the payment went. Its first word stands. */
  function hear(word: string | undefined) {
    if (word === undefined || payment.current.result !== undefined) return;
    payment.current.result = word;
    setResult(word);
    tellLater(params, payment.current); // his session may end before it is told
    void tell();
  }

  const leave = async () => {
    const { order, isTold } = await tell();
    if (!isOpen.current) return; // the session has ended
    if (!isTold && payment.current.result !== undefined && !hasFailed.current) {
      // Who may have paid is held once: his next press tries again.
      hasFailed.current = true;
      return Popup.error(i18n.t(i18Key.PAYMENT_NOT_TOLD));
    }
    if (!isTold) tellLater(params, payment.current);
    const routes = stackAfterPayment((navigationRef.getRootState()?.routes ?? []) as Route[]);
    const isPaid = payment.current.result === WEB_PAYMENT_STATUS.SUCCESS;
    if (order) routes.push({ name: 'OrderDetails', params: { ...orderDetails(order), clientId: params.clientId, isPaid } });
    return Navigation.reset(routes.length - 1, routes);
  };

  return { result, hear, leaving, leave: () => void run(leave) };
}
