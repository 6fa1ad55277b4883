import type { PhotoBook, PhotoBookElement, PhotoBookPage } from '../../app/photoBooks/photoBooks/types';
import type { Context } from '../context';
import { openDraft } from '../drafts';
import { refuse } from '../requests';
import { priceBookAgain } from '../shop/booksInCart';
import { bookContentFrom, elementFrom, pageFrom } from './content';
import {
  findPhotoBook,
  isTaken,
  pagesOf,
  photoBookOf,
  rememberDeleted,
  removePage,
  savePage,
  savePhotoBook,
  wasDeleted,
} from './records';

const refusals: Partial<Record<string, string>> = {
  pending: 'We are still preparing this photo book.',
  closed: 'This photo book was ordered and stays as it is.',
};

/** A book of the member's that can be changed. */
function openPhotoBook(context: Context, uid: string, id: string): PhotoBook {
  const book = findPhotoBook(context, uid, id);
  const refusal = refusals[book.status ?? ''];
  return refusal ? refuse(409, refusal) : book;
}

/** Ids are made by the app, which names a new thing alike until it is answered. */
const isNewId = (id: unknown): id is string => typeof id === 'string' && /^[0-9a-f-]{36}$/i.test(id);

/** An id under which something of the member's may begin. */
export function idForNew(context: Context, uid: string, id: unknown): string {
  if (!isNewId(id)) return refuse(400, 'This is no id.');
  return wasDeleted(context, uid, id) ? refuse(404, 'This was deleted.') : id;
}

/** The sequence as it was sent; spreads that the sender did not know stay, each behind its neighbour. */
export function sequenceWith(sent: string[], known: string[]): string[] {
  const order = [...new Set(sent)];
  for (const [place, id] of known.entries()) {
    if (!order.includes(id)) order.splice(order.indexOf(known[place - 1] ?? '') + 1, 0, id);
  }
  return order;
}

function writeBook(context: Context, old: PhotoBook, sent: Partial<PhotoBook>): PhotoBook {
  const content = bookContentFrom(sent, old.userId, old);
  const order = content.order.filter((id) => !wasDeleted(context, old.userId, id));
  const known = Object.keys(pagesOf(context, old));
  return savePhotoBook(context, { ...old, ...content, order: sequenceWith(order, known) });
}

export const changePhotoBook = (
  context: Context,
  uid: string,
  id: string,
  sent: Partial<PhotoBook>,
): PhotoBook => writeBook(context, openPhotoBook(context, uid, id), sent);

/** Sent again, what it says now counts. */
export function createPhotoBook(context: Context, uid: string, sent: Partial<PhotoBook>): PhotoBook {
  const id = idForNew(context, uid, sent.id);
  if (photoBookOf(context, uid, id)) return changePhotoBook(context, uid, id, sent);
  if (isTaken(context, id)) refuse(409, 'This photo book belongs to another member.');
  const { created } = sent;
  const book = writeBook(context, { id, userId: uid, title: '', order: [], status: 'ready', created }, sent);
  openDraft(context, uid, { draftId: id, type: 'album', editorId: id });
  return book;
}

const findPage = (context: Context, book: PhotoBook, pageId: string): PhotoBookPage =>
  pagesOf(context, book)[pageId] ?? refuse(404, 'This page has gone.');

/** The name of the cover among the pages of a book. */
const COVER = 'cover';

export function changePage(
  context: Context,
  uid: string,
  { bookId, pageId }: { bookId: string; pageId: string },
  sent: Partial<PhotoBookPage>,
): PhotoBookPage {
  const book = openPhotoBook(context, uid, bookId);
  const page = { ...pageFrom(sent, uid, findPage(context, book, pageId)), id: pageId };
  savePage(context, bookId, page);
  savePhotoBook(context, book);
  return page;
}

export function createPage(
  context: Context,
  uid: string,
  bookId: string,
  sent: Partial<PhotoBookPage>,
): PhotoBookPage {
  const book = openPhotoBook(context, uid, bookId);
  const page = pageFrom({ ...sent, id: idForNew(context, uid, sent.id) }, uid);
  savePage(context, bookId, page);
  savePhotoBook(context, { ...book, order: [...new Set([...book.order, page.id])] });
  priceBookAgain(context, uid, bookId);
  return page;
}

export function changeElement(
  context: Context,
  uid: string,
  { bookId, pageId, elementId }: { bookId: string; pageId: string; elementId: string },
  sent: Partial<PhotoBookElement>,
): PhotoBookElement {
  const book = openPhotoBook(context, uid, bookId);
  const element = elementFrom({ ...sent, id: elementId }, uid);
  const cover = book.pdfCover ?? { id: '', tId: '', e: [] };
  const page = pageId === COVER ? cover : findPage(context, book, pageId);
  if (!page.e.some(({ id }) => id === elementId)) refuse(404, 'This place has gone from the page.');
  const e = page.e.map((old) => (old.id === elementId ? element : old));
  if (pageId !== COVER) savePage(context, bookId, { ...page, e });
  savePhotoBook(context, pageId === COVER ? { ...book, pdfCover: { ...page, e } } : book);
  return element;
}

export function deletePage(context: Context, uid: string, bookId: string, pageId: string): void {
  if (wasDeleted(context, uid, pageId)) return;
  const book = openPhotoBook(context, uid, bookId);
  rememberDeleted(context, uid, pageId);
  removePage(context, bookId, pageId);
  savePhotoBook(context, { ...book, order: book.order.filter((id) => id !== pageId) });
  priceBookAgain(context, uid, bookId);
}
