import { useState } from 'react';
import type { Page } from '../api/families/reportRecords';
import type { Question } from './calls';
import { rowsOf } from './fields';
import { continued, renewed, type Numbered } from './mergeRows';
import { useNewerMoney } from './money';
import { OVERTAKEN } from './useAsk';
import { useLatest } from './useLatest';
import { useLoad } from './useLoad';

type Wait = 'rows' | 'more' | 'refresh' | /** Nobody has asked for it. */ 'renewal';
type Loaded<Row> = { question: string; rows: Row[]; total: number; pages: number; isWhole: boolean; asked?: number };

/**
 * A list that the back end gives page by page: `load` asks for the first one, and `loadMore` for the next. What is shown
 * stays when one of them fails, unless it answered another question.
 */
export function usePages<Answer, Row extends Numbered = Answer extends Page<infer R extends Numbered> ? R : never>(
  pageSize: number,
  request: (pageIndex: number, pageSize: number) => Question<Answer>,
  {
    pageOf = answer => answer as Page<Row>,
    keepsRows = false,
    changing = [],
  }: {
    /** For answers that call their rows something else. */
    pageOf?: (answer: Answer) => Page<Row>;
    /** Pulled down, the list stays as it is when the answer has no rows. */
    keepsRows?: boolean;
    /** What may have changed in a row when the next page brings it once more. */
    changing?: readonly (keyof NoInfer<Row>)[];
  } = {},
) {
  const { load, waitsFor, trouble } = useLoad<Wait>();
  const [loaded, setLoaded] = useState<Loaded<Row>>();

  async function fetch(what: Wait, pageIndex = 0, size = pageSize) {
    const question = JSON.stringify(request(0, pageSize)); // however much of its answer is asked for
    const answer = await load(what, request(pageIndex, size));
    if (answer === OVERTAKEN) return;
    if (!answer.ok) {
      if (!pageIndex) setLoaded(before => (before?.question === question ? before : undefined));
      return;
    }
    const { Model, Total } = pageOf(answer.value) ?? {};
    const page = rowsOf(Model);
    setLoaded(before => {
      if (before && keepsRows && !pageIndex && what !== 'rows' && !page.length) return { ...before, asked: answer.asked };
      const known = before?.rows ?? [];
      // What was added meanwhile moves the last row of a page to the next one. There it is newer.
      const rows = pageIndex ? continued(known, page, changing) : renewed(known, page);
      // A back end may give a single page, however much it is asked for.
      const pages = Math.min(Math.ceil(page.length / pageSize), size / pageSize);
      const isWhole = page.length < (pages || 1) * pageSize || rows.length === Total;
      const first = pageIndex && before ? before : { question, asked: answer.asked };
      return { ...first, rows, total: Total ?? rows.length, pages: pageIndex + pages, isWhole };
    });
  }
  const loadFirst = useLatest(() => void fetch('rows'));
  // What the client waits for goes first.
  const isAwaited = waitsFor !== undefined && waitsFor !== 'renewal';
  const all = (loaded?.pages || 1) * pageSize;
  /** A renewal and the next page take each other's place, so whichever comes second brings the other along. */
  const renewWithMore = () => void fetch('more', 0, all + pageSize);
  const renew = () => (waitsFor === 'more' ? renewWithMore() : void fetch(loaded ? 'renewal' : 'rows', 0, all));
  useNewerMoney(isAwaited ? undefined : loaded?.asked, renew);

  return {
    /** Absent until the first page is there; `trouble` tells why it is not. */
    rows: loaded?.rows,
    /** How many there are, whatever is loaded so far. */
    total: loaded?.total,
    trouble,
    loading: waitsFor === 'rows',
    refreshing: waitsFor === 'refresh',
    waitsForMore: waitsFor === 'more',
    load: loadFirst,
    refresh: () => void fetch('refresh'),
    /** Asks anew for all that is loaded: whoever comes back to the list finds his place in it, if the request heeds its size. */
    renew,
    loadMore() {
      if (!loaded || isAwaited || loaded.isWhole) return;
      if (waitsFor === 'renewal') renewWithMore();
      else void fetch('more', loaded.pages);
    },
    /** For rows that answered another question. */
    forget: () => setLoaded(undefined),
  };
}
