import { createReducer } from '@reduxjs/toolkit';

/** Three counters; every other key is an upload task or a photo book's progress, by its id. */
export interface UploaderSlice {
  placeholderItemUploadCount: number;
  totalUploadedBytes: number;
  totalDownloadedBytes: number;
  [id: string]: unknown;
}

export const uploadInitialState: UploaderSlice = {
  placeholderItemUploadCount: 0,
  totalUploadedBytes: 0,
  totalDownloadedBytes: 0,
};

export const uploaderReducer = createReducer(uploadInitialState, () => {});
