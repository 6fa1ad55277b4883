import { createStore, delMany, keys } from 'idb-keyval';
import type { DeviceFiles } from './types';

/** A browser has no documents folder: each file is an entry under its path. */
const documents = createStore('fotella-files', 'documents');

export const files: DeviceFiles = {
  removeFolder: async (name) => {
    const paths = await keys<string>(documents);
    await delMany(
      paths.filter((path) => path.startsWith(`${name}/`)),
      documents,
    );
  },
};
