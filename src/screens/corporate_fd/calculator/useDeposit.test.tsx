// @vitest-environment happy-dom
import { backEnd, signInAs } from '../../../core/testing/backEnd';
import { act } from 'react';
import { expect, test } from 'vitest';
import { Store } from '../../../app/Store';
import { INTEREST_PAYOUT_OPTIONS } from '../../../core/utils/finance';
import { session } from '../../../session/slice';
import { home } from '../../../state/home/slice';
import { draw } from '../../../theme/testing/draw';
import { useDeposit, type Deposit } from './useDeposit';

/**
 * Serves both to find the request among those recorded and to make the next one go wrong.
 */
const RATE = 'Api/Dashboard/FixedDepositRateCard';
/**
 * The third option, so that the payout differs from the first one, with which the hook starts.
 */
const [, , yearly] = INTEREST_PAYOUT_OPTIONS;

/**
 * Signs a client in, runs the hook in a component that draws nothing, and returns once the first
 * rate has been answered.
 */
async function open() {
  Store.dispatch(session.loginSuccess({ loginUser: signInAs('meera@example.com') } as never));
  // Emptying the array in place drops what was recorded earlier, so a test finds only the requests
  // made from here on.
  backEnd.requests.length = 0;
  const seen: { deposit?: Deposit } = {};
  const Calculator = () => {
    // Each render puts the hook's newest result here.
    seen.deposit = useDeposit();
    return null;
  };
  await draw(<Calculator />);
  // A function and not a value, since a result kept from an earlier render would hold old choices.
  const deposit = () => seen.deposit!;
  const answered = async () => {
    // Waiting inside act lets React apply the state that the answer sets before isWaiting is read
    // again.
    while (deposit().isWaiting) await act(() => new Promise<void>(resolve => setTimeout(resolve, 5)));
  };
  const change = (part: Parameters<Deposit['change']>[0]) => act(async () => deposit().change(part));
  await answered();
  return { deposit, answered, change };
}

test('a deposit is offered at the rate of just what was chosen, and not before it is known', async () => {
  const { deposit, answered, change } = await open();
  expect(deposit()).toMatchObject({ canInvest: true, summary: { DepositAmount: 75_000, InterestRate: 7.45 } });

  await change({ amount: 50_000, tenure: 24, payout: yearly, isWomen: true });
  // The old figures are still there, but they can't be invested in until the new rate has come.
  expect(deposit()).toMatchObject({ canInvest: false, isCurrent: false, summary: { DepositAmount: 75_000 } });
  await answered();
  // The first look-up went to the same path, so the last match is the one that the change has
  // caused.
  const { query } = backEnd.requests.findLast(({ path }) => path === RATE)!;
  // Numbers and booleans arrive as text in a query.
  expect(query).toEqual({
    siteId: '388',
    clientId: '101',
    investmentAmount: '50000',
    womenFlg: 'true',
    seniorCitizenFlg: 'false',
    tenure: '24',
    interestPayout: 'Yearly',
  });
  expect(deposit()).toMatchObject({ canInvest: true, summary: { DepositAmount: 50_000, Tenure: 24, InterestPayoutOption: yearly } });
});

// The last column is hasFailed, which is true only when the request itself goes wrong: a rate of 0
// is an answer. 60,500 is refused for its amount, whatever the rate. With an amount of 0 nothing
// is asked, so there is nothing to wait for.
test.each([
  ['the issuer’s rate can’t be asked for', { amount: 60_000 }, { path: RATE, status: 500 }, true],
  ['the issuer names no rate', { amount: 60_000 }, { path: RATE, body: { Data: { InterestRate: 0 } } }, false],
  ['the amount is no multiple of a thousand', { amount: 60_500 }, undefined, false],
  ['there is no amount', { amount: 0 }, undefined, false],
])('nobody invests when %s', async (_, part, fault, hasFailed) => {
  const { deposit, answered, change } = await open();
  // Set after the first look-up is over, so that it meets the one that the change starts.
  if (fault) backEnd.next(fault);
  await change(part);
  await answered();
  expect(deposit()).toMatchObject({ canInvest: false, hasFailed });
});

test('a deposit is for the one member there is, else for whom the client names', async () => {
  const family = [101, 102].map(ID => ({ ID, CLIENTNAME: `Member ${ID}` }));
  const { deposit } = await open();
  const show = (rows: typeof family) => act(async () => void Store.dispatch(home.getFamilySuccess(rows as never)));
  // Only member 102 is left, and is taken without having been chosen.
  await show(family.slice(1));
  expect(deposit().member?.ID).toBe(102);
  await show(family);
  // With two members and none chosen yet, the hook does not pick one by itself.
  expect(deposit().member).toBeUndefined();
  await act(async () => deposit().setMemberId(102));
  expect(deposit().member?.ID).toBe(102);
});
