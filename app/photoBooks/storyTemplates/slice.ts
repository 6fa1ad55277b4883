import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/types';
import type { LayoutTemplate } from './types';

export interface StoryTemplatesSlice {
  storyTemplates: Record<string, LayoutTemplate>;
  templateCategories: Record<string, unknown>;
}

export const setStoryTemplates = createAction<StoryTemplatesSlice['storyTemplates']>(
  '@f-app/stories/SET_STORY_TEMPLATES',
);

export const storyTemplatesInitialState: StoryTemplatesSlice = {
  storyTemplates: {},
  templateCategories: {},
};

export const storyTemplatesReducer = createReducer(storyTemplatesInitialState, (builder) =>
  builder.addCase(setStoryTemplates, (state, { payload }) => {
    state.storyTemplates = payload;
  }),
);

/** How a print of this format is laid out; a "mini" is a square print. */
export function photoTemplateSelector(state: RootState, format: string): LayoutTemplate | undefined {
  const template = state.storyTemplates.storyTemplates[format === 'mini' ? 'square' : format];
  return template?.active && template.type === 'photo' ? template : undefined;
}
