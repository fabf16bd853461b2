/*
 * Shows a count and a sum on one line, at opposite ends. Both come ready-made from the caller;
 * only the wording and the amount's format are settled here.
 */
import { StyleSheet, View } from 'react-native';
import { useAmountText } from '../../../core/utils/useAmountText';
import { i18Key, useTranslation } from '../../../i18n';
import { Matrics, typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';

type SIPListHeaderProps = { numberOfSchemes: number; totalAmount: number };

/** How many SIPs there are, and what they take at each instalment. */
export function SIPListHeader({ numberOfSchemes, totalAmount }: SIPListHeaderProps) {
  const { accent } = useLook();
  const { t } = useTranslation();
  const amountText = useAmountText({ bareZero: true, exact: true });
  const text = [styles.text, { color: accent }];
  // The plural starts at two, so 0 and 1 both take the singular word. The count is that of the
  // rows handed in: a scheme with two SIPs counts twice when the caller passes the number of SIPs.
  return (
    <View style={styles.line}>
      <Text style={text}>{`${numberOfSchemes}  ${t(numberOfSchemes > 1 ? i18Key.SCHEMES : i18Key.SCHEME)}`}</Text>
      <Text style={text}>{`${t(i18Key.TOTAL_AMOUNT)} ${amountText(totalAmount)}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: Matrics.ms(14), paddingTop: Matrics.ms(6) },
  text: { fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs13 },
});
