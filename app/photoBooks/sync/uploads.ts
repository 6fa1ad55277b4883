import { store } from '@/core/store';
import { lastStep } from '@/media/files/fileUtils';
import { UnusablePhotoError } from '@/media/uploader/uploadFile';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { connectivity } from '@/platform/connectivity';
import { emptied } from '../model/placing';
import { photoBookElementsChanged, photoBookPhotoChanged } from '../photoBooks/slice';
import type { PhotoBookPhoto } from '../photoBooks/types';
import { fileOfBook, getPhotoBooksPicturesRef, wholePhotoFile } from '../photos/bookFiles';
import { isPassing, keepFailure } from './failures';
import { coverAndPagesOf, photoKey } from './records';
import { ensureStored } from './storedFiles';
import { photosToUpload, placesToUpload } from './unsent';

/** Each place that shows the photo loses it. */
function takeOut({ photoBookId, identifier }: PhotoBookPhoto): void {
  const { photoBooks: books } = store.getState();
  const { [photoBookId]: book } = books.photoBooks;
  for (const { id: pageId, e } of book ? coverAndPagesOf(books, book) : []) {
    const places = e.filter(({ content }) => content === identifier);
    const changes = Object.fromEntries(places.map(({ id }) => [id, emptied]));
    if (places.length) store.dispatch(photoBookElementsChanged({ photoBookId, pageId, changes }));
  }
}

async function uploadWhole(photo: PhotoBookPhoto): Promise<void> {
  const { photoBookId, identifier, originalReference } = photo;
  const file = wholePhotoFile(photo);
  const remoteReference = getPhotoBooksPicturesRef(photoBookId, lastStep(file));
  try {
    await ensureStored(remoteReference, file, photo);
    store.dispatch(photoBookPhotoChanged({ identifier, remoteReference, isGivenUp: undefined }));
  } catch (error) {
    // It came from another device, and was taken out there while this one had no connection.
    if (!(error instanceof UnusablePhotoError) || originalReference) throw error;
    takeOut(photo);
  }
}

async function uploadCrop(photoBookId: string, photo: PhotoBookPhoto, path: string): Promise<void> {
  const { identifier } = photo;
  const name = lastStep(path);
  await ensureStored(path, fileOfBook(photoBookId, name), photo);
  const { unsentCrops = [] } = store.getState().photoBooks.photos[identifier] ?? {};
  store.dispatch(
    photoBookPhotoChanged({ identifier, unsentCrops: unsentCrops.filter((crop) => crop !== name) }),
  );
}

/** The photo, and then what places show of it: the member may cut out something else meanwhile. */
async function uploadPhoto(photoBookId: string, identifier: string): Promise<void> {
  const { photoBooks: books } = store.getState();
  const { [identifier]: photo } = books.photos;
  const place = placesToUpload(books, photoBookId).find(({ content }) => content === identifier);
  if (!photo || !place) return;
  if (photo.remoteReference) await uploadCrop(photoBookId, photo, place.croppedContent ?? '');
  else await uploadWhole(photo);
  await uploadPhoto(photoBookId, identifier);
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
    // Another place shows it, too.
    if (running.has(key)) continue;
    const work = uploadPhoto(photoBookId, photo.identifier)
      .catch((reason) => {
        if (reason instanceof Abandoned || connectivity.isOffline()) return;
        keepFailure(key, reason);
        if (isPassing(reason)) onUnanswered();
      })
      .finally(() => running.delete(key));
    running.set(key, work);
  }
}

export const uploadsOf = (photoBookId: string): Promise<void>[] =>
  [...running].flatMap(([key, work]) => (key.startsWith(photoBookId) ? [work] : []));
