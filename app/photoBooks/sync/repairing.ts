import { photoBookService } from '@/core/backend/catalogue';
import { ServiceError } from '@/core/backend/ServiceError';
import { store } from '@/core/store';
import { lastStep } from '@/media/files/fileUtils';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { monitoring } from '@/platform/watchers';
import { toRemoteElements } from '../model/serverForm';
import { selectPageOrCover } from '../photoBooks/selectors';
import type { ElementPlace, PhotoBookElement } from '../photoBooks/types';
import { fileOfBook, wholePhotoFile } from '../photos/bookFiles';
import { isPassing } from './failures';
import { pagesOf } from './records';
import { ensureStored } from './storedFiles';

export interface Verification {
  photoBookId: string;
  /** The member has accepted places without a photo. */
  skipContentValidation?: boolean;
}

/** The name of the cover in the answer. */
const COVER = 'pdfCover';

const books = () => store.getState().photoBooks;

/** The places whose photos the storage lacks, though the service knows them. */
export async function findMissing({ photoBookId, skipContentValidation = false }: Verification) {
  const { photos, photoBooks } = books();
  const book = photoBooks[photoBookId];
  if (!book) throw new Error('The photo book has gone');
  const missing = await photoBookService.verifyPhotoBookAndPages({
    photoBook: {
      ...book,
      pdfCover: book.pdfCover && { ...book.pdfCover, e: toRemoteElements(book.pdfCover, photos) },
    },
    pages: Object.fromEntries(
      pagesOf(books(), book).map((page) => [page.id, { ...page, e: toRemoteElements(page, photos) }]),
    ),
    skipContentValidation,
  });
  return Object.entries(missing).flatMap(([page, ids]) =>
    ids.map((elementId): ElementPlace => ({ photoBookId, pageId: page === COVER ? '' : page, elementId })),
  );
}

/** Brings the files that a place shows into the storage again. Fails when this device does not have them either. */
async function repair({ photoBookId, content, croppedContent }: PhotoBookElement & { photoBookId: string }) {
  const photo = books().photos[content];
  if (!photo?.remoteReference) throw new Error('Nobody has this photo');
  await ensureStored(photo.remoteReference, wholePhotoFile(photo), photo);
  if (!croppedContent) return;
  await ensureStored(croppedContent, fileOfBook(photoBookId, lastStep(croppedContent)), photo);
}

/**
 * Resolves with the places whose photo neither the storage nor this device has, or that the storage refuses. Fails when
 * that cannot be told.
 */
export async function repairAll(
  places: ElementPlace[],
  onProgress: (left: number) => void,
): Promise<ElementPlace[]> {
  let left = places.length;
  const repaired = await Promise.allSettled(
    places.map(async ({ photoBookId, pageId, elementId }) => {
      const page = selectPageOrCover(store.getState(), photoBookId, pageId);
      const element = page?.e.find(({ id }) => id === elementId);
      try {
        if (element?.content) await repair({ ...element, photoBookId });
      } finally {
        left -= 1;
        onProgress(left);
      }
    }),
  );
  return places.filter((_, index) => {
    const outcome = repaired[index];
    if (outcome?.status !== 'rejected') return false;
    const { reason } = outcome;
    if (reason instanceof Abandoned) throw reason;
    if (isPassing(reason)) throw reason instanceof ServiceError ? reason : new ServiceError();
    monitoring.capture(reason);
    return true;
  });
}
