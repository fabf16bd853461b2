import { useEffect, useRef, useState } from 'react';

/** For what must not happen twice. It goes on when the client leaves the screen; `isOpen` tells whether he still sees it. */
export function useOneRun() {
  const [isRunning, setIsRunning] = useState(false);
  const runs = useRef(false);
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => void (isOpen.current = false);
  }, []);

  /** Gives nothing to a press on the heels of another. */
  async function run<Result>(work: () => Promise<Result>) {
    if (runs.current) return undefined;
    runs.current = true;
    setIsRunning(true);
    try {
      return await work();
    } finally {
      runs.current = false;
      setIsRunning(false);
    }
  }

  return { run, isRunning, isOpen };
}
