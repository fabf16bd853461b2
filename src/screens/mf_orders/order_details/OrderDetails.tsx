import { ScrollView } from 'react-native';
import { goHome, navigate, pop } from '../../../core/navigation/Navigation';
import { rowKey } from '../../../core/utils/rowKey';
import { i18Key, useTranslation } from '../../../i18n';
import { DefaultHeader } from '../../../theme/controls/DefaultHeader';
import { RootView } from '../../../theme/controls/RootView';
import type { OrderDetailsParams } from './orderDetailsParams';
import { OrderHead } from './OrderHead';
import { OrderStatus } from './OrderStatus';
import { useOrder } from './useOrder';

/** One order after it was placed. A press on another one while this page opens starts it anew. */
export const OrderDetails = ({ route: { params } }: { route: { params: OrderDetailsParams } }) => (
  <Order key={rowKey(params.orderData)} params={params} />
);

function Order({ params }: { params: OrderDetailsParams }) {
  const { t } = useTranslation();
  const { order, trouble, retry, report, log, loading, refresh, payAgain } = useOrder(params);
  const openFund = order.ProductID ? () => navigate('MfInvestDetails', { MfInfo: { value: order.ProductID } }) : undefined;

  return (
    <RootView loading={loading}>
      <DefaultHeader label={t(i18Key.ORDER_DETAILS)} handleBack={() => pop()} />
      <ScrollView showsVerticalScrollIndicator={false}>
        <OrderHead order={order} report={report} />
        <OrderStatus
          order={order}
          trouble={trouble}
          retry={retry}
          orderLogs={log}
          handlePortfolio={goHome}
          handleFundDetail={order.UsedByCFD ? goHome : openFund}
          handleRefreshOrderStatus={refresh}
          handleRetriggerEmail={payAgain}
        />
      </ScrollView>
    </RootView>
  );
}
