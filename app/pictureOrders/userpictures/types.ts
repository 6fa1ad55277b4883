/** The original of a photo that was chosen for an order. */
export interface UserPicture {
  /** The same photo has the same id in the same order, so that it is never uploaded twice. */
  userPictureId: string;
  orderId: string;
  /** Where the photo lies in the file storage. */
  originalRef: string;
  thumbnailRef?: string;
  metadata: { width: number; height: number };
}
