/** A file on its way into the file storage. */
export interface UploadItem {
  storagePath?: string;
  /** What the file belongs to: a user picture, a slot of an order, an element of a story page. */
  pictureOrderPictureId: string;
  userPicture?: { uri: string };
}

export interface UploadTask {
  inProgress: boolean;
  totalItems: number;
  /** Since the last start of the task. */
  uploadedItems: number;
  /** Over every start of the task. */
  totalOrderUploadedItems: number;
  /** It has ended, well or not. */
  completed: boolean;
  /** All slots of a picture order have gone up. */
  orderBatchUploadCompleted: boolean;
  items: UploadItem[];
  errorMessage?: string;
  error?: { message: string; item?: string };
  /** Absent for everything but the photos of a story page. */
  type?: 'story';
  /** Of the item that is going up, in percent. */
  currentItemProgress?: number;
}

/** How far the photos of a photo book's pages are, in percent: by page, then by photo. */
export type PageProgress = Record<string, Record<string, number>>;
