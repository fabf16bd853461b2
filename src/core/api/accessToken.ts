/** The bearer token of the signed-in client, null while nobody is signed in. It is kept in memory only. */
export let accessToken: string | null = null;

export const setAccessToken = (token: string | null | undefined) => void (accessToken = token ?? null);

/** How many sessions have ended in this run: by it a request knows whether its client is still here. */
export let endedSessions = 0;
export const endSession = () => void endedSessions++;
