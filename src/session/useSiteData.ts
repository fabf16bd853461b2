import { useEffect, useRef } from 'react';
import { currentState, dispatch } from '../core/store/current';
import { useSelector } from '../core/store/hooks';
import { CONST } from '../theme/constants';
import { siteId } from './selectors';
import { session } from './slice';

/**
 * Asks for the site's colours, logo and switches when the sign-in form opens, and again when the session was emptied: a refusal would
 * leave the form without the site's look. While somebody signs in, the sign-in asks itself.
 */
export function useSiteData(isSigningIn: boolean) {
  const isMissing = useSelector(({ Auth }) => Auth.isDataFetch === undefined);
  const asked = useRef(false);
  useEffect(() => {
    if (isSigningIn || (asked.current && !isMissing)) return;
    asked.current = true;
    dispatch(session.getAppDataRequest({ siteId: siteId(currentState()) ?? CONST.MAIN_SITE_ID }));
  }, [isMissing, isSigningIn]);
}
