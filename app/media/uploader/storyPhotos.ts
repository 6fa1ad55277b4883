/*
 * Uploads single photos of story pages and mirrors each step in the uploader slice.
 * `uploadTaskPromise` tells of a failure only through its result, so its caller has to dispatch
 * `uploadError` with the element's id. From that record `checkErroredUploads` later finds the
 * photo and sends it through the same upload again.
 */
import { getFirebaseStorageRef } from '@/core/backend/memberFiles';
import { store } from '@/core/store';
import type { AppThunk } from '@/core/store/types';
import type { CloudFileRef } from '@/platform/cloudFiles/types';
import {
  clearUploaderItem,
  selectUploader,
  startUpload,
  updateCurrentItemUploadProgress,
  uploadComplete,
  uploadError,
} from './slice';
import type { UploadTask } from './types';

export type StoryUploadResult = { success: true; url: string } | { success: false; error: string };

/** What the member reads, by the storage's own word for the reason. */
const failures: Partial<Record<string, string>> = {
  'storage/unauthorized': 'Your picture couldn`t be uploaded, unauthorized',
  'storage/canceled': 'Picture upload canceled',
  'storage/unknown': 'Picture upload canceled, unknown storage',
  'storage/file-not-found': 'Picture upload canceled, unknown storage',
};

/** Puts a photo of a story page into the storage. On failure the task stays as it is: the caller ends it. */
export async function uploadTaskPromise(
  _pageId: string,
  elementId: string,
  ref: CloudFileRef,
  uri: string,
  taskId: string,
): Promise<StoryUploadResult> {
  // Carries what `retry` needs to repeat the upload: the target, the element and the file's
  // address.
  const item = { storagePath: ref.path, pictureOrderPictureId: elementId, userPicture: { uri } };
  store.dispatch(startUpload(taskId, [item], 'story'));
  try {
    await ref.put(uri, {
      contentType: 'image/jpeg',
      // A `total` of 0 would otherwise put NaN into the store; 30 of 120 gives 25.
      onProgress: ({ done, total }) =>
        store.dispatch(updateCurrentItemUploadProgress(taskId, total ? (done / total) * 100 : 0)),
    });
    const url = await ref.downloadUrl();
    // Complete only if the photo can be fetched back. This error has no `code`, so it ends in the
    // general message.
    if ((await fetch(url)).status !== 200) throw new Error('The photo cannot be shown');
    store.dispatch(uploadComplete(taskId));
    return { success: true, url };
  } catch (error) {
    const { code = '' } = error as { code?: string };
    return { success: false, error: failures[code] ?? 'Your picture couldn`t be uploaded' };
  }
}

async function retry(taskId: string, { type, items, error }: Partial<UploadTask>): Promise<void> {
  // An error that names no item matches none, and the task is left alone.
  const item = items?.find(({ pictureOrderPictureId }) => pictureOrderPictureId === error?.item);
  if (type !== 'story' || !error || !item?.storagePath || !item.userPicture?.uri) return;
  const ref = getFirebaseStorageRef(item.storagePath);
  const id = item.pictureOrderPictureId;
  const result = await uploadTaskPromise('uploader-retry', id, ref, item.userPicture.uri, taskId);
  // `startUpload` has wiped the old error, so a failure is written again, with the id by which the
  // next call finds the item.
  store.dispatch(result.success ? clearUploaderItem(taskId) : uploadError(taskId, result.error, id));
}

/** Tries the failed photos of story pages again. Picture orders wait for the member. */
export const checkErroredUploads = (): AppThunk<Promise<unknown>> => (_, getState) =>
  Promise.all(
    Object.entries(selectUploader(getState())).map(([taskId, task]) =>
      retry(taskId, Object(task) as Partial<UploadTask>),
    ),
  );
