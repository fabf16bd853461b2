import { recordOf, rowsOf } from '../core/store/fields';
import type { RootState } from '../core/store/RootState';

/** The last sign-in answer, with its token as it was renewed since. */
export const signInRecord = ({ Auth }: RootState) => recordOf(Auth.loginData);
/** Who is signed in: his client id is `UserId`, and he brings the feature switches. */
export const loginUser = (state: RootState) => signInRecord(state)?.loginUser;
/** The site of nearly every request. */
export const siteId = (state: RootState) => loginUser(state)?.SiteId;
/**
 * The one client whose holdings and orders the product screens show, and for whom an order is: the member whose pages are
 * open, else the only one selected. Who looks at several members acts for himself.
 */
export const clientIdOnView = (state: RootState) => {
  const { selectUserId, selectedMembers } = state.Auth;
  return selectUserId ?? (selectedMembers.length === 1 ? selectedMembers[0] : loginUser(state)?.UserId);
};
/** The distributor's colours, logos and switches. */
export const siteRecord = ({ Auth }: RootState) => rowsOf(Auth.appData).at(0);

/** What signs the client in again without him. Who signed up with a code has no password. */
export const storedCredentials = ({ Auth: { userIdPassword } }: RootState) =>
  userIdPassword?.userId && userIdPassword.password ? userIdPassword : undefined;
export const SESSION_EXPIRED = 'Session expired. Please login again.';
/** All that is left to say when there is nothing to sign in with. */
export const SIGN_IN_ANEW = `${SESSION_EXPIRED} If you have no password yet, verify your number again with "Sign Up".`;

/** The site that the client switched to, for the few calls that ask for it before the signed-in user's own. */
export const sessionSiteId = (state: RootState): number | undefined =>
  recordOf(state.Auth.switchLoginData)?.loginUser?.SiteId || siteId(state);
