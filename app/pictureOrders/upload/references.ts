import { getFirebaseStorageRef, getThumbnailReferenceKey } from '@/core/backend/memberFiles';
import { getUserId } from '@/core/backend/memberId';
import { encryptMD5 } from '@/core/crypto/digest';
import { random } from '@/platform/random';
import type { LocalPicture } from '../localOrders/types';

type Extension = 'png' | 'jpeg' | 'heic';

/** Fails when nobody is signed in, where `getUserId` answers with an empty text. */
export function signedInUserId(): string {
  const userId = getUserId();
  if (!userId) throw new Error('User is not authenticated');
  return userId;
}

const refIn =
  (folder: string) =>
  (id: string = random.uuid(), extension: Extension = 'png', userId = signedInUserId()) =>
    getFirebaseStorageRef(`user/${userId}/${folder}/${id}.${extension}`);

export const getUserPictureReference = refIn('userpictures');

export const getPictureOrderPictureReference = refIn('pictureorders');

/** The storage makes it some time after the picture has arrived. */
export const getThumbnailPath = (path: string) => getThumbnailReferenceKey(path) ?? '';

/**
 * The same photo has the same id in the same order, and another one in any other. Its address is not enough: two of
 * the member's phones can have different photos at the same one.
 */
export const userPictureIdOf = (
  { uri, identifier }: Pick<LocalPicture, 'uri' | 'identifier'>,
  orderId: string,
) => encryptMD5(identifier + uri + orderId);

/** What a file is stored as, after its name. Photos of a cloud library have no ending. */
export function getExtensionForStorage(path: string): Extension {
  const [, ending = 'jpeg'] = /\.(\w+)$/.exec(path.replace(/[?#].*$/, '')) ?? [];
  if (/^jpe?g$/i.test(ending)) return 'jpeg';
  return ending.toLowerCase() === 'heic' ? 'heic' : 'png';
}
