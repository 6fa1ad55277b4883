import { contents } from '@/platform/files/contents';
import type { LocalPicture } from '../localOrders/types';

/** A photo on this device, for tests. */
export async function takePhoto(name: string): Promise<LocalPicture> {
  const uri = `file:///var/documents/${name}`;
  await contents.write(uri, new Blob([`the photo ${name}`]));
  return { uri, identifier: name, album: 'Camera', width: 4000, height: 3000 };
}
