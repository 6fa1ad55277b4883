import { type Asset, getAssetsAsync } from 'expo-media-library/legacy';
import { PAGE } from './pages';
import { toPhoto } from './toPhoto';
import type { LibraryPhoto, PhotoPage, PhotoQuery } from './types';

const isDated = ({ creationTime }: Asset) => creationTime > 0;

/**
 * Android does not know when photos of messengers and downloads were taken. It puts them behind all others, and leaves
 * them out where a time is asked for. Here they stand by the time at which they were saved: both kinds are read newest
 * first, and merged. `next` tells how many of each are done.
 */
export async function androidPhotos(
  { album, takenFrom = 0, takenUntil = Infinity }: PhotoQuery,
  size: number,
  next = '0 0',
): Promise<PhotoPage> {
  const [datedDone = 0, undatedDone = 0] = next.split(' ').map(Number);
  const query = { album, mediaType: 'photo' as const };

  async function readDated() {
    const { assets, hasNextPage } = await getAssetsAsync({
      ...query,
      first: size,
      after: String(datedDone),
      sortBy: 'creationTime',
      createdAfter: takenFrom || undefined,
      createdBefore: takenUntil === Infinity ? undefined : takenUntil,
    });
    const photos = assets.filter(isDated).map(toPhoto);
    return { photos, hasMore: hasNextPage && photos.length === assets.length };
  }

  async function readUndated(
    done = undatedDone,
    first = size,
  ): Promise<{ photos: LibraryPhoto[]; hasMore: boolean; skipped: number }> {
    const { assets, hasNextPage } = await getAssetsAsync({
      ...query,
      first,
      after: String(done),
      // In ascending order they come first.
      sortBy: [['creationTime', true], 'modificationTime'],
    });
    const photos = assets
      .filter((asset) => !isDated(asset))
      .map(toPhoto)
      .filter(({ takenAt }) => takenAt >= takenFrom);
    const hasMore = hasNextPage && photos.length === assets.length;
    const wanted = photos.filter(({ takenAt }) => takenAt < takenUntil);
    const skipped = done + photos.length - wanted.length;
    if (hasMore && !wanted.length) return readUndated(skipped, PAGE);
    return { photos: wanted, hasMore, skipped };
  }

  const [dated, undated] = await Promise.all([readDated(), readUndated()]);
  const all = [...dated.photos, ...undated.photos].sort((a, b) => b.takenAt - a.takenAt);
  const photos = all.slice(0, size);
  const ofUndated = new Set(undated.photos);
  const fromUndated = photos.filter((photo) => ofUndated.has(photo)).length;
  const hasMore = photos.length < all.length || dated.hasMore || undated.hasMore;
  return {
    photos,
    next: hasMore ? `${datedDone + photos.length - fromUndated} ${undated.skipped + fromUndated}` : undefined,
  };
}
