/*
 * Checks the sums for deposits and funds, and the date rules for SIPs and charts, against worked
 * values. Fake timers hold the clock, because the date functions read today's date themselves.
 * Tests that depend on the date set it first, and the real clock returns after each test.
 */
import { afterEach, beforeEach, describe, expect, it, test, vi } from 'vitest';
import {
  calculateFixedDeposit,
  calculateLumpsumValue,
  calculateSIPValue,
  filterBy,
  getSipStartDate,
  getSipStartDateType,
  isSipDelayed,
} from './finance';

/**
 * Without a zone the text is local time. So late an hour shows that the rules count calendar days,
 * not hours.
 */
const on = (day: string) => vi.setSystemTime(new Date(`${day}T23:30:00`));
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

describe('a fixed deposit of 75,000 at 9 %', () => {
  // Quarterly over 50 months: 75,000 * 9 % / 4 = 1687.50 per payout, and 50 / 3 = 16.67 periods.
  // That counts as 17 payouts but earns 16.67 of them, 28,125.
  test.each([
    ['Monthly', 12, 562.5, 12, '6750.00', '75000.00'],
    ['Half Yearly', 18, 3375, 3, '10125.00', '75000.00'],
    ['Quarterly', 50, 1687.5, 17, '28125.00', '75000.00'],
    ['Yearly', 50, 6750, 5, '28125.00', '75000.00'],
    ['On-Maturity', 50, 32400.1789, 1, '32400.18', '107400.18'],
  ] as const)('%s over %s months', (frequency, months, perPayout, payouts, interest, maturity) => {
    const summary = calculateFixedDeposit(75_000, 9, frequency, months);
    expect(summary).toMatchObject({ totalInterest: interest, maturityValue: maturity, payoutDetails: { numberOfPayouts: payouts } });
    expect(summary.payoutDetails.perPayout).toBeCloseTo(perPayout, 4);
  });

  it('needs a principal, a rate and a tenure', () => {
    // undefined and NaN fail the comparison "> 0" just as 0 and -1 do.
    for (const bad of [0, -1, undefined as never, NaN]) {
      expect(() => calculateFixedDeposit(75_000, bad, 'Monthly', 12)).toThrow('Principal, rate and tenure must be positive values');
    }
    expect(() => calculateFixedDeposit(75_000, 9, 'Weekly' as never, 12)).toThrow(
      'Invalid payout frequency. Use Monthly,Half Yearly,Yearly,Quarterly,On-Maturity',
    );
  });
});

test('what a fund would have earned', () => {
  expect(calculateSIPValue(5000, 12, 5)).toEqual({ investmentAmount: 3_00_000, valueToday: 4_12_432, percentage: '37.48' });
  // A rate of 0 takes a branch of its own, as the growth formula would divide by zero.
  expect(calculateSIPValue(5000, 0, 1)).toEqual({ investmentAmount: 60_000, valueToday: 60_000, percentage: '0.00' });
  expect(calculateLumpsumValue(1_00_000, 12, 5)).toEqual({ investmentAmount: 1_00_000, valueToday: 1_76_234, percentage: '76.23' });
});

describe('the first instalment of a SIP', () => {
  // The date must lie strictly after the gap. Ordered on 10 June with the first one paid now, the
  // search begins after 10 July, so day 10 falls on 10 August. Without that payment it begins
  // after 17 June, so day 17 waits until July and day 18 does not. Months that lack the day are
  // skipped: day 31 goes from January to March.
  test.each([
    ['2025-06-10', 15, true, '07-15-2025'],
    ['2025-06-10', 5, true, '08-05-2025'],
    ['2025-06-10', 10, true, '08-10-2025'],
    ['2025-06-10', 17, false, '07-17-2025'],
    ['2025-06-10', 18, false, '06-18-2025'],
    ['2025-06-10', '3', false, '07-03-2025'],
    ['2025-12-28', 1, false, '02-01-2026'],
    ['2025-12-24', 1, false, '01-01-2026'],
    ['2025-01-29', '31', false, '03-31-2025'],
    ['2025-01-25', 30, true, '03-30-2025'],
    ['2025-06-10', null, true, ''],
  ])('ordered on %s for day %s (first one now: %s) is on %s', (today, day, isFirstNow, date) => {
    on(today);
    expect(getSipStartDate(day, isFirstNow)).toBe(date);
  });

  it('is announced as past, near or later', () => {
    on('2025-06-10');
    expect([9, 10, 17, 18, undefined].map(getSipStartDateType)).toEqual([2, 1, 1, 0, 3]);
  });

  // Ordered on 28 June, the notice ends on 5 July: day 5 comes too soon, day 6 does not. Day 28 is
  // today and is put off as well.
  test.each([
    ['2025-06-10', [9, 10, 17, 18], [false, true, true, false]],
    ['2025-06-28', [5, 6, 27, 28], [true, false, false, true]],
    ['2025-02-25', [31, 4, 5], [false, true, false]],
  ])('is put off a month when ordered on %s for day %s: %s', (today, days, delayed) => {
    on(today);
    expect(days.map(isSipDelayed)).toEqual(delayed);
  });
});

test('a chart of one month begins on a day that exists', () => {
  on('2025-03-31');
  // February has no 31st, so dayjs falls back to its last day.
  expect(filterBy('1M')).toBe('2025-02-28');
  expect(filterBy('MAX')).toBe('2020-03-31');
  expect(filterBy('2W')).toBeUndefined();
});
