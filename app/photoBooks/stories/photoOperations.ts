/*
 * Changes single elements of a page or a cover, in the store and on the service. An update goes
 * into the store before it is sent, while a clearing waits until the service has done it. Fetching
 * a photo changes the store alone, since a `uri` belongs to this device. When a photo on the first
 * page is cleared, the picture of the story is worked out anew.
 */
import type { AppThunk } from '@/core/store/types';
import * as cloudPages from './cloudPages';
import { fetchUserPageImage } from './cloudPhotos';
import * as cloud from './cloudStories';
import { photoOf } from './elements';
import { isHeld, loading, updateUserStory } from './operations';
import { storyPageSelector, storySelector } from './selectors';
import * as slice from './slice';
import type { ElementChanges, Story } from './types';

/** The first page gives the story its picture. */
export const isFirst = (story: Story | undefined, pageId: string) => story?.order?.[0] === pageId;

/** The member sees it at once. */
export const updateUserStoryPageElement =
  (storyId: string, pageId: string, element: ElementChanges): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!isHeld(storyPageSelector(getState(), storyId, pageId), 'Story page not found')) return;
    dispatch(slice.updateStoryPageElement(storyId, pageId, element));
    // This runs outside `loading`, so the flag stays as it is and a failure goes straight to the
    // caller.
    await cloudPages.updateStoryPageElement(storyId, pageId, element);
  };

export const updateAlbumCoverElement =
  (storyId: string, element: ElementChanges): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!isHeld(storySelector(storyId)(getState()), 'Update cover element - Story not found')) return;
    dispatch(slice.updateStoryAlbumCoverElement(storyId, element));
    await cloud.updateAlbumCoverElement(storyId, element);
  };

export const clearUserStoryPageImage = (storyId: string, pageId: string, elementId: string) =>
  loading(async (dispatch, getState) => {
    if (!isHeld(storyPageSelector(getState(), storyId, pageId), 'Story page not found')) return;
    await cloudPages.clearStoryPageImage(storyId, pageId, elementId);
    dispatch(slice.clearStoryPageElement(storyId, pageId, elementId));
    if (!isFirst(storySelector(storyId)(getState()), pageId)) return;
    // Selected again after the clearing: the page as it was before would still have the removed
    // photo. The picture becomes the next photo on this page, or empty when it has no other.
    const page = storyPageSelector(getState(), storyId, pageId);
    await dispatch(updateUserStory(storyId, () => ({ image: photoOf(page) })));
  });

export const clearAlbumCoverImage = (storyId: string, elementId: string) =>
  loading(async (dispatch, getState) => {
    if (!isHeld(storySelector(storyId)(getState()))) return;
    await cloud.clearAlbumCoverImage(storyId, elementId);
    dispatch(slice.clearAlbumCoverElement(storyId, elementId));
  });

export const fetchUserStoryPageImage =
  (storyId: string, pageId: string, elementId: string, reference: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const page = storyPageSelector(getState(), storyId, pageId);
    // Checked before the fetch, so nothing is fetched for a page that is not held.
    if (!isHeld(page, 'Could`t fetch story existing photo')) return;
    const uri = await fetchUserPageImage(reference);
    // Only `uri` is given, so the element keeps its `content` and its place. Should the page have
    // gone during the fetch, the reducer does nothing.
    dispatch(slice.updateStoryPageElement(storyId, pageId, { id: elementId, uri }));
  };

export const fetchUserStoryCoverImage =
  (storyId: string, elementId: string, reference: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const uri = await fetchUserPageImage(reference);
    // No check comes before this: the reducer leaves the state alone when there is no cover.
    dispatch(slice.updateStoryAlbumCoverElement(storyId, { id: elementId, uri }));
  };
