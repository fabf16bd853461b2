/*
 * Declares the session's and account opening's calls as rows of one table, each tying an
 * `ApiService` method to what becomes of its answer. A `stored` row names the `Auth` fields for
 * the outcome flag and for the payload; a `callback` row reports to the `onSuccess` and `onFail`
 * that come with the request. In both, `ok` decides whether an answer is a success, `result` picks
 * what is passed on from it, and `failure` what a refusal gives instead. The key `login` is
 * dispatched as `loginRequest`, while `callback` rows carry the suffix in their own key.
 */
import { ApiService } from '../core/api/ApiService';
import { callLoginAPI } from '../core/api/HttpClient';
import type { HttpError } from '../core/api/send';
import { callback, change, data, params, stored } from '../core/store/callRows';
import { calls } from '../core/store/calls';
import { loosely0 } from '../core/store/loosely';
import { flag, isList } from '../core/store/success';
import { NOMINEE_IDENITITY_TYPES } from '../core/utils/tables';
import { CONST } from '../theme/constants';
import { AUTH_REDUCER } from './actions';
import { readSite } from './readSite';

/** An answer without a message may carry an `Error`. */
const orError = (message: string | undefined, _payload: unknown, { answer }: { answer?: any }) => message ?? answer?.Error;
/**
 * A refusal by the back end gives an empty list, so a form can go on without choices; a call that
 * got no answer gives its message. `onFail` must therefore expect either a list or a text. The
 * test is for the key, not its value.
 */
const emptyList = (message: string | undefined, _payload: unknown, about: object) => ('answer' in about ? [] : message);
/** To these endpoints 404 is an ordinary answer: nobody has begun such a KYC. */
const onlyWhenDown = { maintenance: [503] };

/**
 * The text in the body of a failed HTTP call comes first: status 400 with `Message` "x" gives "x".
 * Otherwise `orError` decides, so an answer with only `Error` "no" gives "no". An empty `Message`
 * is passed over because of `||`, whereas `orError` keeps an empty message because of `??`.
 */
const nseRefusal = (message: string | undefined, payload: unknown, about: { error?: HttpError; answer?: unknown }) =>
  (about.error?.response?.data as { Message?: string } | undefined)?.Message || orError(message, payload, about);

/** Every call of the session and of account opening. */
export const authCalls = calls(AUTH_REDUCER, {
  // Signing in and out
  getAppData: stored('isDataFetch', 'appData', ApiService.getAppData, {
    ok: isList,
    // Runs on answers that `isList` has accepted, so `map` is there. Reading the site here settles
    // its types before anything is stored: an `ExchangeId` of "2" becomes 2, which matters to
    // strict comparisons such as the one in `clientRecord`. `map` also hands over index and list,
    // so take care when giving `readSite` a second parameter.
    result: sites => sites.map(readSite),
    keep: true, // without them the wrong plan of a fund is offered: those of the last run hold until new ones are there
    survivesSignOut: true, // the site's colours and logo belong to no client
    latest: true, // the site may have changed since the one before was asked
  }),
  login: stored('isLogined', 'loginData', ApiService.Login, { keep: true, ok: flag('isSuccess'), failure: orError }),
  switchLogin: stored('isSwitchLogin', 'switchLoginData', ApiService.switchLogin),
  getDistributorList: stored('isDistributor', 'distributorData', ApiService.getDistributorList, {
    // The length serves as the verdict: an empty or missing list is a failure. `{ SiteInfo_: [],
    // Error: 'none' }` thus sets `isDistributor` to false and `distributorData` to "none".
    ok: answer => answer?.SiteInfo_?.length,
    failure: orError,
  }),
  getClientsByEmail: stored('isClientByEmail', 'membersList', ApiService.fetchClientByEmail),
  ssoLoginWithEmail: stored('isSSOLoginWithEmail', 'ssoLoginWithEmailData', ApiService.ssoLoginWithEmail, {
    ok: flag('isSuccess'),
    failure: orError,
  }),
  logUserLoginDetails: stored('isLogUserLoginDetails', 'IsPasswordExpired', ApiService.logUserLoginDetails, {
    keep: true,
    // The payload field holds this one value, not the answer around it, so readers of
    // `IsPasswordExpired` can test it directly.
    result: answer => answer?.IsPasswordExpired,
  }),
  logout: stored('isLogout', null, ApiService.logout, { ok: response => response.status === CONST.SUCCESS_STATUS }),

  // Codes, passwords and the picture
  sendOTP: stored('isSendOTP', 'OTPData', ApiService.sendOTP, { ok: flag('IsSuccess') }),
  verifyOTP: stored('isVerifyOTP', 'verifyOTPDATA', ApiService.verifyOTP, { ok: flag('IsSuccess') }),
  forgotPassword: stored('isForgotPasswod', 'forgotPasswordData', ApiService.forgotPassword, { ok: flag('Success') }),
  /** Only asks whether these sign their client in. */
  tryCredentialsRequest: callback(callLoginAPI, { ok: flag('isSuccess') }),
  resetPassword: change(stored('isResetPassword', 'resetPasswordData', ApiService.resetPassword, { ok: flag('Success') })),
  updateProfileImageRequest: change(
    callback(params(ApiService.updateProfileImage), {
      onFailure: 'alertOnly',
      // A strict comparison, so `Status` "1" as text is a failure, unlike with `flag`, which takes
      // "1" for a success.
      ok: answer => answer?.Status === CONST.STATUS_CODE,
      // When the back end answered, the caller gets that whole answer and can read its fields;
      // when the call itself failed, there is only the message. `onFail` has to cope with both
      // shapes.
      failure: (message, _payload, about) => ('answer' in about ? about.answer : message),
    }),
  ),

  // The prospect of a new client
  checkDebardPan: stored('isDebardPan', 'debardPanData', ApiService.checkDebardPan),
  getClientBySiteIdAndPan: stored('isClientByPan', 'clientByPanData', ApiService.getClientBySiteIdAndPan, {
    ok: flag('Status'),
    failure: orError,
  }),
  insertProspect: change(stored('isInsertProspect', 'prospectData', ApiService.insertProspect, { ok: flag('Success'), failure: orError })),
  getClientDetailForOnBoarding: stored('isClientDetail', 'clientDetailForOnBoarding', ApiService.getClientDetailForOnBoarding),
  insertMakerClientMaster: change(
    stored('isInsertClientMaster', null, ApiService.insertMakerClientMaster, {
      ok: flag('IsSuccess'),
      // The outcome is the record that was sent, not the answer: after saving `{ NOMINEE_Opt: 'N'
      // }` the state holds just that as `takenClientMaster`. A refused record does not get there,
      // so that field tells what the back end has accepted.
      result: (_answer, record) => record,
      inTurn: 'client master',
    }),
  ),
  validatePANRequest: callback(data(ApiService.validatePAN), { onFailure: 'tellMaintenanceThenAlert' }),

  // KYC
  checkVideoKYCAcessToken: stored('isCheckVideoKYCAcessToken', 'checkVideoKYCAcessTokenData', ApiService.checkVideoKYCAcessToken, {
    ...onlyWhenDown,
    ok: flag('IsSuccess'),
    failure: orError,
  }),
  checkVideoKYC: stored('isCheckVideoKYC', 'checkVideoKYCData', ApiService.checkVideoKYC, {
    ...onlyWhenDown,
    ok: flag('IsSuccess'),
    failure: orError,
  }),
  channelLogin: stored('isChannelLogin', 'channelLoginata', ApiService.channelLogin, { ok: flag('IsSuccess') }),
  getOnBoardingUrl: stored('isOnBoardingUrl', 'onBoardingUrl', ApiService.getOnBoardingUrl, { ok: flag('IsSuccess') }),
  addVideoKYC: change(stored(null, null, ApiService.addVideoKYC, { ok: flag('IsSuccess') })),
  pullOnboardings: stored('isPullOnboardings', 'pullOnboardingsData', ApiService.pullOnboardings, {
    ...onlyWhenDown,
    ok: flag('IsSuccess'),
  }),
  sendNSEKYCRegistration: stored('isNSEKYCRegistration', 'sendNSEKYCRegistrationData', ApiService.sendNSEKYCRegistration, {
    // Here zero means success, as a number or as the text "0", so a truthiness test would turn the
    // verdict round. An answer without a code is a refusal, and `nseRefusal` then finds its text.
    ok: answer => loosely0(answer?.StatusCode),
    failure: nseRefusal,
  }),
  addVideoNSEKYC: change(
    stored('isaddVideoNSEKYC', 'addVideoNSEKYCData', ApiService.addVideoNSEKYC, { ok: flag('IsSuccess'), failure: orError }),
  ),
  checkNSEKYCStatus: stored('isNSEKYCStatus', 'checkNSEKYCStatusData', ApiService.checkNSEKYCStatus, onlyWhenDown),
  getNSEFatchIINDetailsRequest: callback(params(ApiService.getNSEFatchIINDetails), { onFailure: 'tellMaintenanceThenAlert' }),
  getTradeCodeForClient: stored('isTradeCode', 'clientTradeCode', ApiService.tradeCodeForClient, { ok: flag('Success') }),
  getCodeForDigiLocker: stored('isCodeForDigiLocker', 'codeForDigiLockerData', ApiService.getAuthorizationCodeForDigiLocker, {
    onFailure: 'alertThenTell',
    ok: flag('IsSuccess'),
    failure: orError,
  }),
  getClientForDigiLocker: stored('isClientForDigiLocker', 'clientForDigiLockerData', ApiService.getClientForDigiLocker),
  getAccessTokenForDigiLockerRequest: callback(params(ApiService.getAccessTokenForDigiLocker), { onFailure: 'tellMaintenanceThenAlert' }),

  // Master lists
  getBankMasterDetail: stored('isBankMasterDetail', 'bankMasterDetailData', ApiService.getBankMasterDetail),
  getGrossIncome: stored('isGrossIncome', 'grossIncomeData', ApiService.getGrossIncome, { ok: isList }),
  getClientOccupation: stored('isClientOccupation', 'clientOccupationData', ApiService.getClientOccupation, { ok: isList }),
  getSourceOfWealth: stored('isSourceOfWealth', 'sourceOfWealthData', ApiService.getSourceOfWealth, { ok: isList }),
  getRelationshipMaster: stored('isRelationshipMaster', 'relationshipMasterData', ApiService.getRelationshipMaster, { ok: isList }),
  getCountryCode: stored('isCountryCode', 'countryData', ApiService.getCountryCode, { ok: isList }),
  getStateCode: stored('isStateCode', 'stateData', ApiService.getStateCode, { ok: isList }),
  getPincodeDataRequest: callback(params(ApiService.getPincodeData), { onFailure: 'tellMaintenanceThenAlert' }),
  getAccountTypeRequest: callback(params(ApiService.getAccountType), { onFailure: 'tellMaintenanceThenAlert', ok: isList }),
  getNomineeIdentityTypeRequest: callback(params(ApiService.getNomineeIdentityType), {
    onFailure: 'tellMaintenanceThenAlert',
    // A null answer gives undefined here and so counts as a refusal instead of throwing.
    ok: answer => answer?.IsSuccess,
    // A success with an empty or missing `Data` falls back on the built-in table, so the nominee
    // form still has identity types to offer.
    result: answer => (answer?.Data?.length ? answer.Data : NOMINEE_IDENITITY_TYPES),
    failure: emptyList,
  }),
  getNomineeGuardianRelationRequest: callback(params(ApiService.getNomineeGuardianRelation), {
    onFailure: 'tellMaintenanceThenAlert',
    ok: answer => answer?.IsSuccess,
    // No built-in table stands in here: an empty list is passed on as it is, and a `Data` that is
    // null or no array becomes one. Callers can loop over the result without a check, but must
    // expect it to be empty even after a success.
    result: answer => (Array.isArray(answer?.Data) ? answer.Data : []),
    failure: emptyList,
  }),

  // The end of account opening
  addOnlyMF: change(stored('isOnlyMF', 'onlyMFData', ApiService.onlyMF)),
  insertDocument: change(stored('isInsertDocument', 'documentData', ApiService.insertDocument)),
});
