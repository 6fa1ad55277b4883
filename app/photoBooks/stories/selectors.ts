/*
 * Reads stories, pages, covers and their elements out of the store, each lookup building on the
 * one above it. A page, cover or element that is not found is null, while an unknown story is
 * undefined. `storySelector` takes the id first and returns a selector; the lookups below it take
 * the state and the ids together.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/types';
import { secondsOf } from '../model/stamps';
import type { Story, StoryCover, StoryPage } from './types';

export const selectStories = (state: RootState) => state.stories.list;
export const selectStoriesIsLoading = (state: RootState) => state.stories.isLoading;
export const selectStoriesShowExportMenu = (state: RootState) => state.stories.showExportMenu;
export const storyTemplatesCategoriesSelector = (state: RootState) => state.stories.templateCategories;

/**
 * A story without a time counts as 0 and so comes after the dated ones.
 */
const beganAt = ({ created }: Story): number => secondsOf(created) ?? 0;

/** The newest first. */
export const storiesListSelector = createSelector(selectStories, (stories) =>
  Object.entries(stories)
    .map(([id, story]) => ({ ...story, key: id, id }))
    .sort((one, other) => beganAt(other) - beganAt(one)),
);

export const storySelector = (storyId: string) => (state: RootState) => selectStories(state)[storyId];

export const storyPageSelector = (state: RootState, storyId: string, pageId: string): StoryPage | null =>
  selectStories(state)[storyId]?.pages?.[pageId] ?? null;

export const storyPageElementSelector = (
  state: RootState,
  storyId: string,
  pageId: string,
  elementId: string,
) => storyPageSelector(state, storyId, pageId)?.e.find(({ id }) => id === elementId) ?? null;

/**
 * One shared object, so a story without a cover gives the same reference on each call and does not
 * look changed.
 */
const emptyCover: StoryCover = { e: [] };

export function storyAlbumCoverSelector(state: RootState, storyId: string): StoryCover | null {
  const story = selectStories(state)[storyId];
  // Null means that the story is not held; a story that has no cover yet gives the empty one.
  return story ? (story.pdfCover ?? emptyCover) : null;
}

export const albumCoverElementSelector = (state: RootState, storyId: string, elementId: string) =>
  storyAlbumCoverSelector(state, storyId)?.e.find(({ id }) => id === elementId) ?? null;
