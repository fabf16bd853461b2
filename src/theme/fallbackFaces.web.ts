/**
 * Open Sans has neither "₹" nor the Indian scripts. Named after it, the system's own sans-serif gives them; left to
 * itself a browser takes them, and all text until the faces have loaded, from a face with serifs. Some browsers
 * find a Tamil face only by its name.
 */
export const fallbackFaces = ", system-ui, 'Noto Sans Tamil', sans-serif";
