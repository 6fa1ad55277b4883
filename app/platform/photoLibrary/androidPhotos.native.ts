import { type Asset, type AssetsOptions, getAssetsAsync } from 'expo-media-library/legacy';
import { PAGE } from './pages';
import { toPhoto } from './toPhoto';
import type { LibraryPhoto, PhotoPage, PhotoQuery } from './types';

/** Photos of one kind, newest first, from the place `start` on. */
interface Part {
  start: number;
  photos: LibraryPhoto[];
  hasMore: boolean;
}

async function readPart(start: number, options: AssetsOptions, isWanted: (asset: Asset) => boolean) {
  const page = await getAssetsAsync({ ...options, after: String(start), mediaType: 'photo' });
  const photos = page.assets.filter(isWanted).map(toPhoto);
  return { start, photos, hasMore: page.hasNextPage && photos.length === page.assets.length };
}

const readDated = (start: number, first: number, { album, takenFrom, takenUntil }: PhotoQuery) =>
  readPart(
    start,
    { first, album, createdAfter: takenFrom, createdBefore: takenUntil, sortBy: 'creationTime' },
    // Scans of old photos can be from before 1970.
    ({ creationTime }) => creationTime !== 0,
  );

async function readUndated(start: number, first: number, query: PhotoQuery): Promise<Part> {
  const { album, takenFrom = 0, takenUntil = Infinity } = query;
  const { photos, hasMore } = await readPart(
    start,
    // In ascending order they come first.
    { first, album, sortBy: [['creationTime', true], 'modificationTime'] },
    ({ creationTime, modificationTime }) => !creationTime && modificationTime >= takenFrom,
  );
  const wanted = photos.filter(({ takenAt }) => takenAt < takenUntil);
  const firstWanted = start + photos.length - wanted.length;
  if (hasMore && !wanted.length) return readUndated(firstWanted, PAGE, query);
  return { start: firstWanted, photos: wanted, hasMore };
}

/**
 * Android does not know when photos of messengers and downloads were taken. It puts them behind all others, and leaves
 * them out where a time is asked for. Here they stand by the time at which they were saved: both kinds are read, and
 * merged. `next` holds the place in each of them, which is "Infinity" after the last one.
 */
export async function androidPhotos(query: PhotoQuery, size: number, next = '0 0'): Promise<PhotoPage> {
  const [dated = 0, undated = 0] = next.split(' ').map(Number);
  const parts = await Promise.all([
    dated < Infinity ? readDated(dated, size, query) : undefined,
    undated < Infinity ? readUndated(undated, size, query) : undefined,
  ]);

  // What is older must wait: photos that are not read yet may come before it.
  const readTo = Math.max(...parts.map((part) => (part?.hasMore ? part.photos.at(-1)!.takenAt : -Infinity)));
  const isReady = ({ takenAt }: LibraryPhoto) => takenAt >= readTo;
  const places = parts.map((part) => {
    if (!part) return Infinity;
    const count = part.photos.filter(isReady).length;
    return part.hasMore || count < part.photos.length ? part.start + count : Infinity;
  });
  return {
    photos: parts.flatMap((part) => part?.photos.filter(isReady) ?? []).sort((a, b) => b.takenAt - a.takenAt),
    next: places.some((place) => place < Infinity) ? places.join(' ') : undefined,
  };
}
