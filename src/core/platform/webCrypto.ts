import { install } from 'react-native-quick-crypto';

/** Gives the phone what browsers have as `crypto.subtle`. */
export const provideWebCrypto = () => install();
