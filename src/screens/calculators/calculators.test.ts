/*
 * Checks the calculators from the texts in their boxes to the rounded amounts and chart points,
 * and then the helpers on that path: periods around a chosen one, edits of a box, slider values
 * and axis labels. Most calculator cases go through `opened`, which starts from the first values
 * of a calculator and changes only what a case names. Expected amounts are compared by position,
 * so the order of rows and parts is tested too.
 */
import { describe, expect, test } from 'vitest';
import { calculate, CALCULATORS, START, type CalculatorName, type Texts } from './calculators';
import { chartLabel } from './chartLabel';
import { edited, months, percent, years } from './inputs';
import { monthsAround, yearsAround } from './periods';
import { sipTowards, type Choices, type Figure } from './results';
import { shareOf, stepsFrom, valueAt } from './sliderValues';

const amounts = (figures: readonly Figure[]) => figures.map(({ amount }) => amount);
/**
 * Later spreads win: the common first values, then the calculator's own, then those of the case.
 * Without choices it is a SIP with interest paid and compounded once a year.
 */
const opened = (name: CalculatorName, texts: Partial<Texts> = {}, choices: Partial<Choices> = {}) => {
  const calculator = CALCULATORS[name];
  const { rows, points } = calculate(
    calculator,
    { ...START, ...calculator.start, ...texts },
    { isSip: true, payout: '1', compounding: '1', ...choices },
  );
  return { rows: amounts(rows), parts: points.map(({ parts }) => amounts(parts)), labels: points.map(({ label }) => label) };
};

// Each case names a calculator, changed texts, changed choices and the rows from top to bottom.
// Some sums look uneven because rounding comes late or early: the goal's 88,310 is not 640 * 138
// months, as the SIP is rounded only for its own row. Monthly interest of a deposit goes the other
// way: 1,77,500 / 12 is rounded to 14,792 first, and 12 of these make 1,77,504.
describe('the amounts below the inputs', () => {
  const lumpsum = { isSip: false };
  test.each([
    ['mf', {}, {}, [18_000, 1811, 19_811]],
    ['mf', {}, lumpsum, [1000, 185, 1185]],
    ['mf', { amount: '500' }, lumpsum, [500, 93, 593]],
    ['goal', {}, {}, [1_50_000, 88_310, 640, 61_690]],
    ['goal', {}, lumpsum, [1_50_000, 58_702, 91_298]],
    ['goal', { amount: '100000000', rate: '0.01', period: '50' }, {}, [10_00_00_000, 9_97_49_794, 1_66_250, 2_50_206]],
    ['fd', {}, {}, [5_00_000, 35_500, 1_77_500, 5_35_500]],
    ['fd', {}, { payout: '2' }, [5_00_000, 17_750, 1_77_500, 5_17_750]],
    ['fd', {}, { payout: '4' }, [5_00_000, 8875, 1_77_500, 5_08_875]],
    ['fd', {}, { payout: '12' }, [5_00_000, 2958, 1_77_504, 5_02_958]],
    ['fd', {}, { payout: 'compound' }, [5_00_000, 2_04_559, 7_04_559]],
    ['fd', {}, { payout: 'compound', compounding: '12' }, [5_00_000, 2_12_345, 7_12_345]],
    // Half a year brings half of the yearly interest, also on the last day.
    ['fd', { period: '2.5' }, {}, [5_00_000, 35_500, 88_750, 5_17_750]],
    ['fd', { period: '0.5' }, {}, [5_00_000, 35_500, 17_750, 5_17_750]],
    ['swp', {}, {}, [5_00_000, 6_00_000, 5256]],
    ['swp', { amount: '100000', period: '1' }, {}, [1_00_000, 1_20_000, -17_030]],
    ['stp', {}, {}, [5_00_000, 1_00_000, 5075, 13_919, 5_18_995]],
    ['stp', { period: '1' }, {}, [5_00_000, 5_00_000, 0, 4583, 5_04_583]],
    ['emi', {}, {}, [96_664, 50_00_000, 7_99_840, 57_99_840]],
  ] satisfies [CalculatorName, Partial<Texts>, Partial<Choices>, number[]][])('%s %o %o', (name, texts, choices, rows) =>
    expect(opened(name, texts, choices).rows).toEqual(rows),
  );

  // Over 5.5 months there are six transfers of 5,00,000 / 6 = 83,333, and the last one earns for
  // half a month only. So the result must lie between those for 5 and 6 months.
  test('a transfer over half a month more moves all of the money, and no more', () => {
    const futureValue = (period: string) => opened('stp', { period }).rows[4];
    expect(opened('stp', { period: '5.5' }).rows[1]).toBe(83_333);
    expect(futureValue('5.5')).toBeGreaterThan(futureValue('5'));
    expect(futureValue('5.5')).toBeLessThan(futureValue('6'));
  });

  // Spoils one box at a time and leaves the others at their first values. An empty text is read as
  // 0 and "abc" as NaN, and neither is above 0. The set folds the rows into one value, since
  // calculators differ in their number of rows.
  test.each(Object.keys(CALCULATORS) as CalculatorName[])('%s: 0 without a chart while an input is missing', name => {
    const { inputs } = CALCULATORS[name];
    for (const { name: input } of inputs({ isSip: true, payout: '1', compounding: '1' })) {
      for (const text of ['', '0', 'abc', '-5']) {
        const { rows, parts } = opened(name, { [input]: text });
        expect([...new Set(rows)]).toEqual([0]);
        expect(parts).toEqual([]);
      }
    }
  });

  // The SIP is rounded before its growth is worked out. For 1005 at 1 % in a year it is 83, so 996
  // is paid in and 1001 comes out. For a cost of 5 it rounds to 0 although all inputs are given,
  // while a rate of 0 counts as missing.
  test.each([
    [7_99_840, 7, 5, [11_107, 1_33_401, 7_99_821]],
    [57_99_840, 7, 5, [80_542, 9_67_352, 57_99_872]],
    [5, 1, 1, [0, 0, 0]],
    [1005, 1, 1, [83, 5, 1001]],
    [7_99_840, 0, 5, [0, 0, 0]],
  ])('the SIP that earns %i at %i %% in %i years', (cost, rate, time, rows) => expect(amounts(sipTowards(cost, rate, time))).toEqual(rows));
});

test('the chart shows the same over shorter and longer periods, the upper part first', () => {
  expect(opened('mf')).toMatchObject({
    labels: ['1 Year', '1.5 Year', '2 Year', '3 Year', '5 Year'],
    parts: [
      [809, 12_000],
      [1811, 18_000],
      [3243, 24_000],
      [7508, 36_000],
      [22_486, 60_000],
    ],
  });
  // A goal reached by SIP has a single part, the monthly SIP, which falls as the period grows.
  expect(opened('goal').parts).toEqual([[2001], [792], [640], [598], [412]]);
  // The chart rounds the interest only once, so 5 years show 1,77,500 here and 1,77,504 in the
  // rows.
  expect(opened('fd', {}, { payout: '12' }).parts.map(([interest]) => interest)).toEqual([35_500, 1_06_500, 1_77_500, 3_55_000, 5_32_500]);
  expect(opened('stp')).toMatchObject({
    labels: ['1 Month', '3 Month', '5 Month', '10 Month', '15 Month'],
    parts: [
      [0, 4583],
      [2521, 9223],
      [5075, 13_919],
      [11_612, 25_914],
      [18_367, 38_283],
    ],
  });
  expect(opened('emi').parts.map(([interest]) => interest)).toEqual([1_63_986, 4_75_949, 7_99_840, 16_61_230, 25_94_711]);
});

// The expected lists run upwards. Periods may go beyond what a box accepts: 50 years, the most
// that can be typed, still bring 55 and 60.
describe('the periods around the chosen one', () => {
  test.each([
    [0.5, [0.5, 1, 3, 5, 10]],
    [1.5, [1, 1.5, 2, 3, 5]],
    [3.5, [1, 3, 3.5, 4, 5]],
    [5, [1, 3, 5, 10, 15]],
    [5.5, [3, 5, 5.5, 6, 10]],
    [10, [3, 5, 10, 15, 20]],
    [11.5, [5, 10, 11.5, 12, 15]],
    [47, [40, 45, 47, 50, 55]],
    [50, [40, 45, 50, 55, 60]],
  ])('%s years', (period, periods) => expect(yearsAround(period)).toEqual(periods));

  // Months differ from years in the extra period between two round ones: 7 brings 6, the month
  // after 5, and 47 brings 48.
  test.each([
    [7, [3, 5, 6, 7, 10]],
    [11.5, [5, 10, 11, 11.5, 15]],
    [13, [5, 10, 11, 13, 15]],
    [47, [40, 45, 47, 48, 50]],
    [48.5, [40, 45, 48, 48.5, 50]],
    [238, [230, 235, 236, 238, 240]],
    [240, [230, 235, 240, 245, 250]],
  ])('%s months', (period, periods) => expect(monthsAround(period)).toEqual(periods));

  // Halves are exact in binary, so the loop meets each half step up to 240 without drifting.
  test('are always five, the chosen one among them', () => {
    for (let period = 0.5; period <= 240; period += 0.5) {
      for (const periods of [monthsAround(period), yearsAround(period)]) {
        expect(new Set(periods).size).toBe(5);
        expect(periods).toContain(period);
      }
    }
  });
});

// Each case holds a box, its text before, the new text and what stays. A refused text leaves the
// old one, and one above the most becomes the most. "7." stays as typed, so that a decimal can
// follow. 500 stays although the least is 1000: an edit does not enforce the least.
test.each([
  [percent('rate', ''), '7.12', '7.125', '7.12'],
  [percent('rate', ''), '7', '7.', '7.'],
  [percent('rate', ''), '7', '75', '70'],
  [percent('rate', ''), '7', '', ''],
  [years(), '2', '2.3', '2'],
  [years(), '2.', '2.5', '2.5'],
  [years(), '6', '60', '50'],
  [months(), '30', '300', '240'],
  [CALCULATORS.mf.inputs({ isSip: true, payout: '1', compounding: '1' })[0], '200000', '2000000', '1000000'],
  [CALCULATORS.mf.inputs({ isSip: true, payout: '1', compounding: '1' })[0], '5', '500', '500'],
])('a box of %o that holds "%s" takes "%s" as "%s"', (input, before, text, after) => expect(edited(input, text, before)).toBe(after));

describe('the slider', () => {
  // The least amount, 1000, is no multiple of its step of 10,000, so the ends need their own place
  // beside the multiples.
  const rate = { min: 1, max: 70, step: 0.5 };
  const amount = { min: 1000, max: 10_00_00_000, step: 10_000 };

  test('finds back to each value that a finger can set', () => {
    for (const range of [rate, amount]) {
      for (let share = 0; share <= 1; share += 0.01) {
        const value = valueAt(share, range);
        expect(valueAt(shareOf(value, range), range)).toBe(value);
        expect([range.min, range.max, Math.round(value / range.step) * range.step]).toContain(value);
      }
    }
    // Repeated adding of 0.01 may miss 1, so the ends are checked here, together with shares
    // beyond them.
    expect([-1, 0, 1, 2].map(share => valueAt(share, amount))).toEqual([1000, 1000, 10_00_00_000, 10_00_00_000]);
    // An empty or unreadable box, or one below the least, puts the thumb at the start.
    expect([NaN, 0, -5, 500].map(value => shareOf(value, amount))).toEqual([0, 0, 0, 0]);
  });

  // A step leads to the next multiple, not a full step further: 7.25 goes to 7.5 or 7, and 1000 to
  // 10,000. The ends hold it back, so an infinite number of steps reaches the most.
  test.each([
    [7, 1, rate, 7.5],
    [7.25, 1, rate, 7.5],
    [7.25, -1, rate, 7],
    [1, -1, rate, 1],
    [1000, 1, amount, 10_000],
    [10_000, -1, amount, 1000],
    [5_00_000, 10, amount, 6_00_000],
    [NaN, 1, amount, 10_000],
    [5_00_000, Infinity, amount, 10_00_00_000],
  ])('from %s by %s steps', (value, steps, range, next) => expect(stepsFrom(value, steps, range)).toBe(next));
});

// The unit is chosen before rounding, so 99,500 reads 100 K and not 1 L.
test.each([
  [0, '₹0'],
  [999.5, '₹1000'],
  [1499, '₹1 K'],
  [99_500, '₹100 K'],
  [1_50_000, '₹2 L'],
  [99_50_000, '₹100 L'],
  [12_34_56_789, '₹12 Cr'],
])('%s on the axis is %s', (value, text) => expect(chartLabel(value)).toBe(text));
