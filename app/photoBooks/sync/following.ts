import { photoBookService } from '@/core/backend/catalogue';
import { storiesV2Data } from '@/core/backend/cloudData';
import { store } from '@/core/store';
import type { AppThunk } from '@/core/store/types';
import { Abandoned } from '@/platform/cloud/Abandoned';
import type { StoredDocument } from '@/platform/documentDb/types';
import { monitoring } from '@/platform/watchers';
import { isStory } from '../model/bookKinds';
import { momentOf } from '../model/stamps';
import type { PhotoBook } from '../photoBooks/types';
import { takeOver } from './reading';
import { isUnsent, unsentBooks } from './unsent';
import { readInTurn, readLater, wake } from './writer';

const books = () => store.getState().photoBooks;

/** Calls `listener` when the books have changed; several changes in one go are one. */
function onChange(listener: () => void): () => void {
  let last = books();
  let timer: ReturnType<typeof setTimeout> | undefined;
  return store.subscribe(() => {
    if (books() === last || timer) return;
    timer = setTimeout(() => {
      timer = undefined;
      last = books();
      listener();
    });
  });
}

/** Whether the device has the book as it was at that moment. */
const isUpToDate = (id: string, updated: unknown): boolean => {
  const { [id]: known } = books().remotePhotoBooks;
  return known !== undefined && momentOf(known.updated) === momentOf(updated);
};

/** Whether the device has more of a book than its entry in the list. */
const isKept = (id: string): boolean =>
  isUnsent(books(), id) || !!books().photoBooks[id]?.order.some((pageId) => books().photoBookPages[pageId]);

/** Reads the list of the member's books. Those whose spreads are here are read whole, when they are sent. */
async function fetchPhotoBooks(): Promise<void> {
  const before = books();
  const list = await photoBookService.getPhotoBooks();
  const changed = list.filter(({ id, updated }) => id && !isUpToDate(id, updated));
  const isUntouched = ({ id }: PhotoBook) => books().photoBooks[id] === before.photoBooks[id] && !isKept(id);
  const [listed, kept] = [changed.filter(isUntouched), changed.filter((book) => !isUntouched(book))];
  if (listed.length) takeOver(listed.map((book) => ({ book })));
  for (const { id } of kept) readLater(id);
}

let isListWanted = false;
let isListing = false;

async function list(): Promise<void> {
  isListing = true;
  try {
    while (isListWanted) {
      isListWanted = false;
      await fetchPhotoBooks();
    }
  } catch (error) {
    if (!(error instanceof Abandoned)) monitoring.capture(error);
  } finally {
    isListing = false;
  }
}

/** Something has happened to these books, here or elsewhere. */
function heard({ docs }: { docs: StoredDocument[] }): void {
  const known = books().remotePhotoBooks;
  const there = new Map(
    docs.filter(({ data }) => data.status !== 'deleted' && !isStory(data)).map(({ id, data }) => [id, data]),
  );
  for (const id of Object.keys(known)) if (!there.has(id)) readLater(id);
  for (const [id, { updated }] of there) {
    if (isUpToDate(id, updated)) continue;
    if (isKept(id)) readLater(id);
    else isListWanted = true;
  }
  if (isListWanted && !isListing) list();
}

/** What waits here may have changed elsewhere meanwhile: each book is read before it is sent. */
export const resumePhotoBooks = (): AppThunk => () => {
  for (const id of unsentBooks(books())) readInTurn(id).catch(() => {});
};

/** Keeps the member's books here and at the service alike, until the function that it returns is called. */
export function followPhotoBooks(): () => void {
  const stops = [
    onChange(() => {
      for (const id of unsentBooks(books())) wake(id);
    }),
    storiesV2Data(heard),
  ];
  store.dispatch(resumePhotoBooks());
  return () => {
    for (const stop of stops) stop();
  };
}
