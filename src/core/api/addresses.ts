import { CONST } from '../../theme/constants';

/** Every address ends in "/". */
export const BASE_URL = CONST.IS_DEVELOPING_MODE ? CONST.BASE_URL.DEV : CONST.BASE_URL.PROD;
export const KELMOR_BASEURL = CONST.BASE_URL.PROD;

/** Site 3 takes fund research from the live platform even in a test build. */
export const getKelmorBaseURL = () => (Number(CONST.MAIN_SITE_ID) === 3 ? KELMOR_BASEURL : BASE_URL);

/** Prefixes of picture addresses; the file's name follows. */
export const IMAGES_PATH = {
  PROFILE: `${BASE_URL}assets/images/avatars/`,
  SITE_LOGO: `${BASE_URL}Images/SiteLogo/`,
  STOCK_IMAGE: `${BASE_URL}Images/AMC/`,
  FUND_LOGO: `${BASE_URL}Images/MFThemeFundLogo/`,
  KC_MEDIA: `${CONST.BASE_URL.CMS_BASE_URL}static/`,
} as const;
