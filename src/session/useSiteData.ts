import NetInfo from '@react-native-community/netinfo';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';
import { currentState, dispatch } from '../core/store/current';
import { useSelector } from '../core/store/hooks';
import { CONST } from '../theme/constants';
import { isOnline } from '../theme/InternetCheck';
import { siteId } from './selectors';
import { session } from './slice';

const askForSite = () => void dispatch(session.getAppDataRequest({ siteId: siteId(currentState()) ?? CONST.MAIN_SITE_ID }));

/**
 * Asks for the site's colours, logo and switches when the sign-in form opens, and again when the session was emptied: a refusal would
 * leave the form without the site's look. What could not be had is asked for anew when the client comes back to the app, or the line
 * to the device. While somebody signs in or up, he asks himself.
 */
export function useSiteData(isSigningIn: boolean) {
  const isEmptied = useSelector(({ Auth }) => Auth.isDataFetch === undefined);
  const asked = useRef(false);
  useEffect(() => {
    if (isSigningIn || (asked.current && !isEmptied)) return;
    asked.current = true;
    askForSite();
  }, [isEmptied, isSigningIn]);

  const isInView = useIsFocused();
  const askAgain = useEffectEvent(() => {
    if (isInView && !isSigningIn && currentState().Auth.isDataFetch !== true) askForSite();
  });
  useEffect(() => onReturn(() => askAgain()), []);
}

/** Gives what ends the listening. */
function onReturn(work: () => void) {
  const front = AppState.addEventListener('change', state => void (state === 'active' && work()));
  let wasOnline: boolean | null = true;
  const endLine = NetInfo.addEventListener(state => {
    const isBack = isOnline(state) && !wasOnline;
    wasOnline = isOnline(state);
    if (isBack) work();
  });
  return () => {
    front.remove();
    endLine();
  };
}
