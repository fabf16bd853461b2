import { useState } from 'react';
import { i18Key, useTranslation } from '../../../i18n';
import { AsOnDate } from './AsOnDate';
import { FileButtons } from './FileButtons';
import { ReportSection } from './ReportSection';
import { cashflowReport, type ReportClients } from './requests';
import type { Download } from './useReportFile';

/** What went in and out until a day. */
export function CashflowSection({ clients, download }: { clients: ReportClients; download: Download }) {
  const { t } = useTranslation();
  const [date, setDate] = useState(() => new Date());
  return (
    <ReportSection title={`${t(i18Key.CASHFLOW)} ${t(i18Key.REPORT)}`}>
      <AsOnDate date={date} onChange={setDate}>
        <FileButtons extensions={['pdf']} onChoose={({ isShared }) => download(cashflowReport(clients, date), isShared)} />
      </AsOnDate>
    </ReportSection>
  );
}
