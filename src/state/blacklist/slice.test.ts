import { beforeEach, expect, test } from 'vitest';
import { Persistor, Store } from '../../app/Store';
import { backEnd, signInAs } from '../../core/testing/backEnd';
import { blacklist } from './slice';

const SITE = { site_id: 388 };
const names = {
  dataStateName: 'blog//1//Blogs',
  isRefresingStateName: 'refreshing',
  isFetchingMoreStateName: 'more',
  canLoadMoreStateName: 'can',
  isSearchingStateName: 'searching',
};
const state = () => Store.getState().Blacklist as Record<string, any>;
const list = () => ({
  items: state()[names.dataStateName]?.length,
  can: state().can,
  busy: [state().refreshing, state().more, state().searching],
});
const idle = [false, false, false];
/** The first one has lost its content. It isn't shown, but the pages are counted with it. */
const items = (many: number) => Array.from({ length: many }, (_, ID) => ({ content: ID ? { ID } : null }));

beforeEach(async () => {
  await Persistor.restored;
  signInAs('meera@example.com');
});

test('a category is read page by page until a page is not full', async () => {
  const page = (page_num: number, many: number) => {
    backEnd.next({ path: 'cms-client/content', body: items(many) });
    const params = { ...SITE, content_type_id: 1, page_num, size: 5 };
    return Store.dispatch(blacklist.getKCBlogsListRequest({ params, ...names, isRefreshing: !page_num, isFetchingMore: page_num > 0 }));
  };
  await page(0, 5);
  expect(list()).toEqual({ items: 5, can: true, busy: idle });
  const next = page(1, 2);
  expect(list()).toEqual({ items: 5, can: true, busy: [false, true, false] });
  await next;
  expect(list()).toEqual({ items: 7, can: false, busy: idle });
  await page(2, 0);
  expect(list()).toEqual({ items: 7, can: false, busy: idle });
  await page(0, 5);
  expect(list()).toEqual({ items: 5, can: true, busy: idle });
});

test('a search shows what it found, also when that is nothing, and takes neither an error nor what was there before for it', async () => {
  const search = (body: unknown, status?: number, search_query = 'gold') => {
    backEnd.next({ path: 'cms-client/content-search', body, status });
    return Store.dispatch(blacklist.searchKCContentByCategoryRequest({ params: { ...SITE, search_query }, ...names, isSearching: true }));
  };
  await search(items(3));
  expect(list()).toEqual({ items: 3, can: false, busy: idle });
  await search({ Message: 'Try later' });
  expect(list()).toEqual({ items: 3, can: false, busy: idle });
  await search({}, 503);
  expect(list()).toEqual({ items: 3, can: false, busy: idle });
  await search({}, 500, 'tax');
  expect(list()).toEqual({ items: 0, can: false, busy: idle });
  await search([]);
  expect(list()).toEqual({ items: 0, can: true, busy: idle });
});

test('a list shows what it was asked last, whichever answer comes last', async () => {
  const params = { ...SITE, content_type_id: 1, page_num: 0, size: 5 };
  backEnd.next({ path: 'cms-client/content', body: items(5), after: 60 });
  const slow = Store.dispatch(blacklist.getKCBlogsListRequest({ params, ...names, isRefreshing: true }));
  await new Promise(resolve => setTimeout(resolve, 20));
  backEnd.next({ path: 'cms-client/content-search', body: items(1) });
  await Store.dispatch(
    blacklist.searchKCContentByCategoryRequest({ params: { ...params, search_query: 'gold' }, ...names, isSearching: true }),
  );
  await slow;
  expect(list()).toEqual({ items: 1, can: false, busy: idle });
});

test.each([
  ['an item', 'cms/content/', blacklist.getKCContent({ params: { ...SITE, ContentID: 1 } })],
  [
    'a comment',
    'cms/comment',
    blacklist.postKCComment({ params: SITE, data: { ContentID: 1, ParentID: null, Content: 'Hi', Status: 'PUBLISHED', ClientId: 1 } }),
  ],
])('%s that the content service refuses is no success', async (_, path, request) => {
  backEnd.next({ path, body: { Message: 'It does not exist any more' } });
  expect(await Store.dispatch<unknown>(request)).toEqual({ ok: false, refused: true, message: 'It does not exist any more' });
});

test('a comment that is kept with a word of thanks is no refusal', async () => {
  backEnd.next({ path: 'cms/comment', body: { ID: 9, Message: 'Thank you' } });
  const data = { ContentID: 1, ParentID: null, Content: 'Hi', Status: 'PUBLISHED', ClientId: 1 } as const;
  expect(await Store.dispatch(blacklist.postKCComment({ params: SITE, data }))).toMatchObject({ ok: true });
});

test('the categories come with their routes, and a failure keeps them', async () => {
  await Store.dispatch(blacklist.getAllKCContentsRequest({ params: SITE }));
  const categories = state().KCCategories;
  expect(categories[0]).toMatchObject({ path: 'blog//1//Blogs', label: 'Blogs', contentType: 'blog', list: expect.any(Array) });
  backEnd.next({ path: 'cms-client/all', body: [] });
  const refreshed = Store.dispatch(blacklist.getAllKCContentsRequest({ params: SITE, isRefreshing: true }));
  expect([state().isKCAllContentLoading, state().isKCALLConentRefreshing]).toEqual([false, true]);
  expect(await refreshed).toMatchObject({ ok: false });
  expect(state()).toMatchObject({ KCCategories: categories, isKCAllContentLoading: false, isKCALLConentRefreshing: false });
});

const pan = { params: { MobileNo: '9', SiteID: 388, PanNo: 'ABCPK1101M' } };
const client = { params: { clientId: 101, siteId: 388 } };

test.each([
  [
    'a PAN that the issuer refuses',
    blacklist.validatePanDashboard(pan),
    'Api/Dashboard/ValidatePan',
    { Status: true, Success: { StrErrorCode: '201' }, Message: 'Unknown PAN' },
  ],
  ['a flag with a capital', blacklist.getNatureOfBusinessData(client), 'Api/Dashboard/GetNature', { Status: true, Success: [] }],
  [
    'an empty list of incomes',
    blacklist.getAnnualIncomeData({ params: { BSE: 0, NSE: 0, MFU: 0, ClientRegType: 1 } }),
    'Api/Client/AnnualIncome',
    [],
  ],
  [
    'a bank without an id',
    blacklist.validateIFSCCode({ params: { ifsc: 'ABCD0123456' } }),
    'Api/Bank/GetBankMasterDetail',
    { Message: 'Unknown IFSC' },
  ],
])('%s is a failure', async (_, request, path, body) => {
  backEnd.next({ path, body });
  expect(await Store.dispatch(request)).toMatchObject({ ok: false, message: (body as { Message?: string }).Message });
});

test('the investor of a deposit comes with the dates and texts of the form, whatever else is missing', async () => {
  const address = { CORRESPONDENCEADDRESS1: 14, CORRESPONDENCEPINCODE: 411007, CORRESPONDENCECOUNTRY: 1 };
  backEnd.next({
    path: 'Api/Client/GetClientMasterDetails',
    body: { CLIENTNAME: 'Meera Kulkarni', BIRTHDATE: '12-04-1978', AddUser: 7, ...address },
  });
  expect(await Store.dispatch(blacklist.getClientMasterDetails(client))).toMatchObject({
    value: {
      ClientName: 'Meera Kulkarni',
      BirthDate: '12/04/1978',
      Area: null,
      siteMemberId: 7,
      AddressLine1: '14',
      PinCode: '411007',
      Country: '1',
    },
  });
  backEnd.next({ path: 'Api/Client/GetClientMasterDetails', body: { BIRTHDATE: '' } });
  expect(await Store.dispatch(blacklist.getClientMasterDetails(client))).toMatchObject({ value: { BirthDate: null, Area: null } });
});
