import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import type { RiskProfileAnswerRow, SurveyScoreBand } from '../../../core/api/families/profileRecords';
import { riskMeterNameList } from '../../../core/utils/tables';
import { i18Key, useTranslation } from '../../../i18n';
import { Matrics, typography } from '../../../theme';
import { Gauge } from '../../../theme/charts/Gauge';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { RiskometerTable } from './RiskometerTable';
import { scaleEnd } from './score';

type RiskometerProps = {
  riskProfile: readonly RiskProfileAnswerRow[];
  survey: readonly SurveyScoreBand[];
  riskProfileData?: { RiskName?: string };
  showDetailsText?: boolean;
  showRiskometerTable?: boolean;
  riskometerSize?: number;
  riskometerDetailsTextStyles?: StyleProp<TextStyle>;
  tableTextStyle?: StyleProp<TextStyle>;
};

/** How much risk the answers allow, and what the scores mean. */
export function Riskometer({
  riskProfile,
  survey,
  riskProfileData,
  showDetailsText = true,
  showRiskometerTable = true,
  riskometerSize = SIZE,
  riskometerDetailsTextStyles,
  tableTextStyle,
}: RiskometerProps) {
  const { t } = useTranslation();
  const { theme } = useLook();
  const score = riskProfile[0]?.RiskScore || 0;
  const details = [
    { label: i18Key.CURRENT_RISK_PROFILE, value: riskProfileData?.RiskName },
    { label: i18Key.CURRENT_RISK_SCORE, value: score },
    { label: i18Key.CURRENT_RISK_CATEGORY, value: survey[0]?.SurveyType },
  ];

  return (
    <View style={styles.panel}>
      <Gauge value={Number(score)} min={1} max={scaleEnd(survey)} bands={BANDS} size={riskometerSize} duration={0} />
      {showDetailsText && (
        <View style={styles.details}>
          {details.map(({ label, value }) => (
            <Text key={label} style={[styles.detail, { color: theme.fontColor }, riskometerDetailsTextStyles]}>
              {`${t(label)}: `}
              <Text style={[styles.detail, styles.bold, riskometerDetailsTextStyles]}>{value}</Text>
            </Text>
          ))}
        </View>
      )}
      {showRiskometerTable && <RiskometerTable survey={survey} textStyle={tableTextStyle} />}
    </View>
  );
}

/** The gauge fits into its card on the narrowest phone too. */
const SIZE = Math.min(300, Matrics.screenWidth - Matrics.ms(80));
const BANDS = riskMeterNameList.map(({ activeBarColor }) => activeBarColor);
const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  panel: { gap: Matrics.ms(16) },
  details: { gap: Matrics.ms(4) },
  detail: { fontSize: fontSizes.fs14 },
  bold: { fontFamily: fontFamily.GoogleSans.Bold },
});
