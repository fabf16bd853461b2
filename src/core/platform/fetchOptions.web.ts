/** Figures are never taken from the browser's cache. For its sake the second of two equal questions would wait for the first one's answer. */
export const fetchOptions: RequestInit = { cache: 'no-store' };
