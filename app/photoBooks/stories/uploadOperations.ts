/*
 * Shows a chosen photo from its file on the device at once, then uploads it and writes its stored
 * path into the page or cover. Both image uploads first check that the place exists and put `uri`
 * into the slice. They then pass through `sendShownPhoto`, which handles failures, `sendPhoto`,
 * which joins equal requests, and `putPhoto`, which does the work. A cover is addressed as a place
 * whose `pageId` equals its `storyId`. Retries of unsent photos enter at `sendPhoto`, so their
 * failures show no toast and clear no place.
 */
import { errorToast } from '@/components/toasts/failures';
import { trackEvent } from '@/core/analytics/tracker';
import type { AppThunk, RootState } from '@/core/store/types';
import { translate } from '@/core/texts/translate';
import { clearUploaderItem, uploadError } from '@/media/uploader/slice';
import { UnusablePhotoError } from '@/media/uploader/uploadFile';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { identityPosition } from '../layouts/geometry';
import { type StoryPlace, uploadOf, uploadPhotoForStoryPage } from './cloudPhotos';
import { updateUserStory } from './operations';
import { isFirst, updateAlbumCoverElement, updateUserStoryPageElement } from './photoOperations';
import {
  albumCoverElementSelector,
  selectStories,
  storyPageElementSelector,
  storySelector,
} from './selectors';
import * as slice from './slice';
import { isUnsentPhoto } from './unsent';

const elementAt = (state: RootState, { storyId, pageId, elementId }: StoryPlace) =>
  pageId === storyId
    ? albumCoverElementSelector(state, storyId, elementId)
    : storyPageElementSelector(state, storyId, pageId, elementId);

/**
 * Failures are thrown on for the caller to handle. They also mark the uploader's item, except for
 * `Abandoned`, which leaves no error there.
 */
const putPhoto =
  (place: StoryPlace, uri: string, imageId?: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { storyId, pageId, elementId: id } = place;
    const taskId = uploadOf(pageId, id);
    try {
      const content = await uploadPhotoForStoryPage(place, uri, imageId);
      // Read again after the upload: if photo A was replaced by B meanwhile, `uri` is now B's and
      // the path of A is not written.
      const element = elementAt(getState(), place);
      // The member may have removed it meanwhile, or chosen another.
      if (element?.uri === uri) {
        // The position comes from the element as it is now, so a move made during the upload is
        // not overwritten by an older one.
        const changes = { id, content, pos: element.pos };
        await dispatch(
          pageId === storyId
            ? updateAlbumCoverElement(storyId, changes)
            : updateUserStoryPageElement(storyId, pageId, changes),
        );
        // For a page that is not the first, `image` is false, and spreading false adds nothing:
        // the update then carries no changes.
        const image = isFirst(storySelector(storyId)(getState()), pageId) && { image: content };
        await dispatch(updateUserStory(storyId, () => ({ ...image })));
      }
      dispatch(clearUploaderItem(taskId));
    } catch (error) {
      if (!(error instanceof Abandoned)) dispatch(uploadError(taskId, (error as Error).message, id));
      throw error;
    }
  };

/**
 * Uploads in progress, by place and file. The map lives in memory only, so after a restart the
 * unsent photos are found through the store instead.
 */
const onTheirWay = new Map<string, Promise<void>>();

/**
 * Brings a photo that is shown already into the storage, and its path into the page or cover. Who asks for the same one
 * meanwhile waits for the same.
 */
const sendPhoto =
  (place: StoryPlace, uri: string, imageId?: string): AppThunk<Promise<void>> =>
  (dispatch) => {
    // The file is part of the key: another photo for the same place starts its own upload, while
    // the same photo joins the one in progress.
    const key = `${uploadOf(place.pageId, place.elementId)} ${uri}`;
    const work =
      onTheirWay.get(key) ?? dispatch(putPhoto(place, uri, imageId)).finally(() => onTheirWay.delete(key));
    // The callback of `finally` runs after this line even if the upload fails at once, so a
    // finished entry does not stay in the map.
    onTheirWay.set(key, work);
    return work;
  };

/** A photo whose file is gone leaves its place; any other stays there, and is tried again. */
const sendShownPhoto =
  (place: StoryPlace, uri: string, imageId?: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { storyId, pageId, elementId } = place;
    try {
      await dispatch(sendPhoto(place, uri, imageId));
    } catch (error) {
      // An abandoned upload ends quietly: the photo keeps its place, and there is neither a toast
      // nor an event.
      if (error instanceof Abandoned) return;
      if (error instanceof UnusablePhotoError) {
        dispatch(
          pageId === storyId
            ? slice.clearAlbumCoverElement(storyId, elementId)
            : slice.clearStoryPageElement(storyId, pageId, elementId),
        );
      }
      // Reached whether the place was cleared or the photo was kept for another try.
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
    // Later spreads win: the identity fills what the element lacks, the element's own values
    // follow, and the given `scale` replaces both.
    const pos = { ...identityPosition, ...element.pos, scale };
    // This has to come before the upload, because `putPhoto` writes the path only if the element
    // holds this same `uri`.
    dispatch(slice.updateStoryPageElement(storyId, pageId, { id: elementId, uri, pos }));
    await dispatch(sendShownPhoto(place, uri, imageId));
  };

export const uploadAlbumCoverImage =
  (storyId: string, elementId: string, uri: string, imageId?: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const place = { storyId, pageId: storyId, elementId };
    if (!elementAt(getState(), place)) return errorToast(translate('app_stories:UploadStoryImage.error'));
    dispatch(slice.updateStoryAlbumCoverElement(storyId, { id: elementId, uri }));
    await dispatch(sendShownPhoto(place, uri, imageId));
  };

/**
 * The cover is listed under the story's id, beside the pages under theirs, so one walk yields
 * places in the form that `elementAt` expects. A missing cover or missing pages add nothing.
 */
const unsentPhotos = (state: RootState): [StoryPlace, uri: string][] =>
  Object.entries(selectStories(state)).flatMap(([storyId, { pdfCover, pages = {} }]) =>
    [[storyId, pdfCover] as const, ...Object.entries(pages)].flatMap(([pageId, page]) =>
      (page?.e ?? []).flatMap((element): [StoryPlace, string][] =>
        isUnsentPhoto(element) ? [[{ storyId, pageId, elementId: element.id }, element.uri]] : [],
      ),
    ),
  );

/** Tries again what has failed, or was on its way when the app was closed. Picture orders wait for the member. */
export const checkErroredUploads = (): AppThunk<Promise<unknown>> => (dispatch, getState) =>
  Promise.allSettled(unsentPhotos(getState()).map(([place, uri]) => dispatch(sendPhoto(place, uri))));
