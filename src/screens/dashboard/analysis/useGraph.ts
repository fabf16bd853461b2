import { useEffect, useMemo, useState } from 'react';
import type { Id } from '../../../core/api/endpoint';
import type { GrandTotal } from '../../../core/api/families/portfolioRecords';
import { recordOf, rowsOf } from '../../../core/store/fields';
import { useSelector } from '../../../core/store/hooks';
import { troubleOf } from '../../../core/store/trouble';
import { useAsk } from '../../../core/store/useAsk';
import { dayText } from '../../../core/utils/days';
import { siteId as siteIdOf } from '../../../session/selectors';
import { home } from '../../../state/home/slice';
import { newTotals } from '../figures';
import { cashflowMode } from '../cashflowMode';
import { useNewerTotals } from '../useNewerTotals';
import { dateFormat, performanceSeries, totalToday, type PerformancePoint } from './performance';

/** The portfolio's course beside a benchmark: at first the client's own, then the one that he picks. */
export function useGraph(clientId: string) {
  const ask = useAsk();
  const siteId = useSelector(siteIdOf);
  const isCashflowEnabled = useSelector(cashflowMode);
  const ownBenchMark = useSelector(({ Home }) => recordOf(Home.clientMasterData)?.DefaultBenchMarkId) || '';
  const [shown, setShown] = useState<{ benchMarkId: Id; series: PerformancePoint[][]; total?: GrandTotal }>();
  const [awaited, setAwaited] = useState<Id>();
  const [trouble, setTrouble] = useState<string>();

  async function getGraphData(benchMarkId: Id, tells = true) {
    setAwaited(benchMarkId);
    const answer = await ask(home.getPerformanceGraphRequest({ clientId, benchMarkId, siteId, isCashflowEnabled, AsOnDate: dayText() }));
    setAwaited(undefined);
    setTrouble(troubleOf(answer));
    if (!answer.ok) return;
    const rows = rowsOf(answer.value).filter(({ Date }) => Date);
    const total = totalToday(rows);
    setShown({ benchMarkId, series: performanceSeries(rows), total });
    if (tells) void newTotals({ clientId }, total);
  }
  useEffect(() => void getGraphData(ownBenchMark), [ownBenchMark, isCashflowEnabled]);

  // After a failure it is again the one whose line is on the chart.
  const benchMarkId = awaited ?? shown?.benchMarkId ?? ownBenchMark;
  useNewerTotals({ clientId }, shown?.total, () => void getGraphData(benchMarkId, false));

  return {
    series: shown?.series,
    format: useMemo(() => shown && dateFormat(shown.series[0]), [shown]),
    benchMarkId,
    onSelectValue: (picked: Id) => void (String(picked) !== String(benchMarkId) && getGraphData(picked)),
    waiting: awaited !== undefined,
    trouble,
    retry: trouble && !shown ? () => void getGraphData(benchMarkId) : undefined,
  };
}
