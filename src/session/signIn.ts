import { setAccessToken } from '../core/api/accessToken';
import type { Question } from '../core/store/calls';
import { currentState, dispatch } from '../core/store/current';
import { tellTrouble, troubleOf } from '../core/store/trouble';
import type { Ask } from '../core/store/useAsk';
import { nextTurn } from '../core/utils/nextTurn';
import { storeSessionGuid } from '../core/utils/sessionStorage';
import { Storage } from '../core/utils/Storage';
import { Validator } from '../core/utils/Validator';
import { home } from '../state/home/slice';
import { CONST } from '../theme/constants';
import { Popup } from '../theme/Popup';
import {
  clientsByEmailBody,
  distributorListBody,
  loginBody,
  logUserLoginDetailsBody,
  ssoLoginWithEmailBody,
  switchLoginBody,
} from './bodies';
import type { Credentials, LoginUser, SignInAnswer } from './records';
import { session } from './slice';
import { tellRefusal } from './tellRefusal';

/** The back end's own words for a user id or a password that is not right. */
const WRONG_CREDENTIALS = 'invalid_grant ,Invalid UserId or password';
const INACTIVE = 'Your account is Inactive. Please contact your support.';
export const NOTHING_FOUND = 'Distributors not found';

/** Where a sign-in leads: to a screen, to the dialog for wrong credentials, or nowhere, when the client was told already. */
export type Ending = 'Dashboard' | 'MembersList' | 'Distributor' | 'refused' | undefined;

/** Signs a client in. Each step waits for its own answer; a step that fails ends the sign-in. */
export async function signIn(ask: Ask, { userId, password }: Credentials): Promise<Ending> {
  const isEmail = Validator.validateEmail(userId);
  dispatch(session.clearLoginDataRequest());
  dispatch(session.checkForUserNameRequest(!CONST.MAIN_SITE_ID && isEmail));

  const signedIn = await ask(session.loginRequest(loginBody({ userId, password: password.trim() }, CONST.MAIN_SITE_ID)));
  if (!signedIn.ok) {
    const isRefused = signedIn.response?.status === 401 || troubleOf(signedIn) === WRONG_CREDENTIALS;
    return isRefused ? 'refused' : tellTrouble(signedIn);
  }
  const user = signedIn.value.loginUser;
  startSession({ userId, password });

  const branded = await ask(session.getAppDataRequest({ siteId: user?.SiteId ?? CONST.MAIN_SITE_ID }));
  if (!branded.ok) return tellTrouble(branded);

  if (currentState().Auth.isMultipleDistributor) {
    const found = await ask(session.getDistributorListRequest(distributorListBody(userId, password)));
    if (!found.ok) return tellRefusal(found, NOTHING_FOUND);
    if (found.value.SiteInfo_?.length !== 1) return 'Distributor';
    dispatch(session.switchLoginSuccess(signedIn.value));
  } else if (CONST.MAIN_SITE_ID) {
    if (!(await takeToken(ask, session.switchLoginRequest(switchLoginBody(userId, password, user?.SiteId))))) return undefined;
  }

  if (isEmail) {
    const members = await ask(session.getClientsByEmailRequest(clientsByEmailBody(userId, password, user?.SiteId)));
    if (!members.ok) return tellRefusal(members, NOTHING_FOUND);
    if (!Array.isArray(members.value) || members.value.length !== 1) return 'MembersList';
  }
  if (!(await takeToken(ask, session.ssoLoginWithEmailRequest(ssoLoginWithEmailBody(userId, user?.SiteId, user?.UserId)))))
    return undefined;
  askForProfile(user);

  const logged = await ask(session.logUserLoginDetailsRequest(logUserLoginDetailsBody(user)));
  return logged.ok ? 'Dashboard' : tellTrouble(logged);
}

/** What holds as soon as the back end knows the account. Which of its clients he is may be open still. */
function startSession({ userId, password }: Credentials) {
  storeSessionGuid().catch(() => {});
  setAccessToken(currentState().Auth.accessToken);
  dispatch(session.storeUserPassword({ userId, password }));
  Storage.setItem(CONST.STORAGE.USERID, userId).catch(() => {});
}

/** The profile comes when it comes. Who chooses a member first gets the chosen one's with the dashboard. */
function askForProfile(user: LoginUser | null | undefined) {
  if (user?.SiteId && user.UserId) dispatch(home.getClientProfileInfoRequest({ clientId: user.UserId, siteId: user.SiteId }));
}

/** The token of the next step takes the place of the last one. An account that gets none is signed out again. */
async function takeToken(ask: Ask, request: Question<SignInAnswer>) {
  const answer = await ask(request);
  const tokens = answer.ok ? answer.value?.AuthTokenDetails : undefined;
  if (tokens?.access_token) {
    dispatch(session.updateAccessToken(tokens));
    return true;
  }
  if (!answer.ok && answer.reason === 'dropped') return false;
  if (answer.ok) Popup.error(answer.value ? INACTIVE : undefined); // an empty answer refuses nobody
  else tellRefusal(answer, INACTIVE);
  await nextTurn(); // an alert that was just raised shows before the session is emptied
  dispatch(session.clearLoginDataRequest());
  return false;
}
