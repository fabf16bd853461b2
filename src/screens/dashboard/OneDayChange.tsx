/*
 * Shows the gain or loss of one day as an amount, an arrow and a percentage beside or above a
 * caption. The figures come from the props or, where these are null or absent, from the
 * dashboard's total in the store, so it serves a single holding as well as the whole portfolio.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSelector } from '../../core/store/hooks';
import { percentText } from '../../core/utils/numbers';
import { checkProfitLossForDay } from '../../core/utils/texts';
import { useAmountText } from '../../core/utils/useAmountText';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../../theme';
import { Icon } from '../../theme/controls/Icon';
import { Text } from '../../theme/controls/Text';
import { useLook } from '../../theme/useLook';

type OneDayChangeProps = {
  /** Rupees; without them those of the dashboard's total. */
  PL?: number | null;
  /**
   * Give it together with PL. The two fall back separately, so a PL alone would stand next to the
   * percentage of the dashboard's total.
   */
  PLPer?: number | null;
  /** The values stand above the caption. */
  isVertical?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** What the last day has brought or cost. */
export function OneDayChange({ PL, PLPer, isVertical = false, containerStyle }: OneDayChangeProps) {
  const { theme } = useLook();
  const { t } = useTranslation();
  const amountText = useAmountText();
  const total = useSelector(({ Home }) => Home.dashboardAmounts);
  // With `??` a PL of 0 counts as known and isn't replaced by the total.
  const amount = PL ?? total?.TodayPL;
  // Decides both the colour and the direction of the arrow, so the two can't disagree.
  const isLoss = checkProfitLossForDay(amount) === '-';
  const color = isLoss ? COLORS.RED_COLOR : COLORS.PROFIT_COLOR;

  // An amount of 0, null or undefined leaves just the caption. Boolean() is needed because `0 &&
  // …` would put a bare 0 into the View, outside any Text.
  return (
    <View style={[isVertical ? styles.stack : styles.line, containerStyle]}>
      <Text style={[styles.text, { color: theme.fontColor }]}>{t(i18Key.ONE_DAY_CHANGE)}</Text>
      {Boolean(amount) && (
        <View style={styles.values}>
          <Text style={[styles.text, styles.value, { color }]}>{amountText(amount)}</Text>
          <Icon source={IMAGES.PROFIT_ARROW} size={Matrics.ms(10)} tint={color} style={isLoss && styles.down} />
          <Text style={[styles.text, styles.value, { color }]}>{percentText(PLPer ?? total?.TodayPLPer)}</Text>
        </View>
      )}
    </View>
  );
}

const { GoogleSans } = typography.fontFamily;
/**
 * The caption comes first in the tree; column-reverse is what places it below the values.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', flexWrap: 'wrap', columnGap: Matrics.ms(6) },
  stack: { flexDirection: 'column-reverse', alignItems: 'center' },
  values: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(3) },
  text: { fontSize: typography.fontSizes.fs12 },
  value: { fontFamily: GoogleSans.Medium },
  down: { transform: [{ rotate: '180deg' }] },
});
