import type { Route } from '../core/navigation/Navigation';
import { currentState, dispatch } from '../core/store/current';
import { recordOf } from '../core/store/fields';
import type { RootState } from '../core/store/RootState';
import { CONST } from '../theme/constants';
import { Popup } from '../theme/Popup';
import { BioMetricFunction } from './BioMetricFunction';
import { loginUser, SIGN_IN_ANEW, storedCredentials } from './selectors';
import { session } from './slice';

const { BIOMETRIC } = CONST;

const MESSAGES: Record<string, string> = {
  [BIOMETRIC.FACE]: 'Sign in with Face ID',
  [BIOMETRIC.BIOMETRICS]: 'Sign in with biometrics',
  [BIOMETRIC.TOUCH]: 'Sign in with Touch ID',
};

/**
 * Where a restored session goes on: a choice that the client has not made yet comes first. Nowhere when the app was closed
 * in the middle of a sign-in, before it was known who he is.
 */
export function routeOf(state: RootState): Route | undefined {
  const { isMultipleDistributor, switchLoginData, selectedMembers, membersList, isSSOLoginWithEmail } = state.Auth;
  if (isMultipleDistributor && !recordOf(switchLoginData)?.loginUser?.SiteId) {
    return { name: 'Distributor', params: { email: loginUser(state)?.Email } };
  }
  if (selectedMembers?.length) return { name: 'Dashboard' };
  if (Array.isArray(membersList)) return { name: 'MembersList' };
  return isSSOLoginWithEmail ? { name: 'Dashboard' } : undefined;
}

/** Lets the client of a restored session in by finger, face or PIN. Gives the screen to open once he is recognised. */
export async function reenter() {
  const { isLogined, loginData } = currentState().Auth;
  if (isLogined !== true) return undefined;
  const sensor = await BioMetricFunction.checkSensor().catch(() => undefined);
  if (sensor === BIOMETRIC.NONE) {
    const credentials = storedCredentials(currentState());
    dispatch(session.clearLoginDataRequest());
    Popup.error(credentials ? 'Please set biometric to login into the app directly using biometric' : SIGN_IN_ANEW);
  }
  const message = sensor && MESSAGES[sensor];
  if (!message) return undefined;
  const outcome = (await BioMetricFunction.showModal(message)) ?? (await BioMetricFunction.showModal(message));
  // While the prompt was up, the client may have begun to sign in with a password.
  return outcome === true && currentState().Auth.loginData === loginData ? routeOf(currentState()) : undefined;
}
