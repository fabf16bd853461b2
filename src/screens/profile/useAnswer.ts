import { useEffect, useEffectEvent, useState } from 'react';
import type { CallAction } from '../../core/store/calls';
import { useLoad } from '../../core/store/useLoad';

/**
 * What the back end knows `about` something, asked when the screen opens and again when it turns to something else. An
 * answer about another member or another kind is never shown.
 */
export function useAnswer<R>(about: number | string, request: () => CallAction<any, R>) {
  const { load, waitsFor, trouble } = useLoad<'answer'>();
  const [known, setKnown] = useState<{ about: number | string; value: R }>();

  async function refresh() {
    const answer = await load('answer', request());
    if (answer.ok) setKnown({ about, value: answer.value });
  }
  const ask = useEffectEvent(refresh);
  useEffect(() => void ask(), [about]);

  const value = known?.about === about ? known.value : undefined;
  const loading = waitsFor !== undefined;
  /** There when nothing is known, for `Trouble`. */
  const failure = value === undefined && !loading && trouble ? { text: trouble, retry: refresh } : undefined;
  return { value, loading, failure, refresh };
}
