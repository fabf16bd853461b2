import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import type { SurveyScoreBand } from '../../../core/api/families/profileRecords';
import { overlayWhite } from '../../../core/utils/colours';
import { joined } from '../../../core/utils/texts';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, CONST, Matrics, typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';

type RiskometerTableProps = { survey: readonly SurveyScoreBand[]; textStyle?: StyleProp<TextStyle> };

/** Which scores make which kind of investor. */
export function RiskometerTable({ survey, textStyle }: RiskometerTableProps) {
  const { t } = useTranslation();
  const { theme, dark, brand } = useLook();
  const text = [styles.text, { color: theme.fontColor }, textStyle];
  const title = [text, styles.title];
  const divider = { borderRightColor: brand };
  return (
    <View role="table" style={styles.table}>
      <View role="row" style={[styles.row, { backgroundColor: dark ? theme.moduleHeader : overlayWhite(brand, CONST.OVERLAY_85) }]}>
        <Text role="columnheader" style={[title, styles.score, divider]}>
          {t(i18Key.SCORE)}
        </Text>
        <Text role="columnheader" style={[title, styles.risk]}>
          {t(i18Key.RISK_TYPE)}
        </Text>
      </View>
      {survey.map(({ FromScore, ToScore, RiskName }, index) => (
        <View key={index} role="row" style={[styles.row, styles.line]}>
          <Text role="cell" style={[text, styles.score, divider]}>
            {joined([FromScore, ToScore], ' - ')}
          </Text>
          <Text role="cell" style={[text, styles.risk]}>
            {RiskName}
          </Text>
        </View>
      ))}
    </View>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  table: { borderWidth: 1, borderColor: COLORS.LIGHT_GRAY, borderRadius: Matrics.ms(6), overflow: 'hidden' },
  row: { flexDirection: 'row' },
  line: { borderTopWidth: 1, borderTopColor: COLORS.LIGHT_GRAY },
  text: { padding: Matrics.ms(8), textAlign: 'center', fontSize: fontSizes.fs13 },
  title: { fontFamily: fontFamily.GoogleSans.Bold },
  score: { flex: 3, borderRightWidth: 1 },
  risk: { flex: 7 },
});
