import type {
  ChangePasswordBody,
  ClientRow,
  ClientsByEmailBody,
  CodeAnswer,
  DistributorAnswer,
  DistributorListBody,
  LoginBody,
  LogUserLoginDetailsBody,
  SignInAnswer,
  SiteRecord,
  SSOLoginWithEmailBody,
  SuccessAnswer,
  SwitchLoginBody,
} from '../../../session/records';
import type { InsertProspectBody, ProspectRecord } from '../../../session/openingRecords';
import { sessionSiteId } from '../../../session/selectors';
import { settings } from '../../settings';
import { currentState } from '../../store/current';
import { asBody, get, post, whole } from '../endpoint';
import type { Query } from '../send';

export type ProductType = { ID: number; Name: string; DisplayName: string };
type CodeQuery = { phoneNumber: string; siteId?: number; email: string };

const sessionSite = (): Query => ({ SiteId: sessionSiteId(currentState()) });

/** Signing in and out, codes, passwords, the site. */
export const account = {
  /** Without a site id the back end finds the site by the distributor's web address. */
  getAppData: get<{ siteId?: number | null } | undefined, SiteRecord[]>('Api/Account/GetSiteLogoTheme', {
    query: (site): Query => (site?.siteId == null ? { WebURL: settings.distributorWeb } : { SiteId: site.siteId }),
  }),
  Login: post<LoginBody, SignInAnswer>('Api/Account/Login', asBody),
  switchLogin: post<SwitchLoginBody, SignInAnswer>('Api/Account/SwitchUserLogin', asBody),
  getSSOLoginData: get<{ ssoLoginToken: string; siteId: number; LoginTypeId: number }, SignInAnswer>('Api/Account/SSOLogin', {
    query: ({ ssoLoginToken, siteId, LoginTypeId }) => ({ SSOLoginToken: ssoLoginToken, SiteId: siteId, LoginTypeId }),
  }),
  ssoLoginWithEmail: post<SSOLoginWithEmailBody, SignInAnswer>('Api/Account/SSOLoginWithEmail', asBody),
  logUserLoginDetails: post<LogUserLoginDetailsBody, { IsPasswordExpired?: boolean | null } | undefined>(
    'Api/Account/LogUserLoginDetails',
    asBody,
  ),
  logout: whole('POST', 'Api/Account/Logout'),

  getDistributorList: post<DistributorListBody, DistributorAnswer>('Api/Account/FetchingSiteIdByEmail', asBody),
  fetchClientByEmail: post<ClientsByEmailBody, ClientRow[]>('Api/Account/GetClientsByEmail', asBody),

  sendOTP: post<CodeQuery, CodeAnswer>('Api/Account/GetOTP', {
    query: ({ phoneNumber, siteId, email }) => ({ PhoneNumber: phoneNumber, SiteId: siteId, Email: email }),
  }),
  verifyOTP: post<CodeQuery & { otp: string }, CodeAnswer>('Api/Account/VerifyOTP', {
    query: ({ phoneNumber, otp, email, siteId }) => ({ PhoneNumber: phoneNumber, otp, Email: email, SiteId: siteId }),
  }),
  forgotPassword: post<{ siteId?: number; email: string }, SuccessAnswer>('Api/Account/ForgotPassword', {
    query: ({ siteId, email }) => ({ IsAdvisor: false, siteId, email }),
  }),
  resetPassword: post<ChangePasswordBody, SuccessAnswer>('Api/Account/ChangePassword', {
    query: ({ id, oldpassword, password, usertype }) => ({ id, oldpassword, password, usertype }),
    ...asBody,
  }),
  insertProspect: post<InsertProspectBody, ProspectRecord & SuccessAnswer>('Api/Account/InsertProspect', asBody),

  getAppVersion: get<{ siteid?: number }, { AndroidAppVersion?: string | null; iOSAppVersion?: string | null }>(
    'Api/Account/GetAppVersion',
    { params: true },
  ),
  getProducts: get<{ siteId?: number }, ProductType[]>('Api/Site/GetSiteDisplayProductTypes', { query: ({ siteId }) => ({ siteId }) }),
  /** Asks for the site that the session is on, whatever its caller says. */
  getSiteProperties: get<unknown, { Success?: boolean | null; SiteProperties?: any }>('Api/Site/GetSiteProperties', { query: sessionSite }),
  sendFCMToken: post<{ SiteId?: number; ClientId?: number | string; Token: string; AddUser: '1' }>(
    'Api/NotificationConfiguration/InsertNotificationConfigDeviceToken',
    asBody,
  ),
};
