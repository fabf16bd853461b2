import type { Page } from '@playwright/test';
import type { BackEnd } from '../backend/server.ts';
import { expect, pressBack, test, withBiometrics } from './fixtures.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string | RegExp) => page.getByRole('textbox', { name });

async function choose(page: Page, list: string | RegExp, row: string) {
  await page.getByRole('combobox', { name: list }).click();
  await page.getByRole('option', { name: row, exact: true }).click();
}

/** Signs up as Nila Iyer, until her PAN is asked for. */
async function signUp(page: Page) {
  await page.goto('/');
  await button(page, 'Sign Up').click();
  await field(page, 'First Name').fill('Nila');
  await field(page, 'Last Name').fill('Iyer');
  await field(page, 'Enter Email-ID').fill('nila@example.com');
  await field(page, 'Enter Mobile Number').fill('9876543210');
  await expect(page.getByText('OTP has been sent successfully to your mobile number')).toBeVisible();
  await field(page, 'Enter OTP').fill('123456');
  await button(page, 'Sign Up').click();
}

/** Draws on the last step's pad and goes on. */
async function sign(page: Page) {
  const pad = (await page.getByRole('img', { name: 'Your Signature' }).boundingBox())!;
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x = 0, y = 0) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: type === 'touchEnd' ? [] : [{ x: pad.x + x, y: pad.y + y }] });
  await touch('touchStart', 20, 20);
  for (let way = 30; way < 160; way += 10) await touch('touchMove', way, way);
  await touch('touchEnd');
  await button(page, 'Save & Continue').click();
}

test('a new client signs up, opens her account, buys, pays, saves monthly, and finds it all when she signs in again', async ({
  page,
  backEnd,
}) => {
  test.setTimeout(120_000);
  backEnd.data.sites[0].ExchangeId = 2; // NSE has its orders paid in the app
  await signUp(page);
  await field(page, 'Date of Birth').focus();
  await field(page, 'Enter PAN').fill('ABCPI1234N');
  await expect(page.getByText('This field is mandatory')).toBeVisible();
  await field(page, 'Date of Birth').pressSequentially('03111990');
  await button(page, 'Continue').click(); // the line goes, and the button moves up
  await button(page, 'Enable Transaction').click();

  await expect(field(page, 'Enter PAN')).toHaveValue('ABCPI1234N');
  await page.getByText('Click to Proceed without').click();

  await expect(field(page, 'Client Name')).toHaveValue('Nila Iyer');
  await choose(page, /^Gender/, 'Female');
  await field(page, 'Address').fill('14 Marine Lines');
  await field(page, 'PIN Code').fill('400020');
  await expect(field(page, 'City')).toHaveValue('Mumbai');
  await button(page, 'Continue').click();

  await field(page, 'Account Number').fill('1234 5678 9012');
  await choose(page, /^Bank Account Type/, 'Savings Account');
  await button(page, 'Continue').click();
  await expect(page.getByText('Enter IFSC')).toBeVisible();
  await field(page, 'IFSC').fill('CORL0000101');
  await expect(field(page, 'Bank Name')).toHaveValue('Coral Coast Bank');
  await button(page, 'Continue').click();

  await field(page, 'Place Of Birth').fill('Chennai');
  await choose(page, /^Source Of Wealth/, 'Salary');
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(field(page, 'Account Number')).toHaveValue('123456789012'); // as she left it
  await button(page, 'Continue').click();
  await field(page, 'Place Of Birth').fill('Chennai');
  await choose(page, /^Source Of Wealth/, 'Salary');
  await button(page, 'Continue').click();

  await choose(page, /^Do you want to add nominee/, 'Yes');
  await field(page, 'Nominee 1 Name').fill('Anand Iyer');
  await choose(page, 'Nominee 1 Relation', 'Brother');
  await choose(page, 'Nominee 1 ID Type', 'Adhaar');
  await field(page, 'Nominee 1 ID Number').fill('123412349876');
  await field(page, 'Nominee 1 Email').fill('anand@example.com');
  await field(page, 'Nominee 1 Mobile Number').fill('9876501234');
  await field(page, 'Nominee 1 Address Line1').fill('14 Marine Lines');
  await field(page, 'Nominee 1 PIN Code').fill('400020');
  await field(page, 'Allocation (%)').fill('100');
  await button(page, 'Continue').click();

  await sign(page);
  await expect(page.getByText('successfully submitted to the NSE NMF Exchange')).toBeVisible();

  expect(registrations(backEnd)).toMatchObject([
    {
      BankDetails: [{ AccNo: '123456789012', BankId: 1, NEFT_IFSCCode: 'CORL0000101' }],
      ClientMasterDto: { PANNO: 'ABCPI1234N', BIRTHDATE: '1990/11/03 00:00:00', CLIENTNAME: 'Nila Iyer', PlaceOfBirth: 'Chennai' },
      DocumentDto: { Sign1Id: 1 },
      ClientNomineeMappings: [{ NomineeName: 'Anand Iyer', Percentage: '100', NomineeIdNo: '9876' }],
      NOMINEE_Opt: 'Y',
    },
  ]);
  expect(backEnd.data.documents).toMatchObject([{ DocumentName: 'Signature' }]);

  await button(page, 'Go to Home').click();
  await expect(page.getByText('Welcome, Nila Iyer')).toBeVisible();
  await expect(button(page, 'Enable Transaction')).toHaveCount(0);

  await page.getByRole('tab', { name: 'Discover' }).click();
  const invest = page.getByRole('button', { name: /^Invest/ }).first();
  await invest.click();
  await expect(page.getByText('123456789012')).toBeVisible(); // the bank that she gave
  await button(page, 'Place Order').click();
  await page.frameLocator('iframe').getByText('Pay', { exact: true }).click();
  await button(page, 'Okay').last().click();
  await expect(page.getByText(/^Payment Status\s*Successful$/)).toBeVisible();
  await button(page, 'Back').last().click();

  await invest.click();
  await page.getByRole('radio', { name: 'SIP' }).click();
  await button(page, 'Add Mandate').click();
  await expect(page.getByRole('combobox', { name: 'Bank, Coral Coast Bank' })).toBeVisible();
  await choose(page, /Channel/, 'Debit Card');
  await page.getByLabel('Amount').last().fill('75000');
  await button(page, 'Place Order').last().click();
  await button(page, 'OK').click();
  await choose(page, 'SIP Day', '10');
  await page.getByRole('combobox', { name: /^Mandate/ }).click();
  await page.getByRole('option').first().click();
  await button(page, 'Place Order').click();
  await expect(page.getByText(/Order Successfully placed/)).toBeVisible();
  await button(page, 'Okay').last().click();

  await page.getByRole('tab', { name: 'Profile' }).click();
  await button(page, 'Logout').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Logout' }).click();
  await page.getByLabel('User Id/Email Id').fill('nila@example.com');
  await page.getByLabel('Password', { exact: true }).fill('Tavrio@123');
  await button(page, 'Log In').click();
  await expect(page.getByText('Welcome, Nila Iyer')).toBeVisible();
  await button(page, 'MF').click();
  await page.getByRole('tab', { name: 'Orders', exact: true }).click();
  await expect(page.getByRole('button', { name: /Peepal Small Cap Fund/ })).toHaveCount(2);
});

/** Asha has no account, but all that its opening asks for is known. Opens the last step. */
async function openSignature(page: Page, { data }: BackEnd, signIn: (userId: string) => Promise<void>) {
  data.tradingAccounts.length = 0;
  data.openings.set(201, {
    ClientMasterDto: { GENDER: 'F', PlaceOfBirth: 'Pune', SourceOfWealthId: 1 },
    ClientContactDetails: [{ Address: '14 Marine Lines', City: 'Mumbai', StateId: 1, Pincode: '400020' }],
    BankDetails: [{ AccNo: '123456789012', BankId: 1, AccountTypeId: 1, NEFT_IFSCCode: 'CORL0000101' }],
  });
  await signIn('asha');
  await button(page, 'Enable Transaction').click();
  await page.getByText('Click to Proceed without').click();
  await goOn(page, 'Basic Info', 'Link your Bank Account', 'FATCA Details', 'Nominee Info');
}

/** Leaves each of these steps as it is. */
async function goOn(page: Page, ...steps: string[]) {
  for (const step of steps) {
    await expect(page.getByRole('heading', { name: step })).toBeVisible();
    await button(page, 'Continue').click();
  }
  await expect(page.getByRole('heading', { name: 'Your Signature' })).toBeVisible();
}

const registrations = ({ requests }: BackEnd) => requests.filter(({ path }) => path.endsWith('OnlyMF')).map(({ body }) => body);

test('who goes back while her signature is uploaded corrects her bank account, and stays as soon as the exchange is asked', async ({
  page,
  backEnd,
  signIn,
}) => {
  await openSignature(page, backEnd, signIn);
  backEnd.next({ path: 'Api/Document/InsertDocument', after: 8000 });
  await sign(page);
  await expect(page.getByRole('status')).toBeVisible();
  await page.goBack();
  await button(page, 'Back').click();
  await expect(page.getByRole('heading', { name: 'FATCA Details' })).toBeVisible();
  await button(page, 'Back').click();
  await field(page, 'Account Number').fill('998877665544');
  await goOn(page, 'Link your Bank Account', 'FATCA Details', 'Nominee Info');

  backEnd.next({ path: 'Api/OnBoarding/Client/OnlyMF', after: 4000 });
  await sign(page);
  await expect.poll(() => registrations(backEnd)).toHaveLength(1);
  await page.goBack();
  await page.waitForTimeout(500);
  await expect(page.getByRole('heading', { name: 'Your Signature' })).toBeVisible();
  await expect(page.getByText('Your UCC Number : HW201')).toBeVisible();
  await expect.poll(() => backEnd.data.documents).toHaveLength(2); // the first one is stored, and does nothing more
  await page.waitForTimeout(500);
  expect(registrations(backEnd)).toMatchObject([{ BankDetails: [{ AccNo: '998877665544' }], DocumentDto: { Sign1Id: 1 } }]);
});

test('who closes the app while his account is being opened finds it, and is given no second one', async ({ page, backEnd, signIn }) => {
  await withBiometrics(page);
  await openSignature(page, backEnd, signIn);
  backEnd.next({ path: 'Api/OnBoarding/Client/OnlyMF', after: 2500 });
  await button(page, 'Continue').click();
  await expect.poll(() => registrations(backEnd)).toHaveLength(1);
  await page.waitForTimeout(1000); // changes are written late
  backEnd.next({ path: 'Api/Client/ClientTradingDetailsAll', body: [], times: 9 }); // the exchange takes its time
  const dashboardAsks = page.waitForResponse(/ClientTradingDetailsAll/);
  await page.reload();
  await dashboardAsks;
  await expect.poll(() => backEnd.data.tradingAccounts).toHaveLength(1);
  backEnd.reset();

  await button(page, 'Enable Transaction').click();
  await expect(page.getByText('Your UCC Number : HW201')).toBeVisible();
  await button(page, 'Go to Home').click();
  await expect(page.getByText('Welcome, Asha Rao')).toBeVisible();
  await expect(button(page, 'Enable Transaction')).toHaveCount(0);
  expect(registrations(backEnd)).toHaveLength(1);
});

test('who goes back while she becomes a client, or saves a step, stays; a second press on a button takes her from no page', async ({
  page,
  backEnd,
}) => {
  const goOnAndBack = async (path: string) => {
    backEnd.next({ path, after: 1500 });
    await button(page, 'Continue').click();
    await expect.poll(() => backEnd.requests.some(request => request.path === path)).toBe(true);
    await pressBack(page, 2);
  };
  /** As soon as the loader has gone. What that asks of the back end takes its time. */
  const pressAgain = async (name: string) => {
    await expect(page.getByRole('status')).toHaveCount(0);
    backEnd.next({ path: 'Api/', after: 2500 });
    await button(page, name)
      .click({ timeout: 400 })
      .catch(() => {}); // there should be no button any more
  };
  await signUp(page);
  await field(page, 'Enter PAN').fill('ABCPI1234N');
  await field(page, 'Date of Birth').pressSequentially('03111990');
  await goOnAndBack('Api/Account/InsertProspect');
  await pressAgain('Continue');

  await button(page, 'Enable Transaction').click();
  await pressAgain('Enable Transaction');
  await page.getByText('Click to Proceed without').click();
  await field(page, 'Address').fill('14 Marine Lines');
  await page.waitForTimeout(3000);
  await expect(field(page, 'Address')).toHaveValue('14 Marine Lines');
  await choose(page, /^Gender/, 'Female');
  await field(page, 'PIN Code').fill('400020');
  await expect(field(page, 'City')).toHaveValue('Mumbai');
  await goOnAndBack('Api/OnBoarding/InsertMakerClientMaster');
  await expect(page.getByRole('heading', { name: 'Link your Bank Account' })).toBeVisible();
});

test('a PAN that has an account leads back to signing in', async ({ page }) => {
  await signUp(page);
  await field(page, 'Client Name').fill('Asha Rao');
  await field(page, 'Enter PAN').fill('ABCPR2201A');
  await field(page, 'Date of Birth').pressSequentially('03111990');
  await button(page, 'Continue').click();
  await expect(page.getByText('An account already exists with the PAN you entered.')).toBeVisible();
  await button(page, 'Click Here').click();
  await expect(button(page, 'Log In')).toBeVisible();
});

test('DigiLocker fills in what it knows once the client consents', async ({ page, backEnd, signIn }) => {
  backEnd.data.tradingAccounts.length = 0;
  await signIn('asha');
  await button(page, 'Enable Transaction').click();
  await button(page, 'Continue').click();
  await page.frameLocator('iframe').getByRole('link', { name: 'Allow' }).click();
  await expect(field(page, 'Father Name')).toHaveValue('Mohan Rao');
  await expect(field(page, 'City')).toHaveValue('Mumbai');
  expect(backEnd.requests.filter(({ path }) => path.endsWith('GetAccessTokenForDigiLocker')).map(({ query }) => query)).toEqual([
    { code: '1', state: '2', jti: '3' },
  ]);
  expect(backEnd.data.openings.get(201)).toMatchObject({ ClientMasterDto: { PANNO: 'ABCPR2201A', Father_SpouseName: 'Mohan Rao' } });
  await page.waitForTimeout(300); // nobody is back at the button sooner
  await pressBack(page); // over all that DigiLocker's pages have left in the browser's history
  await expect(page.getByRole('heading', { name: 'Enter your PAN Details' })).toBeVisible();
});

test('whose PAN has an inactive account at NSE is shown the way to support', async ({ page, backEnd, signIn }) => {
  backEnd.data.tradingAccounts.length = 0;
  backEnd.data.sites[0].ExchangeId = 2;
  backEnd.next({ path: 'Api/NSE/NSEFatchIINDetails', body: { StatusCode: 1, Data: { TradeCode: '5011223344', IsActive: false } } });
  await signIn('asha');
  await button(page, 'Enable Transaction').click();
  await button(page, 'Continue').click();
  await expect(page.getByText('5011223344 is fetched from NSE NMF platform with IIN Status as Inactive.')).toBeVisible();

  const support = button(page, 'Contact Support');
  await support.click({ position: { x: 20, y: 20 } }); // it waits at the side
  await expect.poll(async () => (await support.boundingBox())!.x).toBeLessThan(210);
  await support.click();
  await expect(button(page, 'Call')).toBeVisible();
});
