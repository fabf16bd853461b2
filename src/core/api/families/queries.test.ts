import { backEnd, signInAs } from '../../testing/backEnd';
import { beforeAll, expect, it } from 'vitest';
import dayjs from 'dayjs';
import { written } from '../endpoint';
import { orders } from './orders';
import { portfolio } from './portfolio';
import { reports } from './reports';

const summary = { clientId: '101,102', siteId: 388, productType: '', transDate: '01-15-2026' };
const sorting = {
  ...summary,
  navDate: '',
  balType: 1,
  ProductIds: '',
  FolioNos: '',
  folioId: '',
  amcId: '',
  parentCategoryId: '',
  categoryId: '',
  businessType: '',
  dividendReinvetment: true,
  FilterBy: 'AMC',
};
const firstOrder = { pageIndex: 0, pageSize: 1, sortCol: 'TransactionDate', sortDir: 'desc', siteId: 388, clientId: 101, productType: 1 };
const today = dayjs().format('MM/DD/YYYY');
const yesterday = dayjs().subtract(1, 'day');
const report = { siteId: 388, clientId: 101, loginUserId: 101, transDate: today };

beforeAll(() => void signInAs('meera@example.com'));

it.each([
  [
    'a grouping goes by its name',
    () => portfolio.getClientPortFolio({ ...summary, FilterBy: 3 }),
    { FilterBy: 'Category', folioId: '', businessType: '', clientGoalAssignId: '' },
  ],
  [
    'all is the first grouping, at the last closing',
    () => portfolio.getClientPortFolio(summary),
    { FilterBy: 'All', navDate: yesterday.format('MM-DD-YYYY'), clientId: '101,102' },
  ],
  [
    "the distributor's own business is 0, not nothing",
    () => portfolio.getClientPortFolio({ ...summary, businessType: 0 }),
    { businessType: '0' },
  ],
  [
    'what is off is not sent',
    () => portfolio.getStockMfFilterData({ ...sorting, stampDuty: false, active: 0 }),
    { stampDuty: undefined, active: undefined },
  ],
  ['no policy is policy 0', () => portfolio.getPolicyCount({ clientId: 101, siteId: 388 }), { InsuranceId: '0' }],
  ['orders of any day', () => reports.getTradeOrders(firstOrder), { FromDate: '', ToDate: '' }],
  [
    "today's report stands on yesterday's prices",
    () => reports.generateHoldingPDF(report),
    { navDate: yesterday.format('MM/DD/YYYY'), transdate: today },
  ],
  [
    'an earlier one on those of its day',
    () => reports.generateHoldingPDF({ ...report, transDate: '03/09/2024' }),
    { navDate: '03/09/2024', transdate: '03/09/2024' },
  ],
])('%s', async (_, ask, expected) => {
  await ask();
  const { query } = backEnd.requests.at(-1)!;
  for (const [key, value] of Object.entries(expected)) expect(query[key], key).toBe(value);
});

it('keeps what a client typed out of the rest of the address', () => {
  expect(written({ pan: 'A&b=c#d+e f/?', missing: undefined })).toBe('pan=A%26b%3Dc%23d%2Be%20f%2F%3F&missing=null');
});

it('reads the terms of an order as a web page, or as the text of one', async () => {
  const page = '<p>Terms</p>';
  for (const body of [Buffer.from(page), page]) {
    backEnd.next({ path: 'Api/orders/GetTradeOrderTerms', body });
    expect(await orders.getTradeOrderTermsAndCondition({ SiteId: 388, LoginType: 'client' })).toBe(page);
  }
});

it('gives nothing when a report can not be had', async () => {
  for (const status of [500, 401, 404]) {
    backEnd.next({ path: 'Api/ExportPDF', status });
    expect(await reports.downloadExcelHolding(report)).toBeUndefined();
  }
  expect(atob((await reports.downloadExcelHolding(report))!).slice(0, 2)).toBe('PK');
});
