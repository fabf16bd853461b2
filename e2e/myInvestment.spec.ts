import type { Locator, Page } from '@playwright/test';
import { expect, openAsFamily, pull, sum, test } from './fixtures.ts';

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
/** "Meera Kulkarni, 20.40%": every row tells its share. */
const rows = (within: Page | Locator) => within.getByRole('button', { name: /, -?\d+\.\d\d%$/ });
const row = (within: Page | Locator, name: string) => within.getByRole('button', { name: new RegExp(`^${name}, `) });
const sheet = (page: Page) => page.getByRole('dialog');
const heading = (page: Page, name: string) => sheet(page).getByRole('heading', { name });

const shares = (within: Page | Locator) =>
  rows(within).evaluateAll(found => found.map(one => Number(/(-?[\d.]+)%$/.exec(one.getAttribute('aria-label')!)![1])));

/** The rows are parts of one whole. Each share is rounded, and so is their sum here. */
const expectWhole = (within: Page | Locator) => expect.poll(async () => Math.round(sum(await shares(within)))).toBe(100);

test('every way of dividing the investments is complete, and so is each level down to the fund', async ({ page, backEnd, signIn }) => {
  await openAsFamily(page, signIn);
  for (const name of ['Assets', 'Products', 'Portfolio', 'Sectors', 'Securities', 'Tags', 'Family']) {
    await tab(page, name).click();
    await expect(page.getByRole('status')).toHaveCount(0);
    await expectWhole(page);
  }

  await row(page, 'Rohan Kulkarni').click();
  await expectWhole(sheet(page));
  await row(sheet(page), 'Mutual Funds').click();
  await expect(heading(page, 'Mutual Funds')).toBeVisible();
  await expectWhole(sheet(page));
  const fund = (await rows(sheet(page)).first().getAttribute('aria-label'))!.split(', ')[0];
  await rows(sheet(page)).first().click();
  await expect(sheet(page)).toHaveCount(0);
  await expect(page.getByText(fund).last()).toBeVisible();
  await expect(tab(page, 'Family')).toBeHidden(); // the fund's own page covers the dashboard
  const transactions = () => backEnd.requests.findLast(({ path }) => path === 'Api/Reports/TransactionsReportForMobile');
  await expect.poll(() => transactions()?.query.ClientId).toBe('102');
});

test('the way back leads through the levels, and each is as it was left', async ({ page, signIn }) => {
  await openAsFamily(page, signIn);
  await row(page, 'Meera Kulkarni').click();
  await expect(rows(sheet(page)).nth(3)).toBeVisible();
  const names = () => rows(sheet(page)).evaluateAll(found => found.map(one => one.getAttribute('aria-label')!.split(', ')[0]));

  await sheet(page).getByText('Product Type').click();
  await sheet(page).getByText('Product Type').click();
  const sorted = [...(await names())].sort((a, b) => a.localeCompare(b));
  await expect.poll(names).toEqual(sorted);

  await row(sheet(page), 'Mutual Funds').click();
  const schemes = sheet(page).getByText('Schemes');
  await expect(schemes).toBeInViewport();
  const { y } = (await schemes.boundingBox())!;
  await pull(page, 750, -300); // a drag on this level's list draws the sheet up
  await expect.poll(async () => (await schemes.boundingBox())!.y).toBeLessThan(y - 100);

  await page.keyboard.press('Escape');
  await expect(heading(page, 'Meera Kulkarni')).toBeInViewport();
  await expect.poll(names).toEqual(sorted);
  await sheet(page).getByRole('button', { name: 'Back', exact: true }).click();
  await expect(sheet(page)).toHaveCount(0);
  await expect(tab(page, 'Family')).toBeVisible();
});

test('a goal opens when its holdings are there, unless the client has gone on', async ({ page, backEnd, signIn }) => {
  await openAsFamily(page, signIn);
  await tab(page, 'Portfolio').click();
  const slow = { path: 'Api/Dashboard/ClientPortfolioSummaryNew', after: 1000 };
  const goal = row(page, 'Retirement - \\(Rohan Kulkarni\\)');

  for (const elsewhere of ['Family', 'Profile']) {
    backEnd.next(slow);
    await goal.click();
    await tab(page, elsewhere).click();
    await page.waitForTimeout(1500);
    await expect(sheet(page)).toHaveCount(0);
    await tab(page, 'Home').click();
    await tab(page, 'Portfolio').click();
  }

  backEnd.next({ ...slow, status: 500 });
  await goal.click();
  await expect(page.getByRole('progressbar')).toHaveCount(1);
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await expect(sheet(page)).toHaveCount(0);

  await goal.click();
  await expect(heading(page, 'Retirement - (Rohan Kulkarni)')).toBeVisible();
  await expectWhole(sheet(page));
});

test("other members' rows are gone with them, also those that come late", async ({ page, backEnd, signIn }) => {
  await openAsFamily(page, signIn);
  await expect(row(page, 'Rohan Kulkarni')).toBeVisible();
  backEnd.next({ path: 'Api/Dashboard/ClientPortfolioSummaryNew', after: 2500 });
  await tab(page, 'Securities').click();

  await tab(page, 'Profile').click();
  for (const name of ['Meera Kulkarni', 'Rohan Kulkarni']) await page.getByRole('checkbox', { name }).click();
  await page.getByRole('button', { name: /^apply$/i }).click();
  await tab(page, 'Home').click();

  const hers = backEnd.data.holdings().filter(({ row: { ClientId } }) => ClientId === 103).length;
  await expect(rows(page)).toHaveCount(hers);
  await page.waitForTimeout(2500);
  await expect(rows(page)).toHaveCount(hers);
  await tab(page, 'Family').click();
  await expect(rows(page)).toHaveCount(1);
  await expect(row(page, 'Anaya Kulkarni')).toBeVisible();
});

test('who has no family begins with the assets', async ({ page, signIn }) => {
  await signIn('ravi@example.com');
  await expect(tab(page, 'Assets')).toHaveAttribute('aria-selected', 'true');
  await expectWhole(page);
  await expect(tab(page, 'Family')).toHaveCount(0);
  await expect(tab(page, 'Tags')).toHaveCount(0);
});

test('of thousands of holdings only those near the screen are drawn', async ({ page, backEnd, signIn }) => {
  const Result = Array.from({ length: 5000 }, (_, index) => ({ ScriptName: `Holding ${index + 1}`, CurrentValue: 10, ChildData: null }));
  await openAsFamily(page, signIn);
  await expect(row(page, 'Meera Kulkarni')).toBeVisible();
  const body = { statusCode: 1, data: { GrandTotal: { CurrentValue: 50_000 }, Result } };
  backEnd.next({ path: 'Api/Dashboard/ClientPortfolioSummaryNew', times: Infinity, body }); // the total changes with the rows
  await tab(page, 'Securities').click();
  await expect(row(page, 'Holding 1')).toBeVisible();

  await page.getByRole('heading', { name: 'Top 5' }).scrollIntoViewIfNeeded();
  await expect(row(page, 'Holding 5000')).toBeVisible();
  expect(await rows(page).count()).toBeLessThan(100);
});
