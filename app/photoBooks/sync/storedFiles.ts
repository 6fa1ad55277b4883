import { getFirebaseStorageRef } from '@/core/backend/memberFiles';
import { getExtension } from '@/media/files/fileUtils';
import { UnusablePhotoError, uploadFile } from '@/media/uploader/uploadFile';
import type { PhotoBookPhoto } from '../photoBooks/types';
import { isNotFound } from '../photos/devicePictures';

/**
 * Resolves when the storage has a file of the photo: this device's, or the one that is there, for a photo from another
 * device may be nowhere else. Fails with an `UnusablePhotoError` when nobody has it.
 */
export async function ensureStored(
  path: string,
  address: string,
  { identifier: userPictureId }: PhotoBookPhoto,
): Promise<void> {
  const ref = getFirebaseStorageRef(path);
  try {
    await uploadFile({ ref, address, contentType: `image/${getExtension(address)}`, userPictureId });
  } catch (error) {
    if (!(error instanceof UnusablePhotoError)) throw error;
    await ref.metadata().catch((reason) => {
      throw isNotFound(reason) ? error : reason;
    });
  }
}
