/*
 * Shows a label and a coloured word for the payment, or nothing at all where the order yields no
 * word. Colour and icon are both looked up from that word, so they always follow it.
 */
import { StyleSheet, View } from 'react-native';
import { overlayWhite } from '../../../core/utils/colours';
import { getNewPaymentStatusWord, paymentStatusColor, paymentStatusIcon } from '../../../core/utils/status';
import { i18Key, useTranslation } from '../../../i18n';
import { Matrics, typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import type { ShownOrder } from './shownOrder';
import { StatusWord } from './StatusWord';

/** Whether the order is paid, if it has a payment of its own. */
export function PaymentStatus({ order }: { order: ShownOrder }) {
  const { theme, dark, brand } = useLook();
  const { t } = useTranslation();
  // Being just paid doesn't hide a failure: the tests expect `PaymentStatus` 2 with `isPaid` to
  // read Successful, but 0 to read Failed.
  const word = getNewPaymentStatusWord(order, order.UsedByCFD || order.isPaid);
  // Stands below the hooks, since React needs the same hooks called on each render.
  if (!word) return null;
  return (
    <View style={[styles.box, { backgroundColor: dark ? theme.moduleHeader : overlayWhite(brand, 0.92) }]}>
      <Text style={[styles.text, { color: theme.investmentTitle }]}>{t(i18Key.PAYMENT_STATUS)}</Text>
      <StatusWord word={word} color={paymentStatusColor(word)} icon={paymentStatusIcon(word)} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: Matrics.ms(12),
    borderRadius: Matrics.ms(10),
  },
  text: { fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs13 },
});
