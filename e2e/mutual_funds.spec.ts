import type { Page } from '@playwright/test';
import { amounts, expect, openAsFamily, test } from './fixtures.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
/** The current value above a list is the one amount that opens something. */
const total = (page: Page) => button(page, /^₹[\d,]+$/).last();

async function openFamilyFunds(page: Page, signIn: (userId: string) => Promise<void>) {
  await openAsFamily(page, signIn);
  await button(page, /^MF/).click();
}

test('each member has funds of his own, and together they are worth what the dashboard says', async ({ page, backEnd, signIn }) => {
  await openAsFamily(page, signIn);
  const card = button(page, /^MF ?₹/);
  await expect(card).toBeVisible();
  const [whole] = await amounts(card);
  await card.click();
  const values: number[] = [];
  for (const [member, folio] of [
    ['Meera Kulkarni', '410101/22'],
    ['Rohan Kulkarni', '640131/09'],
    ['Anaya Kulkarni', '860146/03'],
  ]) {
    // This member's transactions are still on their way when the next one's page opens.
    backEnd.next({ path: 'Api/Reports/TransactionsReportForMobile', after: 1000 });
    await button(page, member).click();
    await expect(page.getByText(`${member}'s Portfolio`)).toBeVisible();
    values.push(...(await amounts(total(page))));
    await tab(page, 'Transactions').click();
    if (member === 'Anaya Kulkarni') {
      await expect(page.getByText(folio).first()).toBeVisible();
      await expect(page.getByText(/^\d{6}\/\d\d$/).filter({ hasNotText: folio })).toHaveCount(0);
    }
    await button(page, 'Back').last().click();
  }
  const cut = whole - values.reduce((sum, value) => sum + value, 0); // each is cut to whole rupees
  expect(cut).toBeGreaterThanOrEqual(0);
  expect(cut).toBeLessThan(values.length);
});

test('funds in groups, and one by one again', async ({ page, backEnd, signIn }) => {
  await openFamilyFunds(page, signIn);
  await button(page, 'Meera Kulkarni').click();
  await expect(page.getByText('7 Schemes')).toBeVisible();
  const fund = button(page, 'Tamarind Flexi Cap Fund (DG)');

  await button(page, 'Filter').click();
  await tab(page, 'Group by').click();
  await page.getByRole('radio', { name: 'By AMCs/Issuer' }).click();
  await button(page, 'APPLY').click();
  await button(page, 'Tamarind Mutual Fund').click();
  await expect(fund).toBeVisible();
  await expect(page.getByText('7 Schemes')).toBeVisible();
  await button(page, 'Tamarind Mutual Fund').click();
  await expect(fund).toHaveCount(0);

  await button(page, 'Filter').click();
  await tab(page, 'Sort by').click();
  await page.getByRole('radio', { name: 'Return' }).click();
  await button(page, 'APPLY').click();
  const funds = backEnd.data.holdings().filter(({ row }) => row.ClientId === 101 && row.ProductTypeId === 1);
  const [best] = funds.sort((a, b) => b.row.XIRR! - a.row.XIRR!);
  await expect(button(page, /Fund \(/).first()).toHaveAccessibleName(best.row.ScriptName!.replace(' - Direct Growth', ' (DG)'));
});

test('only schemes of the chosen account, plan and option are on offer', async ({ page, signIn }) => {
  await openFamilyFunds(page, signIn);
  await button(page, 'Meera Kulkarni').click();
  await tab(page, 'Invest').click();
  const choose = async (field: string, row: string) => {
    await page.getByRole('combobox', { name: field }).click();
    await page.getByRole('option', { name: row }).click();
  };
  const offers = async (scheme: string) => {
    await button(page, 'Select any scheme').click();
    await expect(page.getByText(scheme)).toBeVisible();
    await button(page, 'Back').last().click();
  };

  await choose('UCC Account Number', 'HW0101B');
  await choose('Select Scheme Plan', 'Direct');
  await offers('Marigold Gold Fund - Direct Growth');
  await page.getByRole('radio', { name: 'Dividend Payout' }).click();
  await offers('No scheme found'); // no direct plan pays out
  await choose('Select Scheme Plan', 'Regular');
  await offers('Marigold Gold Fund - Regular IDCW Payout');
  await choose('UCC Account Number', 'HW0101N');
  await offers('No scheme found'); // its plan is not chosen yet
});

test('orders come page by page, and each once; a page that fails is asked for when the client comes back to the end', async ({
  page,
  backEnd,
  signIn,
}) => {
  const { orders } = backEnd.data;
  const [order] = orders.filter(({ ClientId }) => ClientId === 201);
  for (let ID = 9001; ID <= 9028; ID++) orders.push({ ...order, ID, OrderID: ID, TransactionStatus: 'Pending', TradeCode: `T${ID}` });
  await signIn();
  await button(page, /^MF/).click();
  await tab(page, 'Orders').click();
  await expect(page.getByText('30 Orders')).toBeVisible();
  const asked = () => backEnd.requests.filter(({ path }) => path === 'Api/Reports/TradeOrders').map(({ query }) => query.pageIndex);
  await page.mouse.move(195, 600);
  backEnd.next({ path: 'Api/Reports/TradeOrders', status: 500, times: 9 });
  await expect(async () => {
    await page.mouse.wheel(0, 900);
    expect(asked()).toContain('1');
  }).toPass();
  await expect(page.getByText('Something went wrong please try again after sometime')).toBeVisible();
  await page.waitForTimeout(1500);
  expect(asked()).toEqual(['0', '1']);
  backEnd.reset();
  await page.mouse.wheel(0, -9000);

  const seen: string[] = [];
  while (!seen.includes('T9028')) {
    const codes = await page.getByText(/^T90\d\d$/).allInnerTexts();
    seen.push(...codes.filter(code => !seen.includes(code)));
    await page.mouse.wheel(0, 300);
  }
  expect(seen).toHaveLength(28);
  expect(asked()).toEqual(['0', '1', '1']);
});

test('who is sent to his orders by a doubt waits for those of now, whichever way he comes', async ({ page, backEnd, signIn }) => {
  const slow = () => backEnd.next({ path: 'Api/Reports/TradeOrders', after: 1500 });
  const loseOrder = async () => {
    backEnd.next({ path: 'Api/orders/InsertOrderList', isLost: true });
    await button(page, 'Place Order').click();
    await expect(page.getByText('your order may have been placed')).toBeVisible();
    await button(page, 'Okay').click();
    await page.waitForTimeout(300); // nobody is back at the button sooner
    slow();
  };
  const waitsFor = async (orders: string) => {
    await expect(page.getByRole('status')).toBeVisible();
    await expect(page.getByText(orders)).toBeVisible();
  };
  await signIn();
  await button(page, /^MF/).click();
  await tab(page, 'Orders').click();
  await expect(page.getByText('2 Orders')).toBeVisible();
  await tab(page, 'My Funds').click();
  slow();
  await tab(page, 'Orders').click();
  await waitsFor('2 Orders');

  await tab(page, 'My Funds').click();
  await button(page, 'Tamarind Flexi Cap Fund (DG)').click();
  await button(page, 'SELL').click();
  await page.getByRole('textbox', { name: 'Amount' }).fill('5000');
  await loseOrder();
  for (let step = 0; step < 2; step++) await page.goBack();
  await tab(page, 'Orders').click();
  await waitsFor('3 Orders');

  await button(page, /Purchase.*Fund/)
    .first()
    .click();
  await button(page, 'View Fund').click();
  await button(page, 'BUY').click();
  await expect(page.getByLabel('Investment Amount')).toHaveValue(/\d/);
  await loseOrder();
  for (let step = 0; step < 3; step++) await page.goBack();
  await waitsFor('4 Orders');
});

test('a holding that can be sold opens the order screen, and its sheet the transactions', async ({ page, backEnd, signIn }) => {
  await signIn();
  await button(page, /^MF/).click();
  await button(page, 'Tamarind Flexi Cap Fund (DG)').click();
  await button(page, 'SELL').click();
  await expect(page.getByRole('heading', { name: 'SELL' })).toBeVisible();
  await button(page, 'Back').last().click();

  // A finger on the sheet's chart reads a value, and leaves all as it was.
  await tab(page, 'Details').last().click();
  const chart = page.getByRole('slider', { name: 'Trailing Return' });
  await page.getByRole('radio', { name: '3Y', exact: true }).last().click();
  await expect(chart).toBeVisible();
  await expect(page.getByRole('status')).toHaveCount(0);
  const before = backEnd.requests.length;
  await chart.tap({ position: { x: 100, y: 60 } });
  await expect(chart).toContainText('% Return');
  await expect(page.getByRole('radio', { name: '3Y', exact: true }).last()).toBeChecked();
  expect(backEnd.requests).toHaveLength(before);

  await tab(page, 'Transactions').last().click();
  await expect(page.getByText('Additional(SIP)').first()).toBeVisible();
  const asked = backEnd.requests.filter(({ query }) => query.schemeName === '1241');
  expect(asked.at(-1)?.query).toMatchObject({ ClientId: '201', folioNo: '630201/12', FromDate: '01/01/2000', pageSize: '25' });
});
