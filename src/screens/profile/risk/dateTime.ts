import dayjs from 'dayjs';

const written = (format: string) => (time: string | null | undefined) => {
  const moment = dayjs(time ?? null);
  return moment.isValid() ? moment.format(format) : '';
};

/** "05-03-2026 09:07 AM" */
export const dateTime = written('DD-MM-YYYY hh:mm A');
/** "05-03-2026 9:07 AM" */
export const shortDateTime = written('DD-MM-YYYY h:mm A');
