import type { Id } from '../../../core/api/endpoint';
import { floatSafeModulus } from '../../../core/utils/numbers';
import { shortSchemeName } from '../../../core/utils/schemeName';
import { numberText } from '../../../core/utils/typedNumbers';
import { i18Key, i18n } from '../../../i18n';
import { amountFault } from '../../mf_orders/faults';
import { needsUpiHandle, type PaymentMode } from '../../mf_orders/paymentModes';
import type { Line } from './lines';

/** What the client has filled in. */
export type Checkout = {
  lines: readonly Line[];
  isSip: boolean;
  /** The first instalment of a SIP is paid with the order. */
  isFirstInstallment: boolean;
  portfolioId?: Id;
  accountId?: Id;
  exchangeId?: number | null;
  /** Absent when nothing is paid now. */
  mode?: PaymentMode;
  /** The mandate's, when nothing else pays, or the client's choice. */
  bankId?: Id;
  mandateId?: Id;
  paymentDetail: string;
  upiHandle: string;
  rationale: string;
};

const { t } = i18n;

/** The first thing that keeps an order from being placed, in the client's words. */
export function orderFault(order: Checkout): string | undefined {
  const { lines, isSip, mode } = order;
  if (!order.portfolioId) return t(i18Key.SELECT_PORTFOLIO);
  if (!order.accountId) return t(i18Key.SELECT_UCC_NO);
  const fault = firstFault(lines, line => lineFault(line, isSip));
  if (fault) return fault;
  // The instalments of a SIP come from the bank that its mandate names.
  if (mode && !order.bankId) return t(i18Key.SELECT_BANK_PLACEHOLDER);
  if ((isSip || mode === i18Key.MANDATE) && !order.mandateId) return t(i18Key.SELECT_MANDATE_FIRST);
  if (mode && needsUpiHandle(mode, order.exchangeId) && !order.upiHandle.trim()) return t(i18Key.ENTER_UPI_DETAIL);
  return firstFault(lines, ({ amount, multiplier }) =>
    isSip && multiplier > 0 && floatSafeModulus(Number(amount), multiplier) !== 0 ? t(i18Key.MULTIPLIER_MSG) : undefined,
  );
}

function firstFault(lines: readonly Line[], faultOf: (line: Line) => string | undefined) {
  for (const line of lines) {
    const fault = faultOf(line);
    if (fault) return `${fault} ${t(i18Key.FOR)} ${shortSchemeName(line.item.ProductName)}`;
  }
  return undefined;
}

const lineFault = ({ amount, minimum, sipDay }: Line, isSip: boolean) =>
  amountFault(numberText(amount), minimum) ?? (isSip && !sipDay ? t(i18Key.PLEASE_SELECT_SIP_DAY) : undefined);
