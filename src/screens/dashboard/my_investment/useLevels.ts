import { startTransition, useCallback, useState } from 'react';
import { rowKey } from '../../../core/utils/rowKey';
import type { DeepDiveParams } from './levels';

/** The levels gone through. One that the client has left stays, out of sight, until he opens another one in its place. */
type Path = { levels: { key: string; params: DeepDiveParams }[]; depth: number };

const entry = (params: DeepDiveParams) => ({ key: rowKey(params), params });

/** The way down from a row, and back. */
export function useLevels(first: DeepDiveParams) {
  const [{ levels, depth }, setPath] = useState<Path>(() => ({ levels: [entry(first)], depth: 1 }));

  /** Opens the level below a row of level `from`. A second press, while the first one's level is on its way, does nothing. */
  const open = useCallback((below: DeepDiveParams, from: number) => {
    const go = (path: Path) => (path.depth === from ? { levels: [...path.levels.slice(0, from), entry(below)], depth: from + 1 } : path);
    startTransition(() => setPath(go));
  }, []);

  /** Puts the rows of the current level in another order. */
  const replace = useCallback(
    (params: DeepDiveParams) =>
      setPath(path => ({ ...path, levels: path.levels.map((level, at) => (at === path.depth - 1 ? { ...level, params } : level)) })),
    [],
  );

  /** False on the first level: there is nothing to go back to. */
  const back = useCallback(() => {
    if (depth === 1) return false;
    setPath(path => ({ ...path, depth: depth - 1 }));
    return true;
  }, [depth]);

  return { levels, depth, open, replace, back };
}
