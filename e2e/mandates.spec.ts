import type { Page } from '@playwright/test';
import { expect, openAsFamily, test } from './fixtures.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name }).last();
const choose = async (page: Page, field: string | RegExp, row: string) => {
  await page.getByRole('combobox', { name: field }).click();
  await page.getByRole('option', { name: row }).click();
};

/** The form for a mandate of Meera's, opened from the list that has four. */
async function openForm(page: Page, signIn: (userId: string) => Promise<void>) {
  await openAsFamily(page, signIn);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await button(page, 'Mandate').click();
  await expect(page.getByText('UMRN No.')).toHaveCount(4);
  await button(page, 'Add Mandate').click();
}

async function chooseAccount(page: Page, name: string) {
  await choose(page, /UCC/, name);
  await expect(page.getByRole('combobox', { name: 'Bank, Coral Coast Bank' })).toBeVisible();
}

test('who registers a mandate learns how it ended before he can leave, and finds it in the list', async ({ page, backEnd, signIn }) => {
  await openForm(page, signIn);
  await button(page, 'Place Order').click();
  await expect(page.getByText('Select UCC Number').last()).toBeVisible();
  await chooseAccount(page, 'HW0101N');
  await choose(page, /Channel/, 'Debit Card');
  // Another bank offers its own channels.
  backEnd.next({ path: 'Api/NSE/GetEmandateChannelTypeNSE', body: { Data: [{ Name: 'Aadhaar', Value: 'AADHAAR' }] } });
  await choose(page, 'Bank, Coral Coast Bank', 'Lakeside Bank');
  await expect(page.getByRole('combobox', { name: 'Channel Type, Select channel type' })).toBeVisible();
  await choose(page, /Channel/, 'Aadhaar');
  await page.getByLabel('Amount').last().fill('0');
  await button(page, 'Place Order').click();
  await expect(page.getByText('Enter valid amount')).toBeVisible();
  await page.getByLabel('Amount').last().fill('75000');
  backEnd.next({ path: 'Api/BSE/NseMandate', after: 2000 });
  await button(page, 'Place Order').dblclick();
  await expect(page.getByRole('status')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Successfully Submitted to the NSE Exchange!')).toBeVisible();
  await button(page, 'OK').click();
  await expect(page.getByText('UMRN No.')).toHaveCount(5);
  await expect(page.getByText('₹75,000')).toBeVisible();
  expect(backEnd.data.mandates.filter(({ MandateAmount }) => MandateAmount === 75000)).toHaveLength(1);
});

test('who is sent to his mandates by a doubt never finds those of before in their place', async ({ page, backEnd, signIn }) => {
  await openForm(page, signIn);
  await chooseAccount(page, 'HW0101B');
  backEnd.next({ path: 'Api/BSE/CreateMandate', isLost: true });
  backEnd.next({ path: 'Api/bank/MandateList', status: 500 }); // the line is still bad
  await button(page, 'Place Order').click();
  await expect(page.getByText('your mandate may have been registered')).toBeVisible();
  await button(page, 'Okay').click();
  await button(page, 'Back').click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await expect(page.getByText('UMRN No.')).toHaveCount(0);
  await button(page, 'Try again').click();
  await expect(page.getByText('UMRN No.')).toHaveCount(5);
});
