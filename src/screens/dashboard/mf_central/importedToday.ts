import dayjs from 'dayjs';
import type { RootState } from '../../../core/store/RootState';
import { rowsOf } from '../../../core/store/fields';
import { readDay } from '../../../core/utils/days';

/** The log holds the last import alone, by the client's own clock. The funds' service gives one statement a day. */
export const importedToday = ({ Home }: Pick<RootState, 'Home'>) =>
  readDay(rowsOf(Home.casImportFileLogData).at(0)?.AddDate)?.isSame(dayjs(), 'day') ?? false;
