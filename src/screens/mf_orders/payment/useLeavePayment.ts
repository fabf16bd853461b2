import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { TradeOrderRow } from '../../../core/api/families/reportRecords';
import { Navigation, navigationRef, type Route } from '../../../core/navigation/Navigation';
import { i18Key, i18n } from '../../../i18n';
import { Popup } from '../../../theme/Popup';
import type { OrderPaymentParams } from '../openPages';
import { orderDetails } from '../order_details/orderDetailsParams';
import { stackAfterPayment } from './stackAfterPayment';
import { tellPayment, type Payment, type Report } from './tellPayment';

function leaveFor({ clientId }: OrderPaymentParams, order?: TradeOrderRow) {
  const routes = stackAfterPayment((navigationRef.getRootState()?.routes ?? []) as Route[]);
  if (order) routes.push({ name: 'OrderDetails', params: { ...orderDetails(order), clientId } });
  Navigation.reset(routes.length - 1, routes);
}

/**
 * The only way out of the payment page, and what it leaves behind. `result` is what the web page has said so far: the back end
 * learns it at once, since the client may close the app on that news. Leaving tells again only what could not be told.
 */
export function useLeavePayment(params: OrderPaymentParams, result?: string) {
  const [leaving, setLeaving] = useState(false);
  const payment = useRef<Payment>({ heard: new Map() });
  const report = useRef<Promise<Report>>(undefined);
  const hasFailed = useRef(false);
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => void (isOpen.current = false);
  }, []);

  const begin = useEffectEvent(() => {
    const tell = () => tellPayment(params, payment.current);
    report.current = report.current ? report.current.then(tell) : tell(); // the last word counts
  });
  useEffect(() => {
    if (result === undefined) return;
    payment.current.result = result;
    hasFailed.current = false; // what the client was told was of another word
    begin();
  }, [result]);

  /** How the last report has ended. Another one may begin meanwhile. */
  async function reported(): Promise<Report | undefined> {
    const last = report.current;
    const end = await last;
    return last === report.current ? end : reported();
  }

  const goOn = useEffectEvent(async () => {
    if (!(await reported())?.isTold) begin();
    const { order, isTold } = (await reported())!;
    if (!isOpen.current) return; // the session has ended
    if (isTold || hasFailed.current) return leaveFor(params, order);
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
