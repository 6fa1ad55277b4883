import { environment } from '@/core/device/environment';
import type {
  PictureOrder,
  PictureOrderMetadata,
  PictureOrderPicture,
} from '@/pictureOrders/pictureorders/types';
import { platformName } from '@/platform/device';
import { monitoring } from '@/platform/watchers';
import { getUserId } from '../memberId';
import { path } from '../path';
import { type Answer, read, sendUntilAnswered } from '../request';
import { FOTELLA_API_PATH } from '../services';

const ordersOf = (userId: string) => FOTELLA_API_PATH() + path`/pictureOrders/${userId}`;
const order = (orderId: string) => ordersOf(getUserId()) + path`/${orderId}`;

const madeWith = async () => ({
  platform: platformName(),
  version: await environment.getVersionAndBuild(),
});

export const getPictureOrdersByUser = ({ userId }: { userId: string }) =>
  read<PictureOrder[]>(ordersOf(userId));

export const getPictureOrder = ({ userId, orderId }: { userId: string; orderId: string }) =>
  read<PictureOrder>(ordersOf(userId) + path`/${orderId}`);

export const putPictureOrderPictures = ({ userId, orderId }: { userId: string; orderId: string }) =>
  sendUntilAnswered<PictureOrder>('PUT', ordersOf(userId) + path`/${orderId}`);

export const getPictureOrderWithId = async (orderId: string) =>
  (await read<PictureOrder | null>(order(orderId))).data;

export const putAddressIdOrder = async ({ addressId, orderId }: { addressId: string; orderId: string }) => {
  const metadata = await madeWith();
  return sendUntilAnswered<PictureOrder>('PUT', order(orderId), { addressId, metadata });
};

export const putAddressIdAndMetadataOrder = putAddressIdOrder;

const putMetadata = async (orderId: string, fields: PictureOrderMetadata) => {
  const metadata = { ...(await madeWith()), ...fields };
  return sendUntilAnswered<PictureOrder>('PUT', order(orderId), { metadata });
};

export const putTitleMetadataOrder = ({ title, orderId }: { title: string; orderId: string }) =>
  putMetadata(orderId, { name: title });

export const putMessageMetadataOrder = ({ message, orderId }: { message: string; orderId: string }) =>
  putMetadata(orderId, { message });

export const putPictureOrderResetPicture = ({
  orderId,
  pictureOrderPictureId,
}: {
  orderId: string;
  pictureOrderPictureId: string;
}) => sendUntilAnswered('PUT', order(orderId) + path`/pictures/${pictureOrderPictureId}`);

export const updatePictureOrderSet = ({
  orderId,
  photoPackageSku,
}: {
  orderId: string;
  photoPackageSku: string;
}) => sendUntilAnswered<PictureOrder>('PUT', `${order(orderId)}/change-package`, { sku: photoPackageSku });

/** A GET that changes the order: the backend answers a repeated one alike. */
export const convertPictureOrderToPhotoBook = ({ pictureOrderId }: { pictureOrderId: string }) =>
  read(FOTELLA_API_PATH() + path`/pictureOrders/convertToPhotobook/${getUserId()}/${pictureOrderId}`);

// With nobody signed in the calls below send nothing and answer undefined: a caller must not take that for done.

type MaybeSent<Data> = Promise<Answer<Data> | undefined>;

export const putPictureOrderMetadata = async (
  orderId: string,
  metadata: PictureOrderMetadata,
): MaybeSent<PictureOrder> => {
  if (!getUserId()) return undefined;
  return sendUntilAnswered<PictureOrder>('PUT', `${order(orderId)}/metadata`, metadata);
};

export const putOrderPicture = async ({
  orderId,
  pictureOrderPicture,
}: {
  orderId: string;
  pictureOrderPicture: PictureOrderPicture;
}): MaybeSent<PictureOrderPicture[]> => {
  if (!getUserId()) return undefined;
  monitoring.breadcrumb({
    category: 'picture_order',
    message: 'putOrderPicture',
    level: 'info',
    data: { orderId, pictureOrderPicture },
  });
  return sendUntilAnswered<PictureOrderPicture[]>('PUT', `${order(orderId)}/pictures/`, [
    pictureOrderPicture,
  ]);
};

export const putFullfillOrder = async ({ orderId }: { orderId: string }): MaybeSent<PictureOrder> => {
  if (!getUserId()) return undefined;
  return sendUntilAnswered<PictureOrder>('PUT', `${order(orderId)}/submit`);
};
