import { beforeEach, expect, test } from 'vitest';
import { Persistor, Store } from '../app/Store';
import { accessToken } from '../core/api/accessToken';
import type { Ask } from '../core/store/useAsk';
import { backEnd } from '../core/testing/backEnd';
import { toasts } from '../theme/toasts';
import { switchLoginBody } from './bodies';
import { loginUser } from './selectors';
import { signIn } from './signIn';
import { session } from './slice';
import { switchSession } from './switchSession';

const ask: Ask = request => Store.dispatch(request);
const MEERA = 'meera@example.com';
const PASSWORD = 'Tavrio@123';
/** In whose name the next request goes out, and whose name the app shows. */
const current = () => [backEnd.data.tokens.get(accessToken!)?.clientId, loginUser(Store.getState())?.UserId];

beforeEach(async () => {
  await Persistor.restored;
  Store.dispatch(session.clearLoginDataRequest());
  await signIn(ask, { userId: MEERA, password: PASSWORD });
});

test('who chooses a member of the family goes on as that member, in the app and at the back end', async () => {
  expect(await switchSession(ask, switchLoginBody(MEERA, PASSWORD, 388, 102))).toBe(true);
  expect(current()).toEqual([102, 102]);
});

test.each([
  ['refuses', { body: { Message: 'Not today' } }, 'Not today'],
  ['refuses without a word', { body: {} }, 'Token not found'],
  ['refuses with 403', { status: 403, body: { Message: 'Not today' } }, 'Not today'],
  ['breaks', { status: 500 }, 'Something went wrong please try again after sometime'],
  ['gives a token without its client', { body: { isSuccess: true, AuthTokenDetails: { access_token: 'T' } } }, 'Token not found'],
])('a back end that %s leaves the client who he was', async (_, answer, message) => {
  backEnd.next({ path: 'Api/Account/SwitchUserLogin', ...answer });
  expect(await switchSession(ask, switchLoginBody(MEERA, PASSWORD, 388, 102))).toBe(false);
  expect(current()).toEqual([101, 101]);
  expect(toasts.current().toast?.message).toBe(message);
});

test('who has no session any more is told to sign in again, and asks nothing', async () => {
  Store.dispatch(session.clearLoginDataRequest());
  backEnd.requests.length = 0;
  expect(await switchSession(ask, switchLoginBody('', undefined, undefined, 102))).toBe(false);
  expect([toasts.current().toast?.message, backEnd.requests]).toEqual(['Session expired. Please login again.', []]);
});
