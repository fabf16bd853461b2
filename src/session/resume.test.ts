import { beforeEach, expect, test } from 'vitest';
import { backEnd } from '../core/testing/backEnd';
import { Persistor, Store } from '../app/Store';
import { accessToken, setAccessToken } from '../core/api/accessToken';
import type { Ask } from '../core/store/useAsk';
import { home } from '../state/home/slice';
import { toasts } from '../theme/toasts';
import { routeOf } from './reenter';
import { hasExpired, resume } from './resume';
import { signIn } from './signIn';
import { session } from './slice';

const ask: Ask = request => Store.dispatch(request);
const auth = () => Store.getState().Auth;
const MEERA = 'meera@example.com';
const NOON = Date.UTC(2026, 4, 1, 12);

test.each([
  ['2026-05-01T12:00:00', true, 'now'],
  ['2026-05-01T12:01:00', false, 'a minute ahead, in UTC'],
  ['2026-05-01T11:59:59.1234567', true, 'with the fractions of the back end'],
  ['2026-05-01T17:30:00+05:30', true, 'noon in India'],
  ['2026-05-01T12:30:00+00:00', false, 'with its zone'],
  ['soon', false, 'no time at all'],
  ['0001-01-01T00:00:00', false, 'none, as the back end writes it'],
  [undefined, false, 'none'],
])('a token that ends at %s has expired at noon: %s (%s)', (expires, expired, _why) => {
  expect(hasExpired(expires, NOON)).toBe(expired);
});

/** The session of the last run: Meera signed in as Rohan. */
function restore(expires: string, credentials = { userId: MEERA, password: 'Tavrio@123' }) {
  const account = backEnd.data.accounts.find(({ userId }) => userId === MEERA)!;
  const signedIn = backEnd.data.signIn(account, 102);
  Store.dispatch(session.loginSuccess({ ...signedIn, AuthTokenDetails: { ...signedIn.AuthTokenDetails, expires } }));
  Store.dispatch(session.switchLoginSuccess(signedIn));
  Store.dispatch(session.storeLoggedInUserId(102));
  Store.dispatch(session.setSelectedMembers([102]));
  Store.dispatch(session.storeUserPassword(credentials));
  return signedIn.AuthTokenDetails.access_token;
}

beforeEach(async () => {
  await Persistor.restored;
  Store.dispatch(session.clearLoginDataRequest());
  setAccessToken(null);
  backEnd.requests.length = 0;
});

test('a token that still holds is used as it is', async () => {
  const token = restore('2999-01-01T00:00:00');
  await resume(ask);
  expect([accessToken, auth().isLogined, backEnd.requests]).toEqual([token, true, []]);
});

test('an expired token is renewed, for the member who was signed in', async () => {
  const token = restore('2020-01-01T00:00:00');
  await resume(ask);
  expect(accessToken).not.toBe(token);
  expect(backEnd.data.tokens.get(accessToken!)?.clientId).toBe(102);
  expect(auth()).toMatchObject({
    isLogined: true,
    loginData: { loginUser: { UserId: 102 }, AuthTokenDetails: { access_token: accessToken } },
  });
  expect(backEnd.requests.at(-1)?.body).toMatchObject({ email: 'meera@example.com', LoginType: 1, client: 102, site: 388 });
});

test('a renewal that brings a token alone leaves the client who he was', async () => {
  restore('2020-01-01T00:00:00');
  const { AuthTokenDetails } = backEnd.data.signIn(
    backEnd.data.accounts.find(({ userId }) => userId === MEERA)!,
    102,
  );
  backEnd.next({ path: 'Api/Account/SwitchUserLogin', body: { isSuccess: true, AuthTokenDetails } });
  await resume(ask);
  expect(auth().loginData).toMatchObject({ loginUser: { UserId: 102 }, AuthTokenDetails });
});

test('who has yet to choose a member is renewed as nobody in particular, and still has the choice', async () => {
  await signIn(ask, { userId: MEERA, password: 'Tavrio@123' });
  Store.dispatch(session.updateAccessToken({ access_token: 'ended', expires: '2020-01-01T00:00:00' }));
  await resume(ask);
  expect(backEnd.requests.at(-1)?.body).toMatchObject({ email: MEERA, LoginType: 0, client: 0, site: 388 });
  expect(routeOf(Store.getState())?.name).toBe('MembersList');

  backEnd.expire();
  await Store.dispatch(home.getSitePropertiesRequest());
  const renewals = backEnd.requests.filter(({ path, method }) => path.endsWith('SwitchUserLogin') && method === 'GET');
  expect(renewals.map(({ query }) => query)).toMatchObject([{ email: MEERA, LoginType: '0', client: '0', site: '388' }]);
});

test.each([
  ['no password is stored', { userId: 'meera@example.com', password: '' }, undefined, expect.stringContaining('verify your number again')],
  ['the password was changed elsewhere', { userId: 'meera@example.com', password: 'old' }, undefined, undefined],
  ['the back end gives no token', undefined, { path: 'Api/Account/SwitchUserLogin', body: {} }, ' token_error'],
  ['the back end breaks', undefined, { path: 'Api/Account/SwitchUserLogin', status: 500 }, 'Token Error'],
  ['the back end is under maintenance', undefined, { path: 'Api/Account/Login', status: 503 }, undefined],
])('the session ends when %s', async (_, credentials, fault, message) => {
  restore('2020-01-01T00:00:00', credentials);
  if (fault) backEnd.next(fault);
  const before = toasts.current().toast;
  await resume(ask);
  expect(auth()).toEqual({
    isLogined: null,
    loginData: null,
    verifyOTPDATA: null,
    selectedMembers: [],
    isFamilyHead: false,
    selectFamilyByDefault: true,
  });
  expect(accessToken).toBeNull();
  const { toast } = toasts.current();
  expect(toast === before ? undefined : toast?.message).toEqual(message);
});

type Kept = Record<string, ReturnType<typeof auth>>;

/** Asks as a screen does, and remembers what the device would have kept if the app had been closed during each call. */
const remembering =
  (kept: Kept): Ask =>
  request => {
    const outcome = Store.dispatch(request);
    kept[request.type.split('/')[1]] = auth();
    return outcome;
  };

/** The next run finds what was kept. */
async function startAgain(Auth: Kept[string]) {
  Store.dispatch(session.clearLoginDataRequest());
  Store.dispatch({ type: 'store/restored', payload: { Auth } });
  await resume(ask);
}

test('an app that was closed while it signed a client in goes on with him only once it is known who he is', async () => {
  const routes: Record<string, Record<string, string | undefined>> = {};
  for (const userId of ['asha', 'ravi@example.com', 'meera@example.com']) {
    const kept: Kept = {};
    await signIn(remembering(kept), { userId, password: 'Tavrio@123' });
    for (const [call, state] of Object.entries({ ...kept, end: auth() })) {
      await startAgain(state);
      (routes[userId] ??= {})[call] = routeOf(Store.getState())?.name;
    }
  }
  const begun = { loginRequest: undefined, getAppDataRequest: undefined, switchLoginRequest: undefined };
  expect(routes).toEqual({
    asha: { ...begun, ssoLoginWithEmailRequest: undefined, logUserLoginDetailsRequest: 'Dashboard', end: 'Dashboard' },
    'ravi@example.com': {
      ...begun,
      getClientsByEmailRequest: undefined,
      ssoLoginWithEmailRequest: 'MembersList',
      logUserLoginDetailsRequest: 'MembersList',
      end: 'MembersList',
    },
    'meera@example.com': { ...begun, getClientsByEmailRequest: undefined, end: 'MembersList' },
  });
});

test("an app that was closed while it renewed the token is still the same member's", async () => {
  restore('2020-01-01T00:00:00');
  const kept: Kept = {};
  await resume(remembering(kept));
  for (const state of Object.values(kept)) {
    await startAgain(state);
    expect(auth()).toMatchObject({ isLogined: true, loginData: { loginUser: { UserId: 102 } } });
    expect(backEnd.data.tokens.get(accessToken!)?.clientId).toBe(102);
  }
});
