/*
 * Checks that money agrees wherever it is shown: on the cards of the dashboard, in the family's
 * list of a product and in each member's own. Other tests press faster than pages open, let
 * answers come late or fail, and sort and filter what is listed. Amounts are read from the page by
 * their order there, so the tests rest on the page's total standing first and on three figures for
 * each member. Where a figure may still change after its page has opened, it is polled.
 */
import type { Page } from '@playwright/test';
import { amounts, expect, openAsFamily, pull, sum, test } from './fixtures.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
const text = (page: Page, words: string | RegExp) => page.getByText(words, { exact: true }).filter({ visible: true });
/**
 * Only texts that are an amount and nothing else: "₹-1,200" is one, "Gain ₹1,200" is not.
 */
const figures = (page: Page) => text(page, /^₹-?[\d,.]+$/);
/** What the page as a whole is worth stands first. */
const total = async (page: Page) => (await amounts(figures(page).first()))[0];
const SUMMARY = 'Api/Dashboard/ClientPortfolioSummaryNew';

test('the lists come to the cards of the dashboard, for the family and for each member', async ({ page, signIn }) => {
  await openAsFamily(page, signIn);
  await button(page, 'View more').click();
  // A name, one white space and a whole amount, such as "Stocks ₹1,25,000". Cards that begin with
  // MF are left out.
  const cards = button(page, /^(?!MF)[A-Z][\w -]*\s₹[\d,]+$/i);
  const worth = await amounts(cards);
  // Without this the loop below would pass on a dashboard that shows no cards at all.
  expect(worth.length).toBeGreaterThan(12);

  for (const [at, value] of worth.entries()) {
    await cards.nth(at).click();
    await expect(text(page, 'Meera Kulkarni Family')).toBeVisible();
    expect(await total(page)).toBe(value);

    const members = button(page, / Kulkarni$/);
    // The members' figures end the page, three for each, and the middle one is the worth that is
    // compared. With two members the last six are kept, and of these the second and the fifth.
    const ofMembers = (await amounts(figures(page))).slice(-3 * (await members.count())).filter((_, figure) => figure % 3 === 1);
    // With three members, 100.6, 200.7 and 300.8 show as 100, 200 and 300, while the family's
    // 602.1 shows as 602: a difference of 2, which is the most there can be.
    expect([0, 1, 2]).toContain(value - sum(ofMembers)); // each is cut to whole rupees
    for (const [member, amount] of ofMembers.entries()) {
      const name = (await members.nth(member).getAttribute('aria-label'))!;
      await members.nth(member).click();
      await expect(text(page, `${name}'s Portfolio`)).toBeVisible();
      expect(await total(page)).toBe(amount);
      await button(page, 'Back').click();
      // The family's list has to be back before the next member is looked up in it.
      await expect(text(page, 'Meera Kulkarni Family')).toBeVisible();
    }
    await button(page, 'Back').click();
    await expect(cards.first()).toBeVisible();
  }
});

test('money that has changed since the dashboard loaded is the same everywhere', async ({ page, backEnd, signIn }) => {
  await openAsFamily(page, signIn);
  const card = button(page, /^FD/);
  await expect(card).toBeVisible();
  const [before] = await amounts(card);
  const deposit = backEnd.data.positions.find(({ ClientId, security }) => ClientId === 101 && security.type === 5)!;
  // Bought today at one rupee a unit, so the worth grows by exactly 100,000. The dashboard has
  // loaded already and still shows the old amount.
  deposit.trades.push({ days: 0, type: 'BUY', units: 100_000, amount: 100_000 });

  await card.click();
  await expect(text(page, 'Meera Kulkarni Family')).toBeVisible();
  const family = await total(page);
  expect(family).toBe(before + 100_000);
  // The middle one of the last three figures, which belong to Meera as the last member in the
  // list.
  const ofMeera = (await amounts(figures(page))).at(-2);
  await button(page, 'Meera Kulkarni').click();
  await expect(text(page, "Meera Kulkarni's Portfolio")).toBeVisible();
  // The title may be there before the new figures are, so the amount is polled.
  await expect.poll(() => total(page)).toBe(ofMeera);
  await button(page, 'Back').click();
  await button(page, 'Back').click();
  // The dashboard takes over the new amount on the way back, without being loaded again by hand.
  await expect.poll(async () => (await amounts(card))[0]).toBe(family);
});

test('of two cards pressed in a row the last one opens, with its own money', async ({ page, signIn }) => {
  await openAsFamily(page, signIn);
  const stocks = button(page, /^Stocks/);
  await expect(stocks).toBeVisible();
  const [worth] = await amounts(stocks);
  // Looked up before the first press, because the opening page may cover the second card by the
  // time it is pressed. The dispatched event reaches it all the same.
  const [first, last] = [await button(page, /^FD/).elementHandle(), await stocks.elementHandle()];
  await first!.dispatchEvent('click');
  await page.waitForTimeout(150);
  await last!.dispatchEvent('click');
  await expect(text(page, 'Stocks')).toBeVisible();
  await expect.poll(() => total(page)).toBe(worth);
});

test('of two quick taps on Back the second one does not reach the page that comes', async ({ page, signIn }) => {
  await page.emulateMedia({ reducedMotion: 'no-preference' }); // pages slide
  // Installed before the app loads, so that its timers and its time run on this clock from the
  // start.
  await page.clock.install();
  await signIn();
  await button(page, /^MF/).click();
  await button(page, 'Tamarind Flexi Cap Fund (DG)').click();
  await expect(button(page, 'BUY')).toBeVisible();
  await page.clock.pauseAt(Date.now() + 60_000); // however slow the machine, the second tap is a quick one
  await button(page, 'Back').dblclick({ delay: 200 });
  // Had the second tap gone through, the dashboard would be here instead of the list.
  await expect(button(page, 'Tamarind Flexi Cap Fund (DG)')).toBeVisible();
});

test("an answer that comes late does not show in another member's list", async ({ page, backEnd, signIn }) => {
  await openAsFamily(page, signIn);
  await button(page, /^FD/).click();
  await button(page, 'Rohan Kulkarni').click();
  await expect(button(page, 'Lakeside Housing Fixed Deposit 8.1%')).toBeVisible();
  // The pull asks for Rohan's list anew, and the answer is still on its way when Meera's list
  // opens.
  backEnd.next({ path: SUMMARY, after: 1200 });
  await pull(page, 330);
  await button(page, 'Back').click();
  await button(page, 'Meera Kulkarni').click();
  const own = button(page, 'Coral Coast Bank Fixed Deposit 7.4%');
  await expect(own).toBeVisible();
  // The late answer has come by now, 300 ms ago or more, so the same checks count once again.
  await page.waitForTimeout(1500);
  await expect(own).toBeVisible();
  await expect(button(page, /Lakeside/)).toHaveCount(0);
});

test('a list that can not be loaded anew keeps what it shows, and sorts it', async ({ page, backEnd, signIn }) => {
  await signIn();
  await button(page, /^Stocks/).click();
  const stocks = button(page, / Ltd$/);
  await expect(stocks).toHaveCount(2);
  backEnd.next({ path: SUMMARY, status: 503 });
  await pull(page, 330);
  await expect(page.getByText('We are under maintenance. We will be back soon.')).toBeVisible();
  await expect(page.getByRole('status')).toHaveCount(0);

  // Reads all the names at once and does not wait for anything, hence the polls around it.
  const names = () => stocks.evaluateAll(cards => cards.map(card => card.getAttribute('aria-label')));
  // Each option puts another company first than the one before it, so a sort that does nothing is
  // noticed.
  for (const [option, first] of [
    ['Return', 'Monsoon Software Ltd'],
    ['Gain', 'Riverbend Cement Ltd'],
    ['Name', 'Monsoon Software Ltd'],
  ]) {
    await button(page, 'Filter').click();
    await page.getByRole('radio', { name: option, exact: true }).click();
    await button(page, 'APPLY').click();
    await expect.poll(async () => (await names())[0]).toBe(first);
  }

  await button(page, 'Filter').click();
  await page.getByRole('tab', { name: 'View by' }).click();
  await page.getByRole('radio', { name: 'By Category/Industry' }).click();
  await page.getByRole('radio', { name: 'Construction' }).click();
  await button(page, 'APPLY').click();
  await expect.poll(names).toEqual(['Riverbend Cement Ltd']);
  // The count follows the filter, and one stock is not called "Stocks".
  await expect(text(page, '1 Stock')).toBeVisible();

  await button(page, 'Filter').click();
  await button(page, 'RESET').click();
  await expect(stocks).toHaveCount(2);
  await button(page, 'Filter').click();
  await page.getByRole('tab', { name: 'View by' }).click();
  // The list must match in number and order: after the reset the industries are folded away, and
  // just the three ways to view are left.
  await expect(page.getByRole('radio')).toHaveText(['All', 'By Asset', 'By Category/Industry']);
});

test('transactions of a period, and all of them again', async ({ page, signIn }) => {
  await signIn();
  await button(page, /^Stocks/).click();
  await page.getByRole('tab', { name: 'Transactions' }).click();
  const bought = text(page, 'Txn Type: BUY');
  await expect(bought).toHaveCount(2);
  await button(page, 'Filter').click();
  await page.getByRole('radio', { name: 'Current Month' }).click();
  await button(page, 'APPLY').click();
  await expect(text(page, "You don't have any transactions.")).toBeVisible();
  await button(page, 'Filter').click();
  // The sheet remembers the period in force when it is opened again.
  await expect(page.getByRole('radio', { name: 'Current Month' })).toBeChecked();
  await button(page, 'RESET').click();
  await expect(bought).toHaveCount(2);
});
