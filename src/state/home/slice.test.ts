/*
 * Runs the home calls through the real store against a simulated back end and compares the `Home`
 * state before, during and after the answer. Calls that can be told by their state stand in one
 * table, which a single runner works through. The tests after it cover what a table row can not
 * show: answers that overtake each other, a sign-out while a call is running, and what a callback
 * is told.
 */
import { beforeEach, expect, it } from 'vitest';
import { backEnd, signInAs } from '../../core/testing/backEnd';
import { Store } from '../../app/Store';
import { network } from '../../core/testing/setup';
import { clearLoginDataRequest } from '../../session/actions';
import { home, INITIAL_STATE, type HomeState } from './slice';

const query = { clientId: 101, siteId: 388, transDate: '01-15-2026', productType: '' };
const client = { clientId: 101, siteId: 388 };
const OFFLINE = 'Please check your internet';
/**
 * A function, because a state read once would stay the old snapshot after the next dispatch.
 */
const state = () => Store.getState().Home;

// Signing out comes first, since it would undo the sign-in. The network is switched on again
// because an offline case leaves it off.
beforeEach(() => {
  Store.dispatch(clearLoginDataRequest());
  network.isConnected = true;
  signInAs('meera@example.com');
});

type Case = {
  about: string;
  /**
   * A function, so that the action is created when its case runs and not when the table is built.
   */
  ask: () => any;
  /** What the back end answers: a body, an HTTP status, or nothing at all. */
  answer: { body?: unknown; status?: number } | 'offline';
  /**
   * Laid over `INITIAL_STATE`, so a case names just the fields it depends on.
   */
  before?: Partial<Record<keyof HomeState, unknown>>;
  /**
   * Compared right after the dispatch, before any answer. Left out, it is `{}`, which matches
   * every state.
   */
  during?: Partial<Record<keyof HomeState, unknown>>;
  after: Partial<Record<keyof HomeState, unknown>>;
};

const page = { sortDirection: 'desc', pageIndex: 0, pageSize: 25 };
const members = [{ ID: 101, CLIENTNAME: 'Meera Kulkarni' }];
/**
 * `ISIN` is not among the fields that the securities keep, so it stands for what a row brings
 * along beyond them.
 */
const share = (Allocation: number, CurrentValue: number) => ({ Allocation, CurrentValue, ScriptName: 's', InvestedCapital: 1, ISIN: 'x' });

/** The calls that differ from the plain form, where the field is null while the call runs and holds the answer or the message. */
const CASES: Case[] = [
  {
    about: 'the portfolio keeps the summary alone, and reads the status as number or text',
    // The status is the text '1' here; the tests further down send the number 1, and both must
    // pass.
    ask: () => home.getClientPortfolioRequest(query),
    answer: { body: { statusCode: '1', data: { Result: [] } } },
    after: { isClientData: true, clientPortfolio: { Result: [] } },
  },
  {
    about: 'a failure leaves the members as they are and keeps its HTTP status',
    ask: () => home.getFamilyRequest(client),
    answer: { status: 500 },
    before: { familyListData: members },
    during: { isFamilyList: null, familyListData: members },
    after: { isFamilyList: false, familyListData: members, statusCode: 500 },
  },
  {
    about: 'offline, the members keep the message in place of a status',
    // No response means no HTTP status, so `statusCode` holds the text instead of a number.
    ask: () => home.getFamilyRequest(client),
    answer: 'offline',
    before: { familyListData: members },
    after: { isFamilyList: false, familyListData: members, statusCode: OFFLINE },
  },
  {
    about: 'members that are no list',
    // Counts as a success with an empty list, so that member pickers always have something to go
    // through.
    ask: () => home.getFamilyRequest(client),
    answer: { body: { oops: 1 } },
    after: { isFamilyList: true, familyListData: [] },
  },
  {
    about: 'members that are known stay when null comes in their place',
    // Unlike a body of the wrong shape, null does not empty a list that is already known.
    ask: () => home.getFamilyRequest(client),
    answer: { body: null },
    before: { familyListData: members },
    after: { isFamilyList: true, familyListData: members },
  },
  {
    about: 'trading accounts stay until the new ones are there',
    ask: () => home.getClientUCCListRequest(client),
    answer: { body: [{ ID: 2 }] },
    before: { clientUccList: [{ ID: 1 }] },
    during: { isClientUcc: null, clientUccList: [{ ID: 1 }] },
    after: { isClientUcc: true, clientUccList: [{ ID: 2 }] },
  },
  {
    about: 'trading accounts that are not found are no maintenance',
    // 404 is not in the row's `maintenance` list, so it ends as an ordinary failure, and `keep`
    // holds on to the old accounts.
    ask: () => home.getClientUCCListRequest(client),
    answer: { status: 404 },
    before: { clientUccList: [{ ID: 1 }] },
    after: { isClientUcc: false, clientUccList: [{ ID: 1 }] },
  },
  {
    about: 'the policy count stays while it reloads, and is the record alone',
    ask: () => home.getPoliciesCountRequest(client),
    answer: { body: { IsSuccess: true, data: { TotalPolicyCount: 4 } } },
    before: { policyCount: { TotalPolicyCount: 3 } },
    during: { isPolicyCount: null, policyCount: { TotalPolicyCount: 3 } },
    after: { isPolicyCount: true, policyCount: { TotalPolicyCount: 4 } },
  },
  {
    about: 'a profile without fields is a failure, and the last one stays',
    // The detail has zero keys, so `hasProfile` refuses it although the request itself went
    // through.
    ask: () => home.getClientProfileInfoRequest(client),
    answer: { body: { ClientProfileDetail: {}, message: 'No such client' } },
    before: { clientProfileInfo: { ClientProfileDetail: { PanNo: 'A' } } },
    during: { isGetClientProfileData: null, clientProfileInfo: { ClientProfileDetail: { PanNo: 'A' } } },
    after: { isGetClientProfileData: false, clientProfileInfo: { ClientProfileDetail: { PanNo: 'A' } } },
  },
  {
    about: 'the master record changes only with a new one, and a picture that is none becomes empty',
    // The flag stays true during the reload instead of turning null, so a screen that waits for it
    // does not blink.
    ask: () => home.getClientMasterDetailRequest(client),
    answer: { body: { CLIENTNAME: 'Meera', UserImage: 'no picture' } },
    before: { isClientMasterDetail: true, clientMasterData: { CLIENTNAME: 'Old' } },
    during: { isClientMasterDetail: true, clientMasterData: { CLIENTNAME: 'Old' } },
    after: { isClientMasterDetail: true, clientMasterData: { CLIENTNAME: 'Meera', UserImage: '' } },
  },
  {
    about: 'a master record that can not be had leaves the last one',
    ask: () => home.getClientMasterDetailRequest(client),
    answer: 'offline',
    before: { clientMasterData: { CLIENTNAME: 'Meera' } },
    after: { isClientMasterDetail: false, clientMasterData: { CLIENTNAME: 'Meera' } },
  },
  {
    about: 'site properties have flags of their own, and stay after a failure',
    // The row names no status flag; loading and failure are told by two separate booleans, and a
    // new attempt starts with the failure at false.
    ask: () => home.getSitePropertiesRequest(),
    answer: { status: 503 },
    before: { SiteProperties: { isBRBPExecution: true } },
    during: { isSitePropertiesLoading: true, SiteProperties: { isBRBPExecution: true }, isSitePropertiesFailed: false },
    after: { isSitePropertiesLoading: false, SiteProperties: { isBRBPExecution: true }, isSitePropertiesFailed: true },
  },
  {
    about: 'refused cash flows change nothing',
    ask: () => home.getBRBPdataRequest(),
    answer: { body: { IsSuccess: false, Data: [] } },
    before: { BRBPdata: { XIRR: 9 } },
    after: { BRBPdata: { XIRR: 9 } },
  },
  {
    about: 'cash flows without a row are none',
    ask: () => home.getBRBPdataRequest(),
    answer: { body: { IsSuccess: true, Data: [] } },
    before: { BRBPdata: { XIRR: 9 } },
    after: { BRBPdata: {} },
  },
  {
    about: 'orders that are no list are a failure, not none',
    // The body has no `Model`, so `page` refuses it and its `Message` takes the field where the
    // orders would be.
    ask: () => home.getTradeOrdersRequest({ ...client, ...page, sortCol: '', sortDir: '', productType: 1 }),
    answer: { body: { IsSuccess: false, Message: 'Not now' } },
    after: { isTradeOrders: false, tradeOrdersData: 'Not now' },
  },
  {
    about: 'null in the place of the orders is none',
    // A `Model` that is there but null passes, so a client without orders does not see an error.
    ask: () => home.getTradeOrdersRequest({ ...client, ...page, sortCol: '', sortDir: '', productType: 1 }),
    answer: { body: { Model: null } },
    after: { isTradeOrders: true },
  },
  {
    about: 'without a list it is enough to count the profiles',
    ask: () => home.getRiskProfileByClientRequest({ ...client, ...page, sortColumn: '' }),
    answer: { body: { Model: null, Total: 0 } },
    after: { isRiskProfile: true },
  },
  {
    about: 'an empty top five leaves the last one',
    // `rows` takes an empty list for a failure, so the last top five is not wiped.
    ask: () => home.getTop5KCContentRequest({ site_id: 388 }),
    answer: { body: [] },
    before: { top5KCContent: [{ content: { ID: 1 } }] },
    after: { top5KCContent: [{ content: { ID: 1 } }] },
  },
  {
    about: 'the top five stand in their order',
    // 10 and 9 show that numbers are compared: as text, "10" would come before "9". The item
    // without a sequence arrives first and must end up last.
    ask: () => home.getTop5KCContentRequest({ site_id: 388 }),
    answer: { body: [{ content: {} }, { content: { Top5Sequence: 10 } }, { content: { Top5Sequence: 9 } }] },
    after: { top5KCContent: [{ content: { Top5Sequence: 9 } }, { content: { Top5Sequence: 10 } }, { content: {} }] },
  },
  {
    about: 'securities without value are dropped and keep their numbers',
    // Sorted by share the rows are 50, 30 and 20 with ids 1, 2 and 3. The middle one has a value
    // of 0 and goes, which leaves 1 and 3.
    ask: () => home.getClientSecuritiesRequest({ ...client, groupBy: 'security' }),
    answer: { body: [share(20, 10), share(50, 100), share(30, 0)] },
    after: {
      isClientSecurities: true,
      clientSecuritiesData: [
        { id: 1, Allocation: 50, CurrentValue: 100, ScriptName: 's', InvestedCapital: 1 },
        { id: 3, Allocation: 20, CurrentValue: 10, ScriptName: 's', InvestedCapital: 1 },
      ],
    },
  },
  {
    about: 'a refused import log leaves the last one',
    ask: () => home.getCASImportFileLogRequest({ ...client, displayStart: 0, displayLength: 1, sortCol: 'AddDate', sortDir: 'desc' }),
    answer: { body: { Status: 0, Msg: 'No imports' } },
    before: { casImportFileLogData: [{ AddDate: 'a' }] },
    during: { isCASImportFileLog: null, casImportFileLogData: [{ AddDate: 'a' }] },
    after: { isCASImportFileLog: false, casImportFileLogData: [{ AddDate: 'a' }] },
  },
];

it.each(CASES)('$about', async ({ ask, answer, before = {}, during = {}, after }) => {
  // Replaces the whole of `Home`, so nothing of the previous case remains.
  Store.dispatch({ type: 'store/restored', payload: { Home: { ...INITIAL_STATE, ...before } } });
  if (answer === 'offline') network.isConnected = false;
  else backEnd.next({ path: '', ...answer });
  // Not awaited yet: the check of `during` must see the state while the call is still running.
  const outcome = Store.dispatch(ask());
  expect(state()).toMatchObject(during);
  await outcome;
  expect(state()).toMatchObject(after);
});

it('keeps of a transaction report its status and rows, and nothing that travelled with them', async () => {
  const newest = { sortDirection: 'desc', sortColumn: 'TransactionDate', pageIndex: 0, pageSize: 25 };
  const all = { fromDate: '01/01/2000', toDate: '12-31-2099', transactionStatus: 2, assetType: 0, categoryType: 0, amc: 0 };
  await Store.dispatch(home.getTransactionListRequest({ ...client, ...newest, ...all, productType: 1, schemeName: 1011 }));
  // `toEqual` and not `toMatchObject`, as any further field, such as headers, has to make this
  // fail. The rows are the simulated back end's own, so just their types are checked.
  expect(state().transactionsData).toEqual({ status: 200, data: { Model: expect.any(Array), Total: expect.any(Number) } });
});

it('shows the portfolio of the members that were chosen last, whichever answer comes first', async () => {
  // This answer is held back for 60 ms, so that the second one, asked after about 20 ms, overtakes
  // it.
  backEnd.next({ path: 'Api/Dashboard', after: 60, body: { statusCode: 1, data: { Result: [{ ClientId: 1 }] } } });
  const first = Store.dispatch(home.getClientPortfolioRequest(query));
  await new Promise(resolve => setTimeout(resolve, 20));
  backEnd.next({ path: 'Api/Dashboard', body: { statusCode: 1, data: { Result: [{ ClientId: 2 }] } } });
  const second = Store.dispatch(home.getClientPortfolioRequest(query));
  // The first call still resolves, as dropped, so whoever awaits it is not left hanging.
  expect(await first).toEqual({ ok: false, reason: 'dropped' });
  expect(await second).toMatchObject({ ok: true });
  // By now at least 100 ms have passed since the first request. Its answer, due at 60 ms, has had
  // its chance to overwrite the second.
  await new Promise(resolve => setTimeout(resolve, 80));
  expect(state().clientPortfolio).toEqual({ Result: [{ ClientId: 2 }] });
});

it('stores nothing of a client who signed out while the back end was answering', async () => {
  backEnd.next({ path: 'Api/Dashboard', after: 40, body: { statusCode: 1, data: { Result: [] } } });
  const asked = Store.dispatch(home.getClientPortfolioRequest(query));
  await new Promise(resolve => setTimeout(resolve, 10));
  // Signs out at about 10 ms, while the answer is due at 40 ms.
  Store.dispatch(clearLoginDataRequest());
  expect(await asked).toEqual({ ok: false, reason: 'dropped' });
  // Waits until after the late answer would have come; checking sooner would prove nothing.
  await new Promise(resolve => setTimeout(resolve, 60));
  // Compares the whole state, so a leftover status flag would fail as well as leftover data.
  expect(state()).toEqual(INITIAL_STATE);
});

it('tells whether there is a pop-up among the banners', async () => {
  const told: unknown[] = [];
  const banners = (isActive: boolean) => [
    { isActive, Type: 'Popup' },
    { isActive: true, Type: 'Fixed', Position: 'Top', ID: 7 },
  ];
  // The fixed banner is active in both rounds, so the callback's answer must depend on the pop-up
  // and not on there being banners at all.
  for (const active of [true, false]) {
    backEnd.next({ path: 'cms/', body: banners(active) });
    await Store.dispatch(home.getBannerRequest({ params: { site_id: 388 }, onSuccess: popup => told.push(popup) }));
  }
  expect(told).toEqual([true, false]);
  // This is the state after the second round, in which the pop-up was inactive and therefore null.
  expect(state().adsBannerInfo).toMatchObject({ fixed: { Top: { ID: 7 }, Middle: null }, popup: null });
});
