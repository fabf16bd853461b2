import { it } from 'vitest';
import { createData } from '../backend/data/index';
import { summary } from '../backend/data/summary';
import { Store } from '../src/app/Store';
import { keepState } from '../src/core/store/persist';
import { blacklist } from '../src/state/blacklist/slice';
import { home } from '../src/state/home/slice';

/** The sample family's portfolio answer, as text, with as many holdings as are wanted. */
function answer(size: number) {
  const holdings = createData().holdings();
  const many = Array.from({ length: size }, (_, at) => {
    const one = holdings[at % holdings.length];
    return { ...one, row: { ...one.row, FolioID: at, ScriptName: `${one.row.ScriptName} ${at}` } };
  });
  return JSON.stringify(summary(many));
}

/** The median of some runs, in milliseconds; each gets an answer of its own, as the store freezes what it takes. */
function time(text: string, work: (data: any) => void) {
  const runs = Array.from({ length: 7 }, () => {
    const data = JSON.parse(text);
    const start = performance.now();
    work(data);
    return performance.now() - start;
  });
  return runs.sort((a, b) => a - b)[3];
}

it('takes a portfolio in', () => {
  for (const size of [500, 5000, 50_000]) {
    const text = answer(size);
    const stored = time(text, data => Store.dispatch(home.getClientPortfolioSuccess(data)));
    const built = time(text, data => Store.dispatch(blacklist.getMyInvestmentSegmentSuccess({ ...data, segmentId: 'family' })));
    const perRow = ((stored + built) / size) * 1000;
    console.log(
      `${String(size).padStart(6)} holdings: ${stored.toFixed(1)} ms to take the answer in, ${built.toFixed(1)} ms to build its tree (${perRow.toFixed(1)} µs each)`,
    );
  }
}, 120_000);

it('keeps a small change', async () => {
  for (const size of [0, 5000, 50_000]) {
    let state = { Auth: { isLogined: true }, Home: { clientPortfolio: JSON.parse(answer(size)), isMfcNotification: 0 } };
    const kept = keepState(() => state);
    await kept.flush();
    const runs: number[] = [];
    for (let run = 1; run <= 21; run++) {
      state = { ...state, Home: { ...state.Home, isMfcNotification: run } };
      const start = performance.now();
      await kept.flush();
      runs.push(performance.now() - start);
    }
    console.log(
      `${String(size).padStart(6)} holdings in the store: ${runs.sort((a, b) => a - b)[10].toFixed(2)} ms to keep one small change`,
    );
  }
}, 120_000);
