import { useEffect, useState } from 'react';
import { useSelector } from '../core/store/hooks';
import { Storage } from '../core/utils/Storage';
import { CONST } from '../theme/constants';
import { siteRecord } from './selectors';

/** Whether new clients may sign up at this distributor's, as the latest site data say. */
export function useSignUpOffered() {
  const arrived = useSelector(state => state.Auth.isDataFetch === true);
  const allowed = useSelector(state => {
    const site = siteRecord(state);
    return Boolean(site?.IsSignUpEnable && site.ExchangeId && CONST.MAIN_SITE_ID);
  });
  const [offered, setOffered] = useState(false);

  useEffect(() => {
    if (!arrived) return; // a sign-in empties the session first: the offer stands meanwhile
    setOffered(allowed);
    Storage.setItem(CONST.STORAGE.ISSIGNUP, allowed).catch(() => {});
  }, [arrived, allowed]);
  return offered;
}
