import type { Context } from '../context';
import { changeDraft, draftFor } from '../drafts';
import { photoBookOf, savePhotoBook } from './records';

/** What was ordered stays as it is. */
export function closePhotoBook(context: Context, uid: string, id = ''): void {
  const book = photoBookOf(context, uid, id);
  if (!book) return;
  savePhotoBook(context, { ...book, status: 'closed' });
  const { draftId = '' } = draftFor(context, uid, id) ?? {};
  changeDraft(context, uid, draftId, { state: 'archived', status: 'closed' });
}
