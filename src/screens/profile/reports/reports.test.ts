import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fileName } from '../../../core/platform/fileNames';
import { financialYears } from './financialYears';
import { contentOf, reportName } from './reportFile';
import { statements } from './statements';

beforeEach(() => void vi.useFakeTimers({ now: new Date(2026, 2, 9, 15, 4, 5) }));
afterEach(() => void vi.useRealTimers());

test.each([
  [{ ID: 1, CLIENTNAME: 'Test', CLIENTCODE: 'C1' }, 'C1_Test_holdings_All_09_03_2026_03_04_05.pdf'],
  [{ ID: 1, CLIENTNAME: 'A/C of R. Rao\\Sons', CLIENTCODE: '../C1' }, '.. C1_A C of R. Rao Sons_holdings_All_09_03_2026_03_04_05.pdf'],
  [undefined, 'holdings_All_09_03_2026_03_04_05.pdf'],
])('the report of %j is kept as %s', (client, name) => {
  expect(reportName('holdings', 'pdf', client)).toBe(name);
  expect(fileName(name)).toBe(name);
});

const base64 = (text: string) => Buffer.from(text).toString('base64');
const pdf = base64('%PDF-1.7 ...');

test.each([
  ['a report', { ReportByte: pdf }, 'pdf', pdf],
  ['a report alone', pdf, 'pdf', pdf],
  ['a workbook', base64('PK\x03\x04...'), 'xlsx', base64('PK\x03\x04...')],
  ['an error page', base64('<!DOCTYPE html><h1>Sign in</h1>'), 'xlsx', undefined],
  ['a message', 'No data found', 'pdf', undefined],
  ['a refusal', { message: 'No data found' }, 'pdf', undefined],
  ['an empty report', { ReportByte: '' }, 'pdf', undefined],
  ['nothing', null, 'pdf', undefined],
] as const)('of %s the client gets what is a file', (_, answer, extension, content) => {
  expect(contentOf(answer, extension)).toBe(content);
});

test.each([
  ['2019-06-01T00:00:00', 2025, [2025, 2024, 2023]],
  ['2025-02-11', 2025, [2025]],
  ['2026-01-01', 2025, []],
  [undefined, 2025, []],
])('with a first transaction on %s, in %i the years are %j', (first, year, years) => {
  expect(financialYears(first, year)).toEqual(years);
});

const row = (ID: number, ReportStatus: number, AddDate: string) => ({ ID, ReportStatus, AddDate, AsOnDate: AddDate, ISPDFExists: 0 });
const TODAY = '2026-03-09T00:10:00';
const YESTERDAY = '2026-03-08T23:50:00';

test.each([
  ['none', [], undefined, undefined],
  ['one from today that waits', [row(3, 0, TODAY), row(2, 2, YESTERDAY)], 2, 'Pending'],
  ['one from today that is being made', [row(3, 1, TODAY)], undefined, 'In Process'],
  ['one from today that is ready', [row(3, 2, TODAY)], 3, undefined],
  ['one that got stuck yesterday', [row(3, 0, YESTERDAY)], undefined, undefined],
])('of statements there is %s', (_, rows, ready, making) => {
  const found = statements(rows);
  expect([found.ready?.ID, found.making?.text]).toEqual([ready, making]);
});
