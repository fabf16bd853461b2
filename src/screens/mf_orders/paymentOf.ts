import type { Id } from '../../core/api/endpoint';
import type { InsertOrderPurchaseBody } from '../../core/api/families/orderRecords';
import { getPaymentCode } from '../../core/utils/status';
import { i18Key, i18n } from '../../i18n';
import { needsPaymentDetail, needsUpiHandle, type PaymentMode } from './paymentModes';

/** How the client pays an order. */
export type Payment = {
  mode: PaymentMode;
  exchangeId?: Id | null;
  bankId?: Id;
  mandateId?: Id;
  paymentDetail: string;
  upiHandle: string;
};

/** What the exchange wants to know. A text that was typed for another way to pay stays on the form. */
function detailOf({ mode, exchangeId, paymentDetail, upiHandle }: Payment) {
  if (needsPaymentDetail(mode, exchangeId)) return paymentDetail;
  return needsUpiHandle(mode, exchangeId) ? upiHandle : '';
}

/** The payment of an order set. `user` places the order, perhaps for another member. */
export const paymentOf = (payment: Payment, OrderSetId: Id, user: Id): InsertOrderPurchaseBody => ({
  OrderSetId,
  PaymentModeId: getPaymentCode(i18n.t(payment.mode)),
  BankId: payment.bankId,
  PayemtDetail: detailOf(payment).trim(),
  AddUser: user,
  MandateId: payment.mode === i18Key.MANDATE ? payment.mandateId : null,
});
