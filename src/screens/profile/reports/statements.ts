import dayjs from 'dayjs';
import type { PortfolioReportRow } from '../../../core/api/families/reportRecords';
import { readDay } from '../../../core/utils/days';
import { COLORS } from '../../../theme/colors';

const MAKING = [
  { text: 'Pending', color: '#DF9835' },
  { text: 'In Process', color: COLORS.GREEN_2 },
];

/** The back end's times are India's, wherever the client is. */
const isRecent = ({ AddDate }: PortfolioReportRow) =>
  Math.abs(readDay(`${AddDate?.slice(0, 19)}+05:30`)?.diff(dayjs(), 'hour') ?? Infinity) < 24;

/** What the client can do about his statements, given those he has asked for, the newest first. */
export function statements(rows: readonly PortfolioReportRow[]) {
  const newest = rows.at(0);
  const ready = rows.find(({ ReportStatus, ISPDFExists }) => ReportStatus === 2 || ISPDFExists === 1);
  return {
    ready: ready?.ID ? ready : undefined,
    /** It was asked for within a day, and is not ready yet: a second one need not be asked for. */
    making: newest && isRecent(newest) ? MAKING[newest.ReportStatus] : undefined,
  };
}
