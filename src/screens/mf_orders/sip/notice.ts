import dayjs from 'dayjs';

/** Days that an exchange needs to prepare a SIP. */
const NOTICE = 7;

/** The first day on which a SIP can begin; `days` are those until then. */
export const soonestDay = (days = NOTICE) => dayjs().startOf('day').add(days, 'day');
