import { useState } from 'react';
import { i18Key, i18n } from '../../i18n';
import { CONST } from '../../theme/constants';
import { Popup } from '../../theme/Popup';
import type { CallAction, Outcome } from './calls';
import { useAsk } from './useAsk';

/** What a client is told of a failure; some calls hand on a status in the place of a message. */
function textOf({ reason, message }: Extract<Outcome<unknown>, { ok: false }>) {
  if (reason === 'maintenance') return CONST.SERVER_ERROR_MSG;
  return typeof message === 'string' && message ? message : i18n.t(i18Key.ERROR_MSG);
}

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

  async function load<R>(what: What, request: CallAction<any, R>) {
    setWaitsFor(what);
    const answer = await ask(request);
    setWaitsFor(undefined);
    setTrouble(answer.ok ? undefined : textOf(answer));
    if (!answer.ok && !answer.reason) Popup.error(textOf(answer));
    return answer;
  }

  return {
    load,
    waitsFor,
    /** The last load has failed. */
    failed: trouble !== undefined,
    /** Why, in words for the client. It stays in the place of what could not be loaded, when the message has gone. */
    trouble,
  };
}
