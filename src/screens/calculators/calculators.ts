/*
 * Describes each calculator as data, with its boxes, first values, formula and chart, and runs any
 * of them through one function. `calculate` reads the texts as numbers, adds the choices and hands
 * both to the calculator's formula. If all its boxes are filled, it runs the same formula again
 * for each period of the chart. A new calculator therefore needs an entry in the table and a
 * formula, but no change to that function.
 */
import { joined } from '../../core/utils/texts';
import { i18Key } from '../../i18n';
import { IMAGES } from '../../theme/images';
import { months, MOST, numberIn, percent, rupees, years, type Input, type InputName } from './inputs';
import { monthsAround, yearsAround } from './periods';
import {
  fixedDeposit,
  goal,
  isGiven,
  loan,
  mutualFund,
  transferPlan,
  withdrawalPlan,
  withoutAmount,
  type Choices,
  type Given,
  type Results,
} from './results';

/** What the boxes hold. */
export type Texts = Record<InputName, string>;

export type Calculator = {
  title: string;
  image: number;
  /**
   * Depends on the choices because a box may change with them: a monthly amount ends at 10,00,000,
   * a lumpsum at `MOST`.
   */
  inputs: (choices: Choices) => readonly Input[];
  /** What its boxes hold at first, where that differs from `START`. */
  start: Partial<Texts>;
  /** A choice between a SIP and a lumpsum, and whether each begins with the first values. */
  modes?: { restart: boolean };
  hasPayouts?: boolean;
  /**
   * Runs once for the rows and once more for each charted period, so it must depend on `given`
   * alone.
   */
  results: (given: Given) => Results;
  chart?: { kind: 'bars' | 'areas'; periods: (chosen: number) => number[]; unit: 'Year' | 'Month' };
};

/**
 * Holds a text for every input name, also those a calculator has no box for, so that `Given` is
 * complete. The rate of 0 would count as missing, so each calculator with a `rate` box brings its
 * own.
 */
export const START: Texts = { amount: '500000', withdrawal: '10000', rate: '0', liquid: '6', equity: '11', period: '5' };

const byYears = { kind: 'bars', periods: yearsAround, unit: 'Year' } as const;
/**
 * `as const` keeps the name as the literal 'rate'; as a plain string it would not fit `Input`.
 */
const returnRate = percent('rate' as const, i18Key.EXPECTED_RETURN_RATE);

const table = {
  mf: {
    title: i18Key.MF_CALCULATOR,
    image: IMAGES.MF_CALCULATOR,
    inputs: ({ isSip }) => [
      isSip
        ? rupees('amount', i18Key.MONTHLY_INVESTMENT, { min: 1000, max: 10_00_000, step: 1000 })
        : rupees('amount', i18Key.LUMPSUM_INVESTMENT, { min: 1000, max: MOST, step: 1000 }),
      returnRate,
      years(),
    ],
    start: { amount: '1000', rate: '12', period: '1.5' },
    modes: { restart: true },
    results: mutualFund,
    chart: byYears,
  },
  goal: {
    title: i18Key.GOAL_CALCULATOR,
    image: IMAGES.GOAL_CALCULATOR,
    inputs: () => [rupees('amount', i18Key.GOAL_AMOUNT, { min: 1_00_000, max: MOST, step: 1_00_000 }), returnRate, years()],
    start: { amount: '150000', rate: '8.5', period: '11.5' },
    modes: { restart: false },
    results: goal,
    chart: byYears,
  },
  fd: {
    title: i18Key.FD_CALCULATOR,
    image: IMAGES.FD_CALCULATOR,
    inputs: () => [rupees('amount', i18Key.TOTAL_INVESTMENT, { min: 1000, max: MOST, step: 10_000 }), returnRate, years()],
    start: { rate: '7.1' },
    hasPayouts: true,
    results: fixedDeposit,
    chart: { ...byYears, kind: 'areas' },
  },
  swp: {
    title: i18Key.SWP_CALCULATOR,
    image: IMAGES.SWP_CALCULATOR,
    inputs: () => [
      rupees('amount', i18Key.TOTAL_INVESTMENT, { min: 10_000, max: MOST, step: 10_000 }),
      rupees('withdrawal', i18Key.WITHDRAWAL_PER_MONTH, { min: 100, max: MOST, step: 10_000 }),
      returnRate,
      years(),
    ],
    start: { rate: '8' },
    results: withdrawalPlan,
  },
  stp: {
    title: i18Key.STP_CALCULATOR,
    image: IMAGES.STP_CALCULATOR,
    // The period is in months here, so the 5 from `START` means five months, and the chart counts
    // in months too.
    inputs: () => [
      rupees('amount', i18Key.TOTAL_INVESTMENT, { min: 1000, max: MOST, step: 10_000 }),
      percent('liquid', i18Key.EXP_GROWTH_LIQUID_FUND),
      percent('equity', i18Key.EXP_GROWTH_EQUITY_FUND),
      months(),
    ],
    start: {},
    results: transferPlan,
    chart: { kind: 'bars', periods: monthsAround, unit: 'Month' },
  },
  emi: {
    title: i18Key.EMI_CALCULATOR,
    image: IMAGES.EMI_CALCULATOR,
    inputs: () => [
      rupees('amount', i18Key.LOAN_AMOUNT, { min: 1000, max: MOST, step: 10_000 }),
      percent('rate', i18Key.RATE_OF_INTEREST_ANNUM),
      years(i18Key.LOAN_TENURE),
    ],
    start: { amount: '5000000', rate: '6' },
    results: loan,
    chart: byYears,
  },
} satisfies Record<string, Calculator>;

/**
 * `satisfies` checks the entries but keeps their keys, from which this type is made. `CALCULATORS`
 * then widens them, so that optional fields such as `chart` can be read on each one.
 */
export type CalculatorName = keyof typeof table;
export const CALCULATORS: Record<CalculatorName, Calculator> = table;

/** The rows and the chart's points for what the boxes hold. While one of them is empty all amounts are 0, and nothing is charted. */
export function calculate({ inputs, results, chart }: Calculator, texts: Texts, choices: Choices) {
  const numbers = Object.entries(texts).map(([name, text]) => [name, numberIn(text)]);
  const given: Given = { ...Object.fromEntries(numbers), ...choices };
  // Runs even when a box is empty, because the titles of the rows are still needed.
  const { rows } = results(given);
  // Only the calculator's own boxes count. An empty rate would otherwise give NaN for a loan, from
  // 0 / 0.
  if (!inputs(choices).every(({ name }) => isGiven(given[name]))) return { rows: rows.map(withoutAmount), points: [] };

  // Only the period changes from point to point. For 1.5 years the chart gets 1, 1.5, 2, 3 and 5.
  const pointOf = (period: number) => ({ label: joined([period, chart?.unit]), parts: results({ ...given, period }).parts ?? [] });
  return { rows, points: chart?.periods(given.period).map(pointOf) ?? [] };
}
