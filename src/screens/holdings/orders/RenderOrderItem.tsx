import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TradeOrderRow } from '../../../core/api/families/reportRecords';
import { navigate } from '../../../core/navigation/Navigation';
import { writeDay } from '../../../core/utils/days';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../../../theme';
import { Cell } from '../../../theme/controls/Cell';
import { CellRow } from '../../../theme/controls/CellRow';
import { FolioChip } from '../../../theme/controls/FolioChip';
import { SchemeTitle } from '../../../theme/controls/SchemeTitle';
import { SoftShadow } from '../../../theme/controls/SoftShadow';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';
import { orderDetails } from '../../mf_orders/order_details/orderDetailsParams';

type RenderOrderItemProps = { item: TradeOrderRow; UsedByCFD?: boolean };

const timeText = (time: string | undefined) => writeDay(time, 'DD/MM/YYYY hh:mm:ss A');

/** One order: what was ordered, when, and what became of it. */
export const RenderOrderItem = memo(function RenderOrderItem({ item, UsedByCFD }: RenderOrderItemProps) {
  const { theme } = useLook();
  const { t } = useTranslation();
  const hasFailed = item.TransactionStatus?.toLowerCase() === 'failed';

  return (
    <SoftShadow style={[styles.card, { backgroundColor: theme.backgroundCard }]}>
      <Touchable onPress={() => navigate('OrderDetails', orderDetails(item, UsedByCFD))} style={styles.content}>
        <View style={styles.top}>
          <Text style={[styles.time, { color: theme.cardTitles }]}>{timeText(item.TransactionDate)}</Text>
          <Text style={styles.kind}>{item.Transaction}</Text>
        </View>
        <SchemeTitle code={item.Logo} picture={UsedByCFD ? IMAGES.Shriram_Logo : undefined} name={item.SecurityName ?? ''}>
          {item.FolioNo ? <FolioChip folio={item.FolioNo} /> : null}
        </SchemeTitle>
        <CellRow>
          <Cell label={t(i18Key.UCC)} value={item.TradeCode} />
          <Cell label={t(i18Key.ORDER_STATUS)} value={item.TransactionStatus} color={hasFailed ? COLORS.RED_COLOR : undefined} />
        </CellRow>
      </Touchable>
    </SoftShadow>
  );
});

const { fontSizes, fontFamily } = typography;
const styles = StyleSheet.create({
  card: { marginBottom: Matrics.ms(12) },
  content: { gap: Matrics.ms(10), padding: Matrics.ms(12) },
  top: { flexDirection: 'row', justifyContent: 'space-between' },
  time: { fontSize: fontSizes.fs11 },
  kind: { width: '50%', textAlign: 'right', color: COLORS.GREEN, fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs12 },
});
