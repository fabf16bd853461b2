import { readDay } from '../../../core/utils/days';

const OFFERED = 3;

/** The years whose capital gains can be had, the newest first; each begins in April. `firstDate` is that of the client's first transaction. */
export function financialYears(firstDate: string | null | undefined, currentYear: number) {
  const first = readDay(firstDate)?.subtract(3, 'month').year() ?? Infinity;
  const count = Math.min(currentYear - first + 1, OFFERED);
  return count > 0 ? Array.from({ length: count }, (_, index) => currentYear - index) : [];
}
