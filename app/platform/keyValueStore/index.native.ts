import { deleteDatabaseAsync, openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite';
import { monitoring } from '../watchers';
import type { Entry, KeyValueStore } from './types';

// SQLite: the usual Android storage cannot read back a value over about 2 MB.
const SET_UP = `
  PRAGMA journal_mode = WAL;
  CREATE TABLE IF NOT EXISTS entries (key TEXT PRIMARY KEY NOT NULL, text TEXT);
`;

interface Row {
  key: string;
  text: string | null;
}

const FILE = 'fotella.db';

/** Nothing else speaks for it: a device that is full, or a file that is in use, mends itself. */
const isDamaged = (failure: unknown) => /not a database|malformed/.test(String(failure));

/** What stands before the damage, and what stands behind it. */
async function rescue(damaged: SQLiteDatabase): Promise<Entry<string | null>[]> {
  const entries: Entry<string | null>[] = [];
  for (const order of ['ASC', 'DESC']) {
    try {
      const rows = damaged.getEachAsync<Row>(`SELECT * FROM entries NOT INDEXED ORDER BY rowid ${order}`);
      for await (const { key, text } of rows) entries.push([key, text]);
      // Only the index is damaged.
      return entries;
    } catch {}
  }
  return entries;
}

let tellDamage = () => {};

/** A damaged file stays damaged: no later start could keep anything in it. */
async function replace(damaged: SQLiteDatabase, failure: unknown): Promise<SQLiteDatabase> {
  monitoring.capture(failure);
  const entries = await rescue(damaged);
  // It is closed even if this fails.
  await damaged.closeAsync().catch(() => {});
  await deleteDatabaseAsync(FILE);
  const database = await openDatabaseAsync(FILE);
  await database.execAsync(SET_UP);
  await put(database, entries);
  tellDamage();
  return database;
}

async function open(): Promise<SQLiteDatabase> {
  const database = await openDatabaseAsync(FILE);
  try {
    await database.execAsync(SET_UP);
    return database;
  } catch (error) {
    if (isDamaged(error)) return replace(database, error);
    // The next try would share this one: a file that is open twice cannot be replaced.
    await database.closeAsync().catch(() => {});
    throw error;
  }
}

let opening: Promise<SQLiteDatabase> | undefined;

/** Whoever asks meanwhile waits for the same. */
function take(work: Promise<SQLiteDatabase>): Promise<SQLiteDatabase> {
  opening = work.catch((error) => {
    opening = undefined;
    throw error;
  });
  return opening;
}

const database = () => opening ?? take(open());

const replaced = new WeakSet<SQLiteDatabase>();

async function withDatabase<Result>(work: (db: SQLiteDatabase) => Promise<Result>): Promise<Result> {
  const db = await database();
  try {
    return await work(db);
  } catch (error) {
    if (!isDamaged(error)) throw error;
    // Several may meet the damage at once.
    if (!replaced.has(db)) take(replace(db, error));
    replaced.add(db);
    return work(await database());
  }
}

const readOne = (database: SQLiteDatabase, key: string) =>
  database.getFirstAsync<Row>('SELECT key, text FROM entries WHERE key = ?', key);

const put = (database: SQLiteDatabase, entries: Entry<string | null>[]) =>
  database.runAsync(
    'INSERT OR REPLACE INTO entries SELECT value ->> 0, value ->> 1 FROM json_each(?)',
    JSON.stringify(entries),
  );

/** One statement, so that it happens whole without locking others out. A removed entry first loses its text. */
const write = (entries: Entry<string | null>[]) =>
  withDatabase(async (database) => {
    await put(database, entries);
    const removed = entries.filter(([, text]) => text === null).map(([key]) => key);
    if (removed.length === 0) return;
    try {
      await database.runAsync(
        'DELETE FROM entries WHERE text IS NULL AND key IN (SELECT value FROM json_each(?))',
        JSON.stringify(removed),
      );
    } catch (error) {
      // All is written: a phone that has no room for this either must not take it for failed.
      if (isDamaged(error)) throw error;
    }
  });

export const keyValueStore: KeyValueStore = {
  get: async (key) => (await withDatabase((database) => readOne(database, key)))?.text ?? null,
  set: (key, text) => write([[key, text]]),
  remove: (key) => write([[key, null]]),
  keys: async () => {
    const rows = await withDatabase((database) =>
      database.getAllAsync<Row>('SELECT key FROM entries WHERE text IS NOT NULL'),
    );
    return rows.map(({ key }) => key);
  },
  read: async (beginning) => {
    const rows = await withDatabase((database) =>
      database.getAllAsync<{ key: string; text: string }>(
        'SELECT key, text FROM entries WHERE text IS NOT NULL AND key >= ? AND key < ?',
        beginning,
        `${beginning}\uffff`,
      ),
    );
    return rows.map(({ key, text }) => [key, text]);
  },
  write,
  onDamage: (listener) => {
    tellDamage = listener;
  },
  // A phone gives programs the seconds that they need to write everything.
  lastWords: { read: () => null, write() {} },
};
