import type { Ask } from '../../../core/store/useAsk';
import { discover } from '../../../state/discover/slice';
import { Popup } from '../../../theme/Popup';
import type { Item } from './lines';

/** Said when bought schemes are still offered: nobody shall buy them again by mistake. */
const STILL_THERE = 'What you have ordered could not be taken out of your cart. Please remove it there before you order again.';

/** Takes what was bought out of the cart, one by one. When one of them fails the rest stays there, and the client learns of it. */
export async function clearCart(ask: Ask, items: readonly Item[]) {
  for (const { MFAddToCartId: Id } of items) {
    if (!Id) continue;
    const removed = await ask(discover.deleteSchemeFromCartRequest({ Id }));
    if (removed.ok) continue;
    return removed.reason === 'dropped' ? undefined : Popup.error(STILL_THERE);
  }
}
