import type { TrailingReturnRow } from '../../../core/api/families/research';

const PERIODS = ['1M', '3M', '6M', '1Y', '3Y', '5Y', 'MAX'] as const;
export type Period = (typeof PERIODS)[number];
export const PERIOD_CHIPS = PERIODS.map(period => ({ value: period, label: period }));

/** The ends of the value axis: a little beyond the returns, with zero always between them. */
export function returnRange(rows: readonly Pick<TrailingReturnRow, 'Value'>[]): [low: number, high: number] {
  if (!rows.length) return [0, 10];
  const values = rows.map(({ Value }) => Value);
  const low = Math.min(0, Math.floor(10 * Math.min(...values)) - 2);
  const high = Math.max(0, Math.ceil(10 * Math.max(...values)) + 2);
  return [low / 10, high / 10];
}

/** Which of so many days are named below the chart: at most five, the first and the last among them. */
export function namedDays(count: number) {
  if (count <= 5) return Array.from({ length: count }, (_, day) => day);
  const between = Math.min(3, Math.floor(count / Math.ceil(count / 5)) - 1);
  const step = Math.floor(count / (between + 1));
  return [...Array.from({ length: between + 1 }, (_, index) => index * step), count - 1];
}
