import { i18Key, i18n } from '../../i18n';

/** A number as the back end may send it. */
export type Amount = number | string | null | undefined;

/** The type of a text that is absent when what it is made of is absent. */
export type TextOf<T> = T extends null | undefined ? undefined : string;

const numberOf = (amount: Amount) => Number(amount ?? 0);

/** The shortest decimal text of a number, never with an exponent: 1.5e-14 is 0.000000000000015. */
function decimalText(value: number) {
  const [digits, exponent] = String(value).split('e-');
  if (!exponent) return digits.includes('e+') ? String(BigInt(value)) : digits;
  const decimals = digits.split('.')[1]?.length ?? 0;
  return value.toFixed(Math.min(Number(exponent) + decimals, 100));
}

const decimalsOf = (text: string) => text.split('.')[1]?.length ?? 0;

/** Rounds as on paper: 1.0005 becomes 1.001, although the computer's number is a trace smaller. */
export function roundTo(value: number, decimals: number) {
  const text = decimalText(value);
  return decimalsOf(text) > decimals ? Number(`${Math.round(Number(`${text}e${decimals}`))}e-${decimals}`) : value;
}

/** Indian digit groups: the last three digits of the whole part, then pairs ("12,34,567.5"). */
export function groupIndian(text: string) {
  const [whole, ...decimals] = text.split('.');
  return [whole.replace(/\B(?=(\d{2})*\d{3}$)/g, ','), ...decimals].join('.');
}

/** A loss too small to be seen has no minus. */
const plainZero = (text: string) => (/[1-9]/.test(text) ? text : text.replace('-', ''));

/** "-3.50%". A return that can't be worked out, as of money that came in today, is 0. */
export function percentText(percent: Amount) {
  const value = numberOf(percent);
  return `${plainZero((Number.isFinite(value) ? value : 0).toFixed(2))}%`;
}

/** A full amount, a unit count or a NAV, with at most three decimals. What is no number reads "NaN". */
export function formatValue(amount: Amount) {
  const value = numberOf(amount);
  return plainZero((value < 0 ? '-' : '') + groupIndian(decimalText(roundTo(Math.abs(value), 3))));
}

/** The whole rupees of an amount, or the amount with every decimal it has; neither is rounded. */
export function roundValue(amount: Amount, withDecimals = false) {
  const text = decimalText(numberOf(amount));
  return plainZero(groupIndian(withDecimals ? text : text.split('.')[0]));
}

/** A short amount: 1.23 Cr, 4.50 L, 12.00 K or 999.5. */
export function formatAmount(amount: Amount, decimals = 2) {
  const value = numberOf(amount);
  const size = Math.abs(value);
  const sign = value < 0 ? '-' : '';
  const short = (unit: number, word: string) => `${sign}${(size / unit).toFixed(decimals)} ${i18n.t(word)}`;

  if (size >= 1_00_00_000) return short(1_00_00_000, i18Key.CR);
  if (size >= 1_00_000) return short(1_00_000, i18Key.L);
  if (size >= 1000) return short(1000, i18Key.K);
  return plainZero(sign + formatValue(size.toFixed(decimals)));
}

/** A short count of likes, comments or views: 1.5k, 2L, 3Cr. */
export function formatNumber(count: number | null | undefined) {
  if (count == null) return '';
  const short = (unit: number, word: string) => (count / unit).toFixed(1).replace(/\.0$/, '') + word;

  if (count > 1_00_00_00_000) return short(1_00_00_00_000, 'Ar');
  if (count >= 1_00_00_000) return short(1_00_00_000, 'Cr');
  if (count >= 1_00_000) return short(1_00_000, 'L');
  if (count >= 1000) return short(1000, 'k');
  return decimalText(count);
}

/** For amount inputs: groups the digits as they were typed, without reading them as a number. */
export const formatNumberWithCommas = <T extends Amount>(value: T) => (value == null ? undefined : groupIndian(String(value))) as TextOf<T>;

export const removeCommas = <T extends string | null | undefined>(text: T) => text?.replaceAll(',', '') as TextOf<T>;

const UNITS = (
  'zero one two three four five six seven eight nine ten eleven twelve thirteen fourteen fifteen sixteen seventeen ' + 'eighteen nineteen'
).split(' ');
const TENS = ['', '', 'twenty', 'thirty', 'forty', 'fifty', 'sixty', 'seventy', 'eighty', 'ninety'];
const SCALES = [
  [1_00_00_000, 'crore'],
  [1_00_000, 'lakh'],
  [1000, 'thousand'],
  [100, 'hundred'],
] as const;

/** A whole amount in words: 15250 is "fifteen thousand two hundred fifty". */
export function numberToWords(value: number): string {
  if (!(value >= 20)) return UNITS[value] ?? '';
  const [size, scale] = SCALES.find(([least]) => value >= least) ?? [10, undefined];
  const count = Math.floor(value / size);
  const rest = value % size;
  const words = scale ? `${numberToWords(count)} ${scale}` : TENS[count];
  return rest ? `${words} ${numberToWords(rest)}` : words;
}

/** The remainder as on paper: 0.3 is a multiple of 0.1. Without a divisor it is no number, so nothing is a multiple. */
export function floatSafeModulus(dividend: number, divisor: number) {
  const decimals = Math.max(...[dividend, divisor].map(value => decimalsOf(decimalText(value))));
  const whole = (value: number) =>
    Number(
      Number(value ?? NaN)
        .toFixed(decimals)
        .replace('.', ''),
    );
  return (whole(dividend) % whole(divisor)) / 10 ** decimals;
}
