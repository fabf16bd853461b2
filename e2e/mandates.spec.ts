import type { Page } from '@playwright/test';
import { expect, openAsFamily, test } from './fixtures.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name }).last();
const LIST = 'Api/bank/MandateList';

/** The form for a mandate of Meera's, opened from the list that has four. */
async function openForm(page: Page, signIn: (userId: string) => Promise<void>) {
  await openAsFamily(page, signIn);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await button(page, 'Mandate').click();
  await expect(page.getByText('UMRN No.')).toHaveCount(4);
  await button(page, 'Add Mandate').click();
  await page.getByRole('combobox', { name: /UCC/ }).click();
  await page.getByRole('option', { name: 'HW0101B' }).click();
  await expect(page.getByRole('combobox', { name: 'Bank, Coral Coast Bank' })).toBeVisible();
}

test('who registers a mandate on a slow line learns how it ended before he can leave, and finds it in the list', async ({ page, backEnd, signIn }) => {
  await openForm(page, signIn);
  backEnd.next({ path: 'Api/BSE/CreateMandate', after: 2000 });
  await button(page, 'Place Order').click();
  await expect(page.getByRole('status')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Successfully Submitted to the BSE Exchange!')).toBeVisible();
  await button(page, 'OK').click();
  await expect(page.getByText('UMRN No.')).toHaveCount(5);
});

test('who is sent to his mandates by a doubt never finds those of before in their place', async ({ page, backEnd, signIn }) => {
  await openForm(page, signIn);
  backEnd.next({ path: 'Api/BSE/CreateMandate', isLost: true });
  backEnd.next({ path: LIST, status: 500 }); // the line is still bad
  await button(page, 'Place Order').click();
  await expect(page.getByText('your mandate may have been registered')).toBeVisible();
  await button(page, 'Okay').click();
  await button(page, 'Back').click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await expect(page.getByText('UMRN No.')).toHaveCount(0);
  await button(page, 'Try again').click();
  await expect(page.getByText('UMRN No.')).toHaveCount(5);
});
