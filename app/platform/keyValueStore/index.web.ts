import { createStore, del, get, keys, promisifyRequest, set } from 'idb-keyval';
import { pageStorage } from '../cloud/pageStorage.web';
import type { KeyValueStore } from './types';

// IndexedDB: localStorage ends at 5 MB, less than a member's unsent photo books.
const database = createStore('fotella', 'values');
const LAST_WORDS = 'fotella.lastWords';
/** So long, in milliseconds, tabs wait for one that writes. */
const LONGEST_WAIT = 5000;

// Where site data is blocked, every call throws at once: `async` makes a rejection of it.

export const keyValueStore: KeyValueStore = {
  get: async (key) => (await get<string>(key, database)) ?? null,
  set: async (key, text) => set(key, text, database),
  remove: async (key) => del(key, database),
  keys: async () => keys<string>(database),
  read: async (beginning) => {
    const range = IDBKeyRange.bound(beginning, `${beginning}\uffff`);
    const [names, texts] = await database('readonly', (values) =>
      Promise.all([
        promisifyRequest(values.getAllKeys(range)),
        promisifyRequest<string[]>(values.getAll(range)),
      ]),
    );
    return texts.map((text, index) => [names[index] as string, text]);
  },
  write: async (entries) =>
    database('readwrite', (values) => {
      for (const [key, text] of entries) {
        if (text === null) values.delete(key);
        else values.put(text, key);
      }
      // Without this, a page that is closed now takes the change with it.
      values.transaction.commit();
      return promisifyRequest(values.transaction);
    }),
  alone: async (work) => {
    let begun: Promise<void> | undefined;
    const begin = () => {
      begun = work();
      // Where the storage hangs, the others go on.
      return Promise.race([begun, new Promise<void>((resolve) => setTimeout(resolve, LONGEST_WAIT))]);
    };
    try {
      await navigator.locks.request('fotella', { signal: AbortSignal.timeout(LONGEST_WAIT) }, begin);
    } catch {
      // The work has failed, another tab does not let go, or the browser has no locks.
    }
    await (begun ?? work());
  },
  // A page that ends takes with it what the database has not done yet.
  lastWords: {
    read: () => pageStorage.read(LAST_WORDS),
    write: (value) => pageStorage.write(LAST_WORDS, value),
  },
};
