import dayjs from 'dayjs';
import { dayText } from '../../core/utils/days';
import { Validator } from '../../core/utils/Validator';

/** Each is also the key of its name. */
export const TRANSACTION_DURATIONS = ['CURRENT_MONTH', 'PREVIOUS_MONTH', 'CURRENT_FY', 'PREVIOUS_FY', 'CUSTOM_PERIOD'] as const;
export type Duration = (typeof TRANSACTION_DURATIONS)[number];

type Days<Day> = { from: Day; to: Day };
/** The first day and the last, as "MM-DD-YYYY", and the days that the client picked, which count for a custom period. */
export type Period = Days<string> & { duration: Duration; custom: Days<Date> };

/** The days that a choice means today. */
export function periodOf(duration: Duration, custom: Days<Date>): Period {
  const month = (monthsAgo: number) => {
    const first = dayjs().subtract(monthsAgo, 'month').startOf('month');
    return { from: dayText(first), to: dayText(first.endOf('month')) };
  };
  const year = ({ startDate, endDate }: { startDate: string; endDate: string }) => ({ from: startDate, to: endDate });
  const days = {
    CURRENT_MONTH: () => month(0),
    PREVIOUS_MONTH: () => month(1),
    CURRENT_FY: () => year(Validator.getCurrentFinancialYear()),
    PREVIOUS_FY: () => year(Validator.getPreviousFinancialYear()),
    CUSTOM_PERIOD: () => ({ from: dayText(custom.from), to: dayText(custom.to) }),
  };
  return { duration, custom, ...days[duration]() };
}
