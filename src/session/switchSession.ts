import { Navigation } from '../core/navigation/Navigation';
import { currentState, dispatch } from '../core/store/current';
import { tellTrouble } from '../core/store/trouble';
import type { Ask } from '../core/store/useAsk';
import { Popup } from '../theme/Popup';
import type { SwitchLoginBody } from './records';
import { SESSION_EXPIRED, signInRecord } from './selectors';
import { session } from './slice';

/** Goes on as the client, or on the site, that was chosen. Tells whether the back end let him. */
export async function switchSession(ask: Ask, body: SwitchLoginBody) {
  if (!signInRecord(currentState())) {
    // An earlier try ended the session, and the client is still on the page.
    Popup.error(SESSION_EXPIRED);
    Navigation.reset(0, [{ name: 'Login' }]);
    return false;
  }
  const switched = await ask(session.switchLoginRequest(body));
  if (!switched.ok) {
    tellTrouble(switched);
    return false;
  }
  const { AuthTokenDetails, loginUser, Message } = switched.value ?? {};
  // A token without its user would leave him with the name and the id of whom he was before.
  if (!AuthTokenDetails?.access_token || !loginUser) {
    Popup.error(Message ?? 'Token not found');
    return false;
  }
  dispatch(session.updateAccessToken(AuthTokenDetails));
  dispatch(session.updateUserIdRequest(loginUser));
  return true;
}
