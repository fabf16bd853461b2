/** Requests are signed with tokens. The system keeps cookies for longer than a client stays signed in, so none go along. */
export const fetchOptions: RequestInit = { credentials: 'omit' };
