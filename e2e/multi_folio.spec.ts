import type { Page } from '@playwright/test';
import { expect, test } from './fixtures.ts';

const OPENED_WITH = {
  buyMFInfo: { ID: 1241, Name: 'Tamarind Flexi Cap Fund', RiskId: 3 },
  selectedUccId: 2011,
  exchangeId: 1,
  selectedPortfolioId: 2011,
  orderType: 'SELL',
  buySaleType: 'Sale',
  schemePlanId: 'regular',
};

/** No page leads here yet: the route is opened through the navigator, which React keeps with the drawn screens. */
async function openRoute(page: Page, route: string) {
  await expect(page.getByText('Asha').first()).toBeVisible();
  await page.evaluate(
    ([name, params]) => {
      const containerKey = (node: Element) => Object.keys(node).find(key => key.startsWith('__reactContainer$'));
      const root: any = [...document.querySelectorAll('*')].find(containerKey);
      const parts = [root[containerKey(root)!]];
      for (let part = parts.pop(); part; part = parts.pop()) {
        const { navigation, route: drawn } = part.memoizedProps ?? {};
        if (navigation?.navigate && drawn) return navigation.navigate(name, params);
        parts.push(...[part.sibling, part.child].filter(Boolean));
      }
    },
    [route, OPENED_WITH] as const,
  );
}

async function choose(page: Page, field: string, option: string | RegExp) {
  await page.getByRole('combobox', { name: field }).click();
  await page.getByRole('option', { name: option }).first().click();
}

async function openFolio(page: Page, scheme: string) {
  await page.getByRole('checkbox', { name: scheme }).click();
  await page.getByRole('button', { name: scheme }).click();
}

test('two folios are redeemed; the order that fails can be placed again, the other one is not', async ({ page, signIn, backEnd }) => {
  await signIn();
  await openRoute(page, 'RedeemDetails');
  await openFolio(page, 'Tamarind Flexi Cap');
  await choose(page, 'Redemption Option', 'Amount');
  await page.getByLabel('Amount', { exact: true }).fill('100');
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(page.getByText('Value should be between 500')).toBeVisible();
  await page.getByLabel('Amount', { exact: true }).fill('1000');
  await choose(page, 'Redemption Bank', 'Coral Coast Bank');
  await page.getByRole('button', { name: 'Tamarind Flexi Cap' }).click();
  await openFolio(page, 'Marigold Aggressive Hybrid');
  await choose(page, 'Redemption Option', 'All');
  await choose(page, 'Redemption Bank', 'Coral Coast Bank');

  backEnd.next({ path: 'Api/orders/InsertOrderSet' });
  backEnd.next({ path: 'Api/orders/InsertOrder', status: 400, body: { message: 'Too late.' } });
  await page.getByRole('button', { name: 'Submit' }).click();
  const report = page.getByRole('dialog');
  await expect(report).toContainText('Your order was placed.');
  await expect(report).toContainText('Your order was not placed. Too late.');
  await report.getByRole('button', { name: 'Okay' }).click();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(1);

  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(page.getByText('Redeem Added successfully.')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Mutual Funds' })).toBeVisible();
  const sold = backEnd.data.orders.filter(({ OrderSetId }) => Number(OrderSetId) > 910).map(({ ProductID }) => ProductID);
  expect(sold.sort()).toEqual([1061, 1241]);
});

test('a folio goes to another fund house, by a bank account and its mandate', async ({ page, signIn, backEnd }) => {
  const orders = backEnd.data.orders.length;
  await signIn();
  await openRoute(page, 'SwitchDetails');
  await openFolio(page, 'Tamarind Flexi Cap');
  await choose(page, 'To Scheme', 'Tamarind Large Cap');
  await page.getByRole('radio', { name: 'Different AMC' }).click();
  await expect(page.getByText('Please select scheme')).toBeVisible();
  await choose(page, 'To AMC', 'Marigold');
  await choose(page, 'Scheme Name', /Large Cap/);
  await choose(page, 'Folios', 'New Folio');
  await choose(page, 'Switch Option', 'Unit');
  await page.getByLabel('Units', { exact: true }).fill('400');
  await choose(page, 'Sell Bank', 'Coral Coast Bank');
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(page.getByText('Please fill all the fields.')).toBeVisible();
  await choose(page, 'Mandate', 'Coral Coast Bank');
  await page.getByRole('button', { name: 'Submit' }).dblclick();
  await expect(page.getByText('Switch added succesfully.')).toBeVisible();
  const { body } = backEnd.requests.findLast(({ path }) => path === 'Api/orders/InsertOrder')!;
  expect(body).toMatchObject({ ProductID: 1241, Unit: '400', AllUnits: 0, BankId: 2011, MandateId: 4, ToGoalAssignID: 2011 });
  expect(backEnd.data.orders).toHaveLength(orders + 1);
});
