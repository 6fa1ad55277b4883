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
import { type Answer, defaultRequest } from '../request';
import { FOTELLA_API_PATH } from '../services';
import { standard } from './failures';

const ordersOf = (userId: string) => FOTELLA_API_PATH() + path`/pictureOrders/${userId}`;
const order = (orderId: string) => ordersOf(getUserId()) + path`/${orderId}`;

const madeWith = async () => ({
  platform: platformName(),
  version: await environment.getVersionAndBuild(),
});

export const getPictureOrdersByUser = ({ userId }: { userId: string }) =>
  standard(defaultRequest<PictureOrder[]>('GET', ordersOf(userId)));

export const getPictureOrder = ({ userId, orderId }: { userId: string; orderId: string }) =>
  standard(defaultRequest<PictureOrder>('GET', ordersOf(userId) + path`/${orderId}`));

export const putPictureOrderPictures = ({ userId, orderId }: { userId: string; orderId: string }) =>
  standard(defaultRequest<PictureOrder>('PUT', ordersOf(userId) + path`/${orderId}`));

export const getPictureOrderWithId = async (orderId: string) =>
  (await standard(defaultRequest<PictureOrder | null>('GET', order(orderId)))).data;

export const putAddressIdOrder = async ({ addressId, orderId }: { addressId: string; orderId: string }) => {
  const metadata = await madeWith();
  return standard(defaultRequest<PictureOrder>('PUT', order(orderId), { addressId, metadata }));
};

export const putAddressIdAndMetadataOrder = putAddressIdOrder;

const putMetadata = async (orderId: string, fields: PictureOrderMetadata) => {
  const metadata = { ...(await madeWith()), ...fields };
  return standard(defaultRequest<PictureOrder>('PUT', order(orderId), { metadata }));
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
}) => standard(defaultRequest('PUT', order(orderId) + path`/pictures/${pictureOrderPictureId}`));

export const updatePictureOrderSet = ({
  orderId,
  photoPackageSku,
}: {
  orderId: string;
  photoPackageSku: string;
}) =>
  standard(defaultRequest<PictureOrder>('PUT', `${order(orderId)}/change-package`, { sku: photoPackageSku }));

/** A GET that changes the order: the backend answers a repeated one alike. */
export const convertPictureOrderToPhotoBook = ({ pictureOrderId }: { pictureOrderId: string }) =>
  standard(
    defaultRequest(
      'GET',
      FOTELLA_API_PATH() + path`/pictureOrders/convertToPhotobook/${getUserId()}/${pictureOrderId}`,
    ),
  );

// With nobody signed in the calls below send nothing and answer undefined: a caller must not take that for done.

type MaybeSent<Data> = Promise<Answer<Data> | undefined>;

export const putPictureOrderMetadata = async (
  orderId: string,
  metadata: PictureOrderMetadata,
): MaybeSent<PictureOrder> => {
  if (!getUserId()) return undefined;
  return standard(defaultRequest<PictureOrder>('PUT', `${order(orderId)}/metadata`, metadata));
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
  return standard(
    defaultRequest<PictureOrderPicture[]>('PUT', `${order(orderId)}/pictures/`, [pictureOrderPicture]),
  );
};

export const putFullfillOrder = async ({ orderId }: { orderId: string }): MaybeSent<PictureOrder> => {
  if (!getUserId()) return undefined;
  return standard(defaultRequest<PictureOrder>('PUT', `${order(orderId)}/submit`));
};
