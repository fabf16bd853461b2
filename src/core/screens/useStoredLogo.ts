import { useEffect, useState } from 'react';
import { CONST } from '../../theme';
import { Storage } from '../utils/Storage';

/** The address of the site's logo, as the sign-in screens keep it; empty when there is none. */
export function useStoredLogo() {
  const [logo, setLogo] = useState('');
  useEffect(() => {
    Storage.getItem<string>(CONST.STORAGE.LOGO).then(
      stored => stored && setLogo(stored),
      () => {},
    );
  }, []);
  return logo;
}
