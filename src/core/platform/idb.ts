import { once } from '../utils/once';

/** The browser's database, for the ".web" files of this folder: one store for the app's state, one for keys. */
type StoreName = 'state' | 'keys';

/** Milliseconds in which another tab may be closing. */
const PATIENCE = 500;
/** The tab that had the session has it again after a reload, as soon as its last page lets go: on a slow device that takes a while. */
const PATIENCE_AFTER_RELOAD = 10_000;
const HAD_IT = 'first-tab';

/**
 * The first tab keeps the session; in others it lives in memory only. Two clients who are signed in side by side would
 * find each other's figures after a restart.
 */
const isFirstTab = () =>
  new Promise<void>((resolve, reject) => {
    if (!navigator.locks) return resolve(); // as on plain http, where nothing secret is kept
    const take = (lock: Lock | null) => {
      if (!lock) return wait();
      sessionStorage.setItem(HAD_IT, 'true');
      resolve();
      return new Promise(() => {}); // until the page is closed
    };
    const wait = () => {
      const patience = sessionStorage.getItem(HAD_IT) ? PATIENCE_AFTER_RELOAD : PATIENCE;
      navigator.locks.request('tavrio', { signal: AbortSignal.timeout(patience) }, take).catch(reject);
    };
    // A lock that is free is taken at once, however long a slow device needs for its start.
    navigator.locks.request('tavrio', { ifAvailable: true }, take).catch(reject);
  });

const openDatabase = () =>
  new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open('tavrio', 1);
    request.onupgradeneeded = () => (['state', 'keys'] satisfies StoreName[]).forEach(name => request.result.createObjectStore(name));
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

let first: Promise<void> | undefined;
/** A tab that was not the first stays without the session; a disk that was full may have room by the next change. */
const open = once(() => (first ??= isFirstTab()).then(openDatabase));

/** Runs `work` in one transaction: all of it is written, or nothing. Gives what `work`'s request found. */
export async function inStore<T>(name: StoreName, mode: IDBTransactionMode, work: (store: IDBObjectStore) => IDBRequest<T> | void) {
  const database = await open();
  return new Promise<T | undefined>((resolve, reject) => {
    const transaction = database.transaction(name, mode);
    const request = work(transaction.objectStore(name));
    transaction.oncomplete = () => resolve(request?.result);
    transaction.onerror = transaction.onabort = () => reject(transaction.error);
  });
}
