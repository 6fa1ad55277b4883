import { openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite';
import type { Entry, KeyValueStore } from './types';

// SQLite: the usual Android storage cannot read back a value over about 2 MB.
const SET_UP = `
  PRAGMA journal_mode = WAL;
  CREATE TABLE IF NOT EXISTS entries (key TEXT PRIMARY KEY NOT NULL, text TEXT);
`;

let opening: Promise<SQLiteDatabase> | undefined;

async function open(): Promise<SQLiteDatabase> {
  const database = await openDatabaseAsync('fotella.db');
  await database.execAsync(SET_UP);
  return database;
}

function database(): Promise<SQLiteDatabase> {
  opening ??= open().catch((error) => {
    opening = undefined;
    throw error;
  });
  return opening;
}

/** One statement, so that it happens whole without locking others out. A removed entry first loses its text. */
async function write(entries: Entry<string | null>[]): Promise<void> {
  const db = await database();
  await db.runAsync(
    'INSERT OR REPLACE INTO entries SELECT value ->> 0, value ->> 1 FROM json_each(?)',
    JSON.stringify(entries),
  );
  const removed = entries.filter(([, text]) => text === null).map(([key]) => key);
  if (removed.length === 0) return;
  await db.runAsync(
    'DELETE FROM entries WHERE text IS NULL AND key IN (SELECT value FROM json_each(?))',
    JSON.stringify(removed),
  );
}

async function read(beginning: string): Promise<Entry[]> {
  const rows = await (await database()).getAllAsync<{ key: string; text: string }>(
    'SELECT key, text FROM entries WHERE text IS NOT NULL AND key >= ? AND key < ?',
    beginning,
    `${beginning}\uffff`,
  );
  return rows.map(({ key, text }) => [key, text]);
}

export const keyValueStore: KeyValueStore = {
  get: async (key) => {
    const row = await (await database()).getFirstAsync<{ text: string | null }>(
      'SELECT text FROM entries WHERE key = ?',
      key,
    );
    return row?.text ?? null;
  },
  set: (key, text) => write([[key, text]]),
  remove: (key) => write([[key, null]]),
  keys: async () => {
    const rows = await (await database()).getAllAsync<{ key: string }>(
      'SELECT key FROM entries WHERE text IS NOT NULL',
    );
    return rows.map(({ key }) => key);
  },
  read,
  write,
  // A phone gives programs the seconds that they need to write everything.
  lastWords: { read: () => null, write() {} },
};
