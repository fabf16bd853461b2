/*
 * Builds the request bodies for signing in, switching site or client, looking up distributors and
 * clients, single sign-on and the login log. Each builder only shapes its arguments into a new
 * object and leaves sending to the caller.
 */
import { CONST } from '../theme/constants';
import type {
  ClientsByEmailBody,
  Credentials,
  DistributorListBody,
  LoginBody,
  LoginUser,
  LogUserLoginDetailsBody,
  SSOLoginWithEmailBody,
  SwitchLoginBody,
} from './records';

/** What signing in sends. The order of the fields is the back end's. */

/** Only the sign-in form names the site. */
export const loginBody = ({ userId, password }: Credentials, SiteId?: number): LoginBody => ({
  username: userId,
  password,
  remember_me: true,
  logintype: CONST.LOGIN_TYPE,
  member: '',
  OTP: '',
  IsLoginFromApp: true,
  ...(SiteId !== undefined && { SiteId }),
});

/** Chooses a site, or a client of the site. */
export const switchLoginBody = (email: string, password = '', site?: number, client?: number | string): SwitchLoginBody => ({
  email,
  site,
  LoginType: client === undefined ? 0 : 1,
  client: client ?? 0,
  Password: password,
});

export const distributorListBody = (EmailId: string, Password = ''): DistributorListBody => ({ EmailId, Password, IsAdvisor: false });

/**
 * Unlike in `loginBody`, the `SiteId` key is there even when no site is given; its value is then
 * undefined.
 */
export const clientsByEmailBody = (Email: string, Password = '', SiteId?: number): ClientsByEmailBody => ({ SiteId, Email, Password });

/**
 * The site comes before the ID. Both may be numbers, so the compiler does not notice when they are
 * swapped.
 */
export const ssoLoginWithEmailBody = (username: string, SiteIdParam?: number, ID?: number | string): SSOLoginWithEmailBody => ({
  username,
  remember_me: false,
  logintype: 'client',
  IsSSOLogin: true,
  SiteIdParam,
  ID,
});

/**
 * Null and undefined both become undefined, but 0 and false survive as "0" and "false", which a
 * truthiness test would lose.
 */
const asText = (value: unknown) => (value === undefined || value === null ? undefined : String(value));

/**
 * Works without a user too: the four fields read from him are then undefined, and `UserType` and
 * `Source` keep their fixed values.
 */
export const logUserLoginDetailsBody = (user: LoginUser | null | undefined): LogUserLoginDetailsBody => ({
  UserName: user?.UserName,
  UserType: 'C',
  UserId: user?.UserId,
  ResetPwdFrequency: asText(user?.ResetPwdFrequency),
  IsShowResetPassword: asText(user?.IsShowResetPassword),
  Source: 'Mobile',
});
