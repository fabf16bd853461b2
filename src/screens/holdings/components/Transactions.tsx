import { useCallback } from 'react';
import type { TransactionRow } from '../../../core/api/families/reportRecords';
import { i18Key, useTranslation } from '../../../i18n';
import { PagedList } from '../../../theme/controls/PagedList';
import type { TransactionLayout } from '../transactionLayouts';
import type { useTransactions } from '../useTransactions';
import { RenderTransactionItem } from './RenderTransactionItem';
import { TransactionsHeader } from './TransactionsHeader';

type TransactionsProps = ReturnType<typeof useTransactions> & { layout: TransactionLayout };

/** The transactions of a product type, all of them or those of a period. */
export function Transactions({ period, setPeriod, layout, ...pages }: TransactionsProps) {
  const { t } = useTranslation();
  const renderItem = useCallback((row: TransactionRow) => <RenderTransactionItem item={row} layout={layout} />, [layout]);

  return (
    <>
      <TransactionsHeader period={period} setPeriod={setPeriod} />
      <PagedList {...pages} renderItem={renderItem} empty={t(i18Key.TRANSACTION_MESSAGE)} />
    </>
  );
}
