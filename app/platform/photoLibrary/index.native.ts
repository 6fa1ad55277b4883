import { Asset } from 'expo-media-library';
// The newer half of this library asks the system anew for each field of each photo: too slow for thousands.
import {
  addListener,
  getAlbumsAsync,
  getAssetsAsync,
  presentPermissionsPickerAsync,
} from 'expo-media-library/legacy';
import { platformName } from '../device';
import { androidPhotos } from './androidPhotos';
import { FIRST_PAGE, PAGE } from './pages';
import { toPhoto } from './toPhoto';
import type { PhotoLibrary } from './types';

const countPhotos = async (album?: string) =>
  (await getAssetsAsync({ first: 1, album, mediaType: 'photo' })).totalCount;

const listeners = new Set<() => void>();

export const photoLibrary: PhotoLibrary = {
  async albums() {
    const albums = await getAlbumsAsync({ includeSmartAlbums: true });
    // The system's own count includes videos.
    const counted = albums.map(async ({ id, title }) => ({ id, title, count: await countPhotos(id) }));
    return (await Promise.all(counted)).filter(({ count }) => count > 0);
  },
  count: () => countPhotos(),
  async photos(query, next) {
    const size = next ? PAGE : FIRST_PAGE;
    if (platformName() === 'android') return androidPhotos(query, size, next);
    const page = await getAssetsAsync({
      first: size,
      after: next,
      album: query.album,
      createdAfter: query.takenFrom,
      createdBefore: query.takenUntil,
      mediaType: 'photo',
      sortBy: 'creationTime',
    });
    return { photos: page.assets.map(toPhoto), next: page.hasNextPage ? page.endCursor : undefined };
  },
  fileOf: (id) => new Asset(`ph://${id}`).getUri(),
  addFiles: async () => ({ photos: [], failed: 0 }),
  async changeAccess() {
    await presentPermissionsPickerAsync(['photo']);
    // Android does not tell of photos that the app may see from now on.
    for (const listener of listeners) listener();
  },
  onChange: (listener) => {
    listeners.add(listener);
    const subscription = addListener(listener);
    return () => {
      listeners.delete(listener);
      subscription.remove();
    };
  },
};
