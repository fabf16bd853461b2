// @vitest-environment happy-dom
import AsyncStorage from '@react-native-async-storage/async-storage';
import { backEnd, signInAs } from '../../../core/testing/backEnd';
import type { ComponentProps } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Store } from '../../../app/Store';
import { network } from '../../../core/testing/setup';
import { INTEREST_PAYOUT_OPTIONS } from '../../../core/utils/finance';
import { session } from '../../../session/slice';
import { draw, pressText } from '../../../theme/testing/draw';
import { Pages } from '../../../theme/testing/Pages';
import { toasts } from '../../../theme/toasts';
import { depositSummary } from '../calculator/depositSummary';
import { newApplication } from './application';
import { useSubmission } from './useSubmission';

/**
 * The tests share this one deposit, so only the marital status can make two applications differ.
 */
const deposit = depositSummary(
  { amount: 75_000, tenure: 12, payout: INTEREST_PAYOUT_OPTIONS[0], isSeniorCitizen: false, isWomen: false },
  7.45,
)!;

/** The last page of an application. */
function Pay({ maritalStatus = 'married' }: { maritalStatus?: 'married' | 'unmarried' }) {
  // The application is built anew at each rendering, so nothing in the page itself remembers an
  // earlier payment.
  const { submit, isSubmitting } = useSubmission({ ...newApplication(201), maritalStatus }, deposit);
  return <button onClick={submit}>{isSubmitting ? 'Sends' : 'Pay'}</button>;
}
const Empty = () => null;
/**
 * The other screens draw nothing, but must exist for the submission to have somewhere to lead.
 */
const page = (part?: ComponentProps<typeof Pay>) => (
  <Pages all={{ InvestCFD: () => <Pay {...part} />, CFDPaymentScreen: Empty, Dashboard: Empty, OrderDetails: Empty }} />
);
const pay = async () => {
  await pressText('Pay');
  // The button reads 'Sends' while a submission runs, so its absence marks the end, whether the
  // page is still there or has given way to an empty screen. The wait gives up after 10 seconds.
  await vi.waitFor(() => expect(document.body.textContent).not.toContain('Sends'), 10_000);
};

// What one test leaves in the storage would otherwise be met by the next as an earlier
// application.
beforeEach(() => AsyncStorage.clear());

const STATUS = 'Api/Dashboard/CheckStatus';
const [PENDING, PAID, FAILED] = [0, 1, 2];
/**
 * Three ways of not learning the status: an answer without content, an empty one, and an HTTP
 * error. For changed details the first two allow a new application, while the error doesn't, since
 * the deposit may have been paid.
 */
const untold = { path: STATUS, body: {} };
const empty = { path: STATUS, body: null };
const noAnswer = { path: STATUS, status: 500 };
const changed = { maritalStatus: 'unmarried' } as const;

// After the name come the state of the first deposit, what differs in the second application, the
// answer to the status query if it is a faulty one, the number of deposits at the end, and whether
// an order is asked for. The number includes the first deposit: 1 means that the second press made
// none.
test.each<[string, number, object, object | undefined, number, boolean]>([
  ['that can still be paid leads to its payment', PENDING, {}, undefined, 1, false],
  ['that was paid leads to its order', PAID, {}, undefined, 1, true],
  ['that failed is followed by a new one', FAILED, {}, undefined, 2, false],
  ['of which nobody tells how it stands leads to its payment', PENDING, {}, untold, 1, false],
  ['whose status could not be asked leads to its payment', PENDING, {}, noAnswer, 1, false],
  ['with other details is followed by a new one', PENDING, changed, undefined, 2, false],
  ['with other details, but paid, leads to its order', PAID, changed, undefined, 1, true],
  ['with other details, of which nobody tells, is followed by a new one', PENDING, changed, untold, 2, false],
  ['with other details, of which an empty answer tells, is followed by a new one', PENDING, changed, empty, 2, false],
  ['with other details that may be paid is not followed by a new one', PENDING, changed, noAnswer, 1, false],
])('an application %s', async (_, state, part, fault, applications, opensOrder) => {
  // The store and the back end outlive a test, so the session, deposits and requests are emptied
  // before the sign-in.
  Store.dispatch(session.clearLoginDataRequest());
  backEnd.data.deposits.length = 0;
  backEnd.requests.length = 0;
  signInAs('asha');
  const form = await draw(page());
  await pay();
  await form(null); // the page is closed, and opened anew
  // The deposit exists only once the first payment has been made, so its state can't be set
  // sooner.
  backEnd.data.deposits[0].state = state;
  await form(page(part));
  // Set just before the second press, so that the fault meets that one's status query.
  if (fault) backEnd.next(fault as typeof untold);
  await pay();

  expect(backEnd.data.deposits).toHaveLength(applications);
  // The requests were emptied at the start, so a call to this path can only come from this case.
  expect(backEnd.requests.some(({ path }) => path.startsWith('Api/Orders/GetOrder/'))).toBe(opensOrder);
});

test('a deposit that was paid unnoticed is told as paid, also when its order can’t be opened', async () => {
  Store.dispatch(session.clearLoginDataRequest());
  backEnd.data.deposits.length = 0;
  signInAs('asha');
  await draw(page());
  await pay();
  backEnd.data.deposits[0].state = PAID;
  // The status query still succeeds and only the order's fails, so the message has to tell of
  // both.
  backEnd.next({ path: 'Api/Orders/GetOrder/', status: 500 });
  await pay();
  expect(toasts.current().toast?.message).toBe('Payment is completed for your order. Unable to fetch order details');
});

test('who signs in anew before he knows that his deposit is paid is led to its order, and can apply for another one then', async () => {
  backEnd.data.deposits.length = 0;
  signInAs('asha');
  const form = await draw(page());
  // Closes the page, opens it anew and pays, then gives the number of deposits so far.
  const payAnew = async () => {
    await form(null);
    await form(page());
    await pay();
    return backEnd.data.deposits.length;
  };
  await pay();
  backEnd.data.deposits[0].state = PAID;
  Store.dispatch(session.clearLoginDataRequest());
  signInAs('asha');
  // The awaits run one after the other. The first press finds the paid deposit and leads to its
  // order, so the number stays 1; the second is free to apply and makes it 2.
  expect([await payAnew(), await payAnew()]).toEqual([1, 2]);
});

// Runs after a failed test too, so a moved clock never reaches the next one.
afterEach(() => void vi.useRealTimers());
// The pending rows put the age limit between 23 and 25 hours: at 23 the old application is still
// used, at 25 a new one is made. A paid one of 25 hours still counts for the same details, but not
// for changed ones. An undefined state stands for a status query that fails.
test.each([
  [23, PENDING, {}, 1],
  [25, PENDING, {}, 2],
  [25, undefined, {}, 2],
  [25, PAID, {}, 1],
  [25, PAID, changed, 2],
])(
  'an application that was taken %i hours ago, with the status %s, and is followed by one with %o, is one of %i',
  async (hours, state, part, applications) => {
    Store.dispatch(session.clearLoginDataRequest());
    backEnd.data.deposits.length = 0;
    signInAs('asha');
    const form = await draw(page());
    await pay();
    await form(null);
    await form(page(part));
    // Only Date is faked, so the timers that the waiting relies on keep running. For 25 hours the
    // clock moves on by 90,000,000 milliseconds.
    vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + hours * 3_600_000 });
    signInAs('asha');
    if (state === undefined) backEnd.next(noAnswer);
    else backEnd.data.deposits[0].state = state;
    await pay();
    expect(backEnd.data.deposits).toHaveLength(applications);
  },
);

const NOT_PLACED = 'Your order was not placed.';
/**
 * Expected where the answer is lost or says nothing, as the application may have been taken all
 * the same. NOT_PLACED is for those that were refused or never went out.
 */
const UNPAID = 'Payment is not completed for your order. Please try again.';
// A refusal wrapped in codes is told without them: 'FD-Too little-102' becomes 'Too little'. A
// hyphen alone is no sign of codes, so the text that begins with 'Non-residents' must come through
// whole.
test.each([
  ['whose answer is lost', { status: 500 }, UNPAID],
  ['whose answer says nothing', { body: null }, UNPAID],
  ['that is refused', { body: { Status: false, Message: 'FD-Too little-102' } }, `${NOT_PLACED} Too little`],
  ['that is refused without a reason', { body: { Status: false } }, NOT_PLACED],
  ['that is refused with HTTP 400 and with codes', { status: 400, body: { Message: 'FD-Too little-102' } }, `${NOT_PLACED} Too little`],
  [
    'that is refused with HTTP 400',
    { status: 400, body: { Message: 'Non-residents can’t apply.' } },
    `${NOT_PLACED} Non-residents can’t apply.`,
  ],
  ['that could not go out', undefined, `${NOT_PLACED} Please check your internet`],
])('an application %s: the client learns what has become of it', async (_, fault, trouble) => {
  Store.dispatch(session.clearLoginDataRequest());
  signInAs('asha');
  // A row without a fault cuts the connection instead, so that the application can't leave the
  // device.
  if (fault) backEnd.next({ path: 'Api/Dashboard/InsertInwardDetails', ...fault });
  else network.isConnected = false;
  await draw(page());
  await pay();
  // Restored before the expectation, so that a wrong message doesn't leave later tests offline.
  network.isConnected = true;
  expect(toasts.current().toast?.message).toBe(trouble);
});
