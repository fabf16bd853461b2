import { useState } from 'react';
import type { Entry } from './part';

/** Some fields of an entry: those that every list has, or its own. */
export type Change<E extends Entry> = Partial<Entry> | Partial<E>;

/** What the client fills in for each row of a list, by its place. A row that he has not touched has the blank entry. */
export function useEntries<E extends Entry>(blank: E) {
  const [entries, setEntries] = useState<ReadonlyMap<number, E>>(new Map());

  return {
    entryOf: (index: number) => entries.get(index) ?? blank,
    change: (index: number, part: Change<E>) => setEntries(all => new Map(all).set(index, { ...(all.get(index) ?? blank), ...part })),
    changeAll: (part: Change<E>) => setEntries(all => new Map([...all].map(([index, entry]) => [index, { ...entry, ...part }]))),
    clear: (index: number) => setEntries(all => new Map([...all].filter(([key]) => key !== index))),
  };
}
