import { createQueue } from '@/core/queue';
import { device } from '@/platform/device';
import { files } from '@/platform/files';
import { pictures } from '@/platform/pictures';
import type { PictureSize } from '@/platform/pictures/types';
import type { SelectedPhoto } from '../photoSelector/types';
import { getDir, getExtension, getPathInDocumentDir, writeFile } from './fileUtils';
import { formatOf, saveFileLocally } from './uprightCopy';

/** Sharp on the whole screen, in points. */
export function getDefaultThumbnailSize(): number {
  const { width, height } = device.window();
  return Math.min(width, height) * 1.5;
}

const COPY_QUALITY = 85;

/** Mind the order of the sides. Resolves with whether there is a thumbnail, its scale and its path. */
export async function saveThumbnailOfPhoto(
  folder: string,
  name: string,
  uri: string,
  height: number,
  width: number,
  givenScale?: number,
  overwrite = false,
): Promise<[isThere: boolean, scale: number, path: string]> {
  const size = getDefaultThumbnailSize();
  const scale = givenScale ?? Math.min(1, Math.max(size / width, size / height));
  const small = { width: Math.round(width * scale), height: Math.round(height * scale) };
  if (!(small.width > 0 && small.height > 0)) return [false, scale, ''];

  const path = getPathInDocumentDir(folder, name, getExtension(uri));
  const format = { type: formatOf(uri), quality: COPY_QUALITY };
  await writeFile(path, () => pictures.change(uri, { resize: small }, path, format), overwrite);
  return [true, scale, path];
}

interface BookPhoto extends PictureSize, Pick<SelectedPhoto, 'uri' | 'imagePath' | 'url'> {
  uuid: string;
}

/** Resolves with the path of an upright copy, whose extension tells what it holds: a redrawn photo is a JPEG. */
export async function savePhotoToDir(dirname: string, photo: BookPhoto): Promise<string> {
  const { width, height, imagePath, url } = photo;
  // The address of an iPhone's library photo does not tell what kind of file it is.
  const uri = imagePath ?? photo.uri;
  const isDownloaded = !!(url && imagePath);
  const copy = isDownloaded ? uri : await saveFileLocally({ uri, width, height });
  const path = getPathInDocumentDir(dirname, photo.uuid, getExtension(copy));
  // The same photo may be wanted for the cover, too.
  const put = copy === uri ? files.copy : files.move;
  await writeFile(path, () => put(copy, path), true);
  return path;
}

/** `downloadTotal`, in bytes, is absent when the photo was there. */
export async function saveRemotePhotoToDir(
  folder: string,
  identifier: string,
  address: string,
  extension?: string,
  overwrite = false,
): Promise<{ path: string; downloadTotal?: number }> {
  const path = extension
    ? getPathInDocumentDir(folder, identifier, extension)
    : getDir(`${folder}/${identifier}`);
  let downloadTotal = 0;
  const download = () =>
    files.download(address, path, ({ total }) => {
      downloadTotal = total;
    });
  return (await writeFile(path, download, overwrite)) ? { path, downloadTotal } : { path };
}

// A large photo book has hundreds.
const downloads = createQueue(8);

export const queuedSaveRemotePhotoToDir = (...photo: Parameters<typeof saveRemotePhotoToDir>) =>
  downloads(() => saveRemotePhotoToDir(...photo));

/** A copy that fits into this size, in the folder of the photos that were chosen. */
export async function resizeImage(
  uri: string,
  name: string,
  width: number,
  height: number,
  quality = COPY_QUALITY,
) {
  const newPath = getPathInDocumentDir('uploads', name, getExtension(uri));
  const size = await pictures.size(uri);
  const scale = Math.min(1, width / size.width, height / size.height);
  const resize = { width: Math.round(size.width * scale), height: Math.round(size.height * scale) };
  const format = { type: formatOf(uri), quality };
  await writeFile(newPath, () => pictures.change(uri, { resize }, newPath, format), true);
  return { newPath, newWidth: resize.width, newHeight: resize.height };
}
