import { createStore, get, set } from 'idb-keyval';
import { readSample } from '../photoLibrary/sampleContent';
import { withoutScheme } from './folders';

/** A browser has no file system that a page may use freely: each file is an entry under its path. */
export const entries = createStore('fotella-files', 'documents');

/** What any stored address of this device means: a file of the app or a photo of the library. */
export const contents = {
  read: async (address: string): Promise<Blob | undefined> =>
    (await readSample(address)) ?? get<Blob>(withoutScheme(address), entries),
  write: (address: string, content: Blob): Promise<void> => set(withoutScheme(address), content, entries),
};
