import dayjs from 'dayjs';
import type { PortfolioReportRow } from '../../../core/api/families/reportRecords';
import { COLORS } from '../../../theme/colors';

const MAKING = [
  { text: 'Pending', color: '#DF9835' },
  { text: 'In Process', color: COLORS.GREEN_2 },
];

/** What the client can do about his statements, given those he has asked for, the newest first. */
export function statements(rows: readonly PortfolioReportRow[]) {
  const newest = rows.at(0);
  const ready = rows.find(({ ReportStatus, ISPDFExists }) => ReportStatus === 2 || ISPDFExists === 1);
  return {
    ready: ready?.ID ? ready : undefined,
    /** Today's one is not ready yet: a second one need not be asked for. */
    making: newest && dayjs(newest.AddDate).isSame(dayjs(), 'day') ? MAKING[newest.ReportStatus] : undefined,
  };
}
