import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/types';
import type { DraftItem } from './types';

export interface DraftsSlice {
  /** Which list the Drafts tab shows: 0 for what is in progress, 1 for what was ordered. */
  draftScreenToggle: number;
  draftsLoading: boolean;
  /** The last load of the list has failed. */
  draftsLoadFailed: boolean;
  /** Newest first as loaded; what has arrived by itself since comes last. */
  draftItems: Record<string, DraftItem>;
}

/** Chooses the list of the Drafts tab, which can be opened afterwards. */
export const toggleDraftScreen = createAction<{ selectionIndex: number }>('draftScreenToggle');
/** Here only: the backend forgets a draft with what it leads to. */
export const deleteDraftItem = createAction<{ draftId: string }>('deleteDraft_R');
export const draftLoaded = createAction<{ draftItem: DraftItem }>('updateDraft_R');
export const draftsLoadStarted = createAction('updateDrafts_R');
export const draftsLoaded = createAction<Pick<DraftsSlice, 'draftItems'>>('updateDrafts_S');
export const draftsLoadFailed = createAction('updateDrafts_F');

export const draftsInitialState: DraftsSlice = {
  draftScreenToggle: 0,
  draftsLoading: false,
  draftsLoadFailed: false,
  draftItems: {},
};

export const draftsReducer = createReducer(draftsInitialState, (builder) =>
  builder
    .addCase(toggleDraftScreen, (drafts, { payload }) => {
      drafts.draftScreenToggle = payload.selectionIndex;
    })
    .addCase(deleteDraftItem, ({ draftItems }, { payload }) => {
      delete draftItems[payload.draftId];
    })
    .addCase(draftLoaded, ({ draftItems }, { payload: { draftItem } }) => {
      draftItems[draftItem.draftId] = draftItem;
    })
    .addCase(draftsLoadStarted, (drafts) => {
      drafts.draftsLoading = true;
    })
    .addCase(draftsLoaded, (drafts, { payload }) => {
      drafts.draftsLoading = false;
      drafts.draftsLoadFailed = false;
      drafts.draftItems = payload.draftItems;
    })
    .addCase(draftsLoadFailed, (drafts) => {
      drafts.draftsLoading = false;
      drafts.draftsLoadFailed = true;
    }),
);

/** No load outlives the program. */
export const draftsAtRest = (drafts: DraftsSlice): DraftsSlice => ({ ...drafts, draftsLoading: false });

export const selectDraftItems = (state: RootState) => state.drafts.draftItems;
export const selectDraftScreenToggle = (state: RootState) => state.drafts.draftScreenToggle;
export const selectDraftsLoading = (state: RootState) => state.drafts.draftsLoading;
export const selectDraftsLoadFailed = (state: RootState) => state.drafts.draftsLoadFailed;
