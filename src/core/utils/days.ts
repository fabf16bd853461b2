import dayjs, { type ConfigType } from 'dayjs';

/** A day as the back end takes most of them, "MM-DD-YYYY"; without one, today. */
export const dayText = (day?: ConfigType) => dayjs(day).format('MM-DD-YYYY');

const TIME = /^(\d\d?)([-/])(\d\d?)[-/](\d{4}) (\d\d?):(\d\d(?::\d\d)?)(?: ([ap])m)?$/i;
const DAY = /^(\d\d)[-/](\d\d)[-/](\d{4}).*$/;
/** NSE writes them by name: "24-Dec-2056". */
const MONTHS = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec'];

/**
 * The day stands first, but not in the times of orders, as the app sends them and gets them back: "03/09/2026 04:15 pm". Those
 * have slashes. A number above 12 is the day wherever it stands.
 */
const turned = (first: string, second: string, year: string, isOrderTime = false) =>
  Number(second) > 12 || (isOrderTime && Number(first) <= 12) ? `${year}-${first}-${second}` : `${year}-${second}-${first}`;

/** A date's text with the year first, which browsers and phones read alike. The back end writes "no date" as a day of the year 1. */
function yearFirst(text: string) {
  const date = text
    .trim()
    .replace(/^(\d\d)-([a-z]{3})-/i, (named, day, name: string) => {
      const month = MONTHS.indexOf(name.toLowerCase()) + 1;
      return month ? `${day}-${String(month).padStart(2, '0')}-` : named;
    })
    .replace(TIME, (_, first, sign, second, year, hour, minutes, half?: string) => {
      const hours = half ? (Number(hour) % 12) + (half.toLowerCase() === 'p' ? 12 : 0) : hour;
      return `${turned(first, second, year, half !== undefined && sign === '/')} ${hours}:${minutes}`;
    })
    .replace(DAY, (_, first, second, year) => turned(first, second, year));
  return /^[1-9]\d{3}\D/.test(date) ? date : null;
}

/** Reads a date in any of the back end's forms, or as a client types it; nothing when there is none. */
export function readDay(day: ConfigType) {
  const read = dayjs(typeof day === 'string' ? yearFirst(day) : (day ?? null));
  return read.isValid() ? read : undefined;
}

/** Such a date as a client reads it, "DD/MM/YYYY" unless told otherwise; "" when there is none. */
export const writeDay = (day: ConfigType, format = 'DD/MM/YYYY') => readDay(day)?.format(format) ?? '';

/** Whether a client has typed a day of the calendar, as "DD/MM/YYYY". */
export const isDay = (text: string) => readDay(text)?.format('DD/MM/YYYY') === text;

/** Puts the slashes into such a day while its digits are typed. */
export const typedDate = (text: string) =>
  text
    .replace(/\D/g, '')
    .slice(0, 8)
    .replace(/^(\d\d)(\d)/, '$1/$2')
    .replace(/^(\d\d\/\d\d)(\d)/, '$1/$2');
