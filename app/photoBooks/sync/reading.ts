import { errorToast } from '@/components/toasts/failures';
import { photoBookService } from '@/core/backend/catalogue';
import { ServiceError } from '@/core/backend/ServiceError';
import { store } from '@/core/store';
import { translate } from '@/core/texts/translate';
import { isEditable } from '../model/bookKinds';
import { photoBookRecordsChanged } from '../photoBooks/slice';
import { type BookAnswer, merged } from './merging';
import { withoutBook } from './records';
import { sendUnnamedAgain } from './tidying';
import { isUnsent } from './unsent';

const NOT_FOUND = 404;

/** Takes over what the service has of these books, except for what is unsent here, in one change of the store. */
export function takeOver(answers: BookAnswer[]): void {
  const { photoBooks, layouts } = store.getState();
  const isLost = answers.some(({ book }) => !isEditable(book) && isUnsent(photoBooks, book.id));
  const changes: Record<string, object> = {};
  for (const answer of answers) {
    for (const [field, records] of Object.entries(merged(photoBooks, answer, layouts))) {
      changes[field] = Object.assign(changes[field] ?? {}, records);
    }
  }
  store.dispatch(photoBookRecordsChanged(changes));
  if (isLost) errorToast(translate('app_photobooks:ClosedElsewhere.message'));
}

/** Only while nothing of the book is being sent: its answer would be older than what was sent. */
export async function readPhotoBook(photoBookId: string): Promise<void> {
  const { photoBooks, remotePhotoBooks, remotePhotoBookPages } = store.getState().photoBooks;
  const known = remotePhotoBooks[photoBookId];
  if (photoBooks[photoBookId] && (!known || known.isNew)) return;
  try {
    const book = await photoBookService.getPhotoBookById(photoBookId);
    const pages = await photoBookService.getPhotoBookPages(photoBookId);
    // What is noted without a layout has never come, or the service has said that it is not there.
    const wasThere = (id: string) => remotePhotoBookPages[id]?.tId;
    // Spreads that were there, and that the book still names, do not go because of an empty answer.
    if (!pages && book.order.some(wasThere)) throw new ServiceError();
    takeOver([{ book, pages: pages ?? {} }]);
    sendUnnamedAgain(photoBookId);
  } catch (error) {
    if (!known || (error as { status?: number }).status !== NOT_FOUND) throw error;
    store.dispatch(photoBookRecordsChanged(withoutBook(store.getState().photoBooks, photoBookId)));
  }
}
