import { useCallback, useState } from 'react';
import { newApplication, type Application } from './application';

type Part = Partial<Application>;
/** Replaces a part of the application; a function is given what it holds by now. */
export type Change = (part: Part | ((current: Application) => Part)) => void;

/** What the client fills in. It lasts as long as the application's screen, whichever page shows. */
export function useApplication(clientId: number) {
  const [application, setApplication] = useState(() => newApplication(clientId));
  const change: Change = useCallback(
    part => setApplication(current => ({ ...current, ...(typeof part === 'function' ? part(current) : part) })),
    [],
  );
  return { application, change };
}
