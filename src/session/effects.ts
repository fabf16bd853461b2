import type { Middleware } from '@reduxjs/toolkit';
import { endSession, setAccessToken } from '../core/api/accessToken';
import { push } from '../core/platform/push';
import { secrets } from '../core/platform/secrets';
import { purge } from '../core/store/current';
import { recordOf } from '../core/store/fields';
import type { RootState } from '../core/store/RootState';
import { clearAsyncStorage } from '../core/utils/sessionStorage';
import { clearLoginDataRequest, logoutRequest, updateAccessToken } from './actions';
import type { Credentials } from './records';
import { authSlice } from './slice';

const CREDENTIALS = 'credentials';

/** One after the other: a sign-in erases the credentials of the last one, and then stores its own. */
let writing = Promise.resolve();
const inTurn = (write: () => Promise<void>) => void (writing = writing.then(write).catch(() => {})); // else they live in memory only

/** What the session's actions do outside the state, in the same dispatch: the next request already carries the new token. */
export const sessionEffects: Middleware<unknown, RootState> =
  ({ getState }) =>
  next =>
  action => {
    // A renewal that a sign-out has overtaken signs nobody in again.
    if (updateAccessToken.match(action) && recordOf(getState().Auth.loginData)) setAccessToken(action.payload?.access_token);
    if (authSlice.actions.storeUserPassword.match(action)) inTurn(() => secrets.write(CREDENTIALS, JSON.stringify(action.payload)));
    if (clearLoginDataRequest.match(action) || logoutRequest.match(action)) {
      endSession();
      // At once: the app may be closed before the emptied state is written.
      inTurn(() => secrets.remove(CREDENTIALS));
      void purge();
      if (recordOf(getState().Auth.loginData)) push.forget().catch(() => {});
    }
    // Telling the back end of a logout still takes the token and the session's id.
    if (clearLoginDataRequest.match(action)) {
      setAccessToken(null);
      clearAsyncStorage().catch(() => {});
    }
    return next(action);
  };

/** The credentials live exactly as long as the session that they belong to. */
export async function restoreCredentials(hasSession: boolean): Promise<Credentials | undefined> {
  if (!hasSession) {
    await secrets.remove(CREDENTIALS).catch(() => {});
    return undefined;
  }
  const text = await secrets.read(CREDENTIALS).catch(() => null);
  return text ? (JSON.parse(text) as Credentials) : undefined;
}
