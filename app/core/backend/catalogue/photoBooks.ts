import type { PhotoBook, PhotoBookElement, PhotoBookPage } from '@/photoBooks/photoBooks/types';
import { getUserId } from '../memberId';
import { path } from '../path';
import { read, sendUntilAnswered } from '../request';
import { PHOTOBOOKS_API_V2_PATH } from '../services';

// The photo-book service. Photos are paths in the storage here. Every write may arrive twice. It is refused with 404 when
// the book, the spread or the place has gone, and with 409 when the book cannot be changed any more.

const service = PHOTOBOOKS_API_V2_PATH;
const book = (photoBookId: string) => service() + path`/${photoBookId}`;
const page = (photoBookId: string, pageId: string) => service() + path`/${photoBookId}/${pageId}`;

export const getPhotoBooks = async () =>
  (await read<PhotoBook[]>(service() + path`/user/${getUserId()}`)).data;

export async function getPhotoBookById(photoBookId: string): Promise<PhotoBook> {
  const { data } = await read<PhotoBook | null>(book(photoBookId));
  if (!data) throw new Error('Photo book not found');
  return data;
}

/** The spreads by id; their sequence stands in the book. A book without any may be answered with nothing. */
export const getPhotoBookPages = async (photoBookId: string) =>
  (await read<Record<string, PhotoBookPage> | null>(`${book(photoBookId)}/pages`)).data;

/** Its spreads follow by themselves. A book that is there already takes over what is sent. */
export const createPhotoBook = (photoBook: PhotoBook) =>
  sendUntilAnswered<PhotoBook>('POST', service(), photoBook);

/** A spread that the sequence does not name yet goes to the end. */
export const createPhotoBookPage = (photoBookId: string, spread: PhotoBookPage) =>
  sendUntilAnswered<PhotoBookPage>('POST', book(photoBookId), spread);

/**
 * Keeps what is not named, also of the cover, whose places are replaced as a whole. Spreads that the new sequence does not
 * name stay, each behind its neighbour: they go by `deletePhotoBookPage`.
 */
export const patchPhotoBook = (changes: Partial<PhotoBook> & Pick<PhotoBook, 'id'>) =>
  sendUntilAnswered<PhotoBook>('PATCH', book(changes.id), changes);

export const patchPhotoBookPage = (photoBookId: string, pageId: string, spread: Partial<PhotoBookPage>) =>
  sendUntilAnswered<PhotoBookPage>('PATCH', page(photoBookId, pageId), spread);

/** Replaces what is in one place of a spread, or of the cover for the page "cover". */
export const patchPhotoBookPageElement = (
  photoBookId: string,
  pageId: string,
  elementId: string,
  element: PhotoBookElement,
) => sendUntilAnswered<PhotoBookElement>('PATCH', page(photoBookId, pageId) + path`/${elementId}`, element);

export const deletePhotoBook = (photoBookId: string) => sendUntilAnswered('DELETE', book(photoBookId));

export const deletePhotoBookPage = (photoBookId: string, pageId: string) =>
  sendUntilAnswered('DELETE', page(photoBookId, pageId));

/** A copy that can be changed, under the id `copyId`, with spreads and photos of its own. */
export const copyPhotoBook = (photoBookId: string, copyId: string) =>
  sendUntilAnswered<PhotoBook>('PUT', service() + path`/copy/${photoBookId}`, { id: copyId }, 60_000);

/** What a refused verification says: status 422. */
export interface PhotoBookProblems {
  code: 'ITEMS_WITH_PROBLEMS';
  /** The places without a photo, by the id of their spread. */
  errorData: Record<string, string[]>;
}

/** The places whose photo the storage lacks, by the id of their spread, or "pdfCover". */
export const verifyPhotoBookAndPages = async (book: {
  photoBook: PhotoBook;
  pages: Record<string, PhotoBookPage>;
  /** The member has accepted places without a photo. */
  skipContentValidation: boolean;
}) =>
  (await sendUntilAnswered<Record<string, string[]> | null>('PUT', `${service()}/verify`, book, 60_000))
    .data ?? {};
