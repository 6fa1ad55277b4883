export interface LibraryAlbum {
  id: string;
  title: string;
  count: number;
  /** Files of the computer can be added to it. The app has a name for it. */
  takesFiles?: true;
}

export interface LibraryPhoto {
  id: string;
  /** It may be stored: it stays the same for as long as the photo is there. */
  uri: string;
  /** The address of a small picture of it. */
  thumbnail: string;
  /** In pixels, upright. */
  width: number;
  height: number;
  /** In milliseconds. */
  takenAt: number;
  isScreenshot?: boolean;
}

export interface PhotoQuery {
  /** Without it, the whole library. */
  album?: string;
  /** In milliseconds. */
  takenFrom?: number;
  takenUntil?: number;
}

export interface PhotoPage {
  photos: LibraryPhoto[];
  /** Where the next page begins; undefined after the last one. */
  next?: string;
}

export interface AddedFiles {
  photos: LibraryPhoto[];
  /** How many could not be kept: they are no pictures for this device, or there is no room. */
  failed: number;
}

/** The photos of the device. Reading them needs the member's leave (see `permissions`). */
export interface PhotoLibrary {
  albums(): Promise<LibraryAlbum[]>;
  /** Of all photos. */
  count(): Promise<number>;
  /** Newest first. The first page is short, so that it is there at once. */
  photos(query: PhotoQuery, next?: string): Promise<PhotoPage>;
  /** The file that holds the photo's data, fetched from the member's cloud if need be. Rejects when it cannot be had. */
  fileOf(id: string): Promise<string>;
  /** Asks for files and adds them to the album that takes them; none when the member cancels. */
  addFiles(): Promise<AddedFiles>;
  /** Who has given access to some photos only can change which. */
  changeAccess(): Promise<void>;
  /** Called when photos have come or gone. */
  onChange(listener: () => void): () => void;
}
