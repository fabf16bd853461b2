/*
 * Dispatches the requests of `invest` to the app's real store while `backEnd` plays the server.
 * Each test looks at one or more of three things: the answer that the dispatch resolves to, the
 * fields left in the state, and the last request that was sent. `backEnd.next` sets the answer for
 * one path and so has to come before the dispatch it is meant for.
 */
import { beforeEach, expect, test } from 'vitest';
import { backEnd, signInAs } from '../../core/testing/backEnd';
import { Persistor, Store } from '../../app/Store';
import { invest } from './slice';

const client = { clientId: 101, siteId: 388 };
const holdings = { ...client, transDate: '12/01/2026', loginUserId: 101, type: '1', profileType: 'Default' };
/**
 * A function, because a dispatch replaces the state object: one read earlier would still show the
 * old fields.
 */
const state = () => Store.getState().Invest;

beforeEach(async () => {
  // Restoring has to be over before a test dispatches, or stored state could come in halfway
  // through it.
  await Persistor.restored;
  signInAs('meera@example.com');
});

// Under maintenance most calls leave their fields at null. These end, because a page waits for them.
test.each([
  [
    'the graph',
    'Api/Dashboard/GetGraphdata',
    invest.getGraphDetailsRequest({ ...client, scriptId: 1011 }),
    'isGraphDetailFetch',
    'graphInfo',
    '',
  ],
  [
    'the holdings report',
    'Api/Dashboard/ClientPortfolioVal',
    invest.downLoadPDFHoldingRequest(holdings),
    'isHoldingGenerated',
    'holdingBase64',
    undefined,
  ],
] as const)('%s stops waiting when the back end is under maintenance', async (_, path, request, status, data, message) => {
  backEnd.next({ path, status: 404 });
  expect(await Store.dispatch(request)).toMatchObject({ ok: false, reason: 'maintenance' });
  // The status must be false, not null. The second value is what the call's own `failure` gives
  // under maintenance: an empty text for the graph, undefined for the report.
  expect([state()[status], state()[data]]).toEqual([false, message]);
});

// 404 belongs in the list: for this call, too, the status field must end as false.
test.each([500, 403, 404])('a spreadsheet that comes back as an error page (%i) is no report', async status => {
  backEnd.next({ path: 'Api/ExportPDF/Excel', status, body: { message: 'No' } });
  expect(await Store.dispatch(invest.downloadExcelHoldingRequest(holdings))).toMatchObject({ ok: false });
  expect(state()).toMatchObject({ isExcelHolding: false });
});

test('folios are offered with a new one first, unless only existing ones will do', async () => {
  const params = { ClientId: 101, OwnerId: 1 };
  const numbers = async (isHideNewFolioItem?: boolean) => {
    const answer = await Store.dispatch(invest.getFolioNumberRequest({ params, isHideNewFolioItem }));
    // Gives false for a failed call, so that a failure can't be mistaken for an empty list.
    return answer.ok && answer.value.map(({ FolioNo }) => FolioNo);
  };
  const existing = await numbers(true);
  expect(existing).toContain('410101/22');
  expect(await numbers()).toEqual(['New folio', ...(existing as string[])]);

  // `numbered` hands back what is no list unchanged. The call must then fail as a whole, not offer
  // "New folio" alone.
  backEnd.next({ path: 'Api/Model/GetFolio', body: { Message: 'No list' } });
  expect(await numbers()).toBe(false);
});

test('limits that come as texts are numbers, and "0.00" is none', async () => {
  // Only names with minimum, maximum or multipl in them count as limits. So '500' becomes 500 and
  // '0.00', which is truthy as a text, becomes a falsy 0. The null stays null, and `Folio` stays a
  // text although it looks like a number.
  const folio = {
    Folio: '410101',
    Free: 12,
    Redemption_Amount_Minimum: '500',
    Redemption_Amount_Maximum: '0.00',
    Redemption_Qty_Multiplier: null,
  };
  backEnd.next({ path: 'Api/orders/RedeemInvestmentDetails', body: [folio] });
  const answer = await Store.dispatch(invest.getRedeemInvestmentDetailRequest({ clientId: 101, clientGoalId: 1, exchangeId: 1 }));
  expect(answer).toMatchObject({ ok: true, value: [{ ...folio, Redemption_Amount_Minimum: 500, Redemption_Amount_Maximum: 0 }] });
});

test('mandate types come ready for a dropdown', async () => {
  const types = await Store.dispatch(invest.getMandateTypesRequest({}));
  expect(types).toMatchObject({
    ok: true,
    value: expect.arrayContaining([{ Name: 'E-Mandate', Value: 4, label: 'E-Mandate', value: 4 }]),
  });
  // The request was made without `params`, and that must send an empty query.
  expect(backEnd.requests.at(-1)).toMatchObject({ path: 'Api/LOV/7', query: {} });
});

// Without an exchange the list is the same as for exchange 1.
test.each([
  [1, 'GetAllProductList'],
  [2, 'GetAllNSEProductList'],
  [3, 'GetAllMFUProductList'],
  [undefined, 'GetAllProductList'],
])('exchange %s offers the schemes of %s', async (exchangeId, list) => {
  const query = {
    producttype: 1,
    transactiontype: 'SWITCH',
    amc: 1,
    plan: 'regular',
    OffSet: 0,
    NextRows: 3,
    Search: 'a & b',
    SchemeAs: 'Growth',
  };
  await Store.dispatch(invest.getSwitchProductListRequest({ ...query, exchangeId }));
  // The ampersand has to arrive inside `Search`; sent unescaped, it would cut the query in two.
  expect(backEnd.requests.at(-1)).toMatchObject({ path: `Api/Product/${list}`, query: { Search: 'a & b', Dividend_Reinvest: '' } });
});

test('only a folio that was chosen narrows the trading accounts', async () => {
  const sent = async (FolioNo: string) => {
    await Store.dispatch(invest.getClientTradingDetailsRequest({ ...client, Ownerid: 1, FolioNo }));
    return backEnd.requests.at(-1)!.query;
  };
  // A blank folio takes `Ownerid` out of the query along with itself. Numbers arrive as texts, 101
  // as '101'.
  expect(await sent('  ')).toEqual({ SiteId: '388', ClientId: '101' });
  expect(await sent('410101/22')).toEqual({ SiteId: '388', ClientId: '101', Ownerid: '1', FolioNo: '410101/22' });
});

test('the calls of the exchange that have nothing to say send an empty list', async () => {
  // The payload is the bare id: 900 ends up in the path, and the body carries none of it.
  await Store.dispatch(invest.placeOrderPurchaseRequest(900));
  expect(backEnd.requests.at(-1)).toMatchObject({ method: 'POST', path: 'Api/BSE/PlaceOrderPurchase/900', body: [] });
});
