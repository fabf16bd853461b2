import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { rowKey } from '../../core/utils/rowKey';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS, Matrics } from '../../theme';
import { EmptyList } from '../../theme/controls/EmptyList';
import { Loader } from '../../theme/controls/Loader';
import { Trouble } from '../../theme/controls/Trouble';
import { TransactionsHeader } from '../holdings/components/TransactionsHeader';
import type { TransactionLayout } from '../holdings/transactionLayouts';
import { RenderStockOrderItem } from './RenderStockOrderItem';
import type { useHoldingTransactions } from './useHoldingTransactions';

type StockOrderItemProps = ReturnType<typeof useHoldingTransactions> & {
  layout: TransactionLayout;
  isTraded?: boolean;
  /** Stands above them. */
  children?: ReactNode;
};

/** The transactions of one holding. */
export function StockOrderItem({ rows, trouble, loading, load, period, setPeriod, layout, isTraded, children }: StockOrderItemProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.tab}>
      {children}
      <TransactionsHeader label={t(i18Key.TRANSACTIONS)} period={period} setPeriod={setPeriod} />
      {rows?.map(row => (
        <RenderStockOrderItem key={rowKey(row)} item={row} layout={layout} isTraded={isTraded} />
      ))}
      {!rows && trouble && !loading && <Trouble text={trouble} retry={load} />}
      {rows?.length === 0 && !loading && <EmptyList message={t(i18Key.TRANSACTION_MESSAGE)} />}
      <Loader visible={loading} backgroundColor={COLORS.TRANSPARENT} />
    </View>
  );
}

const styles = StyleSheet.create({ tab: { minHeight: Matrics.ms(420) } });
