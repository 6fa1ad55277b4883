import { createQueue } from '@/core/queue';
import { device } from '@/platform/device';
import { files } from '@/platform/files';
import { folders } from '@/platform/files/folders';
import { pictures } from '@/platform/pictures';
import type { PictureFormat, PictureSize } from '@/platform/pictures/types';
import { monitoring } from '@/platform/watchers';
import { saveFileLocally } from './uprightCopy';

export const getDir = (folder: string) => `${folders.documents}/${folder}`;

export const getPathInDocumentDir = (folder: string, id: string, extension = 'jpg') =>
  `${getDir(folder)}/${id}.${extension}`;

/** What cannot be made shows when the first file is written. */
export async function makeDir(folder: string): Promise<string> {
  const path = getDir(folder);
  await files.makeFolder(path).catch((error) =>
    monitoring.breadcrumb({
      category: 'File Utils',
      message: error?.message ?? 'Unknown mkdir error',
      level: 'warning',
    }),
  );
  return path;
}

/** Names in capitals count as JPEGs. */
export function getExtension(path: string): 'heic' | 'png' | 'jpg' {
  const extension = path.slice(path.lastIndexOf('.') + 1);
  return extension === 'heic' || extension === 'png' ? extension : 'jpg';
}

const formatOf = (path: string): PictureFormat['type'] => (getExtension(path) === 'png' ? 'png' : 'jpeg');

export const getFileSize = (path: string): Promise<number | undefined> =>
  files.info(path).then(
    (info) => info?.size,
    () => undefined,
  );

/** Sharp on the whole screen, in points. */
export function getDefaultThumbnailSize(): number {
  const { width, height } = device.window();
  return Math.min(width, height) * 1.5;
}

/** True when there is nothing at the path, or no longer. */
async function isFree(path: string, overwrite: boolean): Promise<boolean> {
  if (!(await files.info(path))) return true;
  if (overwrite) await files.remove(path);
  return overwrite;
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

  const path = `${await makeDir(folder)}/${name}.${getExtension(uri)}`;
  if (await isFree(path, overwrite)) {
    await pictures.change(uri, { resize: small }, path, { type: formatOf(uri), quality: COPY_QUALITY });
  }
  return [true, scale, path];
}

/** Puts an upright copy of a photo at the path. */
async function saveUpright(photo: PictureSize & { uri: string }, path: string, overwrite: boolean) {
  if (!(await isFree(path, overwrite))) return;
  const copy = await saveFileLocally(photo);
  if (copy === photo.uri) await files.copy(copy, path);
  else await files.move(copy, path);
}

interface BookPhoto extends PictureSize {
  uuid: string;
  uri: string;
  localIdentifier?: string;
}

export async function savePhotoToDir({
  dirname,
  photo,
  overwrite = false,
}: {
  dirname: string;
  photo: BookPhoto;
  overwrite?: boolean;
}): Promise<string> {
  if (!photo.uuid) throw new Error(`No UUID identifier found for photo - ${photo.localIdentifier}`);
  if (!photo.width || !photo.height) throw new Error(`No width or height found for photo - ${photo.uuid}`);
  const path = `${await makeDir(dirname)}/${photo.uuid}.${getExtension(photo.uri)}`;
  await saveUpright(photo, path, overwrite);
  return path;
}

export async function saveCroppedPhotoBookPhotoToDir({
  dirname,
  fileName,
  croppedPhoto: { path, cropRect },
  overwrite = false,
}: {
  dirname: string;
  fileName: string;
  croppedPhoto: { path: string; cropRect?: PictureSize };
  overwrite?: boolean;
}) {
  if (!cropRect) throw new Error('Invalid Crop File');
  const extension = getExtension(path);
  const newPath = `${await makeDir(dirname)}/${fileName}.${extension}`;
  await saveUpright({ uri: path, width: cropRect.width, height: cropRect.height }, newPath, overwrite);
  return { newPath, extension };
}

/** `downloadTotal`, in bytes, is absent when the photo was there. */
export async function saveRemotePhotoToDir(
  folder: string,
  identifier: string,
  address: string,
  extension?: string,
  overwrite = false,
): Promise<{ path: string; downloadTotal?: number }> {
  const path = `${await makeDir(folder)}/${identifier}${extension ? `.${extension}` : ''}`;
  if (!(await isFree(path, overwrite))) return { path };
  let downloadTotal = 0;
  await files.download(address, path, ({ total }) => {
    downloadTotal = total;
  });
  return { path, downloadTotal };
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
  const newPath = `${await makeDir('uploads')}/${name}.${getExtension(uri)}`;
  const size = await pictures.size(uri);
  const scale = Math.min(1, width / size.width, height / size.height);
  const resize = { width: Math.round(size.width * scale), height: Math.round(size.height * scale) };
  const resized = await pictures.change(uri, { resize }, newPath, { type: formatOf(uri), quality });
  return { newPath, newWidth: resized.width, newHeight: resized.height };
}
