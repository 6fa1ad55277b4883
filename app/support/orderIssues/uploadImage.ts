import { getUserId } from '@/core/backend/memberId';
import { uploadFile } from '@/media/uploader/uploadFile';
import { cloudFiles } from '@/platform/cloudFiles';

/** A picture of what is wrong with an order. */
export interface IssuePhoto {
  id: string;
  /** The file on this device. */
  address: string;
}

export function getUploadStoragePathForSupportImage({ orderId }: { orderId: string }): string {
  const userId = getUserId();
  if (!userId) throw new Error('couldnt get user');
  return `support/${userId}/${orderId}`;
}

/** Resolves with where the photo lies in the storage. Sent once more, it is not stored twice. */
export async function uploadImageToStorage({ id, address }: IssuePhoto, folder: string): Promise<string> {
  const ref = cloudFiles.ref(`${folder}/${id}.jpeg`);
  await uploadFile({ ref, address, contentType: 'image/jpeg', userPictureId: id });
  return ref.path;
}
