import { format } from 'date-fns/format';
import { createQueue } from '@/core/queue';
import type { ChosenPhoto } from '@/media/photoSelector/types';
import { platformName } from '@/platform/device';
import { files } from '@/platform/files';
import { folders } from '@/platform/files/folders';
import { photoLibrary } from '@/platform/photoLibrary';
import type { LibraryPhoto } from '@/platform/photoLibrary/types';
import { pictures } from '@/platform/pictures';
import type { Shelf } from './shelves';

/** A photo as it leaves the selector, but for what only its file tells. */
export const toChosenPhoto = (
  { id, uri, width, height, takenAt }: LibraryPhoto,
  { origin, title }: Shelf,
): ChosenPhoto => ({
  uri,
  identifier: id,
  localIdentifier: id,
  album: origin ?? title,
  url: origin && uri,
  width,
  height,
  creationDate: platformName() === 'ios' ? takenAt : format(takenAt, 'yyyy:MM:dd HH:mm:ss'),
});

/** To where nothing stays for long: whoever asked for the photo takes a copy. */
async function fetchFile(url: string, name: string): Promise<string> {
  const folder = `${folders.cache}/ChosenPhotos`;
  await files.makeFolder(folder);
  await files.download(url, `${folder}/${name}`);
  return `${folder}/${name}`;
}

// Each takes the memory of all its pixels. An iPhone gives up on those that wait a minute for their turn.
const downloads = createQueue(4);

/**
 * With the file of the photo, where the library does not keep it. Rejects when the photo cannot be had, as one that is
 * only in the member's cloud while there is no connection.
 */
export async function complete(photo: ChosenPhoto): Promise<ChosenPhoto> {
  const { url, identifier } = photo;
  if (url) {
    return downloads(async () => {
      const imagePath = await fetchFile(url, identifier);
      return { ...photo, ...(await pictures.size(imagePath)), imagePath };
    });
  }
  return platformName() === 'ios' ? { ...photo, imagePath: await photoLibrary.fileOf(identifier) } : photo;
}
