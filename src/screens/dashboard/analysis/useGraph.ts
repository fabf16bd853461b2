import { useEffect, useMemo, useState } from 'react';
import type { Id } from '../../../core/api/endpoint';
import { recordOf } from '../../../core/store/fields';
import { useSelector } from '../../../core/store/hooks';
import { useAsk } from '../../../core/store/useAsk';
import { dayText } from '../../../core/utils/dayText';
import { siteId as siteIdOf } from '../../../session/selectors';
import { home } from '../../../state/home/slice';
import { useCashflowMode } from '../useCashflowMode';
import { dateFormat, performanceSeries, type PerformancePoint } from './performance';

/** The portfolio's course beside a benchmark: at first the client's own, then the one that he picks. */
export function useGraph(clientId: string) {
  const ask = useAsk();
  const siteId = useSelector(siteIdOf);
  const isCashflowEnabled = useCashflowMode();
  const ownBenchMark = useSelector(({ Home }) => recordOf(Home.clientMasterData)?.DefaultBenchMarkId) || '';
  const [shown, setShown] = useState<{ benchMarkId: Id; series: PerformancePoint[][] }>();
  const [awaited, setAwaited] = useState<Id>();

  async function getGraphData(benchMarkId: Id) {
    setAwaited(benchMarkId);
    const answer = await ask(home.getPerformanceGraphRequest({ clientId, benchMarkId, siteId, isCashflowEnabled, AsOnDate: dayText() }));
    if (answer.ok) setShown({ benchMarkId, series: performanceSeries(answer.value) });
    setAwaited(undefined);
  }
  useEffect(() => void getGraphData(ownBenchMark), [ownBenchMark, isCashflowEnabled]);

  // After a failure it is again the one whose line is on the chart.
  const benchMarkId = awaited ?? shown?.benchMarkId ?? ownBenchMark;
  return {
    series: shown?.series,
    format: useMemo(() => shown && dateFormat(shown.series[0]), [shown]),
    benchMarkId,
    onSelectValue: (picked: Id) => void (String(picked) !== String(benchMarkId) && getGraphData(picked)),
    waiting: awaited !== undefined,
  };
}
