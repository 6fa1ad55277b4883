import { photoBookService } from '@/core/backend/catalogue';
import type { PhotoBookProblems } from '@/core/backend/catalogue/photoBooks';
import { getFirebaseStorageRef } from '@/core/backend/memberFiles';
import type { ServiceError } from '@/core/backend/ServiceError';
import { store } from '@/core/store';
import { uploadFile } from '@/media/uploader/uploadFile';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { connectivity } from '@/platform/connectivity';
import { monitoring } from '@/platform/watchers';
import { toRemoteElements } from '../model/serverForm';
import { selectPageOrCover } from '../photoBooks/selectors';
import { photoBookPhotoChanged, updateVerificationStatus } from '../photoBooks/slice';
import type { ElementPlace, PhotoBookElement } from '../photoBooks/types';
import { fileOfBook, lastStep, wholePhotoFile } from '../photos/bookFiles';
import { pagesOf } from './records';
import { photoBookIsSent } from './road';
import { photosToUpload } from './unsent';

interface Verification {
  photoBookId: string;
  /** The member has accepted places without a photo. */
  skipContentValidation?: boolean;
}

export interface VerificationResult {
  verified: boolean;
  /** Which places are the reason, by the id of their spread, or "cover". */
  data?: PhotoBookProblems;
}

const COVER = 'pdfCover';

const books = () => store.getState().photoBooks;

function tell(state: 'comparing' | 'consolidating', taskTotal: number, tasksLeft = taskTotal): void {
  store.dispatch(updateVerificationStatus({ state, taskTotal, tasksLeft }));
}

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
  const files = [[photo.remoteReference, wholePhotoFile(photo)]];
  if (croppedContent) files.push([croppedContent, fileOfBook(photoBookId, lastStep(croppedContent))]);
  for (const [path = '', address = ''] of files) {
    await uploadFile({
      ref: getFirebaseStorageRef(path),
      address,
      contentType: `image/${photo.extension}`,
      userPictureId: content,
    });
  }
}

const asProblems = (places: ElementPlace[]): VerificationResult => {
  const errorData: PhotoBookProblems['errorData'] = {};
  for (const { pageId, elementId } of places) {
    errorData[pageId || 'cover'] = [...(errorData[pageId || 'cover'] ?? []), elementId];
  }
  return { verified: false, data: { code: 'ITEMS_WITH_PROBLEMS', errorData } };
};

/** The places whose photo is only here. */
function findUnsent(photoBookId: string): ElementPlace[] {
  const unsent = new Set(photosToUpload(books(), photoBookId).map(({ identifier }) => identifier));
  const { [photoBookId]: book } = books().photoBooks;
  const pages = book ? [...(book.pdfCover ? [book.pdfCover] : []), ...pagesOf(books(), book)] : [];
  return pages.flatMap((page) =>
    page.e
      .filter(({ content }) => unsent.has(content))
      .map(({ id }) => ({ photoBookId, pageId: page.id, elementId: id })),
  );
}

/** Sends the book; resolves with the places that stay behind. Places that the member has accepted are sent empty. */
async function sendAll({ photoBookId, skipContentValidation }: Verification): Promise<ElementPlace[]> {
  try {
    await photoBookIsSent(photoBookId);
    return [];
  } catch (error) {
    const unsent = findUnsent(photoBookId);
    if (error instanceof Abandoned || connectivity.isOffline() || unsent.length === 0) throw error;
    if (!skipContentValidation) return unsent;
    for (const { identifier } of photosToUpload(books(), photoBookId)) {
      store.dispatch(photoBookPhotoChanged({ identifier, isGivenUp: true }));
    }
    await photoBookIsSent(photoBookId);
    return [];
  }
}

/** Resolves with the places whose photo neither the storage nor this device has. */
async function repairAll(places: ElementPlace[]): Promise<ElementPlace[]> {
  let left = places.length;
  tell('consolidating', left);
  const repaired = await Promise.allSettled(
    places.map(async ({ photoBookId, pageId, elementId }) => {
      const page = selectPageOrCover(store.getState(), photoBookId, pageId);
      const element = page?.e.find(({ id }) => id === elementId);
      try {
        if (element?.content) await repair({ ...element, photoBookId });
      } finally {
        left -= 1;
        tell('consolidating', places.length, left);
      }
    }),
  );
  return places.filter((_, index) => {
    const outcome = repaired[index];
    if (outcome?.status !== 'rejected') return false;
    monitoring.capture(outcome.reason);
    return true;
  });
}

const REFUSED = 422;

/**
 * Whether the book can be printed as it is here. Sends what is unsent and brings photos into the storage that it has
 * lost. Fails when there is no answer.
 */
export async function verifyPhotoBook(book: Verification): Promise<VerificationResult> {
  tell('comparing', 1);
  const unsent = await sendAll(book);
  if (unsent.length) return asProblems(unsent);
  try {
    const lost = await repairAll(await findMissing(book));
    return lost.length && !book.skipContentValidation ? asProblems(lost) : { verified: true };
  } catch (error) {
    const { status, data } = error as ServiceError;
    if (status === REFUSED) return { verified: false, data: data as PhotoBookProblems };
    throw error;
  }
}
