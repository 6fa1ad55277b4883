import { createAction, createReducer, createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/types';
import type { ShownUserPicture } from './types';

export interface UserPicturesSlice {
  isLoading: boolean;
  /** So that prints whose photos are not on this device are there at once, also without a connection. */
  userpictures: ShownUserPicture[];
}

/** The same photo can fill two slots, edited in one of them. */
export const keyOf = ({ userPictureId, renderedRef }: Partial<ShownUserPicture>, orderId: string) =>
  [orderId, userPictureId, renderedRef].join();

/** Takes the place of what was known of the same picture. */
export const getUserPictureSucceedAction = createAction<ShownUserPicture>(
  '@userpictures:USER_PICTURE_LOAD_SUCCEED',
);

export const userpicturesInitialState: UserPicturesSlice = {
  isLoading: false,
  userpictures: [],
};

export const userpicturesReducer = createReducer(userpicturesInitialState, (builder) =>
  builder.addCase(getUserPictureSucceedAction, ({ userpictures }, { payload }) => {
    const key = keyOf(payload, payload.orderId);
    const place = userpictures.findIndex((picture) => keyOf(picture, picture.orderId) === key);
    userpictures[place < 0 ? userpictures.length : place] = payload;
  }),
);

const selectPicturesByKey = createSelector(
  (state: RootState) => state.userpictures.userpictures,
  (pictures) => new Map(pictures.map((picture) => [keyOf(picture, picture.orderId), picture])),
);

export const selectUserPicture = (state: RootState, key: string) => selectPicturesByKey(state).get(key);
