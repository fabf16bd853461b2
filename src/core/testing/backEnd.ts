import { afterAll, beforeEach } from 'vitest';
import { createBackEnd } from '../../../backend/server';
import { setAccessToken } from '../api/accessToken';

/** The sample back end, in the test's own process. It is there before any test loads the app, which reads its address only once. */
export const backEnd = createBackEnd({ log: line => console.error(line) });

process.env.EXPO_PUBLIC_API_URL = await backEnd.start();

/** Signs in without the form, as one of the account's clients. Gives the user record. */
export function signInAs(userId: string, clientId?: number) {
  const account = backEnd.data.accounts.find(one => one.userId === userId)!;
  const { loginUser, AuthTokenDetails } = backEnd.data.signIn(account, clientId);
  setAccessToken(AuthTokenDetails.access_token);
  return loginUser;
}

beforeEach(() => backEnd.reset());
afterAll(() => backEnd.stop());
