import type { Page } from '@playwright/test';
import { expect, openAsFamily, test } from './fixtures.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function choose(page: Page, member: string) {
  await page.getByRole('combobox', { name: /^Select member/ }).click();
  await page.getByRole('option', { name: member }).click();
}

test('an account page never shows one member under the name of another', async ({ page, signIn, backEnd }) => {
  await openAsFamily(page, signIn);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await button(page, 'Investment Account').click();
  await expect(page.getByText('HW0101', { exact: true })).toBeVisible();
  await expect(page.getByText('HW0101B')).toBeVisible();

  backEnd.next({ path: 'Api/Client/GetClient', status: 500, times: 2 });
  await choose(page, 'Rohan Kulkarni');
  await expect(button(page, 'Try again')).toBeVisible();
  await expect(page.getByText(/HW0101/)).toHaveCount(0);
});

test('looking at the own address offline takes nothing from the client', async ({ page, context, signIn }) => {
  await signIn();
  await page.getByRole('tab', { name: 'Profile' }).click();
  await button(page, 'Contact Information').click();
  await expect(page.getByText('7 Lake View')).toBeVisible();
  await button(page, 'Back').last().click();
  await context.setOffline(true);
  await button(page, 'Contact Information').click();
  await expect(page.getByText('Please check your internet')).toBeVisible();
  await context.setOffline(false);
  await button(page, 'Back').last().click();
  await button(page, 'RM Details').click();
  await expect(page.getByText('Nikhil Deshpande')).toBeVisible();
});

test('the policies of all members, each under its holder and its kind', async ({ page, signIn, backEnd }) => {
  await openAsFamily(page, signIn);
  await button(page, 'View more').click();
  await page.getByRole('button', { name: /^Insurance/ }).click();
  await expect(page.getByRole('heading', { name: /Kulkarni/ })).toHaveText(['Meera Kulkarni', 'Rohan Kulkarni']);
  await expect(page.getByText('₹1,50,00,000')).toBeVisible();

  backEnd.next({ path: 'Api/OfflineAssets/GetInsurance', status: 500 });
  await page.getByRole('tab', { name: 'Motor' }).click();
  await expect(button(page, 'Try again')).toBeVisible();
  await expect(page.getByText('Harbourlight Life')).toHaveCount(0);
  await page.getByRole('tab', { name: 'Mediclaim' }).click();
  await page.getByText('Carewell General').click();
  await expect(page.getByText('Insured family members')).toBeVisible();
  await expect(page.getByText('3', { exact: true })).toBeVisible();
});
