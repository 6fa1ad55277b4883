import { getSessionUserId } from '@/account/user/slice';
import { fotellaAPIRequest } from '@/core/backend/catalogue';
import type { AppThunk } from '@/core/store/types';
import { getSharedImages, setSharedImages } from './slice';
import type { SharedPhoto } from './types';

export type SharedPhotoName = Pick<SharedPhoto, 'name' | 'source' | 'folder'>;

/** Resolves with whether the list is up to date; it has told the error monitoring when not. */
export const getSharedPhotos = (): AppThunk<Promise<boolean>> => async (dispatch) => {
  const userId = getSessionUserId();
  dispatch(getSharedImages());
  try {
    const images = await fotellaAPIRequest.getSharedPhotos();
    if (getSessionUserId() === userId) dispatch(setSharedImages({ images }));
    return true;
  } catch {
    return false;
  }
};

/** From the cloud storage; the next listing shows what could not be deleted. */
export const deleteSharedPhotos =
  (photos: SharedPhotoName[]): AppThunk<Promise<void>> =>
  () =>
    fotellaAPIRequest.deleteSelectedPhotos(photos);
