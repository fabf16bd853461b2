/** The bearer token of the signed-in client, null while nobody is signed in. It is kept in memory only. */
export let accessToken: string | null = null;

export const setAccessToken = (token: string | null | undefined) => void (accessToken = token ?? null);
