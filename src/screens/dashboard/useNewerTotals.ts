import { useEffect, useEffectEvent } from 'react';
import type { GrandTotal } from '../../core/api/families/portfolioRecords';
import { useSelector } from '../../core/store/hooks';
import { agrees, type Whose } from './figures';

/** For a page with totals of its own: calls `reload` when the dashboard has got others since. What it loads then is told to nobody. */
export function useNewerTotals(whose: Whose, shown: GrandTotal | null | undefined, reload: () => void) {
  const summary = useSelector(({ Home }) => Home.clientPortfolio);
  const follow = useEffectEvent(() => {
    if (shown && !agrees(whose, shown)) reload();
  });
  useEffect(() => follow(), [summary]);
}
