import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import type { TradeOrderRow } from '../../../core/api/families/reportRecords';
import { i18Key, useTranslation } from '../../../i18n';
import { Matrics, typography } from '../../../theme';
import { PagedList } from '../../../theme/controls/PagedList';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { RenderOrderItem } from './RenderOrderItem';
import type { useOrders } from './useOrders';

type OrdersProps = ReturnType<typeof useOrders> & {
  /** Deposits of the one issuer who takes orders. */
  UsedByCFD?: boolean;
};

/** Orders under their count. There are as many as the back end says, whatever is loaded so far. */
export function Orders({ UsedByCFD = false, ...pages }: OrdersProps) {
  const { accent } = useLook();
  const { t } = useTranslation();
  const renderItem = useCallback((order: TradeOrderRow) => <RenderOrderItem item={order} UsedByCFD={UsedByCFD} />, [UsedByCFD]);

  return (
    <>
      {pages.rows && <Text style={[styles.count, { color: accent }]}>{`${pages.total ?? 0} ${t(i18Key.ORDERS)}`}</Text>}
      <PagedList {...pages} renderItem={renderItem} empty={t(i18Key.EMPTY_ORDERS)} />
    </>
  );
}

const styles = StyleSheet.create({
  count: {
    marginHorizontal: Matrics.ms(14),
    marginVertical: Matrics.ms(10),
    fontFamily: typography.fontFamily.GoogleSans.Medium,
    fontSize: typography.fontSizes.fs13,
  },
});
