import { beforeEach, expect, test } from 'vitest';
import { entries } from '../platform/entries';
import { keepState } from './persist';

type State = { Auth: Record<string, unknown>; Home: Record<string, unknown> };

const session = { loginData: { AuthTokenDetails: { access_token: 'the-token' } }, userIdPassword: { userId: 'asha', password: 'Secret@1' } };
const portfolio = { GrandTotal: { CurrentValue: 120000 } };

/** A run of the app: its state, and what keeps it. */
const run = (state: State) => {
  const kept = keepState(() => state);
  return { kept, change: (next: Partial<State>) => ((state = { ...state, ...next }), kept.flush()) };
};

beforeEach(() => entries.clear());

test('the next run finds the session and the dashboard as they were, without the password', async () => {
  await run({ Auth: session, Home: { clientPortfolio: portfolio, isClientData: null } }).kept.flush();
  const { userIdPassword: _, ...Auth } = session;
  expect(await run({ Auth: {}, Home: {} }).kept.restore()).toEqual({ Auth, Home: { clientPortfolio: portfolio, isClientData: null } });
});

test('neither tokens nor passwords can be read in what the device keeps', async () => {
  await run({ Auth: session, Home: {} }).kept.flush();
  expect(JSON.stringify(await entries.readAll())).not.toMatch(/the-token|Secret@1|asha/);
});

test('a change writes what changed and nothing else', async () => {
  const Home = { clientPortfolio: portfolio, isMfcNotification: false };
  const { kept, change } = run({ Auth: session, Home });
  await kept.flush();
  await entries.write({ 'Home/clientPortfolio': '"untouched"' });
  await change({ Home: { ...Home, isMfcNotification: true } });
  expect(await entries.readAll()).toMatchObject({ 'Home/clientPortfolio': '"untouched"', 'Home/isMfcNotification': 'true' });
});

test.each([
  ['a session that was not sealed here', { Auth: 'AAAA' }],
  ['a broken field', { 'Home/clientPortfolio': '{"GrandTotal":' }],
])('%s: the app starts anew and forgets it', async (_, damage) => {
  await run({ Auth: session, Home: { clientPortfolio: portfolio } }).kept.flush();
  await entries.write(damage);
  expect(await run({ Auth: {}, Home: {} }).kept.restore()).toEqual({});
  expect(await entries.readAll()).toEqual({});
});

test('a sign-out leaves nothing, also when a change was still being written', async () => {
  const { kept, change } = run({ Auth: session, Home: { clientPortfolio: portfolio } });
  void change({ Home: { clientPortfolio: portfolio, isClientData: true } });
  await kept.purge();
  expect(await entries.readAll()).toEqual({});
});

test('an entry of several megabytes comes back whole', async () => {
  const rows = Array.from({ length: 5000 }, (_, ID) => ({ ID, ScriptName: `Fund ${ID} `.repeat(60) }));
  await run({ Auth: session, Home: { clientPortfolio: rows } }).kept.flush();
  expect((await run({ Auth: {}, Home: {} }).kept.restore()).Home?.clientPortfolio).toEqual(rows);
});
