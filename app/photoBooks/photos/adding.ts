import { createQueue } from '@/core/queue';
import { lastStep } from '@/media/files/fileUtils';
import { savePhotoToDir, saveThumbnailOfPhoto } from '@/media/files/photoCopies';
import type { SelectedPhoto } from '@/media/photoSelector/types';
import { files } from '@/platform/files';
import { FullDeviceError } from '@/platform/files/FullDeviceError';
import { pictures } from '@/platform/pictures';
import { random } from '@/platform/random';
import { monitoring } from '@/platform/watchers';
import type { PhotoBookPhoto } from '../photoBooks/types';
import { folderOfBook } from './bookFiles';

export type PhotoForBook = Pick<SelectedPhoto, 'uri' | 'identifier' | 'album'> &
  Partial<Pick<SelectedPhoto, 'width' | 'height' | 'imageId' | 'imagePath' | 'url'>> & { uuid?: string };

async function addImage(photoBookId: string, photo: PhotoForBook): Promise<PhotoBookPhoto> {
  const { uri, album, imagePath, url, uuid = random.uuid() } = photo;
  const { width, height } =
    photo.width && photo.height ? { width: photo.width, height: photo.height } : await pictures.size(uri);
  const dirname = folderOfBook(photoBookId);
  const file = await savePhotoToDir(dirname, { uuid, uri, imagePath, url, width, height });
  await saveThumbnailOfPhoto(dirname, `thumb_${uuid}`, file, height, width, undefined, true);
  return {
    identifier: uuid,
    photoBookId,
    extension: lastStep(file).slice(uuid.length + 1),
    width,
    height,
    localIdentifier: photo.identifier,
    album,
    originalReference: uri,
  };
}

// Each photo takes the memory of all its pixels while it is copied.
const copies = createQueue(4);

/**
 * Copies photos into the folder of the book, each with a small copy, and resolves with their records, in order, for the
 * change of the store that places them. A photo that cannot be copied is left out: tell the member when some are
 * missing. Fails when none could be copied.
 */
export async function addImages(
  photoBookId: string,
  photos: PhotoForBook[],
  onProgress?: (copied: number) => void,
): Promise<PhotoBookPhoto[]> {
  let done = 0;
  const copied = await Promise.allSettled(
    photos.map((photo) =>
      copies(() => addImage(photoBookId, photo)).finally(() => {
        done += 1;
        onProgress?.(done);
      }),
    ),
  );
  const failures = copied.flatMap((copy) => (copy.status === 'rejected' ? [copy.reason] : []));
  for (const reason of failures) monitoring.capture(reason);
  if (photos.length && failures.length === photos.length) {
    throw (await files.isFull()) ? new FullDeviceError() : failures[0];
  }
  return copied.flatMap((copy) => (copy.status === 'fulfilled' ? [copy.value] : []));
}
