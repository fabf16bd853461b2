import { useEffect } from 'react';
import { push, type PushMessage } from '../core/platform/push';
import { dispatch } from '../core/store/current';
import { home } from '../state/home/slice';

/** Shows a message that arrived while the app is open. One that can't be shown is dropped. */
async function onDisplayNotification(message: PushMessage) {
  try {
    await push.requestPermission();
    await push.display(message);
  } catch {
    // Nobody waits for it.
  }
}

/** The dashboard sees the flag, now or when it next opens, reads the family anew and clears it. */
const handleNavigation = () => void dispatch(home.setIsMfcNotifiaction(true));

/** Listens for push messages as long as the navigator is there. */
export function usePushMessages() {
  useEffect(() => {
    const listening = [push.onMessage(onDisplayNotification), push.onPress(handleNavigation)];
    push.startedByPress().then(
      started => started && handleNavigation(),
      () => {},
    );
    return () => listening.forEach(stop => stop());
  }, []);
}
