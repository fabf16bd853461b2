import { use, useEffect, useState } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { IMAGES_PATH } from '../core/api/addresses';
import { useSelector } from '../core/store/hooks';
import { Storage } from '../core/utils/Storage';
import { CONST } from '../theme/constants';
import { IMAGES } from '../theme/images';
import { ThemeContext } from '../theme/ThemeContext';
import { siteRecord } from './selectors';

/** The distributor's logo: at once as the device knows it, then as the site's data name it. The platform's app shows its own. */
export function useSiteLogo(): ImageSourcePropType | undefined {
  const { dark } = use(ThemeContext);
  const light = useSelector(state => siteRecord(state)?.companylogo);
  const forDark = useSelector(state => siteRecord(state)?.companylogo2);
  const file = (dark && forDark) || light || forDark;
  const [address, setAddress] = useState<string>();

  useEffect(() => {
    if (file) {
      setAddress(IMAGES_PATH.SITE_LOGO + file);
      Storage.setItem(CONST.STORAGE.LOGO, IMAGES_PATH.SITE_LOGO + file).catch(() => {});
      return;
    }
    Storage.getItem<string>(CONST.STORAGE.LOGO).then(
      kept => setAddress(shown => shown ?? kept ?? undefined),
      () => {},
    );
  }, [file]);

  if (!CONST.MAIN_SITE_ID) return IMAGES.APP_LOGO;
  return address ? { uri: address } : undefined;
}
