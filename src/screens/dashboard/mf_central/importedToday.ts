import dayjs from 'dayjs';
import type { RootState } from '../../../core/store/RootState';
import { rowsOf } from '../../../core/store/fields';

/** The log holds the last import alone, by the client's own clock. The funds' service gives one statement a day. */
export const importedToday = ({ Home }: Pick<RootState, 'Home'>) => {
  const last = rowsOf(Home.casImportFileLogData).at(0)?.AddDate;
  return Boolean(last) && dayjs(last).isSame(dayjs(), 'day');
};
