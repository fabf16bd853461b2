import { useEffect, useEffectEvent, useState } from 'react';
import type { OrderRecord, OrderStatusLogRow } from '../../../core/api/families/reportRecords';
import { pageAddress } from '../../../core/platform/appAddress';
import { currentState } from '../../../core/store/current';
import { tellTrouble, troubleOf } from '../../../core/store/trouble';
import { useAsk } from '../../../core/store/useAsk';
import { useOneRun } from '../../../core/store/useOneRun';
import { useWaits } from '../../../core/store/useWaits';
import { readDay, writeDay } from '../../../core/utils/days';
import { getNewPaymentStatusCode, PAYMENT_STATUS_CODE } from '../../../core/utils/status';
import { Validator } from '../../../core/utils/Validator';
import { siteId as siteIdOf } from '../../../session/selectors';
import { home } from '../../../state/home/slice';
import { Popup } from '../../../theme/Popup';
import { openPayment } from '../openPages';
import { tellRest } from '../payment/tellPayment';
import { mayHaveChanged } from './atExchange';
import { findOrder } from './findOrder';
import type { TransactionReport } from './headTexts';
import type { OrderDetailsParams } from './orderDetailsParams';
import { isSystematic, typeOf } from './orderKinds';
import { isPaymentKnown, shownOrder } from './shownOrder';

/** An order and its steps, as the back end knows them, and what the client can do about it. */
export function useOrder(params: OrderDetailsParams) {
  const { orderData: order, clientId } = params;
  const [isPaid, setIsPaid] = useState(params.isPaid);
  const ask = useAsk();
  const { waits, during } = useWaits<'order' | 'log' | 'report'>();
  const { run, isRunning } = useOneRun();
  const [record, setRecord] = useState<OrderRecord>();
  const [trouble, setTrouble] = useState<string>();
  const [report, setReport] = useState<TransactionReport>();
  const [log, setLog] = useState<OrderStatusLogRow[]>([]);

  async function loadRecord() {
    if (!order.OrderSetId) return undefined;
    const known = { ...params, isPaid: (await during('order', tellRest(order))) || isPaid };
    setIsPaid(known.isPaid);
    const found = await during('order', findOrder(ask, order));
    setTrouble(troubleOf(found));
    if (!found.ok) return isPaymentKnown(shownOrder(known)) ? undefined : tellTrouble(found);
    if (found.value) setRecord(found.value);
    return found.value;
  }

  async function loadLog() {
    if (!order.OrderID) return;
    const request = isSystematic(order) ? home.getSystematicOrderStatusLogRequest : home.getOrderStatusLogRequest;
    const answer = await during('log', ask(request({ orderId: order.OrderID })));
    if (answer.ok) setLog(Array.isArray(answer.value) ? answer.value : []);
  }

  /** What the exchange reports of the order. Gives whether it did. */
  async function loadReport(of: OrderRecord) {
    const day = writeDay(readDay(of.OrderDate) ?? order.TransactionDate, 'YYYY-MM-DD');
    const request = home.nseTransactionReportRequest({
      data: {
        siteId: siteIdOf(currentState()) ?? '',
        fromDate: day,
        toDate: day,
        tradeCode: of.TradeCode,
        trxnStatus: 'ALL',
        registrationNo: of.RegistrationNo ?? '',
        siteTransactionId: of.SiteTransactionId ?? undefined,
        orderId: of.ID,
      },
    });
    const answer = await during('report', ask(request));
    if (answer.ok) setReport(answer.value?.data?.[0]);
    return answer.ok && answer.value?.StatusCode === 1;
  }

  async function load() {
    void loadLog();
    const found = await loadRecord();
    if (found?.FirstOrderStatus && order.Transaction?.toLowerCase() === 'sip') void loadReport(found);
  }
  const open = useEffectEvent(load);
  useEffect(() => void open(), []);

  /** Has the back end ask the exchange about a purchase. Gives whether it did. */
  async function updateStatus({ ID, UniqueNo }: OrderRecord) {
    const answer = await ask(
      home.getOrderStatusRequest({
        data: {
          OrderID: ID,
          UserID: '',
          Password: '',
          OrderNo: '',
          SwitchFlag: 'N',
          OrderType: '',
          OrderDate: '',
          ArnNo: '',
          TradeCode: '',
          UniqueNo,
        },
      }),
    );
    return answer.ok && answer.value?.StatusCode === 0;
  }

  /** The order as it stands at the exchange now, or nothing when that can't be learnt. */
  async function askExchange(of: OrderRecord) {
    const isDone = await (typeOf(of) === 'Purchase' ? updateStatus(of) : loadReport(of));
    if (!isDone) return void Popup.error('Order refresh failed');
    void loadLog();
    return loadRecord();
  }

  async function refresh() {
    if (record && (await askExchange(record))) Popup.success('Order Refreshed successfully!');
  }

  /** Sends the exchange's mail again, or opens its payment page. An order that was paid meanwhile is not paid again. */
  async function payAgain() {
    if (!record) return;
    const latest = mayHaveChanged(record) ? await askExchange(record) : record;
    if (!latest) return;
    if (latest.PaymentStatus !== PAYMENT_STATUS_CODE.pending) return Popup.success('Order Refreshed successfully!');

    const request = home.retriggerTransactionEmailRequest({ data: { orderId: latest.ID, systematicOrder: isSystematic(order) } });
    const answer = await ask(request);
    if (!answer.ok) return Popup.error('Something went wrong!');
    const { IsSuccess, Message } = answer.value ?? {};
    if (!IsSuccess) return Popup.error(Message || 'Failed to send mail');
    const paymentLink = pageAddress(Message ?? '');
    if (!Validator.isValidUrl(paymentLink)) return Popup.success('Mail sent successfully');
    openPayment({
      paymentLink,
      orderSetId: order.OrderSetId,
      orderId: latest.ID,
      clientId,
      currentPaymentStatus: getNewPaymentStatusCode(latest) ?? undefined,
    });
  }

  return {
    order: shownOrder({ ...params, isPaid }, record),
    /** Why there is no record, in words for the client. */
    trouble: record ? undefined : trouble,
    report,
    log,
    loading: isRunning || waits.length > 0,
    retry: () => void run(load),
    refresh: () => void run(refresh),
    payAgain: () => void run(payAgain),
  };
}
