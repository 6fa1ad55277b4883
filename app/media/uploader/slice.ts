/*
 * Records the progress and outcome of uploads in one flat object. A task is written whole by
 * `startUpload`, patched while it runs, and ended by `uploadComplete` or `uploadError`; its record
 * then stays until it is started anew or cleared. Photo book pages have no such life cycle: an
 * entry appears with the first progress and goes when the page is cleared. The selectors for a
 * single field of a task answer with a default where the task is unknown.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/types';
import { monitoring } from '@/platform/watchers';
import type { PageProgress, UploadItem, UploadTask } from './types';

/** Three counters; every other key is an upload task or a photo book's progress, by its id. */
export interface UploaderSlice {
  placeholderItemUploadCount: number;
  totalUploadedBytes: number;
  totalDownloadedBytes: number;
  /**
   * Records are not marked with their kind: `taskIn` and `pagesIn` cast by what the caller knows
   * the id to be. A task and a book must therefore not share an id, nor use the name of a counter.
   */
  [id: string]: unknown;
}

const type = (name: string) => `@f-app/uploader/${name}`;

export const startUpload = createAction(
  type('INITIATE_UPLOAD'),
  (id: string, items: UploadItem[], kind?: UploadTask['type']) => {
    // Left in the prepare callback because a reducer has to stay free of side effects. Of the
    // items it notes only the ids.
    monitoring.breadcrumb({
      category: 'userPictures actions',
      message: 'startUpload',
      level: 'info',
      data: { id, type: kind, items: items.map((item) => item.pictureOrderPictureId) },
    });
    return { payload: { id, items, type: kind } };
  },
);
export const updateUploadByOne = createAction(type('UPDATE_UPLOAD'), (id: string) => ({ payload: { id } }));
export const updateCurrentItemUploadProgress = createAction(
  type('UPDATE_CURRENT_ITEM_UPLOAD_PROGRESS'),
  (id: string, progress: number) => ({ payload: { id, progress } }),
);
/**
 * `id` is the photo's here, not a task's; the record lies under `photoBookId`.
 */
export const updateCurrentItemUploadProgressOfPhotoBookPageElement = createAction(
  type('UPDATE_CURRENT_ITEM_UPLOAD_PROGRESS_PHOTOBOOK_PAGE_ELEMENT'),
  (id: string, photoBookId: string, pageId: string, progress: number) => ({
    payload: { id, photoBookId, pageId, progress },
  }),
);
/**
 * The reducer makes no use of `id`: the page's entry goes as a whole, whichever photo it holds.
 */
export const clearPhotoBookPageUploaderItem = createAction(
  type('CLEAR_ITEM_UPLOAD_PROGRESS_PHOTOBOOK_PAGE_ELEMENT'),
  (id: string, photoBookId: string, pageId: string) => ({ payload: { id, photoBookId, pageId } }),
);
export const uploadComplete = createAction(type('SUCCESSFUL_UPLOAD'), (id: string) => ({ payload: { id } }));
export const uploadOrderComplete = createAction(type('SUCCESSFUL_ORDER_UPLOAD'), (id: string) => ({
  payload: { id },
}));
export const uploadError = createAction(
  type('FAILED_UPLOAD'),
  (id: string, error: string, item?: string) => ({ payload: { id, error, item } }),
);
export const clearUploadErrors = createAction(type('CLEAR_UPLOAD_ERRORS'), (id: string) => ({
  payload: { id },
}));
export const clearUploaderItem = createAction(type('CLEAR_UPLOADER_ITEM'), (id: string) => ({
  payload: { id },
}));
export const updatePlaceholderItemUploadCount = createAction(
  type('UPDATE_PLACEHOLDER_ITEM_UPLOAD_COUNT'),
  (count: number) => ({ payload: { count } }),
);
export const incrementUploadSizeTotal = createAction(
  type('INCREMENT_UPLOADED_BYTES_TOTAL'),
  (bytes: number) => ({ payload: { bytes } }),
);
export const clearUploadedBytesTotal = createAction(type('CLEAR_UPLOADED_BYTES_TOTAL'));
export const incrementDownloadSizeTotal = createAction(
  type('INCREMENT_DOWNLOADED_BYTES_TOTAL'),
  (bytes: number) => ({ payload: { bytes } }),
);
export const clearDownloadedBytesTotal = createAction(type('CLEAR_DOWNLOADED_BYTES_TOTAL'));

export const uploadInitialState: UploaderSlice = {
  placeholderItemUploadCount: 0,
  totalUploadedBytes: 0,
  totalDownloadedBytes: 0,
};

/** No upload outlives the program: only what has ended is known of it. */
export const uploaderAtRest = (uploader: UploaderSlice): UploaderSlice => ({
  ...(Object.fromEntries(
    Object.entries(uploader).filter(
      ([, it]) => typeof it === 'number' || (it as Partial<UploadTask>).completed,
    ),
  ) as UploaderSlice),
  placeholderItemUploadCount: 0,
});

/**
 * `Partial`, since `change` may have created the record with a single field.
 */
const taskIn = (uploader: UploaderSlice, id: string) => uploader[id] as Partial<UploadTask> | undefined;
const pagesIn = (uploader: UploaderSlice, id: string) => uploader[id] as PageProgress | undefined;

/**
 * Patches a record, creating it when the id is unknown: a progress of 40 without a start leaves `{
 * currentItemProgress: 40 }`. That has no `completed`, so `uploaderAtRest` drops it.
 */
function change(uploader: UploaderSlice, id: string, fields: Partial<UploadTask>): void {
  uploader[id] ??= {};
  Object.assign(uploader[id] as object, fields);
}

/**
 * Shared by success and failure: `completed` says only that the task has ended, and `error` tells
 * the two apart. The undefined is written out because `Object.assign` leaves alone the keys it is
 * not given.
 */
const ended = { currentItemProgress: undefined, inProgress: false, completed: true };

export const uploaderReducer = createReducer(uploadInitialState, (builder) =>
  builder
    .addCase(startUpload, (uploader, { payload: { id, items, type: kind } }) => {
      // A new object, so that progress and errors of an earlier run fall away. Only the total over
      // all starts is carried on: after one upload and a new start, `uploadedItems` is 0 and
      // `totalOrderUploadedItems` is 1.
      uploader[id] = {
        inProgress: true,
        totalItems: items.length,
        uploadedItems: 0,
        totalOrderUploadedItems: taskIn(uploader, id)?.totalOrderUploadedItems ?? 0,
        completed: false,
        orderBatchUploadCompleted: false,
        items,
        type: kind,
      } satisfies UploadTask;
    })
    .addCase(updateUploadByOne, (uploader, { payload: { id } }) => {
      const task = taskIn(uploader, id);
      // Unlike `change`, this creates nothing: a count for a task that has been cleared meanwhile
      // is ignored.
      if (!task) return;
      task.uploadedItems = (task.uploadedItems ?? 0) + 1;
      task.totalOrderUploadedItems = (task.totalOrderUploadedItems ?? 0) + 1;
    })
    .addCase(updateCurrentItemUploadProgress, (uploader, { payload: { id, progress } }) =>
      change(uploader, id, { currentItemProgress: progress }),
    )
    .addCase(updateCurrentItemUploadProgressOfPhotoBookPageElement, (uploader, { payload }) => {
      const { id, photoBookId, pageId, progress } = payload;
      // Keeps the other pages but replaces this page's entry: `a` and then `b` at 50 on page 1
      // leave `{ 1: { b: 50 } }`. Spreading undefined adds nothing, so a new book needs no setup.
      uploader[photoBookId] = { ...pagesIn(uploader, photoBookId), [pageId]: { [id]: progress } };
    })
    .addCase(clearPhotoBookPageUploaderItem, (uploader, { payload: { photoBookId, pageId } }) => {
      // Does nothing for an unknown book. A book that loses its last page stays as `{}` and counts
      // 0 pages.
      delete pagesIn(uploader, photoBookId)?.[pageId];
    })
    .addCase(uploadComplete, (uploader, { payload: { id } }) => change(uploader, id, ended))
    .addCase(uploadOrderComplete, (uploader, { payload: { id } }) =>
      change(uploader, id, { orderBatchUploadCompleted: true }),
    )
    .addCase(uploadError, (uploader, { payload: { id, error, item } }) =>
      change(uploader, id, { ...ended, errorMessage: error, error: { message: error, item } }),
    )
    .addCase(clearUploadErrors, (uploader, { payload: { id } }) =>
      change(uploader, id, { errorMessage: undefined, error: undefined }),
    )
    .addCase(clearUploaderItem, (uploader, { payload: { id } }) => {
      delete uploader[id];
    })
    .addCase(updatePlaceholderItemUploadCount, (uploader, { payload: { count } }) => {
      // Set outright, not added to: the caller has to supply the whole count.
      uploader.placeholderItemUploadCount = count;
    })
    .addCase(incrementUploadSizeTotal, (uploader, { payload: { bytes } }) => {
      uploader.totalUploadedBytes += bytes;
    })
    .addCase(clearUploadedBytesTotal, (uploader) => {
      uploader.totalUploadedBytes = 0;
    })
    .addCase(incrementDownloadSizeTotal, (uploader, { payload: { bytes } }) => {
      uploader.totalDownloadedBytes += bytes;
    })
    .addCase(clearDownloadedBytesTotal, (uploader) => {
      uploader.totalDownloadedBytes = 0;
    }),
);

export const selectPlaceholderItemUploadCount = (state: RootState) =>
  state.uploader.placeholderItemUploadCount;
export const selectTotalUploadedBytes = (state: RootState) => state.uploader.totalUploadedBytes;
export const selectTotalDownloadedBytes = (state: RootState) => state.uploader.totalDownloadedBytes;

export const selectUploader = (state: RootState) => state.uploader;
/**
 * Each call makes a new selector. It needs no memoization, as it returns an object held in the
 * state, whose identity changes only with its content.
 */
export const selectUploaderTask = (id: string) => (state: RootState) => taskIn(state.uploader, id);

/** True or the number 0: compare it with `true` before you draw by it. */
export const selectInProgress = (id: string) => (state: RootState) =>
  taskIn(state.uploader, id)?.inProgress || 0;
export const selectTotalItems = (id: string) => (state: RootState) =>
  taskIn(state.uploader, id)?.totalItems ?? 0;
export const selectUploadedItems = (id: string) => (state: RootState) =>
  taskIn(state.uploader, id)?.uploadedItems ?? 0;
export const selectErrorMessage = (id: string) => (state: RootState) =>
  taskIn(state.uploader, id)?.errorMessage ?? '';
/**
 * Back at 0 once the task has ended, because `ended` clears the progress: a finished upload reads
 * 0, not 100.
 */
export const selectCurrentUploadItemProgress = (id: string) => (state: RootState) =>
  taskIn(state.uploader, id)?.currentItemProgress ?? 0;
/**
 * True after a failure as well; `selectErrorMessage` tells how it ended.
 */
export const selectCurrentUploadCompletedStatus = (id: string) => (state: RootState) =>
  taskIn(state.uploader, id)?.completed ?? false;

/**
 * One array for all tasks without items: a literal in the selector would be a new reference on
 * each read and look like a change to whoever compares by identity.
 */
const noItems: UploadItem[] = [];
export const selectUploadItems = (id: string) => (state: RootState) =>
  taskIn(state.uploader, id)?.items ?? noItems;

/** How many pages of a photo book have a photo on its way. */
export const selectUploadProgressOfPhotoBookPages = (photoBookId: string) => (state: RootState) =>
  Object.keys(pagesIn(state.uploader, photoBookId) ?? {}).length;
