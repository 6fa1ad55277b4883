import { createSelector } from '@reduxjs/toolkit';
import { DraftState } from '@/core/enumerations';
import type { RootState } from '@/core/store/types';
import { isEditable } from '@/photoBooks/model/bookKinds';
import { secondsOf } from '@/photoBooks/model/stamps';
import type { PhotoBook } from '@/photoBooks/photoBooks/types';
import { selectDraftItems } from './slice';
import type { DraftItem } from './types';

/** Until the backend has made one for a new book. */
function draftOf({ id, created }: PhotoBook): DraftItem {
  const seconds = secondsOf(created);
  const time = new Date(seconds ? seconds * 1000 : Date.now()).toISOString();
  return {
    draftId: id,
    type: 'album',
    editorId: id,
    state: DraftState.EDITING,
    createdAt: time,
    updatedAt: time,
  };
}

/** All that the member has begun or ordered, as this device has it: photo books come and go here first. */
export const selectShownDrafts = createSelector(
  [
    selectDraftItems,
    (state: RootState) => state.photoBooks.photoBooks,
    (state: RootState) => state.photoBooks.deletions,
  ],
  (drafts, photoBooks, deletions): Record<string, DraftItem> => {
    const shown = Object.entries(drafts).filter(([, { editorId }]) => !deletions[editorId]);
    const withDraft = new Set(shown.map(([, { editorId }]) => editorId));
    const others = Object.values(photoBooks).filter((book) => !withDraft.has(book.id) && isEditable(book));
    return Object.fromEntries([...others.map((book) => [book.id, draftOf(book)]), ...shown]);
  },
);
