import { useState } from 'react';

/** Names what a screen waits for at the moment, where several things are on their way side by side. */
export function useWaits<Name extends string>() {
  const [waits, setWaits] = useState<readonly Name[]>([]);

  /** Names it until the work has ended, however it ends. */
  async function during<Result>(name: Name, work: Promise<Result>) {
    setWaits(running => [...running, name]);
    try {
      return await work;
    } finally {
      setWaits(running => running.toSpliced(running.indexOf(name), 1));
    }
  }
  return { waits, during };
}
