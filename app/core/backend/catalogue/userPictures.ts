import type { UserPicture } from '@/pictureOrders/userpictures/types';
import { getUserId } from '../memberId';
import { path } from '../path';
import { read, sendUntilAnswered } from '../request';
import { FOTELLA_API_PATH } from '../services';

const picturesOf = (userId: string) => FOTELLA_API_PATH() + path`/userPictures/${userId}`;

export const getUserPicturesForOrder = ({ userId, orderId }: { userId: string; orderId: string }) =>
  read<UserPicture[]>(picturesOf(userId) + path`/order/${orderId}`);

export const getUserPicturesForOrderId = ({ orderId }: { orderId: string }) =>
  getUserPicturesForOrder({ userId: getUserId(), orderId });

export const getUserPicture = ({ userId, pictureId }: { userId: string; pictureId: string }) =>
  read<UserPicture>(picturesOf(userId) + path`/${pictureId}`);

/** Sets which photos belong to an order, by their places in the file storage. */
export const putUserPicturesForOrderId = ({
  references,
  userId,
  orderId,
}: {
  references: string[];
  userId: string;
  orderId: string;
}) => sendUntilAnswered('PUT', picturesOf(userId) + path`/order/${orderId}`, references);

export const postUserPicturesBatch = ({ userPictures }: { userPictures: UserPicture[] }) =>
  sendUntilAnswered('POST', picturesOf(getUserId()), userPictures);

export const deleteUserPicture = ({ userPictureId, userId }: { userPictureId: string; userId: string }) =>
  sendUntilAnswered('DELETE', picturesOf(userId) + path`/${userPictureId}`);
