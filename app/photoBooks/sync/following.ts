import { photoBookService } from '@/core/backend/catalogue';
import { storiesV2Data } from '@/core/backend/cloudData';
import { untilLoaded } from '@/core/backend/untilLoaded';
import { store } from '@/core/store';
import type { AppThunk } from '@/core/store/types';
import type { StoredDocument } from '@/platform/documentDb/types';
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
  // What was sent meanwhile may not be in the answer.
  const isUntouched = ({ id }: PhotoBook) =>
    books().photoBooks[id] === before.photoBooks[id] &&
    books().remotePhotoBooks[id] === before.remotePhotoBooks[id] &&
    !isKept(id);
  const [listed, kept] = [changed.filter(isUntouched), changed.filter((book) => !isUntouched(book))];
  if (listed.length) takeOver(listed.map((book) => ({ book })));
  for (const { id } of kept) readLater(id);
}

/** Reads the list each time that it is called. What is called for meanwhile is read in one go. */
function createListing(): () => Promise<void> {
  let isWanted = false;
  let isListing = false;
  return async () => {
    isWanted = true;
    if (isListing) return;
    isListing = true;
    while (isWanted) {
      isWanted = false;
      await untilLoaded(fetchPhotoBooks);
    }
    isListing = false;
  };
}

/** Something has happened to these books, here or elsewhere. Answers whether their list has to be read. */
function heard({ docs }: { docs: StoredDocument[] }): boolean {
  const known = books().remotePhotoBooks;
  const there = new Map(
    docs.filter(({ data }) => data.status !== 'deleted' && !isStory(data)).map(({ id, data }) => [id, data]),
  );
  for (const id of Object.keys(known)) if (!there.has(id)) readLater(id);
  const changed = [...there].filter(([id, { updated }]) => !isUpToDate(id, updated)).map(([id]) => id);
  for (const id of changed.filter(isKept)) readLater(id);
  return !changed.every(isKept);
}

/** What waits here may have changed elsewhere meanwhile: each book is read before it is sent. */
export const resumePhotoBooks = (): AppThunk => () => {
  for (const id of unsentBooks(books())) readInTurn(id).catch(() => {});
};

/** Keeps the member's books here and at the service alike, until the function that it returns is called. */
export function followPhotoBooks(): () => void {
  const list = createListing();
  const stops = [
    onChange(() => {
      for (const id of unsentBooks(books())) wake(id);
    }),
    storiesV2Data((snapshot) => {
      if (heard(snapshot)) list();
    }),
  ];
  store.dispatch(resumePhotoBooks());
  return () => {
    for (const stop of stops) stop();
  };
}
