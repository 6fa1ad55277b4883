import { createReducer } from '@reduxjs/toolkit';

export interface StoryTemplatesSlice {
  storyTemplates: Record<string, unknown>;
  templateCategories: Record<string, unknown>;
}

export const storyTemplatesInitialState: StoryTemplatesSlice = {
  storyTemplates: {},
  templateCategories: {},
};

export const storyTemplatesReducer = createReducer(storyTemplatesInitialState, () => {});
