/*
 * Loads a fund's return rows for a chosen period, starting with FIRST on mount, and keeps the last
 * rows that arrived.
 */
import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import type { TrailingReturnRow } from '../../../core/api/families/research';
import { useSelector } from '../../../core/store/hooks';
import { useLoad } from '../../../core/store/useLoad';
import { filterBy } from '../../../core/utils/finance';
import { siteId } from '../../../session/selectors';
import { home } from '../../../state/home/slice';
import type { Period } from './trailingReturns';

/** A fund's returns over the period that the client picks. After a failure it is again the one whose line is on the chart. */
export function useTrailingReturns(researchId: string) {
  const { load, waitsFor, trouble } = useLoad<Period>();
  const SiteId = useSelector(siteId) ?? '';
  // Period and rows are set together, so a failed load leaves both as they were.
  const [shown, setShown] = useState<{ period: Period; rows: TrailingReturnRow[] }>();

  async function choose(period: Period) {
    const answer = await load(
      period,
      home.getValueResearchGraphRequest({
        data: {
          AddUser: '',
          ClientId: null,
          MstarId: researchId,
          SiteId,
          StartDate: filterBy(period)!,
          EndDate: dayjs().format('YYYY-MM-DD'),
        },
      }),
    );
    if (answer.ok) setShown({ period, rows: answer.value?.Data?.Api?.Raw ?? [] });
  }
  useEffect(() => void choose(FIRST), []);

  // With 6M on the chart and 1Y pressed, period is 1Y while it loads and falls back to 6M if that
  // fails. Before the effect has run there is neither an answer nor trouble, and that too counts
  // as waiting.
  return {
    rows: shown?.rows ?? [],
    period: waitsFor ?? shown?.period ?? FIRST,
    waiting: waitsFor !== undefined || !(shown || trouble),
    trouble,
    choose,
  };
}

const FIRST: Period = '6M';
