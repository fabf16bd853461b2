import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { TradeOrderRow } from '../../../core/api/families/reportRecords';
import { Navigation, navigationRef, type Route } from '../../../core/navigation/Navigation';
import { i18Key, i18n } from '../../../i18n';
import { Popup } from '../../../theme/Popup';
import type { OrderPaymentParams } from '../openPages';
import { orderDetails } from '../order_details/orderDetailsParams';
import { stackAfterPayment } from './stackAfterPayment';
import { tellPayment, type Payment, type Report } from './tellPayment';

/** `page` is the payment page's key. Another payment may have come above it while it was being left: that one stays in front. */
function leaveFor(page: string, { hasLeftForm, clientId }: OrderPaymentParams, order?: TradeOrderRow) {
  const all = (navigationRef.getRootState()?.routes ?? []) as (Route & { key: string })[];
  const end = all.findIndex(({ key }) => key === page) + 1;
  const kept = stackAfterPayment(all.slice(0, end), hasLeftForm);
  if (order) kept.push({ name: 'OrderDetails', params: { ...orderDetails(order), clientId } });
  const routes = [...kept, ...all.slice(end)];
  Navigation.reset(routes.length - 1, routes);
}

/**
 * The only way out of the payment page, and what it leaves behind. `result` is what the web page has said so far: the back end
 * learns it at once, since the client may close the app on that news. Leaving tells again only what could not be told.
 */
export function useLeavePayment(params: OrderPaymentParams, result?: string) {
  const { key } = useRoute();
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
    if (isTold || hasFailed.current) return leaveFor(key, params, order);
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
