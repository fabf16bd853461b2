import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

async function open(page: Page, calculator: string) {
  await page.getByRole('tab', { name: 'Calculator' }).click();
  await page.getByRole('button', { name: calculator }).click();
}

const amountOf = (page: Page, title: string) => page.getByText(title, { exact: true }).first().locator('xpath=following-sibling::*');

test('works out a SIP, typed or set with the slider by key, mouse and finger', async ({ page, signIn }) => {
  await signIn();
  await open(page, 'Mutual Fund Calculator');
  const box = page.getByRole('textbox', { name: 'Monthly Investment' });
  const slider = page.getByRole('slider', { name: 'Monthly Investment' });
  const invested = amountOf(page, 'Invested Amount');
  await expect(invested).toHaveText('₹18,000');

  await box.fill('2000000');
  await expect(box).toHaveValue('10,00,000');
  await box.fill('5000');
  await expect(slider).toHaveAttribute('aria-valuenow', '5000');
  await slider.press('ArrowRight');
  await expect(box).toHaveValue('6,000');
  await expect(invested).toHaveText('₹1,08,000');

  const rate = page.getByRole('textbox', { name: 'Expected Return Rate (Per Annum)' });
  await rate.fill('7.12');
  await rate.press('End');
  await rate.press('5');
  await expect(rate).toHaveValue('7.12');

  const years = page.getByRole('textbox', { name: 'Time Period' });
  const track = (await page.getByRole('slider', { name: 'Time Period' }).boundingBox())!;
  const at = (share: number) => ({ x: track.x + track.width * share, y: track.y + track.height / 2 });
  const middle = at(0.5);
  await page.mouse.move(at(0.2).x, middle.y);
  await page.mouse.down();
  await page.mouse.move(at(0.35).x, middle.y);
  await page.mouse.move(middle.x, middle.y + 60);
  await page.mouse.up();
  await expect(years).toHaveValue(/^2[56]$/);

  // A finger that goes up scrolls the page, one that goes sideways moves the thumb.
  const finger = await page.context().newCDPSession(page);
  const swipe = async (from: { x: number; y: number }, to: { x: number; y: number }) => {
    const touch = (type: string, ...touchPoints: { x: number; y: number }[]) =>
      finger.send('Input.dispatchTouchEvent', { type: type as 'touchMove', touchPoints });
    await touch('touchStart', from);
    for (const part of [0.25, 0.5, 0.75, 1]) {
      await touch('touchMove', { x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part });
    }
    await touch('touchEnd');
  };
  await swipe(middle, at(0));
  await expect(years).toHaveValue('1');
  const before = (await slider.boundingBox())!.y;
  await swipe(at(0.8), { x: at(0.8).x, y: middle.y - 200 });
  await expect.poll(async () => (await slider.boundingBox())!.y).toBeLessThan(before);
  await expect(years).toHaveValue('1');

  const chart = page.getByRole('slider', { name: 'Mutual Fund Calculator' });
  await chart.tap({ position: { x: 5, y: 50 } });
  await expect(chart).toContainText('1 YearEstimated Return: ');
  await expect(chart).toContainText('Invested Amount: ₹72,000');

  await page.getByRole('tab', { name: 'Lumpsum' }).click();
  await expect(invested).toHaveText('₹1,000');
});

test('compares deposits, and goes back to the first values', async ({ page, signIn }) => {
  await signIn();
  await open(page, 'Fixed Deposit Calculators');
  const maturity = amountOf(page, 'Maturity Amount');
  await expect(maturity).toHaveText('₹5,35,500');

  const pick = async (field: RegExp, option: string) => {
    await page.getByRole('combobox', { name: field }).click();
    await page.getByRole('option', { name: option, exact: true }).click();
  };
  await pick(/^Type/, 'Reinvestment (Cumulative)');
  await pick(/^Compounding/, 'Monthly');
  await expect(maturity).toHaveText('₹7,12,345');
  await page.getByRole('textbox', { name: 'Total Investment' }).fill('');
  await expect(maturity).toHaveText('0');

  await page.getByRole('button', { name: 'RESET' }).click();
  await expect(maturity).toHaveText('₹5,35,500');
  await expect(page.getByRole('combobox')).toHaveText('Yearly Payout');
});
