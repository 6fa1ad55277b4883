import { format } from 'date-fns/format';
import { Image } from 'react-native';
import type { ChosenPhoto } from '@/media/photoSelector/types';
import { platformName } from '@/platform/device';
import { files } from '@/platform/files';
import { folders } from '@/platform/files/folders';
import { photoLibrary } from '@/platform/photoLibrary';
import type { LibraryPhoto } from '@/platform/photoLibrary/types';
import { INBOX, type Shelf } from './shelves';

/** A photo as it leaves the selector, but for what only its file tells. */
export const toChosenPhoto = (
  { id, uri, width, height, takenAt }: LibraryPhoto,
  { id: shelfId, title }: Shelf,
): ChosenPhoto => ({
  uri,
  identifier: id,
  localIdentifier: id,
  album: shelfId === INBOX ? INBOX : title,
  url: shelfId === INBOX ? uri : undefined,
  width,
  height,
  creationDate: platformName() === 'ios' ? takenAt : format(takenAt, 'yyyy:MM:dd HH:mm:ss'),
});

const sizeOf = (uri: string) =>
  new Promise<{ width: number; height: number }>((resolve, reject) =>
    Image.getSize(uri, (width, height) => resolve({ width, height }), reject),
  );

/** To where the files lie that others hand over: from there an order takes its copy. */
async function fetchFile(url: string, name: string): Promise<string> {
  const folder = `${folders.cache}/Shared/AppGroup`;
  await files.makeFolder(folder);
  await files.download(url, `${folder}/${name}`);
  return `${folder}/${name}`;
}

/** Rejects when the photo cannot be had, as one that is only in the member's cloud while there is no connection. */
export async function complete(photo: ChosenPhoto): Promise<ChosenPhoto> {
  const { url, identifier } = photo;
  const whole = url ? { ...photo, ...(await sizeOf(url)) } : photo;
  if (platformName() !== 'ios') return whole;
  return { ...whole, imagePath: await (url ? fetchFile(url, identifier) : photoLibrary.fileOf(identifier)) };
}
