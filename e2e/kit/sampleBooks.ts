/*
 * Puts sample photo books into the store, built from the backend's layouts with the app's own
 * functions. One book has a spread for each page layout; the other has two spreads of the same
 * layout, one of them with a recorded failure. Both are filled by the same helper, and their ids
 * are returned. Only makeBook loads the layouts into the store and writes the pictures.
 */
import { IStoryStatus } from '@/core/enumerations';
import { store } from '@/core/store';
import { layoutsLoaded } from '@/photoBooks/layouts/slice';
import { createPageFromTemplate, createPhotoBookFromTemplate } from '@/photoBooks/model/building';
import { filledWith } from '@/photoBooks/model/placing';
import { photoBookChanged, photoBookPagesAdded } from '@/photoBooks/photoBooks/slice';
import type { PhotoBook, PhotoBookPage, PhotoBookPhoto } from '@/photoBooks/photoBooks/types';
import { smallCopyFile } from '@/photoBooks/photos/bookFiles';
import { keepFailure } from '@/photoBooks/sync/failures';
import { keyOf } from '@/photoBooks/sync/records';
import { contents } from '@/platform/files/contents';
import { bookLayouts } from '../../backend/photoBooks/layouts';
import { drawnPhoto } from './drawnPhoto';

export const templates = Object.fromEntries(bookLayouts.map((template) => [template.id, template]));
export const spreads = bookLayouts.filter(({ type }) => type === 'page');

/** Lying and standing by turns. */
const photoOf = (photoBookId: string, number: number): PhotoBookPhoto => ({
  identifier: `photo-${number}`,
  photoBookId,
  extension: 'jpg',
  width: number % 2 ? 300 : 400,
  height: number % 2 ? 400 : 300,
});

function filled(book: PhotoBook, page: PhotoBookPage): PhotoBookPage {
  const template = templates[page.tId]!;
  // Counts photos alone: in a page with a text between two photos, these still become photo-1 and
  // photo-2.
  let number = 0;
  return {
    ...page,
    e: page.e.map((element) => {
      // The place is matched by id in the square version of the layout, so an element that takes a
      // photo must have its counterpart there.
      const place = template['pdf-square'].elements.find(({ id }) => id === element.id)!;
      // Only an explicit false keeps an element as it is; one that says nothing is filled.
      if (element.editable === false) return element;
      if (element.type === 'text') return { ...element, content: 'Written by the member' };
      number += 1;
      return { ...element, ...filledWith(photoOf(book.id, number), place, template, book) };
    }),
  };
}

/** A book with a spread of each layout, which all hold the same photos. */
export async function makeBook(): Promise<string> {
  store.dispatch(layoutsLoaded(templates));
  const book = createPhotoBookFromTemplate(templates, 'classic', 'member');
  // Numbered from 1, as filled counts them. A spread with more than eight photos would name some
  // that are not in this list.
  const photos = Array.from({ length: 8 }, (_, index) => photoOf(book.id, index + 1));
  // The files are written before the book enters the store, so whoever shows the book finds its
  // pictures.
  await Promise.all(
    photos.map(async (photo, index) => {
      // Drawn in the photo's own proportions. The index starts at 0, so photo-1 shows drawing 0.
      const picture = await (await fetch(drawnPhoto(index, photo.width, photo.height))).blob();
      await contents.write(smallCopyFile(photo), picture);
    }),
  );
  store.dispatch(
    photoBookChanged({ ...book, status: IStoryStatus.Closed, pdfCover: filled(book, book.pdfCover!) }),
  );
  const pages = spreads.map((template) => filled(book, createPageFromTemplate(template)));
  // The additional photo "lost" has no file and no place on a page: a photo that is known to the
  // book, but has no small copy.
  store.dispatch(
    photoBookPagesAdded({
      photoBookId: book.id,
      pages,
      photos: [...photos, { ...photoOf(book.id, 1), identifier: 'lost' }],
    }),
  );
  return book.id;
}

/** With the same photos: a spread that is on its way to the service, and one with a photo that could not be sent. */
export function makeUnsentBook(): string {
  const book = createPhotoBookFromTemplate(templates, 'classic', 'member');
  store.dispatch(photoBookChanged(book));
  // Each page is created by a call of its own, so that the failure below can be tied to the id of
  // one.
  const pages = [0, 1].map(() => filled(book, createPageFromTemplate(templates['classic-page-07']!)));
  store.dispatch(photoBookPagesAdded({ photoBookId: book.id, pages }));
  // The key names book, page and element, so the first spread stays without a failure.
  keepFailure(keyOf(book.id, pages[1]!.id, 'image-02'), new Error('The photo could not be sent'));
  return book.id;
}
