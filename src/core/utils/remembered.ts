import { Storage } from './Storage';

/**
 * What the device keeps beyond a session, so that its client pays for nothing twice: numbers that tell nothing of him. A device that
 * can't keep them keeps nobody from going on.
 */
export const remembered = <One>(key: string): Promise<One[]> =>
  Storage.getItem<One[]>(key).then(
    all => all ?? [],
    () => [],
  );
export const remember = (key: string, all: readonly unknown[]) => Storage.setItem(key, all).catch(() => {});
