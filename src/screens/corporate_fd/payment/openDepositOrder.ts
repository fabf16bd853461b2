import { Navigation } from '../../../core/navigation/Navigation';
import { dispatch } from '../../../core/store/current';
import type { Ask } from '../../../core/store/useAsk';
import { joined } from '../../../core/utils/texts';
import { blacklist } from '../../../state/blacklist/slice';
import { home } from '../../../state/home/slice';
import { IMAGES } from '../../../theme';
import { Popup } from '../../../theme/Popup';
import type { OrderDetailsParams } from '../../mf_orders/order_details/orderDetailsParams';
import { closeDeposit } from './openDeposits';
import type { CFDPaymentParams } from './paymentPage';

const DASHBOARD = { name: 'Dashboard' } as const;

/**
 * Shows the order of a deposit whose payment has ended. The application and its payment page can't be gone back to. `news` is
 * what its client hasn't read yet, and would read in the order.
 */
export async function openDepositOrder(
  ask: Ask,
  { orderId, transactionNO }: Pick<CFDPaymentParams, 'orderId' | 'transactionNO'>,
  news?: string,
) {
  dispatch(home.setDashboardAPICallDate(null)); // a deposit is new money: the next dashboard loads everything
  const answer = await ask(blacklist.getOrderById({ params: { orderId: orderId ?? '' } }));
  await closeDeposit(transactionNO); // not before: who hasn't read the news, and closes the app now, is led here once more
  if (!answer.ok) {
    Popup.error(joined([news, 'Unable to fetch order details']));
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
