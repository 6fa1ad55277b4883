import { createStore, get, promisifyRequest } from 'idb-keyval';
import { readSample } from '../photoLibrary/sampleContent';
import { folders, withoutScheme } from './folders';

/** A browser has no file system that a page may use freely: each file is an entry under its path. */
export const entries = createStore('fotella-files', 'documents');

/** Where the small copy of a picture lies. It goes when the picture changes or goes. */
export const smallCopyOf = (address: string) => `${folders.cache}/small/${withoutScheme(address)}`;

/** What any stored address of this device means: a file of the app or a photo of the library. */
export const contents = {
  read: async (address: string): Promise<Blob | undefined> =>
    (await readSample(address)) ?? get<Blob>(withoutScheme(address), entries),
  write: (address: string, content: Blob): Promise<void> =>
    entries('readwrite', (store) => {
      store.delete(smallCopyOf(address));
      store.put(content, withoutScheme(address));
      return promisifyRequest(store.transaction);
    }),
};
