/*
 * Runs the dashboard's loads against a simulated back end and the real store, and checks which
 * requests leave and which amounts stay. Most tests change the back end's data or its next
 * answers, tell a total or start a load, wait with `rest`, and compare `asked` and `shown` with
 * what is expected. The store and the memory inside `figures.ts` are shared by all tests, so
 * `beforeEach` brings the store to a loaded dashboard and empties the list of requests.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Store } from '../../app/Store';
import type { GrandTotal } from '../../core/api/families/portfolioRecords';
import { backEnd, signInAs } from '../../core/testing/backEnd';
import { clearLoginDataRequest } from '../../session/actions';
import type { WholeTotal } from '../../core/store/money';
import { session } from '../../session/slice';
import { blacklist } from '../../state/blacklist/slice';
import { home } from '../../state/home/slice';
import { loadFigures, newTotals, showSegment } from './figures';

const SUMMARY = 'Api/Dashboard/ClientPortfolioSummaryNew';
/**
 * Joined, these give the very text "101,102,103" that a total must carry as `clientId` to be
 * compared with that of the whole family.
 */
const ALL = [101, 102, 103];
/** What a load of the figures asks: the total, the product types, My Investments, the cash flows and the day of the prices. */
const FIGURES = [
  'ClientPortfolioSummaryNew',
  'ClientPortfolioSummaryNew',
  'GetBRBPClientListData',
  'GetMaxProductRateDate',
  'GetSiteDisplayProductTypes',
];

/** Whoever tells it has just asked. */
const tell = (whose: WholeTotal, total: GrandTotal) => newTotals({ ...whose, total }, Infinity);
/**
 * Sorted, because requests leave side by side and their order does not matter. Duplicates stay, so
 * a second load shows up as a longer list.
 */
const asked = () => backEnd.requests.map(({ path }) => path.split('/').at(-1)!).sort();
const shown = () => Store.getState().Home.dashboardAmounts;
/**
 * Added up from the back end's data at the moment of the call, so it includes whatever `buy` has
 * added by then.
 */
const worth = (clients: number[], type?: number) =>
  backEnd.data
    .holdings()
    .filter(({ row }) => clients.includes(row.ClientId) && (!type || row.ProductTypeId === type))
    .reduce((sum, { row }) => sum + row.CurrentValue!, 0);
/**
 * Changes the back end alone. The store keeps its old total until something is asked again.
 */
const buy = (amount: number) =>
  backEnd.data.positions
    .find(({ ClientId, security }) => ClientId === 101 && security.type === 5)!
    .trades.push({ days: 0, type: 'BUY', units: amount, amount });
/** Until no answer is on its way any more. */
const rest = () =>
  vi.waitFor(async () => {
    // Passes once 150 ms go by without a new request. Until then `waitFor` runs the check again,
    // for up to five seconds.
    const before = backEnd.requests.length;
    await new Promise(resolve => setTimeout(resolve, 150));
    expect(backEnd.requests.length).toBe(before);
  }, 5000);

beforeEach(async () => {
  const loginUser = signInAs('meera@example.com');
  Store.dispatch({
    type: 'store/restored',
    payload: { Auth: { ...Store.getState().Auth, isLogined: true, loginData: { loginUser }, loggedInUserId: 101 } },
  });
  Store.dispatch(blacklist.resetMyInvestment());
  Store.dispatch(blacklist.showSegment('family'));
  Store.dispatch(session.setSelectedMembers(ALL));
  await loadFigures();
  await rest();
  // Emptied only after the first load has come to rest, so that a test counts nothing but its own
  // requests.
  backEnd.requests.length = 0;
});

// The purchase sets the new total apart from the one loaded before the test. Without it, figures
// that were never replaced would pass as well.
test('the total, the cards and My Investments are loaded together, once', async () => {
  buy(5000);
  await loadFigures();
  await rest();
  expect(asked()).toEqual(FIGURES);
  expect(shown()?.MarketValue).toBeCloseTo(worth(ALL), 1);
});

test('the money waits no longer than a moment for the names of its cards', async () => {
  const cards = () => Store.getState().Home.products;
  const named = cards();
  // Longer than the second that a total waits for the names, so the load has to go on without
  // them. The amount of type 5 must then be there already, and the names must follow without
  // changing the order of the cards.
  const late = 2500;
  Store.dispatch(home.setProducts([]));
  backEnd.next({ path: 'Api/Site/GetSiteDisplayProductTypes', after: late });
  const start = Date.now();
  await loadFigures();
  expect(Date.now() - start).toBeLessThan(late);
  expect(shown()?.MarketValue).toBeCloseTo(worth(ALL), 1);
  expect(cards().find(({ ID }) => ID === 5)?.CurrentValue).toBeCloseTo(worth(ALL, 5), 1);
  const before = cards().map(({ ID }) => ID);
  await vi.waitFor(() => expect(cards()).toEqual(expect.arrayContaining(named)), late);
  expect(
    cards()
      .map(({ ID }) => ID)
      .slice(0, before.length),
  ).toEqual(before); // none moves under a finger
});

// Opening the products asks for the summary once, and its total is 5000 more than the one on view.
// That sets off a whole load, hence one request on top of `FIGURES`. The rows of the other parts
// were asked before the purchase and must be gone.
test('whoever has newer money tells it, and all that hangs on the total is loaded anew', async () => {
  showSegment('assets');
  await rest();
  buy(5000);
  backEnd.requests.length = 0;
  showSegment('products');
  await rest();
  expect(asked()).toEqual(['ClientPortfolioSummaryNew', ...FIGURES]);
  expect(shown()?.MarketValue).toBeCloseTo(worth(ALL), 1);
  const { myInvestmentsSegments } = Store.getState().Blacklist;
  expect(myInvestmentsSegments.filter(({ segmentData }) => segmentData.length).map(({ id }) => id)).toEqual(['products']);
});

// An empty list is an answer, too: coming back to the goals must not take it for one that is still
// to be loaded.
test('a family without goals is asked for them once', async () => {
  backEnd.next({ path: 'Api/goal', body: [] });
  showSegment('portfolio_allocation');
  await rest();
  showSegment('family');
  await rest();
  backEnd.requests.length = 0;
  showSegment('portfolio_allocation');
  await rest();
  expect(asked()).toEqual([]);
});

// The last column says whether the told total must start a load. Totals are functions because
// `worth` has to be read after the set-up. A difference below 1 is rounding, so 0.9 is no news,
// while 100 for a product that counts as 0 so far is. Amounts that are missing on either side are
// not compared.
test.each<[string, WholeTotal, () => GrandTotal, boolean]>([
  ['the same total', { clientId: ALL.join() }, () => ({ CurrentValue: worth(ALL) }), false],
  ['what a sum loses by rounding', { clientId: ALL.join() }, () => ({ CurrentValue: worth(ALL) + 0.9 }), false],
  ['a total of which nothing is known', { clientId: ALL.join() }, () => ({}), false],
  ['a dividend, which changes the profit alone', { clientId: ALL.join() }, () => ({ CurrentValue: worth(ALL), NetPl: 1 }), true],
  [
    'the shares of two members, as they were',
    { clientId: '101,102', productType: 2 },
    () => ({ CurrentValue: worth([101, 102], 2) }),
    false,
  ],
  ['more shares of one of them', { clientId: 102, productType: 2 }, () => ({ CurrentValue: worth([102], 2) + 100 }), true],
  ['the first gold of a member', { clientId: 103, productType: 45 }, () => ({ CurrentValue: 100 }), true],
  ['somebody who is not on view', { clientId: 201, productType: 2 }, () => ({ CurrentValue: 1 }), false],
])('%s', async (_, whose, told, loads) => {
  await tell(whose, told());
  await rest();
  expect(asked()).toEqual(loads ? FIGURES : []);
});

// `newTotals` waits for the running load before it compares. By then the purchase is in the total,
// both agree, and no second load follows.
test('a load that is under way may bring the newer money itself', async () => {
  buy(5000);
  const load = loadFigures();
  await tell({ clientId: ALL.join() }, { CurrentValue: worth(ALL) });
  await load;
  await rest();
  expect(asked()).toEqual(FIGURES);
});

// No load can bring a total of 7. After the first one the difference is remembered together with
// the amounts on view, so the same pair is passed over the second time.
test('a difference that a new load does not end is told once', async () => {
  await tell({ clientId: ALL.join() }, { CurrentValue: 7 });
  await tell({ clientId: ALL.join() }, { CurrentValue: 7 });
  await rest();
  expect(asked()).toEqual(FIGURES);
});

// The invested capital of 1 is far from the dashboard's, yet only the market value agrees with it
// here, and the graph's own request must remain the only one.
test('a graph that counts what was invested in a way of its own is no news', async () => {
  const today = { Date: new Date().toISOString(), InvestedCapital: 1, MarketValue: worth(ALL), BenchmarkValue: null };
  backEnd.next({ path: 'Api/Dashboard/GetGraphdata', body: [today] });
  await Store.dispatch(home.getPerformanceGraphRequest({ clientId: ALL.join(), benchMarkId: 2, isCashflowEnabled: false, AsOnDate: '' }));
  await rest();
  expect(asked()).toEqual(['GetGraphdata']);
});

test('a goal that is not worth what it is made of is told once, however often it is opened', async () => {
  const goal = { ID: 1, ClientId: 101, GoalName: 'Home', Allocation: 100, PresentValue: 7 };
  backEnd.next({ path: 'Api/goal', body: [goal], times: 3 });
  showSegment('portfolio_allocation');
  await rest();
  const query = { clientId: 101, transDate: '', productType: '', segmentId: 'portfolio_allocation', clientGoalAssignId: 1 };
  const open = async () => {
    backEnd.requests.length = 0;
    // The total is told by hand, with the time its request was asked: `newTotals` passes over
    // money older than what is on view.
    const made = await Store.dispatch(blacklist.getMyInvestmentPortfolioSegmentRequest(query));
    if (made.ok) await newTotals({ goal: 1, total: made.value.GrandTotal }, made.asked!);
    await rest();
    return asked();
  };
  // The first opening finds a difference and loads the figures with the goals. The second asks
  // only for the parts of the goal, as that difference has proved lasting.
  expect(await open()).toContain('GetGoalAssignByFilter');
  expect(await open()).toEqual(['ClientPortfolioSummaryNew']);
});

test('prices that change with every answer start no endless round', async () => {
  // Taken before the spy is set, or the mock would call itself without end.
  const { holdings } = backEnd.data;
  const prices = vi.spyOn(backEnd.data, 'holdings').mockImplementation(() => {
    buy(5000);
    return holdings();
  });
  await loadFigures();
  await rest();
  prices.mockRestore();
  // Two rounds and no more: the load itself, and one for the newer total that its answers brought.
  expect(asked()).toEqual([...FIGURES, ...FIGURES].sort());
});

// Both summary requests of the load fail, the total's and that of My Investments. The amounts
// become null, not undefined, and null is what makes the next opened part load all the figures
// instead of its own rows alone.
test('a total that is known to be old, and can not be had anew, is not shown until another part of My Investments is opened', async () => {
  backEnd.next({ path: SUMMARY, status: 500, times: 2 });
  await tell({ clientId: ALL.join() }, { CurrentValue: 1 });
  expect(shown()).toBeNull();
  expect(Store.getState().Home.products.some(({ CurrentValue }) => CurrentValue)).toBe(false);
  showSegment('assets');
  await rest();
  expect(shown()?.MarketValue).toBeCloseTo(worth(ALL), 1);
});

/**
 * The client in `Result` matters: with an empty list the answer would mean that nothing is owned,
 * not that the amounts are unknown.
 */
const withoutAmounts = {
  GrandTotal: { CurrentValue: null, InvestedCapital: null, NetPl: null },
  Result: [{ ID: 101, ChildData: [{ ProductTypeId: 5, ProductType: 'MF', CurrentValue: null }] }],
};
test.each([
  ['that fails', { status: 500 }],
  ['without a total', { body: { statusCode: 1, data: null } }],
  ['whose amounts are all null', { body: { statusCode: 1, data: withoutAmounts } }],
])('a load %s leaves the last figures', async (_, answer) => {
  const figures = () => [shown(), Store.getState().Home.products];
  const before = figures();
  backEnd.next({ path: SUMMARY, times: 2, ...answer });
  await loadFigures();
  expect(figures()).toEqual(before);
});

// The new total arrives, so the old cash flows would stand beside money they do not belong to.
test('cash flows that did not come with the new total are gone', async () => {
  expect(Store.getState().Home.BRBPdata).toBeDefined();
  backEnd.next({ path: 'Api/ImportLegacy/GetBRBPClientListData', status: 500 });
  await loadFigures();
  await rest();
  expect(Store.getState().Home.BRBPdata).toBeUndefined();
});

test('who waits for a load that another choice of members overtakes, waits for theirs', async () => {
  backEnd.next({ path: SUMMARY, after: 300, times: 2 });
  const first = loadFigures();
  // Lets the first requests leave before the members change, so that their answers are still on
  // the way when the second load starts.
  await new Promise(resolve => setTimeout(resolve, 50));
  Store.dispatch(session.setSelectedMembers([103]));
  void loadFigures();
  await first;
  expect(shown()?.MarketValue).toBeCloseTo(worth([103]), 1);
  await rest();
  // Checked again at rest, in case the late answers for the whole family were stored over those of
  // member 103.
  expect(shown()?.MarketValue).toBeCloseTo(worth([103]), 1);
});

// The sign-out falls between the requests and their answers, which take 100 ms. The amounts must
// be undefined, as before any load, and not null, which stands for a failed one.
test('nothing of a client who signed out meanwhile is stored', async () => {
  backEnd.next({ path: 'Api/Dashboard', after: 100, times: 2 });
  const load = loadFigures();
  await new Promise(resolve => setTimeout(resolve, 20));
  Store.dispatch(clearLoginDataRequest());
  await load;
  await rest();
  expect([shown(), Store.getState().Home.products]).toEqual([undefined, []]);
});
