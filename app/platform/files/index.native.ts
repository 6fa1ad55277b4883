import { Directory, Paths } from 'expo-file-system';
import type { DeviceFiles } from './types';

export const files: DeviceFiles = {
  removeFolder: async (name) => {
    const folder = new Directory(Paths.document, name);
    if (folder.exists) folder.delete();
  },
};
