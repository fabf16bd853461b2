import { useMemo } from 'react';
import { useSelector } from '../../../core/store/hooks';
import { home } from '../../../state/home/slice';
import { useGraph } from './useGraph';
import { useRows } from './useRows';
import { marketCaps, topHoldings, topSectors } from './weights';

/** The portfolio on view from three sides: over time, by its parts, and by its largest holdings. */
export function useAnalysis() {
  const clientId = useSelector(({ Auth }) => Auth.selectedMembers.join());
  const { rows: benchMarks } = useRows(() => home.getBenchMarkListRequest());
  const holdings = useRows(() => home.getHoldingsRequest({ clientId }));
  const sectors = useRows(() => home.getSectorAllocationRequest({ clientId }));
  const caps = useRows(() => home.getMarketCapitalRequest({ clientId }));
  const graph = useGraph(clientId);
  const failed = [holdings, sectors, caps, graph].filter(({ retry }) => retry);

  return {
    graph,
    benchMarks,
    /** Only one that is in the list can be shown by its name. */
    benchMark: benchMarks?.find(({ ID }) => String(ID) === String(graph.benchMarkId)),
    sectors: useMemo(() => topSectors(sectors.rows ?? []), [sectors.rows]),
    marketCaps: useMemo(() => marketCaps(caps.rows ?? []), [caps.rows]),
    equity: useMemo(() => topHoldings(holdings.rows ?? [], 'Equity'), [holdings.rows]),
    debt: useMemo(() => topHoldings(holdings.rows ?? [], 'Debt'), [holdings.rows]),
    loading: graph.waiting || !benchMarks || !holdings.rows || !sectors.rows,
    /** There when a part could not be loaded. */
    retry: failed.length ? () => failed.forEach(({ retry }) => void retry?.()) : undefined,
    trouble: failed[0]?.trouble,
  };
}
