import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import { setAccessToken } from '../core/api/accessToken';
import { currentState, dispatch } from '../core/store/current';
import type { RootState } from '../core/store/RootState';
import { tellTrouble } from '../core/store/trouble';
import type { Ask } from '../core/store/useAsk';
import { readDay } from '../core/utils/days';
import { nextTurn } from '../core/utils/nextTurn';
import { Popup } from '../theme/Popup';
import { loginBody, switchLoginBody } from './bodies';
import { routeOf } from './reenter';
import { loginUser, sessionSiteId, SIGN_IN_ANEW, signInRecord, storedCredentials } from './selectors';
import { session } from './slice';

dayjs.extend(utc);

/** Whether a token's end has come. A time without a zone is UTC; what can't be read counts as no end. */
export function hasExpired(expires: string | null | undefined, now = Date.now()) {
  return readDay(expires) !== undefined && now >= dayjs.utc(expires).valueOf();
}

/** The app was closed while it renewed the token: the session is the account's, and not yet the member's who was signed in. */
const isHalfRenewed = ({ Auth }: RootState) => Auth.isSwitchLogin === null && Auth.selectedMembers?.length > 0;

/** Makes the session of the last run good for this one, or empties it. */
export async function resume(ask: Ask) {
  const before = currentState();
  const isStale = hasExpired(signInRecord(before)?.AuthTokenDetails?.expires) || isHalfRenewed(before);
  if (isStale && routeOf(before)) await renew(ask);
  const after = currentState();
  if (after.Auth.isLogined !== true || !routeOf(after)) dispatch(session.clearLoginDataRequest());
  setAccessToken(signInRecord(currentState())?.AuthTokenDetails?.access_token);
}

/** Signs in silently with the stored credentials, and goes back to the client that was signed in. */
async function renew(ask: Ask) {
  const before = currentState();
  const credentials = storedCredentials(before);
  if (!credentials) return end(SIGN_IN_ANEW);

  const signedIn = await ask(session.loginRequest(loginBody(credentials)));
  if (!signedIn.ok) return end();
  setAccessToken(currentState().Auth.accessToken);

  const state = currentState();
  const email = loginUser(state)?.Email ?? '';
  const switched = await ask(
    session.switchLoginRequest(switchLoginBody(email, credentials.password, sessionSiteId(state), state.Auth.loggedInUserId)),
  );
  if (!switched.ok) {
    tellTrouble(switched, 'Token Error');
    return end();
  }
  const { AuthTokenDetails, loginUser: switchedUser, Message } = switched.value ?? {};
  // The sign-in has put the account's first client in his place.
  const user = switchedUser ?? (isHalfRenewed(before) ? undefined : loginUser(before));
  if (!AuthTokenDetails?.access_token || !user) return end(Message ?? ' token_error');

  dispatch(session.updateAccessToken(AuthTokenDetails));
  dispatch(session.updateUserIdRequest(user));
}

async function end(message?: string) {
  if (message) Popup.error(message);
  await nextTurn(); // an alert that was just raised shows before the session is emptied
  dispatch(session.clearLoginDataRequest());
}
