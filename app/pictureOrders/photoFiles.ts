import { errorToast } from '@/components/toasts/failures';
import { store } from '@/core/store';
import { translate } from '@/core/texts/translate';
import { checkFileExists, copyImageFileToDocumentsFolder, pathInPictureOrder } from '@/media/files/fileUtils';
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
  const path = await pathInPictureOrder(orderId, name);
  if (!(await checkFileExists(path))) await files.download(address, path);
  return path;
}

/** Photos of the inbox and of cloud libraries stay there, but for those that another app handed over as files. */
const isRemote = ({ album, imagePath = '' }: LocalPicture) =>
  (album === 'inbox' || album === 'google') && !imagePath.includes('Shared/AppGroup');

/** The id of a library photo without what follows a slash. Cloud photos may have only the other one. */
const assetOf = ({ identifier, localIdentifier = identifier }: LocalPicture) =>
  localIdentifier.split('/')[0] ?? '';

/** Edited library photos are all called the same. */
const fileNameOf = (photo: LocalPicture) =>
  isRemote(photo)
    ? `${photo.identifier.split('.')[0]}.jpg`
    : (photo.imagePath ?? '').replace(/^.*\//, '').replace('FullSizeRender', assetOf(photo));

/**
 * Names for the copies of these photos. Cameras start again at IMG_0001 after a while: where another photo has the
 * name, the photo's own id comes before it.
 */
async function nameCopies(photos: LocalPicture[], orderId: string): Promise<string[]> {
  const known = Object.values(selectLocalPhotos(store.getState(), orderId));
  const owners = new Map(known.map((photo) => [photo.imageName, assetOf(photo)]));
  const names: string[] = [];
  for (const photo of photos) {
    const asset = assetOf(photo);
    const plain = fileNameOf(photo);
    const isFree = !owners.has(plain) && !(await checkFileExists(await pathInPictureOrder(orderId, plain)));
    const name = isFree || owners.get(plain) === asset ? plain : `${asset}-${plain}`;
    owners.set(name, asset);
    names.push(name);
  }
  return names;
}

/** The photo with the order's copy of it. */
async function keepCopy(photo: LocalPicture, name: string, orderId: string): Promise<LocalPicture> {
  const { album, imagePath = '', localIdentifier, url } = photo;
  if (!isRemote(photo)) {
    const uri = await copyImageFileToDocumentsFolder(imagePath, orderId, name);
    return { ...photo, uri, imageName: name };
  }
  if (album === 'inbox' || !url) return { ...photo, imageName: localIdentifier };
  // Without it the photo is downloaded when it goes up.
  const localPath = await getRemoteImageAndSaveLocally(url, name, orderId).catch(() => undefined);
  return { ...photo, imageName: name, localPath };
}

/**
 * Makes photos of the selector the order's own, in the order of choice. iPhones move and drop the files of their
 * library, so the order gets copies there; a photo that cannot be copied is left out, and the member told so.
 */
export async function updateLocalPhotoPaths(
  photos: LocalPicture[],
  orderId: string,
): Promise<LocalPicture[]> {
  if (platformName() === 'android') return photos;
  const usable = photos.filter((photo) => photo.imagePath && (photo.localIdentifier || isRemote(photo)));
  const names = await nameCopies(usable, orderId);
  const copies = usable.map((photo, index) =>
    keepCopy(photo, names[index] ?? '', orderId).catch(({ message }: Error) => {
      monitoring.breadcrumb({
        category: 'PictureOrders Utils',
        message: `updateLocalPhotoPaths - ${orderId} - photo, failed to copy file`,
        level: 'error',
        data: { message, photo: photo.localIdentifier },
      });
    }),
  );
  const kept = (await Promise.all(copies)).filter((photo) => photo !== undefined);
  if (kept.length < photos.length) {
    errorToast(translate('app_screens:SizeSelection.photosLeftOut'));
  }
  return kept;
}
