import { createReducer } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/types';
import { flatAction } from '../flatAction';
import type { ShownUserPicture } from './types';

export interface UserPicturesSlice {
  isLoading: boolean;
  userpictures: ShownUserPicture[];
}

export const getUserPictureSucceedAction = flatAction(
  '@userpictures:USER_PICTURE_LOAD_SUCCEED',
  ({ orderId, userpicture }: { orderId: string; userpicture: ShownUserPicture }) => ({
    orderId,
    userpicture,
  }),
);

export const userpicturesInitialState: UserPicturesSlice = {
  isLoading: false,
  userpictures: [],
};

export const userpicturesReducer = createReducer(userpicturesInitialState, (builder) =>
  builder.addCase(getUserPictureSucceedAction, ({ userpictures }, { orderId, userpicture }) => {
    const known = userpictures.find(
      (one) => one.userPictureId === userpicture.userPictureId && one.orderId === orderId,
    );
    if (known) Object.assign(known, userpicture);
    else userpictures.push(userpicture);
  }),
);

export const selectUserPictureById = (state: RootState, id?: string) =>
  state.userpictures.userpictures.find(({ userPictureId }) => userPictureId === id);
