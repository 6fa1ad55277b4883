import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/types';
import type { DraftItem } from './types';

export interface DraftsSlice {
  draftScreenToggle: number;
  draftsLoading: boolean;
  draftItems: Record<string, DraftItem>;
}

/** Chooses the list of the Drafts tab, which can be opened afterwards. */
export const toggleDraftScreen = createAction<{ selectionIndex: number }>('draftScreenToggle');
export const clearDraftItems = createAction('clearDrafts');

export const draftsInitialState: DraftsSlice = {
  draftScreenToggle: 0,
  draftsLoading: false,
  draftItems: {},
};

export const draftsReducer = createReducer(draftsInitialState, (builder) =>
  builder
    .addCase(toggleDraftScreen, (drafts, { payload }) => {
      drafts.draftScreenToggle = payload.selectionIndex;
    })
    .addCase(clearDraftItems, () => draftsInitialState),
);

export const selectDraftItems = (state: RootState) => state.drafts.draftItems;
