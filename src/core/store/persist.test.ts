import { beforeEach, expect, test, vi } from 'vitest';
import { entries } from '../platform/entries';
import { keepState } from './persist';

type State = { Auth: Record<string, unknown>; Home: Record<string, unknown> };

const Auth = { loginData: { AuthTokenDetails: { access_token: 'the-token' } } };
const session = {
  ...Auth,
  userIdPassword: { userId: 'asha', password: 'Secret@1' },
  clientForDigiLockerData: { Aadhaar: '999941057058' },
  codeForDigiLockerData: { Url: 'https://digilocker.example/?state=7' },
};
const portfolio = { GrandTotal: { CurrentValue: 120000 } };

/** A run of the app: its state, and what keeps it. */
const run = (state: State) => {
  const kept = keepState(() => state);
  return { kept, change: (next: Partial<State>) => ((state = { ...state, ...next }), kept.flush()) };
};

beforeEach(() => entries.clear());

test('the next run finds the session and the dashboard as they were, without the password and the answers of DigiLocker', async () => {
  await run({ Auth: session, Home: { clientPortfolio: portfolio, isClientData: null } }).kept.flush();
  expect(await run({ Auth: {}, Home: {} }).kept.restore()).toEqual({ Auth, Home: { clientPortfolio: portfolio, isClientData: null } });
});

test('nothing that the device keeps can be read: no token, no password, no PAN, no figure', async () => {
  await run({ Auth: session, Home: { clientPortfolio: portfolio, clientProfileInfo: { PanNo: 'ABCPR2201A' } } }).kept.flush();
  const kept = Object.values(await entries.readAll());
  expect(kept).toHaveLength(3);
  for (const text of kept) expect(text).toMatch(/^[\w+/=]+$/);
});

test('a change writes what changed and nothing else', async () => {
  const Home = { clientPortfolio: portfolio, isMfcNotification: false };
  const { kept, change } = run({ Auth: session, Home });
  await kept.flush();
  const before = await entries.readAll();
  await change({ Home: { ...Home, isMfcNotification: true } });
  const after = await entries.readAll();
  expect(Object.keys(after).filter(name => after[name] !== before[name])).toEqual(['Home/isMfcNotification']);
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

test("what can't be brought up to date is not left to the next client", async () => {
  const { change } = run({ Auth: session, Home: { clientPortfolio: portfolio } });
  await change({});
  const isFull = vi.spyOn(entries, 'write').mockRejectedValue(new Error('The disk is full'));
  await change({ Auth: { loginData: 'the next client' } });
  expect(await entries.readAll()).toEqual({});
  isFull.mockRestore();
  await change({ Home: { clientPortfolio: null } });
  expect(await run({ Auth: {}, Home: {} }).kept.restore()).toEqual({
    Auth: { loginData: 'the next client' },
    Home: { clientPortfolio: null },
  });
});

test('an entry of several megabytes comes back whole', async () => {
  const rows = Array.from({ length: 5000 }, (_, ID) => ({ ID, ScriptName: `Fund ${ID} `.repeat(60) }));
  await run({ Auth: session, Home: { clientPortfolio: rows } }).kept.flush();
  expect((await run({ Auth: {}, Home: {} }).kept.restore()).Home?.clientPortfolio).toEqual(rows);
});
