import type { LayoutsSlice } from '../layouts/slice';
import { isEditable } from '../model/bookKinds';
import { layoutFor } from '../model/placing';
import { sequenceWith } from '../model/sequence';
import { pathIn, toLocalElement } from '../model/serverForm';
import type { PhotoBooksSlice, RecordChanges } from '../photoBooks/slice';
import type {
  BookField,
  PhotoBook,
  PhotoBookPage,
  PhotoBookPhoto,
  RemotePhotoBook,
} from '../photoBooks/types';
import { changedMetadata, changedOrder } from './differences';
import { takeEarlier } from './earlierPages';
import { mergedPage } from './mergedPage';
import { keyOf, nothingOf, toRemotePage } from './records';

type Pages = Record<string, PhotoBookPage>;

/** Every field is named: one that is forgotten would be sent for ever. */
type Whole<Fields> = { [Name in keyof Required<Fields>]: Fields[Name] };

/** What the service has of a book; without `pages` when only the list of books was read. */
export interface BookAnswer {
  book: PhotoBook;
  pages?: Pages;
}

/** A page without any places is no reason to lose the others. */
const withList = (page: PhotoBookPage): PhotoBookPage => (Array.isArray(page.e) ? page : { ...page, e: [] });

/** What has not changed keeps its reference, and is neither drawn nor stored again. */
const keep = <Value>(old: Value | undefined, value: Value): Value =>
  old && JSON.stringify(old) === JSON.stringify(value) ? old : value;

/** The photos of these pages, as the device keeps them; a photo from here only learns where the storage has it. */
function photosFrom(pages: PhotoBookPage[], photoBookId: string, known: PhotoBooksSlice['photos']) {
  const photos: Record<string, PhotoBookPhoto> = {};
  for (const element of pages.flatMap(({ e }) => e)) {
    const identifier = toLocalElement(element).content;
    if (element.type === 'text' || !element.content.includes('/') || !identifier) continue;
    const { width = 0, height = 0 } = element.pos ?? {};
    const extension = element.content.slice(element.content.lastIndexOf('.') + 1);
    const photo = known[identifier] ?? { identifier, photoBookId, extension, width, height };
    if (!photo.remoteReference) photos[identifier] = { ...photo, remoteReference: pathIn(element.content) };
  }
  return photos;
}

const layoutsIn =
  (layouts: LayoutsSlice, book: Pick<PhotoBook, 'created'> = {}) =>
  (tId: string) =>
    layouts[tId] && layoutFor(book, layouts[tId]);

/** Without those that the service had once and has no more: they were deleted elsewhere. */
function mergedSpreads(state: PhotoBooksSlice, photoBookId: string, pages: Pages, layouts: LayoutsSlice) {
  const { photoBooks, photoBookPages, remotePhotoBookPages: known, deletions } = state;
  const missing = Object.keys(known).filter((id) => known[id]?.photoBookId === photoBookId && !pages[id]);
  const gone = missing.filter((id) => !known[id]?.isNew);
  const layoutOf = layoutsIn(layouts, photoBooks[photoBookId]);
  const here: RecordChanges['photoBookPages'] = nothingOf(gone);
  const there: RecordChanges['remotePhotoBookPages'] = nothingOf(missing);
  for (const [id, page] of Object.entries(pages)) {
    const old = photoBookPages[id];
    if (!deletions[id]) {
      const earlier = takeEarlier(keyOf(photoBookId, id));
      const states = { answer: page, here: old, known: known[id], earlier };
      here[id] = keep(old, mergedPage(states, layoutOf));
    }
    there[id] = keep(known[id], toRemotePage(photoBookId, page));
  }
  return { gone, photoBookPages: here, remotePhotoBookPages: there, deletions: nothingOf(gone) };
}

function mergedBook(
  state: PhotoBooksSlice,
  book: PhotoBook,
  gone: string[],
  layouts: LayoutsSlice,
): PhotoBook {
  const { [book.id]: here } = state.photoBooks;
  const order = book.order.filter((id) => !state.deletions[id]);
  const layoutOf = layoutsIn(layouts, here ?? book);
  if (!here) {
    const pdfCover = book.pdfCover && mergedPage({ answer: book.pdfCover }, layoutOf);
    return { ...book, order, pdfCover };
  }
  const remote = state.remotePhotoBooks[book.id] ?? { id: book.id };
  // A spread that was never read here, and that the service no longer names, was deleted elsewhere.
  const isLeft = (id: string) => !gone.includes(id) && (state.photoBookPages[id] || book.order.includes(id));
  const mine = here.order.filter(isLeft);
  const joined: Whole<Pick<PhotoBook, BookField | 'pdfCover'>> = {
    title: here.title === remote.title ? book.title : here.title,
    metadata: { ...book.metadata, ...Object.fromEntries(changedMetadata(here, remote)) },
    order: changedOrder(state, here, remote) ? sequenceWith(mine, order) : sequenceWith(order, mine),
    pdfCover: book.pdfCover
      ? mergedPage(
          {
            answer: book.pdfCover,
            here: here.pdfCover,
            known: remote.pdfCover,
            earlier: takeEarlier(keyOf(book.id, '')),
          },
          layoutOf,
        )
      : here.pdfCover,
  };
  return { ...book, ...joined };
}

/** Nothing of the book that is here, nor of what the member has changed. */
function withoutOwn(state: PhotoBooksSlice, { id, order }: PhotoBook): PhotoBooksSlice {
  const { [id]: here, ...photoBooks } = state.photoBooks;
  const photoBookPages = { ...state.photoBookPages };
  for (const pageId of [...order, ...(here?.order ?? [])]) delete photoBookPages[pageId];
  const deletions = Object.fromEntries(Object.entries(state.deletions).filter(([, bookId]) => bookId !== id));
  return { ...state, photoBooks, photoBookPages, deletions };
}

/** The book as the member sees it from now on: what is unsent stays, everything else follows the service. */
export function merged(state: PhotoBooksSlice, answer: BookAnswer, layouts: LayoutsSlice): RecordChanges {
  const { book } = answer;
  const { id, title, metadata, updated } = book;
  // That is how the cover is known here.
  const pdfCover = book.pdfCover && withList({ ...book.pdfCover, id: '' });
  const pages =
    answer.pages &&
    Object.fromEntries(Object.entries(answer.pages).map(([pageId, page]) => [pageId, withList(page)]));
  if (state.deletions[id]) return {};
  // A book that was ordered, or that the service still makes, is as it is there.
  const base = isEditable(book) ? state : withoutOwn(state, book);
  const { gone = [], ...spreads } = pages ? mergedSpreads(base, id, pages, layouts) : {};
  const order = pages
    ? sequenceWith(
        book.order.filter((pageId) => pages[pageId]),
        Object.keys(pages),
      )
    : book.order;
  const remote: Whole<Omit<RemotePhotoBook, 'isNew'>> = {
    id,
    title,
    order,
    metadata,
    updated,
    pdfCover: pdfCover && toRemotePage(id, pdfCover),
  };
  return {
    ...spreads,
    photoBooks: {
      [id]: keep(state.photoBooks[id], mergedBook(base, { ...book, order, pdfCover }, gone, layouts)),
    },
    photos: photosFrom([...Object.values(pages ?? {}), ...(pdfCover ? [pdfCover] : [])], id, state.photos),
    remotePhotoBooks: { [id]: keep(state.remotePhotoBooks[id], remote) },
  };
}
