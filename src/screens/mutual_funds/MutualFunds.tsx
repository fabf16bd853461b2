/*
 * Shows the mutual funds of a client in segments for holdings, investing, orders and transactions.
 * The outer component picks the client, and the inner one holds the state. The hooks for funds,
 * orders and transactions run above the segments, so their state outlives the views that come and
 * go. The funds hook also supplies the sorting and grouping, which the list and the sheet share.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigate, pop } from '../../core/navigation/Navigation';
import { useSelector } from '../../core/store/hooks';
import { i18Key, useTranslation } from '../../i18n';
import { clientIdOnView } from '../../session/selectors';
import { CONST, Matrics } from '../../theme';
import { DefaultHeader } from '../../theme/controls/DefaultHeader';
import { RootView } from '../../theme/controls/RootView';
import { SegmentView } from '../../theme/controls/SegmentView';
import { useLook } from '../../theme/useLook';
import { MyStockHeader } from '../holdings/components/MyStockHeader';
import { Transactions } from '../holdings/components/Transactions';
import { Orders } from '../holdings/orders/Orders';
import { useOrders } from '../holdings/orders/useOrders';
import { TRANSACTION_LAYOUTS } from '../holdings/transactionLayouts';
import { useTransactions } from '../holdings/useTransactions';
import { MFInvest } from './invest/MFInvest';
import { MyFunds } from './MyFunds';
import { SortAndFilterSheet } from './SortAndFilterSheet';
import { useFunds } from './useFunds';

const { MUTUAL_FUND } = CONST.PRODUCT_TYPES;

/** The funds of one client, with the way to new ones. Another client's start anew. */
export function MutualFunds() {
  // As the key, the client's id makes React discard the state of FundsOf when it changes: the
  // segment is "funds" again and the sheet is closed. Without the key, a new client would meet the
  // state of the former one.
  const clientId = useSelector(clientIdOnView) ?? '';
  return <FundsOf key={clientId} clientId={clientId} />;
}

function FundsOf({ clientId }: { clientId: number | '' }) {
  const { theme } = useLook();
  const { t } = useTranslation();
  const [segment, setSegment] = useState<'funds' | 'invest' | 'orders' | 'transactions'>('funds');
  const [sorts, setSorts] = useState(false);
  const funds = useFunds();
  // This hook is told whether its segment is on view; the flag turns true once the client opens
  // the orders.
  const orders = useOrders(MUTUAL_FUND, segment === 'orders');
  const transactions = useTransactions(MUTUAL_FUND);
  // The const assertion keeps the names as literals. Otherwise they would widen to string, which
  // setSegment does not accept.
  const segments = [
    { name: 'funds', label: t(i18Key.MY_FUNDS_LABEL) },
    { name: 'invest', label: t(i18Key.INVEST) },
    { name: 'orders', label: t(i18Key.ORDERS) },
    { name: 'transactions', label: t(i18Key.TRANSACTIONS) },
  ] as const;

  // Only the segment on view decides the loading state: orders that load while the funds are shown
  // do not count. Investing has no hook here, so its entry is undefined and the optional chaining
  // yields undefined. The header with the totals waits until the funds are known, whichever
  // segment is open.
  return (
    <RootView loading={{ funds, orders, transactions, invest: undefined }[segment]?.loading}>
      <DefaultHeader label={t(i18Key.MUTUAL_FUND)} handleBack={() => pop()} />
      {funds.isKnown && (
        <MyStockHeader
          grandAmounts={funds.totals}
          memberIds={[clientId]}
          isPortfolioText
          productTypeId={MUTUAL_FUND}
          onSipDetailsPress={() => navigate('SipDetails', { ClientId: clientId, showListOfMembers: false })}
        />
      )}
      <View style={[styles.panel, { backgroundColor: theme.blockBg }]}>
        <SegmentView segments={segments} selected={segment} onSelect={setSegment} />
        {segment === 'funds' && <MyFunds {...funds} onFilter={() => setSorts(true)} />}
        {segment === 'invest' && <MFInvest ClientId={clientId} />}
        {segment === 'orders' && <Orders {...orders} />}
        {segment === 'transactions' && <Transactions {...transactions} layout={TRANSACTION_LAYOUTS.mutualFund} />}
      </View>
      <SortAndFilterSheet isOpen={sorts} dismissSheet={() => setSorts(false)} sort={funds.sort} group={funds.group} />
    </RootView>
  );
}

/**
 * Without the hidden overflow, the content would paint over the two rounded upper corners.
 */
const styles = StyleSheet.create({
  panel: { flex: 1, borderTopLeftRadius: Matrics.ms(16), borderTopRightRadius: Matrics.ms(16), overflow: 'hidden' },
});
