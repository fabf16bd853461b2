import { useEffect, useEffectEvent, useState } from 'react';
import { currentState } from '../../core/store/current';
import { recordOf } from '../../core/store/fields';
import { useSelector } from '../../core/store/hooks';
import { useLoad } from '../../core/store/useLoad';
import { dayText } from '../../core/utils/days';
import { clientIdOnView, siteId as siteIdOf } from '../../session/selectors';
import { heldIn } from '../dashboard/heldIn';
import type { Product } from './products';

/**
 * What the client on view holds of a product type. The dashboard knows it already, and when it learns of newer money, so
 * does the list; it is asked when the client wants it anew.
 */
export function useHoldings({ type: productType, getList }: Pick<Product, 'type' | 'getList'>) {
  const { load, waitsFor, trouble } = useLoad<'holdings' | 'refresh'>();
  const siteId = useSelector(siteIdOf);
  const clientId = useSelector(clientIdOnView) ?? '';
  const portfolio = useSelector(({ Home }) => recordOf(Home.clientPortfolio));
  const isOnView = useSelector(({ Auth }) => Auth.selectedMembers.some(id => String(id) === String(clientId)));
  /** Who is on view, but not in the portfolio, has sold all. */
  const inPortfolio = () => heldIn(portfolio, clientId, productType) ?? (isOnView && portfolio?.Result ? { holdings: [] } : undefined);
  const [held, setHeld] = useState(inPortfolio);

  async function fetch(what: 'holdings' | 'refresh') {
    const answer = await load(what, getList({ clientId, siteId, productType, transDate: dayText() }));
    if (!answer.ok || answer.asked! < currentState().Blacklist.moneySince) return; // the dashboard's rows are newer
    const { GrandTotal, Result } = answer.value.data ?? {};
    setHeld({ totals: GrandTotal ?? undefined, holdings: Result?.[0]?.ChildData?.[0]?.ChildData ?? [] });
  }
  const open = useEffectEvent(() => held || void fetch('holdings'));
  useEffect(() => void open(), []);

  const follow = useEffectEvent(() => setHeld(shown => inPortfolio() ?? shown));
  useEffect(() => follow(), [portfolio]);

  return {
    totals: held?.totals,
    /** Absent until they are known. */
    holdings: held?.holdings,
    /** Why they are not. */
    trouble,
    loading: waitsFor === 'holdings',
    refreshing: waitsFor === 'refresh',
    reload: () => void fetch('holdings'),
    refresh: () => void fetch('refresh'),
  };
}
