export type LoginParams = { isBack?: true };

/** For the ways back to the sign-in form: it asks for no finger, or it would take the client forward again at once. */
export const BACK_AT_LOGIN: LoginParams = { isBack: true };
