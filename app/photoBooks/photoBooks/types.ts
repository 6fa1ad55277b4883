import type { IStoryStatus } from '@/core/enumerations';

/** Where a photo lies in its place. Lengths are in the units of the layout. */
export interface ImagePosition {
  /** From the middle of the place to the middle of the photo. */
  x: number;
  y: number;
  /** Units for each pixel of the photo. */
  scale: number;
  /** In radians. */
  r: number;
  /** Of the photo, in pixels, when it was placed. */
  width?: number;
  height?: number;
}

/** A moment as the databases of the service know it; answers of the service write its names with "_". */
export interface CloudTime {
  seconds?: number;
  nanoseconds?: number;
  _seconds?: number;
  _nanoseconds?: number;
}

export interface PhotoBookStamp {
  /** A text only on pages. */
  date: CloudTime | string;
  platform: 'android' | 'ios';
  /** Version and build of the app. */
  v: string;
}

/** What fills a place of the layout. */
export interface PhotoBookElement {
  /** That of the place: "image-01". */
  id: string;
  type: 'image' | 'text';
  /** Missing means that it can be changed. */
  editable?: boolean;
  /**
   * A text; or a photo: on the device its identifier, at the service its path in the storage. Empty for nothing,
   * "preparing" while the service makes the book.
   */
  content: string;
  pos?: ImagePosition;
  /** Path in the storage of what the member has cut out of the photo; empty for the whole photo. */
  croppedContent?: string;
}

/** Two printed pages side by side, or the cover. */
export interface PhotoBookPage {
  /** Empty for the cover. */
  id: string;
  /** Of its layout. */
  tId: string;
  e: PhotoBookElement[];
  created?: PhotoBookStamp;
  updated?: PhotoBookStamp;
}

export interface PhotoBook {
  id: string;
  /** On the spine, in capitals. */
  title: string;
  userId: string;
  /** The ids of the spreads, as they are printed. */
  order: string[];
  created?: PhotoBookStamp;
  updated?: PhotoBookStamp;
  metadata?: { style?: string; pictureOrderId?: string } & Record<string, unknown>;
  /** Ready, if it says nothing. */
  status?: IStoryStatus;
  pdfCover?: PhotoBookPage;
}

/** A photo of a book, under its identifier: the name of its file, without extension. */
export interface PhotoBookPhoto {
  identifier: string;
  /** Of the book: its photos lie in a folder of their own. */
  photoBookId: string;
  extension: string;
  /** In pixels; 0 while it is not known. */
  width: number;
  height: number;
  /** In the library of the device, for the photo selector. */
  localIdentifier?: string;
  album?: string;
  /** Where the whole photo came from, on this device. */
  originalReference?: string;
  /** Its path in the storage of the service, once it is there. */
  remoteReference?: string;
  /** The files of what was cut out of it on this device, by their names, until the storage has them. */
  unsentCrops?: string[];
  /** It could not be sent, and the member has ordered the book without it. */
  isGivenUp?: boolean;
}

/** A place as the service last confirmed it; unknown since a request that nobody has answered. */
export type RemoteElement = PhotoBookElement & { isUnknown?: true };

/** A spread or cover as the service last confirmed it, with the paths of its photos. */
export interface RemotePage {
  photoBookId: string;
  /** Missing while nobody knows which layout it has. */
  tId?: string;
  /** When it got its layout. */
  updated?: PhotoBookStamp;
  e: RemoteElement[];
  /** As it is with what was sent last, while nobody knows whether that has come. */
  sent?: RemotePage;
  /** It is on its way for the first time, and may not be there. */
  isNew?: true;
}

/** What members change of a book as a whole. */
export type BookField = 'title' | 'order' | 'metadata';

/** A book as the service last confirmed it. Fields that are missing are unknown. */
export interface RemotePhotoBook
  extends Partial<Pick<PhotoBook, BookField | 'updated'>>,
    Pick<RemotePage, 'isNew'> {
  id: string;
  pdfCover?: RemotePage;
}

/** Why something of a book could not be sent. */
export interface SyncFailure {
  /** What the service answered; missing when that is not the reason. */
  status?: number;
  message: string;
  /** There was no answer, or the service turns everything away for now: the same may get through later. */
  isPassing?: boolean;
}

/** How far the check before an order is. */
export interface VerificationStatus {
  state: 'comparing' | 'consolidating';
  taskTotal: number;
  tasksLeft: number;
}

/** Each field may be missing, and the whole record too: developers reset them. */
export interface PhotoBookImageSettings {
  width?: number;
  height?: number;
  maxPhotosToSelect?: number;
  useOptimizedThumbnails?: boolean;
  useOptimizedUploading?: boolean;
  useThumbnails?: boolean;
  debugThumbnails?: boolean;
}

/** Whether the service has what the member sees. */
export const ResourceState = {
  Synced: 'synced',
  Syncing: 'syncing',
  Error: 'error',
  Undefined: 'undefined',
} as const;
export type ResourceState = (typeof ResourceState)[keyof typeof ResourceState];

/** Where an element lies: an empty `pageId` is the cover. */
export interface ElementPlace {
  photoBookId: string;
  pageId: string;
  elementId: string;
}
