// @vitest-environment happy-dom
import { beforeAll, expect, onTestFinished, test, vi } from 'vitest';
import { Persistor, Store } from '../../app/Store';
import { navigationRef } from '../../core/navigation/Navigation';
import { backEnd } from '../../core/testing/backEnd';
import { sessionRoutes } from '../../session/routes';
import { session } from '../../session/slice';
import { choose, fill, idle, press, seen } from '../../theme/testing/client';
import { draw } from '../../theme/testing/draw';
import { Pages } from '../../theme/testing/Pages';
import { accountOpeningRoutes } from './routes';
import { useOpenAccount } from './useOpenAccount';

// The signature screen gets a picture at once, as no picker can open in a test.
vi.mock('../../core/platform/pick', () => ({
  pickPicture: async () => ({ uri: 'data:image/png;base64,AAAA', name: 'signature.png', type: 'image/png' }),
}));

// Nobody waits here for a loader to fade, or for an answer that comes late.
const later = setTimeout;
// Waits up to 5000 ms shrink to a hundredth, so the 500 ms that usePanStep gives a screen to
// arrive become 5. Longer ones keep their length. The real function is taken beforehand, or the
// stub would call itself.
vi.stubGlobal('setTimeout', (work: () => void, time = 0) => later(work, time > 5000 ? time : time / 100));

const Dashboard = () => <button onClick={useOpenAccount().openAccount}>Enable Transaction</button>;
/**
 * Congratulation draws nothing and has no entry in ANSWERS, which is what ends the loop in the
 * test.
 */
const SCREENS = { SignUp: sessionRoutes.SignUp, ...accountOpeningRoutes, Dashboard, Congratulation: () => null };

const screen = () => navigationRef.getCurrentRoute()?.name ?? '';

/** What each screen asks of the back end, from the sign-up to the registration. */
const CALLS: Record<string, string[]> = {
  SignUp: ['Account/GetOTP', 'Account/VerifyOTP'],
  PanDetails: [
    'Digio/validatePAN',
    'Prospect/CheckDebardPAnno',
    'ImportLegacy/GetClientBySiteIdAndPANNO',
    'OnBoarding/GetClientDetailForOnBoarding',
    'Account/InsertProspect',
    'Account/SSOLoginWithEmail',
    'OnBoarding/InsertMakerClientMaster',
    'Account/GetSiteLogoTheme',
  ],
  Dashboard: ['Client/ClientTradingDetailsAll', 'Client/GetClientProfileInfo', 'OnBoarding/GetClientDetailForOnBoarding'],
  AddPanCard: ['OnBoarding/GetTradeCode', 'OnBoarding/CheckVideoKYC', 'OnBoarding/InsertMakerClientMaster', 'OnBoarding/PullOnboardings'],
  BasicInfo: ['Client/GETStateCode', 'Digio/pincode', 'OnBoarding/InsertMakerClientMaster'],
  BankAccount: ['Client/AccountTypeMaster', 'Bank/GetBankMasterDetail', 'OnBoarding/InsertMakerClientMaster'],
  Fatca: [
    'Client/GETCountryCode',
    'Client/GrossIncome',
    'Client/GetClientOccupationStatus',
    'Client/GetClientSrcOfWealthStatus',
    'OnBoarding/InsertMakerClientMaster',
  ],
  Nominee: ['Client/RelationshipMaster', 'OnBoarding/GetNomineeIdentityType', 'Digio/pincode', 'OnBoarding/InsertMakerClientMaster'],
  Signature: ['Document/InsertDocument', 'Client/ClientTradingDetailsAll', 'OnBoarding/Client/OnlyMF'],
};

const nila = { 'First Name': 'Nila', 'Last Name': 'Iyer' };

/** What she does on each screen, until the next one comes. */
const ANSWERS: Record<string, (number: number) => Promise<void>> = {
  async SignUp(number) {
    await fill({ ...nila, 'Enter Email-ID': `nila${number}@example.com`, 'Enter Mobile Number': `98765 4321${number}` });
    await idle();
    // The request for the first code may be the call that fails, so she asks again wherever the
    // button shows.
    if (seen('button', 'Resend Code')) await press('Resend Code');
    await idle();
    await fill({ 'Enter OTP': '123456' });
    await press('Sign Up');
  },
  // The number must stay a single digit, here 0 to 8, or the PAN would be longer than ten
  // characters; the mobile number depends on it in the same way.
  async PanDetails(number) {
    await fill({ 'Enter PAN': `ABCPI 123${number} N`, 'Date of Birth': '03/11/1990' });
    await press('Continue');
  },
  Dashboard: () => press('Enable Transaction'),
  async AddPanCard() {
    // In the runs where GetTradeCode fails there is no code from the site, and usePanStep asks her
    // for one.
    if (seen('input', 'UCC')) await fill({ UCC: 'NILA01' });
    await press('Click to Proceed without');
  },
  async BasicInfo() {
    await fill({ 'Date of Birth': '03/11/1990', Address: '14 Marine Lines', 'PIN Code': '400 020' });
    // The PIN code is looked up by a call that may fail or come late. City and state are entered
    // after the wait, so the test doesn't depend on that answer.
    await idle();
    await choose('Gender', 'Female');
    await fill({ City: 'Mumbai' });
    await choose('State', 'Maharashtra');
    await press('Continue');
  },
  async BankAccount() {
    await fill({ 'Account Number': '1234 5678 9012', IFSC: 'CORL0000101' });
    await idle();
    await choose('Bank Account Type', 'Savings Account');
    await press('Continue');
  },
  async Fatca() {
    await fill({ 'Place Of Birth': 'Chennai' });
    await choose('Source Of Wealth', 'Salary');
    await press('Continue');
  },
  async Nominee() {
    await choose('Do you want to add nominee', 'Yes');
    await fill({
      'Nominee 1 Name': 'Anand Iyer',
      'Nominee 1 Email': 'anand@example.com',
      'Nominee 1 Mobile Number': '9876501234',
      'Nominee 1 Address Line1': '14 Marine Lines',
      'Nominee 1 PIN Code': '400020',
      'Allocation (%)': '100',
    });
    await idle();
    await choose('Nominee 1 Relation', 'Brother');
    await choose('Nominee 1 ID Type', 'Adhaar');
    await fill({ 'Nominee 1 ID Number': '1234 1234 9876', 'Nominee 1 City': 'Mumbai' });
    await choose('Nominee 1 State', 'Maharashtra');
    await press('Continue');
  },
  async Signature() {
    await press('Upload Signature'); // instead of drawing it
    await press('Upload Signature'); // her photo of it
    await idle();
    await press('Continue');
  },
};

/**
 * What the registration must hold, given what she typed: the PAN and the account number lose their
 * spaces, 03/11/1990 is read day first and becomes 1990/11/03, and of the nominee's ID 1234 1234
 * 9876 only 9876 is sent. The client code is either the NILA01 she gave or one that begins with
 * HW.
 */
const registered = (number: number) => ({
  BankDetails: [{ AccNo: '123456789012', BankId: 1, AccountTypeId: 1, NEFT_IFSCCode: 'CORL0000101' }],
  ClientContactDetails: [{ Address: '14 Marine Lines', City: 'Mumbai', StateId: 1, Pincode: '400020', CountryId: 1 }],
  ClientMasterDto: {
    CLIENTNAME: 'Nila Iyer',
    PANNO: `ABCPI123${number}N`,
    BIRTHDATE: '1990/11/03 00:00:00',
    GENDER: 'F',
    PlaceOfBirth: 'Chennai',
    SourceOfWealthId: 1,
    EMAIL: `nila${number}@example.com`,
    MOBILE: `987654321${number}`,
    CLIENTCODE: expect.stringMatching(/^(HW|NILA)\d+$/),
  },
  DocumentDto: { Sign1Id: expect.any(Number) },
  ClientNomineeMappings: [
    { NomineeName: 'Anand Iyer', NomineeRelationId: 6, NomineeIdNo: '9876', NomineeCity: 'Mumbai', NomineeStateId: 1, Percentage: '100' },
  ],
  NOMINEE_Opt: 'Y',
});

// Every screen has its own troubles: in each run one of its calls fails, and the next one comes late.
const TURNS = Math.max(...Object.values(CALLS).map(({ length }) => length));
/**
 * The remainder lets short lists go round while the longest, with eight calls, sets the number of
 * runs. On SignUp, run 0 fails GetOTP and delays VerifyOTP; run 1 fails VerifyOTP and delays
 * GetOTP.
 */
const turn = (at: number) => (calls: string[]) => [
  { path: `Api/${calls[at % calls.length]}`, status: 500 },
  { path: `Api/${calls[(at + 1) % calls.length]}`, after: 2000 },
];
const WRITING = /Insert|OnlyMF/;
/**
 * Takes only the calls that write: for PanDetails these are InsertProspect and
 * InsertMakerClientMaster. SignUp and Dashboard have none and run without trouble.
 */
const lost = (calls: string[]) =>
  [...new Set(calls)].filter(call => WRITING.test(call)).map(call => ({ path: `Api/${call}`, isLost: true }));

// Screens that load on demand are fetched beforehand, so that loading them doesn't use up the time
// of the first run.
beforeAll(() => Promise.all(Object.entries(SCREENS).map(([name, each]) => name in CALLS && 'preload' in each && each.preload())), 60_000);

// Each run has its own number, and with it its own email, mobile number and PAN. The last row
// takes TURNS, the first number that the others leave free.
test.each([
  ...Array.from(
    { length: TURNS },
    (_, at) =>
      [
        Object.values(CALLS)
          .map(calls => calls[at % calls.length].split('/')[1])
          .join(', '),
        turn(at),
        at,
      ] as const,
  ),
  ['what was done is not heard of', lost, TURNS] as const,
])(
  'a new client gets one account, with all that she entered: %s',
  async (_, troubles, number) => {
    await Persistor.restored;
    await Store.dispatch(session.getAppDataRequest({ siteId: 388 }));
    await draw(<Pages all={SCREENS} />);

    let last = '';
    const prepare = () => {
      // The navigator can report a change of state while the screen stays the same; the troubles
      // must be queued once per visit, or a second try would meet them again.
      if (screen() === last) return;
      last = screen();
      backEnd.reset();
      troubles(CALLS[last] ?? []).forEach(backEnd.next);
    };
    // The first screen is up before the listener is there, so its troubles are set by hand.
    prepare();
    // Adding the listener returns the function that removes it, which then runs when the test
    // ends.
    onTestFinished(navigationRef.addListener('state', prepare));

    // A failed call leaves her on the same screen, where she answers everything again. The limit
    // of 30 turns a screen that never lets her go into a failed expectation below, not an endless
    // loop.
    for (let tries = 0; tries < 30 && screen() in ANSWERS; tries++) {
      await idle();
      if (seen('button', 'Try again')) await press('Try again');
      else await ANSWERS[screen()](number);
      await idle();
    }
    const own = backEnd.data.clients.filter(({ PANNO }) => PANNO === `ABCPI123${number}N`);
    // One client and one trading account, although she may have sent the same thing several times:
    // a repeated request must not create a second.
    expect(own).toHaveLength(1);
    expect(backEnd.data.tradingAccounts.filter(({ ClientId }) => ClientId === own[0].ID)).toHaveLength(1);
    const sent = backEnd.requests.filter(({ path }) => path.endsWith('OnlyMF')).map(({ body }) => body as ReturnType<typeof registered>);
    // The last registration counts, as earlier ones may have failed. Further fields in it are
    // allowed, but its lists must have exactly as many entries as expected.
    expect(sent.findLast(({ ClientMasterDto }) => ClientMasterDto.PANNO === own[0].PANNO)).toMatchObject(registered(number));
    expect(screen()).toBe('Congratulation');
  },
  30_000,
);
