import { setAccessToken } from '../core/api/accessToken';
import { currentState } from '../core/store/current';
import { forgetClient } from './forgetClient';

/**
 * Goes on as somebody who has proved his address and is no client yet. A client of the last run may still wait behind the
 * sign-in form for his finger: he is signed out, or the new client would find the other one's family and money.
 */
export async function becomeNewcomer(token?: string | null) {
  if (currentState().Auth.isLogined) await forgetClient();
  setAccessToken(token);
}
