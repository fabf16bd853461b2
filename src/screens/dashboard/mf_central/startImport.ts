import { currentState } from '../../../core/store/current';
import type { Ask } from '../../../core/store/useAsk';
import { siteId } from '../../../session/selectors';
import { home } from '../../../state/home/slice';
import { otpQuery } from './otpQuery';

type Start =
  /** A code is on its way to the client's phone; the statement is asked for with its reference. */
  | { reference: string }
  | { processing: true }
  /** Without a message the client knows already. */
  | { failure?: string | null };

/** Asks whether an import is running, and for a code when none is. */
export async function startImport(ask: Ask): Promise<Start> {
  const state = currentState();
  const check = await ask(home.checkMFimportProcessRequest({ params: { SiteId: siteId(state), ClientId: state.Auth.loggedInUserId } }));
  if (!check.ok) return {};
  if (check.value?.Status !== 0) return { processing: true };

  const sent = await ask(home.getMFCentralOtpRequest(otpQuery(state)));
  if (!sent.ok) return { failure: sent.reason ? undefined : sent.message };
  return sent.value.Data ? { reference: sent.value.Data } : { failure: sent.value.Msg };
}
