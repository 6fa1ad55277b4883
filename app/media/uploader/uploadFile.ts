import { trackEvent } from '@/core/analytics/tracker';
import { createQueue } from '@/core/queue';
import { store } from '@/core/store';
import { holdMember } from '@/platform/cloud/asMember';
import { CloudError } from '@/platform/cloud/request';
import type { CloudFileRef } from '@/platform/cloudFiles/types';
import { files } from '@/platform/files';
import { monitoring } from '@/platform/watchers';
import {
  clearUploaderItem,
  incrementUploadSizeTotal,
  startUpload,
  updateCurrentItemUploadProgress,
  uploadComplete,
  uploadError,
} from './slice';
import type { UploadTask } from './types';

export interface Upload {
  ref: CloudFileRef;
  /** The file on this device. */
  address: string;
  contentType: string;
  /** The photo that the file belongs to. */
  userPictureId: string;
  /** The record of the upload in the store. Without it the photo has one of its own, which goes at the end. */
  taskId?: string;
  type?: UploadTask['type'];
  /** In percent. */
  onProgress?: (progress: number) => void;
}

type Task = Upload & { taskId: string };

export type UploadResult =
  | { success: true }
  | { success: false; error: string; status?: number }
  | { success: false; error: Error; md5Hash: string; receivedHash: string };

/** The file is gone: no further try will help. */
export class UnusablePhotoError extends Error {
  override name = 'UnusablePhotoError';

  constructor(
    message: string,
    /** The slot that cannot be printed with it. */
    readonly code?: string,
  ) {
    super(message);
  }
}

const ATTEMPTS = 4;
const MISMATCH = 'Re-upload after md5 hash check mismatch failed.';

const breadcrumb = (message: string, data: object) =>
  monitoring.breadcrumb({ category: 'userPictures', message, level: 'info', data });

/** Puts the file and resolves with the checksum of what the storage has then. */
async function put(
  { ref, address, contentType, taskId, onProgress }: Task,
  checksum: string,
): Promise<string> {
  let bytes = 0;
  try {
    const { md5Hash } = await ref.put(address, {
      contentType,
      onProgress({ done, total }) {
        bytes = total;
        const progress = total ? (done / total) * 100 : 0;
        store.dispatch(updateCurrentItemUploadProgress(taskId, progress));
        onProgress?.(progress);
      },
    });
    store.dispatch(incrementUploadSizeTotal(bytes));
    return md5Hash;
  } catch (error) {
    // The answer may have been lost after the work was done.
    const stored = await ref.metadata().catch(() => undefined);
    if (stored?.md5Hash === checksum) return checksum;
    throw error;
  }
}

/** Puts a file until the storage has it as it is here, four times at most. Never rejects. */
export async function uploadPictureTask(upload: Task, checksum: string): Promise<UploadResult> {
  const { ref, address, taskId, userPictureId, type } = upload;
  const ids = { userPictureId, orderId: taskId };
  for (let attempt = 1; ; attempt += 1) {
    breadcrumb(`uploadPictureTask attempt ${attempt - 1}`, ids);
    store.dispatch(
      startUpload(
        taskId,
        [{ storagePath: ref.path, pictureOrderPictureId: userPictureId, userPicture: { uri: address } }],
        type,
      ),
    );
    try {
      const receivedHash = await put(upload, checksum);
      if (receivedHash === checksum) {
        store.dispatch(uploadComplete(taskId));
        trackEvent('file_upload_successfully', ids);
        return { success: true };
      }
      await ref.delete();
      if (attempt < ATTEMPTS) continue;
      breadcrumb(MISMATCH, ids);
      store.dispatch(uploadError(taskId, MISMATCH));
      const error = Object.assign(new Error(MISMATCH), { name: 'UploadPicture Error' });
      return { success: false, error, md5Hash: checksum, receivedHash };
    } catch (error) {
      if (attempt < ATTEMPTS) continue;
      const { message, status } = error as CloudError;
      trackEvent('file_upload_fail', ids);
      store.dispatch(uploadError(taskId, message));
      breadcrumb('Upload Error', { ...ids, message, storagePath: ref.path });
      monitoring.capture(Object.assign(new Error(message), { name: 'Upload Error' }));
      return { success: false, error: message, status };
    }
  }
}

/** The checksum of a file that the storage lacks, or has otherwise. */
async function checksumOfMissing({ ref, address }: Upload): Promise<string | undefined> {
  const [checksum, stored] = await Promise.all([files.md5(address), ref.metadata().catch(() => undefined)]);
  if (!checksum) throw new UnusablePhotoError(`Image file does not exist at path - ${address}`);
  return stored?.md5Hash === checksum ? undefined : checksum;
}

// The next files are looked at while the first ones go up, so that the connection never waits.
const preparations = createQueue(2);
// Browsers hold six connections to a server: the rest of the app needs some while photos go up.
const uploads = createQueue(4);

async function upload(file: Task): Promise<void> {
  const ensureStillHere = holdMember();
  const checksum = await preparations(() => checksumOfMissing(file));
  if (!checksum) return;
  const result = await uploads(async () => {
    ensureStillHere();
    return uploadPictureTask(file, checksum);
  });
  ensureStillHere();
  if (result.success) return;
  throw 'status' in result ? new CloudError(result.error, result.status) : result.error;
}

const running = new Map<string, Promise<void>>();

/** Brings a file into the storage unless it is there. Who asks for the same one meanwhile shares the upload. */
export function uploadFile(file: Upload): Promise<void> {
  const { ref, userPictureId, taskId = userPictureId } = file;
  const { path } = ref;
  const known = running.get(path);
  if (known) return known;
  const work = upload({ ...file, taskId }).finally(() => {
    running.delete(path);
    if (!file.taskId) store.dispatch(clearUploaderItem(taskId));
  });
  running.set(path, work);
  return work;
}
