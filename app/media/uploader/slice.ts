import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/types';

/** Three counters; every other key is an upload task or a photo book's progress, by its id. */
export interface UploaderSlice {
  placeholderItemUploadCount: number;
  totalUploadedBytes: number;
  totalDownloadedBytes: number;
  [id: string]: unknown;
}

export const clearUploadedBytesTotal = createAction('@f-app/uploader/CLEAR_UPLOADED_BYTES_TOTAL');
export const clearDownloadedBytesTotal = createAction('@f-app/uploader/CLEAR_DOWNLOADED_BYTES_TOTAL');

export const uploadInitialState: UploaderSlice = {
  placeholderItemUploadCount: 0,
  totalUploadedBytes: 0,
  totalDownloadedBytes: 0,
};

export const uploaderReducer = createReducer(uploadInitialState, (builder) =>
  builder
    .addCase(clearUploadedBytesTotal, (uploader) => {
      uploader.totalUploadedBytes = 0;
    })
    .addCase(clearDownloadedBytesTotal, (uploader) => {
      uploader.totalDownloadedBytes = 0;
    }),
);

export const selectPlaceholderItemUploadCount = (state: RootState) =>
  state.uploader.placeholderItemUploadCount;
export const selectTotalUploadedBytes = (state: RootState) => state.uploader.totalUploadedBytes;
export const selectTotalDownloadedBytes = (state: RootState) => state.uploader.totalDownloadedBytes;
