import { i18Key, i18n } from '../../i18n';
import { clearLoginDataRequest, setIsCommonLoading, updateAccessToken, updateUserIdRequest } from '../../session/actions';
import { loginBody, switchLoginBody } from '../../session/bodies';
import type { Credentials, SignInAnswer } from '../../session/records';
import { loginUser, SESSION_EXPIRED, sessionSiteId, SIGN_IN_ANEW, storedCredentials } from '../../session/selectors';
import { CONST } from '../../theme/constants';
import { Popup } from '../../theme/Popup';
import { Navigation } from '../navigation/Navigation';
import { currentState, dispatch, purge } from '../store/current';
import { loosely1 } from '../store/loosely';
import { Storage } from '../utils/Storage';
import { generateUUID } from '../utils/uuid';
import { accessToken, endedSessions } from './accessToken';
import { BASE_URL } from './addresses';
import { HttpError, isRefusal, send, type HttpResponse, type RequestConfig } from './send';

/** Addresses that never carry the bearer token. */
const WITHOUT_BEARER = ['ForgotPassword'];
/** Whoever logs out wants no new token. */
const LOGOUT = 'Account/Logout';

/** How a renewal ended. Without a token the session is over, unless the back end could not be asked: then the next request renews again. */
type Renewal = { token?: string; unasked?: Pick<HttpError, 'message' | 'response'> };

let refreshInProgress = false;
let refreshQueue: ((renewal: Renewal) => void)[] = [];

/** The app's requests go through here: it adds the session's headers, and renews an expired token once. */
const request = <T>(config: RequestConfig) => withRenewal(() => sendInSession<T>(config));

async function sendInSession<T>(config: RequestConfig): Promise<HttpResponse<T>> {
  const headers: Record<string, string> = { 'Content-Type': 'application/json', ...config.headers, 'X-Request-Guid': generateUUID() };
  const session = await Storage.getItem<string>(CONST.STORAGE.SESSION_GUID);
  if (session) headers['X-Session-Guid'] = session;
  if (accessToken && !WITHOUT_BEARER.some(part => config.url.includes(part))) headers.Authorization = `Bearer ${accessToken}`;
  return send<T>({ ...config, headers });
}

/** Sends a request; one that is refused for its token goes out again with a new one. Whoever waited for the renewal goes before the one that started it. */
export async function withRenewal<T>(sendNow: () => Promise<T>): Promise<T> {
  const before = endedSessions;
  const isSignedIn = accessToken !== null;
  try {
    return await sendNow();
  } catch (error) {
    const isExpired = error instanceof HttpError && error.response?.status === 401 && isSignedIn && !error.request.url.includes(LOGOUT);
    // What a client asked is never asked again in the name of the next one.
    if (!isExpired || endedSessions !== before) throw error;
    const { token, unasked } = await (refreshInProgress ? new Promise<Renewal>(resolve => refreshQueue.push(resolve)) : renewForAll());
    if (unasked) throw new HttpError(unasked.message, error.request, unasked.response);
    if (!token) throw error;
    return sendNow();
  }
}

async function renewForAll() {
  refreshInProgress = true;
  const renewal = await refreshAccessToken();
  refreshInProgress = false;
  const waiting = refreshQueue;
  refreshQueue = [];
  waiting.forEach(goOn => goOn(renewal));
  return renewal;
}

/** Signs in again with the stored credentials and goes back to the client's site. Only a refusal ends the session. */
async function refreshAccessToken(): Promise<Renewal> {
  const { userIdPassword } = currentState().Auth;
  const credentials = storedCredentials(currentState());
  if (!credentials) {
    await logout(SIGN_IN_ANEW);
    return {};
  }
  // Signed out meanwhile, or signed in anew: this renewal may neither sign anybody in nor end the session of the next one.
  const overtaken = () => currentState().Auth.userIdPassword !== userIdPassword;
  try {
    const signedIn = await callLoginAPI(credentials);
    if (overtaken()) return {};
    if (!loosely1(signedIn.isSuccess)) return await refuse('Login API failed. Please login again.');
    const switched = await callSwitchUserLoginAPI(signedIn.AuthTokenDetails!.access_token);
    if (overtaken()) return {};
    if (!loosely1(switched.isSuccess)) return await refuse('SwitchUserLogin API failed. Please login again.');

    const tokens = switched.AuthTokenDetails!;
    dispatch(updateAccessToken(tokens)); // makes it the bearer token too
    if (switched.loginUser) dispatch(updateUserIdRequest(switched.loginUser)); // else he is who he was
    return { token: tokens.access_token };
  } catch (error) {
    if (overtaken()) return {};
    const unasked: Renewal['unasked'] = error instanceof HttpError ? error : { message: i18n.t(i18Key.ERROR_MSG) };
    return isRefusal(unasked?.response) ? refuse() : { unasked };
  }
}

async function refuse(message?: string): Promise<Renewal> {
  if (message) Popup.error(message);
  await logout();
  return {};
}

/** One step of the renewal. An answer that says nothing, or yes without a token, is no refusal. */
async function signIn(step: RequestConfig): Promise<SignInAnswer> {
  const { data: answer } = await send<SignInAnswer | undefined>(step);
  const isSilent = !answer || !Object.keys(answer).length || (loosely1(answer.isSuccess) && !answer.AuthTokenDetails?.access_token);
  if (isSilent) throw new Error('Neither yes nor no');
  return answer;
}

/** Asks without a token: the session that runs knows nothing of it. */
export function callLoginAPI(credentials: Credentials) {
  return signIn({
    method: 'POST',
    url: `${BASE_URL}Api/Account/Login`,
    headers: { 'Content-Type': 'application/json' },
    body: loginBody(credentials),
  });
}

function callSwitchUserLoginAPI(token: string) {
  const state = currentState();
  const { email, site, LoginType, client } = switchLoginBody(
    loginUser(state)?.Email ?? '',
    '',
    sessionSiteId(state),
    state.Auth.loggedInUserId,
  );
  const query = { email, client, site, LoginType, LoginTypeId: 1 };
  const written = Object.entries(query)
    .map(([key, value]) => `${key}=${encodeURIComponent(String(value ?? ''))}`)
    .join('&');
  return signIn({
    method: 'GET',
    url: `${BASE_URL}Api/Account/SwitchUserLogin?${written}`,
    headers: { Authorization: `Bearer ${token}` },
  });
}

/** Ends the session on the device and goes back to the first screen. */
async function logout(message = SESSION_EXPIRED) {
  try {
    await purge();
    Popup.error(message);
    dispatch(clearLoginDataRequest());
    dispatch(setIsCommonLoading(false));
    Navigation.reset(0, [{ name: 'Splash' }]);
  } catch {
    // What is left of the sign-out can't be done now; the requests that wait are released all the same.
  }
}

export const HttpClient = { request };
