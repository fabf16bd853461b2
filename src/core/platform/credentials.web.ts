/** What a browser does by itself. */
export const credentials: RequestCredentials = 'same-origin';
