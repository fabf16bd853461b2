import { createAction } from '@reduxjs/toolkit';
import type { AlertRecord, AuthTokenDetails, LoginUser } from './records';

/**
 * The session's actions that the app's core dispatches or watches. They stand apart from the slice, which
 * imports the core: so neither has to wait for the other while the app loads.
 */
export const AUTH_REDUCER = 'auth_reducer';
const action = <P = void>(name: string) => createAction<P>(`${AUTH_REDUCER}/${name}`);

export const setAlert = action<AlertRecord>('setAlert');
/** False keeps the screens' loaders hidden whatever they ask for. */
export const setIsCommonLoading = action<boolean | undefined>('setIsCommonLoading');
export const updateAccessToken = action<AuthTokenDetails>('updateAccessToken');
export const updateUserIdRequest = action<LoginUser>('updateUserIdRequest');
/** Both end the session: the store forgets everything, and the credentials are erased. */
export const clearLoginDataRequest = action('clearLoginDataRequest');
export const logoutRequest = action('logoutRequest');
