/** A photo as the photo selector hands it over. */
export interface SelectedPhoto {
  /** Where the photo lies. It may be stored: it stays the same for as long as the photo is there. */
  uri: string;
  /** Of a library photo a path-like id, of a cloud photo its file name. */
  identifier: string;
  /** iOS: the id of the library's asset. */
  localIdentifier?: string;
  /** iOS: the file that holds the photo's data. */
  imagePath?: string;
  /** "inbox", "google", or the name of the library album. */
  album: string;
  /** The download address of an inbox or cloud photo. */
  url?: string;
  /** In pixels, upright. */
  width: number;
  height: number;
  /** Sorts by time; on Android "YYYY:MM:DD HH:mm:ss". */
  creationDate?: string | number;
  /** The slot of a photo-book page that the photo fills. */
  imageId?: string;
}

/** A photo of the inbox, as it is offered for selection. */
export interface InboxPhoto {
  name: string;
  uri: string;
  url: string;
  thumbName: string;
  thumbUrl: string;
  origin: 'inbox';
}

/** What the member chose, in the order of choice. */
export interface MomentSelection {
  metadata: { album: string; lastMonthSelected?: string; lastSelectedPhotoAssetID?: string };
  photos: SelectedPhoto[];
}
