import { dispatch, purge } from '../core/store/current';
import { session } from './slice';

/** Ends the session and leaves nothing of the client on the device. */
export async function forgetClient() {
  dispatch(session.clearLoginDataRequest());
  await purge();
}
