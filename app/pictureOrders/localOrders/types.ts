import type { SelectedPhoto } from '@/media/photoSelector/types';
import type { PictureOrderMetadata, PictureOrderStatus } from '../pictureorders/types';

/** A photo that was chosen for an order. */
export interface LocalPicture extends SelectedPhoto {
  /** The name of its copy in the order's folder, where it has one. */
  imageName?: string;
  /** When it was added to the order, in seconds. */
  newDate?: number;
}

/** The edited version of a slot's photo. */
export interface RenderedPicture extends LocalPicture {
  isGrayscale?: boolean;
  /** The colour version that was greyed, and its file name in the order's folder. */
  uriBeforeGrayscale?: string;
  imageBeforeGrayscale?: string;
  uriGrayscale?: string;
}

/** One print of an order on this device. It counts as filled when it has a `userPicture` or a `userPictureId`. */
export interface LocalPictureOrderPicture {
  templateId: string;
  pictureOrderPictureId?: string;
  userPicture?: LocalPicture;
  renderedPicture?: RenderedPicture;
  /** Stands in for the photo that the member has not chosen for this slot. */
  placeholderImage?: LocalPicture;
  /** What the server has; '' or absent before the upload. */
  userPictureId?: string;
  renderedRef?: string;
  thumbnailRef?: string;
  /**
   * What the member has taken out or replaced since the server last had what they see: it may be there, or arrive.
   * Earlier releases have stored only the last one.
   */
  removedPictureId?: string | string[];
}

/** The device's copy of a picture order, with the member's work on it. Times are in milliseconds. */
export interface LocalOrder {
  orderId: string;
  /** It exists on this device only. */
  isLocal: boolean;
  /** Its work has moved on to the order that `orderId` names. */
  archived?: boolean;
  status: PictureOrderStatus;
  createdAt: number;
  updatedAt: number;
  addressId: string;
  metadata?: PictureOrderMetadata;
  /** By slot id. */
  pictures: Record<string, LocalPictureOrderPicture>;
  /** By address, in the order of choice. */
  localPictures: Record<string, LocalPicture>;
}
