/** A browser can't hand a link to one network's app; the network's own share page serves instead. */
export const shareLinkTo = async (_network: string | undefined, _url: string) => false;
