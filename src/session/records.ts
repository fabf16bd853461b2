/** The signed-in user, as the sign-in answers give him. */
export type LoginUser = {
  /** The client id of the member who is signed in. */
  UserId: number;
  SiteId: number;
  Email: string;
  UserName: string;
  Name?: string | null;
  ResetPwdFrequency?: number | null;
  IsShowResetPassword?: boolean | null;
  IsMFRecommendation?: boolean | null;
  IsCMSKCEnabled?: boolean | null;
  IsOnlineFD?: boolean | null;
  MFCentral_Enabled?: boolean | null;
  IsVideoKyc?: boolean | null;
  IsRiskMandatory?: boolean | null;
};

/** `expires` is a date and time without a zone, meant as UTC. */
export type AuthTokenDetails = { access_token: string; expires: string };

/** What sign-in, site switch and single sign-on answer. */
export type SignInAnswer = {
  isSuccess?: boolean | null;
  message?: string | null;
  Message?: string | null;
  Error?: string | null;
  loginUser?: LoginUser | null;
  AuthTokenDetails?: AuthTokenDetails | null;
  siteType?: number | null;
  IsTradeOrderTnC?: boolean | null;
};

/** The distributor's site: its colours, logos and switches. */
export type SiteRecord = {
  SiteId: number;
  SiteType?: number | null;
  SiteTransactionId?: number | null;
  CompanyName?: string | null;
  primaryColor?: string | null;
  secondaryColor?: string | null;
  /** Colours, separated by commas. */
  chartColors?: string | null;
  companylogo?: string | null;
  /** The logo for the dark look. */
  companylogo2?: string | null;
  /** 1 BSE, 2 NSE, 3 MF Utility. */
  ExchangeId?: number | null;
  ClientLoginUrl?: string | null;
  Email?: string | null;
  Mobile?: number | string | null;
  IsSignUpEnable?: boolean | null;
  IsSignUpOTP?: boolean | null;
  IsShowContactSupport?: boolean | null;
  IsKYCThroughNSC?: boolean | null;
  IsDigiLockerEnable?: boolean | null;
};

export type Credentials = { userId: string; password: string };
export type AlertRecord = { isShow: boolean; msg: string; type: string };

/** A distributor's site that an e-mail address belongs to. */
export type DistributorRow = { SiteId: number; SiteName: string; SiteLogo?: string | null };
export type DistributorAnswer = { SiteInfo_?: DistributorRow[] | null; message?: string | null; Error?: string | null };
/** A client of a site, found by e-mail address. */
export type ClientRow = { ID: number; CLIENTCODE: string; CLIENTNAME: string; MOBILE?: number | string | null };

export type SuccessAnswer = { Success?: boolean | null; message?: string | null; Error?: string | null };
/** `AccessToken` comes with a verified code. */
export type CodeAnswer = { IsSuccess?: boolean | null; Message?: string | null; AccessToken?: string | null };

export type LoginBody = {
  username: string;
  password: string;
  remember_me: true;
  logintype: string;
  member: '';
  OTP: '';
  IsLoginFromApp: true;
  SiteId?: number;
};
export type SwitchLoginBody = {
  email: string;
  site?: number;
  /** 0 chooses the site, with client 0; 1 chooses a client. */
  LoginType: 0 | 1;
  client: number | string;
  Password: string;
};
export type DistributorListBody = { EmailId: string; Password: string; IsAdvisor: false };
export type ClientsByEmailBody = { SiteId?: number; Email: string; Password: string };
export type SSOLoginWithEmailBody = {
  username: string;
  remember_me: false;
  logintype: string;
  IsSSOLogin: true;
  SiteIdParam?: number;
  ID?: number | string;
};
export type LogUserLoginDetailsBody = {
  UserName?: string;
  UserType: 'C';
  UserId?: number;
  ResetPwdFrequency?: string;
  IsShowResetPassword?: string;
  Source: 'Mobile';
};
export type ChangePasswordBody = { id?: number | string; oldpassword: string; password: string; usertype: 'c' };
