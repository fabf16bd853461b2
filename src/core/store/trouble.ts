import { i18Key, i18n } from '../../i18n';
import { CONST } from '../../theme/constants';
import { Popup } from '../../theme/Popup';
import type { Outcome } from './calls';
import { whyNotDone } from './whyNotDone';

/** What the back end's framework says by itself. It speaks to a developer. */
const TECHNICAL = /^(The request is invalid|An error has occurred)/;

/**
 * Why a call has no answer, in words for the client. Absent when it has one, and when the answer is "nothing there". `own` is what the
 * screen has to say of a failure: a reason that the back end gives for a refusal goes before it.
 */
export function troubleOf(outcome: Outcome<unknown>, own?: string): string | undefined {
  if (outcome.ok || outcome.reason === 'nothing') return undefined;
  if (outcome.reason === 'maintenance') return CONST.SERVER_ERROR_MSG;
  const refusal = whyNotDone(outcome);
  // With 401 the back end speaks of the token, which no client knows.
  const reason = outcome.response?.status === 401 || TECHNICAL.test(refusal ?? '') ? undefined : refusal;
  // Some calls hand on a status in the place of a message, and lists that keep fields of their own tell it beside them.
  const text = reason ?? own ?? outcome.message?.errorMessage ?? outcome.message;
  return typeof text === 'string' && text ? text : i18n.t(i18Key.ERROR_MSG);
}

/** Tells the client of a failure, unless the maintenance alert does so or there is nothing to tell him. */
export function tellTrouble(outcome: Outcome<unknown>, own?: string): undefined {
  if (!outcome.ok && !outcome.reason) Popup.error(troubleOf(outcome, own));
}
