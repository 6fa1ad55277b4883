/** "pending" while the member fills the slots, "fulfilled" once sent, "rejected" when withdrawn. */
export type PictureOrderStatus = 'pending' | 'fulfilled' | 'rejected';

/** One print of a picture order. */
export interface PictureOrderPicture {
  /** "<templateId>-<place in the set>" */
  pictureOrderPictureId: string;
  /** The print format. */
  templateId: string;
  /** The photo in the slot; '' when it is empty. */
  userPictureId: string;
  /** Where the edited print lies in the file storage; '' when the photo is printed as it is. */
  renderedRef: string;
  thumbnailRef: string;
  productId?: string;
}

export interface PictureOrderMetadata {
  /** The photo set: a SKU of the catalogue. */
  sku?: string;
  platform?: string;
  version?: string;
  name?: string;
  message?: string;
}

/** A set of prints, as the backend keeps it. Times are in milliseconds. */
export interface PictureOrder {
  orderId: string;
  status: PictureOrderStatus;
  /** The set belongs to this month. */
  createdAt: number;
  updatedAt: number;
  addressId?: string;
  metadata?: PictureOrderMetadata;
  /** By slot id. */
  pictures?: Record<string, PictureOrderPicture>;
  userAgent?: { source: string };
  /** When a set that was sent was last opened again, to be changed. */
  reopenedAt?: number;
}
