import { photoBookService } from '@/core/backend/catalogue';
import { isUncertain, ServiceError } from '@/core/backend/ServiceError';
import { store } from '@/core/store';
import { monitoring } from '@/platform/watchers';
import { photoBookRecordsChanged } from '../photoBooks/slice';
import type { Change } from './changes';
import { noteSent } from './earlierPages';
import { isTurnedAway, keepFailure } from './failures';
import { readPhotoBook } from './reading';

const MOST_TIMES = 5;

/** The service has something else than the device believes: deleted, ordered or changed elsewhere. */
const isOutdated = ({ status }: ServiceError) => status === 404 || status === 409;

function refuse({ key }: Change, reason: Error): void {
  // While the service is in trouble it comes again and again.
  if (!isUncertain(reason)) monitoring.capture(reason);
  answered.delete(key);
  keepFailure(key, reason);
}

/** What the service has answered last of each thing, and how often in a row. */
const answered = new Map<string, { text: string; times: number }>();

/**
 * The service accepts it and then has something else, or believes each time that something has changed there: to send it
 * for ever would help nobody.
 */
function isInVain({ key, after }: Change): boolean {
  // The moment of the last change is another one each time.
  const text = JSON.stringify(after, (name, value) => (name === 'updated' ? undefined : value));
  const last = answered.get(key);
  const times = last?.text === text ? last.times + 1 : 1;
  answered.set(key, { text, times });
  return times > MOST_TIMES;
}

/**
 * Sends one change. What is refused is kept as a failure, or follows the service when that has moved on. Fails when there
 * is no answer, or when nothing gets through for now.
 */
export async function send(photoBookId: string, change: Change): Promise<void> {
  noteSent(change);
  store.dispatch(photoBookRecordsChanged(change.before));
  try {
    await change.send(photoBookService);
    store.dispatch(photoBookRecordsChanged(change.after));
    if (isInVain(change)) refuse(change, new Error('The service does not keep what it is sent'));
  } catch (error) {
    if (!(error instanceof ServiceError) || error.status === undefined || isTurnedAway(error)) throw error;
    if (!isOutdated(error) || isInVain(change)) return refuse(change, error);
    if (error.status === 404 && change.gone) store.dispatch(photoBookRecordsChanged(change.gone));
    await readPhotoBook(photoBookId);
  }
}
