import { useState } from 'react';
import type { Question } from './calls';
import { tellTrouble, troubleOf } from './trouble';
import { OVERTAKEN, useAsk } from './useAsk';

/**
 * `useAsk` for what a screen shows: it knows what is awaited, and tells the client why there is no answer.
 *
 *     const answer = await load('holdings', getList(query));
 *     if (answer.ok) setHeld(answer.value);
 */
export function useLoad<What extends string>() {
  const ask = useAsk();
  const [waitsFor, setWaitsFor] = useState<What>();
  const [trouble, setTrouble] = useState<string>();

  async function load<R>(what: What, request: Question<R>) {
    setWaitsFor(what);
    const answer = await ask(request);
    if (answer === OVERTAKEN) return answer;
    setWaitsFor(undefined);
    setTrouble(troubleOf(answer));
    tellTrouble(answer);
    return answer;
  }

  return {
    load,
    waitsFor,
    /** Why the last load has failed, in words for the client. It stays in the place of what could not be loaded, when the message has gone. */
    trouble,
  };
}
