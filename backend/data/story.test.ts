/*
 * Checks that the sample data agrees with itself when it is read through the app's own ApiService.
 * The tests sign in as one client, then compare what different calls say about the same orders,
 * holdings, reports and folios. They share the orders array of one back end, which is refilled in
 * place after each test.
 */
import { backEnd, signInAs } from '../../src/core/testing/backEnd';
import { filterBy } from '../../src/core/utils/finance';
import { afterEach, expect, test, vi } from 'vitest';
import { ApiService } from '../../src/core/api/ApiService';
import { createData } from './index';

/** The orders as a back end has them that is started now. */
const startAnew = () => void backEnd.data.orders.splice(0, Infinity, ...createData().orders);
afterEach(() => {
  // The real clock has to return first, or the fresh orders would be dated by the faked day.
  vi.useRealTimers();
  startAnew();
});

const client = { clientId: 101, siteId: 388 };
const of = (query: object) => ({ ...client, transDate: '', loginUserId: 101, ...query });

// Days on which date arithmetic slips easily. Ten past midnight in India on 29 February is still
// 28 February in UTC.
test.each([
  ['at the end of a month', '2026-01-31T12:00:00+05:30'],
  ['shortly after midnight on a leap day', '2028-02-29T00:10:00+05:30'],
  ['shortly before midnight', '2026-12-31T23:50:00+05:30'],
])('started %s, the sample family is one story', async (_, now) => {
  // Only Date is faked, so timers that the calls may wait for keep running. The clock must be set
  // before the orders are made anew, since they are dated from it.
  vi.useFakeTimers({ now: new Date(now), toFake: ['Date'] });
  startAnew();
  signInAs('meera@example.com');

  for (const order of backEnd.data.orders.filter(({ Transaction }) => Transaction === 'SIP')) {
    expect(order.StartDate! > order.TransactionDate).toBe(true);
    expect(Number(order.StartDate!.slice(8))).toBe(order.SIPDay);
    expect(backEnd.data.bankAccounts.find(({ AccNo }) => AccNo === order.AccNo)?.ClientId).toBe(order.ClientId);
  }
  const { data } = await ApiService.getClientPortFolio({ ...client, productType: '', transDate: '' });
  // The default grouping has two levels, member and product, so the holdings lie in the third.
  const held = data!.Result!.flatMap(member => member.ChildData!.flatMap(product => product.ChildData!));
  for (const { ScriptName, MaturityDate } of held)
    expect([undefined, MaturityDate?.slice(0, 4)]).toContain(/ (20\d\d)\b/.exec(ScriptName!)?.[1]);

  const [sip] = backEnd.data.orders.filter(({ Transaction }) => Transaction === 'SIP');
  const bought = (await ApiService.getOrdersList({
    ...client,
    fromDate: '',
    toDate: '',
    folioNo: '',
    scriptId: sip.ProductID!,
    arnNo: '',
  })) as any[];
  // Cut to the day, so that they can be compared with StartDate.
  const instalments = bought
    .filter(({ TransactionType }) => TransactionType === 'Additional(SIP)')
    .map(({ TransactionDate }) => TransactionDate.slice(0, 10));
  expect(instalments).toContain(sip.StartDate);
  // Comparing sets also fails when there are no instalments at all.
  expect(new Set(instalments.map(date => date.slice(8)))).toEqual(new Set(['05']));
  expect((await ApiService.getSystematicOrderStatusLog({ orderId: sip.ID })).at(-1)).toMatchObject({
    Status: 'Units allotted',
    StatusDate: expect.stringContaining(sip.StartDate!),
  });

  const fund = held.find(({ ScriptId }) => ScriptId === sip.ProductID)!;
  const { lstValueResearchDataById: page } = await ApiService.getValueReserachDatabyId({ plan_id: sip.ProductID! });
  expect(page!.generalInfoList![0]).toMatchObject({ latestnav: fund.CurrentRate, nav_date: fund.CurrentDate });
  const year = await ApiService.getValueReserachGraphData({
    AddUser: '',
    ClientId: null,
    MstarId: fund.MSTARID!,
    SiteId: 388,
    StartDate: filterBy('1Y')!,
    EndDate: '',
  });
  // The graph's last point has to be the one-year return in the ranking, so both must count from
  // the same day.
  expect(year.Data!.Api!.Raw!.at(-1)!.Value).toBe(page!.RankingList![0].return_1y);
});

test('a report is about the day, or the year, that is asked for', async () => {
  signInAs('meera@example.com');
  // Latin-1 turns each byte into one character, so the report can be searched as text.
  const text = async (answer: Promise<unknown>) =>
    Buffer.from(((await answer) as { ReportByte: string }).ReportByte, 'base64').toString('latin1');
  const holdings = (transDate: string) => text(ApiService.generateHoldingPDF(of({ transDate }) as never));
  // The first date lies before the deposit was bought, the empty one asks for today.
  const [then, now] = [await holdings('01/15/2024'), await holdings('')];
  expect(now).toContain('Shriram Finance Fixed Deposit');
  expect(then).not.toContain('Shriram Finance Fixed Deposit');

  const sold = backEnd.data.orders.find(({ Transaction }) => Transaction === 'Redeem')!;
  const gains = (fromDate: string, toDate: string) => text(ApiService.downloadCapitalPDF(of({ fromDate, toDate }) as never));
  const day = sold.TransactionDate.slice(0, 10);
  expect(await gains(day, day)).toContain('Marigold Liquid Fund');
  expect(await gains('2001-04-01', '2002-03-31')).not.toContain('Marigold');
});

test('a folio is offered once, however many schemes it holds', async () => {
  signInAs('meera@example.com');
  const folios = await ApiService.getFolioNew({ clientId: 101, ownerId: 1 });
  expect(folios.map(({ FolioNo }) => FolioNo)).toEqual([...new Set(folios.map(({ FolioNo }) => FolioNo))]);
  // With one folio or none, the comparison above would prove nothing.
  expect(folios.length).toBeGreaterThan(1);
});
