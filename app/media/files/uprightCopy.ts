import { isUrlHttpOrHttps } from '@/core/backend/urls';
import { store } from '@/core/store';
import { getPhotoBookSettings } from '@/photoBooks/photoBooks/slice';
import { platformName } from '@/platform/device';
import { files } from '@/platform/files';
import { folders } from '@/platform/files/folders';
import { pictures } from '@/platform/pictures';
import type { PictureSize } from '@/platform/pictures/types';
import { random } from '@/platform/random';
import { monitoring } from '@/platform/watchers';
import { getRemoteFile } from './fileUtils';

async function redraw(uri: string, quality: number, resize?: PictureSize): Promise<string> {
  const copy = `${folders.cache}/${random.uuid()}.jpg`;
  await files.makeFolder(folders.cache);
  await pictures.change(uri, { resize }, copy, { type: 'jpeg', quality });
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
    if (platformName() === 'android') return await redraw(uri, 70);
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
