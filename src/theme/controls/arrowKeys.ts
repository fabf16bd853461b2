/** For a list of options: the up and down keys walk through it. Phones have none. */
export const arrowKeys = {};
