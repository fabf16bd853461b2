const OFFERED = 3;

/** The years whose capital gains can be had, the newest first; each begins in April. `firstDate` is that of the client's first transaction. */
export function financialYears(firstDate: string | null | undefined, currentYear: number) {
  const [year, month] = (firstDate ?? '').split('-').map(part => parseInt(part, 10));
  const first = month < 4 ? year - 1 : year;
  const count = Math.min(currentYear - first + 1, OFFERED);
  return count > 0 ? Array.from({ length: count }, (_, index) => currentYear - index) : [];
}
