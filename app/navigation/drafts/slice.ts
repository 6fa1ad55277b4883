import { createAction, createReducer } from '@reduxjs/toolkit';

export interface DraftsSlice {
  draftScreenToggle: number;
  draftsLoading: boolean;
  draftItems: Record<string, unknown>;
}

export const clearDraftItems = createAction('clearDrafts');

export const draftsInitialState: DraftsSlice = {
  draftScreenToggle: 0,
  draftsLoading: false,
  draftItems: {},
};

export const draftsReducer = createReducer(draftsInitialState, (builder) =>
  builder.addCase(clearDraftItems, () => draftsInitialState),
);
