import { i18Key, i18n } from '../../i18n';
import { COLORS } from '../../theme/colors';
import { IMAGES } from '../../theme/images';
import type { Id } from '../api/endpoint';
import { removeWhiteSpaces } from './texts';

export const EXCHANGE_IDS = { BSE: 1, NSE: 2, MFU: 3 } as const;
type Exchange = keyof typeof EXCHANGE_IDS;

/** The short name of an exchange, whose id may come as a text. */
export const exchangeById = (id: Id | null | undefined) =>
  (Object.keys(EXCHANGE_IDS) as Exchange[]).find(name => EXCHANGE_IDS[name] === Number(id));

/** Looks up by its id what a table has for an exchange. The table names them all. */
export const byExchange =
  <Value>(table: Record<Exchange, Value>) =>
  (id: Id | null | undefined): Value | undefined => {
    const exchange = exchangeById(id);
    return exchange && table[exchange];
  };

const EXCHANGE_ICONS = { BSE: IMAGES.BSE_ICON, NSE: IMAGES.NSE_ICON, MFU: IMAGES.MFU_ICON };
export const exchangeIcon = byExchange(EXCHANGE_ICONS);
/** By the name, where a list has no id. */
export const iconOfExchange = (name: string | null | undefined): number | undefined => EXCHANGE_ICONS[name as Exchange];

/** The exchanges' texts for the state of an order. */
export const ORDER_STATUS = {
  pending: 'Pending',
  pending_for_authorization: 'Pending for Authorization',
  pending_authorization: 'Pending Authorization',
  authorized: 'Authorized',
  pending_RTA_submission: 'Pending RTA Submission',
  submitted_to_RTA: 'Submitted to RTA',
  processed_by_RTA: 'Processed by RTA',
  rejected_reversal: 'Rejected/Reversal',
  rejected_by_RTA_with_reason: 'Rejected by RTA with Reason',
} as const;

const ORDER_STATUS_WORDS = {
  pending: i18Key.PENDING,
  pending_for_authorization: i18Key.PENDING,
  pending_authorization: i18Key.PENDING,
  authorized: i18Key.INPROCESS,
  pending_RTA_submission: i18Key.INPROCESS,
  submitted_to_RTA: i18Key.INPROCESS,
  processed_by_RTA: i18Key.SUCCESSFULL,
  rejected_reversal: i18Key.FAILED,
  rejected_by_RTA_with_reason: i18Key.FAILED,
} satisfies Record<keyof typeof ORDER_STATUS, string>;

/** The `PaymentStatus` of an order. */
export const PAYMENT_STATUS_CODE = { failed: 0, success: 1, pending: 2 } as const;
/** How the exchange's payment page ended. */
export const WEB_PAYMENT_STATUS = { FAILURE: 'FAILURE', SUCCESS: 'SUCCESS', PENDING: 'PENDING' } as const;
export const PAYMENT_MODE = { NEFT_RTGS_IMPS: 1, net_banking: 2, upi: 3, mandate: 4, cheque: 4, demand_draft: 5 } as const;

/** A list of texts that follow the language: each is looked up when it is read. */
const translated = (keys: readonly string[]): readonly string[] =>
  Object.defineProperties(
    Array<string>(keys.length),
    Object.fromEntries(keys.map((key, index) => [index, { get: () => i18n.t(key), enumerable: true }])),
  );

/** The payment modes for which the client chooses a bank account. */
export const requiredOptionsForBankListShow = translated([
  i18Key.NET_BANKING,
  i18Key.UPI,
  i18Key.NEFT_RTGS,
  i18Key.ONLY_NEFT,
  i18Key.ONLY_RTGS,
]);

/** The word for an exchange's status text, however it is spaced or capitalised. */
export function getOrderStatus(status: string | null | undefined) {
  const found = (Object.keys(ORDER_STATUS) as (keyof typeof ORDER_STATUS)[]).find(
    name => removeWhiteSpaces(ORDER_STATUS[name]) === removeWhiteSpaces(status),
  );
  return i18n.t(found ? ORDER_STATUS_WORDS[found] : i18Key.INPROCESS);
}

const ORDER_TYPES = new Map<string | null | undefined, string>([
  ['purchase', i18Key.BUY_ORDER],
  ['redeem', i18Key.SELL_ORDER],
  ['switch', i18Key.SWITH_ORDER],
  ['sip', i18Key.SIP_ORDER],
  ['stp', i18Key.STP_ORDER],
  ['swp', i18Key.SWP_ORDER],
]);

/** The name of an order type given in lower case. Fixed deposits know only "Buy", capitalised. */
export function getOrderTypeName(type: string | null | undefined, productType?: string) {
  if (productType === 'Fixed Deposit') return type === 'Buy' ? i18n.t(i18Key.BUY_ORDER) : undefined;
  return i18n.t(ORDER_TYPES.get(type));
}

export function getOrderPaymentCodeToWord(code: unknown) {
  if (code === PAYMENT_STATUS_CODE.failed) return i18n.t(i18Key.FAILED);
  if (code === PAYMENT_STATUS_CODE.success) return i18n.t(i18Key.SUCCESSFULL);
  return i18n.t(i18Key.PENDING);
}

export function getOrderPaymentWordToCode(word: string) {
  if (word === i18n.t(i18Key.FAILED)) return PAYMENT_STATUS_CODE.failed;
  if (word === i18n.t(i18Key.SUCCESSFULL)) return PAYMENT_STATUS_CODE.success;
  return PAYMENT_STATUS_CODE.pending;
}

export type OrderPayment = {
  Exchange?: number | string | null;
  Type?: string | null;
  OrderType?: string | null;
  FirstOrderStatus?: number | string | null;
  PaymentStatus?: number | null;
};

/** Only a purchase on NSE and a SIP whose first instalment went out with the order have a payment of their own. */
function hasPayment({ Exchange, Type, OrderType, FirstOrderStatus }: OrderPayment) {
  const type = (Type || OrderType)?.toLowerCase();
  return (Number(Exchange) === EXCHANGE_IDS.NSE && type === 'purchase') || (type === 'sip' && Number(FirstOrderStatus) === 1);
}

export const getNewPaymentStatusWord = (order: OrderPayment, always = false) =>
  always || hasPayment(order) ? getOrderPaymentCodeToWord(order.PaymentStatus) : undefined;

export const getNewPaymentStatusCode = (order: OrderPayment) => (hasPayment(order) ? order.PaymentStatus : undefined);

const byOutcome =
  <T>(failed: T, successful: T, otherwise: T) =>
  (word: string | undefined) => {
    if (word === i18n.t(i18Key.FAILED)) return failed;
    return word === i18n.t(i18Key.SUCCESSFULL) ? successful : otherwise;
  };

export const getOrderStatusColor = byOutcome<string>(COLORS.RED_COLOR, COLORS.GREEN, '#ECC931');
export const paymentStatusColor = byOutcome('#F44336', '#199B16', '#EBA412');
export const paymentStatusIcon = byOutcome(IMAGES.FAIL_ICON, IMAGES.SUCCESS_CHECK_ICON, IMAGES.PENDING_ICON);

/** The `PaymentModeId` of an order for a payment mode as it is shown. */
export function getPaymentCode(mode: string | undefined) {
  const is = (...keys: string[]) => keys.some(key => i18n.t(key) === mode);
  if (is(i18Key.NEFT_RTGS, i18Key.ONLY_NEFT)) return 1;
  if (is(i18Key.UPI)) return 3;
  if (is(i18Key.MANDATE)) return 4;
  if (is(i18Key.ONLY_RTGS)) return 5;
  return 2;
}
