import type { Id } from '../../core/api/endpoint';
import { navigate, Navigation, navigationRef } from '../../core/navigation/Navigation';

/** What the exchange's payment page is opened with. */
export type OrderPaymentParams = {
  /** The page's address. */
  paymentLink: string;
  orderSetId: Id;
  /** How many orders the set has, when it is more than one. They may not all be listed yet when they are paid. */
  orders?: number;
  /** Whose order it is, when he is not the client on view. */
  clientId?: Id;
  /** The one order of the set that is paid again. */
  orderId?: Id;
  /** How its last payment ended: 0 failed, 1 success, 2 pending. */
  currentPaymentStatus?: number;
  /** The client had left the order's form when this page came: there is nothing below it that must not come back. */
  hasLeftForm?: boolean;
};

/** The order sets that have had a payment page since the app was started. */
const opened = new Set<string>();

/**
 * Always a page of its own: another payment may be under way. But no order is paid on two: the answer to a slow one may come
 * when its client has found it in his list, and pays it from there or has done so.
 */
export function openPayment(params: OrderPaymentParams) {
  const set = String(params.orderSetId);
  const isUnderWay = navigationRef
    .getRootState()
    ?.routes.some(page => page.name === 'OrderPayment' && String((page.params as OrderPaymentParams).orderSetId) === set);
  if (isUnderWay || (params.orderId === undefined && opened.has(set))) return;
  opened.add(set);
  Navigation.push('OrderPayment', params);
}

/** What the form for a new mandate is opened with. */
export type AddMandateParams = {
  /** For whom, when it is not the client on view. */
  memberId?: Id;
  /** The trading account that stands in the form. */
  selectedUcc?: Id;
  /** The bank account, likewise. */
  selectedBank?: Id;
  /** Called when the exchange has taken the mandate, or may have. */
  refreshScreen: () => void;
};
export const openMandateForm = (params: AddMandateParams) => navigate('AddMandate', params);
