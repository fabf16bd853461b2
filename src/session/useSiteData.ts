import { useEffect, useRef } from 'react';
import { currentState, dispatch } from '../core/store/current';
import { useSelector } from '../core/store/hooks';
import { CONST } from '../theme/constants';
import { siteId } from './selectors';
import { session } from './slice';

/**
 * Asks for the site's colours, logo and switches when the screen opens, and again whenever the session was emptied:
 * each attempt to sign in begins so, and a refusal would leave the form without the site's look.
 */
export function useSiteData() {
  const emptied = useSelector(({ Auth }) => Auth.isDataFetch === undefined);
  const asked = useRef(false);
  useEffect(() => {
    if (asked.current && !emptied) return;
    asked.current = true;
    dispatch(session.getAppDataRequest({ siteId: siteId(currentState()) ?? CONST.MAIN_SITE_ID }));
  }, [emptied]);
}
