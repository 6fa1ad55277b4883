import { isUrlHttpOrHttps } from '@/core/backend/urls';
import { encryptMD5 } from '@/core/crypto/digest';
import { createFilePathOfImageFromOrder } from '@/media/files/fileUtils';
import { UnusablePhotoError, uploadFile } from '@/media/uploader/uploadFile';
import { DownloadError } from '@/platform/files/DownloadError';
import type { LocalPicture, RenderedPicture } from '../localOrders/types';
import { getImagePathForPicture, getRemoteImageAndSaveLocally } from '../photoFiles';
import type { UserPicture } from '../userpictures/types';
import {
  getExtensionForStorage,
  getPictureOrderPictureReference,
  getThumbnailPath,
  getUserPictureReference,
  signedInUserId,
  userPictureIdOf,
} from './references';

/** The address of the photo's file; one of the inbox or a cloud library is downloaded first. */
export async function fileOf(photo: LocalPicture, userPictureId: string, orderId: string): Promise<string> {
  const { uri, url = uri } = photo;
  if (!isUrlHttpOrHttps(uri)) return getImagePathForPicture(photo, orderId);
  const extension = getExtensionForStorage(url);
  const name = photo.imageName ?? `${userPictureId}.${extension}`;
  return getRemoteImageAndSaveLocally(url, name, orderId).catch((error) => {
    const isGone = error instanceof DownloadError && (error.status === 404 || error.status === 410);
    throw isGone ? new UnusablePhotoError('The photo is no longer where it was chosen') : error;
  });
}

/** Makes sure that the whole photo is in the storage. Its record is the caller's to post. */
export async function prepareAndUploadUserPicture(photo: LocalPicture, orderId: string) {
  const userId = signedInUserId();
  const userPictureId = userPictureIdOf(photo, orderId);
  const address = await fileOf(photo, userPictureId, orderId);
  const extension = getExtensionForStorage(address);
  const userPictureRef = getUserPictureReference(userPictureId, extension, userId);
  await uploadFile({
    ref: userPictureRef,
    address,
    contentType: `image/${extension}`,
    taskId: orderId,
    userPictureId,
  });
  const userPicture: UserPicture = {
    orderId,
    originalRef: userPictureRef.path,
    userPictureId,
    metadata: { width: photo.width, height: photo.height },
  };
  return { userPictureId, userPictureRef, userPicture };
}

/** Uploads the edited image of a slot; the photo itself never takes its place. */
export async function createRenderedPicture(
  { uri, imageName }: Pick<RenderedPicture, 'uri' | 'imageName'>,
  userPictureId: string,
  orderId: string,
): Promise<[renderedRef: string, thumbnailRef: string]> {
  const userId = signedInUserId();
  const address = createFilePathOfImageFromOrder(orderId, imageName) ?? uri;
  // Prints are made of these two kinds only.
  const extension = getExtensionForStorage(address) === 'jpeg' ? 'jpeg' : 'png';
  const ref = getPictureOrderPictureReference(encryptMD5(address), extension, userId);
  await uploadFile({ ref, address, contentType: `image/${extension}`, taskId: orderId, userPictureId });
  return [ref.path, getThumbnailPath(ref.path)];
}
