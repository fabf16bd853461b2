/*
 * Puts together one order's card: its payment, the exchange buttons, the steps of its log, its
 * facts and two buttons that lead elsewhere. It holds no order data in state; the caller brings
 * the order, the logs and the handlers. An order with `UsedByCFD` gets neither exchange buttons
 * nor log, whatever is passed in.
 */
import { StyleSheet, View } from 'react-native';
import type { OrderStatusLogRow } from '../../../core/api/families/reportRecords';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, IMAGES, Matrics } from '../../../theme';
import { CustomButton } from '../../../theme/controls/CustomButton';
import { Icon } from '../../../theme/controls/Icon';
import { SoftShadow } from '../../../theme/controls/SoftShadow';
import { Trouble } from '../../../theme/controls/Trouble';
import { useLook } from '../../../theme/useLook';
import { ExchangeButtons } from './ExchangeButtons';
import { OrderFacts } from './OrderFacts';
import { PaymentStatus } from './PaymentStatus';
import { isPaymentKnown, type ShownOrder } from './shownOrder';
import { StatusView } from './StatusView';

type OrderStatusProps = {
  order: ShownOrder;
  /** Why its record is not there. */
  trouble?: string;
  /**
   * Handed to the trouble notice, so it has no effect while the payment is shown instead.
   */
  retry?: () => void;
  /**
   * Drawn in the order given, which should run from first step to last. A missing list counts as
   * empty.
   */
  orderLogs?: readonly OrderStatusLogRow[];
  handlePortfolio: () => void;
  /** Absent while nobody knows which fund it is. */
  handleFundDetail?: () => void;
  /**
   * This and the next one end up in `exchange` and are spread into the exchange buttons. So does a
   * new prop that the signature doesn't pick out by name.
   */
  handleRefreshOrderStatus: () => void;
  handleRetriggerEmail: () => void;
};

/** How an order came on, what can be done about it, and what was agreed. */
export function OrderStatus({ order, trouble, retry, orderLogs = [], handlePortfolio, handleFundDetail, ...exchange }: OrderStatusProps) {
  const { theme, brand, accent } = useLook();
  const { t } = useTranslation();
  // Trouble takes the place of the payment only while the payment is unknown: a deposit whose row
  // already says it is paid keeps its status even if its record fails to load. Of three logs the
  // one at index 2 is the last and gets no line below it. Without `handleFundDetail` the fund
  // button is both disabled and grey.
  return (
    <SoftShadow style={[styles.card, { backgroundColor: theme.blockBg }]}>
      <Icon source={IMAGES.LINE} size={Matrics.ms(40)} style={styles.handle} />
      {trouble && !isPaymentKnown(order) ? (
        <Trouble text={trouble} retry={retry} style={styles.trouble} />
      ) : (
        <PaymentStatus order={order} />
      )}
      {!order.UsedByCFD && <ExchangeButtons order={order} {...exchange} />}
      {!order.UsedByCFD && orderLogs.length > 0 && (
        <View>
          {orderLogs.map((log, at) => (
            <StatusView key={at} log={log} isLast={at === orderLogs.length - 1} />
          ))}
        </View>
      )}
      <OrderFacts order={order} />
      <View style={styles.buttons}>
        <CustomButton
          label={t(i18Key.MY_PORTFOLIO)}
          onPress={handlePortfolio}
          customStyle={[styles.button, styles.outline, { borderColor: accent }]}
          labelStyles={{ color: accent }}
        />
        <CustomButton
          label={t(i18Key.VIEW_FUND)}
          disabled={!handleFundDetail}
          onPress={handleFundDetail}
          customStyle={[styles.button, { backgroundColor: handleFundDetail ? brand : COLORS.GRAY_1 }]}
        />
      </View>
    </SoftShadow>
  );
}

/**
 * The negative top margin pulls the card up over whatever stands above it, which has to leave room
 * for that.
 */
const styles = StyleSheet.create({
  card: { gap: Matrics.ms(16), marginTop: -Matrics.ms(28), padding: Matrics.ms(16), borderRadius: Matrics.ms(24) },
  handle: { alignSelf: 'center', height: Matrics.ms(6) },
  trouble: { paddingVertical: Matrics.ms(8) },
  buttons: { flexDirection: 'row', gap: Matrics.ms(12) },
  button: { flex: 1, width: 'auto' },
  outline: { borderWidth: 1, backgroundColor: COLORS.TRANSPARENT },
});
