import type { ProductAmountLimits } from '../../core/api/families/products';
import { numberText } from '../../core/utils/typedNumbers';
import { i18Key, i18n } from '../../i18n';
import { folioNumberOf } from './orderLines';
import { needsPaymentDetail, needsUpiHandle } from './paymentModes';
import type { Payment } from './paymentOf';

const { t } = i18n;

/** The least amount of a purchase in rupees: a folio that exists can take less than a new one. */
export const leastAmount = (limits: ProductAmountLimits | undefined, folio = '') =>
  folioNumberOf(folio) ? limits?.Minimum_Additional_Purchase_Amount : limits?.Minimum_Purchase_Amount;

/** What is wrong with an amount, given as it travels. It may have paise. */
export function amountFault(amount: string, least?: number | null) {
  if (!(Number(numberText(amount)) > 0)) return t(i18Key.ENTER_AMT);
  return least && Number(amount) < least ? `${t(i18Key.AMT_VALIDATION)} ${least}` : undefined;
}

/** The same where only whole rupees are taken. */
export const wholeAmountFault = (amount: string, least?: number | null) =>
  amountFault(amount, least) ?? (Number.isInteger(Number(amount)) ? undefined : t(i18Key.ENTER_VALID_AMT));

/** What keeps a purchase from being paid. */
export function paymentFault({ mode, exchangeId, bankId, mandateId, paymentDetail, upiHandle }: Payment) {
  if (!bankId) return t(i18Key.SELECT_BANK_PLACEHOLDER);
  if (mode === i18Key.MANDATE && !mandateId) return t(i18Key.SELECT_MANDATE_FIRST);
  if (needsPaymentDetail(mode, exchangeId) && !paymentDetail.trim()) return t(i18Key.ENTER_PAYMENT_DETAIL);
  return needsUpiHandle(mode, exchangeId) && !upiHandle.trim() ? t(i18Key.ENTER_UPI_DETAIL) : undefined;
}
