import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { Matrics, typography } from '../../../theme';
import { RadioButton } from '../../../theme/controls/RadioButton';
import { Trouble } from '../../../theme/controls/Trouble';
import { FileButtons } from './FileButtons';
import { ReportSection } from './ReportSection';
import { capitalGains, type ReportClients } from './requests';
import type { Download } from './useReportFile';

type CapitalGainSectionProps = {
  clients: ReportClients;
  years: readonly number[];
  /** Why nobody knows which years there are. */
  trouble?: string;
  retry?: () => void;
  download: Download;
};

/** What the clients gained by selling, one financial year at a time. */
export function CapitalGainSection({ clients, years, trouble, retry, download }: CapitalGainSectionProps) {
  const { t } = useTranslation();
  const [chosen, choose] = useState<number>();
  return (
    <ReportSection title={t(i18Key.CAPITAL_GAINS)}>
      {trouble && <Trouble text={trouble} retry={retry} />}
      {years.map(year => (
        <View key={year} style={styles.year}>
          <RadioButton
            isSelected={year === chosen}
            ButtonText={`FY-${year}-${year + 1}`}
            onPress={() => choose(year)}
            radioButtonContainerStyle={styles.choice}
            btnTextStyle={styles.name}
          />
          {year === chosen && (
            <FileButtons
              extensions={['pdf', 'xlsx']}
              onChoose={({ extension, isShared }) => download(capitalGains(clients, extension, year), isShared)}
            />
          )}
        </View>
      ))}
    </ReportSection>
  );
}

const styles = StyleSheet.create({
  year: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: Matrics.ms(32) },
  choice: { flexGrow: 1, flexShrink: 1, flexBasis: 'auto', justifyContent: 'flex-start' },
  name: { fontSize: typography.fontSizes.fs13 },
});
