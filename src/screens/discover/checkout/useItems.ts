import { useEffect, useEffectEvent, useState } from 'react';
import type { Id } from '../../../core/api/endpoint';
import { pop } from '../../../core/navigation/Navigation';
import { useSelector } from '../../../core/store/hooks';
import { useAsk } from '../../../core/store/useAsk';
import { useLoad } from '../../../core/store/useLoad';
import { i18Key, i18n } from '../../../i18n';
import { siteId as siteIdOf } from '../../../session/selectors';
import { discover } from '../../../state/discover/slice';
import { Popup } from '../../../theme/Popup';
import type { PurchaseParams } from '../openScheme';
import type { Item } from './lines';

/** What is bought. The checkout closes when there is nothing. */
export function useItems(params: PurchaseParams, clientId: Id) {
  const { load } = useLoad<'cart'>();
  const ask = useAsk();
  const siteId = useSelector(siteIdOf) ?? '';
  const [items, setItems] = useState<readonly Item[]>();
  const [isRemoving, setIsRemoving] = useState(false);

  function take(next: readonly Item[], otherwise: string) {
    if (next.length) return setItems(next);
    Popup.error(i18n.t(otherwise));
    return pop();
  }
  const open = useEffectEvent(async () => {
    if (params.from !== 'cart') return take(params.scheme?.ScriptId ? [params.scheme] : [], i18Key.SELECT_SCHEME);
    const cart = await load('cart', discover.getMFRecommendedAddToCartRequest({ clientId, siteId, themeId: '' }));
    return cart.ok ? take(cart.value.MFRecommendedAddToCart ?? [], i18Key.CART_EMPTY) : pop();
  });
  useEffect(() => void open(), []);

  async function remove(item: Item) {
    setIsRemoving(true);
    const removed = await ask(discover.deleteSchemeFromCartRequest({ Id: item.MFAddToCartId ?? '' }));
    setIsRemoving(false);
    if (!removed.ok) return void (removed.reason || Popup.error(i18n.t(i18Key.CART_DELETE_FAIL)));
    Popup.success(i18n.t(i18Key.CART_DELETE_SUCESS));
    return take((items ?? []).filter(other => other !== item), i18Key.CART_EMPTY);
  }

  return { items, remove, isRemoving };
}
