import type { Id } from '../../core/api/endpoint';
import { EXCHANGE_IDS } from '../../core/utils/status';
import { i18Key } from '../../i18n';

const { NET_BANKING, UPI, MANDATE, NEFT_RTGS, ONLY_NEFT, ONLY_RTGS } = i18Key;
/** A payment mode is known by the key of its name. */
export type PaymentMode = typeof NET_BANKING | typeof UPI | typeof MANDATE | typeof NEFT_RTGS | typeof ONLY_NEFT | typeof ONLY_RTGS;

const EVERYWHERE: PaymentMode[] = [NET_BANKING, UPI, MANDATE];
const BY_TRANSFER: readonly PaymentMode[] = [NEFT_RTGS, ONLY_NEFT, ONLY_RTGS];

type Exchange = Id | null | undefined;
const isOn = (exchangeId: Exchange, ...exchanges: number[]) => exchanges.includes(Number(exchangeId));
const { BSE, NSE, MFU } = EXCHANGE_IDS;

/** How an order can be paid on an exchange. An instalment can't be transferred by hand. */
export function paymentModes(exchangeId: Exchange, isSip = false): readonly PaymentMode[] {
  if (isSip) return EVERYWHERE;
  return [...EVERYWHERE, ...(isOn(exchangeId, MFU) ? [ONLY_NEFT, ONLY_RTGS] : [NEFT_RTGS])];
}

/** The client says which transfer pays the order. On NSE the exchange's own page asks. */
export const needsPaymentDetail = (mode: PaymentMode, exchangeId: Exchange) => BY_TRANSFER.includes(mode) && isOn(exchangeId, BSE, MFU);
export const needsUpiHandle = (mode: PaymentMode, exchangeId: Exchange) => mode === UPI && isOn(exchangeId, BSE, MFU);

/** Whether a placed order goes on to the exchange's payment page, if there is one. `mode` is absent when nothing is paid now. */
export const isPaidOnline = (mode: PaymentMode | undefined, exchangeId: Exchange) =>
  isOn(exchangeId, MFU) || (isOn(exchangeId, NSE) && (mode === UPI || mode === NET_BANKING));
