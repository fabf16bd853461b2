import type { Ask } from '../../../core/store/useAsk';
import { discover } from '../../../state/discover/slice';
import type { Item } from './lines';

/** Takes what was bought out of the cart, one by one. When one of them fails the rest stays there. */
export async function clearCart(ask: Ask, items: readonly Item[]) {
  for (const { MFAddToCartId: Id } of items) {
    if (Id && !(await ask(discover.deleteSchemeFromCartRequest({ Id }))).ok) return;
  }
}
