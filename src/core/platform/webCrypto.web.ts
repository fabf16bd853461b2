/** Browsers bring it. */
export const provideWebCrypto = () => {};
