import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { expect, openAsFamily, test } from './fixtures.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function openReports(page: Page, signIn: (userId: string) => Promise<void>, member = 'All') {
  await openAsFamily(page, signIn);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await button(page, 'Reports').click();
  await page.getByRole('combobox', { name: /^Select member/ }).click();
  await page.getByRole('option', { name: member }).click();
}

/** Presses a button, and gives the name and the bytes of the file that comes. */
async function download(page: Page, press: () => Promise<void>) {
  const [file] = await Promise.all([page.waitForEvent('download'), press()]);
  return { name: file.suggestedFilename(), content: await readFile(await file.path()) };
}

test('the holdings of the chosen member on the chosen day come as a PDF in the chosen layout, and as a workbook', async ({
  page,
  backEnd,
  signIn,
}) => {
  await openReports(page, signIn, 'Rohan Kulkarni');
  await button(page, 'Holding').click();
  await page.getByRole('button', { name: /^As on/ }).click();
  await page.locator('input[type=date]').fill('2026-01-15');
  await button(page, 'Okay').click();

  await button(page, 'PDF').click();
  const pdf = await download(page, () => page.getByRole('option', { name: 'Portfolio Summary 2.0' }).click());
  expect(pdf.name).toMatch(/^HW0102_Rohan Kulkarni_holdings_All_[\d_]+\.pdf$/);
  expect(pdf.content.subarray(0, 5).toString()).toBe('%PDF-');
  expect(backEnd.requests.find(({ path }) => path === 'Api/ExportPDF/Generate')?.query).toMatchObject({
    clientId: '102',
    transdate: '01/15/2026',
  });

  backEnd.expire(); // the token is renewed on the way
  const workbook = await download(page, () => button(page, 'Excel').click());
  expect(workbook.name).toMatch(/\.xlsx$/);
  expect(workbook.content.subarray(0, 2).toString()).toBe('PK');
});

test('gains are those of the whole family in the chosen year', async ({ page, backEnd, signIn }) => {
  backEnd.next({ path: 'Api/Orders/GetMinTransactionDate', status: 500 });
  await openReports(page, signIn);
  await button(page, 'Capital Gains').click();
  await button(page, 'Try again').click();
  const year = new Date().getFullYear() - 1;
  await page.getByRole('radio', { name: `FY-${year}-${year + 1}` }).click();
  const { name } = await download(page, () => button(page, 'PDF').click());
  expect(name).toContain(`captal-gain_${year}-${year + 1}`);
  const { clientId, FromDate, ToDate } = backEnd.requests.find(({ path }) => path === 'Api/Dashboard/CapitalGainPdf')!.query;
  expect([clientId, FromDate, ToDate]).toEqual(['101,102,103', `${year}-04-01`, `${year + 1}-03-31`]);
});

test('what is no report is not kept as one: the client is told', async ({ page, backEnd, signIn }) => {
  await openReports(page, signIn);
  await button(page, 'Holding').click();
  const files: string[] = [];
  page.on('download', file => files.push(file.suggestedFilename()));
  for (const answer of [{ body: '<html>Sign in</html>' }, { body: '' }, { status: 500 }, { status: 503 }]) {
    backEnd.next({ path: 'Api/ExportPDF/ExcelHolding', ...answer });
    await button(page, 'Excel').click();
    await expect(page.getByText('The file could not be downloaded')).toBeVisible();
    await page.getByRole('alert').click();
    await expect(page.getByRole('alert')).toHaveCount(0);
  }
  expect(files).toEqual([]);
});

test('a statement is asked for, made, and then downloaded', async ({ page, signIn }) => {
  await openReports(page, signIn);
  await button(page, 'Client Statement').click();
  await button(page, 'Generate').click();
  await expect(page.getByText('Pending')).toBeVisible();
  await expect(async () => {
    await button(page, 'Refresh').click();
    await expect(page.getByText('Last Report as on date')).toBeVisible({ timeout: 500 });
  }).toPass({ timeout: 15_000 });
  const { name } = await download(page, () => button(page, 'PDF').click());
  expect(name).toMatch(/^HW0101_Meera Kulkarni_PortfolioReport_All_/);
});
