import { StyleSheet, View } from 'react-native';
import type { HoldingRow } from '../../core/api/families/portfolioRecords';
import { percentText } from '../../core/utils/numbers';
import { i18Key, useTranslation } from '../../i18n';
import { Matrics, typography } from '../../theme';
import { PriceChange } from '../../theme/controls/PriceChange';
import { Text } from '../../theme/controls/Text';
import { useLook } from '../../theme/useLook';

/** How a holding moved since the day before. */
export function DayChange({ TodayPL, TodayPLPer }: Pick<HoldingRow, 'TodayPL' | 'TodayPLPer'>) {
  const { theme } = useLook();
  const { t } = useTranslation();
  return (
    <View style={styles.day}>
      <Text style={[styles.text, { color: theme.fontColor }]}>{t(i18Key.ONE_DAY_CHANGE)}</Text>
      <PriceChange change={TodayPL} text={TodayPLPer == null ? '0' : percentText(TodayPLPer)} />
    </View>
  );
}

const styles = StyleSheet.create({
  day: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(5) },
  text: { fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs12 },
});
