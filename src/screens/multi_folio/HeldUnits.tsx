/*
 * Shows the units of a folio in two lines: long and short term side by side, then those that are
 * free. The coloured LT and ST labels act as the legend for the two numbers after the colon, so
 * labels and numbers must keep the same order.
 */
import { StyleSheet, View } from 'react-native';
import type { SwitchFolioRow } from '../../core/api/families/orders';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS, Matrics, typography } from '../../theme';
import { Text } from '../../theme/controls/Text';
import { useLook } from '../../theme/useLook';

/** How many units there are: for long and for short, as the tax knows them, and free to go. */
export function HeldUnits({ folio: { LTUnits, STUnits, Free } }: { folio: SwitchFolioRow }) {
  const { theme } = useLook();
  const { t } = useTranslation();
  const text = [styles.text, { color: theme.investmentTitle }];
  // A missing count is shown as 0: with 10 long-term units and no short-term figure, the first
  // line ends in "10 | 0".
  return (
    <View style={styles.lines}>
      <Text style={text}>
        {`${t(i18Key.UNIT)} `}
        <Text style={[styles.text, styles.long]}>{t(i18Key.LT_LABEL)}</Text>
        {' | '}
        <Text style={[styles.text, styles.short]}>{t(i18Key.ST_LABEL)}</Text>
        {` : ${LTUnits ?? 0} | ${STUnits ?? 0}`}
      </Text>
      <Text style={text}>{`${t(i18Key.FREE)}: ${Free ?? 0}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: Matrics.ms(4) },
  text: { fontSize: typography.fontSizes.fs12 },
  long: { color: COLORS.GREEN },
  short: { color: COLORS.RED_COLOR },
});
