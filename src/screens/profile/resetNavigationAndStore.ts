import { setAccessToken } from '../../core/api/accessToken';
import { Navigation } from '../../core/navigation/Navigation';
import { dispatch, purge } from '../../core/store/current';
import { nextTurn } from '../../core/utils/nextTurn';
import { clearAsyncStorage } from '../../core/utils/sessionStorage';
import { session } from '../../session/slice';

/** Leaves nothing of the client on the device, and starts again from the first screen. */
export async function resetNavigationAndStore() {
  await purge();
  clearAsyncStorage().catch(() => {});
  dispatch(session.clearLoginDataRequest());
  await nextTurn();
  setAccessToken(null);
  Navigation.reset(0, [{ name: 'Splash' }]);
}
