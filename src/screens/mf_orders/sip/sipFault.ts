import type { Id } from '../../../core/api/endpoint';
import type { SipFrequencyRow } from '../../../core/api/families/products';
import { floatSafeModulus } from '../../../core/utils/numbers';
import { i18Key, i18n } from '../../../i18n';
import { wholeAmountFault } from '../faults';
import { beginsAnyDay, isDaily } from './frequencyRules';
import { soonestDay } from './notice';
import type { Term } from './term';

export type SipForm = {
  /** What the scheme allows for the chosen frequency. */
  frequency?: SipFrequencyRow;
  /** Rupees, as digits. */
  amount: string;
  sipDay?: string;
  isEndless: boolean;
  term: Term;
  mandateId?: Id;
  /** The first instalment is paid with the order. */
  needsBank: boolean;
  bankId?: Id;
};

const { t } = i18n;

/** The first thing that keeps a SIP from being placed, in the client's words. */
export function sipFault({ frequency, amount, sipDay, isEndless, term, mandateId, needsBank, bankId }: SipForm): string | undefined {
  if (!frequency) return t(i18Key.SELECT_FREQUENCY);
  const name = frequency.SIP_FREQUENCY;
  const fault = wholeAmountFault(amount, frequency.SIP_MINIMUM_INSTALLMENT_AMOUNT);
  if (fault) return fault;
  if (!isDaily(name) && !sipDay) return t(i18Key.PLEASE_SELECT_SIP_DAY);
  // A form can lie open for days, and what was chosen in time is late then.
  if (!term.first || term.first.isBefore(soonestDay())) return `${t(i18Key.SIP_START_DATE)}: ${t(i18Key.SELECT_DATE)}`;
  if (!beginsAnyDay(name) && term.first.date() !== Number(sipDay)) return t(i18Key.START_DATE_VALIDATION);
  // Until it is cancelled it runs as long as its mandate, if that pays a single instalment.
  const isCounted = !isDaily(name) && (!isEndless || term.instalments === '0');
  const miscount = isCounted ? instalmentsFault(term.instalments, frequency) : undefined;
  if (miscount) return miscount;
  if (!isEndless && !term.end) return t(i18Key.SELECT_END_DATE);
  if (needsBank && !bankId) return t(i18Key.SELECT_BANK_PLACEHOLDER);
  if (!mandateId) return t(i18Key.SELECT_MANDATE_FIRST);
  const multiplier = frequency.SIP_MULTIPLIER_AMOUNT;
  return multiplier && floatSafeModulus(Number(amount), multiplier) !== 0 ? t(i18Key.MULTIPLIER_MSG) : undefined;
}

function instalmentsFault(instalments: string, frequency: SipFrequencyRow) {
  const least = frequency.SIP_MINIMUM_INSTALLMENT_NUMBERS ?? 1;
  const most = frequency.SIP_MAXIMUM_INSTALLMENT_NUMBERS; // 0 for none, as with other limits
  if (instalments === '') return t(i18Key.NO_OF_INSTALMENT_VAL);
  if (Number(instalments) >= least && (!most || Number(instalments) <= most)) return undefined;
  return t(i18Key.MIN_INSTALLMENT) + least + (most ? t(i18Key.MAX_INSTALLMENT) + most : '');
}
