import type { Id } from '../../../core/api/endpoint';
import { Navigation } from '../../../core/navigation/Navigation';
import { dispatch } from '../../../core/store/current';
import type { Ask } from '../../../core/store/useAsk';
import { blacklist } from '../../../state/blacklist/slice';
import { home } from '../../../state/home/slice';
import { IMAGES } from '../../../theme';
import { Popup } from '../../../theme/Popup';
import type { OrderDetailsParams } from '../../mf_orders/order_details/orderDetailsParams';

const DASHBOARD = { name: 'Dashboard' } as const;

/** Shows the order of a deposit whose payment has ended. The application and its payment page can't be gone back to. */
export async function openDepositOrder(ask: Ask, orderId: Id | null | undefined) {
  dispatch(home.setDashboardAPICallDate(null)); // a deposit is new money: the next dashboard loads everything
  const answer = await ask(blacklist.getOrderById({ params: { orderId: orderId ?? '' } }));
  if (!answer.ok) {
    Popup.error('Unable to fetch order details');
    return Navigation.reset(0, [DASHBOARD]);
  }
  const order = answer.value as OrderDetailsParams['orderData'];
  const params: OrderDetailsParams = {
    Name: 'Shriram Finance',
    Icon: IMAGES.Shriram_Logo,
    UsedByCFD: true,
    orderData: { ...order, ProductType: 'Fixed Deposit', SchemeType: order.scheme, OrderType: 'Buy' },
  };
  return Navigation.reset(1, [DASHBOARD, { name: 'OrderDetails', params }]);
}
