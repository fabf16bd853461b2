import type { HoldingRow } from '../../core/api/families/portfolioRecords';
import { rowsOf } from '../../core/store/fields';
import { useSelector } from '../../core/store/hooks';
import { useLookUp } from '../../core/store/useLookUp';
import { clientIdOnView, siteId as siteIdOf } from '../../session/selectors';
import { invest } from '../../state/invest/slice';

/** What was put into a holding and what it was worth, from its first day to today. */
export function useHoldingGraph({ ScriptId }: HoldingRow) {
  const clientId = useSelector(clientIdOnView) ?? '';
  const siteId = useSelector(siteIdOf);
  const { answer, loading, trouble, retry } = useLookUp(invest.getGraphDetailsRequest({ clientId, scriptId: ScriptId ?? 0, siteId }));
  return { rows: rowsOf(answer), loading, trouble, retry };
}
