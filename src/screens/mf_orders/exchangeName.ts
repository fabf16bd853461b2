import type { Id } from '../../core/api/endpoint';
import { byExchange } from '../../core/utils/status';
import { i18Key } from '../../i18n';

const nameOf = byExchange<string>({ BSE: i18Key.BSE_STAR_MF, NSE: i18Key.NSEMF, MFU: i18Key.MF_Utility });

/** The key of an exchange's name. */
export const exchangeName = (exchangeId: Id | null | undefined) => nameOf(exchangeId) ?? i18Key.MF_Utility;
