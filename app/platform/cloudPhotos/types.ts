import type { PhotoPage } from '../photoLibrary/types';

/** The photos that the member keeps with the service of the Google sign-in. */
export interface CloudPhotos {
  /** Newest first. The addresses are good for an hour; the token is that of the sign-in. */
  photos(accessToken: string, next?: string): Promise<PhotoPage>;
}
