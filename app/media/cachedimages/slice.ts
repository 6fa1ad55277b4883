/*
 * Holds what is known of the copied images, by identifier, and the last failure. Downloads and
 * thumbnails report here through the two actions, and components read their entry back through the
 * selector.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/types';

export interface CachedImage {
  /** A web address or a path in the file storage. */
  identifier: string;
  /** Of the copy on this device. */
  cachedReference?: string;
  thumbnailReference?: string;
  /** ISO time of what was copied. */
  updated?: string;
}

export interface CachedImagesSlice {
  images: Record<string, CachedImage>;
  /**
   * Stays after a later success; only the next failure replaces it.
   */
  error?: string;
}

export const cachedImageAdded = createAction<{ cachedImage: CachedImage }>(
  '@cachedimages:CACHED_IMAGE_ADD_SUCCESS',
);
export const cachedImageFailed = createAction<{ identifier: string; error: string }>(
  '@cachedimages:CACHED_IMAGE_ADD_FAILED',
);

export const cachedimagesInitialState: CachedImagesSlice = {
  images: {},
  error: undefined,
};

export const cachedimagesReducer = createReducer(cachedimagesInitialState, (builder) =>
  builder
    .addCase(cachedImageAdded, ({ images }, { payload: { cachedImage } }) => {
      // Merged, so that a thumbnail, which arrives without `cachedReference`, leaves the copy's
      // path and time in place.
      images[cachedImage.identifier] = { ...images[cachedImage.identifier], ...cachedImage };
    })
    .addCase(cachedImageFailed, (state, { payload: { identifier, error } }) => {
      // Without its `updated` time the image counts as never copied, and the next refresh fetches
      // it.
      delete state.images[identifier];
      state.error = error;
    }),
);

export const selectCachedImage = (state: RootState, identifier: string): CachedImage | undefined =>
  state.cachedimages.images[identifier];
