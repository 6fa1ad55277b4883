import { getFirebaseStorageRef } from '@/core/backend/memberFiles';
import { createQueue } from '@/core/queue';
import type { AppThunk } from '@/core/store/types';
import { monitoring } from '@/platform/watchers';
import { getRemoteFile } from '../files/fileUtils';
import { cachedImageAdded, cachedImageFailed, selectCachedImage } from './slice';

const downloads = createQueue(4);
const inFlight = new Set<string>();

/** Keeps a copy of the image at `uri`. One that is on its way is not fetched again. */
export const addCachedImage =
  ({
    identifier,
    uri,
    updated = new Date().toISOString(),
  }: {
    identifier: string;
    uri: string;
    updated?: string;
  }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (inFlight.has(uri)) return;
    inFlight.add(uri);
    try {
      const cachedReference = `file://${await downloads(() => getRemoteFile(uri))}`;
      dispatch(cachedImageAdded({ cachedImage: { identifier, cachedReference, updated } }));
    } catch (error) {
      monitoring.capture(error);
      dispatch(cachedImageFailed({ identifier, error: (error as Error).message }));
    } finally {
      inFlight.delete(uri);
    }
  };

/** Fetches an image of the file storage when there is no copy here, or an older one. */
export const refreshCachedImage =
  (path: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const file = getFirebaseStorageRef(path);
    try {
      // The storage numbers its files by the microsecond in which they were written.
      const updated = new Date(Number((await file.metadata()).generation) / 1000).toISOString();
      const known = selectCachedImage(getState(), path)?.updated ?? '1970-01-01';
      if (known < updated) {
        await dispatch(addCachedImage({ identifier: path, uri: await file.downloadUrl(), updated }));
      }
    } catch (error) {
      console.error('An image cannot be refreshed', error);
    }
  };
