import type { Dayjs } from 'dayjs';

export type Step = readonly [count: number, unit: 'day' | 'week' | 'month' | 'year'];

type Rule = {
  /** How far each instalment moves the end. Without it nothing but the client can tell the end. */
  step?: Step;
  /** How instalments are counted up to the end of the mandate, where it is another step. */
  mandateStep?: Step;
  /** The client can choose the end himself. */
  picksEnd?: true;
  /** The back end wants the end with a time of day. */
  withTime?: true;
  /** The number of instalments that stands for a SIP without an end, else 0. */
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
  'SEMI ANNUALLY': { step: [6, 'month'], withTime: true },
  ANNUAL: { step: YEAR, withTime: true },
  ANNUALLY: { step: YEAR, withTime: true, picksEnd: true },
};
const UNKNOWN: Rule = { picksEnd: true, withTime: true };

export const isKnown = (frequency: string) => frequency in RULES;
export const ruleOf = (frequency: string) => RULES[frequency] ?? UNKNOWN;

export const isDaily = (frequency: string) => frequency === 'DAILY';
/** These begin on any day, whatever day of the month is chosen. */
export const beginsAnyDay = (frequency: string) => isDaily(frequency) || frequency === 'WEEKLY';

export const after = (first: Dayjs, [count, unit]: Step, steps: number) => first.add(count * steps, unit);
