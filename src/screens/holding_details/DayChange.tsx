import { StyleSheet, View } from 'react-native';
import type { HoldingRow } from '../../core/api/families/portfolioRecords';
import { checkProfitLossForDay } from '../../core/utils/texts';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../../theme';
import { Icon } from '../../theme/controls/Icon';
import { Text } from '../../theme/controls/Text';
import { useLook } from '../../theme/useLook';

/** How a holding moved since the day before. */
export function DayChange({ TodayPL, TodayPLPer }: Pick<HoldingRow, 'TodayPL' | 'TodayPLPer'>) {
  const { theme } = useLook();
  const { t } = useTranslation();
  const isLoss = checkProfitLossForDay(TodayPL) === '-';
  const color = isLoss ? COLORS.RED_COLOR : COLORS.PROFIT_COLOR;
  return (
    <View style={styles.day}>
      <Text style={[styles.text, { color: theme.fontColor }]}>{t(i18Key.ONE_DAY_CHANGE)}</Text>
      <Icon source={IMAGES.PROFIT_ARROW} size={Matrics.ms(10)} tint={color} style={isLoss && styles.down} />
      <Text style={[styles.text, { color }]}>{TodayPLPer == null ? '0' : `${Number(TodayPLPer).toFixed(2)}%`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  day: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(5) },
  text: { fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs12 },
  down: { transform: [{ rotate: '180deg' }] },
});
