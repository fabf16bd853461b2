import type { Id } from '../../core/api/endpoint';
import { EXCHANGE_IDS } from '../../core/utils/status';
import { i18Key } from '../../i18n';

const NAMES = new Map<number, string>([
  [EXCHANGE_IDS.BSE, i18Key.BSE_STAR_MF],
  [EXCHANGE_IDS.NSE, i18Key.NSEMF],
]);

/** The key of an exchange's name. */
export const exchangeName = (exchangeId: Id | null | undefined) => NAMES.get(Number(exchangeId)) ?? i18Key.MF_Utility;
