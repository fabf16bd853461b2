import { randomUUID } from 'node:crypto';
import { accounts, MAIN_SITE, type Account } from './accounts.ts';
import { clients } from './clients.ts';
import { contentItems } from './content.ts';
import { localTime } from './days.ts';
import { folios } from './folios.ts';
import { holdings, onStatement, positions } from './holdings.ts';
import { policies } from './insurance.ts';
import { pastOrders } from './orders.ts';
import { riskProfiles } from './riskProfiles.ts';
import type { Scheme } from './schemes.ts';
import { sites } from './sites.ts';
import { bankAccounts, goals, mandates, tradingAccounts } from './trading.ts';

const DAY = 86_400;

/** `asked` is the time in milliseconds; `clients` are those that it covers. */
export type Statement = { ID: number; ClientId: number; clients: string; asked: number; AsOnDate: string };

/** Everything the back end knows: made anew for each server, and changed by what the app writes. */
export function createData() {
  const tokens = new Map<string, { account: Account; clientId: number; expires: number }>();
  const everyone = clients();
  const accountsToTrade = tradingAccounts(everyone);
  const banks = bankAccounts(everyone);
  const mandatesOfAll = mandates();
  const profiles = riskProfiles();
  const past = pastOrders({ accounts: accountsToTrade, banks, mandates: mandatesOfAll, profiles });
  const held = positions();
  /** What everybody holds now; settled orders change it. */
  const allHoldings = (daysAgo?: number) => holdings({ positions: held, orders: past.orders, clients: everyone }, daysAgo);
  return {
    tokens,
    accounts: accounts(),
    clients: everyone,
    /** The first one is the sample distributor's own. */
    sites: sites(),
    /** The code sent to each mobile number and e-mail address. */
    codes: new Map<string, string>(),
    /** What clients have filled in to open an account. */
    openings: new Map<number, Record<string, any>>(),
    tradingAccounts: accountsToTrade,
    goals: goals(everyone),
    bankAccounts: banks,
    mandates: mandatesOfAll,
    ...past,
    positions: held,
    /** Funds that were bought elsewhere: a statement import moves them to `positions`. */
    statement: onStatement(),
    holdings: allHoldings,
    policies: policies(),
    riskProfiles: profiles,
    /** Client statements that were asked for, the newest first. */
    statements: [] as Statement[],
    /** The newest first. */
    imports: [{ ClientId: 101, AddDate: localTime(Date.now() - 23 * DAY * 1000) }],
    /** Profile pictures as base64, by client. */
    pictures: new Map<number, string>(),
    documents: [] as { ID: number; ClientId: number; DocumentName: string }[],
    get folios() {
      return folios(allHoldings());
    },
    content: contentItems(),
    cart: [] as { MFAddToCartId: number; ClientId: number; scheme: Scheme }[],
    /** The id of the row that was added last. No other one gets it, also when it is gone. */
    lastCartRow: 700,
    /** Applications for corporate deposits; the state is 0 until the issuer's page ends with 1 (paid) or 2 (failed). */
    deposits: [] as { TransactionNo: string; OrderId: number; ClientId: number; scheme: string; state: number }[],
    /** A new token for an account, and the user record that goes with it. */
    signIn(account: Account, clientId = account.clients[0] ?? 0, SiteId = MAIN_SITE) {
      const expires = Date.now() + (account.tokenLife ?? DAY) * 1000;
      const access_token = randomUUID();
      tokens.set(access_token, { account, clientId, expires });
      return {
        loginUser: {
          UserId: clientId,
          SiteId,
          Email: account.email,
          UserName: account.userId,
          Name: everyone.find(({ ID }) => ID === clientId)?.CLIENTNAME ?? account.userId,
          ResetPwdFrequency: 90,
          IsShowResetPassword: false,
          IsMFRecommendation: true,
          IsCMSKCEnabled: true,
          IsOnlineFD: true,
          MFCentral_Enabled: true,
          IsVideoKyc: false,
          IsRiskMandatory: false,
        },
        // In UTC, without a zone.
        AuthTokenDetails: { access_token, expires: new Date(expires).toISOString().slice(0, 19) },
        siteType: 1,
        IsTradeOrderTnC: false,
      };
    },
  };
}
export type Data = ReturnType<typeof createData>;
