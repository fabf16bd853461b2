import { useEffect, useId, useRef, useState } from 'react';
import { toasts } from '../../theme/toasts';
import { oneRun } from '../utils/oneRun';
import { dispatch } from './current';
import { OVERTAKEN, type Send } from './useAsk';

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

  /** `dispatch` for steps that follow one another. When the client leaves the screen, the step that is on its way is the last one. */
  const send: Send = async request => {
    const outcome = isOpen.current ? await dispatch(request) : OVERTAKEN;
    return isOpen.current ? outcome : OVERTAKEN;
  };

  return { run, isRunning, isOpen, send };
}
