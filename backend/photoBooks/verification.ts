import type { PhotoBookProblems } from '../../app/core/backend/catalogue/photoBooks';
import type { PhotoBook, PhotoBookElement, PhotoBookPage } from '../../app/photoBooks/photoBooks/types';
import type { Context } from '../context';
import { isRecord, refuse } from '../requests';
import { isOwnPhoto } from './content';
import { findPhotoBook } from './records';

export interface BookToVerify {
  photoBook: PhotoBook;
  pages: Record<string, PhotoBookPage>;
  skipContentValidation: boolean;
}

type Places = Record<string, string[]>;

/** The places for photos that fail a test, by page; pages without any are left out. */
function placesWhere(
  pages: Record<string, PhotoBookPage>,
  fails: (photo: PhotoBookElement) => boolean,
): Places {
  const places = Object.entries(pages).map(([id, { e }]): [string, string[]] => [
    id,
    e.filter((one) => one.type === 'image' && one.editable !== false && fails(one)).map((one) => one.id),
  ]);
  return Object.fromEntries(places.filter(([, ids]) => ids.length > 0));
}

const isPage = (page: unknown) => isRecord(page) && Array.isArray(page.e) && page.e.every(isRecord);

/** Whether the book can be printed as the member's device has it. Nothing changes. */
export function verify(
  context: Context,
  uid: string,
  { photoBook, pages, skipContentValidation }: Partial<BookToVerify>,
): { status: 200; answer: Places } | { status: 422; answer: PhotoBookProblems } {
  const { id, pdfCover }: Partial<PhotoBook> = Object(photoBook);
  const all = { ...pages, ...(pdfCover && { pdfCover }) };
  if (!isRecord(pages) || !Object.values(all).every(isPage)) refuse(400, 'This is no photo book.');
  findPhotoBook(context, uid, String(id));

  const errorData = placesWhere(pages ?? {}, ({ content }) => !content);
  if (!skipContentValidation && Object.keys(errorData).length > 0) {
    return { status: 422, answer: { code: 'ITEMS_WITH_PROBLEMS', errorData } };
  }
  const isMissing = (path?: string) => !!path && !(isOwnPhoto(path, uid) && context.files.get(path));
  const answer = placesWhere(
    all,
    ({ content, croppedContent }) => isMissing(content) || isMissing(croppedContent),
  );
  return { status: 200, answer };
}
