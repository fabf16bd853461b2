import dayjs from 'dayjs';
import { SIP_NOTICE } from '../../../core/utils/finance';

/** The first day on which a SIP can begin; `days` are those until then. */
export const soonestDay = (days = SIP_NOTICE) => dayjs().startOf('day').add(days, 'day');
