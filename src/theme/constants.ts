import { settings } from '../core/settings';
import { i18Key, i18n } from '../i18n';
import { IMAGES } from './images';

/** The fixed values that the whole app shares. */
export const CONST = {
  // A request's status field is null while it runs, then one of these.
  SUCCESS: true,
  FAILED: false,
  NULL: null,
  /** `statusCode` (or `Status`) of an answer that succeeded. */
  STATUS_CODE: 1,
  SUCCESS_STATUS: 200,

  INTERNET_CONNECTION_ERROR: 'Please check your internet',
  SERVER_ERROR_MSG: 'We are under maintenance. We will be back soon.',

  BASE_URL: { DEV: settings.testApi, PROD: settings.api, CMS_BASE_URL: settings.content },
  /** True sends every call to the test back end. */
  IS_DEVELOPING_MODE: false,
  LOGIN_TYPE: 'client',
  MAIN_SITE_ID: settings.site,

  // Keys of the device's storage.
  THEME: 'THEME',
  STORAGE: {
    USERID: 'userId',
    SESSION_GUID: 'session_guid',
    LANGUAGE: 'current_language',
    LOGO: 'appLogo',
    ISSIGNUP: 'signup',
    STOREURL: 'store_url',
    EMAIL: 'email',
    PRIMARY_EMAIL: 'primary_email',
    BENCHMARK: 'benchmark',
  },

  LIMIT: 25,
  DEFAULT_LIMIT: 10,
  DESC: 'desc',
  ASC: 'asc',
  TRANSACTION_DATE: 'TransactionDate',
  TRANSACTIONTYPES: [
    'Redemption',
    'Additional',
    'Additional(SIP)',
    'SWP',
    'STP',
    'STP-IN',
    'STP-OUT',
    'Switch',
    'Dividend-Payout',
    'Dividend-Reinvest',
    'Fresh',
    'BUY',
    'Inflow',
    'Outflow',
    'Dividend',
    'Bonus',
    'Split',
  ],

  PRODUCT_TYPES: {
    MUTUAL_FUND: 1,
    STOCKS: 2,
    PMS: 4,
    FD: 5,
    AIF: 7,
    NPS: 8,
    PRIVATE_EQUITY: 9,
    UNLISTED_EQUITY: 14,
    NCD: 21,
    GOVERNMENT_BONDS: 33,
    CORPORATE_BONDS: 34,
    MARKET_LINK_DEB: 35,
    STRUCTURE_BONDS: 36,
    P2P: 38,
    STRUCTURE_DEB: 43,
    IE: 44,
    /** The same as `IE`, under the name that the family screens use. */
    INTERNATIONAL_EQUITIES: 44,
    SGB: 45,
    G_SEC: settings.gsecType,
    G_SECS: settings.gsecType,
    /** Not a product type of the back end: the dashboard adds it for clients with policies. */
    INSURANCE: 'INSURANCE',
  },
  mandate_types: { physical_mandate: 1, xsip_mandate: 3, nach_e_mandate: 4 },
  BIOMETRIC: { TOUCH: 'touch', FACE: 'face', BIOMETRICS: 'Biometrics', NONE: 'none' },
  /** The codes are the app's own: Marathi is "ma" and Kannada "ka". */
  LANGUAGES: {
    ENGLISH: { LABEL: 'English', CODE: 'en' },
    HINDI: { LABEL: 'Hindi', CODE: 'hi' },
    MARATHI: { LABEL: 'Marathi', CODE: 'ma' },
    GUJARATI: { LABEL: 'Gujarati', CODE: 'gu' },
    TAMIL: { LABEL: 'Tamil', CODE: 'ta' },
    TELUGU: { LABEL: 'Telugu', CODE: 'te' },
    MALAYALAM: { LABEL: 'Malayalam', CODE: 'ml' },
    KANNADA: { LABEL: 'Kannada', CODE: 'ka' },
  },
  /** Read anew each time, so that the texts follow the language. */
  get CLIENT_LANDING_PAGE_OPTIONS() {
    return [
      { id: 1, txt: i18n.t(i18Key.TRANSACTION), isSelected: true },
      { id: 2, txt: i18n.t(i18Key.CASHFLOW), isSelected: false },
    ];
  },

  activeOpacity: 0.7,
  hitSlope: { left: 8, right: 8, top: 8, bottom: 8 },
  SHADOW_DISTANCE: 6,
  OVERLAY_85: 0.85,
  RUPEE: '₹',
  LINE_GRAPH_WIDTH: 1,
  /** Seconds until a one-time code may be sent again. */
  EXPIRED_TIME: 60,

  FD_Features: [
    { title: 'Higher And Fixed Returns', image: IMAGES.FD_Grow },
    { title: 'Deposit Start At Just 5000', image: IMAGES.FD_Deposit },
    { title: 'Fixed Returns Upon Maturity', image: IMAGES.FD_Plant },
    { title: 'Flexible Tenure Of To 5years', image: IMAGES.FD_Timer },
    { title: 'SR Citizens Can Earn Extra 0.25', image: IMAGES.FD_Seniors },
    { title: 'Benefits Of Compounding', image: IMAGES.FD_Compounding },
  ],
  CFD_Features: [
    { title: 'Min Investment', subTitle: '₹ 5000', image: IMAGES.FD_Compounding },
    { title: 'Highest Returns', subTitle: '9.45%', image: IMAGES.FD_Grow },
    { title: 'Lockin Period', subTitle: '3 Months', image: IMAGES.LOCK_GREEN_ROUND },
    { title: 'Senior Citizen', subTitle: '0.5%', image: IMAGES.FD_Seniors },
    { title: 'Woman', subTitle: '0.10%', image: IMAGES.WOMAN },
    { title: 'Stable Rating', subTitle: 'ICRA - AA+', image: IMAGES.RATING_METER },
  ],
} as const;
