import dayjs from 'dayjs';
import { recordOf } from '../../../core/store/fields';
import type { RootState } from '../../../core/store/RootState';
import { textOf } from '../../../core/utils/texts';
import { siteId } from '../../../session/selectors';

/** Asks for a code for the signed-in client's whole history up to today. It names him: log none of it. */
export function otpQuery(state: RootState) {
  const profile = recordOf(state.Home.clientProfileInfo)?.ClientProfileDetail;
  return {
    siteId: siteId(state),
    pan: profile?.PanNo ?? '',
    mobile: textOf(profile?.PrimaryMobileNo),
    fromDate: '01-Jan-1990',
    toDate: dayjs().format('DD-MMM-YYYY'),
    showtype: 'Balance',
  };
}
