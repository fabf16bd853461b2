/*
 * Takes a client through the page of a mutual fund, from finding it to the form that orders it,
 * and checks the chart, the holdings, the calculation and the snapshot on the way. Three tests
 * reach the fund by openScheme, two start from the Discover tab. Most expected figures are read
 * from the page itself, so one part of it is held against another. An answer that is to fail is
 * announced with backEnd.next before the step that asks for it, since afterwards the request would
 * already be on its way.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures.ts';

/**
 * A click on a locator with several matches throws in Playwright, so the last one in the document
 * is taken.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();
/**
 * This takes the first match, which for 1Y is the chart's; the calculation's own 1Y further on is
 * reached with last().
 */
const choose = (page: Page, name: string) => page.getByRole('radio', { name, exact: true }).first().click();

/** From the invest tab, as somebody who buys a fund for the first time. */
async function openScheme(page: Page, signIn: () => Promise<void>, scheme: string) {
  // The plan is chosen before the scheme, and the names that the tests pass in all end in "Direct
  // Growth" to fit it.
  await signIn();
  await page.getByRole('button', { name: /^MF/ }).click();
  await page.getByRole('tab', { name: 'Invest' }).click();
  await page.getByRole('combobox', { name: 'Select Scheme Plan' }).click();
  await page.getByRole('option', { name: 'Direct' }).click();
  await button(page, 'Select any scheme').click();
  await button(page, scheme).click();
}

test('reads about a fund: its returns, what it holds, who manages it, and orders it', async ({ page, backEnd, signIn }) => {
  await openScheme(page, signIn, 'Marigold Aggressive Hybrid Fund - Direct Growth');
  const chart = page.getByRole('slider', { name: 'Trailing Return' });
  await expect(chart).toBeVisible();

  // The line of a year ends at the year's return.
  const year = Number.parseFloat(await page.getByText(/% 1Y Return/).innerText());
  await choose(page, '1Y');
  // The second part of the chart's text is its value: "some day, 12.4%" gives 12.4, as parseFloat
  // stops at the percent sign. Without a second part it gives NaN, which is not below 0.5, so the
  // poll below goes on.
  const end = async () => Number.parseFloat((await chart.getAttribute('aria-valuetext'))!.split(', ')[1]);
  await expect.poll(async () => Math.abs((await end()) - year)).toBeLessThan(0.5);

  // Returns that fail to come are not named as if they were on the chart.
  backEnd.next({ path: 'Api/MorningStar/GetTraillingReturn', status: 500 });
  await choose(page, '5Y');
  await expect(page.getByRole('radio', { name: '1Y' }).first()).toBeChecked();
  await expect(chart).toBeVisible();

  await button(page, 'Allocation and Holding').click();
  const companies = page.getByText(/ Ltd$/);
  await expect(companies.first()).toHaveText('Coral Coast Bank Ltd');
  // The first company is checked before and after the press, which proves that the order has
  // changed and was not like this from the start.
  await button(page, 'Sort by assets').click();
  await expect(companies.first()).toHaveText('Orchard Retail Ltd');
  await choose(page, 'Debt & Cash');
  await expect(page.getByText('Government of India 2033')).toBeVisible();

  await button(page, 'Fund Managers').click();
  // Opening one section closes the other, so the bond seen a moment ago must be gone.
  await expect(page.getByText('Government of India 2033')).toHaveCount(0);
  await button(page, 'View Details').click();
  await button(page, 'Marigold Flexi Cap Fund - Direct Growth').click();
  await expect(page.getByText('Marigold Flexi Cap Fund', { exact: true })).toBeVisible();
  // Back from the manager's other fund, the order has to be for the fund that was opened first.
  await button(page, 'Back').click();

  await button(page, 'BUY').click();
  await expect(page.getByRole('heading', { name: 'Purchase' })).toBeVisible();
  await expect(page.getByText(/Wealth Creation/).last()).toBeVisible();
  await expect(page.getByText(/HW0201B/).last()).toBeVisible();
});

test('buys a scheme of which nothing but its name is known', async ({ page, backEnd, signIn }) => {
  // The two answers are used in turn: the first load fails, and "Try again" gets a record with
  // nothing in it. BUY has to be there after both.
  backEnd.next({ path: 'Api/MorningStar/GetValueReserachDatabyId', status: 500 });
  backEnd.next({ path: 'Api/MorningStar/GetValueReserachDatabyId', body: { lstValueResearchDataById: {} } });
  await openScheme(page, signIn, 'Marigold Liquid Fund - Direct Growth');
  await expect(button(page, 'BUY')).toBeVisible();
  await button(page, 'Try again').click();
  await expect(button(page, 'Try again')).toHaveCount(0);
  await button(page, 'BUY').click();
  await expect(page.getByText('Marigold Liquid Fund - Direct Growth').last()).toBeVisible();
  await expect(page.getByText('New folio')).toBeVisible();
  // Looked at last, when the form already offers a new folio, so a request for folios would have
  // been noted by now.
  expect(backEnd.requests.filter(({ path }) => path.includes('GetFolio'))).toEqual([]);
});

test('calculates with the returns of the fund, and keeps its snapshot', async ({ page, signIn }) => {
  await openScheme(page, signIn, 'Marigold Liquid Fund - Direct Growth');
  const amount = page.getByRole('textbox', { name: 'Amount' });
  // The letter is dropped, and the 120000 that is left is grouped the Indian way.
  await amount.fill('12a0000');
  await expect(amount).toHaveValue('1,20,000');
  await page.getByRole('radio', { name: 'Lumpsum' }).click();
  await page.getByRole('radio', { name: '1Y' }).last().click();
  // "7.1% 1Y Return" gives "7.1", which the calculation must show with two decimals, as "(7.10%)".
  const rate = (await page.getByText(/% 1Y Return/).innerText()).split('%')[0];
  await expect(page.getByText('₹ 1,20,000')).toBeVisible();
  await expect(page.getByText(`(${Number(rate).toFixed(2)}%)`)).toBeVisible();

  // The wait begins before the press, or a quick download could be over before anybody listens.
  const download = page.waitForEvent('download');
  await button(page, 'Download the fund snapshot').click();
  expect((await download).suggestedFilename()).toMatch(/^FundSnapshot_Marigold Liquid Fund\d\d_\d\d_\d{4}_MOBILE\.pdf$/);
});

test('a fund of which nothing is known can not be ordered', async ({ page, backEnd, signIn }) => {
  backEnd.next({ path: 'Api/MorningStar/GetValueReserachDatabyId', status: 503 });
  await signIn();
  await page.getByRole('tab', { name: 'Discover' }).click();
  // The pattern passes over buttons that begin with Invest or Add, which may have " Fund" in their
  // names too.
  await page
    .getByRole('button', { name: /^(?!Invest|Add).* Fund/ })
    .first()
    .click();
  await expect(page.getByText('We are under maintenance. We will be back soon.').last()).toBeVisible();
  // This comes after the notice, because a page that is still loading might have no BUY either.
  await expect(page.getByRole('button', { name: 'BUY' })).toHaveCount(0);
});

test('of two funds pressed in a row the page tells of the last one, which an order is for', async ({ page, signIn }) => {
  await signIn();
  await page.getByRole('tab', { name: 'Discover' }).click();
  const funds = page.getByRole('button', { name: /^(?!Invest|Add).* Fund/ });
  const name = (await funds.nth(1).innerText()).split(' (')[0];
  // Both elements are looked up before the first press. An event dispatched to a handle reaches
  // its element even when an opening page already covers it, where an ordinary click would wait.
  const [first, last] = [await funds.nth(0).elementHandle(), await funds.nth(1).elementHandle()];
  await first!.dispatchEvent('click');
  await page.waitForTimeout(150);
  await last!.dispatchEvent('click');
  await page.getByRole('button', { name: 'BUY' }).click();
  await expect(page.getByText(name).filter({ visible: true }).first()).toBeVisible();
});
