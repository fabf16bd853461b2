import { Platform } from 'react-native';
import { navigate } from '../../core/navigation/Navigation';
import { appInfo } from '../../core/platform/appInfo';
import { push } from '../../core/platform/push';
import { askToTrack } from '../../core/platform/tracking';
import { dispatch } from '../../core/store/current';
import { home } from '../../state/home/slice';
import { about } from './requests';

/** The one site whose app does not ask to track. */
const SITE_WITHOUT_TRACKING = 234;

/** What goes out each time the dashboard opens. Nothing waits for it, and none of it says that it failed. */
export function startRequests(showPopup: (hasPopup: boolean) => void) {
  const { siteId } = about();
  dispatch(home.getBannerRequest({ params: { site_id: siteId ?? '' }, onSuccess: showPopup }));
  registerForPush().catch(() => {});
  dispatch(home.getAppVersionRequest({ params: { siteid: siteId }, onSuccess: offerUpdate }));
  if (siteId !== SITE_WITHOUT_TRACKING) askToTrack().catch(() => {});
  dispatch(home.getTop5KCContentRequest({ site_id: siteId ?? '' }));
}

async function registerForPush() {
  const Token = await push.token();
  const { siteId, userId } = about();
  if (userId) dispatch(home.sendFCMTokenRequest({ data: { SiteId: siteId, ClientId: userId, Token, AddUser: '1' } }));
}

function offerUpdate({ iOSAppVersion, AndroidAppVersion }: { iOSAppVersion?: string; AndroidAppVersion?: string } = {}) {
  const newest = Platform.OS === 'ios' ? iOSAppVersion : AndroidAppVersion;
  if (newest && newest !== appInfo.version) navigate('AppUpdate');
}
