import { IMAGES_PATH } from '../../../core/api/addresses';
import type { Id } from '../../../core/api/endpoint';
import type { OrderRecord, TradeOrderRow } from '../../../core/api/families/reportRecords';
import { IMAGES } from '../../../theme/images';

/** What the page of an order is opened with. */
export type OrderDetailsParams = {
  /** A deposit that was just paid brings its own record. */
  orderData: TradeOrderRow & Partial<OrderRecord> & { ProductType?: string; SchemeType?: string; scheme?: string };
  Name: string;
  /** Address of the fund house's logo. */
  Logo?: string | null;
  /** In its place, a picture of the app. */
  Icon?: number;
  UsedByCFD?: true;
  /** Whose order it is, when he is not the client on view. */
  clientId?: Id;
  /** Its payment page has just said so. */
  isPaid?: boolean;
};

export function orderDetails(order: TradeOrderRow, UsedByCFD = false): OrderDetailsParams {
  const Name = order.SecurityName ?? '';
  return UsedByCFD
    ? { orderData: { ...order, ProductType: 'Fixed Deposit' }, Name, Icon: IMAGES.Shriram_Logo, UsedByCFD }
    : { orderData: order, Name, Logo: order.Logo == null ? null : `${IMAGES_PATH.STOCK_IMAGE}${order.Logo}.png` };
}
