import type { Asset } from 'expo-media-library/legacy';
import { withoutScheme } from '../files/folders';
import { realAddress } from '../files/realAddress';
import type { LibraryPhoto } from './types';

export function toPhoto({ id, uri, width, height, ...asset }: Asset): LibraryPhoto {
  // Android puts "file://" before the bare path, and would look for "party #1.jpg" at "party ".
  const address = realAddress(withoutScheme(uri));
  return {
    id,
    uri: address,
    // The system makes the small picture from the same address.
    thumbnail: address,
    width,
    height,
    // Android does not know when a downloaded picture was taken.
    takenAt: asset.creationTime || asset.modificationTime,
    isScreenshot: asset.mediaSubtypes?.includes('screenshot') ?? /screenshot/i.test(uri),
  };
}
