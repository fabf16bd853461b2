import { currentState } from '../../../core/store/current';
import { tellTrouble } from '../../../core/store/trouble';
import type { Ask } from '../../../core/store/useAsk';
import { ownProfile } from '../../../session/ownProfile';
import { siteId } from '../../../session/selectors';
import { home } from '../../../state/home/slice';
import { CONST } from '../../../theme/constants';
import { Popup } from '../../../theme/Popup';
import { otpQuery } from './otpQuery';

type Start =
  /** A code is on its way to the client's phone; the statement is asked for with its reference. */
  | { reference: string }
  | { processing: true }
  /** It has failed, and the client was told. */
  | undefined;

/** The question whether an import is running. */
export function importStatus() {
  const state = currentState();
  return home.checkMFimportProcessRequest({ params: { SiteId: siteId(state), ClientId: state.Auth.loggedInUserId } });
}

/** Asks whether an import is running, and for a code when none is. */
export async function startImport(ask: Ask): Promise<Start> {
  const check = await ask(importStatus());
  if (!check.ok) return check.message === CONST.INTERNET_CONNECTION_ERROR ? undefined : tellTrouble(check); // that one is told already
  if (check.value?.Status !== 0) return { processing: true };

  const profile = await ownProfile(ask); // the code goes to its mobile number
  if (!profile.ok) return tellTrouble(profile);
  const sent = await ask(home.getMFCentralOtpRequest(otpQuery(currentState())));
  if (!sent.ok) return tellTrouble(sent);
  return sent.value.Data ? { reference: sent.value.Data } : void Popup.error(sent.value.Msg);
}
