import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { monitoring } from '@/platform/watchers';

/** Empties a slot on the server. The order here stays as it is. */
export async function clearPictureOrderPicture(
  orderId: string,
  templateId: string,
  pictureOrderPictureId: string,
): Promise<void> {
  const pictureOrderPicture = {
    templateId,
    pictureOrderPictureId,
    thumbnailRef: '',
    renderedRef: '',
    userPictureId: '',
  };
  try {
    await fotellaAPIRequest.putOrderPicture({ orderId, pictureOrderPicture });
  } catch (error) {
    console.error('clearPictureOrderPicture...error', error);
    monitoring.capture(error);
  }
}
