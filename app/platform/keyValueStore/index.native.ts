import Storage from 'expo-sqlite/kv-store';
import type { KeyValueStore } from './types';

// SQLite: the usual Android storage cannot read back a value over about 2 MB.
export const keyValueStore: KeyValueStore = {
  get: (key) => Storage.getItemAsync(key),
  set: (key, text) => Storage.setItemAsync(key, text),
  remove: async (key) => {
    await Storage.removeItemAsync(key);
  },
  keys: () => Storage.getAllKeysAsync(),
};
