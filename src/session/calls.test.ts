import { beforeEach, expect, test, vi } from 'vitest';
import { backEnd, signInAs } from '../core/testing/backEnd';
import { Persistor, Store } from '../app/Store';
import type { CallAction } from '../core/store/calls';
import { network } from '../core/testing/setup';
import { session } from './slice';

const OFFLINE = 'Please check your internet';
const TROUBLE = 'Something went wrong please try again after sometime';
/**
 * A function, because the state has to be read afresh after each dispatch; a value taken once
 * would show the state of that moment.
 */
const auth = () => Store.getState().Auth;

// The saved state is awaited first, or restoring it could overwrite what a test has set. The
// connection is switched on again because the offline test leaves it at null. Signing in comes
// last, since the clearing before it ends the session.
beforeEach(async () => {
  await Persistor.restored;
  network.isConnected = true;
  Store.dispatch(session.clearLoginDataRequest());
  signInAs('asha');
});

/** What the back end sends next, and what the session then holds. */
type Case = [what: string, request: CallAction<any, any>, answer: { body?: unknown; status?: number }, fields: object];

/**
 * The result comes from the answer in each row, so an empty body will do for the request.
 */
const login = session.loginRequest({} as never);
const site = session.getAppDataRequest({ siteId: 388 });
const video = session.checkVideoKYCRequest({ token: 't', accessToken: 'a' });
const registration = session.sendNSEKYCRegistrationRequest({});
const digiLocker = session.getCodeForDigiLockerRequest({ siteId: 388 });
const body = (value: unknown) => ({ body: value });
/**
 * What maintenance shows. The rows expect it after 404 for a sign-in, but after 503 for video KYC
 * and DigiLocker.
 */
const alert = { isShow: true, msg: 'We are under maintenance. We will be back soon.', type: 'error' };

// A flag is true after a success and false after a refusal; null means that the call settled
// neither, as in a sign-in under maintenance. In the row with hand-typed colours "#1E88E5 " loses
// its space, "1E88E5" without its # becomes undefined, and the unusable "x" leaves an empty place,
// so that "#222222" stays the third chart colour.
test.each<Case>([
  ['a site list', site, body([{ SiteId: 388 }]), { isDataFetch: true, appData: [{ SiteId: 388 }] }],
  ['no site', site, body({ isSuccess: '0', message: 'x' }), { isDataFetch: false, message: 'x' }],
  [
    'a site whose colours were typed by hand',
    site,
    body([{ primaryColor: '#1E88E5 ', secondaryColor: '1E88E5', chartColors: '#111111, x,#222222' }]),
    { appData: [{ primaryColor: '#1E88E5', secondaryColor: undefined, chartColors: '#111111,,#222222' }] },
  ],
  ['a site whose exchange is a text', site, body([{ ExchangeId: '2' }]), { appData: [{ ExchangeId: 2 }] }],
  [
    'a sign-in, with 1 as text',
    login,
    body({ isSuccess: '1', AuthTokenDetails: { access_token: 'T' } }),
    { isLogined: true, accessToken: 'T' },
  ],
  [
    '"true" is no success',
    login,
    body({ isSuccess: 'true', message: null, Error: 'E' }),
    { isLogined: false, message: 'E', loginData: null },
  ],
  [
    'an empty message is one',
    login,
    body({ isSuccess: false, message: '', Error: 'E' }),
    { isLogined: false, message: '', loginData: null },
  ],
  ['a sign-in under maintenance', login, { status: 404 }, { isLogined: null, alert }],
  ['a sign-in that breaks', login, { status: 500 }, { isLogined: false, message: TROUBLE, loginData: null, alert: undefined }],
  [
    'no distributor',
    session.getDistributorListRequest({} as never),
    body({ SiteInfo_: [], Error: 'none' }),
    { isDistributor: false, distributorData: 'none' },
  ],
  [
    'single sign-on',
    session.ssoLoginWithEmailRequest({} as never),
    body({ isSuccess: true, loginUser: { UserId: 7 } }),
    { isSSOLoginWithEmail: true, loggedInUserId: 7 },
  ],
  [
    'a login log',
    session.logUserLoginDetailsRequest({} as never),
    body({ IsPasswordExpired: true }),
    { isLogUserLoginDetails: true, IsPasswordExpired: true },
  ],
  [
    'a lost login log',
    session.logUserLoginDetailsRequest({} as never),
    { status: 500 },
    { isLogUserLoginDetails: false, IsPasswordExpired: null },
  ],
  [
    'a code that is refused',
    session.sendOTPRequest({ phoneNumber: '1', email: '' }),
    body({ IsSuccess: false, Message: 'no' }),
    { isSendOTP: false, OTPData: 'no' },
  ],
  [
    'a PAN lookup',
    session.getClientBySiteIdAndPanRequest({ panCard: 'P' }),
    body({ Status: 2, Error: 'no' }),
    { isClientByPan: false, clientByPanData: 'no' },
  ],
  [
    'a record that is not saved',
    session.insertMakerClientMasterRequest({ NOMINEE_Opt: 'N' }),
    body({ IsSuccess: false }),
    { isInsertClientMaster: false, clientMasterData: { NOMINEE_Opt: 'N' }, takenClientMaster: undefined },
  ],
  [
    'a record that is saved',
    session.insertMakerClientMasterRequest({ NOMINEE_Opt: 'N' }),
    body({ IsSuccess: true }),
    { isInsertClientMaster: true, takenClientMaster: { NOMINEE_Opt: 'N' } },
  ],
  ['a video KYC that is not there', video, { status: 404 }, { isCheckVideoKYC: false, checkVideoKYCData: TROUBLE, alert: undefined }],
  ['a video KYC under maintenance', video, { status: 503 }, { isCheckVideoKYC: null, alert }],
  ['a KYC that nobody has begun', session.pullOnboardingsRequest({}), { status: 404 }, { isPullOnboardings: false, alert: undefined }],
  [
    'a KYC that the exchange does not know',
    session.checkNSEKYCStatusRequest({ panCard: 'P' }),
    { status: 404 },
    { isNSEKYCStatus: false, alert: undefined },
  ],
  ['a registration, with 0 as text', registration, body({ StatusCode: '0' }), { isNSEKYCRegistration: true }],
  ['a registration without a code', registration, body({ Error: 'no' }), { isNSEKYCRegistration: false, sendNSEKYCRegistrationData: 'no' }],
  ['a registration refused with 400', registration, { status: 400, body: { Message: 'x' } }, { sendNSEKYCRegistrationData: 'x' }],
  ['DigiLocker under maintenance', digiLocker, { status: 503 }, { isCodeForDigiLocker: false, codeForDigiLockerData: TROUBLE, alert }],
])('%s', async (_, request, answer, fields) => {
  backEnd.next({ path: '', ...answer });
  const outcome = await Store.dispatch(request);
  // `toMatchObject` wants an expected key to exist even when its value is undefined, so `alert`
  // and `takenClientMaster` get a default here. The state is spread last and wins over these
  // defaults. `message` comes from the outcome of the dispatch, and is false after a success.
  expect({ alert: undefined, takenClientMaster: undefined, message: !outcome.ok && outcome.message, ...auth() }).toMatchObject(fields);
});

test('offline, a call fails without being sent; so it does when the device cannot tell', async () => {
  for (const state of [false, null]) {
    network.isConnected = state;
    // Counted anew for each connection state, so that requests made earlier do not matter and an
    // equal length proves that nothing was sent.
    const before = backEnd.requests.length;
    expect(await Store.dispatch(login)).toMatchObject({ ok: false, message: OFFLINE });
    expect(auth()).toMatchObject({ isLogined: false, loginData: null });
    expect(backEnd.requests).toHaveLength(before);
  }
});

// `told` names the callback that must be called and `value` what it gets: the built-in list, PAN
// included, for an empty `Data`, and an empty list instead of the message "no" for a refusal. `as
// const` keeps the callback names literal, so that they can index `callbacks`.
test.each([
  [
    'the back end has no list of its own',
    { IsSuccess: true, Data: [] },
    'onSuccess',
    expect.arrayContaining([expect.objectContaining({ Name: 'PAN' })]),
  ],
  ['the back end refuses', { IsSuccess: false, message: 'no' }, 'onFail', []],
] as const)('identity types of a nominee: %s', async (_, answer, told, value) => {
  const callbacks = { onSuccess: vi.fn(), onFail: vi.fn() };
  backEnd.next({ path: '', body: answer });
  await Store.dispatch(session.getNomineeIdentityTypeRequest({ params: { SiteId: 388 }, ...callbacks }));
  expect(callbacks[told]).toHaveBeenCalledWith(value);
});

// The text "1" is refused here although a sign-in accepts it, and `onFail` gets the whole answer,
// not a message.
test('a profile picture counts as saved with status 1 alone', async () => {
  const onFail = vi.fn();
  backEnd.next({ path: '', body: { Status: '1' } });
  await Store.dispatch(session.updateProfileImageRequest({ params: { ClientId: 201, formData: new FormData() }, onFail }));
  expect(onFail).toHaveBeenCalledWith({ Status: '1' });
});

test('the record of the client is kept while another sign-in runs', async () => {
  await Store.dispatch(session.loginSuccess({ loginUser: { UserId: 201 } } as never));
  // Not awaited yet, so that the next line sees the state in mid-call: the flag is back to null
  // while the old record is still there.
  const running = Store.dispatch(login);
  expect(auth()).toMatchObject({ isLogined: null, loginData: { loginUser: { UserId: 201 } } });
  // Lets the call finish inside this test, or its outcome could land in the state of a later one.
  await running;
});
