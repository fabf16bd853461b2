import { StyleSheet, View } from 'react-native';
import { formatValue } from '../../../core/utils/numbers';
import { useAmountText } from '../../../core/utils/useAmountText';
import { i18Key, useTranslation } from '../../../i18n';
import { Matrics, typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import type { BuyMFInfo } from '../../mutual_funds/openOrder';

/** How much there is to sell. */
export function HeldAmount({ CurrentValue = 0, CurrentUnits = 0 }: BuyMFInfo) {
  const { theme, accent } = useLook();
  const { t } = useTranslation();
  const amountText = useAmountText({ bareZero: true, exact: true });
  const facts = [
    [t(i18Key.CURRENT_VALUE), amountText(CurrentValue)],
    [t(i18Key.UNIT), formatValue(CurrentUnits)],
  ];
  return (
    <View style={styles.facts}>
      {facts.map(([caption, value]) => (
        <Text key={caption} style={[styles.text, { color: theme.sectorAmtPercentage }]}>
          {`${caption} : `}
          <Text style={[styles.text, { color: accent }]}>{value}</Text>
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  facts: { gap: Matrics.ms(6) },
  text: { fontFamily: typography.fontFamily.GoogleSans.Bold, fontSize: typography.fontSizes.fs12 },
});
