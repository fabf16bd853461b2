// @vitest-environment happy-dom
import dayjs from 'dayjs';
import { act, useEffect } from 'react';
import { AppState } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { Store } from '../../app/Store';
import { callsUnderWay } from '../../core/store/callWorkflows';
import { backEnd, signInAs } from '../../core/testing/backEnd';
import { clearLoginDataRequest } from '../../session/actions';
import { blacklist } from '../../state/blacklist/slice';
import { home, type HomeState } from '../../state/home/slice';
import { draw } from '../../theme/testing/draw';
import { useDashboardData } from './useDashboardData';

/**
 * The mocked `useIsFocused` reads this at each render, so a new value reaches the hook only with
 * the next redraw.
 */
let isInView = true;
vi.mock('@react-navigation/native', async original => ({ ...(await original<object>()), useIsFocused: () => isInView }));

/**
 * What the hook gave at the latest render; `data.refresh` therefore acts on current state.
 */
let data: ReturnType<typeof useDashboardData>;
/**
 * Stays true once a render was loading without a pull, so even a short moment is caught. A test
 * that relies on it must set it to false first.
 */
let wasCovered: boolean;
function Dashboard() {
  const now = useDashboardData();
  useEffect(() => {
    data = now;
    wasCovered ||= now.loading && !now.refreshing;
  });
  return null;
}

/** What has been asked when nothing is on its way any more. */
async function asked() {
  // No log has length -1, so at least one round of 150 ms passes and late requests are seen. The
  // loop ends when a round brought nothing new and no call is open.
  let before = -1;
  while (backEnd.requests.length !== before || callsUnderWay > 0) {
    before = backEnd.requests.length;
    await act(() => new Promise(resolve => setTimeout(resolve, 150)));
  }
  // Emptying the log makes each call tell only what was asked since the one before. Sorting takes
  // out the chance order of requests that run side by side.
  return backEnd.requests
    .splice(0)
    .map(({ path }) => path.split('/').at(-1)!)
    .sort();
}

const FAMILY = 'GetFamily';
/** My Investments, which the device does not keep, and the total that it belongs to. */
const SUMMARY = 'ClientPortfolioSummaryNew';
/**
 * What `load` asks. The family's list is left out, because only `loadAll` asks for it.
 */
const ALL = [
  SUMMARY,
  SUMMARY,
  'ClientTradingDetailsAll',
  'GETCASImportFileLog',
  'GetBRBPClientListData',
  'GetClientMasterDetails',
  'GetClientProfileInfo',
  'GetInsuranceClientDetailforMobile',
  'GetMaxProductRateDate',
  'GetSiteDisplayProductTypes',
  'GetSiteProperties',
].sort();

/**
 * Member 201 is both the head and the whole selection. The family that the back end gives is 201
 * alone, so `selectAll` changes nothing and `loadAll` itself goes on to `load`, once.
 */
async function start() {
  isInView = true;
  Store.dispatch(clearLoginDataRequest());
  const loginUser = signInAs('asha');
  const Auth = { ...Store.getState().Auth, isLogined: true, loginData: { loginUser }, loggedInUserId: 201, selectedMembers: [201] };
  Store.dispatch({ type: 'store/restored', payload: { Auth } });
  return draw(<Dashboard />);
}
/** Everything was loaded today. */
async function morning() {
  const redraw = await start();
  expect(await asked()).toEqual([...ALL, FAMILY].sort());
  return redraw;
}
beforeEach(() => void vi.restoreAllMocks());

const yesterday = dayjs().subtract(1, 'day').toISOString();
test.each<[string, Partial<HomeState>, string[]]>([
  ['later on the same day only My Investments', {}, [SUMMARY]],
  ['on the next day everything', { dashboardAPICallDate: yesterday }, [...ALL, FAMILY]],
  ['after a load that was cut short, too', { SiteProperties: undefined }, [...ALL, FAMILY]],
  ['and when the total could not be had', { dashboardAmounts: null }, [...ALL, FAMILY]],
])('a start asks %s', async (_, Home, requests) => {
  // The dashboard is taken away before the store is changed, because the choice between
  // `loadSegment` and `loadAll` is made once, when it mounts. My Investments are emptied by hand,
  // as a real restart would find them gone.
  const redraw = await morning();
  await redraw(null);
  Store.dispatch({ type: 'store/restored', payload: { Home: { ...Store.getState().Home, ...Home } } });
  Store.dispatch(blacklist.resetMyInvestment());
  await redraw(<Dashboard />);
  expect(await asked()).toEqual([...requests].sort());
});

test('an app that stays open loads anew when it comes to the front on another day', async () => {
  // The hook subscribes when it mounts, so the spy has to be there before `morning` draws.
  const listen = vi.spyOn(AppState, 'addEventListener');
  await morning();
  const wake = () => listen.mock.calls.forEach(([, tell]) => tell('active'));
  await act(async () => wake());
  expect(await asked()).toEqual([]);
  Store.dispatch(home.setDashboardAPICallDate(yesterday));
  await act(async () => wake());
  expect(await asked()).toEqual([...ALL, FAMILY].sort());

  // It was put away while its client still waited, and those answers are lost or old.
  await act(async () => void data.refresh());
  // The pull ran `load`, which leaves the date alone, so the date is set back by hand. `wake`
  // looks at nothing but the date: it loads although answers are still awaited, where `comeBack`
  // would hold off.
  Store.dispatch(home.setDashboardAPICallDate(yesterday));
  await act(async () => wake());
  // The log also holds the pull's own requests, so only the family, which the pull did not ask
  // for, is looked for.
  expect(await asked()).toContain(FAMILY);
});

test('a pull asks each thing once, and ends', async () => {
  await morning();
  // The promise is dropped on purpose: awaiting it would end the pull before `refreshing` could be
  // seen as true.
  await act(async () => void data.refresh());
  expect(data.refreshing).toBe(true);
  expect(await asked()).toEqual(ALL);
  expect(data.refreshing).toBe(false);
});

test('a pull brings the family that did not come at the start: until then its head sees his own money alone', async () => {
  // A null answer succeeds, but leaves the same empty list in the store as a client without
  // family. Only `isFamilyKnown` tells the two apart and sends the pull through `loadAll`. The
  // fault holds for one request, so the pull gets the real list.
  backEnd.next({ path: `Api/ClientFamilyMapping/${FAMILY}`, body: null });
  await start();
  await asked();
  expect(Store.getState().Home.familyListData).toEqual([]);
  await act(async () => void data.refresh());
  await asked();
  expect(Store.getState().Home.familyListData).toMatchObject([{ ID: 201 }]);
});

test.each([
  ['who is in no family asks for his figures alone', [], ALL],
  ['who may be in one asks for it, too', null, [...ALL, FAMILY].sort()],
])('the pull of a client %s, and no loader covers them', async (_, body, requests) => {
  // Twice, for the start and for the pull, which would otherwise find the usual family.
  backEnd.next({ path: `Api/ClientFamilyMapping/${FAMILY}`, body, times: 2 });
  await start();
  await asked();
  wasCovered = false;
  // The delay keeps the figures awaited long enough to be rendered, so a loader over the pull
  // would show.
  backEnd.next({ path: `Api/Dashboard/${SUMMARY}`, after: 500, times: 2 });
  await act(async () => void data.refresh());
  expect(await asked()).toEqual(requests);
  expect(wasCovered).toBe(false);
});

test('coming back to the tab asks for a total that could not be had, and else for nothing', async () => {
  const redraw = await morning();
  const leaveAndReturn = async () => {
    // The loop assigns `isInView` itself: one render out of view, then one in view, which is the
    // change that `comeBack` waits for.
    for (isInView of [false, true]) await redraw(<Dashboard />);
  };
  await leaveAndReturn();
  expect(await asked()).toEqual([]);
  // The family is still there, so `load` runs and not `loadAll`.
  Store.dispatch(home.setDashboardAmounts(null));
  await leaveAndReturn();
  expect(await asked()).toEqual(ALL);
});

// Without the family nothing else was loaded at the start, so everything is asked. A missing fact
// is asked for alone, and null counts as missing just as a failure does.
test.each([
  ['Api/ClientFamilyMapping/GetFamily', { status: 500 }, [...ALL, FAMILY].sort()],
  ['Api/Client/ClientTradingDetailsAll', { status: 500 }, ['ClientTradingDetailsAll']],
  ['Api/Client/ClientTradingDetailsAll', { body: null }, ['ClientTradingDetailsAll']],
  ['Api/Client/GetClientProfileInfo', { status: 500 }, ['GetClientProfileInfo']],
])('coming back to the tab asks for what failed at the start, and only once: %s', async (path, fault, requests) => {
  backEnd.next({ path, ...fault });
  const redraw = await start();
  await asked();
  // The first return asks for what is missing and gets it; the second must find nothing left to
  // ask.
  for (const missing of [requests, []]) {
    for (isInView of [false, true]) await redraw(<Dashboard />);
    expect(await asked()).toEqual(missing);
  }
});

test('a failure is told when the client looks at the dashboard', async () => {
  const redraw = await morning();
  isInView = false;
  backEnd.next({ path: `Api/Dashboard/${SUMMARY}`, query: { FilterBy: 'All' }, status: 500 }); // not My Investments, which asks beside it
  await act(async () => void data.refresh());
  await asked();
  // The failure may reach the store after the last request has ended, so it is polled for.
  await act(() => expect.poll(() => Store.getState().Blacklist.hasFailed, { timeout: 5000 }).toBe(true));
  expect(data.failed).toBe(false);
  isInView = true;
  await redraw(<Dashboard />);
  expect(data.failed).toBe(true);

  // The figures on show are those of an earlier load: the next start tries again.
  await redraw(null);
  await redraw(<Dashboard />);
  expect(await asked()).toEqual([...ALL, FAMILY].sort());
});
