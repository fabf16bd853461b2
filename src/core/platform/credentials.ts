/** The system would keep the back end's cookies from one client to the next. Requests are signed with tokens. */
export const credentials: RequestCredentials = 'omit';
