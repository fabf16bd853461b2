import dayjs, { type ConfigType } from 'dayjs';

/** A day as the back end takes most of them, "MM-DD-YYYY"; without one, today. */
export const dayText = (day?: ConfigType) => dayjs(day).format('MM-DD-YYYY');
