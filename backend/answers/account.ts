import type { Answers, Ask } from '../ask.ts';
import { allClients, clientsOn, type Account } from '../data/accounts.ts';
import { platformSite } from '../data/sites.ts';

/** What a client types is the account's user id; the app later sends its e-mail address too. */
const belongsTo = (account: Account, name: unknown) => name === account.userId || name === account.email;

/** Site 0 and client 0 stand for "none chosen yet". */
function switchTo({ account, data }: Ask, { email, site, client }: { email: string; site: unknown; client: unknown }) {
  if (!account || account.inactive || !belongsTo(account, email)) return { isSuccess: false, Message: 'Your account is inactive.' };
  const members = clientsOn(account, Number(site));
  if (Number(client) && !members.includes(Number(client)))
    return { isSuccess: false, Message: 'This client does not belong to your account.' };
  return { isSuccess: true, ...data.signIn(account, Number(client) || members[0], Number(site) || undefined) };
}

const address = ({ query }: Ask) => `${query.PhoneNumber}/${query.Email}`;

/** Who has proved that a number or an e-mail address is his may act for the clients that are registered with it. */
const holderOf = ({ query: { PhoneNumber, Email }, data }: Ask): Account => ({
  userId: Email || PhoneNumber,
  password: '',
  email: Email,
  clients: data.clients.filter(({ MOBILE, EMAIL }) => (PhoneNumber ? MOBILE === PhoneNumber : EMAIL === Email)).map(({ ID }) => ID),
});

/** Signing in and out, passwords and codes, the site. */
export const account: Answers = {
  // Refusals come with status 200: a 401 means that a token has expired.
  'POST Api/Account/Login': ({ body, data }: Ask) => {
    const found = data.accounts.find(({ userId }) => userId === body.username);
    if (!found || found.password !== body.password) return { isSuccess: false, message: 'invalid_grant ,Invalid UserId or password' };
    if (found.refused) return { isSuccess: false, message: found.refused };
    return { isSuccess: true, ...data.signIn(found) };
  },
  'POST Api/Account/SwitchUserLogin': (ask: Ask) => switchTo(ask, ask.body),
  'GET Api/Account/SwitchUserLogin': (ask: Ask) => switchTo(ask, ask.query as never),
  'POST Api/Account/SSOLoginWithEmail': ({ account: owner, body, data }: Ask) => {
    if (!owner || !allClients(owner).includes(Number(body.ID)))
      return { isSuccess: false, message: 'This client does not belong to your account.' };
    return { isSuccess: true, ...data.signIn(owner, Number(body.ID), Number(body.SiteIdParam)) };
  },
  'POST Api/Account/LogUserLoginDetails': ({ account: owner }: Ask) => ({ IsPasswordExpired: owner?.passwordExpired ?? false }),
  'POST Api/Account/Logout': ({ headers, data }: Ask) => {
    data.tokens.delete(headers.authorization!.split(' ')[1]);
    return null;
  },

  'POST Api/Account/FetchingSiteIdByEmail': ({ account: owner, body, data }: Ask) => {
    const ids = owner && belongsTo(owner, body.EmailId) ? [data.sites[0].SiteId, ...Object.keys(owner.elsewhere ?? {}).map(Number)] : [];
    const sites = data.sites.filter(({ SiteId }) => ids.includes(SiteId));
    return {
      SiteInfo_: sites.map(({ SiteId, CompanyName, companylogo }) => ({
        SiteId,
        SiteName: CompanyName,
        SiteLogo: companylogo.replace('.', '-mark.'),
      })),
      message: sites.length ? null : 'No distributor knows this address.',
    };
  },
  'POST Api/Account/GetClientsByEmail': ({ account: owner, body, data }: Ask) => {
    const ids = owner && belongsTo(owner, body.Email) ? clientsOn(owner, Number(body.SiteId)) : [];
    return data.clients
      .filter(({ ID }) => ids.includes(ID))
      .map(({ ID, CLIENTCODE, CLIENTNAME, MOBILE }) => ({ ID, CLIENTCODE, CLIENTNAME, MOBILE: MOBILE || null }));
  },

  'POST Api/Account/ForgotPassword': ({ query, data }: Ask) =>
    data.accounts.some(({ email }) => email === query.email.toLowerCase())
      ? { Success: true, message: 'We have sent you an email with the next steps.' }
      : { Success: false, message: 'This email is not registered with us.' },
  'POST Api/Account/ChangePassword': ({ account: owner, body }: Ask) => {
    if (!owner || body.oldpassword !== owner.password) return { Success: false, message: 'The old password is not right.' };
    Object.assign(owner, { password: body.password, passwordExpired: false });
    return { Success: true, message: 'Your password has been changed.' };
  },
  'POST Api/Account/GetOTP': (ask: Ask) => {
    if (!ask.query.PhoneNumber && !ask.query.Email) return { IsSuccess: false, Message: 'Give a mobile number or an email.' };
    ask.data.codes.set(address(ask), process.env.ONE_TIME_CODE ?? '123456');
    return { IsSuccess: true, Message: 'OTP sent successfully' };
  },
  'POST Api/Account/VerifyOTP': (ask: Ask) => {
    const sent = ask.data.codes.get(address(ask));
    if (!sent || sent !== ask.query.otp) return { IsSuccess: false, Message: 'The OTP is not right.' };
    ask.data.codes.delete(address(ask));
    return { IsSuccess: true, Message: 'OTP verified', AccessToken: ask.data.signIn(holderOf(ask)).AuthTokenDetails.access_token };
  },

  'GET Api/Account/GetSiteLogoTheme': ({ query, data, origin }: Ask) => {
    const site = Number(query.SiteId) ? data.sites.find(({ SiteId }) => SiteId === Number(query.SiteId)) : platformSite();
    // This back end is the distributor's web portal too: what opens in the app ends on its pages.
    return site ? [{ ...site, ClientLoginUrl: origin }] : { isSuccess: false, message: 'There is no such site.' };
  },
  'GET Api/Account/GetAppVersion': {},
  'GET Api/Site/GetSiteDisplayProductTypes': [
    { ID: 1, Name: 'MF', DisplayName: 'MF' },
    { ID: 2, Name: 'Stocks', DisplayName: 'Stocks' },
    { ID: 5, Name: 'Fixed Deposit', DisplayName: 'Fixed Deposit' },
    { ID: 4, Name: 'PMS', DisplayName: 'PMS' },
    { ID: 34, Name: 'Corporate Bonds', DisplayName: 'Corporate Bonds' },
    { ID: 61, Name: 'Life Insurance', DisplayName: 'Insurance' },
    { ID: 62, Name: 'Health Insurance', DisplayName: 'Insurance' },
    { ID: 8, Name: 'NPS', DisplayName: 'NPS' },
  ],
  'GET Api/Site/GetSiteProperties': { Success: true, SiteProperties: { isBRBPExecution: true } },
  'POST Api/NotificationConfiguration/InsertNotificationConfigDeviceToken': null,
};
