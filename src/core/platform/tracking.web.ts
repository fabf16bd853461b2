/** Browsers have no such question, and the app follows nobody there. */
export async function askToTrack() {}
