import { useEffect, useId, useRef, useState } from 'react';
import { toasts } from '../../theme/toasts';
import { oneRun } from '../utils/oneRun';

/** `oneRun` for a screen's own work. It goes on when the client leaves the screen; `isOpen` tells whether he still sees it. */
export function useOneRun() {
  const name = useId();
  const [isRunning, setIsRunning] = useState(false);
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => void (isOpen.current = false);
  }, []);

  /** Gives nothing to a press on the heels of another. */
  const run = <Result>(work: () => Promise<Result>) =>
    oneRun(name, async () => {
      toasts.hide(); // what was said of the last try
      setIsRunning(true);
      try {
        return await work();
      } finally {
        setIsRunning(false);
      }
    });

  return { run, isRunning, isOpen };
}
