/*
 * Runs the start of the import against the app's store and a test back end, and compares what it
 * returns, which toast is up and which requests went out, in their order. Before each test a
 * client is signed in, the profile is fetched and the list of requests is emptied. An answer
 * queued for a path replaces the usual one; with the usual ones the import gets as far as a code.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { backEnd, signInAs } from '../../../core/testing/backEnd';
import { Store } from '../../../app/Store';
import type { Ask } from '../../../core/store/useAsk';
import { network } from '../../../core/testing/setup';
import { session } from '../../../session/slice';
import { home } from '../../../state/home/slice';
import { toasts } from '../../../theme/toasts';
import { importedToday } from './importedToday';
import { startImport } from './startImport';

const ask: Ask = request => Store.dispatch(request);
const STATUS = 'Api/MFCentral/GetOfflineMFCentralImportStatus';
const CODE = 'Api/MFCentral/GetOTP';
const PROFILE = 'Api/Client/GetClientProfileInfo';
const TROUBLE = 'Something went wrong please try again after sometime';
const asked = () => backEnd.requests.map(({ path }) => path);

beforeEach(async () => {
  Store.dispatch(session.clearLoginDataRequest());
  const loginUser = signInAs('asha');
  Store.dispatch(session.loginSuccess({ loginUser } as any));
  // With the profile in the store, the import need not ask for it, which is why PROFILE is missing
  // from the lists in the table below.
  await Store.dispatch(home.getClientProfileInfoRequest({ clientId: 201, siteId: 388 }));
  network.isConnected = true;
  // Emptied last, because the profile's request above is in the list by now and the tests compare
  // the whole list.
  backEnd.requests.length = 0;
});
afterEach(() => {
  vi.useRealTimers();
  // A toast left up would be read by the next test as its own, also where that one expects none.
  toasts.drop(toasts.current().toast?.message ?? '');
});

test.each([
  ['today, shortly after midnight', [{ AddDate: '2026-03-05T00:01:00' }], true],
  ['yesterday, shortly before midnight', [{ AddDate: '2026-03-04T23:59:00' }], false],
  ['never', [], false],
  ['nobody knows when', 'Something went wrong', false],
])('the last import was %s', (_, log, today) => {
  // At 10:00 the import of 00:01 is 9 h 59 min old and that of 23:59 is 10 h 1 min old. The
  // calendar day tells them apart, not the hours between.
  vi.useFakeTimers({ now: new Date('2026-03-05T10:00:00') });
  expect(importedToday({ Home: { casImportFileLogData: log } } as any)).toBe(today);
});

// Nothing but the number 0 counts as no import running. The text '0' and a missing status are both
// taken for a running one, and no code is asked for.
test.each([
  // What is answered, how the import starts, what the client is told, and what was asked.
  ['none is running: a code is sent', {}, { reference: expect.stringMatching(/^cas-201-/) }, undefined, [STATUS, CODE]],
  ['one is running', { [STATUS]: { body: { Status: 1 } } }, { processing: true }, undefined, [STATUS]],
  ['the status is a text', { [STATUS]: { body: { Status: '0' } } }, { processing: true }, undefined, [STATUS]],
  ['there is no status', { [STATUS]: { body: {} } }, { processing: true }, undefined, [STATUS]],
  ['the status fails', { [STATUS]: { status: 500 } }, undefined, TROUBLE, [STATUS]],
  ['the code is refused', { [CODE]: { body: { Success: false, Msg: 'No such PAN' } } }, undefined, 'No such PAN', [STATUS, CODE]],
  ['the code is refused without a word', { [CODE]: { body: { Success: false } } }, undefined, TROUBLE, [STATUS, CODE]],
  ['the code has no reference', { [CODE]: { body: { Success: true, Msg: 'Try later' } } }, undefined, 'Try later', [STATUS, CODE]],
  ['the code has neither reference nor message', { [CODE]: { body: { Success: true } } }, undefined, TROUBLE, [STATUS, CODE]],
  ['maintenance begins: the alert says so', { [CODE]: { status: 503 } }, undefined, undefined, [STATUS, CODE]],
])('%s', async (_, answers: Record<string, object>, start, told, requests) => {
  // A row with an empty object queues nothing, so each path gives its usual answer.
  for (const [path, answer] of Object.entries(answers)) backEnd.next({ path, ...answer });
  expect(await startImport(ask)).toEqual(start);
  expect(toasts.current().toast?.message).toBe(told);
  expect(asked()).toEqual(requests);
});

test('the code is asked for the whole history up to today', async () => {
  // Timers stay real, so that whatever the import awaits can still finish; the date alone is
  // fixed, for `toDate`.
  vi.useFakeTimers({ now: new Date('2026-03-05T10:00:00'), toFake: ['Date'] });
  await startImport(ask);
  const { PANNO: pan, MOBILE: mobile } = backEnd.data.clients.find(({ ID }) => ID === 201)!;
  expect(backEnd.requests.at(-1)?.query).toEqual({
    siteId: '388',
    pan,
    mobile,
    email: '',
    fromDate: '01-Jan-1990',
    toDate: '05-Mar-2026',
    showtype: 'Balance',
  });
});

test('a profile that has not come with the dashboard is asked for first: the code goes to its number', async () => {
  const state = Store.getState();
  // Takes away the profile alone and keeps the rest of Home, as the other requests still need a
  // signed-in client.
  Store.dispatch({ type: 'store/restored', payload: { Home: { ...state.Home, clientProfileInfo: null } } });
  backEnd.next({ path: PROFILE, status: 500 });
  expect(await startImport(ask)).toBeUndefined();
  expect(await startImport(ask)).toEqual({ reference: expect.stringMatching(/^cas-201-/) });
  // The first try ends at the failed profile, before any code is sent. The second starts again
  // from the status and asks for the profile once more, which makes five requests.
  expect(asked()).toEqual([STATUS, PROFILE, STATUS, PROFILE, CODE]);
});
