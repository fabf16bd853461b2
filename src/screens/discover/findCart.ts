import type { Id } from '../../core/api/endpoint';
import type { CartRow } from '../../core/api/families/research';
import { dispatch } from '../../core/store/current';
import { rowsOf } from '../../core/store/fields';
import { discover } from '../../state/discover/slice';

/** What is in the client's cart at this moment: that tells how a change has ended whose answer got lost. Nothing when nobody knows. */
export async function findCart(clientId: Id, siteId: Id): Promise<CartRow[] | undefined> {
  const answer = await dispatch(discover.getMFRecommendedAddToCartRequest({ clientId, siteId, themeId: '' }));
  return answer.ok ? rowsOf(answer.value.MFRecommendedAddToCart) : undefined;
}
