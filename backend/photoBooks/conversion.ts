import type { UserPicture } from '../../app/pictureOrders/userpictures/types';
import { version } from '../../package.json';
import type { Context } from '../context';
import { changeDraft, draftsOf } from '../drafts';
import { findPictureOrder, withdrawPictureOrder } from '../pictureOrders';
import { refuse } from '../requests';
import { takeCopiesOut } from '../shop/booksInCart';
import { prepayBook } from '../shop/orderCoupon';
import { findParcel } from '../shop/parcels';
import { layoutOf, pageWith } from './filling';
import { pagesOf, photoBookOf, savePage, savePhotoBook, toCloudTime } from './records';

/** A small book, which a month's set can be given up for. */
const POCKET_BOOK = '604';

const COVER = layoutOf('classic2-cover')['pdf-square'];
/** One photo on each page. */
const SPREAD = layoutOf('classic-page-02')['pdf-square'];
const PHOTOS_ON_SPREAD = 2;

/** The photos of a set in their sequence, each once. */
function photosOf(context: Context, uid: string, orderId: string): UserPicture[] {
  const stored = (context.tree.get(`UserPictures/${uid}`) ?? {}) as Record<string, UserPicture>;
  const slots = Object.values(findPictureOrder(context, uid, orderId).pictures ?? {});
  const photos = slots.flatMap(({ userPictureId }) => stored[userPictureId] ?? []);
  return [...new Map(photos.map((photo) => [photo.originalRef, photo])).values()];
}

const PREPARING = 'prepare photo book';

/**
 * The set is withdrawn, and its draft leads to a new photo book with its photos, which costs less by what the set was
 * worth. Asked for twice, there is one book.
 */
export function turnIntoPhotoBook(context: Context, uid: string, orderId: string): { id: string } {
  const draft = draftsOf(context, uid)[orderId] ?? refuse(404, 'We cannot find this order.');
  if (draft.type === 'album') return { id: draft.editorId };
  // A set with a wrong photo is open again, but its prints were made.
  if (findParcel(context, uid, orderId))
    refuse(409, 'This set was printed before and cannot become a photo book.');
  const spreads = Math.ceil(photosOf(context, uid, orderId).length / PHOTOS_ON_SPREAD);
  withdrawPictureOrder(context, uid, orderId);
  takeCopiesOut(context, uid, orderId);

  const id = crypto.randomUUID();
  const pages = Array.from({ length: spreads }, () => pageWith(crypto.randomUUID(), SPREAD));
  for (const page of pages) savePage(context, id, page);
  const created = { date: toCloudTime(context.now()), platform: 'ios' as const, v: version };
  savePhotoBook(context, {
    id,
    userId: uid,
    title: '',
    status: 'pending',
    order: pages.map((page) => page.id),
    metadata: { style: 'classic', pictureOrderId: orderId },
    pdfCover: pageWith('', COVER),
    created,
    updated: created,
  });
  prepayBook(context, id);
  changeDraft(context, uid, orderId, { type: 'album', editorId: id, sku: POCKET_BOOK });
  context.later.plan(PREPARING, uid, id);
  return { id };
}

/** Puts the photos of the set into the book that it has become: two on a spread, and the first on the cover too. */
export function preparePhotoBook(context: Context, uid: string, id: string): void {
  const book = photoBookOf(context, uid, id);
  if (book?.status !== 'pending') return;
  const photos = photosOf(context, uid, book.metadata?.pictureOrderId ?? '');
  for (const [place, pageId] of Object.keys(pagesOf(context, book)).entries()) {
    const first = place * PHOTOS_ON_SPREAD;
    const onSpread = photos.slice(first, first + PHOTOS_ON_SPREAD);
    savePage(context, id, pageWith(pageId, SPREAD, { photos: onSpread }));
  }
  savePhotoBook(context, { ...book, status: 'ready', pdfCover: pageWith('', COVER, { photos }) });
}
