import { useRef, useState } from 'react';

/** Runs what a press starts. Another press means nothing until it has ended. */
export function useOneAtATime() {
  const isRunning = useRef(false);
  const [waiting, setWaiting] = useState(false);

  async function run(work: () => Promise<unknown>) {
    if (isRunning.current) return;
    isRunning.current = true;
    setWaiting(true);
    await work();
    setWaiting(false);
    isRunning.current = false;
  }

  return { waiting, run };
}
