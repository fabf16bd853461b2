import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pop } from '../../core/navigation/Navigation';
import { preload } from '../../core/navigation/preload';
import { useSelector } from '../../core/store/hooks';
import { i18Key, useTranslation } from '../../i18n';
import { clientIdOnView } from '../../session/selectors';
import { CONST, Matrics } from '../../theme';
import { DefaultHeader } from '../../theme/controls/DefaultHeader';
import { RootView } from '../../theme/controls/RootView';
import { SegmentView } from '../../theme/controls/SegmentView';
import { useLook } from '../../theme/useLook';
import { Holdings } from './components/Holdings';
import { MyStockHeader } from './components/MyStockHeader';
import { Transactions } from './components/Transactions';
import { Orders } from './orders/Orders';
import { useOrders } from './orders/useOrders';
import { PRODUCTS, type Product, type ProductRoute } from './products';
import { useHoldings } from './useHoldings';
import { useSelection } from './useSelection';
import { useTransactions } from './useTransactions';

/** What one client holds of a product type; the route says which. Another client's list starts anew. */
export function HoldingListScreen({ route }: { route: { name: ProductRoute } }) {
  const clientId = useSelector(clientIdOnView) ?? '';
  useEffect(() => void preload('StockDetails'), []);
  return <HoldingList key={clientId} clientId={clientId} product={PRODUCTS[route.name]} />;
}

function HoldingList({ clientId, product }: { clientId: number | ''; product: Product }) {
  const { theme } = useLook();
  const { t } = useTranslation();
  const [segment, setSegment] = useState<'holdings' | 'orders' | 'transactions'>('holdings');
  const holdings = useHoldings(product);
  const selection = useSelection(product.type, holdings.holdings);
  const orders = useOrders(product.type, segment === 'orders');
  const transactions = useTransactions(product.type, product.oldestFirst ? CONST.ASC : CONST.DESC);
  const segments = [
    { name: 'holdings', label: t(product.own) } as const,
    ...(product.hasOrders ? [{ name: 'orders', label: t(i18Key.ORDERS) } as const] : []),
    { name: 'transactions', label: t(i18Key.TRANSACTIONS) } as const,
  ];

  return (
    <RootView loading={{ holdings, orders, transactions }[segment].loading}>
      <DefaultHeader label={t(product.title)} handleBack={() => pop()} />
      {holdings.holdings && <MyStockHeader grandAmounts={holdings.totals} memberIds={[clientId]} isPortfolioText />}
      <View style={[styles.panel, { backgroundColor: theme.blockBg }]}>
        <SegmentView segments={segments} selected={segment} onSelect={setSegment} />
        {segment === 'holdings' && <Holdings {...holdings} product={product} selection={selection} />}
        {segment === 'orders' && <Orders {...orders} UsedByCFD />}
        {segment === 'transactions' && <Transactions {...transactions} layout={product.transactions} />}
      </View>
    </RootView>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, borderTopLeftRadius: Matrics.ms(16), borderTopRightRadius: Matrics.ms(16), overflow: 'hidden' },
});
