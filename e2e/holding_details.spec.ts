/*
 * Opens single holdings and compares their money with the rows of the back end, their requests
 * with the client they belong to, and their transactions with the period that was chosen. The rows
 * are read from backEnd.data when they are needed, so no amount is written down here. Late and
 * failing answers are set just before the press that asks for them. Several checks count how often
 * a text is visible, which is why the helpers leave hidden matches out.
 */
import type { Page } from '@playwright/test';
import type { BackEnd } from '../backend/server.ts';
import { expect, openAsFamily, test } from './fixtures.ts';

/**
 * For a string the whole name has to match; a pattern ignores exact and brings its own anchors.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
const text = (page: Page, words: string | RegExp) => page.getByText(words, { exact: true }).filter({ visible: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).filter({ visible: true }).last();
/**
 * Groups as the page does: 125000 becomes ₹1,25,000. A row without the amount counts as ₹0.
 */
const rupees = (amount = 0) => `₹${amount.toLocaleString('en-IN')}`;
/**
 * Both client and name are needed, as a name alone does not tell whose holding it is. Where no row
 * fits, the test stops here with an error.
 */
const held = (backEnd: BackEnd, client: number, name: string) =>
  backEnd.data.holdings().find(({ row }) => row.ClientId === client && row.ScriptName === name)!.row;
const GRAPH = 'Api/Dashboard/GetGraphdata';
const TRANSACTIONS = 'Api/Reports/TransactionsReportForMobile';

test("a member's holding is worth what the list says, and was bought for what its transactions say", async ({ page, backEnd, signIn }) => {
  await openAsFamily(page, signIn);
  await button(page, 'View more').click();
  for (const [product, holding] of [
    ['Private Equity', 'Kestrel Logistics Pvt Ltd'],
    ['P2P', 'Sangam Lending Pool'],
  ]) {
    await button(page, new RegExp(`^${product}\\s`)).click();
    await button(page, 'Rohan Kulkarni').click();
    await button(page, holding).click();
    await expect(text(page, 'Invested Capital')).toBeVisible();
    const { InvestedCapital, CurrentValue } = held(backEnd, 102, holding);
    await expect(text(page, rupees(CurrentValue))).toBeVisible();
    // The capital stands on the page once; the transactions add it a second time, which shows that
    // the purchase comes to the same amount.
    await expect(text(page, rupees(InvestedCapital))).toHaveCount(1);
    await tab(page, 'Transactions').click();
    await expect(text(page, rupees(InvestedCapital))).toHaveCount(2);
    for (const path of [GRAPH, TRANSACTIONS]) {
      // The last request is the one for this holding, as the second round finds those of the first
      // still in the list. The two paths spell the parameter differently, and in a query it is
      // text.
      const { query } = backEnd.requests.findLast(request => request.path === path)!;
      expect(query.clientId ?? query.ClientId).toBe('102');
    }
    // A rising sheet can swallow the key or cover the button. The short timeout lets the click
    // fail soon, so that the whole block starts again with Escape.
    await expect(async () => {
      await page.keyboard.press('Escape'); // lowers the sheet, which may still be rising
      await button(page, 'Back').click({ timeout: 1000 });
    }).toPass();
    // From the member's list to the family's, and from there to the dashboard, where the next
    // product is pressed.
    for (let back = 0; back < 2; back++) await button(page, 'Back').click();
  }
});

test("another holding's graph and transactions do not show, however late they come", async ({ page, backEnd, signIn }) => {
  await signIn();
  await button(page, /^Stocks/).click();
  await button(page, 'Monsoon Software Ltd').waitFor();
  backEnd.next({ path: GRAPH, after: 1500 });
  backEnd.next({ path: TRANSACTIONS, after: 1500 });
  await button(page, 'Monsoon Software Ltd').click();
  await button(page, 'Back').click();
  // This holding gets no graph of its own, so a graph that shows after all can only be the other
  // one's.
  backEnd.next({ path: GRAPH, status: 503 });
  await button(page, 'Riverbend Cement Ltd').click();
  await tab(page, 'Transactions').click();
  // Longer than the 1500 ms of the late answers, which have come by the time the page is checked.
  await page.waitForTimeout(2000);
  await expect(text(page, rupees(held(backEnd, 201, 'Riverbend Cement Ltd').InvestedCapital))).toHaveCount(2);
  await expect(text(page, 'Invested Capital')).toHaveCount(0);
});

test('transactions of a period, and a second try after a failure', async ({ page, backEnd, signIn }) => {
  await signIn();
  await button(page, /^Stocks/).click();
  await button(page, 'Monsoon Software Ltd').click();
  await tab(page, 'Transactions').click();
  const bought = text(page, /^Txn Type: BUY$/);
  await expect(bought).toHaveCount(1);

  // A function, since the list of requests grows while the test runs.
  const asked = () => backEnd.requests.filter(({ path }) => path === TRANSACTIONS).length;
  const before = asked();
  await button(page, 'Filter').click();
  await button(page, 'APPLY').click(); // no period is chosen
  await expect(button(page, 'APPLY')).toHaveCount(0);
  // Gives a request that should not be made the time to turn up in the count.
  await page.waitForTimeout(300);
  expect(asked()).toBe(before);

  const none = text(page, "You don't have any transactions.");
  const askForMonth = async () => {
    await button(page, 'Filter').click();
    await page.getByRole('radio', { name: 'Current Month' }).click();
    await button(page, 'APPLY').click();
  };
  // The first try fails. The second chooses the same period, and must be sent although the choice
  // has not changed.
  backEnd.next({ path: TRANSACTIONS, status: 500 });
  await askForMonth();
  await expect(text(page, /went wrong/i).first()).toBeVisible();
  await askForMonth(); // the same period again
  await expect(none).toBeVisible();

  const reset = async () => {
    await button(page, 'Filter').click();
    await button(page, 'RESET').click();
  };
  backEnd.next({ path: TRANSACTIONS, status: 503 });
  await reset();
  await expect(text(page, 'We are under maintenance. We will be back soon.').first()).toBeVisible();
  // After a failure nobody knows whether there are transactions, so the page must not say that
  // there are none.
  await expect(none).toHaveCount(0);
  await reset();
  await expect(bought).toHaveCount(1);
});
