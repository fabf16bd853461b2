/*
 * Keeps the lines of the chart for one client and one benchmark, and asks for them anew when
 * something they rest on changes. Three things start `getGraphData`: the effect, a pick by the
 * client, and newer money. `awaited` holds the benchmark that is asked for, `shown` the one last
 * answered with its lines, and what the hook returns is derived from these two and `trouble`.
 */
import { useEffect, useMemo, useState } from 'react';
import type { Id } from '../../../core/api/endpoint';
import { recordOf, rowsOf } from '../../../core/store/fields';
import { useSelector } from '../../../core/store/hooks';
import { followUp, useNewerMoney } from '../../../core/store/money';
import { troubleOf } from '../../../core/store/trouble';
import { OVERTAKEN, useAsk } from '../../../core/store/useAsk';
import { dayText } from '../../../core/utils/days';
import { siteId as siteIdOf } from '../../../session/selectors';
import { home } from '../../../state/home/slice';
import { cashflowMode } from '../cashflowMode';
import { dateFormat, performanceSeries, type PerformancePoint } from './performance';

/** The portfolio's course beside a benchmark: at first the client's own, then the one that he picks. */
export function useGraph(clientId: string) {
  const ask = useAsk();
  const siteId = useSelector(siteIdOf);
  const isCashflowEnabled = useSelector(cashflowMode);
  const ownBenchMark = useSelector(({ Home }) => recordOf(Home.clientMasterData)?.DefaultBenchMarkId) || '';
  const [shown, setShown] = useState<{ benchMarkId: Id; series: PerformancePoint[][]; asked?: number }>();
  const [awaited, setAwaited] = useState<Id>();
  const [trouble, setTrouble] = useState<string>();

  async function getGraphData(benchMarkId: Id, isOld = false) {
    // Set before the request leaves, so that the picked benchmark counts as chosen at once while
    // the old line is still drawn.
    setAwaited(benchMarkId);
    const request = home.getPerformanceGraphRequest({ clientId, benchMarkId, siteId, isCashflowEnabled, AsOnDate: dayText() });
    const answer = await ask(isOld ? followUp(request) : request);
    // A newer request has taken over `awaited`. Clearing it here would end the waiting too early.
    if (answer === OVERTAKEN) return;
    setAwaited(undefined);
    setTrouble(troubleOf(answer));
    // A failed pick leaves the earlier line standing. A failed follow-up takes it away, because
    // newer money has shown it to be old.
    if (!answer.ok) return isOld ? setShown(undefined) : undefined;
    const rows = rowsOf(answer.value).filter(({ Date }) => Date);
    setShown({ benchMarkId, series: performanceSeries(rows), asked: answer.asked });
  }
  useEffect(() => void getGraphData(ownBenchMark), [ownBenchMark, isCashflowEnabled]);

  // After a failure it is again the one whose line is on the chart.
  const benchMarkId = awaited ?? shown?.benchMarkId ?? ownBenchMark;
  useNewerMoney(shown?.asked, () => void getGraphData(benchMarkId, true));

  return {
    series: shown?.series,
    format: useMemo(() => shown && dateFormat(shown.series[0]), [shown]),
    benchMarkId,
    // Ids are compared as text, so 2 and "2" are the same benchmark and start no request.
    onSelectValue: (picked: Id) => void (String(picked) !== String(benchMarkId) && getGraphData(picked)),
    waiting: awaited !== undefined,
    trouble,
    retry: trouble && !shown ? () => void getGraphData(benchMarkId) : undefined,
  };
}
