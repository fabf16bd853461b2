import type { Dayjs } from 'dayjs';
import { readDay } from '../../../core/utils/days';

const OFFERED = 3;

/** The financial year of a day, by the year in which it began: each begins in April. */
const yearOf = (day: Dayjs) => day.subtract(3, 'month').year();

/** The years whose capital gains can be had, the newest first. `firstDate` is that of the client's first transaction. */
export function financialYears(firstDate: string | null | undefined, today: Dayjs) {
  const first = readDay(firstDate);
  const newest = yearOf(today);
  const count = first ? Math.min(newest - yearOf(first) + 1, OFFERED) : 0;
  return count > 0 ? Array.from({ length: count }, (_, index) => newest - index) : [];
}
