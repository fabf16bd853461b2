import dayjs, { type Dayjs } from 'dayjs';
import type { Id } from '../../../core/api/endpoint';
import { EXCHANGE_IDS } from '../../../core/utils/status';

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

type Step = readonly [count: number, unit: 'day' | 'week' | 'month' | 'year'];

type Rule = {
  /** How far each instalment moves the end. */
  step?: Step;
  /** How instalments are counted up to the end of the mandate, where it is another step. */
  mandateStep?: Step;
  /** The client can choose the end himself. */
  picksEnd?: true;
  /** The back end wants the end with a time of day. */
  withTime?: true;
  /** The number that stands for a SIP without an end, else 0. */
  endless?: number;
};

const DAY: Step = [1, 'day'];
const WEEK: Step = [1, 'week'];
const MONTH: Step = [1, 'month'];
const YEAR: Step = [1, 'year'];

/** By the back end's names, with its own spelling. */
const RULES: Partial<Record<string, Rule>> = {
  DAILY: { mandateStep: DAY, picksEnd: true },
  WEEKLY: { step: WEEK, withTime: true },
  'ONCE IN A WEEK': { step: WEEK },
  FORTNIGHTLY: { step: [2, 'week'], withTime: true },
  'Twice a Month': { step: MONTH },
  MONTHLY: { step: MONTH, endless: 360 },
  'BUSSINESS DAY': { step: MONTH, mandateStep: DAY },
  QUARTERLY: { step: [3, 'month'], endless: 360 },
  'SEMI ANNUALLY': { step: YEAR, withTime: true },
  ANNUAL: { step: YEAR, withTime: true },
  ANNUALLY: { step: YEAR, withTime: true, picksEnd: true },
};
const OTHER: Rule = { picksEnd: true, withTime: true };
const ruleOf = (frequency: string) => RULES[frequency] ?? OTHER;

export const isDaily = (frequency: string) => frequency === 'DAILY';
/** These begin on any day, whatever day of the month is chosen. */
export const beginsAnyDay = (frequency: string) => isDaily(frequency) || frequency === 'WEEKLY';

/**
 * A plan with one thing changed. What moves the end takes the place of one that the client chose before; where nothing but he
 * can tell the end, it stays as long as it comes after the start.
 */
export function changed(plan: Plan, part: Partial<Plan>): Plan {
  const { frequency, start, isEndless, end } = { ...plan, ...part };
  const isHis = ruleOf(frequency) === OTHER && frequency === plan.frequency && !isEndless;
  const isAfterStart = !(start && end && end < start);
  return { ...plan, end: isHis && isAfterStart ? plan.end : undefined, ...part };
}

/** A daily SIP ends after so many days unless the client chooses another end. */
const DAILY_RUN = 16;
/** Years after which a SIP without an end does end. */
const ENDLESS = 30;

const after = (first: Dayjs, [count, unit]: Step, steps: number) => first.add(count * steps, unit);

function ownEnd({ frequency, end, instalments }: Plan, first: Dayjs | undefined) {
  if (end) return dayjs(end);
  if (!first) return undefined;
  if (isDaily(frequency)) return first.add(DAILY_RUN, 'day');
  const { step } = ruleOf(frequency);
  return step && Number(instalments) > 0 ? after(first, step, Number(instalments)) : undefined;
}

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

/** How long a SIP runs. On NSE no longer than the mandate that pays it. */
export function termOf(plan: Plan, exchangeId: Id | null | undefined, mandateEnd: string | null | undefined): Term {
  const { frequency, isEndless } = plan;
  const rule = ruleOf(frequency);
  const first = plan.start && dayjs(plan.start).startOf('day');
  if (!isEndless) {
    const instalments = isDaily(frequency) ? '' : plan.instalments;
    return { first, instalments, end: ownEnd(plan, first), isCapped: false, canPickEnd: rule.picksEnd === true };
  }

  const last = dayjs(mandateEnd ?? null).startOf('day');
  const isCapped = Number(exchangeId) === EXCHANGE_IDS.NSE && frequency !== '' && first?.add(ENDLESS, 'year').isAfter(last) === true;
  if (!isCapped) return { first, instalments: '', isCapped, canPickEnd: false };

  const step = rule.mandateStep ?? rule.step;
  if (!step) return { first, instalments: '', end: last, isCapped, canPickEnd: false };
  const [count, unit] = step;
  const instalments = Math.max(0, Math.floor(last.diff(first, unit) / count));
  return { first, instalments: String(instalments), end: after(first!, step, instalments), isCapped, canPickEnd: false };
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
    EndDate: isCapped ? dayjs(`${end?.format('YYYY-MM-DD')}T15:13:14+05:30`).toISOString() : last + (withTime ? ' T00:00:00+05:30' : ''),
    NumOfInstallment: isEndless && !isCapped ? endless : Number(instalments),
  };
}
