import { useCallback, useMemo, useState } from 'react';
import type { Id } from '../../core/api/endpoint';
import type { CartRow, RecommendedSchemeRow } from '../../core/api/families/research';
import { navigate } from '../../core/navigation/Navigation';
import { rowsOf } from '../../core/store/fields';
import { useSelector } from '../../core/store/hooks';
import { useAsk } from '../../core/store/useAsk';
import { i18Key, i18n } from '../../i18n';
import { siteId as siteIdOf } from '../../session/selectors';
import { discover } from '../../state/discover/slice';
import { Popup } from '../../theme/Popup';
import { changeCart, endOfCartChange } from './changeCart';
import { findCart } from './findCart';

/** The client's cart, as the back end keeps it. */
export function useCart() {
  const ask = useAsk();
  const clientId = useSelector(({ Auth }) => Auth.loggedInUserId) ?? '';
  const siteId = useSelector(siteIdOf) ?? '';
  const [rows, setRows] = useState<CartRow[]>();
  const [isAdding, setIsAdding] = useState(false);
  const inCart = useMemo(() => new Set(rows?.map(({ ScriptId }) => String(ScriptId))), [rows]);

  const reload = useCallback(async () => {
    const load = async () => {
      const answer = await ask(discover.getMFRecommendedAddToCartRequest({ clientId, siteId, themeId: '' }));
      if (answer.ok) setRows(rowsOf(answer.value.MFRecommendedAddToCart));
    };
    // The client may have come back before the cart is what he has made of it.
    const change = endOfCartChange();
    await load();
    if (!change) return;
    await change;
    await load();
  }, [ask, clientId, siteId]);

  const add = useCallback(
    async (scheme: RecommendedSchemeRow, ThemeId: Id = '') => {
      setIsAdding(true);
      const body = { productId: scheme.ScriptId, SiteId: siteId, ThemeId, ClientId: clientId };
      const answer = await changeCart(discover.mfRecommendedAddToCartRequest(body));
      if (!answer.ok && answer.reason === 'dropped') return; // he has signed out
      const MFAddToCartId = answer.ok && answer.value.MFRecommendedAddToCart?.ID;
      const cart = MFAddToCartId ? undefined : await findCart(clientId, siteId);
      const isInCart = MFAddToCartId || cart?.some(({ ScriptId }) => String(ScriptId) === String(scheme.ScriptId));
      setIsAdding(false);
      if (MFAddToCartId) setRows((known = []) => [...known, { ...scheme, MFAddToCartId }]);
      if (cart) setRows(cart);
      else void reload();
      if (isInCart) Popup.success(i18n.t(i18Key.CART_SUCCESS));
      else if (answer.ok || !answer.reason) Popup.error((!answer.ok && answer.message) || i18n.t(i18Key.CART_FAIL));
    },
    [clientId, siteId, reload],
  );

  function open() {
    // A cart that could not be loaded may hold something: the checkout asks for it again.
    if (rows?.length === 0) Popup.error(i18n.t(i18Key.CART_EMPTY));
    else navigate('Purchase', { from: 'cart' });
  }

  return { count: rows?.length ?? 0, has: ({ ScriptId }: RecommendedSchemeRow) => inCart.has(String(ScriptId)), reload, add, isAdding, open };
}
