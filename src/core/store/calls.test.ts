import { backEnd, signInAs } from '../testing/backEnd';
import { combineReducers, configureStore, createSlice, type Middleware } from '@reduxjs/toolkit';
import { beforeEach, expect, test, vi } from 'vitest';
import { logoutRequest, setAlert } from '../../session/actions';
import { authSlice } from '../../session/slice';
import { toasts } from '../../theme/toasts';
import { get } from '../api/endpoint';
import { network } from '../testing/setup';
import { callback, stored } from './callRows';
import { calls } from './calls';
import { callWorkflows } from './callWorkflows';
import { rows } from './success';
import { troubleOf } from './trouble';

const PATH = 'Api/Product/GetAllProductOwner';
const OFFLINE = 'Please check your internet';
const MAINTENANCE = 'We are under maintenance. We will be back soon.';
const CANCELLED = 'Request cancelled due to navigation or manual cancellation';
const TROUBLE = 'Something went wrong please try again after sometime';

const ask = get<{ id?: number }, { ID: number }[]>(PATH, { query: ({ id }) => ({ id }) });
const kinds = [
  'alertOnly',
  'alertThenTell',
  'tellThenAlert',
  'alertThenTellToastOffline',
  'tellThenAlertToastOffline',
  'tellThenAlertSilentOffline',
  'neverTell',
  'neverAlert',
  'tellMaintenance',
  'tellMaintenanceThenAlert',
] as const;
const table = calls('houses', {
  list: stored('isList', 'houses', ask, { ok: rows }),
  only: callback(ask, { latest: true }),
  any: callback(ask),
  ...(Object.fromEntries(kinds.map(onFailure => [onFailure, callback(ask, { onFailure })])) as Record<
    (typeof kinds)[number],
    ReturnType<typeof callback<object, unknown>>
  >),
});
const slice = createSlice({
  name: 'houses',
  initialState: {} as Record<string, unknown>,
  reducers: { Abort_any() {} },
  extraReducers: table.cases,
});
const { actions } = table;

/** What happened, in its order. */
let events: string[];
const watch: Middleware = () => next => action => {
  if (setAlert.match(action)) events.push('alert');
  return next(action);
};
const createStore = () => {
  const slices = combineReducers({ Auth: authSlice.reducer, Houses: slice.reducer });
  return configureStore({
    reducer: (state: ReturnType<typeof slices> | undefined, action) => slices(logoutRequest.match(action) ? undefined : state, action),
    middleware: defaults => defaults({ serializableCheck: false }).prepend(callWorkflows(table), watch),
  });
};
let store: ReturnType<typeof createStore>;
const told = {
  onSuccess: (answer: unknown) => events.push(`got ${(answer as []).length}`),
  onFail: (message: string) => events.push(`told ${message}`),
};
const pause = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

beforeEach(() => {
  events = [];
  store = createStore();
  network.isConnected = true;
  signInAs('asha');
});
toasts.subscribe(() => toasts.current().here && events.push('toast'));

test.each([
  // Who is told of a failure:  offline, under maintenance, on another error.
  ['alertOnly', [`told ${OFFLINE}`], ['alert'], [`told ${TROUBLE}`]],
  ['alertThenTell', [`told ${OFFLINE}`], ['alert', `told ${TROUBLE}`], [`told ${TROUBLE}`]],
  ['tellThenAlert', [`told ${OFFLINE}`], [`told ${TROUBLE}`, 'alert'], [`told ${TROUBLE}`]],
  ['alertThenTellToastOffline', [`told ${OFFLINE}`, 'toast'], ['alert', `told ${TROUBLE}`], [`told ${TROUBLE}`]],
  ['tellThenAlertToastOffline', [`told ${OFFLINE}`, 'toast'], [`told ${TROUBLE}`, 'alert'], [`told ${TROUBLE}`]],
  ['tellThenAlertSilentOffline', [], [`told ${TROUBLE}`, 'alert'], [`told ${TROUBLE}`]],
  ['neverTell', ['toast'], ['alert'], []],
  ['neverAlert', [`told ${OFFLINE}`], [`told ${TROUBLE}`], [`told ${TROUBLE}`]],
  ['tellMaintenance', [`told ${OFFLINE}`], [`told ${MAINTENANCE}`], [`told ${TROUBLE}`]],
  ['tellMaintenanceThenAlert', [`told ${OFFLINE}`], [`told ${MAINTENANCE}`, 'alert'], [`told ${TROUBLE}`]],
] as const)('%s', async (kind, offline, maintenance, error) => {
  const attempt = async () => {
    events = [];
    const outcome = await store.dispatch(actions[kind](told));
    return { ok: outcome.ok, events };
  };
  network.isConnected = null; // the device can't tell: as good as offline
  expect(await attempt()).toEqual({ ok: false, events: offline });
  network.isConnected = true;
  backEnd.next({ path: PATH, status: 503 });
  expect(await attempt()).toEqual({ ok: false, events: maintenance });
  backEnd.next({ path: PATH, status: 500 });
  expect(await attempt()).toEqual({ ok: false, events: error });
});

test.each([
  // What came, what the slice keeps, the outcome, and what the client reads.
  ['an answer', {}, true, expect.any(Array), { ok: true }, undefined],
  ['an empty list', { body: [] }, false, undefined, { ok: false, reason: 'nothing' }, undefined],
  ['no list', { body: null }, false, undefined, { ok: false, message: undefined }, TROUBLE],
  ['a refusal', { body: { Message: 'Not today' } }, false, 'Not today', { ok: false, message: 'Not today' }, 'Not today'],
  ['maintenance', { status: 404 }, null, null, { ok: false, reason: 'maintenance' }, MAINTENANCE],
  ['an error', { status: 500 }, false, TROUBLE, { ok: false, message: TROUBLE }, TROUBLE],
])('the slice, whoever asked and the client learn of %s', async (_, fault, flag, houses, outcome, text) => {
  backEnd.next({ path: PATH, ...fault });
  const asked = store.dispatch(actions.listRequest({}));
  expect(store.getState().Houses).toEqual({ isList: null, houses: null });
  const learned = await asked;
  expect(learned).toMatchObject(outcome);
  expect(store.getState().Houses).toEqual({ isList: flag, houses });
  expect(troubleOf(learned)).toBe(text);
});

test.each([
  [400, { Message: 'Not today' }, 'Not today'],
  [400, {}, 'We could not look'],
  [400, { Message: 'The request is invalid.', ModelState: {} }, 'We could not look'],
  [401, { Message: 'The token has expired' }, 'We could not look'],
  [500, { Message: 'Null reference' }, 'We could not look'],
])('the reason for a refusal goes before the words of the screen: %i with %o', async (status, body, text) => {
  backEnd.next({ path: PATH, status, body });
  expect(troubleOf(await store.dispatch(actions.any({})), 'We could not look')).toBe(text);
});

test('of some questions only the latest is answered, and nobody waits for the others', async () => {
  backEnd.next({ path: PATH, after: 80 });
  const first = store.dispatch(actions.only({ id: 1, ...told }));
  await pause(30);
  const second = store.dispatch(actions.only({ id: 2, ...told }));
  expect(await Promise.all([first, second])).toMatchObject([{ ok: false, reason: 'dropped' }, { ok: true }]);
  await pause(80);
  expect(events).toEqual(['got 6']);
});

test('an abort ends every call of its kind that waits for an answer, and no later one', async () => {
  backEnd.next({ path: PATH, after: 200, times: 2 });
  const waiting = [1, 2].map(id => store.dispatch(actions.any({ id, ...told })));
  await pause(30);
  store.dispatch(slice.actions.Abort_any());
  await Promise.all(waiting);
  expect(events).toEqual([`told ${CANCELLED}`, `told ${CANCELLED}`]);
  await store.dispatch(actions.any(told));
  expect(events.at(-1)).toBe('got 6');
});

test('after a sign-out an answer reaches neither the store nor a screen, and no wait stays open', async () => {
  backEnd.next({ path: PATH, after: 60, times: 2 });
  const asked = [store.dispatch(actions.listRequest({})), store.dispatch(actions.any(told))];
  await pause(20);
  store.dispatch(logoutRequest());
  expect(await Promise.all(asked)).toEqual([
    { ok: false, reason: 'dropped' },
    { ok: false, reason: 'dropped' },
  ]);
  await pause(80);
  expect({ events, houses: store.getState().Houses }).toEqual({ events: [], houses: {} });
});

test('a screen that fails in its own callback harms no other call, and nobody reads the words of the script engine', async () => {
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  const fails = () => {
    throw new Error('boom');
  };
  const other = store.dispatch(actions.any(told));
  expect(await store.dispatch(actions.any({ onSuccess: fails, onFail: told.onFail }))).toEqual({ ok: false, message: TROUBLE });
  expect(await store.dispatch(actions.any({ onSuccess: fails, onFail: fails }))).toEqual({ ok: false, message: TROUBLE });
  expect(await other).toMatchObject({ ok: true });
  expect(events.sort()).toEqual(['got 6', `told ${TROUBLE}`]);
  logged.mockRestore();
});
