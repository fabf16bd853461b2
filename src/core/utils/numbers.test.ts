/*
 * Pins the exact texts and remainders of the number helpers, mostly at the edges: unit limits,
 * halves, tiny negatives and absent input. The tables feed each helper directly, without a store
 * or other setup. Full amounts are rounded, card amounts are cut and short amounts pick a unit, so
 * the same number may read differently in each.
 */
import { describe, expect, it, test } from 'vitest';
import {
  floatSafeModulus,
  formatAmount,
  formatNumber,
  formatNumberWithCommas,
  formatValue,
  numberToWords,
  percentText,
  roundValue,
} from './numbers';

describe('amounts', () => {
  test.each([
    [1000, '1,000'],
    [99_999, '99,999'],
    [1_00_000, '1,00,000'],
    [1234567.891, '12,34,567.891'],
    [123456789.5, '12,34,56,789.5'],
    [-1234.5, '-1,234.5'],
    [1.5e22, '15,00,00,00,00,00,00,00,00,00,000'],
    [1.0005, '1.001'], // the computer's number lies a trace below the half
    [0.1 + 0.2, '0.3'],
    [-1.4e-14, '0'], // no minus before nothing
    ['2500.50', '2,500.5'],
    ['', '0'],
    [null, '0'],
    [undefined, '0'],
    ['n/a', 'NaN'],
  ])('in full: %s is %s', (amount, text) => expect(formatValue(amount)).toBe(text));

  // Without decimals the text is cut at the point, so 99999.99 stays 99,999. With them, -1.5e-14
  // is written out to 15 places instead of with an exponent.
  test.each([
    [-1234.56, '-1,234', '-1,234.56'],
    [99999.99, '99,999', '99,999.99'],
    [1234.5678, '1,234', '1,234.5678'],
    [1_00_00_000, '1,00,00,000', '1,00,00,000'],
    [-1.5e-14, '0', '-0.000000000000015'],
    [null, '0', '0'],
  ])('on cards: %s is %s, or %s with decimals', (amount, whole, exact) => {
    expect(roundValue(amount)).toBe(whole);
    expect(roundValue(amount, true)).toBe(exact);
  });

  // 99,99,999.99 is below a crore, so it is divided by a lakh and 99.9999999 rounds to 100.00 L.
  // Likewise 999.999 is below 1000 and becomes 1,000 without a K.
  test.each([
    [1_00_00_000, 2, '1.00 Cr'],
    [99_99_999.99, 2, '100.00 L'], // the unit is chosen before rounding
    [99_99_000, 2, '99.99 L'],
    [99_999, 2, '100.00 K'],
    [-1_50_000, 2, '-1.50 L'],
    [25_00_000, 1, '25.0 L'],
    [1125, 2, '1.13 K'],
    [999.999, 2, '1,000'],
    [999.5, 2, '999.5'],
    [-0.001, 2, '0'],
    ['', 2, '0'],
  ])('short: %s with %s decimals is %s', (amount, decimals, text) => expect(formatAmount(amount, decimals)).toBe(text));

  test.each([
    [-3.5, '-3.50%'],
    [-0.004, '0.00%'],
    [null, '0.00%'],
    ['NaN', '0.00%'],
    ['-Infinity', '0.00%'],
  ])('%s per cent: %s', (percent, text) => expect(percentText(percent)).toBe(text));

  it('is grouped while it is typed', () => {
    expect(['', '7', '123', '1234', '12345678'].map(formatNumberWithCommas)).toEqual(['', '7', '123', '1,234', '1,23,45,678']);
  });

  test.each([
    [0, 'zero'],
    [21, 'twenty one'],
    [110, 'one hundred ten'],
    [1_01_001, 'one lakh one thousand one'],
    [12_34_567, 'twelve lakh thirty four thousand five hundred sixty seven'],
    [1_00_00_000, 'one crore'],
    [99_99_99_999, 'ninety nine crore ninety nine lakh ninety nine thousand nine hundred ninety nine'],
  ])('in words: %s is %s', (amount, words) => expect(numberToWords(amount)).toBe(words));

  // Both numbers are scaled to whole ones by the longer decimal count: 10.25 and 0.5 become 1025
  // and 50, whose remainder 25 is 0.25.
  test.each([
    [0.3, 0.1, 0],
    [10.25, 0.5, 0.25],
    [1000, 300, 100],
    [500.001, 0.001, 0],
    [1e-7, 1e-8, 0],
    [100, 0, NaN],
    [100, undefined as never, NaN],
  ])('%s has the remainder of %s: %s', (amount, multiple, rest) => expect(floatSafeModulus(amount, multiple)).toBe(rest));
});

// One decimal is kept unless it is 0: 1049 gives 1.0, hence 1k. The largest unit starts only above
// 1,00,00,00,000, so that count itself still reads 100Cr.
test.each([
  [undefined, ''],
  [999, '999'],
  [1049, '1k'],
  [1050, '1.1k'],
  [99_999, '100k'],
  [1_00_000, '1L'],
  [1_00_00_00_000, '100Cr'],
  [1_50_00_00_000, '1.5Ar'],
])('%s readers are shown as %s', (count, text) => expect(formatNumber(count)).toBe(text));
