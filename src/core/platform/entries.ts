import { defaultDatabaseDirectory, openDatabaseAsync } from 'expo-sqlite';
import { once } from '../utils/once';

/** On iOS the package's own folder stands among the documents, which the client sees. */
const FOLDER = String(defaultDatabaseDirectory).replace(/\/Documents\/SQLite$/, '/Library/SQLite');

const open = once(async () => {
  const database = await openDatabaseAsync('tavrio.db', {}, FOLDER);
  await database.execAsync('PRAGMA journal_mode = WAL; CREATE TABLE IF NOT EXISTS state (name TEXT PRIMARY KEY, text TEXT NOT NULL)');
  return database;
});

/** Long texts by name, of any size. A set of changes is written whole or not at all; null deletes an entry. */
export const entries = {
  async readAll(): Promise<Record<string, string>> {
    const rows = await (await open()).getAllAsync<{ name: string; text: string }>('SELECT name, text FROM state');
    return Object.fromEntries(rows.map(({ name, text }) => [name, text]));
  },
  async write(changes: Record<string, string | null>) {
    await (
      await open()
    ).withExclusiveTransactionAsync(async transaction => {
      for (const [name, text] of Object.entries(changes)) {
        if (text === null) await transaction.runAsync('DELETE FROM state WHERE name = ?', name);
        else await transaction.runAsync('INSERT OR REPLACE INTO state (name, text) VALUES (?, ?)', name, text);
      }
    });
  },
  async clear() {
    await (await open()).runAsync('DELETE FROM state');
  },
};
