import { backEnd } from '../testing/backEnd';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Persistor, Store } from '../../app/Store';
import { session } from '../../session/slice';
import { toasts } from '../../theme/toasts';
import { keepState } from '../store/persist';
import { storeSessionGuid } from '../utils/sessionStorage';
import { accessToken, setAccessToken } from './accessToken';
import { HttpClient } from './HttpClient';

const url = (path: string) => `${process.env.EXPO_PUBLIC_API_URL}${path}`;
const get = (path: string) => HttpClient.request({ method: 'GET', url: url(path) });
const LISTS = ['Api/Product/GetAllProductOwner', 'Api/Site/GetSiteProperties', 'Api/Site/GetSiteDisplayProductTypes'];
const sent = () => backEnd.requests.map(({ path }) => path);
const auth = () => Store.getState().Auth;

let told: (string | undefined)[] = [];
toasts.subscribe(() => {
  const { here, toast } = toasts.current();
  if (here) told.push(toast?.message);
});

function signedIn(userId: string, clientId: number) {
  const answer = backEnd.data.signIn(
    backEnd.data.accounts.find(account => account.userId === userId)!,
    clientId,
  );
  Store.dispatch(session.loginSuccess(answer));
  Store.dispatch(session.storeLoggedInUserId(clientId));
  Store.dispatch(session.storeUserPassword({ userId, password: 'Tavrio@123' }));
  setAccessToken(answer.AuthTokenDetails.access_token);
}

beforeEach(async () => {
  await Persistor.restored;
  Store.dispatch(session.clearLoginDataRequest());
  signedIn('meera@example.com', 102);
  await storeSessionGuid();
  backEnd.requests.length = 0;
  told = [];
});

test('requests carry ids of their own, the session and the token; a forgotten password asks without the token', async () => {
  await Promise.all([get(LISTS[0]), get(LISTS[1])]);
  await HttpClient.request({ method: 'POST', url: url('Api/Account/ForgotPassword?email=asha@example.com') });
  const headers = backEnd.requests.map(request => request.headers);
  expect(new Set(headers.map(header => header['x-request-guid'])).size).toBe(3);
  expect(new Set(headers.map(header => header['x-session-guid'])).size).toBe(1);
  expect(headers.map(header => header.authorization)).toEqual([`Bearer ${accessToken}`, `Bearer ${accessToken}`, undefined]);
});

test('an expired token is renewed once for all, and who waited goes before the one that renewed', async () => {
  const [first, ...others] = LISTS;
  backEnd.expire();
  backEnd.next({ path: 'Api/Account/Login', after: 300 });
  const asked = [get(first)];
  await expect.poll(sent).toContain('Api/Account/Login');
  await Promise.all([...asked, ...others.map(get)]);
  expect(sent().filter(path => !LISTS.includes(path))).toEqual(['Api/Account/Login', 'Api/Account/SwitchUserLogin']);
  expect(sent().at(-1)).toBe(first);
  expect(backEnd.data.tokens.get(accessToken!)?.clientId).toBe(102);
  expect(auth().loginData).toMatchObject({ loginUser: { UserId: 102 }, AuthTokenDetails: { access_token: accessToken } });
});

test.each([true, '1'])('a renewal that says yes with %j and brings a token alone leaves the client who he was', async isSuccess => {
  backEnd.expire();
  const { AuthTokenDetails } = backEnd.data.signIn(
    backEnd.data.accounts.find(({ userId }) => userId === 'meera@example.com')!,
    102,
  );
  for (const path of ['Api/Account/Login', 'Api/Account/SwitchUserLogin']) backEnd.next({ path, body: { isSuccess, AuthTokenDetails } });
  await get(LISTS[0]);
  expect(auth().loginData).toMatchObject({ loginUser: { UserId: 102 }, AuthTokenDetails });
});

test('a request that is refused again after the renewal fails, and renews nothing more', async () => {
  backEnd.next({ path: LISTS[0], status: 401, times: 2 });
  await expect(get(LISTS[0])).rejects.toMatchObject({ response: { status: 401 } });
  expect(sent().filter(path => path.endsWith('/Login'))).toHaveLength(1);
});

test.each([
  ['the password no longer holds', { path: 'Api/Account/Login', body: { isSuccess: false } }, ['Login API failed. Please login again.']],
  [
    'the site refuses',
    { path: 'Api/Account/SwitchUserLogin', body: { isSuccess: false } },
    ['SwitchUserLogin API failed. Please login again.'],
  ],
  ['the sign-in is forbidden', { path: 'Api/Account/Login', status: 403 }, []],
])('the session ends when %s, and those who wait fail with their own refusal', async (_, fault, reason) => {
  backEnd.expire();
  backEnd.next({ after: 300, ...fault });
  await Persistor.flush();
  const outcomes = await Promise.allSettled(LISTS.map(get));
  expect(outcomes.map(outcome => outcome.status === 'rejected' && outcome.reason.request.url)).toEqual(LISTS.map(url));
  expect(told).toEqual([...reason, 'Session expired. Please login again.']);
  expect([accessToken, auth().loginData, auth().userIdPassword]).toEqual([null, null, undefined]);
  const kept = await keepState(() => ({ Auth: {}, Home: {} })).restore();
  expect(kept.Auth?.loginData ?? null).toBeNull();
  expect(sent().filter(path => LISTS.includes(path))).toHaveLength(3);
});

test.each([
  ['is under maintenance', { path: 'Api/Account/Login', status: 503 }, 503],
  ['fails', { path: 'Api/Account/SwitchUserLogin', status: 500 }, 500],
  ['says nothing', { path: 'Api/Account/Login', body: null }, undefined],
  ['says yes and gives no token', { path: 'Api/Account/SwitchUserLogin', body: { isSuccess: true } }, undefined],
])('a back end that %s ends no session: who waits is told, and the next request renews again', async (_, fault, status) => {
  backEnd.expire();
  backEnd.next({ after: 300, ...fault });
  const outcomes = await Promise.allSettled(LISTS.map(get));
  const failures = outcomes.map(outcome => outcome.status === 'rejected' && outcome.reason);
  expect(failures.map(({ request, response }) => [request.url, response?.status])).toEqual(LISTS.map(path => [url(path), status]));
  expect([told, auth().loggedInUserId]).toEqual([[], 102]);
  expect(await get(LISTS[0])).toMatchObject({ status: 200 });
});

test('who signed up with a code has nothing to sign in with: he is told to prove his number again', async () => {
  Store.dispatch(session.clearLoginDataRequest());
  Store.dispatch(session.loginSuccess({ loginUser: { UserId: 201 } } as never));
  setAccessToken('ended');
  await expect(get(LISTS[0])).rejects.toMatchObject({ response: { status: 401 } });
  expect(sent()).toEqual([LISTS[0]]);
  expect(told).toEqual([expect.stringContaining('verify your number again')]);
  expect(auth().loginData).toBeNull();
});

test.each([
  ['who is not signed in', () => (Store.dispatch(session.clearLoginDataRequest()), get(LISTS[0])), LISTS[0], undefined],
  [
    'who logs out with a token that has expired',
    () => Store.dispatch(session.logoutRequest()),
    'Api/Account/Logout',
    expect.stringContaining('Bearer '),
  ],
])('%s is refused once: nothing is renewed, and nothing is said', async (_, ask, path, authorization) => {
  backEnd.next({ path, status: 401 });
  await Promise.allSettled([ask()]);
  expect(backEnd.requests.map(({ path: asked, headers }) => [asked, headers.authorization])).toEqual([[path, authorization]]);
  expect(told).toEqual([]);
});

test('a renewal that a new sign-in overtakes touches neither its token nor its session', async () => {
  backEnd.expire();
  backEnd.next({ path: 'Api/Account/SwitchUserLogin', after: 60 });
  const late = get(LISTS[0]).catch(error => error.response.status);
  await expect.poll(sent).toContain('Api/Account/SwitchUserLogin');
  Store.dispatch(session.clearLoginDataRequest());
  signedIn('asha', 201);
  const token = accessToken;
  expect(await late).toBe(401);
  expect([accessToken, auth().loggedInUserId, told]).toEqual([token, 201, []]);
});

test('what the last client asked is not asked again for the next one', async () => {
  backEnd.next({ path: LISTS[0], status: 401, after: 100 });
  const late = get(LISTS[0]).catch(error => error.response.status);
  await expect.poll(sent).toEqual([LISTS[0]]);
  Store.dispatch(session.clearLoginDataRequest());
  signedIn('asha', 201);
  expect(await late).toBe(401);
  expect(sent()).toEqual([LISTS[0]]);
});

test('other failures pass through', async () => {
  backEnd.next({ path: LISTS[0], status: 503 });
  await expect(get(LISTS[0])).rejects.toMatchObject({ response: { status: 503 } });
  expect(sent()).toEqual([LISTS[0]]);
});

afterEach(() => void vi.useRealTimers());
test.each([
  [90, {}],
  [300, { File: new Blob(['a document']) }],
])('nobody waits for an answer longer than %i seconds', async (seconds, fields) => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const body = new FormData();
  Object.entries(fields).forEach(([name, value]) => body.append(name, value));
  backEnd.next({ path: 'Api/BSE/CreateMandate', after: 3_600_000 });
  let isOver = false;
  const sending = HttpClient.request({ method: 'POST', url: url('Api/BSE/CreateMandate'), body }).catch(() => (isOver = true));
  await vi.waitFor(() => expect(sent()).toContain('Api/BSE/CreateMandate'), 10_000);
  await vi.advanceTimersByTimeAsync((seconds - 1) * 1000);
  expect(isOver).toBe(false);
  await vi.advanceTimersByTimeAsync(1000);
  expect(await sending).toBe(true);
});
