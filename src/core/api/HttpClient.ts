import { clearLoginDataRequest, setIsCommonLoading, updateAccessToken, updateUserIdRequest } from '../../session/actions';
import { loginBody } from '../../session/bodies';
import type { SignInAnswer } from '../../session/records';
import { loginUser, sessionSiteId } from '../../session/selectors';
import { CONST } from '../../theme/constants';
import { Popup } from '../../theme/Popup';
import { Navigation } from '../navigation/Navigation';
import { currentState, dispatch, purge } from '../store/current';
import { Storage } from '../utils/Storage';
import { generateUUID } from '../utils/uuid';
import { accessToken, endedSessions } from './accessToken';
import { BASE_URL } from './addresses';
import { HttpError, send, type HttpResponse, type RequestConfig } from './send';

/** Addresses that never carry the bearer token. */
const WITHOUT_BEARER = ['ForgotPassword'];

let refreshInProgress = false;
let refreshQueue: ((token?: string) => void)[] = [];

/** Every request of the app goes through here: it adds the session's headers and renews an expired token once. */
async function request<T>(config: RequestConfig): Promise<HttpResponse<T>> {
  const before = endedSessions;
  const headers: Record<string, string> = { 'Content-Type': 'application/json', ...config.headers, 'X-Request-Guid': generateUUID() };
  const session = await Storage.getItem<string>(CONST.STORAGE.SESSION_GUID);
  if (session) headers['X-Session-Guid'] = session;
  if (accessToken && !WITHOUT_BEARER.some(part => config.url.includes(part))) headers.Authorization = `Bearer ${accessToken}`;

  try {
    return await send<T>({ ...config, headers });
  } catch (error) {
    if (!(error instanceof HttpError) || error.response?.status !== 401 || config._retry) throw error;
    // What a client asked is never asked again in the name of the next one.
    if (endedSessions !== before) throw error;
    return repeat<T>(config, error);
  }
}

/** Sends a refused request again once the token is renewed. Whoever waited for the renewal goes before the one that started it. */
async function repeat<T>(config: RequestConfig, refused: HttpError): Promise<HttpResponse<T>> {
  const again = () => request<T>({ ...config, _retry: true });
  if (refreshInProgress) {
    return new Promise((resolve, reject) => {
      refreshQueue.push(token => (token ? resolve(again()) : reject(refused)));
    });
  }
  refreshInProgress = true;
  try {
    const token = await refreshAccessToken();
    if (!token) throw refused;
    processQueue(token);
  } finally {
    processQueue(); // whoever still waits fails with its own refusal
    refreshInProgress = false;
  }
  return again();
}

function processQueue(token?: string) {
  const waiting = refreshQueue;
  refreshQueue = [];
  waiting.forEach(settle => settle(token));
}

/** Signs in again with the stored credentials and goes back to the client's site. Refused, it ends the session and gives nothing. */
async function refreshAccessToken(): Promise<string | undefined> {
  const { userIdPassword } = currentState().Auth;
  // Signed out meanwhile, or signed in anew: this renewal may neither sign anybody in nor end the session of the next one.
  const overtaken = () => currentState().Auth.userIdPassword !== userIdPassword;
  try {
    const signedIn = await callLoginAPI();
    if (overtaken()) return undefined;
    if (signedIn?.isSuccess !== true) return await refuse('Login API failed. Please login again.');
    const switched = await callSwitchUserLoginAPI(signedIn.AuthTokenDetails!.access_token);
    if (overtaken()) return undefined;
    if (switched?.isSuccess !== true) return await refuse('SwitchUserLogin API failed. Please login again.');

    const tokens = switched.AuthTokenDetails!;
    if (!tokens.access_token) throw new Error('No token');
    dispatch(updateAccessToken(tokens)); // makes it the bearer token too
    dispatch(updateUserIdRequest(switched.loginUser!));
    return tokens.access_token;
  } catch {
    if (!overtaken()) await logout();
    return undefined;
  }
}

async function refuse(message: string) {
  Popup.error(message);
  await logout();
  return undefined;
}

async function callLoginAPI() {
  const { userId = '', password = '' } = currentState().Auth.userIdPassword ?? {};
  const answer = await send<SignInAnswer | undefined>({
    method: 'POST',
    url: `${BASE_URL}Api/Account/Login`,
    headers: { 'Content-Type': 'application/json' },
    body: loginBody({ userId, password }),
  });
  return answer.data;
}

async function callSwitchUserLoginAPI(token: string) {
  const state = currentState();
  const query = { email: loginUser(state)?.Email, client: state.Auth.loggedInUserId, site: sessionSiteId(state), LoginType: 1, LoginTypeId: 1 };
  const written = Object.entries(query).map(([key, value]) => `${key}=${encodeURIComponent(String(value ?? ''))}`).join('&');
  const answer = await send<SignInAnswer | undefined>({
    method: 'GET',
    url: `${BASE_URL}Api/Account/SwitchUserLogin?${written}`,
    headers: { Authorization: `Bearer ${token}` },
  });
  return answer.data;
}

/** Ends the session on the device and goes back to the first screen. */
async function logout() {
  try {
    await purge();
    Popup.error('Session expired. Please login again.');
    dispatch(clearLoginDataRequest());
    dispatch(setIsCommonLoading(false));
    Navigation.reset(0, [{ name: 'Splash' }]);
  } catch {
    // What is left of the sign-out can't be done now; the requests that wait are released all the same.
  }
}

export const HttpClient = { request };
