import type { GraphRow } from '../../../core/api/families/portfolioRecords';
import { writeDay } from '../../../core/utils/days';

/** An amount on a day, written "DD/MM/YYYY". */
export type PerformancePoint = { value: number; fullDate: string };

/** How the days are written below the chart. */
export const FORMAT_BY = Object.freeze({ DAY: "DD MMM 'YY", MONTH: "MMM 'YY", YEAR: 'YYYY' });
export type DateFormat = (typeof FORMAT_BY)[keyof typeof FORMAT_BY];

/** More years or months than this are told apart by their names alone. */
export const MINIMUM_DATA_POINTS = 5;

/** Three lines: what was invested, what it was worth, and what the benchmark would have made of it. */
export const performanceSeries = (rows: readonly GraphRow[]) =>
  (['InvestedCapital', 'MarketValue', 'BenchmarkValue'] as const).map(field =>
    rows.map((row): PerformancePoint => ({ value: row[field] ?? 0, fullDate: writeDay(row.Date) })),
  );

/** Which days are written below the chart: at most five, the newest among them, with as many years or months between any two. */
export function labelledDays(texts: readonly string[]) {
  const firsts = texts.flatMap((text, at) => (text === texts[at - 1] ? [] : at));
  const every = Math.ceil(firsts.length / MINIMUM_DATA_POINTS);
  return firsts.filter((_, at) => (firsts.length - 1 - at) % every === 0);
}

/** The shortest way to write the days that still tells them apart. */
export function dateFormat(points: readonly PerformancePoint[]): DateFormat {
  const distinct = (format: DateFormat) => new Set(points.map(({ fullDate }) => writeDay(fullDate, format))).size;
  return [FORMAT_BY.YEAR, FORMAT_BY.MONTH].find(format => distinct(format) > MINIMUM_DATA_POINTS) ?? FORMAT_BY.DAY;
}
