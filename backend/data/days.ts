/**
 * The back end's calendar is India's, wherever it runs. Days are counted from today: 1 was yesterday, -1 is tomorrow.
 * Its times have no zone: "2026-03-09T14:05:00".
 */
const DAY = 86_400_000;
const INDIA = 5.5 * 3_600_000;

export const localTime = (time: Date | number = Date.now()) => new Date(Number(time) + INDIA).toISOString().slice(0, 19);
const dayOf = (text: string) => Math.floor(Date.parse(`${text.slice(0, 10)}T00:00:00Z`) / DAY);
const today = () => dayOf(localTime());

/** The day that is some days away, at midnight. */
export const inDays = (days: number) => `${new Date((today() + days) * DAY).toISOString().slice(0, 10)}T00:00:00`;

/** The days since a date, which may also be written "03-09-2026" or "03/09/2026", the month first. */
export function daysSince(date: string | null | undefined) {
  const days = today() - dayOf((date ?? '').replace(/^(\d\d)[-/](\d\d)[-/](\d{4})$/, '$3-$1-$2'));
  return Number.isNaN(days) ? undefined : days;
}

/** The same day of another month, or that month's last one. */
export function inMonths(date: string, months: number, day = Number(date.slice(8, 10))) {
  const [year, month] = date.split('-').map(Number);
  const last = new Date(Date.UTC(year, month + months, 0)).getUTCDate();
  return `${new Date(Date.UTC(year, month - 1 + months, Math.min(day, last))).toISOString().slice(0, 10)}T00:00:00`;
}
