import { useState } from 'react';
import type { Id } from '../api/endpoint';
import type { Page } from '../api/families/reportRecords';
import type { Question } from './calls';
import { rowsOf } from './fields';
import { useNewerMoney } from './money';
import { OVERTAKEN } from './useAsk';
import { useLatest } from './useLatest';
import { useLoad } from './useLoad';

type Numbered = { ID?: Id; OrderID?: Id; $id?: unknown; TransactionStatus?: unknown; FolioNo?: unknown; Rational?: unknown };
type Wait = 'rows' | 'more' | 'refresh' | /** Nobody has asked for it. */ 'renewal';
type Loaded<Row> = { question: string; rows: Row[]; total: number; pages: number; isWhole: boolean; asked?: number };

/** All that a row tells, but not its place in the answer. */
const textOf = ({ $id: _place, ...row }: Numbered) => JSON.stringify(row);

/** A list that was asked anew. The rows that are as before stay the same ones: none is drawn again, or moves under the client's eyes. */
function renewed<Row extends Numbered>(known: readonly Row[], rows: readonly Row[]) {
  const before = new Map(known.map(row => [textOf(row), row]));
  return rows.map(row => {
    const text = textOf(row);
    const same = before.get(text) ?? row;
    before.delete(text); // each stands in one place
    return same;
  });
}

/**
 * By what a row is known when it comes once more, whatever has become of an order meanwhile. Not by its id alone: orders that repeat
 * have ids of their own, and some rows have 0 in its place.
 */
function nameOf({ TransactionStatus: _status, FolioNo: _folio, Rational: _remark, ...row }: Numbered) {
  return row.ID || row.OrderID ? textOf(row) : undefined;
}

/**
 * The known rows, and those of the next page. One that comes once more stays in its place, as it stands now: nothing above the reader
 * moves. A name that several of them have tells nothing.
 */
function continued<Row extends Numbered>(known: readonly Row[], page: readonly Row[]) {
  const names = known.map(nameOf);
  const places = new Map(names.map((name, place) => [name, place]));
  const rows = [...known];
  for (const row of page) {
    const name = nameOf(row);
    const place = name === undefined ? undefined : places.get(name);
    if (place === undefined || names.indexOf(name) !== place) rows.push(row);
    else rows[place] = row;
    places.delete(name); // each stands in one place
  }
  return rows;
}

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
  }: {
    /** For answers that call their rows something else. */
    pageOf?: (answer: Answer) => Page<Row>;
    /** Pulled down, the list stays as it is when the answer has no rows. */
    keepsRows?: boolean;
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
      if (before && keepsRows && (what === 'refresh' || what === 'renewal') && !page.length) return { ...before, asked: answer.asked };
      const known = before?.rows ?? [];
      // What was added meanwhile moves the last row of a page to the next one. There it is newer.
      const rows = pageIndex ? continued(known, page) : renewed(known, page);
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
  const renew = () => void fetch('renewal', 0, all);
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
      // The next page takes the place of a renewal that is on its way, so it brings that along.
      if (waitsFor === 'renewal') void fetch('more', 0, all + pageSize);
      else void fetch('more', loaded.pages);
    },
    /** For rows that answered another question. */
    forget: () => setLoaded(undefined),
  };
}
