// @vitest-environment happy-dom
import { act, useEffect } from 'react';
import { beforeEach, expect, test } from 'vitest';
import { Store } from '../../app/Store';
import { backEnd, signInAs } from '../../core/testing/backEnd';
import { session } from '../../session/slice';
import { home } from '../../state/home/slice';
import { draw } from '../../theme/testing/draw';
import { loadFigures } from '../dashboard/figures';
import { usePortfolioSplit } from '../dashboard/usePortfolioSplit';
import { useGroupings, type GroupedView } from './useGroupings';
import { useHoldings } from './useHoldings';
import { useSelection } from './useSelection';

const FUNDS = { type: 1, getList: home.getMFListRequest };

/**
 * Filled by `Funds` after each commit, so a test reads the latest state through these names once
 * `act` is over.
 */
let list: ReturnType<typeof useHoldings>;
let groupings: ReturnType<typeof useGroupings>;
let selection: ReturnType<typeof useSelection>;
let split: ReturnType<typeof usePortfolioSplit>;
let redraw: Awaited<ReturnType<typeof draw>>;
/** Meera's funds, their groups and their halves. */
function Funds({ memberId = 101 }) {
  // All four hooks stand in one component and share one store, so an answer to one can make the
  // others ask anew.
  const held = useHoldings(FUNDS);
  const grouped = useGroupings(FUNDS.type);
  const selected = useSelection(FUNDS.type, held.holdings);
  const parts = usePortfolioSplit(FUNDS.type, [memberId]);
  // Without a dependency list this runs after every commit; with one, the tests could read an old
  // result.
  useEffect(() => {
    list = held;
    groupings = grouped;
    selection = selected;
    split = parts;
  });
  return null;
}

/**
 * Without `away` both halves are meant; with it, just the one whose flag is equal.
 */
const rows = (away?: boolean) =>
  backEnd.data
    .holdings()
    .filter(one => one.row.ClientId === 101 && one.row.ProductTypeId === 1 && (away === undefined || one.away === away))
    .map(({ row }) => row);
/**
 * The sum is rounded, not each row, as in `shown`, so that both sides can be compared exactly.
 */
const worth = (away?: boolean) => Math.round(rows(away).reduce((sum, { CurrentValue }) => sum + CurrentValue!, 0));
const shown = () => ({ total: Math.round(list.totals!.CurrentValue!), rows: list.holdings!.map(({ ScriptId }) => ScriptId).sort() });
const halves = () => split.list.map(({ businessType, CurrentValue }) => [businessType, Math.round(CurrentValue!)]);
/**
 * Read from the back end's present data, so it moves with each `buy`, before the app has heard of
 * it.
 */
const truth = () => ({
  total: worth(),
  rows: rows()
    .map(({ ScriptId }) => ScriptId)
    .sort(),
});
/**
 * Changes the back end only. The app learns of it with the next answer that carries the new
 * amount.
 */
const buy = (amount: number) =>
  backEnd.data.positions
    .find(({ ClientId, security }) => ClientId === 101 && security.type === 1)!
    .trades.push({ days: 0, type: 'Additional', units: amount, amount });

/** What has been asked of the portfolio when nothing is on its way any more. */
async function asked() {
  // Ends once 150 ms pass without a new request; starting from -1 makes it wait at least once.
  let before = -1;
  while (backEnd.requests.length !== before) {
    before = backEnd.requests.length;
    await act(() => new Promise(resolve => setTimeout(resolve, 150)));
  }
  // The log is emptied here, so each call reports only what came since the last one, and some
  // tests call it just to settle. Sorting makes the order of sending irrelevant; a comma sorts
  // before a bar, so "101,102||" precedes "101|1|".
  const summaries = backEnd.requests.splice(0).filter(({ path }) => path.endsWith('SummaryNew'));
  return summaries.map(({ query: { clientId, productType, businessType } }) => [clientId, productType, businessType].join('|')).sort();
}
/**
 * One load of the dashboard asks twice for both members, with no product or half named.
 */
const DASHBOARD = ['101,102||', '101,102||'];

// The figures are loaded before drawing, so that the list starts from the portfolio and needs no
// request. The last call clears the log for the test.
beforeEach(async () => {
  const loginUser = signInAs('meera@example.com');
  Store.dispatch({ type: 'store/restored', payload: { Auth: { ...Store.getState().Auth, isLogined: true, loginData: { loginUser } } } });
  Store.dispatch(session.setSelectedMembers([101, 102]));
  Store.dispatch(session.setSelectedUserId(101));
  await loadFigures();
  redraw = await draw(<Funds />);
  await asked();
});

test('the list shows what the dashboard knows, and learns with it of newer money', async () => {
  expect(shown()).toEqual(truth());
  buy(5000);
  await act(() => loadFigures());
  expect(await asked()).toEqual(DASHBOARD);
  expect(shown()).toEqual(truth());
  // When the portfolio has nothing to give, `follow` keeps the rows that are shown.
  await act(async () => void Store.dispatch(home.forgetFigures()));
  expect(shown()).toEqual(truth());
});

test('a pull asks for this client and product alone; the dashboard follows when the money is newer', async () => {
  await act(async () => list.refresh());
  expect(await asked()).toEqual(['101|1|']);
  // The first pull brought the same amount and left the dashboard alone. This purchase makes the
  // second answer differ, so the dashboard's two requests join it.
  buy(5000);
  await act(async () => list.refresh());
  expect(await asked()).toEqual([...DASHBOARD, '101|1|']);
  expect(shown()).toEqual(truth());
});

test('groups come also when they bring newer money; those that were there before follow', async () => {
  const found: [GroupedView, boolean | undefined][] = [];
  for (const view of ['category', 'issuer'] as const) {
    // Buying before each view makes the issuer groups newer than the category groups already held.
    buy(5000);
    await act(async () => void groupings.find(view).then(is => found.push([view, is])));
    await asked();
  }
  expect(found).toEqual([
    ['category', true],
    ['issuer', true],
  ]);
  expect(groupings.loading).toBe(false);
  const inGroups = (view: GroupedView) => groupings.groupsOf(view)!.reduce((sum, { CurrentValue }) => sum + CurrentValue!, 0);
  // The categories were found before the second purchase, so they equal the total only if they
  // were asked anew.
  expect([inGroups('category'), inGroups('issuer')].map(Math.round)).toEqual([shown().total, shown().total]);
});

// The overtaken `find` gives undefined, not false, so the first press doesn't set the view back to
// all.
test('of two views that are pressed in one moment the last one stays', async () => {
  await act(() => Promise.all([selection.chooseView('category'), selection.chooseView('issuer')]));
  await asked();
  expect(selection.chosen.view).toBe('issuer');
  expect(selection.groups).not.toEqual([]);
});

test('groups that could not be had anew come when their view is pressed again', async () => {
  const press = () => act(() => selection.chooseView('category'));
  await press();
  expect(selection.groups).not.toEqual([]);
  buy(5000);
  // The third answer, the 500, meets the renewal of the groups, which then drops them. The view
  // stays chosen, and pressing it again asks because its groups are absent.
  for (const status of [undefined, undefined, 500]) backEnd.next({ path: 'Api/Dashboard/ClientPortfolioSummaryNew', status }); // the dashboard's two come first
  await act(() => loadFigures());
  await asked();
  expect(selection.groups).toEqual([]);
  await press();
  expect(selection.groups).not.toEqual([]);
});

test('the halves are those of this client and product, the own one first, and the total above them follows', async () => {
  buy(5000);
  await act(async () => split.open());
  // The last part names the half: 0 is the client's own, 1 the one held away.
  expect(await asked()).toEqual([...DASHBOARD, '101|1|0', '101|1|1']);
  expect(halves()).toEqual([
    [0, worth(false)],
    [1, worth(true)],
  ]);
  expect(shown()).toEqual(truth());

  // They go with the total that they belong to.
  buy(5000);
  await act(async () => split.close());
  await act(() => loadFigures());
  expect(split.list).toEqual([]);
});

test('halves that come late replace neither newer ones nor those of another member', async () => {
  const old = { statusCode: 1, data: { GrandTotal: { CurrentValue: 1 }, Result: [{}] } };
  // Both halves of the first opening get this old body after 400 ms, while the second opening is
  // answered sooner. The wait of 600 ms below outlasts them, so a late overwrite would show.
  backEnd.next({ path: 'Api/Dashboard', after: 400, times: 2, body: old });
  await act(async () => split.open());
  await act(async () => split.open());
  await act(() => new Promise(resolve => setTimeout(resolve, 600)));
  expect(halves()).toEqual([
    [0, worth(false)],
    [1, worth(true)],
  ]);
  // Only the split gets the other member; the session still has 101 on view.
  await redraw(<Funds memberId={102} />);
  expect(halves()).toEqual([]);
});

test('when one of the halves fails, the last ones stay', async () => {
  await act(async () => split.open());
  await asked();
  // Taken out now, because `split` itself is replaced with the next commit.
  const { list: before } = split;
  // Just one of the two requests fails. The other half arrives, but must not be mixed with an
  // older one.
  backEnd.next({ path: 'Api/Dashboard', status: 500 });
  await act(async () => split.open());
  await asked();
  expect(split.list).toEqual(before);
});

test('a half that is refused is left out', async () => {
  // This answer arrives properly but refuses with code 0 and no data. Unlike a 500, it costs only
  // its own half.
  backEnd.next({ path: 'Api/Dashboard', body: { statusCode: 0, data: null } });
  await act(async () => split.open());
  await asked();
  expect(halves()).toHaveLength(1);
});

test('halves that could not be loaded are asked for again', async () => {
  backEnd.next({ path: 'Api/Dashboard', status: 500 });
  await act(async () => split.open());
  await asked();
  expect(split.list).toEqual([]);
  // If no retry is offered, the call does nothing and the expectation below fails.
  await act(async () => split.retry?.());
  await asked();
  expect(halves()).toEqual([
    [0, worth(false)],
    [1, worth(true)],
  ]);
});
