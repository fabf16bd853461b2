import { StyleSheet, View } from 'react-native';
import { getOrderStatusColor } from '../../../core/utils/status';
import { useAmountText } from '../../../core/utils/useAmountText';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, Matrics, typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { orderedText, orderName, orderStatusWord, type TransactionReport } from './headTexts';
import { OrderPicture } from './OrderPicture';
import type { ShownOrder } from './shownOrder';
import { StatusWord } from './StatusWord';

/** What was ordered and how it stands, on the site's colour. */
export function OrderHead({ order, report }: { order: ShownOrder; report?: TransactionReport }) {
  const { theme, dark, brand } = useLook();
  const { t } = useTranslation();
  const amountText = useAmountText({ exact: true });
  const word = orderStatusWord(order, report);
  const ordered = orderedText(order, amountText);

  return (
    <View style={[styles.head, { backgroundColor: dark ? theme.moduleHeader : brand }]}>
      <View role="heading" style={styles.line}>
        <Text style={styles.title}>{orderName(order)}</Text>
        <StatusWord word={word} color={getOrderStatusColor(word)} />
      </View>
      <View style={styles.line}>
        <OrderPicture {...order} />
        <Text numberOfLines={2} style={styles.name}>
          {order.Name}
        </Text>
      </View>
      {ordered && (
        <View>
          {order.Transaction?.toLowerCase() === 'sip' && <Text style={styles.caption}>{t(i18Key.SIP_AMOUNT)}</Text>}
          <Text style={styles.amount}>{ordered}</Text>
        </View>
      )}
    </View>
  );
}

const { fontSizes, fontFamily } = typography;
const styles = StyleSheet.create({
  // The card below lies over its foot.
  head: { gap: Matrics.ms(14), padding: Matrics.ms(18), paddingBottom: Matrics.ms(48) },
  line: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(10) },
  title: { color: COLORS.WHITE, fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs17 },
  name: { flex: 1, color: COLORS.WHITE, fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs14 },
  caption: { color: COLORS.WHITE, fontSize: fontSizes.fs12 },
  amount: { color: COLORS.WHITE, fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs22 },
});
