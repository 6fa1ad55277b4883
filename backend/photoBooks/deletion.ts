import type { Context } from '../context';
import { deleteDraft, draftFor } from '../drafts';
import { takeBookOut } from '../shop/booksInCart';
import { photoBookOf, rememberDeleted, removePhotoBook, savePhotoBook } from './records';

/** With its draft, its photos and its place in the cart. Also one that never arrived: it may be on its way. */
export function deletePhotoBook(context: Context, uid: string, id: string): void {
  rememberDeleted(context, uid, id);
  const book = photoBookOf(context, uid, id);
  if (!book) return;
  takeBookOut(context, uid, id);
  const draft = draftFor(context, uid, id);
  if (draft) deleteDraft(context, uid, draft.draftId);
  if (book.status === 'closed') {
    // It was paid: the printer still needs it.
    savePhotoBook(context, { ...book, status: 'deleted' });
    return;
  }
  removePhotoBook(context, id);
  for (const path of context.files.paths(`user/${uid}/photobookpictures/${id}`)) context.files.delete(path);
}
