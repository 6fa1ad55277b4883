import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/types';
import type { PhotoBook, PhotoBookPage, PhotoBookPhoto } from './types';

export const selectPhotoBooks = (state: RootState) => state.photoBooks.photoBooks;

export const selectPhotoBookById = (state: RootState, id = ''): PhotoBook | undefined =>
  state.photoBooks.photoBooks[id];

export const selectPhotoBookPageById = (state: RootState, id = ''): PhotoBookPage | undefined =>
  state.photoBooks.photoBookPages[id];

/** A spread, or the cover for an empty `pageId`. */
export const selectPageOrCover = (state: RootState, photoBookId: string, pageId: string) =>
  pageId ? selectPhotoBookPageById(state, pageId) : selectPhotoBookById(state, photoBookId)?.pdfCover;

/** The spreads that are here, in their order; the same list until one of them changes. */
export const selectPhotoBookPagesByPhotoBook = createSelector(
  [(state: RootState) => state.photoBooks.photoBookPages, (_: RootState, book?: PhotoBook) => book?.order],
  (pages, order = []) => order.flatMap((id) => pages[id] ?? []),
);

export const selectPhotoByIdentifier = (state: RootState, identifier = ''): PhotoBookPhoto | undefined =>
  state.photoBooks.photos[identifier];

export const getPhotoBookSettings = (state: RootState) => state.photoBooks.photoBookSettings;
export const getPocketBookSettings = (state: RootState) => state.photoBooks.pocketBookSettings;
