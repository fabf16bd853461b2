import dayjs, { type Dayjs } from 'dayjs';
import type { Id } from '../../../core/api/endpoint';
import { readDay } from '../../../core/utils/days';
import { EXCHANGE_IDS } from '../../../core/utils/status';
import { after, isDaily, isKnown, ruleOf } from './frequencyRules';

/** When a SIP begins and how long it runs, as the client filled it in. */
export type Plan = {
  /** The back end's name for it. */
  frequency: string;
  start?: Date;
  /** How many, as typed. */
  instalments: string;
  /** An end of his own choice. */
  end?: Date;
  /** It runs until he cancels it. */
  isEndless: boolean;
};

/** What comes of a plan. */
export type Term = {
  first?: Dayjs;
  /** How many, as the client reads it. */
  instalments: string;
  /** Absent as long as it is not known, and when there is none. */
  end?: Dayjs;
  /** It can't run without an end: the mandate ends before. */
  isCapped: boolean;
  canPickEnd: boolean;
};

/** A daily SIP ends after so many days unless the client chooses another end. */
const DAILY_RUN = 16;
/** Years after which a SIP without an end does end. */
const ENDLESS = 30;

/**
 * A plan with one thing changed. What moves the end takes the place of one that the client chose before; where nothing but he
 * can tell the end, it stays as long as it comes after the start.
 */
export function changed(plan: Plan, part: Partial<Plan>): Plan {
  const { frequency, start, isEndless, end } = { ...plan, ...part };
  const onlyHeCanTell = !isKnown(frequency) && frequency === plan.frequency && !isEndless;
  const isAfterStart = !(start && end && end < start);
  return { ...plan, end: onlyHeCanTell && isAfterStart ? plan.end : undefined, ...part };
}

/** How long a SIP runs. On NSE no longer than the mandate that pays it. */
export function termOf(plan: Plan, exchangeId: Id | null | undefined, mandateEnd: string | null | undefined): Term {
  const { frequency, isEndless, instalments } = plan;
  const first = plan.start && dayjs(plan.start).startOf('day');
  if (!isEndless) {
    const canPickEnd = ruleOf(frequency).picksEnd === true;
    return { first, instalments: isDaily(frequency) ? '' : instalments, end: endOf(plan, first), isCapped: false, canPickEnd };
  }
  const last = readDay(mandateEnd)?.startOf('day');
  const isOnNse = Number(exchangeId) === EXCHANGE_IDS.NSE && frequency !== '';
  if (isOnNse && last && first?.add(ENDLESS, 'year').isAfter(last)) return cappedTerm(frequency, first, last);
  return { first, instalments: '', isCapped: false, canPickEnd: false };
}

function endOf({ frequency, end, instalments }: Plan, first: Dayjs | undefined) {
  if (end) return dayjs(end);
  if (!first) return undefined;
  if (isDaily(frequency)) return first.add(DAILY_RUN, 'day');
  const { step } = ruleOf(frequency);
  return step && Number(instalments) > 0 ? after(first, step, Number(instalments)) : undefined;
}

/** As many instalments as there are before the mandate's last day. */
function cappedTerm(frequency: string, first: Dayjs, last: Dayjs): Term {
  const capped = { first, isCapped: true, canPickEnd: false };
  const { step, mandateStep = step } = ruleOf(frequency);
  if (!mandateStep) return { ...capped, instalments: '', end: last };
  const [count, unit] = mandateStep;
  const instalments = Math.max(0, Math.floor(last.diff(first, unit) / count));
  return { ...capped, instalments: String(instalments), end: after(first, mandateStep, instalments) };
}

const DATE = 'MM-DD-YYYY';

/** A term as it travels. */
export function termFields({ frequency, isEndless }: Plan, { first, instalments, end, isCapped }: Term) {
  const { withTime, endless = 0 } = ruleOf(frequency);
  const last = (end ?? first?.add(ENDLESS, 'year'))?.format(DATE) ?? '';
  return {
    FrequencyType: frequency,
    StartDate: first?.format(DATE) ?? '',
    // The end of a mandate goes as a moment of that day in India.
    EndDate:
      isCapped && end ? dayjs(`${end.format('YYYY-MM-DD')}T15:13:14+05:30`).toISOString() : last + (withTime ? ' T00:00:00+05:30' : ''),
    NumOfInstallment: isEndless && !isCapped ? endless : Number(instalments),
  };
}
