/** A photo that somebody shared to the member's inbox, or one of an auto-book. */
export interface SharedPhoto {
  name: string;
  url: string;
  /** The photo's own name and address when it has no thumbnail. */
  thumbName: string;
  thumbUrl: string;
  /** Digits that grow with each change of the file. */
  created: string;
  source: 'user' | 'autobook';
  /** The auto-book's folder; '' for a shared photo. */
  folder: string;
}
