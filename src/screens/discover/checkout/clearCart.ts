import type { Send } from '../../../core/store/useAsk';
import { i18Key, i18n } from '../../../i18n';
import { discover } from '../../../state/discover/slice';
import { Popup } from '../../../theme/Popup';
import type { Item } from './lines';

/** Takes what was bought out of the cart, one by one. When one of them fails the rest stays there, and the client learns of it: nobody shall buy it again by mistake. */
export async function clearCart(ask: Send, items: readonly Item[]) {
  for (const { MFAddToCartId: Id } of items) {
    if (!Id) continue;
    const removed = await ask(discover.deleteSchemeFromCartRequest({ Id }));
    if (removed.ok) continue;
    return removed.reason === 'dropped' ? undefined : Popup.error(i18n.t(i18Key.ORDERED_STILL_IN_CART));
  }
}
