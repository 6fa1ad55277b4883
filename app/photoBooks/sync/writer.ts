import { getUserId } from '@/core/backend/memberId';
import { ServiceError } from '@/core/backend/ServiceError';
import { store } from '@/core/store';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { connectivity } from '@/platform/connectivity';
import { monitoring } from '@/platform/watchers';
import type { Change } from './changes';
import { differences } from './differences';
import { forgetFailures, forgetPassing, keepFailure, mayGetThrough } from './failures';
import { readPhotoBook } from './reading';
import { isUnanswered } from './records';
import { send } from './sending';
import { isUnsent } from './unsent';
import { photosInWait, uploadPhotos, uploadsOf } from './uploads';

// One writer for each book: one request follows another, and a read takes its turn among them.

const writers = new Map<string, Promise<void>>();

interface Read {
  work: Promise<void>;
  settle(work: Promise<void>): void;
}

/** Reads that somebody waits for. */
const reads = new Map<string, Read>();

/** Books that have changed at the service. They are read when nothing is left to send. */
const stale = new Set<string>();

/** The device believes that it is connected, and nothing answers: only another try can tell. */
const NEXT_TRY = 30_000;

/** What the store holds belongs to the member who is signed in. */
const isOwner = () => getUserId() !== '' && store.getState().owner.uid === getUserId();

function nextChange(photoBookId: string): Change | undefined {
  const { photoBooks } = store.getState();
  for (const change of differences(photoBooks, photoBookId)) {
    if (!photoBooks.failures[change.key]) return change;
  }
  return undefined;
}

async function readForSomebody(photoBookId: string, { settle }: Read): Promise<void> {
  reads.delete(photoBookId);
  const work = connectivity.isOffline() ? Promise.reject(new ServiceError()) : readPhotoBook(photoBookId);
  settle(work);
  await work.catch(() => {});
}

async function readAgain(photoBookId: string): Promise<void> {
  stale.delete(photoBookId);
  try {
    await readPhotoBook(photoBookId);
  } catch (error) {
    if ((error as ServiceError).status === 404) return;
    stale.add(photoBookId);
    throw error;
  }
}

/** Whether the service can be reached in the name of the member. */
const isOpen = (photoBookId: string) =>
  isOwner() && !connectivity.isOffline() && !store.getState().photoBooks.failures[photoBookId];

const canSend = (photoBookId: string) =>
  isOpen(photoBookId) && (nextChange(photoBookId) !== undefined || photosInWait(photoBookId).length > 0);

/** Resolves with false when there is nothing to do, or no way to do it. */
async function step(photoBookId: string): Promise<boolean> {
  const read = reads.get(photoBookId);
  if (read) {
    await readForSomebody(photoBookId, read);
    return true;
  }
  if (!isOpen(photoBookId)) return false;
  const change = nextChange(photoBookId);
  const mustRead =
    (change?.known && isUnanswered(change.known)) ||
    ((!change || change.isReplacement) && stale.has(photoBookId));
  if (mustRead) await readAgain(photoBookId);
  else if (change) await send(photoBookId, change);
  else return false;
  return true;
}

async function write(photoBookId: string): Promise<void> {
  try {
    while (await step(photoBookId));
    if (mayGetThrough(photoBookId)) tryLater(photoBookId);
    else if (isOpen(photoBookId) && !isUnsent(store.getState().photoBooks, photoBookId))
      endPause(photoBookId);
  } catch (error) {
    if (error instanceof Abandoned || connectivity.isOffline()) return;
    if (!(error instanceof ServiceError)) monitoring.capture(error);
    keepFailure(photoBookId, error instanceof ServiceError ? error : new ServiceError());
    tryLater(photoBookId);
  } finally {
    writers.delete(photoBookId);
    // Somebody has asked while the last request failed.
    if (reads.has(photoBookId)) wake(photoBookId);
  }
}

/** Books that have their next try. */
const waiting = new Map<string, ReturnType<typeof setTimeout>>();

/** How long the next one waits. What never gets through is tried ever more rarely: photos cost the member's data. */
const pauses = new Map<string, number>();

function endPause(photoBookId: string): void {
  clearTimeout(waiting.get(photoBookId));
  waiting.delete(photoBookId);
  pauses.delete(photoBookId);
}

/** One try for all that got no answer: each of them would start all others again. */
function tryLater(photoBookId: string): void {
  if (waiting.has(photoBookId)) return;
  const pause = pauses.get(photoBookId) ?? NEXT_TRY;
  pauses.set(photoBookId, 2 * pause);
  const next = setTimeout(() => {
    waiting.delete(photoBookId);
    forgetPassing(photoBookId);
    wake(photoBookId);
  }, pause);
  waiting.set(photoBookId, next);
}

/** Sends what is unsent of a book, and reads it when somebody has asked for that. */
export function wake(photoBookId: string): void {
  if (isOwner() && !connectivity.isOffline()) uploadPhotos(photoBookId, () => tryLater(photoBookId));
  if (writers.has(photoBookId)) return;
  // It begins after this call, so that its end cannot come before its entry.
  writers.set(
    photoBookId,
    Promise.resolve().then(() => write(photoBookId)),
  );
}

export function retry(photoBookId: string): void {
  endPause(photoBookId);
  forgetFailures(photoBookId);
  wake(photoBookId);
}

/** Before anything else is sent. Who asks meanwhile waits for the same. */
export function readInTurn(photoBookId: string): Promise<void> {
  const known = reads.get(photoBookId);
  if (known) return known.work;
  let settle: Read['settle'] = () => {};
  const work = new Promise<void>((resolve) => {
    settle = resolve;
  });
  reads.set(photoBookId, { work, settle });
  retry(photoBookId);
  return work;
}

/** Reads the book again when everything is sent. */
export function readLater(photoBookId: string): void {
  stale.add(photoBookId);
  wake(photoBookId);
}

/** Resolves when everything that can be sent is sent. */
export async function atRest(photoBookId: string): Promise<void> {
  do {
    wake(photoBookId);
    await Promise.all([...uploadsOf(photoBookId), writers.get(photoBookId)]);
  } while (uploadsOf(photoBookId).length > 0 || writers.has(photoBookId) || canSend(photoBookId));
}
