import { i18Key, i18n } from '../../../i18n';

const { t } = i18n;

/** Says that an exchange has taken a mandate. */
export const takenText = (exchange: string) => `${t(i18Key.MANDATE_SUCCESS)} ${exchange} ${t(i18Key.EXCHANGE)}!`;
