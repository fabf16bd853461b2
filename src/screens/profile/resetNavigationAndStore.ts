import { Navigation } from '../../core/navigation/Navigation';
import { forgetClient } from '../../session/forgetClient';

/** Leaves nothing of the client on the device, and starts again from the first screen. */
export async function resetNavigationAndStore() {
  await forgetClient();
  Navigation.reset(0, [{ name: 'Splash' }]);
}
