/**
 * What differs from one installation to the next. Each is set when the app is built, through an
 * EXPO_PUBLIC_ variable (the README lists them); without one the app talks to the local sample back end.
 */
const variables = {
  api: process.env.EXPO_PUBLIC_API_URL,
  testApi: process.env.EXPO_PUBLIC_TEST_API_URL,
  content: process.env.EXPO_PUBLIC_CONTENT_URL,
  distributorWeb: process.env.EXPO_PUBLIC_DISTRIBUTOR_URL,
  portal: process.env.EXPO_PUBLIC_PORTAL_URL,
  publicPosts: process.env.EXPO_PUBLIC_POSTS_URL,
  fdPayment: process.env.EXPO_PUBLIC_FD_PAYMENT_URL,
  testFdPayment: process.env.EXPO_PUBLIC_TEST_FD_PAYMENT_URL,
  site: process.env.EXPO_PUBLIC_SITE_ID,
  gsecType: process.env.EXPO_PUBLIC_GSEC_PRODUCT_TYPE,
  terms: process.env.EXPO_PUBLIC_TERMS_URL,
  kycPublicKey: process.env.EXPO_PUBLIC_KYC_PUBLIC_KEY,
  kycPrivateKey: process.env.EXPO_PUBLIC_KYC_PRIVATE_KEY,
  kycUserSuffix: process.env.EXPO_PUBLIC_KYC_USER_SUFFIX,
  clientBrand: process.env.EXPO_PUBLIC_CLIENT_BRAND,
};

const SAMPLE_BACK_END_PORT = 4388;

/** The machine that serves the app's script also runs the sample back end; "/" stands for that very address. */
const sampleBackEnd = `http://${globalThis.location?.hostname || 'localhost'}:${SAMPLE_BACK_END_PORT}/`;

const address = (value: string | undefined, otherwise: string) =>
  value === '/' ? `${globalThis.location.origin}/` : value ? value.replace(/\/*$/, '/') : otherwise;

const api = address(variables.api, sampleBackEnd);
const testApi = address(variables.testApi, api);
const content = address(variables.content, api);

export const settings = {
  api,
  testApi,
  content,
  /** The distributor's web address, by which the back end finds the site when no site id is known. */
  distributorWeb: variables.distributorWeb ?? 'https://clients.example.com',
  /** The platform's web portal for clients. */
  portal: address(variables.portal, api),
  /** The web site on which everybody can read a shared post. */
  publicPosts: address(variables.publicPosts, content),
  /** The payment page of the issuer of corporate fixed deposits. */
  fdPayment: address(variables.fdPayment, api),
  testFdPayment: address(variables.testFdPayment, testApi),
  /** Other companies' addresses, which the app opens in the browser or in their app. */
  services: {
    whatsapp: 'https://wa.me/',
    facebook: 'https://www.facebook.com/',
    linkedin: 'https://www.linkedin.com/',
    twitter: 'https://twitter.com/',
    instagram: 'https://www.instagram.com/',
    playStore: 'https://play.google.com/',
    appLookUp: 'https://itunes.apple.com/',
    appStore: 'https://apps.apple.com/',
    /** Videos in those texts, and their still pictures. */
    videos: 'https://www.youtube.com/watch?v=',
    videoPictures: 'https://i.ytimg.com/vi/',
    /** The type face of texts from the content service. */
    fonts: 'https://fonts.googleapis.com/css2?family=Open+Sans:wght@400;700&display=swap',
  },
  /** The distributor site that this build serves. */
  site: Number(variables.site ?? 388),
  /** The back end's product type of government securities. */
  gsecType: Number(variables.gsecType ?? 46),
  /** The terms and conditions that a new client agrees to. */
  terms: variables.terms ?? `${api}pages/terms`,
  /** Ends the user names under which clients stand at the provider of video KYC. */
  kycUserSuffix: variables.kycUserSuffix ?? '',
  /** Seal what the app and the provider of video KYC tell each other. Without them nobody counts as checked. */
  kycPublicKey: variables.kycPublicKey ?? '',
  kycPrivateKey: variables.kycPrivateKey ?? '',
  /** The two words under which a distributor's own edition of the app is known. */
  clientBrand: variables.clientBrand ?? '',
};
