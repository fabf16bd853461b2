/** The browser's database, for the ".web" files of this folder: one store for the app's state, one for keys. */
type StoreName = 'state' | 'keys';

let opened: Promise<IDBDatabase> | undefined;

const open = () =>
  (opened ??= new Promise((resolve, reject) => {
    const request = indexedDB.open('tavrio', 1);
    request.onupgradeneeded = () => (['state', 'keys'] satisfies StoreName[]).forEach(name => request.result.createObjectStore(name));
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  }));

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
