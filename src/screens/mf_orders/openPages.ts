import type { Id } from '../../core/api/endpoint';
import { navigate } from '../../core/navigation/Navigation';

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
};
export const openPayment = (params: OrderPaymentParams) => navigate('OrderPayment', params);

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
