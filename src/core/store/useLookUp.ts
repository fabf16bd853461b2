import { useEffect, useState } from 'react';
import type { Question } from './calls';
import { followUp, useNewerMoney } from './money';
import { OVERTAKEN } from './useAsk';
import { useLatest } from './useLatest';
import { useLoad } from './useLoad';

type Found<R> = { question?: string; answer?: R; asked?: number };

/**
 * Asks the back end, and asks anew whenever the question changes:
 *
 *     const { answer, loading } = useLookUp(account && invest.getBankListRequest({ clientTradeId: account.value, ... }));
 *
 * An answer stands only as long as its question: nothing of another client, folio or account is ever on the screen. One
 * about money is asked anew when newer money is there.
 */
export function useLookUp<R>(request: Question<R> | undefined) {
  const { load, waitsFor, trouble } = useLoad();
  const question = request && JSON.stringify(request);
  const [found, setFound] = useState<Found<R>>({});

  async function find(wanted: typeof request, isOld = false) {
    if (!wanted) return;
    const outcome = await load('answer', wanted);
    if (outcome === OVERTAKEN) return;
    setFound(before => {
      if (outcome.ok) return { question, answer: outcome.value, asked: outcome.asked };
      return before.question === question && !isOld ? before : { question };
    });
  }
  const ask = useLatest(() => find(request));
  useEffect(() => void ask(), [question]);
  const current = question === found.question ? found : undefined;
  useNewerMoney(current?.asked, () => void find(request && followUp(request), true));

  const loading = request !== undefined && (!current || waitsFor !== undefined);
  const hasFailed = !loading && current && trouble !== undefined;
  return {
    answer: current?.answer,
    loading,
    askAgain: ask,
    /** There after a failure. */
    retry: hasFailed ? ask : undefined,
    /** Why there is no answer, for `Trouble`. */
    trouble: hasFailed && current?.answer === undefined ? trouble : undefined,
  };
}

/** What a form waits for, or can ask for again. */
export type Wait = { loading: boolean; retry?: () => void; trouble?: string };

/** Several waits as one. */
export function together(waits: readonly Wait[]): Wait {
  const retries = waits.flatMap(({ retry }) => retry ?? []);
  return {
    loading: waits.some(({ loading }) => loading),
    retry: retries.length ? () => retries.forEach(retry => retry()) : undefined,
    trouble: waits.find(({ trouble }) => trouble)?.trouble,
  };
}
