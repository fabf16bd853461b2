import type { InwardAnswer } from '../../../core/api/families/corporateFD';
import { buildUrl } from '../../../core/utils/buildUrl';
import { FD_PAYMENT_API_URL, FD_PAYMENT_BASE_URL } from '../../../core/utils/finance';
import type { OpenDeposit } from '../../../state/home/openDeposits';

/** What the screen of the issuer's payment page is opened with. */
export type CFDPaymentParams = OpenDeposit['payment'];

/** Where an application that was taken is paid. */
export function paymentPage({ Success, OrderId }: InwardAnswer, title: string, amount: number, email?: string): CFDPaymentParams {
  const query = { Qvalue: Success, Parameter16: email, Parameter21: amount };
  return {
    uri: buildUrl(FD_PAYMENT_BASE_URL, FD_PAYMENT_API_URL, query),
    title,
    transactionNO: Success ?? '',
    amount,
    orderId: OrderId?.Success,
    email,
  };
}
