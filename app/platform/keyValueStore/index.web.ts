import { createStore, del, get, keys, set } from 'idb-keyval';
import type { KeyValueStore } from './types';

// IndexedDB: localStorage ends at 5 MB, less than a member's unsent photo books.
const database = createStore('fotella', 'values');

export const keyValueStore: KeyValueStore = {
  get: async (key) => (await get<string>(key, database)) ?? null,
  set: (key, text) => set(key, text, database),
  remove: (key) => del(key, database),
  keys: () => keys<string>(database),
};
