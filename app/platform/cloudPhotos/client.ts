import { cloudRequest } from '../cloud/request';
import type { LibraryPhoto } from '../photoLibrary/types';
import type { CloudPhotos } from './types';

const PAGE = '100';

/** As the service tells of it. What is added to `baseUrl` says how large the picture shall be. */
export interface MediaItem {
  id: string;
  filename: string;
  baseUrl: string;
  mediaMetadata: { width: string; height: string; creationTime: string };
}

export interface MediaPage {
  mediaItems?: MediaItem[];
  nextPageToken?: string;
}

const toPhoto = ({ id, filename, baseUrl, mediaMetadata }: MediaItem): LibraryPhoto => ({
  // File names come back after a while.
  id: `${id}-${filename}`,
  uri: `${baseUrl}=d`,
  thumbnail: `${baseUrl}=w400-h400`,
  width: Number(mediaMetadata.width),
  height: Number(mediaMetadata.height),
  takenAt: Date.parse(mediaMetadata.creationTime),
});

export const cloudPhotos: CloudPhotos = {
  async photos(token, next = '') {
    const query = new URLSearchParams({ pageSize: PAGE, pageToken: next });
    const page = await cloudRequest<MediaPage>('GET', `photo-library/mediaItems?${query}`, { token });
    return { photos: (page.mediaItems ?? []).map(toPhoto), next: page.nextPageToken };
  },
};
