/*
 * Describes the back-end requests for opening an account: PAN checks, the new client's record,
 * video and NSE KYC, DigiLocker, and the lists of values behind the form's choices. An entry ties
 * an argument type and an answer type to a path, and says how the arguments become query keys, a
 * body or a segment of the address. The object keeps no state of its own and its entries do not
 * call one another. The order of steps therefore rests with the caller, who must for instance hold
 * a DigiLocker code and state before asking for the access token.
 */
import type {
  Answer,
  BankMaster,
  ClientDetail,
  ClientDetailForOnBoardingQuery,
  ClientMasterDocument,
  CountryRow,
  DetailsRow,
  ExchangeRow,
  MasterListQuery,
  NameRow,
  OnlyMFAnswer,
  PanCheck,
  PanClientAnswer,
} from '../../../session/openingRecords';
import { asBody, get, post } from '../endpoint';

/**
 * Accepts any keys with any values, so the compiler cannot catch a misspelt or missing field in
 * the posts that use it. Check the field names where the record is built.
 */
type Body = Record<string, unknown>;
/**
 * Only the PAN is required. The other fields may be left undefined, and checkNSEKYCStatus still
 * lists their keys in the query it builds.
 */
type NSEClient = {
  panCard: string;
  siteTransactionId?: number | string | null;
  siteMemberId?: number | string;
  siteId?: number;
  clientId?: number | string;
};
/**
 * The two UTM fields keep their capitals because getNSEFatchIINDetails passes them on under the
 * same names. Renaming one here means mapping it back there.
 */
type IINQuery = {
  siteId?: number;
  siteTransactionId?: number | null;
  fhpan: string;
  clientId?: number | string;
  UTMCode?: string | null;
  UTMReferralCode?: string | null;
};

/** Account opening. */
export const accountOpening = {
  checkDebardPan: get<{ panCard: string }, Answer>('Api/Prospect/CheckDebardPAnno', { query: ({ panCard }) => ({ PANno: panCard }) }),
  getClientBySiteIdAndPan: get<{ siteId?: number; panCard: string }, PanClientAnswer>('Api/ImportLegacy/GetClientBySiteIdAndPANNO', {
    // The PAN travels as PANNO here but as PANno in checkDebardPan. The two mappers stay separate
    // because a shared one would change the key of one request.
    query: ({ siteId, panCard }) => ({ siteId, PANNO: panCard }),
  }),
  validatePAN: post<{ IdNo: string; Name: string; Dob: string; UniqueRequestId: string }, PanCheck>('Api/Digio/validatePAN', asBody),
  getClientDetailForOnBoarding: get<ClientDetailForOnBoardingQuery, ClientDetail>('Api/OnBoarding/GetClientDetailForOnBoarding', {
    // Renames siteId to siteID and adds WebURL as a constant, so a caller cannot set that key. The
    // name, email and phone fields go out under the names they came in with.
    query: ({ firstName, middleName, lastName, email, phone, siteId }) => ({
      firstName,
      middleName,
      lastName,
      email,
      phone,
      WebURL: '',
      siteID: siteId,
    }),
  }),
  insertMakerClientMaster: post<ClientMasterDocument, Answer>('Api/OnBoarding/InsertMakerClientMaster', asBody),
  onlyMF: post<Body, OnlyMFAnswer>('Api/OnBoarding/Client/OnlyMF', asBody),
  tradeCodeForClient: get<{ siteId?: number }, Answer>('Api/OnBoarding/GetTradeCodeForClient', { query: ({ siteId }) => ({ siteId }) }),

  channelLogin: post<void, Answer>('Api/OnBoarding/ChannelLogin'),
  getOnBoardingUrl: post<Body, Answer>('Api/OnBoarding/GetOnBoardingUrl', asBody),
  pullOnboardings: post<Body, Answer>('Api/OnBoarding/PullOnboardings', asBody),
  checkVideoKYCAcessToken: get<void, Answer>('Api/OnBoarding/CheckVideoKYCAcesstoken'),
  checkVideoKYC: get<{ token: string; accessToken?: string }, Answer>('Api/OnBoarding/CheckVideoKYC', {
    // Two different tokens travel together: token becomes encryptedToken, and accessToken becomes
    // Accesstoken. The second is optional, so a call without it gives that key the value
    // undefined.
    query: ({ token, accessToken }) => ({ encryptedToken: token, Accesstoken: accessToken }),
  }),
  addVideoKYC: post<Body, Answer>('Api/OnBoarding/AddVideoKYC', asBody),

  addVideoNSEKYC: post<Body, Answer>('Api/OnBoarding/AddVideoNSEKYC', asBody),
  sendNSEKYCRegistration: post<Body, Answer>('Api/NSE/NSEKYCRegistration', asBody),
  checkNSEKYCStatus: get<NSEClient, Answer>('Api/NSE/NSEKYCStatus', {
    // Callers use camel case while this query uses capitals, and panCard becomes Pan. A field
    // added to NSEClient stays out of the request until it is listed here too.
    query: ({ panCard, siteTransactionId, siteMemberId, siteId, clientId }) => ({
      Pan: panCard,
      SiteTransactionId: siteTransactionId,
      SiteMemberId: siteMemberId,
      SiteId: siteId,
      ClientId: clientId,
    }),
  }),
  getNSEFatchIINDetails: post<IINQuery, Answer>('Api/NSE/NSEFatchIINDetails', {
    // Although this is a POST, its values are given as a query and no body is declared. The caller
    // supplies one PAN, in fhpan; jh1pan, jh2pan and holdingNature are constants, so no argument
    // can change them.
    query: ({ siteId, siteTransactionId, fhpan, clientId, UTMCode, UTMReferralCode }) => ({
      siteId,
      siteTransactionId,
      fhpan,
      jh1pan: '',
      jh2pan: '',
      clientId,
      holdingNature: 'SI',
      UTMCode,
      UTMReferralCode,
    }),
  }),

  getAuthorizationCodeForDigiLocker: get<{ clientId?: number | string; siteId?: number }, Answer>(
    'Api/OnBoarding/GetAuthorizationCodeForDigiLocker',
    {
      // Picks out two fields by name, so further properties on the object a caller passes do not
      // reach the query.
      query: ({ clientId, siteId }) => ({ clientId, siteId }),
    },
  ),
  getAccessTokenForDigiLocker: get<{ code: string; state: string; jti: string }, Answer>('Api/OnBoarding/GetAccessTokenForDigiLocker', {
    params: true,
  }),
  getClientForDigiLocker: get<{ clientId?: number | string }, Answer>('Api/Client/GetClientForDigiLocker', {
    // Here the id goes out as ClientId, while the request for the authorization code keeps
    // clientId. Mind the difference when copying a mapper from one DigiLocker entry to another.
    query: ({ clientId }) => ({ ClientId: clientId }),
  }),

  getBankMasterDetail: get<{ ifsc: string }, BankMaster>(({ ifsc }) => `Api/Bank/GetBankMasterDetail/${encodeURIComponent(ifsc)}`),
  getPincodeData: get<{ pinCode: string }, Answer>(({ pinCode }) => `Api/Digio/pincode/${encodeURIComponent(pinCode)}`, { params: true }),
  // The back end knows this one path with its leading slash.
  getGrossIncome: post<MasterListQuery, NameRow[]>('/Api/Client/GrossIncome', asBody),
  getClientOccupation: post<MasterListQuery, DetailsRow[]>('Api/Client/GetClientOccupationStatus', asBody),
  getSourceOfWealth: post<MasterListQuery, DetailsRow[]>('Api/Client/GetClientSrcOfWealthStatus', asBody),
  getRelationshipMaster: post<MasterListQuery, NameRow[]>('Api/Client/RelationshipMaster', asBody),
  getCountryCode: post<MasterListQuery, CountryRow[]>('Api/Client/GETCountryCode', asBody),
  getStateCode: post<MasterListQuery, DetailsRow[]>('Api/Client/GETStateCode', asBody),
  getAccountType: post<MasterListQuery, NameRow[]>('Api/Client/AccountTypeMaster', asBody),
  getNomineeIdentityType: get<{ SiteId?: number }, { IsSuccess?: unknown; Data?: ExchangeRow[] | null } | undefined>(
    'Api/OnBoarding/GetNomineeIdentityType',
    {
      params: true,
    },
  ),
  getNomineeGuardianRelation: get<{ SiteId?: number }, { IsSuccess?: unknown; Data?: ExchangeRow[] | null } | undefined>(
    'Api/OnBoarding/GetNomineeGuardianRelationMaster',
    { params: true },
  ),
};
