import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS, Matrics } from '../../theme';
import { CustomButton } from '../../theme/controls/CustomButton';
import { useLook } from '../../theme/useLook';
import { openOrder, preloadOrder, type BuyMFInfo, type OrderType } from '../mf_orders/openOrder';

const LABELS: Record<OrderType, string> = { BUY: i18Key.BUY, SIP: i18Key.SIP, SELL: i18Key.SELL, SwitchMF: i18Key.SWITCH };

type OrderRowProps = {
  orders: readonly OrderType[];
  /** Kinds that the scheme doesn't take. */
  refused?: readonly OrderType[];
  info: BuyMFInfo;
};

/** Buttons that open the order screens for a scheme. */
export function OrderRow({ orders, refused = [], info }: OrderRowProps) {
  const { brand } = useLook();
  const { t } = useTranslation();
  const preload = useEffectEvent(() => orders.forEach(preloadOrder));
  useEffect(() => preload(), []);

  return (
    <View style={styles.row}>
      {orders.map(type => (
        <CustomButton
          key={type}
          label={t(LABELS[type])}
          disabled={refused.includes(type)}
          onPress={() => openOrder(type, info)}
          customStyle={[styles.button, { backgroundColor: refused.includes(type) ? COLORS.GRAY_1 : brand }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Matrics.ms(12) },
  button: { flex: 1, width: 'auto', height: Matrics.ms(42) },
});
