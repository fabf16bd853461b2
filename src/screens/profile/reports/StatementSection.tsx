import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { writeDay } from '../../../core/utils/days';
import { i18Key, useTranslation } from '../../../i18n';
import { Matrics } from '../../../theme';
import { CustomButton } from '../../../theme/controls/CustomButton';
import { useLook } from '../../../theme/useLook';
import { AsOnDate } from './AsOnDate';
import { FileButtons } from './FileButtons';
import { HoldingType } from './HoldingType';
import { ReportRow } from './ReportRow';
import { ReportSection } from './ReportSection';
import { statementReport } from './requests';
import type { Download } from './useReportFile';
import type { useStatements } from './useStatements';

type StatementSectionProps = ReturnType<typeof useStatements> & { download: Download };

/** The statement takes a while to make: the client asks for it, and finds it here once it is ready. */
export function StatementSection({ ready, making, generate, refresh, download }: StatementSectionProps) {
  const { t } = useTranslation();
  const { brand } = useLook();
  const [date, setDate] = useState(() => new Date());
  return (
    <ReportSection title={t(i18Key.CLIENT_STATEMENT)}>
      {ready && (
        <ReportRow label={t(i18Key.LAST_REPORT)} value={writeDay(ready.AsOnDate, 'DD-MM-YYYY')}>
          <FileButtons extensions={['pdf']} onChoose={({ isShared }) => download(statementReport(ready.ID), isShared)} />
        </ReportRow>
      )}
      <AsOnDate date={date} onChange={setDate} status={making}>
        <CustomButton
          label={making ? 'Refresh' : 'Generate'}
          onPress={making ? refresh : () => generate(date)}
          customStyle={[styles.button, { backgroundColor: brand }]}
        />
      </AsOnDate>
      <HoldingType />
    </ReportSection>
  );
}

const styles = StyleSheet.create({
  button: { width: 'auto', height: Matrics.ms(34), paddingHorizontal: Matrics.ms(10), borderRadius: Matrics.ms(8) },
});
