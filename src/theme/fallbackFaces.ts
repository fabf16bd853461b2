/** Phones fill in the letters that a face lacks by themselves. */
export const fallbackFaces = '';
