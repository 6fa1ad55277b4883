import type { PhotoBookProblems } from '@/core/backend/catalogue/photoBooks';
import type { ServiceError } from '@/core/backend/ServiceError';
import { store } from '@/core/store';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { photoBookPhotoChanged, updateVerificationStatus } from '../photoBooks/slice';
import type { ElementPlace } from '../photoBooks/types';
import { isPassing } from './failures';
import { coverAndPagesOf } from './records';
import { findMissing, repairAll, type Verification } from './repairing';
import { photoBookIsSent } from './road';
import { photosToUpload } from './unsent';

export interface VerificationResult {
  verified: boolean;
  /** Which places are the reason, by the id of their spread, or "cover". */
  data?: PhotoBookProblems;
}

const books = () => store.getState().photoBooks;

function tell(state: 'comparing' | 'consolidating', taskTotal: number, tasksLeft = taskTotal): void {
  store.dispatch(updateVerificationStatus({ state, taskTotal, tasksLeft }));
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
  const pages = book ? coverAndPagesOf(books(), book) : [];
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
    if (error instanceof Abandoned || isPassing(error) || unsent.length === 0) throw error;
    if (!skipContentValidation) return unsent;
    for (const { identifier } of photosToUpload(books(), photoBookId)) {
      store.dispatch(photoBookPhotoChanged({ identifier, isGivenUp: true }));
    }
    await photoBookIsSent(photoBookId);
    return [];
  }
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
    const missing = await findMissing(book);
    tell('consolidating', missing.length);
    const lost = await repairAll(missing, (left) => tell('consolidating', missing.length, left));
    return lost.length && !book.skipContentValidation ? asProblems(lost) : { verified: true };
  } catch (error) {
    const { status, data } = error as ServiceError;
    if (status === REFUSED) return { verified: false, data: data as PhotoBookProblems };
    throw error;
  }
}
