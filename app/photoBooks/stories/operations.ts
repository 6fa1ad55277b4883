/*
 * Creates, reads, changes and deletes stories and their pages on the service, and then puts the
 * outcome into the slice. The service comes first, so a step that fails there leaves its part of
 * the store as it was. Work that runs in `loading` shows the flag, reports its errors and throws
 * them on to the caller. A new or deleted page takes two steps: the page itself, and then the
 * story's `order`, which goes through `updateUserStory`.
 */
import { trackEvent } from '@/core/analytics/tracker';
import * as cloudData from '@/core/backend/cloudData';
import type { AppThunk } from '@/core/store/types';
import { tellFailure } from '@/core/tellFailure';
import { monitoring } from '@/platform/watchers';
import * as cloudPages from './cloudPages';
import * as cloud from './cloudStories';
import { photoOf } from './elements';
import { storySelector } from './selectors';
import * as slice from './slice';
import type { Story, StoryCover, StoryPage } from './types';

/** Another device may have deleted it meanwhile: what was to be done to it is left, and reported. */
export function isHeld<Thing>(thing: Thing, message = 'Story not found'): thing is NonNullable<Thing> {
  // Reported but not thrown: callers return early, and their thunk resolves as usual.
  if (!thing) monitoring.capture(new Error(message));
  return Boolean(thing);
}

/** While it runs, the stories are shown as loading. */
export const loading =
  <Result>(work: AppThunk<Promise<Result>>): AppThunk<Promise<Result>> =>
  async (dispatch) => {
    dispatch(slice.setLoading(true));
    try {
      // The `await` is needed: without it `finally` would switch the flag off before the work is
      // done, and a rejection would pass by the `catch`.
      return await dispatch(work);
    } catch (error) {
      monitoring.capture(error);
      throw error;
    } finally {
      dispatch(slice.setLoading(false));
    }
  };

export const getUserStories = () =>
  loading(async (dispatch) => {
    // Stories that are not in the answer leave the store, together with their pages.
    dispatch(slice.setStories(await cloud.getStories()));
  });

export const getPagesForStory = (storyId: string) =>
  loading(async (dispatch) => {
    dispatch(slice.setStoryPages(storyId, await cloudPages.getPagesForStoryId(storyId)));
  });

export const deleteUserStory = (storyId: string) =>
  loading(async (dispatch) => {
    await cloud.deleteStory(storyId);
    dispatch(slice.deleteStory(storyId));
  });

/** The changes are worked out from what the service has: another phone may have changed it, too. */
export const updateUserStory = (storyId: string, change: (stored: Story) => Story) =>
  loading(async (dispatch) => {
    // The store gets the changes as `change` made them, with the local files of a cover, which are
    // left out only of what the service keeps.
    dispatch(slice.updateStory(storyId, await cloud.updateStory(storyId, change)));
  });

export const updateUserStoryMetadata = (storyId: string, changes: Record<string, unknown>) =>
  loading(async (dispatch) => {
    const metadata = await cloudData.updateStoryMetadata(storyId, changes);
    // The slice puts this in place of the whole metadata, so it must be the merged result and not
    // just the changes.
    dispatch(slice.updateStoryMetadata(storyId, metadata));
  });

export const createAlbumCoverPageWithTemplate = (storyId: string, pdfCover: StoryCover) =>
  loading(async (dispatch) => {
    await cloud.createAlbumCoverPageForStoryWithElements(storyId, pdfCover);
    dispatch(slice.updateStory(storyId, { pdfCover }));
  });

/**
 * `create` is a function so that no page is made on the service for a story that is not held; the
 * result is then undefined.
 */
const addPage = (storyId: string, create: () => Promise<StoryPage & { id: string }>) =>
  loading(async (dispatch, getState) => {
    if (!isHeld(storySelector(storyId)(getState()))) return undefined;
    const page = await create();
    // The page is in the store before `order` names it, so an id found in `order` already has its
    // page.
    dispatch(slice.addStoryPage(storyId, page));
    // The id goes to the end of the stored order: [a, b] becomes [a, b, c]. A story without an
    // order starts from an empty one.
    await dispatch(updateUserStory(storyId, ({ order = [] }) => ({ order: [...order, page.id] })));
    return page;
  });

export const createUserStoryPage = (storyId: string) =>
  addPage(storyId, () => cloudPages.createPageForStory(storyId));

export const createUserStoryPageWithTemplate =
  (storyId: string, template: Pick<StoryPage, 'tId' | 'e'>): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const create = () => cloudPages.createPageForStoryWithElements(storyId, template);
    const page = await dispatch(addPage(storyId, create));
    if (page) trackEvent('add_new_page_success', { storyId, tId: page.tId, pageId: page.id });
  };

export const updateUserStoryPage = (storyId: string, pageId: string, page: StoryPage) =>
  loading(async (dispatch) => {
    await cloudPages.updateStoryPage(storyId, pageId, page);
    dispatch(slice.updateStoryPage(storyId, { ...page, id: pageId }));
  });

/** The picture of the story is one of the page that comes first then. */
export const deleteUserStoryPage = (storyId: string, pageId: string) =>
  loading(async (dispatch, getState) => {
    monitoring.breadcrumb({
      category: 'Story Operations',
      message: 'deleteUserStoryPage',
      data: { storyId, pageId },
      level: 'info',
    });
    const story = storySelector(storyId)(getState());
    if (!isHeld(story)) {
      const message = 'Could not delete photo book page';
      trackEvent('user_error', { screen: 'Stories', error_message: message, storyId });
      tellFailure(new Error(message));
      return;
    }
    const { pages = {} } = story;
    await cloudPages.deletePageForStory(storyId, pageId);
    dispatch(slice.deleteStoryPage(storyId, pageId));
    await dispatch(
      updateUserStory(storyId, ({ order: stored = [] }) => {
        // The order comes from the service, the photos from the pages held here. Deleting p1 from
        // [p1, p2] leaves [p2], and the picture is the first photo of p2. When no page is left,
        // the lookup finds nothing and the picture becomes empty.
        const order = stored.filter((id) => id !== pageId);
        return { order, image: photoOf(pages[order[0] ?? '']) };
      }),
    );
  });

export const getTemplatesCategories = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(slice.setTemplatesCategories(await cloudData.getTemplatesCategories()));
};
