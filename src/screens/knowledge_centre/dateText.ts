import { writeDay } from '../../core/utils/days';

/** "Mar 05, 2024". Lists write their days as "05-03-2024", all else is ISO 8601; what is no date gives nothing. */
export const dateText = (date?: string | null) => writeDay(date, 'MMM DD, YYYY');
