import { PAYMENT_STATUS_CODE, WEB_PAYMENT_STATUS } from '../../../core/utils/status';

/** Where an exchange's page ends. Its address says how the payment went. */
const LAST_PAGE = '/pages/set-payment';

/**
 * How a payment went, once the web page has come to an address that says so: one of `WEB_PAYMENT_STATUS`, or a word that the
 * app doesn't know. `portal` is the distributor's own site, whose list of orders follows on a payment.
 */
export function paymentResult(address: string, portal?: string | null) {
  // A page on the way there may carry the last one's address in its query.
  const [page, query = ''] = address.split('?');
  if (page.includes(LAST_PAGE)) {
    const status = query
      .split('&')
      .map(pair => pair.split('='))
      .find(([name]) => name === 'PaymentStatus');
    return status?.[1] || undefined;
  }
  return address.startsWith(`${portal ?? ''}client/trade-orders`) ? WEB_PAYMENT_STATUS.SUCCESS : undefined;
}

const CODES = new Map<string, number>([
  [WEB_PAYMENT_STATUS.SUCCESS, PAYMENT_STATUS_CODE.success],
  [WEB_PAYMENT_STATUS.FAILURE, PAYMENT_STATUS_CODE.failed],
]);

/** What the back end is told. Only a clear word counts as paid or failed; without any, the payment is where it was. */
export const paymentCode = (result: string | undefined, currentStatus?: number | null) =>
  result === undefined ? Number(currentStatus ?? PAYMENT_STATUS_CODE.pending) : (CODES.get(result) ?? PAYMENT_STATUS_CODE.pending);
