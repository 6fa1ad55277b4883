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

/** What is needed to draw a picture that only the server has. */
export interface ShownUserPicture {
  userPictureId: string;
  orderId: string;
  /** Of the edited photo, where the slot has one. */
  renderedRef?: string;
  /** '' when the picture is not there. */
  url: string;
  /** The storage makes it some time after the picture has arrived. */
  thumbnailUrl: string | null;
  /** Of the thumbnail where there is one; 0 by 0 when the picture cannot be loaded. */
  metadata: { width: number; height: number };
}
