import { startTransition, useCallback, useState } from 'react';
import { rowKey } from '../../../core/utils/rowKey';
import type { DeepDiveParams } from './levels';

/** The levels gone through. One that the client has left stays, out of sight, until he opens another one in its place. */
type Path = { first?: DeepDiveParams; levels: { key: string; params: DeepDiveParams }[]; depth: number };

const entry = (params: DeepDiveParams) => ({ key: rowKey(params), params });

/** The way down from a row. Another `first` level starts anew. */
export function useLevels(first: DeepDiveParams | undefined) {
  const [path, setPath] = useState<Path>({ levels: [], depth: 0 });
  if (first && first !== path.first) setPath({ first, levels: [entry(first)], depth: 1 });

  /** Opens the level below a row of level `from`. A second press, while the first one's level is on its way, does nothing. */
  const open = useCallback((below: DeepDiveParams, from: number) => {
    const go = (path: Path) => (path.depth === from ? { ...path, levels: [...path.levels.slice(0, from), entry(below)], depth: from + 1 } : path);
    startTransition(() => setPath(go));
  }, []);
  const replace = useCallback(
    (params: DeepDiveParams) =>
      setPath(({ levels, depth, ...rest }) => ({ ...rest, depth, levels: levels.map((level, at) => (at === depth - 1 ? { ...level, params } : level)) })),
    [],
  );
  /** False on the first level: there is nothing to go back to. */
  const back = () => {
    if (path.depth <= 1) return false;
    setPath({ ...path, depth: path.depth - 1 });
    return true;
  };
  return { levels: path.levels, depth: path.depth, open, replace, back };
}
