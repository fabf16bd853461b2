import { useEffect, useEffectEvent, useState } from 'react';
import type { GraphRow, HoldingRow } from '../../core/api/families/portfolioRecords';
import { rowsOf } from '../../core/store/fields';
import { useSelector } from '../../core/store/hooks';
import { useLoad } from '../../core/store/useLoad';
import { clientIdOnView, siteId as siteIdOf } from '../../session/selectors';
import { invest } from '../../state/invest/slice';

/** What was put into a holding and what it was worth, from its first day to today. */
export function useHoldingGraph({ ScriptId = 0 }: HoldingRow) {
  const { load, trouble } = useLoad<'graph'>();
  const clientId = useSelector(clientIdOnView) ?? '';
  const siteId = useSelector(siteIdOf);
  const [rows, setRows] = useState<GraphRow[]>();

  const open = useEffectEvent(async () => {
    const answer = await load('graph', invest.getGraphDetailsRequest({ clientId, scriptId: ScriptId, siteId }));
    if (answer.ok) setRows(rowsOf(answer.value));
  });
  useEffect(() => void open(), []);

  return { rows, trouble };
}
