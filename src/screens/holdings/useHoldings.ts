import { useEffect, useEffectEvent, useState } from 'react';
import { currentState } from '../../core/store/current';
import { recordOf } from '../../core/store/fields';
import { useSelector } from '../../core/store/hooks';
import { useLoad } from '../../core/store/useLoad';
import { dayText } from '../../core/utils/dayText';
import { clientIdOnView, siteId as siteIdOf } from '../../session/selectors';
import { heldIn } from './heldIn';
import type { Product } from './products';
import { refreshDashboard } from './refreshDashboard';

/** What the client on view holds of a product type. The dashboard knows it already; it is asked when he wants it anew. */
export function useHoldings({ type: productType, getList }: Pick<Product, 'type' | 'getList'>) {
  const { load, waitsFor, trouble } = useLoad<'holdings' | 'refresh'>();
  const siteId = useSelector(siteIdOf);
  const clientId = useSelector(clientIdOnView) ?? '';
  const [held, setHeld] = useState(() => heldIn(recordOf(currentState().Home.clientPortfolio), clientId, productType));

  async function fetch(what: 'holdings' | 'refresh') {
    const answer = await load(what, getList({ clientId, siteId, productType, transDate: dayText() }));
    if (!answer.ok) return;
    const portfolio = answer.value.data ?? {};
    const { GrandTotal, Result } = portfolio;
    setHeld({ totals: GrandTotal ?? undefined, holdings: Result?.[0]?.ChildData?.[0]?.ChildData ?? [] });
    refreshDashboard(productType, String(clientId), portfolio);
  }
  const open = useEffectEvent(() => held || void fetch('holdings'));
  useEffect(() => void open(), []);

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
