import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, Matrics, typography } from '../../../theme';
import { CustomButton } from '../../../theme/controls/CustomButton';
import { useLook } from '../../../theme/useLook';
import { canRefresh, paymentAction } from './atExchange';
import type { ShownOrder } from './shownOrder';

type ExchangeButtonsProps = { order: ShownOrder; handleRetriggerEmail: () => void; handleRefreshOrderStatus: () => void };

/** What a client can do about an order that waits at the exchange. */
export function ExchangeButtons({ order, handleRetriggerEmail, handleRefreshOrderStatus }: ExchangeButtonsProps) {
  const { brand, accent } = useLook();
  const { t } = useTranslation();
  const payment = paymentAction(order);
  if (!payment && !canRefresh(order)) return null;
  return (
    <View style={styles.row}>
      {payment && (
        <CustomButton
          label={t(payment)}
          onPress={handleRetriggerEmail}
          customStyle={[styles.button, { backgroundColor: brand }]}
          labelStyles={styles.label}
        />
      )}
      {canRefresh(order) && (
        <CustomButton
          label={t(i18Key.REFRESH_TRANSACTION_STATUS)}
          onPress={handleRefreshOrderStatus}
          customStyle={[styles.button, styles.outline, { borderColor: accent }]}
          labelStyles={[styles.label, { color: accent }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Matrics.ms(12) },
  button: { flex: 1, width: 'auto', height: Matrics.ms(52) },
  outline: { borderWidth: 1, backgroundColor: COLORS.TRANSPARENT },
  label: { fontSize: typography.fontSizes.fs12 },
});
