// The newer half of this library asks the system anew for each field of each photo: too slow for thousands.
import {
  type Asset,
  addListener,
  getAlbumsAsync,
  getAssetInfoAsync,
  getAssetsAsync,
  presentPermissionsPickerAsync,
} from 'expo-media-library/legacy';
import type { LibraryPhoto, PhotoLibrary } from './types';

const FIRST_PAGE = 60;
const PAGE = 1000;

const toPhoto = ({ id, uri, width, height, ...asset }: Asset): LibraryPhoto => ({
  id,
  uri,
  // The system makes the small picture from the same address.
  thumbnail: uri,
  width,
  height,
  // Android does not know when a downloaded picture was taken.
  takenAt: asset.creationTime || asset.modificationTime,
  isScreenshot: asset.mediaSubtypes?.includes('screenshot') ?? /screenshot/i.test(uri),
});

export const photoLibrary: PhotoLibrary = {
  async albums() {
    const albums = await getAlbumsAsync({ includeSmartAlbums: true });
    return albums
      .filter(({ assetCount }) => assetCount > 0)
      .map(({ id, title, assetCount }) => ({ id, title, count: assetCount }));
  },
  count: async () => (await getAssetsAsync({ first: 1, mediaType: 'photo' })).totalCount,
  async photos({ album, takenFrom, takenUntil }, next) {
    const page = await getAssetsAsync({
      first: next ? PAGE : FIRST_PAGE,
      after: next,
      album,
      createdAfter: takenFrom,
      createdBefore: takenUntil,
      mediaType: 'photo',
      sortBy: 'creationTime',
    });
    return { photos: page.assets.map(toPhoto), next: page.hasNextPage ? page.endCursor : undefined };
  },
  fileOf: async (id) => (await getAssetInfoAsync(id)).localUri,
  addFiles: async () => ({ photos: [], failed: 0 }),
  changeAccess: () => presentPermissionsPickerAsync(['photo']),
  onChange: (listener) => {
    const subscription = addListener(listener);
    return () => subscription.remove();
  },
};
