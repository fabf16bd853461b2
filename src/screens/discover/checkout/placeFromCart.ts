import type { Id } from '../../../core/api/endpoint';
import { dispatch } from '../../../core/store/current';
import { i18Key, i18n } from '../../../i18n';
import { discover } from '../../../state/discover/slice';
import { Popup } from '../../../theme/Popup';
import { placeOrders, type Order, type Placement } from '../../mf_orders/placeOrders';
import type { Item } from './lines';
import { noteOrdered, orderedRows } from './orderedRows';

/**
 * Places the order for what is in the client's cart, and takes it out of there. Until that is done, or the order is known to have
 * failed, the device keeps what was ordered: the app may be closed, and nobody shall buy it again by mistake.
 */
export async function placeFromCart(order: Order, clientId: Id, items: readonly Item[]): Promise<Placement> {
  const rows = items.flatMap(({ MFAddToCartId }) => MFAddToCartId ?? []);
  if (!rows.length) return placeOrders(order);
  const before = await orderedRows(clientId);
  await noteOrdered(clientId, rows);
  const placement = await placeOrders(order);
  if (placement.isPlaced) await noteOrdered(clientId, await clearCart(rows));
  else if (!placement.isInDoubt) await noteOrdered(clientId, before);
  return placement;
}

/** Takes the rows out of the cart, one by one. When one of them fails the rest stays there, and the client learns of it. Gives the rest. */
async function clearCart(rows: readonly Id[]) {
  for (const [at, Id] of rows.entries()) {
    const removed = await dispatch(discover.deleteSchemeFromCartRequest({ Id }));
    if (removed.ok) continue;
    if (removed.reason !== 'dropped') Popup.error(i18n.t(i18Key.ORDERED_STILL_IN_CART));
    return rows.slice(at);
  }
  return [];
}
