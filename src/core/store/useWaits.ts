import { useCallback, useState } from 'react';

/** Names what a screen waits for at the moment. Both functions may be called again and again. */
export function useWaits<Name extends string>() {
  const [waits, setWaits] = useState<readonly Name[]>([]);
  const start = useCallback((name: Name) => setWaits(running => (running.includes(name) ? running : [...running, name])), []);
  const end = useCallback((name: Name) => setWaits(running => running.filter(other => other !== name)), []);
  /** Names it until the work has ended, however it ends. */
  async function during<Result>(name: Name, work: Promise<Result>) {
    start(name);
    try {
      return await work;
    } finally {
      end(name);
    }
  }
  return { waits, start, end, during };
}
