import dayjs, { type ConfigType } from 'dayjs';

/** A day as the back end takes most of them, "MM-DD-YYYY"; without one, today. */
export const dayText = (day?: ConfigType) => dayjs(day).format('MM-DD-YYYY');

/** A day as a client reads it, "DD/MM/YYYY" unless told otherwise; "" without a readable one. */
export function writeDay(day: ConfigType, format = 'DD/MM/YYYY') {
  const read = dayjs(day ?? null);
  return read.isValid() ? read.format(format) : '';
}

/** Reads "31/12/1990" and "31-12-1990" too, in which a program takes the day for the month. */
export const readDay = (text: string | null | undefined) =>
  dayjs(text?.trim().replace(/^(\d\d)[-/](\d\d)[-/](\d{4}).*$/, '$3-$2-$1') ?? null);

/** Whether a client has typed a day of the calendar, as "DD/MM/YYYY". */
export const isDay = (text: string) => readDay(text).format('DD/MM/YYYY') === text;

/** Puts the slashes into such a day while its digits are typed. */
export const typedDate = (text: string) =>
  text.replace(/\D/g, '').slice(0, 8).replace(/^(\d\d)(\d)/, '$1/$2').replace(/^(\d\d\/\d\d)(\d)/, '$1/$2');
