import type { Page } from '@playwright/test';
import { expect, stored, test, withBiometrics } from './fixtures.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: typeof name === 'string' });
const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const total = (page: Page) => button(page, /^₹[\d,]+$/);

async function enterFamily(page: Page, signIn: (userId: string) => Promise<void>) {
  await signIn('meera@example.com');
  await page.getByRole('combobox').click();
  await page.getByText('HW0101_Meera Kulkarni').click();
  await button(page, 'Continue').click();
  await expect(total(page)).toBeVisible();
}

async function logOut(page: Page) {
  await tab(page, 'Profile').click();
  await button(page, 'Logout').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Logout' }).click();
}

/** Chooses one member and nobody else. */
async function showOnly(page: Page, name: string) {
  await tab(page, 'Profile').click();
  const cards = page.getByRole('checkbox');
  const card = page.getByRole('checkbox', { name });
  if (!(await card.isChecked())) await card.click();
  for (const other of await cards.all()) {
    const label = await other.getAttribute('aria-label');
    if (label !== name && label !== 'Family' && (await other.isChecked())) await other.click();
  }
  await button(page, 'APPLY').click();
  await expect(button(page, 'APPLY')).toHaveCount(0);
}

test('a sign-out leaves nothing, and answers that come late reach nobody', async ({ page, backEnd, signIn }) => {
  await withBiometrics(page);
  await signIn();
  const figure = await total(page).innerText();
  await logOut(page);
  await enterFamily(page, signIn);

  for (const path of ['Api/Dashboard', 'Api/Client', 'Api/OfflineAssets']) backEnd.next({ path, after: 2000, times: 9 });
  await showOnly(page, 'Rohan Kulkarni');
  await logOut(page);
  await expect(button(page, 'Log In')).toBeVisible();
  backEnd.reset();
  await page.waitForTimeout(2500); // the answers are there, and changes are written late
  const kept = await stored(page);
  const { CLIENTNAME, PANNO, MOBILE } = backEnd.data.clients[0];
  for (const trace of [CLIENTNAME, PANNO, MOBILE, 'Rohan', 'asha@example.com']) expect(kept).not.toContain(trace);

  await page.reload();
  await expect(button(page, 'Log In')).toBeVisible();
  await page.waitForTimeout(500);
  await expect(button(page, 'Log In')).toBeVisible(); // no finger opens a session that has ended

  await signIn();
  await expect(total(page)).toHaveText(figure);
  await expect(page.getByText('Kulkarni')).toHaveCount(0);
});

const endings: [name: string, fault?: { status?: number; after?: number }][] = [
  ['under maintenance', { status: 503 }],
  ['with an error', { status: 500 }],
  ['never', { after: 60_000 }],
  ['that the token has expired'],
];
for (const [name, fault] of endings) {
  test(`the back end answers a sign-out ${name}: the client is out`, async ({ page, backEnd, signIn }) => {
    await signIn();
    await expect(total(page)).toBeVisible();
    if (fault) backEnd.next({ path: 'Api/Account/Logout', ...fault });
    else backEnd.expire();
    await logOut(page);
    await expect(button(page, 'Log In')).toBeVisible({ timeout: 10_000 });
  });
}

test('a client without a network can sign out', async ({ page, context, signIn }) => {
  await signIn();
  await expect(total(page)).toBeVisible();
  await tab(page, 'Profile').click();
  await expect(button(page, 'Logout')).toBeVisible();
  await context.setOffline(true);
  await logOut(page);
  await expect(button(page, 'Log In')).toBeVisible();
});

test('each member has his own figures, from the first moment on', async ({ page, backEnd, signIn }) => {
  const rupees = async () => Number((await total(page).innerText()).replace(/\D/g, ''));
  await enterFamily(page, signIn);
  const whole = await rupees();

  let sum = 0;
  let before = whole;
  for (const name of ['Meera Kulkarni', 'Rohan Kulkarni', 'Anaya Kulkarni']) {
    backEnd.next({ path: 'Api/Dashboard/ClientPortfolioSummaryNew', after: 700 });
    await showOnly(page, name);
    await tab(page, 'Home').click();
    await expect(page.getByText(`Welcome, ${name}`)).toBeVisible();
    await expect(page.getByText(before.toLocaleString('en-IN'))).toHaveCount(0);
    await expect.poll(rupees).toBeGreaterThan(0);
    before = await rupees();
    sum += before;
  }
  expect(Math.abs(whole - sum)).toBeLessThan(3); // each is cut to whole rupees
});

test('the language, the look and the way of writing amounts hold from the first frame after a restart', async ({ page, signIn }) => {
  await withBiometrics(page);
  await signIn();
  await expect(total(page)).toBeVisible();
  await tab(page, 'Profile').click();
  await page.getByRole('switch', { name: 'Amount in Lakhs and Crores' }).click();
  await page.getByRole('switch', { name: 'Dark Theme' }).click();
  await button(page, 'Language (English)').click();
  await page.getByRole('radio', { name: 'Hindi' }).click();
  await expect(page.getByRole('heading', { name: 'भाषा' })).toBeVisible();
  await page.waitForTimeout(1000); // changes are written late

  await page.addInitScript(() => {
    const frames: { text: string; light: boolean }[] = Object.assign(window, { frames: [] }).frames as never;
    const look = () => {
      let part = document.elementFromPoint(5, 400);
      while (part && getComputedStyle(part).backgroundColor === 'rgba(0, 0, 0, 0)') part = part.parentElement;
      const [red = 255] = part ? getComputedStyle(part).backgroundColor.match(/\d+/g)!.map(Number) : [0];
      frames.push({ text: document.getElementById('root')?.innerText ?? '', light: red > 60 });
      requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
  });
  await page.bringToFront(); // the browser asks for a finger only there
  await page.reload();
  await expect(button(page, /^₹7\.\d\d /)).toBeVisible();
  await expect(tab(page, 'होम')).toBeVisible();
  const frames = await page.evaluate(() => (window as never as { frames: { text: string; light: boolean }[] }).frames);
  expect(frames.filter(({ text, light }) => light || /Log In|Home/.test(text))).toEqual([]);
});

test('an expired password is changed first; after each change the session renews itself with the new one', async ({
  page,
  context,
  backEnd,
  signIn,
}) => {
  const change = async (old: string, chosen: string) => {
    await page.getByLabel('Old Password').fill(old);
    await page.getByLabel('New Password').fill(chosen);
    await page.getByLabel('Confirm Password').fill(chosen);
    await button(page, 'Submit').click();
  };
  await signIn('expired');
  await expect(page.getByRole('heading', { name: 'Change / Reset Password' })).toBeVisible();
  await expect(tab(page, 'Home')).toHaveCount(0);
  await change('Wrong@123', 'Second@123');
  await expect(page.getByText('The old password is not right.')).toBeVisible();
  // A refusal leaves no doubt: nobody tries to sign in with the new one, which might lock the account.
  expect(backEnd.requests.filter(({ path }) => path === 'Api/Account/Login')).toHaveLength(1);
  backEnd.next({ path: 'Api/Account/ChangePassword', isLost: true });
  await change('Tavrio@123', 'Second@123');
  await expect(page.getByText('Password changed succesfully')).toBeVisible(); // the back end has it, though its answer got lost
  await expect(button(page, 'Log In')).toBeVisible();

  await signIn('expired', 'Second@123');
  await tab(page, 'Profile').click();
  await button(page, 'Change / Reset Password').click();
  backEnd.next({ path: 'Api/Account/ChangePassword', after: 800, isLost: true });
  backEnd.next({ path: 'Api/Account/Login', status: 500 }); // nor can anybody tell whether it holds
  await change('Second@123', 'Third@1234');
  await page.goBack(); // he has to wait for the end
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await context.setOffline(true);
  await button(page, 'Submit').click();
  await expect(page.getByText('Please check your internet')).toBeVisible();
  await context.setOffline(false);
  await button(page, 'Submit').click();
  await expect(page.getByText('Password changed succesfully')).toBeVisible();
  await expect(button(page, 'Logout')).toBeVisible();

  backEnd.expire();
  backEnd.requests.length = 0;
  await tab(page, 'Home').click();
  await button(page, 'View Analysis').click();
  await expect
    .poll(() => backEnd.requests.find(({ path }) => path.endsWith('Account/Login'))?.body)
    .toMatchObject({ password: 'Third@1234' });
  await expect(page.getByText('Session expired')).toHaveCount(0);
  await expect(page.getByRole('heading', { name: 'Performance summary' })).toBeVisible();
});

test('a new picture shows at once, and the back end has it; one that it refuses comes with the reason', async ({
  page,
  backEnd,
  signIn,
}) => {
  await signIn();
  await expect(total(page)).toBeVisible();
  await tab(page, 'Profile').click();
  const choose = async () => {
    const chooser = page.waitForEvent('filechooser');
    await button(page, 'Profile').last().click();
    await (await chooser).setFiles('src/Assets/icon.png');
  };
  backEnd.next({ path: 'Api/Client/201/SaveProfileImage', status: 400, body: { Message: 'Nobody can be seen on it.' } });
  await choose();
  await expect(page.getByText('Nobody can be seen on it.')).toBeVisible();
  await choose();
  await expect(page.getByText('Your profile picture successfully updated')).toBeVisible();
  await expect(button(page, 'Profile').last().locator('img')).toHaveAttribute('src', /^data:image/);
  expect(backEnd.data.pictures.get(201)).toBeTruthy();
});
