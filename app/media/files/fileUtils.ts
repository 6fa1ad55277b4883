import { platformName } from '@/platform/device';
import { files } from '@/platform/files';
import { folders } from '@/platform/files/folders';
import { random } from '@/platform/random';
import { monitoring } from '@/platform/watchers';

/** A server's id or an album's file name becomes one step of a path and never leads out of its folder. */
export function fileName(name: string): string {
  const safe = name.replaceAll('/', '-');
  if (/^\.{0,2}$/.test(safe)) throw new Error(`"${name}" is no file name`);
  return safe;
}

/** The name of a file without its folders. */
export const lastStep = (path: string): string => path.slice(path.lastIndexOf('/') + 1);

/** A folder of the app may lie in another one, as in "PhotoBook/1". */
export const getDir = (folder: string) => [folders.documents, ...folder.split('/').map(fileName)].join('/');

export const createFilePath = (name: string) => `${folders.documents}/${fileName(name)}`;

export const getPathInDocumentDir = (folder: string, id: string, extension = 'jpg') =>
  `${getDir(folder)}/${fileName(`${id}.${extension}`)}`;

/** HEIC and PNG pictures keep their kind, and everything else counts as a JPEG. A web address may go on after it. */
export function getExtension(path: string): 'heic' | 'png' | 'jpg' {
  const [, kind] = /\.(heic|png)([?#].*)?$/i.exec(path) ?? [];
  return (kind?.toLowerCase() as 'heic' | 'png' | undefined) ?? 'jpg';
}

const ORDERS = 'PictureOrders';
const orderFolder = (orderId: string) => `${getDir(ORDERS)}/${fileName(orderId)}`;

/** The address of a photo's copy in the folder of its order, under the name that the order knows it by. */
export const pathInPictureOrder = (orderId: string, imageName: string): string =>
  `file://${orderFolder(orderId)}/${fileName(imageName)}`;

/** Where an edited image lies; only iPhones keep them in the folder of the order. */
export const createFilePathOfImageFromOrder = (orderId: string, imageName?: string): string | undefined =>
  platformName() === 'ios' && imageName ? pathInPictureOrder(orderId, imageName) : undefined;

const breadcrumb = (message: string, data: object, level: 'info' | 'error' = 'info') =>
  monitoring.breadcrumb({ category: 'File Utils', message, level, data });

async function makeFolder(folder: string): Promise<string> {
  await files.makeFolder(folder);
  return folder;
}

/** Makes the folder when it is missing. */
export const makeDir = (folder: string) => makeFolder(getDir(folder));

/** Where the photos of a picture order lie; made when it is missing. */
export const getPictureOrderDirectory = (orderId: string) => makeFolder(orderFolder(orderId));

export const getPhotoBookDirectory = ({ id }: { id: string }) =>
  makeFolder(`${getDir('PhotoBook')}/${fileName(id)}`);

/**
 * Lets `write` put a file at the path, whose folder is made first. What is there stays, unless it is to be replaced.
 * Resolves with whether something was written.
 */
export async function writeFile(
  path: string,
  write: () => Promise<unknown>,
  overwrite = false,
): Promise<boolean> {
  if (!overwrite && (await files.info(path))) return false;
  await files.makeFolder(path.slice(0, path.lastIndexOf('/')));
  await write();
  return true;
}

/** A copy that is there stays as it is. */
export async function copyImageFileToDocumentsFolder(
  source: string,
  orderId: string,
  imageName: string,
): Promise<string> {
  const target = pathInPictureOrder(orderId, imageName);
  try {
    await writeFile(target, () => files.copy(source, target));
  } catch (error) {
    const { message } = error as Error;
    breadcrumb('copyImageFileToDocumentsFolder - couldnt copy file error', { orderId, message }, 'error');
    throw error;
  }
  return target;
}

/** Fetches a picture for as long as the system keeps it. */
export async function getRemoteFile(address: string): Promise<string> {
  const path = `${folders.cache}/${random.uuid()}`;
  await writeFile(path, () => files.download(address, path));
  return path;
}

/** Fails when it cannot be told: what is out of reach is not gone. */
export const checkFileExists = async (path: string): Promise<boolean> =>
  (await files.info(path)) !== undefined;

export const checkFolderExists = async (path: string): Promise<boolean> =>
  (await files.info(path))?.isFolder ?? false;

export const getFileSize = (path: string): Promise<number | undefined> =>
  files.info(path).then(
    (info) => info?.size,
    () => undefined,
  );

export async function getFilesInFolder(folder: string, withFullPaths = false): Promise<string[]> {
  const names = await files.list(folder);
  return withFullPaths ? names.map((name) => `${folder}/${name}`) : names;
}

/** Work that nobody waits for and that may fail. */
const logged = (work: Promise<void>, what: string) => work.catch((error) => console.error(what, error));

export const moveFileToPath = (from: string, to: string) =>
  logged(files.move(from, to), 'A file was not moved');

export async function moveFilesFromFolderToFolder(names: string[], from: string, to: string): Promise<void> {
  const moves = await Promise.allSettled(names.map((name) => files.move(`${from}/${name}`, `${to}/${name}`)));
  const failed = moves.filter(({ status }) => status === 'rejected').length;
  if (failed) throw new Error(`moveFilesFromFolderToFolder error - ${failed} could not be moved`);
}

export const removeFileFromPath = (path: string) => logged(files.remove(path), 'A file was not removed');

export const deleteFolder = (path: string) => logged(files.remove(path), 'A folder was not removed');

/** With the member's photos in it: for an order that has been sent. */
export async function deletePictureOrderFiles(orderId: string): Promise<void> {
  breadcrumb('deletePictureOrderFiles', { orderId });
  await deleteFolder(orderFolder(orderId));
}

/** What lies in a folder of the app, but for the folders of these orders or books. */
export async function deleteFoldersExcept(folder: string, ids: string[]): Promise<void> {
  const path = getDir(folder);
  const kept = ids.map(fileName);
  const names = await files.list(path).catch(() => []);
  const old = names.filter((name) => !kept.includes(name));
  await Promise.all(old.map((name) => deleteFolder(`${path}/${name}`)));
}
