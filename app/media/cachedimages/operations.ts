import { getFirebaseStorageRef } from '@/core/backend/memberFiles';
import { isUrlHttpOrHttps } from '@/core/backend/urls';
import { createQueue } from '@/core/queue';
import type { AppThunk } from '@/core/store/types';
import { files } from '@/platform/files';
import { folders } from '@/platform/files/folders';
import { pictures } from '@/platform/pictures';
import { random } from '@/platform/random';
import { monitoring } from '@/platform/watchers';
import { fitInto } from '../covering';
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

/** Keeps a copy of an image of the web or of the file storage; of the other one when it cannot be had. */
export const cacheImage =
  (identifier: string, fallbackIdentifier = ''): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isKept = () => selectCachedImage(getState(), identifier) !== undefined;
    if (!isUrlHttpOrHttps(identifier)) await dispatch(refreshCachedImage(identifier));
    else if (!isKept()) await dispatch(addCachedImage({ identifier, uri: identifier }));
    if (fallbackIdentifier && !isKept()) await dispatch(cacheImage(fallbackIdentifier));
  };

/** Points on the longer side. */
const SMALL = 200;

/** Adds a small copy to an image that is kept here. */
export const generateThumbnailForImage =
  ({ identifier, uri }: { identifier: string; uri: string }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (selectCachedImage(getState(), identifier)?.thumbnailReference) return;
    try {
      const path = `${folders.cache}/${random.uuid()}.png`;
      await files.makeFolder(folders.cache);
      const resize = fitInto(await pictures.size(uri), { width: SMALL, height: SMALL });
      await pictures.change(uri, { resize }, path, { type: 'png' });
      dispatch(cachedImageAdded({ cachedImage: { identifier, thumbnailReference: `file://${path}` } }));
    } catch (error) {
      monitoring.capture(error);
    }
  };
