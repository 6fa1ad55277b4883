import { createStore, get, set } from 'idb-keyval';

const documents = createStore('fotella-files', 'documents');

/** A browser's documents folder is "file:///". Photos of the library keep their whole address. */
const keyOf = (address: string) => address.replace(/^(file:\/\/)?\//, '');

export const deviceFiles = {
  read: (address: string) => get<Blob>(keyOf(address), documents),
  write: (address: string, content: Blob) => set(keyOf(address), content, documents),
};
