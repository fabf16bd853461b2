import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { CallState } from '../core/store/calls';
import { assign, recordOf } from '../core/store/fields';
import * as actions from './actions';
import { authCalls } from './calls';
import type { ClientMasterDocument, ProspectRecord } from './openingRecords';
import type { AlertRecord, AuthTokenDetails, Credentials, LoginUser, SignInAnswer } from './records';

/** A field that nothing has written yet is absent. The names are the keys of the kept state. */
export type AuthState = CallState<typeof authCalls.table> & {
  /** The token of the last sign-in or switch; renewals don't change it. */
  accessToken?: string;
  /** In memory and in the device's credential store, never in the kept state. */
  userIdPassword?: Credentials;
  /** The sign-in goes through the choice of a distributor. */
  isMultipleDistributor?: boolean;

  /** The member the client is signed in as. Absent until the sign-in has settled him. */
  loggedInUserId?: number | string;
  /** The members whose combined portfolio is shown. */
  selectedMembers: number[];
  /** The member whose pages are open. Absent when the client has left them, or selected others. */
  selectUserId?: number;
  /** All of the family is selected. */
  isFamilyHead: boolean;
  /** The next family list selects all of its members. */
  selectFamilyByDefault: boolean;

  /** Amounts are shortened to thousands, lakhs and crores. */
  isAmtsFormated?: boolean;
  /** Amounts in full have two decimals. */
  isDecimalAmountFormated?: boolean;
  alert?: AlertRecord;
  /** False hides every screen's loader, whatever the screen asks for. */
  isCommonLoading?: boolean;
  isAppUpdateAvailable?: boolean;

  /** The client's record with all that he has answered. */
  clientMasterData?: ClientMasterDocument;
  /** The record as the back end last gave or took it. */
  takenClientMaster?: ClientMasterDocument;
  /** The answers of account opening, to which each step adds its own. */
  onboardingData?: Record<string, any>;
  referralCode?: string | null;
};

export const INITIAL_STATE: AuthState = { isLogined: false, selectedMembers: [], isFamilyHead: false, selectFamilyByDefault: true };

/** An action that replaces one field by its payload. */
const sets =
  <K extends keyof AuthState>(field: K) =>
  (state: AuthState, { payload }: PayloadAction<Exclude<AuthState[K], undefined>>) =>
    void (state[field] = payload);

const token = (answer: SignInAnswer | undefined) => answer?.AuthTokenDetails?.access_token;

/** The cases that the table of calls does not give. */
export const AuthReducers = {
  loginSuccess(state: AuthState, { payload }: PayloadAction<SignInAnswer>) {
    assign(state, { isLogined: true, loginData: payload, accessToken: token(payload) });
  },
  switchLoginSuccess(state: AuthState, { payload }: PayloadAction<SignInAnswer>) {
    assign(state, { isSwitchLogin: true, switchLoginData: payload, accessToken: token(payload) });
  },
  ssoLoginWithEmailSuccess(state: AuthState, { payload }: PayloadAction<SignInAnswer>) {
    const user = payload?.loginUser ?? recordOf(state.loginData)?.loginUser; // a token alone leaves him who he is
    assign(state, { isSSOLoginWithEmail: true, ssoLoginWithEmailData: payload, loggedInUserId: user?.UserId });
  },
  logUserLoginDetailsFailed(state: AuthState) {
    assign(state, { isLogUserLoginDetails: false, IsPasswordExpired: null });
  },
  insertMakerClientMasterRequest(state: AuthState, { payload }: PayloadAction<ClientMasterDocument>) {
    assign(state, { isInsertClientMaster: null, clientMasterData: payload });
  },
  insertMakerClientMasterSuccess(state: AuthState, { payload }: PayloadAction<ClientMasterDocument>) {
    assign(state, { isInsertClientMaster: true, takenClientMaster: payload });
  },
  setClientMasterData(state: AuthState, { payload }: PayloadAction<ClientMasterDocument>) {
    assign(state, { clientMasterData: payload, takenClientMaster: payload });
  },

  /** Both change the sign-in record. Without one there is nobody to renew: a sign-out came first. */
  updateAccessToken(state: AuthState, { payload }: PayloadAction<AuthTokenDetails>) {
    const record = recordOf(state.loginData);
    if (record) record.AuthTokenDetails = payload;
  },
  updateUserIdRequest(state: AuthState, { payload }: PayloadAction<LoginUser>) {
    const record = recordOf(state.loginData);
    if (record) record.loginUser = payload;
  },
  clearLoginDataRequest(state: AuthState) {
    assign(state, { isLogined: null, loginData: null, verifyOTPDATA: null });
  },

  storeUserPassword: sets('userIdPassword'),
  storeLoggedInUserId: sets('loggedInUserId'),
  checkForUserNameRequest: sets('isMultipleDistributor'),
  setSelectedMembers(state: AuthState, { payload }: PayloadAction<number[]>) {
    if (String(payload) !== String(state.selectedMembers)) delete state.selectUserId;
    state.selectedMembers = payload;
  },
  setSelectedUserId: (state: AuthState, { payload }: PayloadAction<number | undefined>) => void (state.selectUserId = payload),
  updateFamilyHeader: sets('isFamilyHead'),
  setSelectFamilyByDefault: sets('selectFamilyByDefault'),
  updateAmountFormat: sets('isAmtsFormated'),
  updateDecimalAmountFormat: sets('isDecimalAmountFormated'),
  setAlert: sets('alert'),
  setIsCommonLoading: (state: AuthState, { payload }: PayloadAction<boolean | undefined>) => void (state.isCommonLoading = payload),
  setAppUpdateAvailable: sets('isAppUpdateAvailable'),
  setProspectDataRequest: (state: AuthState, { payload }: PayloadAction<ProspectRecord>) => void (state.prospectData = payload),
  setOnboardingData: sets('onboardingData'),
  setReferralCodeRequest: sets('referralCode'),
};

export const authSlice = createSlice({
  name: actions.AUTH_REDUCER,
  initialState: INITIAL_STATE,
  reducers: AuthReducers,
  extraReducers: authCalls.cases,
});

/** The session's actions: `session.loginRequest(...)`, `session.setSelectedMembers(...)`. */
export const session = { ...authSlice.actions, ...authCalls.actions };
