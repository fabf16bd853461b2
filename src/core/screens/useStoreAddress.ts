import { useEffect, useState } from 'react';
import { CONST } from '../../theme';
import { storePage } from '../platform/storePage';
import { Storage } from '../utils/Storage';

/** Worked out once in the app's life, then read from the device. */
async function find() {
  const kept = await Storage.getItem<string>(CONST.STORAGE.STOREURL).catch(() => null);
  if (kept) return kept;
  const found = await storePage.find();
  if (found) Storage.setItem(CONST.STORAGE.STOREURL, found).catch(() => {});
  return found;
}

/** The address of the app's page in its store. `settled` stays false when the store could not be asked. */
export function useStoreAddress() {
  const [store, setStore] = useState<{ settled: boolean; address?: string }>({ settled: false });
  useEffect(() => {
    find().then(
      address => setStore({ settled: true, address }),
      () => {},
    );
  }, []);
  return store;
}
