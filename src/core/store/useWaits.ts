import { useCallback, useState } from 'react';

/** Names what a screen waits for at the moment. Both functions may be called again and again. */
export function useWaits<Name extends string>() {
  const [waits, setWaits] = useState<readonly Name[]>([]);
  const start = useCallback((name: Name) => setWaits(running => (running.includes(name) ? running : [...running, name])), []);
  const end = useCallback((name: Name) => setWaits(running => running.filter(other => other !== name)), []);
  return { waits, start, end };
}
