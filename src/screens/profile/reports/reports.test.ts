import dayjs from 'dayjs';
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
  [
    'a report after a line of its maker',
    base64(`Made by a printer\n${'-'.repeat(900)}%PDF-1.4`),
    'pdf',
    base64(`Made by a printer\n${'-'.repeat(900)}%PDF-1.4`),
  ],
  ['a page that speaks of PDFs far below', base64(`${'-'.repeat(1100)}%PDF-`), 'pdf', undefined],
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
  ['2019-06-01T00:00:00', '2025-04-01', [2025, 2024, 2023]],
  ['2019-06-01T00:00:00', '2026-01-15', [2025, 2024, 2023]],
  ['2019-06-01T00:00:00', '2026-03-31', [2025, 2024, 2023]],
  ['2025-02-11', '2025-12-01', [2025, 2024]],
  ['2025-04-01', '2026-01-15', [2025]],
  ['2026-04-01', '2025-12-01', []],
  ['0001-01-01T00:00:00', '2025-12-01', []],
  [undefined, '2025-12-01', []],
])('with a first transaction on %s, on %s the years are %j', (first, today, years) => {
  expect(financialYears(first, dayjs(today))).toEqual(years);
});

const row = (ID: number, ReportStatus: number, AddDate: string) => ({ ID, ReportStatus, AddDate, AsOnDate: AddDate, ISPDFExists: 0 });
// It is 15:04 in India.
const RECENT = '2026-03-08T15:10:00';
const OLDER = '2026-03-08T15:00:00';

test.each([
  ['none', [], undefined, undefined],
  ['one of less than a day that waits', [row(3, 0, RECENT), row(2, 2, OLDER)], 2, 'Pending'],
  ['one of less than a day that is being made', [row(3, 1, RECENT)], undefined, 'In Process'],
  ['one of less than a day that is ready', [row(3, 2, RECENT)], 3, undefined],
  ['one that got stuck the day before', [row(3, 0, OLDER)], undefined, undefined],
])('of statements there is %s', (_, rows, ready, making) => {
  const found = statements(rows);
  expect([found.ready?.ID, found.making?.text]).toEqual([ready, making]);
});
