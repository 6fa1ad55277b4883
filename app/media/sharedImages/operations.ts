import { fotellaAPIRequest } from '@/core/backend/catalogue';
import type { AppThunk } from '@/core/store/types';
import { getSharedImages, setSharedImages } from './slice';
import type { SharedPhoto } from './types';

export type SharedPhotoName = Pick<SharedPhoto, 'name' | 'source' | 'folder'>;

/** Lists the inbox of the member who is signed in. */
export const getSharedPhotos = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(getSharedImages());
  const images = await fotellaAPIRequest.getSharedPhotos();
  dispatch(setSharedImages({ images }));
};

/** From the cloud storage. Resolves with those that could not be deleted. */
export const deleteSharedPhotos =
  (photos: SharedPhotoName[]): AppThunk<Promise<SharedPhotoName[]>> =>
  () =>
    fotellaAPIRequest.deleteSelectedPhotos(photos);
