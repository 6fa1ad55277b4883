/*
 * Turns a picture's address into one that points to a local, upright picture. A web address is
 * downloaded and gets no redrawing here; on Android other pictures are redrawn into the cache, and
 * elsewhere the photo-book settings decide between the address as it is and a redrawn copy. A
 * failure leaves a breadcrumb and still reaches the caller.
 */
import { isUrlHttpOrHttps } from '@/core/backend/urls';
import { store } from '@/core/store';
import { getPhotoBookSettings } from '@/photoBooks/photoBooks/slice';
import { platformName } from '@/platform/device';
import { folders } from '@/platform/files/folders';
import { pictures } from '@/platform/pictures';
import type { PictureFormat, PictureSize } from '@/platform/pictures/types';
import { random } from '@/platform/random';
import { monitoring } from '@/platform/watchers';
import { getExtension, getRemoteFile, writeFile } from './fileUtils';

/** What a changed copy of this picture is written as. */
export const formatOf = (path: string): PictureFormat['type'] =>
  getExtension(path) === 'png' ? 'png' : 'jpeg';

async function redraw(uri: string, quality: number, resize?: PictureSize): Promise<string> {
  const type = formatOf(uri);
  // A new uuid for each call keeps two copies of the same picture from sharing a file.
  const copy = `${folders.cache}/${random.uuid()}.${type}`;
  await writeFile(copy, () => pictures.change(uri, { resize }, copy, { type, quality }));
  return `file://${copy}`;
}

/** The address of a local copy that is upright without a viewer's help. */
export async function saveFileLocally({
  uri,
  width,
  height,
}: PictureSize & { uri: string }): Promise<string> {
  try {
    if (isUrlHttpOrHttps(uri)) return `file://${await getRemoteFile(uri)}`;
    // Without `await` a rejection would pass by the `catch` below and leave no breadcrumb.
    if (platformName() === 'android') return await redraw(uri, 70);
    // Missing settings, or settings without this field, count as `true`: the address goes back
    // unchanged.
    const { useOptimizedUploading = true } = getPhotoBookSettings(store.getState()) ?? {};
    return useOptimizedUploading ? uri : await redraw(uri, 100, { width, height });
  } catch (error) {
    monitoring.breadcrumb({
      category: 'StoryPhotoSelection',
      message: `handleSelectPhoto - ${platformName()}`,
      level: 'info',
      data: { message: (error as Error).message },
    });
    throw error;
  }
}
