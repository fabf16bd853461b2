import type { Page } from '@playwright/test';
import { expect, openApp, stored, test, withBiometrics } from './fixtures.ts';

const PASSWORD = 'Tavrio@123';
const dashboard = (page: Page) => page.getByRole('tab', { name: 'Home' });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('a client signs in once, and after a restart a finger lets him in; the browser keeps no readable secret', async ({
  page,
  backEnd,
  signIn,
}) => {
  const recognise = await withBiometrics(page);
  await signIn('short');
  await expect(dashboard(page)).toBeVisible();
  await expect.poll(async () => (await stored(page)).length).toBeGreaterThan(1000);
  await page.waitForTimeout(1000); // changes are written late
  const kept = await stored(page);
  const { PANNO } = backEnd.data.clients.find(({ ID }) => ID === 202)!;
  for (const secret of [PASSWORD, PANNO, ...backEnd.data.tokens.keys()]) expect(kept).not.toContain(secret);

  backEnd.expire(); // the token is renewed with the credentials that the device keeps
  await page.waitForTimeout(5000);
  await page.reload();
  await expect(dashboard(page)).toBeVisible();

  await recognise(false);
  await page.reload();
  await expect(button(page, 'Log In')).toBeVisible();
  await expect(page.getByLabel('User Id/Email Id')).toHaveValue('short');
  await expect(page.getByLabel('Password', { exact: true })).toHaveValue('');
});

test('without a sensor a restart signs out, and the client signs in again', async ({ page, signIn }) => {
  await signIn();
  await expect(dashboard(page)).toBeVisible();
  await signIn();
  await expect(dashboard(page)).toBeVisible();
});

test('the head of a family chooses whom to sign in as', async ({ page, backEnd, signIn }) => {
  await signIn('meera@example.com');
  await page.getByRole('combobox').click();
  await page.getByText('HW0102_Rohan Kulkarni_******').click();
  await button(page, 'Continue').click();
  await expect(dashboard(page)).toBeVisible();
  expect(backEnd.requests.find(({ path }) => path.endsWith('LogUserLoginDetails'))?.body).toMatchObject({ UserId: 101 });
  expect([...backEnd.data.tokens.values()].at(-1)?.clientId).toBe(102);
});

test('a choice that the back end did not hear of is made again from the sign-in form', async ({ page, backEnd, signIn }) => {
  await signIn('meera@example.com');
  await page.getByRole('combobox').click();
  await page.getByText('HW0102_Rohan Kulkarni_******').click();
  backEnd.next({ path: 'Api/Account/LogUserLoginDetails', status: 500 });
  await button(page, 'Continue').click();
  await expect(page.getByText('Something went wrong please try again after sometime')).toBeVisible();
  await expect(page.getByRole('status')).toHaveCount(0);
  await button(page, 'Continue').click();
  await expect(page.getByText('Session expired. Please login again.', { exact: true })).toBeVisible();
  await expect(button(page, 'Log In')).toBeVisible();
});

test('a site that keeps its data to itself is asked once, and again when the client or the line comes back', async ({
  page,
  context,
  backEnd,
}) => {
  const asked = () => backEnd.requests.filter(({ path }) => path.endsWith('GetSiteLogoTheme')).length;
  const comesToTheFront = () => page.evaluate(() => void document.dispatchEvent(new Event('visibilitychange')));
  backEnd.next({ path: 'Api/Account/GetSiteLogoTheme', status: 401, times: 2 });
  await page.goto('/');
  await page.getByLabel('User Id/Email Id').fill('asha');
  await page.waitForTimeout(1500);
  expect(asked()).toBe(1);
  await comesToTheFront();
  await expect.poll(asked).toBe(2);
  await expect(button(page, 'Sign Up')).toHaveCount(0);

  await context.setOffline(true);
  await context.setOffline(false);
  await expect(button(page, 'Sign Up')).toBeVisible();
  await comesToTheFront();
  await page.waitForTimeout(500);
  expect(asked()).toBe(3);
  await expect(page.getByLabel('User Id/Email Id')).toHaveValue('asha');
});

const refusals: [userId: string, password: string, message: string][] = [
  ['asha', 'wrong', 'Invalid_grant, Invalid UserId or password'],
  ['locked', PASSWORD, 'Your account is locked.'],
  ['inactive', PASSWORD, 'Your account is Inactive. Please contact your support.'],
];
for (const [userId, password, message] of refusals) {
  test(`"${message}", and then the form works`, async ({ page, signIn }) => {
    await signIn(userId, password);
    await expect(page.getByText(message)).toBeVisible();
    if (password !== PASSWORD) await button(page, 'OK').click();
    await page.getByLabel('User Id/Email Id').fill('ra vi@example.com');
    await page.getByLabel('Password', { exact: true }).fill(PASSWORD);
    await page.getByLabel('Password', { exact: true }).press('Enter');
    await expect(dashboard(page)).toBeVisible();
  });
}

test('maintenance or no network in the middle of a sign-in leaves a form that can be used again', async ({
  page,
  context,
  backEnd,
  signIn,
}) => {
  backEnd.next({ path: 'Api/Account/SwitchUserLogin', status: 503 });
  await signIn();
  await expect(page.getByText('We are under maintenance. We will be back soon.')).toBeVisible();
  await expect(page.getByRole('status')).toHaveCount(0);

  await context.setOffline(true);
  await button(page, 'Log In').click();
  await expect(page.getByText('Please check your internet')).toBeVisible();

  await context.setOffline(false);
  await button(page, 'Log In').click();
  await expect(dashboard(page)).toBeVisible();
});

/** Fills in the form of a new client, to whose number a code then goes. */
async function signUp(page: Page) {
  await button(page, 'Sign Up').click();
  const field = (name: string) => page.getByRole('textbox', { name });
  await field('First Name').fill('Nila');
  await field('Last Name').fill('Iyer');
  await field('Enter Email-ID').fill('nila@example.com');
  await field('Enter Mobile Number').fill('9876543210');
  await expect(page.getByText('OTP has been sent successfully to your mobile number')).toBeVisible();
  return field;
}

test('a new client proves his number, and account opening takes over with what he typed', async ({ page, backEnd }) => {
  await page.goto('/');
  const field = await signUp(page);
  await expect(page.getByText(/Resend OTP in 00:5\d/)).toBeVisible();

  const email = field('Enter Email-ID');
  const codes = () => backEnd.requests.filter(({ path }) => path.endsWith('GetOTP')).length;
  await email.press('Home');
  backEnd.next({ path: 'Api/Account/GetOTP', after: 3000 });
  await email.press('a');
  await expect.poll(codes).toBe(2); // he has paused, and types on while the code is on its way
  await email.pressSequentially('sha.'); // each letter makes another valid address
  await expect(field('Enter OTP')).toBeFocused();
  await expect(email).toHaveValue('asha.nila@example.com');
  expect(codes()).toBeLessThan(6);
  await field('Enter OTP').fill('000000');
  await button(page, 'Sign Up').click();
  await expect(page.getByText('The OTP is not right.')).toBeVisible();
  backEnd.next({ path: 'Api/Account/VerifyOTP', status: 400, body: { Message: 'Please wait a minute.' } });
  await button(page, 'Sign Up').click();
  await expect(page.getByText('Please wait a minute.')).toBeVisible();
  await field('Enter OTP').fill('123456');
  await button(page, 'Sign Up').click();
  await expect(page.getByText('OTP verified successfully')).toBeVisible();
  expect(backEnd.requests.find(({ path }) => path.endsWith('GetOTP'))?.query).toEqual({
    PhoneNumber: '9876543210',
    SiteId: '388',
    Email: '',
  });
});

test('a new client who writes his name last goes on with it when the code has been sent', async ({ page }) => {
  await page.goto('/');
  await button(page, 'Sign Up').click();
  const field = (name: string) => page.getByRole('textbox', { name });
  await field('Enter Email-ID').fill('nila@example.com');
  await field('Enter Mobile Number').fill('9876543210');
  await field('First Name').pressSequentially('Ni');
  const sent = page.getByText('OTP has been sent successfully to your mobile number');
  await expect(sent).toBeVisible();
  await expect(sent).toHaveCount(0); // he takes his time
  await page.keyboard.type('la');
  await expect(field('First Name')).toHaveValue('Nila');
});

test('a forgotten password: the next steps come by mail', async ({ page }) => {
  await page.goto('/');
  await button(page, 'Forgot Password?').click();
  const email = page.getByRole('textbox', { name: 'Email ID', exact: true });
  await email.fill('nobody@example.com');
  await button(page, 'Send').click();
  await expect(page.getByText('This email is not registered with us.')).toBeVisible();
  await expect(email).toHaveValue('');
  await email.fill('asha@example.com');
  await button(page, 'Send').click();
  await expect(page.getByText('We have sent you an email with the next steps.')).toBeVisible();
  await expect(button(page, 'Log In')).toBeVisible();
});

test('a new client signs the last one out, whose session still waited for his finger', async ({ page, signIn }) => {
  const recognise = await withBiometrics(page);
  await signIn();
  await expect(dashboard(page)).toBeVisible();
  await recognise(false);
  await page.reload();
  const field = await signUp(page);
  await field('Enter OTP').fill('123456');
  await button(page, 'Sign Up').click();
  await expect(field('Enter PAN')).toBeVisible();

  await recognise(true);
  await page.reload();
  await expect(button(page, 'Log In')).toBeVisible();
  await page.waitForTimeout(1000);
  await expect(dashboard(page)).toHaveCount(0);
});

test('a client who logs out stays out, even when the app is closed at once', async ({ page, backEnd, signIn }) => {
  await withBiometrics(page);
  await signIn();
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.waitForTimeout(1000); // the session is kept
  backEnd.next({ path: 'Api/Account/Logout', after: 3000 });
  await page.getByText('Logout', { exact: true }).click();
  await page.getByRole('dialog').getByText('Logout', { exact: true }).click();
  await expect.poll(() => backEnd.requests.some(({ path }) => path === 'Api/Account/Logout')).toBe(true);
  await openApp(page);
  await expect(button(page, 'Log In')).toBeVisible();
  await page.waitForTimeout(1000);
  await expect(dashboard(page)).toHaveCount(0);
});

test('two clients in two tabs: after a restart neither finds the figures of the other', async ({ page, context, signIn }) => {
  await withBiometrics(page);
  await signIn();
  await expect(page.getByText('Welcome, Asha Rao')).toBeVisible();

  const other = await context.newPage();
  await other.goto('/');
  await other.getByLabel('User Id/Email Id').fill('ravi@example.com');
  await other.getByLabel('Password', { exact: true }).fill(PASSWORD);
  await button(other, 'Log In').click();
  await expect(other.getByText('Welcome, Ravi Menon')).toBeVisible();
  await other.waitForTimeout(1000);

  await page.bringToFront(); // the browser asks for a finger only there
  await page.reload();
  await expect(page.getByText(/^Welcome, /)).toHaveText('Welcome, Asha Rao');
  await other.reload();
  await expect(button(other, 'Log In')).toBeVisible();
});
