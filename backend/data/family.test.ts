/*
 * Checks that the sample back end agrees with itself when it is asked through the app's own API
 * functions. One test compares the family's total as different requests give it; the other two
 * settle an order and look for its effect on the portfolio. Settling is done by writing to
 * backEnd.data directly, so these tests rely on the back end working out holdings from its orders
 * at each request.
 */
import { backEnd, signInAs } from '../../src/core/testing/backEnd';
import { expect, it } from 'vitest';
import { ApiService } from '../../src/core/api/ApiService';
import { portfolio } from '../../src/core/api/families/portfolio';
import { reports } from '../../src/core/api/families/reports';
import { statementImport } from '../../src/core/api/families/statementImport';

const site = { siteId: 388 };
const clientId = '101,102,103';
const query = { ...site, clientId, productType: '', transDate: '01-15-2026' };
/**
 * Counts null and undefined as 0, so a row without a value does not turn the sum into NaN.
 */
const sum = <Row>(rows: Row[], value: (row: Row) => number | null | undefined) => rows.reduce((all, row) => all + (value(row) ?? 0), 0);

it('tells the same of the family everywhere', async () => {
  signInAs('meera@example.com');
  const { GrandTotal, Result } = (await portfolio.getClientPortFolio(query)).data!;
  const { CurrentValue, InvestedCapital, NetPl, XIRR } = GrandTotal!;
  // The result is nested three deep: members, then their products, then the holdings themselves.
  const holdings = Result!.flatMap(member => member.ChildData!.flatMap(product => product.ChildData!));
  expect(new Set(holdings.map(({ ProductTypeId }) => ProductTypeId)).size).toBeGreaterThanOrEqual(8);

  const goals = await portfolio.getPortfolioAllocation({ GoalStatusId: 2, clientId });
  const graph = await portfolio.getPerformanceGraph({ ...site, clientId, benchMarkId: 2, isCashflowEnabled: false, AsOnDate: '' });
  const own = (await portfolio.getClientPortFolio({ ...query, businessType: 0 })).data!.GrandTotal!;
  const away = (await portfolio.getClientPortFolio({ ...query, businessType: 1 })).data!.GrandTotal!;
  // Without this an empty held-away part would let the sum of both parts pass unnoticed.
  expect(away.CurrentValue).toBeGreaterThan(0);
  // Each entry reaches the same total by another way. The key is handed to expect as its message,
  // so a failure tells which way differs.
  const values = {
    'the members': sum(Result!, row => row.CurrentValue),
    'the holdings': sum(holdings, row => row.CurrentValue),
    'the goals': sum(goals, row => row.PresentValue),
    "the chart's end": graph.at(-1)!.MarketValue,
    'own and held away': own.CurrentValue! + away.CurrentValue!,
    'money in and gains': InvestedCapital! + GrandTotal!.URGST! + GrandTotal!.URGLT!,
  };
  for (const [name, value] of Object.entries(values)) expect(value, name).toBeCloseTo(CurrentValue!, 2);
  // One decimal, not two: a sum of five figures may be off by a little under 0.05.
  expect(GrandTotal!.RGST! + GrandTotal!.RGLT! + GrandTotal!.URGST! + GrandTotal!.URGLT! + GrandTotal!.DividiendPayout!).toBeCloseTo(
    NetPl!,
    1,
  );
  expect(XIRR).toBeGreaterThan(5);
  expect(XIRR).toBeLessThan(25);

  // Weights are percentages, so each way of dividing the portfolio must add up to 100.
  for (const ask of [portfolio.getHoldings, portfolio.getSecotrAllocations, portfolio.getMarketCapital]) {
    expect(sum<{ Weight: number }>(await ask({ clientId }), row => row.Weight)).toBeCloseTo(100);
  }
});

it('shows what the client did: a settled order, an import', async () => {
  signInAs('meera@example.com');
  // Reads the funds of client 101 anew, so that it can be called before and after the changes.
  const fund = async () => {
    const { data } = await portfolio.getClientPortFolio({ ...query, clientId: 101, productType: 1 });
    return data!.Result![0].ChildData![0].ChildData!;
  };
  const before = await fund();
  const waiting = backEnd.data.orders.find(({ ClientId, TransactionStatus }) => ClientId === 101 && TransactionStatus === 'Pending')!;
  waiting.TransactionStatus = 'Settled';
  const meera = { ...site, pan: 'ABCPK1101M', mobile: '9820055101' };
  const { Data } = await statementImport.getMFCentralOtp({ ...meera, fromDate: '', toDate: '', showtype: '' });
  // The wrong code comes first on purpose: it must neither import anything nor use up the
  // reference, which the next line sends again.
  expect((await statementImport.getMFCentralCAS({ ...site, otp: '000000', decryptcasrequest: Data!, ClientID: 101 })).Success).toBe(false);
  expect((await statementImport.getMFCentralCAS({ ...site, otp: '123456', decryptcasrequest: Data!, ClientID: 101 })).Success).toBe(true);

  const after = await fund();
  // A fund that is not held counts as 0, so the difference also holds when the order opens a new
  // holding.
  const invested = (rows: typeof before) => rows.find(({ ScriptId }) => ScriptId === waiting.ProductID)?.InvestedCapital ?? 0;
  expect(invested(after) - invested(before)).toBeCloseTo(waiting.Amount!, 0);
  // The settled order and the import may add only one row between them.
  expect(after.length).toBe(before.length + 1);
  // With one row a page and the latest first, Model[0] is the newest transaction of that fund,
  // which must be the settled order.
  const { data } = await reports.getTransactions({
    ...site,
    clientId: 101,
    fromDate: '01/01/2000',
    toDate: '12-31-2099',
    sortDirection: 'desc',
    sortColumn: 'TransactionDate',
    pageIndex: 0,
    pageSize: 1,
    transactionStatus: 2,
    assetType: 0,
    categoryType: 0,
    amc: 0,
    productType: 1,
    schemeName: waiting.ProductID,
  });
  expect(data.Model![0]).toMatchObject({
    Amount: waiting.Amount,
    TransactionDate: expect.stringContaining(waiting.TransactionDate.slice(0, 10)),
  });
});

it('loses no money of a settled switch, and puts what it opens into the portfolio of the order', async () => {
  signInAs('meera@example.com');
  // Keeps only the values, so before and after are compared by place and the goals must come in
  // the same order both times.
  const goals = async () =>
    (await portfolio.getPortfolioAllocation({ GoalStatusId: 2, clientId: '102' })).map(({ PresentValue }) => PresentValue);
  const before = await goals();
  const set = await ApiService.addOrderSet({ ClientTradingID: 1021, Description: '', GoalAssignID: 1022, AddDate: '', AddUser: 101 });
  await ApiService.insertOrder({ OrderSetID: set.ID, OrderType: 'Switch', ProductID: 1311, ToProductID: 1011, Unit: 500 } as never);
  // Expects the order just inserted to stand at the front of the list.
  backEnd.data.orders[0].TransactionStatus = 'Settled';

  const after = await goals();
  // A switch moves money between two funds, so the sum may differ only by rounding, here by less
  // than 0.5.
  expect(sum(after, value => value)).toBeCloseTo(
    sum(before, value => value),
    0,
  );
  // Just one goal may gain: the money must arrive in a single portfolio and not be spread over
  // several.
  expect(after.filter((value, at) => value > before[at])).toHaveLength(1);
});
