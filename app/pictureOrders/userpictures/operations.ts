import { Image } from 'react-native';
import { getFirebaseStorageRef } from '@/core/backend/memberFiles';
import { getUserId } from '@/core/backend/memberId';
import { path } from '@/core/backend/path';
import { CloudError } from '@/platform/cloud/request';
import { realtimeDb } from '@/platform/realtimeDb';
import type { PictureOrderPicture } from '../pictureorders/types';
import type { ShownUserPicture, UserPicture } from './types';

/** Of a picture by its address; 0 by 0 when it cannot be loaded. */
export const getSizeAsync = (address: string): Promise<{ width: number; height: number }> =>
  new Promise((resolve) => {
    const none = () => resolve({ width: 0, height: 0 });
    if (address) Image.getSize(address, (width, height) => resolve({ width, height }), none);
    else none();
  });

/** '' when the file is not there. A service out of reach does not say so. */
async function addressOf(file?: string | null): Promise<string> {
  if (!file) return '';
  try {
    return await getFirebaseStorageRef(file).downloadUrl();
  } catch (error) {
    if (error instanceof CloudError && error.code === 'storage/object-not-found') return '';
    throw error;
  }
}

type PictureInSlot = Pick<PictureOrderPicture, 'userPictureId'> & Partial<PictureOrderPicture>;

/** Finds out how to draw what a slot prints: its edited picture, or the photo as it is. Undefined for an empty slot. */
export async function loadUserPicture(
  { userPictureId, renderedRef, thumbnailRef }: PictureInSlot,
  orderId: string,
): Promise<ShownUserPicture | undefined> {
  if (!userPictureId) return undefined;
  let url = await addressOf(renderedRef);
  let thumbnail = url && thumbnailRef;
  if (!url) {
    const node = path`UserPictures/${getUserId()}/${userPictureId}`;
    const photo = (await realtimeDb.once(node)) as UserPicture | null;
    url = await addressOf(photo?.originalRef);
    thumbnail = photo?.thumbnailRef;
  }
  const thumbnailUrl = (await addressOf(thumbnail)) || null;
  const metadata = await getSizeAsync(thumbnailUrl ?? url);
  return { userPictureId, orderId, renderedRef, url, thumbnailUrl, metadata };
}
