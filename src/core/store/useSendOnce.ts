import { useRef } from 'react';
import type { CallAction, Outcome } from './calls';
import { dispatch } from './current';
import { whyNotDone } from './whyNotDone';

/** Nobody knows whether it was done: it went out, and no answer came. */
const isInDoubt = (sent: Outcome<unknown>) => !sent.ok && !sent.refused && !sent.reason && !whyNotDone(sent);

/**
 * Sends what would be done twice by a client who tries again because the answer got lost:
 *
 *     const posted = await sendOnce(blacklist.postKCComment(comment), findComment);
 *
 * In doubt `find` looks for what was sent, at once, and again before each further try: by then the line may be better. What it
 * gives takes the place of the answer.
 */
export function useSendOnce() {
  const wasInDoubt = useRef(false);

  return async function sendOnce<R, Found>(
    request: CallAction<any, R>,
    find: () => Promise<Found | false | undefined>,
  ): Promise<Outcome<R | Found>> {
    const before = wasInDoubt.current && (await find());
    if (before) return { ok: true, value: before };
    const sent = await dispatch(request);
    if (sent.ok) wasInDoubt.current = false; // a try that never went out tells nothing of the one before
    if (!isInDoubt(sent)) return sent;
    wasInDoubt.current = true;
    const found = await find();
    return found ? { ok: true, value: found } : sent;
  };
}
