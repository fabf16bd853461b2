import type { Page } from '@playwright/test';
import { expect, openAsFamily, test } from './fixtures.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const choose = async (page: Page, field: string, row: string | RegExp) => {
  await page.getByRole('combobox', { name: field }).click();
  await page.getByRole('option', { name: row }).click();
};
/** The schemes that were ordered after the sample orders of the past months. */
const ordered = ({ data }: { data: { orders: { OrderSetId: unknown; ProductID?: unknown; ClientId: number; Transaction: string }[] } }) =>
  data.orders.filter(({ OrderSetId }) => Number(OrderSetId) > 910);

test('two schemes of the cart are bought in one order, and leave the cart', async ({ page, backEnd, signIn }) => {
  await signIn();
  await tab(page, 'Discover').click();
  backEnd.next({ path: 'Api/MFRecommendation/InsertMFRecommendedAddToCart', isLost: true });
  await button(page, /^Add to Cart/)
    .first()
    .click();
  await expect(button(page, 'Cart, 1')).toBeVisible();
  await button(page, /^Add to Cart/)
    .nth(1)
    .click();
  await button(page, 'Cart, 2').click();

  await expect(page.getByText('UCC : HW0201B')).toBeVisible();
  await expect(page.getByLabel('Amount')).toHaveCount(2);
  await expect(page.getByLabel('Amount').first()).toHaveValue('500'); // else it may come between the digits
  await page.getByLabel('Amount').first().fill('100');
  await button(page, 'Place Order').click();
  await expect(page.getByText(/^Amount must be greater than or equal to 500 for /)).toBeVisible();
  await page.getByLabel('Amount').first().fill('7500');
  backEnd.next({ path: 'Api/MFRecommendation/DeleteMFRecommendedAddToCart', after: 1 });
  backEnd.next({ path: 'Api/MFRecommendation/DeleteMFRecommendedAddToCart', status: 500 });
  await button(page, 'Place Order').dblclick();
  await expect(page.getByRole('heading', { name: 'Order Successfully placed to BSE Star MF' })).toBeVisible();
  await expect(page.getByText('could not be taken out of your cart')).toBeVisible();
  await button(page, 'Okay').click();

  await button(page, 'Cart, 1').click();
  await button(page, 'Okay').click(); // what is still there may be bought already
  backEnd.next({ path: 'Api/MFRecommendation/DeleteMFRecommendedAddToCart', isLost: true });
  backEnd.next({
    path: 'Api/MFRecommendation/GetMFRecommendedAddToCart',
    body: { Status: 0, message: 'No record found' },
    times: Infinity,
  });
  await button(page, /^Delete /).click();
  await expect(button(page, 'Cart, 0')).toBeVisible();
  expect(ordered(backEnd)).toMatchObject([{ ClientId: 201 }, { ClientId: 201, Amount: 7500 }]);
  await button(page, 'Cart, 0').click();
  await expect(page.getByText('Your cart is empty..Please select scheme')).toBeVisible();
});

test('a client who changes or orders his cart stays until he knows how it ended', async ({ page, backEnd, signIn }) => {
  const pressAndLeave = async (name: string | RegExp, path: string) => {
    backEnd.next({ path, after: 2000 });
    await button(page, name).first().click();
    await expect.poll(() => backEnd.requests.some(request => request.path === path)).toBe(true);
    await page.goBack();
  };
  await signIn();
  await tab(page, 'Discover').click();
  await tab(page, 'Theme Fund Wise').click();
  await button(page, 'Gold Funds').click();
  await pressAndLeave(/^Add to Cart/, 'Api/MFRecommendation/InsertMFRecommendedAddToCart');
  await expect(button(page, 'Cart, 1')).toBeVisible();
  await button(page, /^Add to Cart/)
    .last()
    .click();
  await button(page, 'Cart, 2').click();

  const amounts = page.getByLabel('Amount');
  await expect(amounts).toHaveCount(2);
  await pressAndLeave(/^Delete /, 'Api/MFRecommendation/DeleteMFRecommendedAddToCart');
  await expect(amounts).toHaveCount(1);
  await pressAndLeave('Place Order', 'Api/orders/InsertOrderList');
  await expect(page.getByRole('heading', { name: 'Order Successfully placed to BSE Star MF' })).toBeVisible();
  await button(page, 'Okay').click();
  await expect(button(page, 'Cart, 0')).toBeVisible();
  expect(ordered(backEnd)).toHaveLength(1);
});

/** Leads from the dashboard to a theme's page. */
const goldBanner = {
  isActive: true,
  Type: 'Fixed',
  Position: 'Top',
  Size: 'Medium',
  banner_content: [{ BannerName: 'banner-gold.png', BannerType: 'IMAGE', CtaCode: 'MFTP', CtaSubValue: '{"ID":4,"Name":"Gold Funds"}' }],
};

test('a scheme that is still being added is in the cart on whatever page the client goes to', async ({ page, backEnd, signIn }) => {
  backEnd.next({ path: 'cms/get-banner-list', body: [goldBanner], times: Infinity });
  await signIn();
  await tab(page, 'Discover').click();
  await expect(button(page, 'Cart, 0')).toBeVisible();
  backEnd.next({ path: 'Api/MFRecommendation/InsertMFRecommendedAddToCart', after: 3000 });
  await button(page, /^Add to Cart/)
    .first()
    .click();
  await tab(page, 'Home').click();
  await page.locator('img[src*="banner-gold"]').click();
  await button(page, /^Cart/).click();
  await expect(page.getByLabel('Amount')).toHaveCount(1);
  await page.goBack();
  await expect(button(page, 'Cart, 1')).toBeVisible();
});

test('a scheme that was added on another page is in the cart of Discover, which was left at deposits', async ({
  page,
  backEnd,
  signIn,
}) => {
  backEnd.next({ path: 'cms/get-banner-list', body: [goldBanner], times: Infinity });
  await signIn();
  await tab(page, 'Discover').click();
  await expect(button(page, 'Cart, 0')).toBeVisible();
  await tab(page, 'Fixed Deposit').click();
  await tab(page, 'Home').click();
  await page.locator('img[src*="banner-gold"]').click();
  await button(page, /^Add to Cart/)
    .first()
    .click();
  await expect(button(page, 'Cart, 1')).toBeVisible();
  await button(page, 'Back').click();
  await tab(page, 'Discover').click();
  await tab(page, 'Screener').click();
  await button(page, /^Cart/).click();
  await expect(page.getByLabel('Amount')).toHaveCount(1);
});

test('a cart that may be bought already says so, and can still be ordered', async ({ page, backEnd, signIn }) => {
  const doubt = page.getByRole('dialog').getByText('your order may have been placed. Please look at your orders');
  const openCart = async () => {
    await signIn();
    await tab(page, 'Discover').click();
    await button(page, 'Cart, 1').click();
  };
  await signIn();
  await tab(page, 'Discover').click();
  await button(page, /^Add to Cart/)
    .first()
    .click();
  await button(page, 'Cart, 1').click();
  await expect(page.getByLabel('Amount')).toHaveValue('500');
  backEnd.next({ path: 'Api/orders/InsertOrderList', after: 1000 });
  await button(page, 'Place Order').click();
  await expect.poll(() => backEnd.requests.some(({ path }) => path === 'Api/orders/InsertOrderList')).toBe(true);
  await openCart(); // the app was closed, and is opened anew
  await expect(doubt).toBeVisible();
  await button(page, 'Okay').click();
  await button(page, 'Place Order').click();
  await expect(page.getByRole('heading', { name: /^Order Successfully placed/ })).toBeVisible();
  await expect.poll(() => ordered(backEnd)).toHaveLength(2); // the first one may come in last
});

test('an order that is refused stays in the cart; one that is placed goes on to its payment', async ({ page, backEnd, signIn }) => {
  await openAsFamily(page, signIn);
  await tab(page, 'Discover').click();
  await button(page, /^Add to Cart/)
    .first()
    .click();
  await button(page, 'Cart, 1').click();
  await choose(page, 'UCC Account Number', /HW0101N/);
  backEnd.next({ path: 'Api/Product/GetDateFromSystematicFrequencyMaster', body: null }); // the exchange knows no day for a SIP
  await page.getByRole('radio', { name: 'SIP' }).click();
  await button(page, 'Place Order').click();
  await expect(page.getByText(/^Please select SIP Day for /)).toBeVisible();
  await page.getByRole('radio', { name: 'Lumpsum' }).click();
  await page.getByRole('radio', { name: 'UPI' }).click();
  backEnd.next({ path: 'Api/orders/InsertOrderList', body: { Status: '1', Remark: 'The exchange is closed.' } });
  await button(page, 'Place Order').click();
  await expect(page.getByText('Your order was not placed. The exchange is closed.')).toBeVisible();
  expect(backEnd.data.cart).toHaveLength(1);

  await button(page, 'Place Order').click();
  await expect(page.frameLocator('iframe').getByText(/^Order set \d+: ₹500$/)).toBeVisible();
  expect(backEnd.data.cart).toEqual([]);
  expect(ordered(backEnd)).toHaveLength(1);
});

test('a SIP for another member goes through his own account, folio and mandate', async ({ page, backEnd, signIn }) => {
  await openAsFamily(page, signIn);
  await tab(page, 'Discover').click();
  await button(page, /^Invest/)
    .first()
    .click();
  await choose(page, 'UCC Account Number', /HW0101B/);
  await choose(page, 'Select member', 'Rohan Kulkarni');
  await choose(page, 'UCC Account Number', /HW0102B/);
  await page.getByRole('radio', { name: 'SIP' }).click();
  await button(page, 'Place Order').click();
  await expect(page.getByText(/^Please select SIP Day for /)).toBeVisible();
  await choose(page, 'SIP Day', '10');
  await button(page, 'Place Order').click();
  await expect(page.getByRole('heading', { name: /^Order Successfully placed/ })).toBeVisible();
  expect(ordered(backEnd)).toMatchObject([{ ClientId: 102, Transaction: 'SIP', SIPDay: 10, MandateNumber: '7100517' }]);
});

test('what could not be loaded for an order is asked for again', async ({ page, backEnd, signIn }) => {
  await signIn();
  await tab(page, 'Discover').click();
  backEnd.next({ path: 'Api/Client/ClientTradingDetailsForMobile', status: 500 });
  await button(page, /^Invest/)
    .first()
    .click();
  await expect(button(page, 'Try again')).toBeVisible();
  const amount = page.getByRole('textbox', { name: 'Amount' });
  await amount.fill('6000');
  await button(page, 'Try again').click();
  await expect(page.getByText('Minimum Amount: ₹500')).toBeVisible();
  await expect(amount).toHaveValue('6,000');

  backEnd.next({ path: 'Api/Product/SIPAmountDetails', status: 500 });
  await page.getByRole('radio', { name: 'SIP' }).click();
  await expect(button(page, 'Try again')).toBeVisible();
  await expect(amount).toHaveValue(''); // what is paid once is not what is paid every month
  await amount.fill('7500');
  await button(page, 'Try again').click();
  await choose(page, 'SIP Day', '10');
  await button(page, 'Place Order').click();
  await expect(page.getByRole('heading', { name: /^Order Successfully placed/ })).toBeVisible();
  expect(ordered(backEnd)).toMatchObject([{ Amount: 7500 }]);
});

test('schemes by filter, name and theme; all equity funds when none is recommended', async ({ page, backEnd, signIn }) => {
  backEnd.next({ path: 'Api/MFRecommendation/GetMFRecommendedSchemes', body: { Status: 1, MFRecommendedList: [] } });
  backEnd.next({ path: 'Api/Product/GetAllProductOwner', status: 500, times: 2 });
  await signIn();
  await tab(page, 'Discover').click();
  await expect(page.getByRole('radio', { name: 'All Funds' })).toBeChecked();
  await expect(page.getByRole('checkbox', { name: 'Equity' })).toBeChecked();
  await expect(page.getByText('Small Cap', { exact: true }).first()).toBeVisible();

  const saffron = page.getByRole('checkbox', { name: 'Saffron Mutual Fund' });
  await button(page, 'Filter').click();
  await button(page, 'Try again').click();
  await saffron.click();
  await button(page, 'Close').click();
  await button(page, 'Filter').click();
  await expect(saffron).not.toBeChecked();
  await saffron.click();
  await button(page, 'APPLY').click();
  await expect(button(page, /^Saffron Mid Cap Fund/)).toBeVisible();
  await expect(button(page, /^Marigold/)).toHaveCount(0);

  await button(page, 'Search').click();
  await page.getByRole('textbox', { name: 'Search' }).fill('flexi');
  await button(page, 'Saffron Flexi Cap Fund - Direct Growth').click();
  await expect(button(page, /^Saffron .*Fund \(DG\)/)).toHaveCount(1);

  // What was looked up belongs to all funds; without it the client is back where he was.
  await button(page, 'Clear').click();
  await page.getByRole('radio', { name: 'Recommended Funds' }).click();
  await button(page, 'Search').click();
  await page.getByRole('textbox', { name: 'Search' }).fill('flexi');
  await button(page, 'Saffron Flexi Cap Fund - Direct Growth').click();
  await expect(page.getByRole('radio', { name: 'All Funds' })).toBeChecked();
  await button(page, 'Clear').click();
  await expect(page.getByRole('radio', { name: 'Recommended Funds' })).toBeChecked();

  await tab(page, 'Theme Fund Wise').click();
  await button(page, 'Gold Funds').click();
  await expect(button(page, /Gold Fund \(DG\)/).first()).toBeVisible();

  // The other themes are still there when they can't be loaded anew.
  backEnd.next({ path: 'Api/MFRecommendation/GetAllMFThemeFunds', status: 500 });
  await page.goBack();
  await button(page, 'Gold Funds').click();
  await tab(page, 'Tax Saver').click();
  await expect(button(page, /ELSS Tax Saver Fund \(DG\)/).first()).toBeVisible();
  await expect(button(page, /Gold Fund \(DG\)/)).toHaveCount(0);
});
