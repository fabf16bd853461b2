import { useState } from 'react';
import { i18Key, useTranslation } from '../../../i18n';
import { CONST } from '../../../theme';
import { AsOnDate } from './AsOnDate';
import { FileButtons } from './FileButtons';
import { HoldingType } from './HoldingType';
import { ReportSection } from './ReportSection';
import { holdingReport, type ReportClients } from './requests';
import type { Download } from './useReportFile';

/** This site has one layout of its own. */
const SITE_WITHOUT_LAYOUTS = 3;

type HoldingSectionProps = { clients: ReportClients; profileType: string; download: Download };

/** What the clients held on a day. */
export function HoldingSection({ clients, profileType, download }: HoldingSectionProps) {
  const { t } = useTranslation();
  const [date, setDate] = useState(() => new Date());
  return (
    <ReportSection title={t(i18Key.HOLDING)}>
      <AsOnDate date={date} onChange={setDate}>
        <FileButtons
          extensions={['pdf', 'xlsx']}
          hasLayouts={Number(CONST.MAIN_SITE_ID) !== SITE_WITHOUT_LAYOUTS}
          onChoose={({ isShared, ...asked }) => download(holdingReport(clients, { ...asked, date, profileType }), isShared)}
        />
      </AsOnDate>
      <HoldingType />
    </ReportSection>
  );
}
