/*
 * Keeps the stories that this device holds, with their pages and covers, and defines the actions
 * that change them. Reducers work on Immer drafts, so assigning to the state is fine here. Pages
 * lie in a record by id inside their story, and `order` alone says how they follow each other.
 * Stories and pages read from the service pass through `withFilesOf`, which keeps local files and
 * photos that have not gone up. Changes to a page, cover or element that is not held do nothing,
 * but `updateStory`, `updateStoryMetadata` and `setStoryPages` make an entry for an unknown story.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { withElement, withFilesOf, withoutContent } from './elements';
import type { ElementChanges, Story, StoryPage, TemplateCategory } from './types';

export interface StoriesSlice {
  /**
   * By story id. A story may be here without `pages`, as those are read separately.
   */
  list: Record<string, Story>;
  /** Something of a story is being read or written. */
  isLoading: boolean;
  showExportMenu: boolean;
  /** The kinds of layouts that a story can have. */
  templateCategories: Record<string, TemplateCategory>;
}

const action = <Args extends unknown[], Payload>(name: string, prepare: (...args: Args) => Payload) =>
  createAction(`@f-app/stories/${name}`, (...args: Args) => ({ payload: prepare(...args) }));

export const createStory = action('CREATE_STORY', (story: Story) => story);
export const updateStory = action('UPDATE_STORY', (storyId: string, story: Story) => ({ storyId, story }));
export const updateStoryMetadata = action(
  'UPDATE_STORY_METADATA',
  (storyId: string, metadata: Record<string, unknown>) => ({ storyId, metadata }),
);
export const deleteStory = action('DELETE_STORY', (storyId: string) => storyId);
export const setStories = action('SET_STORIES', (stories: Record<string, Story>) => stories);
export const setLoading = action('SET_LOADING_STORIES', (isLoading: boolean) => isLoading);
export const setStoryPages = action(
  'SET_STORY_PAGES',
  (storyId: string, pages: Record<string, StoryPage>) => ({ pages, storyId }),
);
export const addStoryPage = action('ADD_STORY_PAGE', (storyId: string, page: StoryPage) => ({
  storyId,
  page,
}));
/**
 * `page.id` says which page is meant; without it the reducer finds no page to change.
 */
export const updateStoryPage = action('UPDATE_STORY_PAGE', (storyId: string, page: Partial<StoryPage>) => ({
  storyId,
  page,
}));
export const deleteStoryPage = action('DELETE_STORY_PAGE', (storyId: string, pageId: string) => ({
  storyId,
  pageId,
}));
export const updateStoryPageElement = action(
  'UPDATE_STORY_PAGE_ELEMENT',
  (storyId: string, pageId: string, element: ElementChanges) => ({ storyId, pageId, element }),
);
export const clearStoryPageElement = action(
  'CLEAR_STORY_PAGE_ELEMENT',
  (storyId: string, pageId: string, elementId: string) => ({ storyId, pageId, elementId }),
);
export const updateStoryAlbumCoverElement = action(
  'UPDATE_STORY_ALBUM_COVER_ELEMENT',
  (storyId: string, element: ElementChanges) => ({ storyId, element }),
);
export const clearAlbumCoverElement = action(
  'CLEAR_ALBUM_COVER_ELEMENT',
  (storyId: string, elementId: string) => ({ storyId, elementId }),
);
export const setTemplatesCategories = action(
  'SET_TEMPLATE_CATEGORIES',
  (categories: Record<string, TemplateCategory>) => categories,
);

export const storiesInitialState: StoriesSlice = {
  list: {},
  isLoading: false,
  showExportMenu: false,
  templateCategories: {},
};

/**
 * Returns a copy, and leaves the given state as it was.
 */
export const storiesAtRest = (stories: StoriesSlice): StoriesSlice => ({ ...stories, isLoading: false });

/**
 * The id may be missing because `id` is optional on a page; the empty default then serves as the
 * key.
 */
const pageIn = ({ list }: StoriesSlice, storyId: string, pageId = '') => list[storyId]?.pages?.[pageId];

export const storiesReducer = createReducer(storiesInitialState, (builder) =>
  builder
    .addCase(createStory, (stories, { payload: story }) => {
      // A story that is already held stays as it is, with its pages.
      stories.list[story.id ?? ''] ??= story;
      stories.isLoading = false;
    })
    .addCase(updateStory, ({ list }, { payload: { storyId, story } }) => {
      // Merged one level deep: `{ order }` leaves the title and pages alone, but a given
      // `pdfCover` replaces the whole cover.
      list[storyId] = { ...list[storyId], ...story };
    })
    .addCase(updateStoryMetadata, ({ list }, { payload: { storyId, metadata } }) => {
      // Replaces the metadata as a whole, so keys that are not in the payload are gone.
      list[storyId] = { ...list[storyId], metadata };
    })
    .addCase(deleteStory, ({ list }, { payload }) => {
      delete list[payload];
    })
    .addCase(setStories, (stories, { payload }) => {
      // Pages are read by themselves, and their photos may not have gone up yet.
      const withPages = ([id, story]: [string, Story]) => {
        // Taken from the held story before the list is replaced; both are undefined for a story
        // that is new here.
        const { pages, pdfCover } = stories.list[id] ?? {};
        const cover = story.pdfCover && withFilesOf(pdfCover, story.pdfCover);
        // The service keeps no `pages` in a story, so without this each reading of the list would
        // drop them.
        return [id, { ...story, ...(cover && { pdfCover: cover }), ...(pages && { pages }) }];
      };
      // Built from the payload alone, so a held story that was not read is dropped.
      stories.list = Object.fromEntries(Object.entries(payload).map(withPages));
    })
    .addCase(setLoading, (stories, { payload }) => {
      stories.isLoading = payload;
    })
    .addCase(setStoryPages, (stories, { payload: { storyId, pages } }) => {
      // Elements are matched by their position on the page. If neither side has `content`, the
      // held `uri` and `pos` stay. If the read element has `content`, the `uri` stays only when
      // `lastStep` gives the same for both; for another photo it is dropped.
      const read = Object.values(pages).map((page): [string, StoryPage] => [
        page.id ?? '',
        withFilesOf(pageIn(stories, storyId, page.id), page),
      ]);
      // The pages that were read take the place of all held ones, while the other fields of the
      // story stay.
      stories.list[storyId] = { ...stories.list[storyId], pages: Object.fromEntries(read) };
    })
    .addCase(addStoryPage, ({ list }, { payload: { storyId, page } }) => {
      const story = list[storyId];
      // Spreading `story.pages` also works when no pages have been read yet.
      if (story) story.pages = { ...story.pages, [page.id ?? '']: page };
    })
    .addCase(updateStoryPage, (stories, { payload: { storyId, page } }) => {
      const held = pageIn(stories, storyId, page.id);
      // Only the given fields change, but `e` is replaced as a whole when it is among them.
      if (held) Object.assign(held, page);
    })
    .addCase(deleteStoryPage, ({ list }, { payload: { storyId, pageId } }) => {
      delete list[storyId]?.pages?.[pageId];
    })
    .addCase(updateStoryPageElement, (stories, { payload: { storyId, pageId, element } }) => {
      const page = pageIn(stories, storyId, pageId);
      // An element id that is not on the page changes nothing. For a photo, the parts of `pos`
      // that are not given stay.
      if (page) page.e = withElement(page.e, element);
    })
    .addCase(clearStoryPageElement, (stories, { payload: { storyId, pageId, elementId } }) => {
      const page = pageIn(stories, storyId, pageId);
      if (page) page.e = withoutContent(page.e, elementId);
    })
    .addCase(updateStoryAlbumCoverElement, ({ list }, { payload: { storyId, element } }) => {
      const cover = list[storyId]?.pdfCover;
      if (cover) cover.e = withElement(cover.e, element);
    })
    .addCase(clearAlbumCoverElement, ({ list }, { payload: { storyId, elementId } }) => {
      const cover = list[storyId]?.pdfCover;
      // The element itself stays on the cover, with null for its `uri` and `content`, so a new
      // photo can be put in its place.
      if (cover) cover.e = withoutContent(cover.e, elementId);
    })
    .addCase(setTemplatesCategories, (stories, { payload }) => {
      stories.templateCategories = payload;
    }),
);
