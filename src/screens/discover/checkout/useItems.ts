import { useEffect, useEffectEvent, useState } from 'react';
import type { Id } from '../../../core/api/endpoint';
import { pop } from '../../../core/navigation/Navigation';
import { dispatch } from '../../../core/store/current';
import { rowsOf } from '../../../core/store/fields';
import { useSelector } from '../../../core/store/hooks';
import { tellTrouble } from '../../../core/store/trouble';
import { useHeldRun } from '../../../core/store/useHeldRun';
import { useLoad } from '../../../core/store/useLoad';
import { i18Key, i18n } from '../../../i18n';
import { siteId as siteIdOf } from '../../../session/selectors';
import { discover } from '../../../state/discover/slice';
import { Popup } from '../../../theme/Popup';
import type { PurchaseParams } from '../openScheme';
import type { Item } from './lines';
import { orderedRows } from './orderedRows';

/** What is bought. The checkout closes when there is nothing. */
export function useItems(params: PurchaseParams, clientId: Id) {
  const { load } = useLoad<'cart'>();
  const siteId = useSelector(siteIdOf) ?? '';
  const [items, setItems] = useState<readonly Item[]>();
  /** Said when the cart holds what may be bought already. */
  const [doubt, setDoubt] = useState<string>();
  const { run, isRunning: isRemoving } = useHeldRun();

  function take(next: readonly Item[], otherwise: string) {
    if (next.length) return setItems(next);
    Popup.error(i18n.t(otherwise));
    return pop();
  }
  async function loadCart() {
    const cart = await load('cart', discover.getMFRecommendedAddToCartRequest({ clientId, siteId, themeId: '' }));
    return cart.ok ? rowsOf(cart.value.MFRecommendedAddToCart) : undefined;
  }
  const open = useEffectEvent(async () => {
    if (params.from !== 'cart') return take(params.scheme?.ScriptId ? [params.scheme] : [], i18Key.SELECT_SCHEME);
    const ordered = (await orderedRows(clientId)).map(String);
    const cart = await loadCart();
    if (!cart) return pop();
    if (cart.some(({ MFAddToCartId }) => ordered.includes(String(MFAddToCartId)))) setDoubt(i18n.t(i18Key.ORDER_IN_DOUBT));
    return take(cart, i18Key.CART_EMPTY);
  });
  useEffect(() => void open(), []);

  async function remove({ MFAddToCartId: Id = '' }: Item) {
    const removed = await dispatch(discover.deleteSchemeFromCartRequest({ Id }));
    if (!removed.ok && removed.reason === 'dropped') return; // he has signed out
    // An answer may have got lost: the cart tells how it ended.
    const cart = removed.ok ? items!.filter(({ MFAddToCartId }) => MFAddToCartId !== Id) : await loadCart();
    if (!cart || cart.some(({ MFAddToCartId }) => MFAddToCartId === Id)) return tellTrouble(removed, i18n.t(i18Key.CART_DELETE_FAIL));
    Popup.success(i18n.t(i18Key.CART_DELETE_SUCESS));
    take(cart, i18Key.CART_EMPTY);
  }

  return { items, remove: (item: Item) => run(() => remove(item)), isRemoving, doubt, forgetDoubt: () => setDoubt(undefined) };
}
