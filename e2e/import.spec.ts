/*
 * Follows the import of mutual fund holdings from the code that the client types to the news that
 * they have come, and the banners that lead there or elsewhere. The import goes on in the back
 * end, so the answer to the code may be lost while the import succeeds; the page then has to learn
 * of it by asking for the status. The tests bring this about with backEnd.next before they press
 * "Verify Now". Banners are moved with raw touch events, as a swipe, a tap and a scroll begin in
 * the same way.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures.ts';

const CODE = '123456';
/**
 * A string matches any part of the name here, whatever its case.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
/**
 * Gives back the promise of the check, which has to be awaited.
 */
const toast = (page: Page, text: string) => expect(page.getByRole('alert').getByText(text)).toBeVisible();

async function askForCode(page: Page) {
  await expect(button(page, /^₹[\d,]+$/)).toBeVisible(); // just before, the loader may come between
  await button(page, /^Import MF Holding/).click();
  await expect(page.getByText('OTP Verification')).toBeVisible();
  await toast(page, 'OTP sent successfully');
}

test('a statement comes for the code that the client types', async ({ page, signIn, backEnd }) => {
  await signIn();
  await askForCode(page);
  await expect(page.getByText('9820055201')).toBeVisible();
  const code = page.getByLabel('Please enter OTP');
  await expect(code).toBeFocused(); // nobody has to press a cell

  // Five digits are one too few, and the page says so.
  await page.keyboard.type('12345');
  await button(page, 'Verify Now').click();
  await toast(page, 'Please enter OTP');

  // The press on the button took the focus away. One more digit makes 123457, which is complete
  // but wrong.
  await code.focus();
  await page.keyboard.type('7');
  await button(page, 'Verify Now').click();
  await toast(page, 'The OTP is not right.');
  await expect(code).toHaveValue('123457'); // to be corrected, not typed again

  await code.fill(CODE);
  // It was fetched, though the answer got lost: the import is running.
  backEnd.next({ path: 'Api/MFCentral/GetCAS', after: 500, isLost: true });
  // One question about the status is answered with "running", as in the next test; later ones get
  // what the back end itself has to say.
  backEnd.next({ path: 'Api/MFCentral/GetOfflineMFCentralImportStatus', body: { Status: 1 } });
  await button(page, 'Verify Now').click();
  await expect(page.getByText('Retrieving Your Mutual Fund Holdings')).toBeVisible();
  await expect(page.getByText('Successfully Fetched!')).toBeVisible();
  await button(page, 'Close').click();
  await expect(button(page, 'View Analysis')).toBeVisible();
});

test('nothing is imported while an import is running', async ({ page, signIn, backEnd }) => {
  await signIn();
  // The press finds an import under way, so a sheet tells of it where the code would be asked for
  // otherwise.
  backEnd.next({ path: 'Api/MFCentral/GetOfflineMFCentralImportStatus', body: { Status: 1 } });
  await button(page, /^Import MF Holding/).click();
  const sheet = page.getByRole('dialog');
  await expect(sheet.getByText('Your data is being processed. We’ll notify you once it’s done')).toBeVisible();
  await button(page, 'Okay').click();
  await expect(sheet).toHaveCount(0);
});

test('a new code after a minute brings a reference of its own; what was imported with it is known though the answer got lost', async ({
  page,
  signIn,
  backEnd,
}) => {
  // Before the app loads, so that its countdown runs on this clock and the minute need not be
  // waited for.
  await page.clock.install();
  await signIn();
  await askForCode(page);
  await expect(button(page, 'Resend OTP')).toHaveCount(0);
  await page.clock.fastForward(61_000);
  await button(page, 'Resend OTP').click();
  // The countdown has begun again: 01:00 or, some seconds later, 00:50 to 00:59.
  await expect(page.getByText(/00:5\d|01:00/)).toBeVisible();

  await page.getByLabel('Please enter OTP').fill(CODE);
  // Three seconds leave time to go away before the answer is lost, so the news must reach the
  // client on another page.
  backEnd.next({ path: 'Api/MFCentral/GetCAS', after: 3000, isLost: true });
  await button(page, 'Verify Now').click();
  await expect(page.getByText('Retrieving Your Mutual Fund Holdings')).toBeVisible();
  await page.goBack(); // he doesn't wait for it
  await toast(page, 'Your mutual fund holdings have been fetched!');
});

test('banners: a swipe turns them, a tap opens them, and a drag down scrolls the page', async ({ page, signIn }) => {
  await signIn();
  const first = button(page, 'Banner 1 of 3');
  await first.waitFor();
  await expect(page.locator('button button')).toHaveCount(0); // React complains of such a page
  // The place before any drag, which the scroll is measured against further down.
  const { x, y, width, height } = (await first.boundingBox())!;
  const browser = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints });
  // From the middle of the banner in ten moves. The tenth share adds up to a little less than 1
  // and so is still within the loop.
  const drag = async (dx: number, dy: number) => {
    const at = (share: number) => ({ x: x + width / 2 + dx * share, y: y + height / 2 + dy * share });
    await touch('touchStart', at(0));
    for (let share = 0.1; share <= 1; share += 0.1) await touch('touchMove', at(share));
    await touch('touchEnd');
  };

  await drag(-150, 0);
  await button(page, 'Play video').first().click();
  // Time that moves on proves that the film plays, which the button alone would not.
  await expect.poll(() => page.locator('video').evaluate((video: HTMLVideoElement) => video.currentTime)).toBeGreaterThan(0);
  await drag(-150, 0);
  // A film that has been swiped out of view must not go on playing.
  await expect.poll(() => page.locator('video').evaluate((video: HTMLVideoElement) => video.paused)).toBe(true);
  const third = button(page, 'Banner 3 of 3');
  await drag(0, -60);
  // The page follows the finger up by some of its 60 pixels; a third of them is enough.
  await expect.poll(async () => (await third.boundingBox())!.y).toBeLessThan(y - 20);
  await third.click();
  await expect(page.getByText('OTP Verification')).toBeVisible();
});

test('a pop-up greets the client, and closes before it leads anywhere', async ({ page, signIn }) => {
  await signIn('ravi@example.com');
  const popup = page.getByRole('dialog', { name: 'Banner' });
  await popup.getByRole('button', { name: 'Banner 1 of 1' }).click();
  await expect(popup).toHaveCount(0);
  await expect(page.getByRole('tab', { name: 'Discover' })).toHaveAttribute('aria-selected', 'true');
});
