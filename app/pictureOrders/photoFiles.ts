import { errorToast } from '@/components/toasts/failures';
import { store } from '@/core/store';
import { translate } from '@/core/texts/translate';
import {
  checkFileExists,
  copyImageFileToDocumentsFolder,
  pathInPictureOrder,
  writeFile,
} from '@/media/files/fileUtils';
import { platformName } from '@/platform/device';
import { files } from '@/platform/files';
import { monitoring } from '@/platform/watchers';
import { selectLocalPhotos } from './localOrders/slice';
import type { LocalPicture } from './localOrders/types';

/** The order's own copy of a photo, or the photo itself where the order keeps none. */
export const getImagePathForPicture = async (
  { uri, imageName }: Pick<LocalPicture, 'uri' | 'imageName'>,
  orderId: string,
): Promise<string> => (imageName ? pathInPictureOrder(orderId, imageName) : uri);

/**
 * Downloads a photo into the folder of its order under `name`, unless it is there, and resolves with its address.
 * The names of two photos must differ.
 */
export async function getRemoteImageAndSaveLocally(
  address: string,
  name: string,
  orderId: string,
): Promise<string> {
  const path = pathInPictureOrder(orderId, name);
  await writeFile(path, () => files.download(address, path));
  return path;
}

/** The photo's own id, as a part of a file name. */
const assetOf = ({ identifier }: LocalPicture) => identifier.replaceAll('/', '-');

/** Edited library photos are all called the same. */
const fileNameOf = (photo: LocalPicture) =>
  (photo.imagePath ?? '').replace(/^.*\//, '').replace('FullSizeRender', assetOf(photo));

/**
 * Names for the copies of these photos. Cameras start again at IMG_0001 after a while: where another photo has the
 * name, the photo's own id comes before it.
 */
async function nameCopies(photos: LocalPicture[], orderId: string): Promise<Map<LocalPicture, string>> {
  const known = Object.values(selectLocalPhotos(store.getState(), orderId));
  const owners = new Map(known.map((photo) => [photo.imageName, assetOf(photo)]));
  const names = new Map<LocalPicture, string>();
  for (const photo of photos) {
    const asset = assetOf(photo);
    const plain = fileNameOf(photo);
    const isFree = !owners.has(plain) && !(await checkFileExists(pathInPictureOrder(orderId, plain)));
    const name = isFree || owners.get(plain) === asset ? plain : `${asset}-${plain}`;
    owners.set(name, asset);
    names.set(photo, name);
  }
  return names;
}

/** The photo with the order's copy of it; undefined when it cannot be copied. */
async function keepCopy(
  photo: LocalPicture,
  imageName: string,
  orderId: string,
): Promise<LocalPicture | undefined> {
  try {
    const uri = await copyImageFileToDocumentsFolder(photo.imagePath ?? '', orderId, imageName);
    return { ...photo, uri, imageName };
  } catch (error) {
    monitoring.breadcrumb({
      category: 'PictureOrders Utils',
      message: `updateLocalPhotoPaths - ${orderId} - photo, failed to copy file`,
      level: 'error',
      data: { message: (error as Error).message, photo: photo.identifier },
    });
  }
}

/**
 * Makes photos of the selector the order's own, in the order of choice. iPhones move and drop the files of their
 * library, and the inbox can be emptied: the order gets copies. Androids keep the photos of their library. A photo
 * that cannot be copied is left out, and the member told so.
 */
export async function updateLocalPhotoPaths(
  photos: LocalPicture[],
  orderId: string,
): Promise<LocalPicture[]> {
  const names = await nameCopies(
    photos.filter(({ imagePath, imageName }) => imagePath && !imageName),
    orderId,
  );
  const copies = photos.map((photo) => {
    const name = names.get(photo);
    if (name) return keepCopy(photo, name, orderId);
    return photo.imageName || platformName() === 'android' ? photo : undefined;
  });
  const kept = (await Promise.all(copies)).filter((photo) => photo !== undefined);
  if (kept.length < photos.length) {
    errorToast(translate('app_screens:SizeSelection.photosLeftOut'));
  }
  return kept;
}
