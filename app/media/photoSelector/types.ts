/** A photo as the photo selector hands it over. */
export interface SelectedPhoto {
  /** Where the photo lies. It may be stored: it stays the same for as long as the photo is there. */
  uri: string;
  /** Of a library photo a path-like id, of a cloud photo its file name. */
  identifier: string;
  /** iOS: the id of the library's asset. */
  localIdentifier?: string;
  /** The file that holds the photo's data: on iPhones, and of inbox and cloud photos. It may go soon. */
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

export const SelectionType = { heart: 'heart', count: 'count' } as const;
export const SelectionContext = { pictureOrder: 'picture-order', photoBook: 'photo-book' } as const;
export const LabelType = { character: 'character', number: 'number' } as const;

type ValueOf<Values> = Values[keyof Values];

/** A place of a photo-book page for one photo. */
export interface PhotoSlot {
  elementId: string;
  selectionId: number;
}

/** A photo that is chosen when the selector opens. Photo books know little more of theirs than its id. */
export type ChosenPhoto = Pick<SelectedPhoto, 'identifier' | 'album'> & Partial<SelectedPhoto>;

export interface MomentSelectorOptions {
  /** How many photos are wanted. */
  count: number;
  /** Each chosen photo takes one of them. */
  templates?: PhotoSlot[];
  localPictures: ChosenPhoto[];
  /** Whether no more than `count` can be chosen. */
  limitSelection: boolean;
  maxSelectionCount?: number;
  includeScreenshots?: boolean;
  selectionType: ValueOf<typeof SelectionType>;
  selectionContext?: ValueOf<typeof SelectionContext>;
  labelType?: ValueOf<typeof LabelType>;
  context: string;
  contextName?: string;
  /** Of the photos from `startDate` to `endDate`, "DD-MM-YYYY": they are shown first. */
  monthLabel: string;
  startDate?: string;
  endDate?: string;
  /** In seconds. */
  startOfMonthOfOrder?: number;
  inboxPhotos?: InboxPhoto[];
  googleAccessToken?: string;
  lastSelectedAlbum?: string;
  lastMonthSelected?: string;
  lastSelectedPhotoAssetID?: string;
}
