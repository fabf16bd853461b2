import { currentState } from '../core/store/current';
import type { RootState } from '../core/store/RootState';
import { CONST } from '../theme/constants';
import { siteRecord } from './selectors';

/** Whether the site sends its codes to the mobile number; else they go to the e-mail address. */
export const sendsToMobile = (state: RootState) => siteRecord(state)?.IsSignUpOTP === true;

/** Only the address to which the code goes travels. */
export function codeAddress(email: string, mobile: string) {
  const toMobile = sendsToMobile(currentState());
  return { email: toMobile ? '' : email.trim(), phoneNumber: toMobile ? mobile.trim() : '', siteId: CONST.MAIN_SITE_ID };
}
