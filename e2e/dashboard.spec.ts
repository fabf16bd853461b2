import type { Page } from '@playwright/test';
import { amounts, expect, openAsFamily, pull, sum, test, withBiometrics } from './fixtures.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const loader = (page: Page) => page.getByText('Loading...');
/** The current value is the one amount that opens something. */
const total = (page: Page) => button(page, /^₹[\d,]+$/);

test('a morning visit: the cards, the halves and the members add up to the total', async ({ page, signIn }) => {
  await openAsFamily(page, signIn);
  await expect(page.getByText('Welcome, Meera Kulkarni Family')).toBeVisible();
  await expect(total(page)).toBeVisible();
  const [whole] = await amounts(total(page));

  // Each amount is cut to whole rupees, so a sum may lack one for each of its parts.
  await button(page, 'View more').click();
  const cards = button(page, /[A-Z] ?₹[\d,]+$/i);
  const byProduct = await amounts(cards);
  expect(byProduct.length).toBeGreaterThan(6);
  expect(whole - sum(byProduct)).toBeGreaterThanOrEqual(0);
  expect(whole - sum(byProduct)).toBeLessThan(byProduct.length);

  await total(page).click();
  const split = page.getByRole('dialog', { name: 'OVERALL PORTFOLIO' });
  await expect(split.getByText('External Portfolio')).toBeVisible();
  const [shown, own, , , away] = await amounts(split.getByText(/^₹/));
  expect(shown).toBe(whole);
  expect([0, 1]).toContain(whole - own - away);

  // The returns of one half explain themselves, and closing them leaves the halves open.
  await split.getByText('Net P&L Amount').last().click();
  const details = page.getByRole('dialog', { name: 'Return details' });
  await details.getByText('Realized Returns', { exact: true }).click();
  await details.getByText('Unrealized Returns').click();
  await expect(details.getByText(/^Profit or loss/)).toHaveText('Profit or loss on investments still held (not yet sold).');
  await page.keyboard.press('Escape');
  await expect(details).toHaveCount(0);
  await expect(split).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(split).toHaveCount(0);
});

test('another member never stands above the money of the last ones, however late their answer comes', async ({ page, backEnd, signIn }) => {
  await openAsFamily(page, signIn);
  await expect(total(page)).toBeVisible();
  await expect(loader(page)).toHaveCount(0);
  await page.evaluate(() => {
    const seen = new Set<string>();
    Object.assign(window, { seen });
    const look = () => {
      const texts = [...document.querySelectorAll('[dir=auto]')].map(({ textContent }) => textContent ?? '');
      const name = texts.find(text => text.startsWith('Welcome'));
      texts.filter(text => /^₹?[\d,]+$/.test(text)).forEach(amount => seen.add(`${name}: ${amount}`));
      requestAnimationFrame(look);
    };
    look();
  });

  // The family's portfolio is still on its way when the client chooses his daughter alone.
  backEnd.next({ path: 'Api/Dashboard/ClientPortfolioSummaryNew', after: 3000, times: 2 });
  await pull(page);
  await page.getByRole('tab', { name: 'Profile' }).click();
  for (const name of ['Meera Kulkarni', 'Rohan Kulkarni']) await page.getByRole('checkbox', { name }).click();
  await button(page, /^apply$/i).click();
  await page.getByRole('tab', { name: 'Home' }).click();

  const hers = backEnd.data
    .holdings()
    .filter(({ row }) => row.ClientId === 103)
    .map(({ row }) => row.CurrentValue!);
  const amount = `₹${Math.trunc(sum(hers)).toLocaleString('en-IN')}`;
  await expect(total(page)).toHaveText(amount);
  await page.waitForTimeout(3000);
  await expect(total(page)).toHaveText(amount);
  const seen = await page.evaluate(() => [...(window as unknown as { seen: Set<string> }).seen]);
  const underHerName = seen.filter(text => text.startsWith('Welcome, Anaya Kulkarni:')).map(text => text.split(': ')[1]);
  const shown = await page.getByText(/^₹[\d,]+$/).allInnerTexts();
  expect(underHerName.filter(text => !/^₹?0$/.test(text) && !shown.includes(text))).toEqual([]);
});

const MAINTENANCE = 'We are under maintenance. We will be back soon.';
const FAILED = 'Something went wrong please try again after sometime';
const faults: [path: string, status: number, message: string][] = [
  ['Api/ClientFamilyMapping/GetFamily', 503, MAINTENANCE],
  ['Api/ClientFamilyMapping/GetFamily', 500, FAILED],
  ['Api/Dashboard/ClientPortfolioSummaryNew', 503, MAINTENANCE],
  ['Api/Dashboard/ClientPortfolioSummaryNew', 500, FAILED],
  ['Api/Client/GetClientProfileInfo', 503, MAINTENANCE],
  ['Api/Site/GetSiteDisplayProductTypes', 503, MAINTENANCE],
];
for (const [path, status, message] of faults) {
  test(`${path} answers ${status}: the wait ends, and a pull loads what is missing`, async ({ page, backEnd, signIn }) => {
    const times = path.endsWith('SummaryNew') ? 2 : 1; // My Investments asks there too
    backEnd.next({ path, status, times, after: 200 });
    await openAsFamily(page, signIn);
    await expect(page.getByText(message).first()).toBeVisible();
    await expect(loader(page)).toHaveCount(0);
    if (message === FAILED) await button(page, 'OK').click();
    await pull(page);
    await expect(page.getByText('Welcome, Meera Kulkarni Family')).toBeVisible();
    await expect(total(page)).toBeVisible();
    await expect(page.getByRole('status')).toHaveCount(0);
    await expect(button(page, /^MF/)).toBeVisible();
  });
}

test('a pull without a network ends, and leaves the figures', async ({ page, context, signIn }) => {
  await signIn();
  await expect(total(page)).toBeVisible();
  await expect(loader(page)).toHaveCount(0);
  const before = await total(page).innerText();
  await context.setOffline(true);
  await pull(page);
  await expect(page.getByText(FAILED)).toBeVisible();
  await button(page, 'OK').click();
  await expect(page.getByRole('status')).toHaveCount(0);
  await expect(total(page)).toHaveText(before);
});

test('who is in no family sees what is his own', async ({ page, backEnd, signIn }) => {
  backEnd.next({ path: 'Api/ClientFamilyMapping/GetFamily', body: [] });
  await signIn();
  await expect(total(page)).toBeVisible();
});

test('a member who was chosen right before the app ended has his figures at the next start', async ({ page, backEnd, signIn }) => {
  await withBiometrics(page);
  await openAsFamily(page, signIn);
  await expect(total(page)).toBeVisible();
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('checkbox', { name: 'Rohan Kulkarni' }).click();
  backEnd.next({ path: 'Api/Dashboard/ClientPortfolioSummaryNew', after: 60_000, times: Infinity });
  await button(page, /^apply$/i).click();
  await page.waitForTimeout(1500); // changes are written late
  backEnd.reset();
  await page.bringToFront(); // the browser asks for a finger only there
  await page.reload();
  await expect(page.getByText('Welcome, 2 Members selected')).toBeVisible();
  await expect(total(page)).toBeVisible();
});

test('a second start on the same day shows the figures at once, and asks for no portfolio', async ({ page, backEnd, signIn }) => {
  await withBiometrics(page);
  await signIn();
  await expect(total(page)).toBeVisible();
  const before = await total(page).innerText();
  await page.waitForTimeout(1500); // changes are written late
  backEnd.requests.length = 0;
  await page.bringToFront(); // the browser asks for a finger only there
  await page.reload();
  await expect(total(page)).toHaveText(before);
  await expect.poll(() => backEnd.requests.filter(({ path }) => path.endsWith('ClientPortfolioSummaryNew')).length).toBe(1); // My Investments
  expect(backEnd.requests.filter(({ path }) => /GetFamily|GetClientProfileInfo|GetBRBP/.test(path))).toEqual([]);
});

test('a client without a trading account is led to open one', async ({ page, backEnd, signIn }) => {
  backEnd.next({ path: 'Api/Client/ClientTradingDetailsAll', times: Infinity, body: [] });
  await signIn();
  const enable = button(page, 'Enable Transaction');
  await enable.click();
  await expect(enable).toBeHidden(); // the first step covers the dashboard
  const { query } = backEnd.requests.find(({ path }) => path.endsWith('GetClientDetailForOnBoarding'))!;
  expect(query).toMatchObject({ firstName: 'Asha', middleName: '', lastName: 'Rao', email: 'asha@example.com', siteID: '388' });
});
