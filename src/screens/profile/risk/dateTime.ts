import { writeDay } from '../../../core/utils/days';

/** "05-03-2026 09:07 AM" */
export const dateTime = (time: string | null | undefined) => writeDay(time, 'DD-MM-YYYY hh:mm A');
/** "05-03-2026 9:07 AM" */
export const shortDateTime = (time: string | null | undefined) => writeDay(time, 'DD-MM-YYYY h:mm A');
