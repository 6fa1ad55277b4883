import { platformName } from '@/platform/device';
import { files } from '@/platform/files';
import { folders } from '@/platform/files/folders';
import { random } from '@/platform/random';
import { monitoring } from '@/platform/watchers';

/** A server's id or an album's file name becomes one step of a path and never leads out of its folder. */
function step(name: string): string {
  const safe = name.replaceAll('/', '-');
  if (/^\.{0,2}$/.test(safe)) throw new Error(`"${name}" is no file name`);
  return safe;
}

const ORDERS = `${folders.documents}/PictureOrders`;
const orderFolder = (orderId: string) => `${ORDERS}/${step(orderId)}`;

const breadcrumb = (message: string, data: object, level: 'info' | 'error' = 'info') =>
  monitoring.breadcrumb({ category: 'File Utils', message, level, data });

/** Work that nobody waits for and that may fail. */
const logged = (work: Promise<void>, what: string) => work.catch((error) => console.error(what, error));

export const createFilePath = (name: string) => `${folders.documents}/${name}`;

/** Where the photos of a picture order lie; made when it is missing. */
export async function getPictureOrderDirectory(orderId: string): Promise<string> {
  const folder = orderFolder(orderId);
  await files.makeFolder(folder);
  return folder;
}

export async function getPhotoBookDirectory({ id }: { id: string }): Promise<string> {
  const folder = `${folders.documents}/PhotoBook/${step(id)}`;
  await files.makeFolder(folder);
  return folder;
}

export const checkFileExists = (path: string): Promise<boolean> =>
  files.info(path).then(
    (info) => info !== undefined,
    () => false,
  );

export const checkFolderExists = (path: string): Promise<boolean> =>
  files.info(path).then(
    (info) => info?.isFolder ?? false,
    () => false,
  );

export async function getFilesInFolder(folder: string, withFullPaths = false): Promise<string[]> {
  const names = await files.list(folder);
  return withFullPaths ? names.map((name) => `${folder}/${name}`) : names;
}

/** The address of a photo's copy in the folder of its order, under the name that the order knows it by. */
export const pathInPictureOrder = async (orderId: string, imageName: string): Promise<string> =>
  `file://${await getPictureOrderDirectory(orderId)}/${step(imageName)}`;

/** A copy that is there stays as it is. */
export async function copyImageFileToDocumentsFolder(
  source: string,
  orderId: string,
  imageName: string,
): Promise<string> {
  const target = await pathInPictureOrder(orderId, imageName);
  try {
    if (!(await files.info(target))) await files.copy(source, target);
  } catch (error) {
    const { message } = error as Error;
    breadcrumb('copyImageFileToDocumentsFolder - couldnt copy file error', { orderId, message }, 'error');
    throw error;
  }
  return target;
}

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
  const path = `${folders.documents}/${folder}`;
  const kept = ids.map(step);
  const names = await files.list(path).catch(() => []);
  const old = names.filter((name) => !kept.includes(name));
  await Promise.all(old.map((name) => deleteFolder(`${path}/${name}`)));
}

/** Where an edited image lies; only iPhones keep them in the folder of the order. */
export async function createFilePathOfImageFromOrder(
  orderId: string,
  imageName?: string,
): Promise<string | undefined> {
  return platformName() === 'ios' && imageName ? pathInPictureOrder(orderId, imageName) : undefined;
}

/** Fetches a picture for as long as the system keeps it. */
export async function getRemoteFile(address: string): Promise<string> {
  const path = `${folders.cache}/${random.uuid()}`;
  await files.makeFolder(folders.cache);
  await files.download(address, path);
  return path;
}
