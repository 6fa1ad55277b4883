/*
 * Keeps the images that other apps have shared, with a loading flag and error messages. Both ways
 * in, a loaded list and a single new moment, go through `add`, which guards the uniqueness of
 * `uri`. Only a removal or a reset takes moments out.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/types';
import type { Moment } from './types';

const type = <Name extends string>(name: Name) => `@moments:${name}` as const;

export const momentsLoad = createAction(type('MOMENTS_LOAD'));
export const momentsLoaded = createAction<Moment[]>(type('MOMENTS_LOAD_SUCCEED'));
export const momentsLoadFailed = createAction<string>(type('MOMENTS_LOAD_FAILED'));
export const momentAdd = createAction(type('MOMENTS_ADD'));
export const momentAdded = createAction<Moment>(type('MOMENTS_ADD_SUCCEED'));
export const momentAddFailed = createAction<string>(type('MOMENTS_ADD_FAILED'));
export const momentRemove = createAction(type('MOMENTS_REMOVE'));
/** By its `uri`. */
export const momentRemoved = createAction<string>(type('MOMENTS_REMOVE_SUCCEED'));
export const momentRemoveFailed = createAction<string>(type('MOMENTS_REMOVE_FAILED'));
export const momentsReset = createAction(type('MOMENTS_RESET'));
export const momentsWereReset = createAction(type('MOMENTS_RESET_SUCCEED'));
export const momentsResetFailed = createAction<string>(type('MOMENTS_RESET_FAILED'));

export interface SharedPicturesSlice {
  loadingMoments: boolean;
  /** Each `uri` once. */
  moments: Moment[];
  loadError?: string;
  addError?: string;
  resetError?: string;
}

export const sharedpicturesInitialState: SharedPicturesSlice = {
  loadingMoments: false,
  moments: [],
};

/**
 * Images and messages stay; a load that no longer runs could not lower the flag itself.
 */
export const sharedpicturesAtRest = (slice: SharedPicturesSlice): SharedPicturesSlice => ({
  ...slice,
  loadingMoments: false,
});

/**
 * The first one wins: a second moment with the same `uri` is dropped whole, even if it brings an
 * `originalUri` that the first one lacks.
 */
function add({ moments }: SharedPicturesSlice, moment: Moment): void {
  if (!moments.some(({ uri }) => uri === moment.uri)) moments.push(moment);
}

export const sharedpicturesReducer = createReducer(sharedpicturesInitialState, (builder) =>
  builder
    .addCase(momentsLoad, (slice) => {
      slice.loadingMoments = true;
    })
    .addCase(momentsLoaded, (slice, { payload }) => {
      slice.loadingMoments = false;
      // Merged one by one, so that moments added while the load ran survive: with `a` present, a
      // payload of `a, b, b` leaves `a, b`.
      for (const moment of payload) add(slice, moment);
    })
    .addCase(momentsLoadFailed, (slice, { payload }) => {
      slice.loadingMoments = false;
      slice.loadError = payload;
    })
    .addCase(momentAdded, (slice, { payload }) => add(slice, payload))
    .addCase(momentAddFailed, (slice, { payload }) => {
      slice.addError = payload;
    })
    .addCase(momentRemoved, (slice, { payload }) => {
      slice.moments = slice.moments.filter(({ uri }) => uri !== payload);
    })
    .addCase(momentRemoveFailed, (slice, { payload }) => {
      slice.addError = payload;
    })
    .addCase(momentsWereReset, (slice) => {
      slice.moments = [];
    })
    .addCase(momentsResetFailed, (slice, { payload }) => {
      slice.resetError = payload;
    }),
);

export const selectMoments = (state: RootState) => state.sharedpictures.moments;
