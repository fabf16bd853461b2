import dayjs from 'dayjs';

/** "Mar 05, 2024". Lists write their days as "05-03-2024", all else is ISO 8601; what is no date gives nothing. */
export function dateText(date?: string | null) {
  const day = dayjs((date ?? '').replace(/^(\d\d)-(\d\d)-(\d{4})$/, '$3-$2-$1'));
  return day.isValid() ? day.format('MMM DD, YYYY') : '';
}
