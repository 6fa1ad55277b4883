import { files } from '@/platform/files';
import { sharedFolder } from '@/platform/sharedFolder';

export interface SharedFile {
  name: string;
  path: string;
}

function folder(): string {
  const address = sharedFolder.address();
  if (!address) throw new Error('Nothing can be shared into the app on this device');
  return address;
}

/** What other apps of the device have handed over. Rejects while there is no folder for it. */
export async function getSharedFiles(): Promise<SharedFile[]> {
  const names = await files.list(folder());
  return names.filter((name) => name !== '.DS_Store').map((name) => ({ name, path: `${folder()}/${name}` }));
}

/** With everything in it. */
export const removedSharedDir = async (): Promise<void> => files.remove(folder());
