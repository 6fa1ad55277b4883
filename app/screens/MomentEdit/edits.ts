import {
  checkFileExists,
  getExtension,
  getPictureOrderDirectory,
  lastStep,
  pathInPictureOrder,
} from '@/media/files/fileUtils';
import { UnusablePhotoError } from '@/media/uploader/uploadFile';
import type {
  LocalPicture,
  LocalPictureOrderPicture,
  RenderedPicture,
} from '@/pictureOrders/localOrders/types';
import { getRemoteImageAndSaveLocally } from '@/pictureOrders/photoFiles';
import { fileOf } from '@/pictureOrders/upload/pictures';
import { userPictureIdOf } from '@/pictureOrders/upload/references';
import { loadUserPicture } from '@/pictureOrders/userpictures/operations';
import { pictures } from '@/platform/pictures';
import type { PictureChanges } from '@/platform/pictures/types';
import { random } from '@/platform/random';

/** What a slot prints: a photo, and the version of it that the member has made. */
export interface Edit {
  photo?: LocalPicture;
  rendered?: RenderedPicture;
}

const QUALITY = 95;

/** The whole photo on this device; one of the inbox or a cloud library is downloaded first. */
export async function wholeFile(photo: LocalPicture, orderId: string): Promise<string> {
  const file = await fileOf(photo, userPictureIdOf(photo, orderId), orderId);
  if (!(await checkFileExists(file))) throw new UnusablePhotoError(`There is no photo at ${file}`);
  return file;
}

async function change(
  photo: LocalPicture,
  file: string,
  changes: PictureChanges,
  orderId: string,
): Promise<RenderedPicture> {
  const imageName = `${random.uuid()}.jpg`;
  await getPictureOrderDirectory(orderId);
  const uri = pathInPictureOrder(orderId, imageName);
  const size = await pictures.change(file, changes, uri, { type: 'jpeg', quality: QUALITY });
  return { ...photo, ...size, uri, imageName, album: '' };
}

export async function inGrey({ photo, rendered }: Edit, orderId: string): Promise<Edit> {
  if (!photo) return {};
  const file = rendered?.uri ?? (await wholeFile(photo, orderId));
  const grey = await change(photo, file, { grey: true }, orderId);
  const uriBeforeGrayscale = rendered?.uri ?? photo.uri;
  return { photo, rendered: { ...grey, isGrayscale: true, uriBeforeGrayscale } };
}

/** With the crop that it had in grey. */
export function inColour({ photo, rendered }: Edit): Edit {
  const uri = rendered?.uriBeforeGrayscale;
  if (!uri || uri === photo?.uri) return { photo };
  const imageName = lastStep(uri);
  return {
    photo,
    rendered: { ...rendered, uri, imageName, isGrayscale: false, uriBeforeGrayscale: undefined },
  };
}

/** A new crop of the whole photo; a grey one stays grey. */
export async function cropped(
  { photo, rendered }: Edit,
  changes: PictureChanges,
  orderId: string,
): Promise<Edit> {
  if (!photo) return {};
  const crop = await change(photo, await wholeFile(photo, orderId), changes, orderId);
  const edit = { photo, rendered: crop };
  return rendered?.isGrayscale ? inGrey(edit, orderId) : edit;
}

async function download(
  slot: LocalPictureOrderPicture,
  name: string,
  orderId: string,
): Promise<LocalPicture> {
  const picture = await loadUserPicture({ ...slot, userPictureId: slot.userPictureId ?? '' }, orderId);
  if (!picture?.url) throw new Error('The photo is not in the storage');
  const imageName = `${name}.${getExtension(picture.url)}`;
  const uri = await getRemoteImageAndSaveLocally(picture.url, imageName, orderId);
  return { uri, imageName, identifier: name, album: '', ...(await pictures.size(uri)) };
}

/** Brings what another device has put into a slot to this one. */
export async function fetchEdit(slot: LocalPictureOrderPicture, orderId: string): Promise<Edit> {
  const { templateId, userPictureId = '', renderedRef } = slot;
  const photo = await download({ templateId, userPictureId }, userPictureId, orderId);
  if (!renderedRef) return { photo };
  const rendered = await download(slot, `${userPictureId}-${random.uuid()}`, orderId);
  return { photo, rendered };
}
