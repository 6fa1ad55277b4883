import { getFirebaseStorageRef } from '@/core/backend/memberFiles';
import { store } from '@/core/store';
import { UnusablePhotoError, uploadFile } from '@/media/uploader/uploadFile';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { connectivity } from '@/platform/connectivity';
import { photoBookPhotoChanged } from '../photoBooks/slice';
import type { PhotoBookPhoto } from '../photoBooks/types';
import { fileOfBook, getPhotoBooksPicturesRef } from '../photos/bookFiles';
import { keepFailure } from './failures';
import { photoKey } from './records';
import { photosToUpload } from './unsent';

type FileName = Pick<PhotoBookPhoto, 'identifier' | 'extension'>;

/** Resolves with the path of the file in the storage. */
async function upload(photo: PhotoBookPhoto, { identifier, extension }: FileName): Promise<string> {
  const name = `${identifier}.${extension}`;
  const path = getPhotoBooksPicturesRef(photo.photoBookId, name);
  const ref = getFirebaseStorageRef(path);
  try {
    await uploadFile({
      ref,
      address: fileOfBook(photo.photoBookId, name),
      contentType: `image/${extension}`,
      userPictureId: photo.identifier,
    });
  } catch (error) {
    // A photo from another device is whole only in the storage.
    if (!(error instanceof UnusablePhotoError) || !(await ref.metadata().catch(() => undefined))) throw error;
  }
  return path;
}

async function uploadPhoto(photo: PhotoBookPhoto): Promise<void> {
  const { identifier, croppedPhoto } = photo;
  if (!photo.remoteReference) {
    const remoteReference = await upload(photo, photo);
    store.dispatch(photoBookPhotoChanged({ identifier, remoteReference, isGivenUp: undefined }));
  }
  if (!croppedPhoto || croppedPhoto.isStored) return;
  await upload(photo, croppedPhoto);
  const { [identifier]: now } = store.getState().photoBooks.photos;
  // The member may have made another crop meanwhile.
  if (now?.croppedPhoto?.identifier !== croppedPhoto.identifier) return now && uploadPhoto(now);
  store.dispatch(photoBookPhotoChanged({ identifier, croppedPhoto: { ...croppedPhoto, isStored: true } }));
}

const running = new Map<string, Promise<void>>();

/** Those that nobody has tried yet, or that have another try. */
export function photosInWait(photoBookId: string): PhotoBookPhoto[] {
  const state = store.getState().photoBooks;
  return photosToUpload(state, photoBookId).filter(({ identifier }) => {
    const key = photoKey(photoBookId, identifier);
    return !running.has(key) && !state.failures[key];
  });
}

/** Brings photos and crops of a book into the storage, beside everything else. */
export function uploadPhotos(photoBookId: string, onUnanswered: () => void): void {
  for (const photo of photosInWait(photoBookId)) {
    const key = photoKey(photoBookId, photo.identifier);
    const work = uploadPhoto(photo)
      .catch((reason) => {
        if (reason instanceof Abandoned || connectivity.isOffline()) return;
        keepFailure(key, reason);
        if (!(reason instanceof UnusablePhotoError)) onUnanswered();
      })
      .finally(() => running.delete(key));
    running.set(key, work);
  }
}

export const uploadsOf = (photoBookId: string): Promise<void>[] =>
  [...running].flatMap(([key, work]) => (key.startsWith(photoBookId) ? [work] : []));
