import { useState } from 'react';
import { CONST } from '../../theme/constants';
import { Popup } from '../../theme/Popup';
import type { CallAction } from './calls';
import { useAsk } from './useAsk';

/**
 * `useAsk` for what a screen shows: it knows what is awaited, and tells the client why there is no answer.
 *
 *     const answer = await load('holdings', getList(query));
 *     if (answer.ok) setHeld(answer.value);
 */
export function useLoad<What extends string>() {
  const ask = useAsk();
  const [waitsFor, setWaitsFor] = useState<What>();
  /** Stays in the place of what could not be loaded, when the message has gone. */
  const [trouble, setTrouble] = useState<string>();

  async function load<R>(what: What, request: CallAction<any, R>) {
    setWaitsFor(what);
    const answer = await ask(request);
    setWaitsFor(undefined);
    setTrouble(answer.ok ? undefined : answer.reason ? CONST.SERVER_ERROR_MSG : answer.message);
    if (!answer.ok && !answer.reason) Popup.error(answer.message);
    return answer;
  }

  return { load, waitsFor, trouble };
}
