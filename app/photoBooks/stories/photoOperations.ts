import { errorToast } from '@/components/toasts/failures';
import { trackEvent } from '@/core/analytics/tracker';
import type { AppThunk, RootState } from '@/core/store/types';
import { translate } from '@/core/texts/translate';
import { clearUploaderItem, selectInProgress, uploadError } from '@/media/uploader/slice';
import { UnusablePhotoError } from '@/media/uploader/uploadFile';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { identityPosition } from '../layouts/geometry';
import * as cloudPages from './cloudPages';
import { fetchUserPageImage, type StoryPlace, uploadOf, uploadPhotoForStoryPage } from './cloudPhotos';
import * as cloud from './cloudStories';
import { isImage, photoOf } from './elements';
import { loading, updateUserStory } from './operations';
import {
  albumCoverElementSelector,
  selectStories,
  storyPageElementSelector,
  storyPageSelector,
  storySelector,
} from './selectors';
import * as slice from './slice';
import type { ElementChanges, Story } from './types';

/** The first page gives the story its picture. */
const isFirst = (story: Story | undefined, pageId: string) => story?.order?.[0] === pageId;

/** The member sees it at once. */
export const updateUserStoryPageElement =
  (storyId: string, pageId: string, element: ElementChanges): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(slice.updateStoryPageElement(storyId, pageId, element));
    await cloudPages.updateStoryPageElement(storyId, pageId, element);
  };

export const updateAlbumCoverElement =
  (storyId: string, element: ElementChanges): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(slice.updateStoryAlbumCoverElement(storyId, element));
    await cloud.updateAlbumCoverElement(storyId, element);
  };

export const clearUserStoryPageImage = (storyId: string, pageId: string, elementId: string) =>
  loading(async (dispatch, getState) => {
    await cloudPages.clearStoryPageImage(storyId, pageId, elementId);
    dispatch(slice.clearStoryPageElement(storyId, pageId, elementId));
    if (!isFirst(storySelector(storyId)(getState()), pageId)) return;
    const page = storyPageSelector(getState(), storyId, pageId);
    await dispatch(updateUserStory(storyId, () => ({ image: photoOf(page) })));
  });

export const clearAlbumCoverImage = (storyId: string, elementId: string) =>
  loading(async (dispatch) => {
    await cloud.clearAlbumCoverImage(storyId, elementId);
    dispatch(slice.clearAlbumCoverElement(storyId, elementId));
  });

export const fetchUserStoryPageImage =
  (storyId: string, pageId: string, elementId: string, reference: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const uri = await fetchUserPageImage(reference);
    dispatch(slice.updateStoryPageElement(storyId, pageId, { id: elementId, uri }));
  };

export const fetchUserStoryCoverImage =
  (storyId: string, elementId: string, reference: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const uri = await fetchUserPageImage(reference);
    dispatch(slice.updateStoryAlbumCoverElement(storyId, { id: elementId, uri }));
  };

const elementAt = (state: RootState, { storyId, pageId, elementId }: StoryPlace) =>
  pageId === storyId
    ? albumCoverElementSelector(state, storyId, elementId)
    : storyPageElementSelector(state, storyId, pageId, elementId);

/** Brings a photo that is shown already into the storage, and its path into the page or cover. */
const sendPhoto =
  (place: StoryPlace, uri: string, imageId?: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { storyId, pageId, elementId: id } = place;
    const taskId = uploadOf(pageId, id);
    if (selectInProgress(taskId)(getState()) === true) return;
    try {
      const content = await uploadPhotoForStoryPage(place, uri, imageId);
      const element = elementAt(getState(), place);
      // The member may have removed it meanwhile, or chosen another.
      if (element?.uri === uri) {
        const changes = { id, content, pos: element.pos };
        await dispatch(
          pageId === storyId
            ? updateAlbumCoverElement(storyId, changes)
            : updateUserStoryPageElement(storyId, pageId, changes),
        );
        const image = isFirst(storySelector(storyId)(getState()), pageId) && { image: content };
        await dispatch(updateUserStory(storyId, () => ({ ...image })));
      }
      dispatch(clearUploaderItem(taskId));
    } catch (error) {
      if (!(error instanceof Abandoned)) dispatch(uploadError(taskId, (error as Error).message, id));
      throw error;
    }
  };

/** A photo whose file is gone leaves its place; any other stays there, and is tried again. */
const sendShownPhoto =
  (place: StoryPlace, uri: string, imageId?: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { storyId, pageId, elementId } = place;
    try {
      await dispatch(sendPhoto(place, uri, imageId));
    } catch (error) {
      if (error instanceof Abandoned) return;
      if (error instanceof UnusablePhotoError) {
        dispatch(
          pageId === storyId
            ? slice.clearAlbumCoverElement(storyId, elementId)
            : slice.clearStoryPageElement(storyId, pageId, elementId),
        );
      }
      trackEvent('story_upload_image_failed');
      errorToast(translate('app_stories:UploadStoryImage.error'));
    }
  };

export const uploadUserStoryPageImage =
  (
    storyId: string,
    pageId: string,
    elementId: string,
    uri: string,
    scale: number,
    imageId?: string,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const place = { storyId, pageId, elementId };
    const element = elementAt(getState(), place);
    if (!element) return errorToast(translate('app_stories:UploadStoryImage.error'));
    if (isFirst(storySelector(storyId)(getState()), pageId)) {
      dispatch(slice.updateStory(storyId, { image: uri }));
    }
    const pos = { ...identityPosition, ...element.pos, scale };
    dispatch(slice.updateStoryPageElement(storyId, pageId, { id: elementId, uri, pos }));
    await dispatch(sendShownPhoto(place, uri, imageId));
  };

export const uploadAlbumCoverImage =
  (storyId: string, elementId: string, uri: string, imageId?: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(slice.updateStoryAlbumCoverElement(storyId, { id: elementId, uri }));
    await dispatch(sendShownPhoto({ storyId, pageId: storyId, elementId }, uri, imageId));
  };

const unsentPhotos = (state: RootState): [StoryPlace, uri: string][] =>
  Object.entries(selectStories(state)).flatMap(([storyId, { pdfCover, pages = {} }]) =>
    [[storyId, pdfCover] as const, ...Object.entries(pages)].flatMap(([pageId, page]) =>
      (page?.e ?? []).flatMap((element): [StoryPlace, string][] =>
        isImage(element) && element.uri && !element.content
          ? [[{ storyId, pageId, elementId: element.id }, element.uri]]
          : [],
      ),
    ),
  );

/** Tries again what has failed, or was on its way when the app was closed. Picture orders wait for the member. */
export const checkErroredUploads = (): AppThunk<Promise<unknown>> => (dispatch, getState) =>
  Promise.allSettled(unsentPhotos(getState()).map(([place, uri]) => dispatch(sendPhoto(place, uri))));
