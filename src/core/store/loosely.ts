/* oxlint-disable eqeqeq -- The back end writes a flag as true, 1 or "1", and JavaScript's loose comparison reads them all. */
export const loosely1 = (value: unknown) => value == 1;
export const loosely0 = (value: unknown) => value == 0;
