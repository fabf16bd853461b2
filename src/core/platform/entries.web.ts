import { inStore } from './idb';

/** Long texts by name, of any size. A set of changes is written whole or not at all; null deletes an entry. */
export const entries = {
  async readAll(): Promise<Record<string, string>> {
    const found: Record<string, string> = {};
    await inStore('state', 'readonly', store => {
      const request = store.openCursor();
      request.onsuccess = () => {
        const cursor = request.result;
        if (!cursor) return;
        found[String(cursor.key)] = cursor.value;
        cursor.continue();
      };
    });
    return found;
  },
  async write(changes: Record<string, string | null>) {
    await inStore('state', 'readwrite', store => {
      for (const [name, text] of Object.entries(changes)) {
        if (text === null) store.delete(name);
        else store.put(text, name);
      }
    });
  },
  async clear() {
    await inStore('state', 'readwrite', store => void store.clear());
  },
};
