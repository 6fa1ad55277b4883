/*
 * Holds the inbox of shared photos in the store. A listing starts with `getSharedImages`, which
 * only raises `loading`, and ends with `setSharedImages`, which replaces the list and lowers the
 * flag in one step. The selectors read both from `state.sharedImages`.
 */
import { createAction, createReducer, createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/types';
import type { InboxPhoto } from '@/media/photoSelector/types';
import type { SharedPhoto } from './types';

const type = <Name extends string>(name: Name) => `@f-app/sharedImages/${name}` as const;

/** Starts a listing: the photos of the last one stay until it has succeeded. */
export const getSharedImages = createAction(type('GET_SHARED_IMAGES'));
export const setSharedImages = createAction<{ images: SharedPhoto[] }>(type('SET_SHARED_IMAGES'));

export interface SharedImagesSlice {
  loading: boolean;
  /** Newest first. */
  images: SharedPhoto[];
}

export const sharedImagesInitialState: SharedImagesSlice = {
  loading: false,
  images: [],
};

/**
 * Keeps the photos and lowers the flag, since a listing that no longer runs sends no
 * `setSharedImages` to lower it.
 */
export const sharedImagesAtRest = (slice: SharedImagesSlice): SharedImagesSlice => ({
  ...slice,
  loading: false,
});

export const sharedImagesReducer = createReducer(sharedImagesInitialState, (builder) =>
  builder
    .addCase(getSharedImages, (slice) => {
      slice.loading = true;
    })
    .addCase(setSharedImages, (_, { payload: { images } }) => ({ loading: false, images })),
);

/**
 * Hands out the stored array itself, so the memoized selectors below compute anew only when a
 * listing has replaced it.
 */
export const selectSharedImages = (state: RootState) => state.sharedImages.images;
export const selectSharedImagesLoading = (state: RootState) => state.sharedImages.loading;

/** What others have shared; auto-books have photos too. */
export const selectUserSharedImages = createSelector(selectSharedImages, (images) =>
  images.filter(({ source }) => source === 'user'),
);

/** All of them, as the photo selector takes them. */
export const sharedImagesSelector = createSelector(selectSharedImages, (images) =>
  images.map(
    ({ name, url, thumbName, thumbUrl }): InboxPhoto => ({
      name,
      uri: url,
      url,
      thumbName,
      thumbUrl,
      origin: 'inbox',
    }),
  ),
);
