import { contents } from '@/platform/files/contents';
import type { LocalPicture } from '../localOrders/types';

/** A photo on this device, for tests. */
export async function takePhoto(name: string, content = `the photo ${name}`): Promise<LocalPicture> {
  const uri = `file:///var/documents/${name}`;
  await contents.write(uri, new Blob([content]));
  return { uri, identifier: name, album: 'Camera', width: 4000, height: 3000 };
}
