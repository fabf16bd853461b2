import { useEffect } from 'react';
import { ScreenLoading } from '../../core/navigation/ScreenLoading';
import { useAsk } from '../../core/store/useAsk';
import { session } from '../../session/slice';
import { resetNavigationAndStore } from './resetNavigationAndStore';

/** Milliseconds that a client who leaves waits for the back end to hear of it. */
const PATIENCE = 5000;

/** The way out. It takes the place of every other screen, so that nothing of the client is on show while the back end is told. */
export function Logout() {
  const ask = useAsk();
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const patience = new Promise(resolve => (timer = setTimeout(resolve, PATIENCE)));
    Promise.race([ask(session.logoutRequest()), patience]).then(resetNavigationAndStore); // whatever the back end answers
    return () => clearTimeout(timer);
  }, []);
  return <ScreenLoading />;
}
