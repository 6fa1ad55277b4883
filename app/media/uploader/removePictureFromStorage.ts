/*
 * Deletes a stored picture together with its thumbnail, and reports failures to monitoring where
 * the caller would otherwise get a rejection.
 */
import { getFirebaseStorageRef, getThumbnailReferenceKey } from '@/core/backend/memberFiles';
import { monitoring } from '@/platform/watchers';

/**
 * A thumbnail that is already gone counts as deleted; another error ends the work before the
 * picture is touched.
 */
const unlessMissing = (error: { code?: string }) => {
  if (error.code !== 'storage/object-not-found') throw error;
};

/** The thumbnail goes first: without its picture nobody would find it again. */
export async function removePictureFromStorage(path: string): Promise<void> {
  try {
    const thumbnail = getThumbnailReferenceKey(path);
    if (thumbnail) await getFirebaseStorageRef(thumbnail).delete().catch(unlessMissing);
    await getFirebaseStorageRef(path).delete();
  } catch (error) {
    monitoring.capture(
      Object.assign(new Error((error as Error).message), { name: 'removePictureFromStorage' }),
    );
  }
}
