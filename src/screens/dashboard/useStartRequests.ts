import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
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
export function useStartRequests() {
  const isInView = useIsFocused();
  const [hasPopup, setHasPopup] = useState(false);
  const [hasUpdate, setHasUpdate] = useState(false);

  const start = useEffectEvent(() => {
    const { siteId } = about();
    dispatch(home.getBannerRequest({ params: { site_id: siteId ?? '' }, onSuccess: setHasPopup }));
    registerForPush().catch(() => {});
    dispatch(home.getAppVersionRequest({ params: { siteid: siteId }, onSuccess: versions => setHasUpdate(isOther(versions)) }));
    if (siteId !== SITE_WITHOUT_TRACKING) askToTrack().catch(() => {});
    dispatch(home.getTop5KCContentRequest({ site_id: siteId ?? '' }));
  });
  useEffect(() => start(), []);

  // The client may have gone on to a form meanwhile.
  useEffect(() => {
    if (!hasUpdate || !isInView) return;
    setHasUpdate(false);
    navigate('AppUpdate');
  }, [hasUpdate, isInView]);

  return { hasPopup, closePopup: () => setHasPopup(false) };
}

async function registerForPush() {
  const Token = await push.token();
  const { siteId, userId } = about();
  if (userId) dispatch(home.sendFCMTokenRequest({ data: { SiteId: siteId, ClientId: userId, Token, AddUser: '1' } }));
}

/** In a browser there is nothing to update. */
function isOther({ iOSAppVersion, AndroidAppVersion }: { iOSAppVersion?: string | null; AndroidAppVersion?: string | null } = {}) {
  const newest = Platform.select({ ios: iOSAppVersion, android: AndroidAppVersion });
  return Boolean(newest) && newest !== appInfo.version;
}
