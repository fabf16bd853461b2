import { setAccessToken } from '../core/api/accessToken';
import { currentState, dispatch } from '../core/store/current';
import { session } from './slice';

/**
 * Goes on as somebody who has proved his address and is no client yet. A client of the last run may still wait behind the
 * sign-in form for his finger: he is signed out, or the new client would find the other one's family and money.
 */
export function becomeNewcomer(token?: string | null) {
  if (currentState().Auth.isLogined) dispatch(session.clearLoginDataRequest());
  setAccessToken(token);
}
