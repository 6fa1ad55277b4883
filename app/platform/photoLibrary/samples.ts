import type { LibraryPhoto } from './types';

/** A photo of the sample library that the local backend serves to browsers. Its id begins with "samples/". */
export interface SamplePhoto extends LibraryPhoto {
  album: string;
}
