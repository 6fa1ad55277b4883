import { device, platformName } from '@/platform/device';
import type { PhotoBook, PhotoBookStamp } from '../photoBooks/types';

export function newStamp(now = Date.now()): PhotoBookStamp {
  const seconds = Math.floor(now / 1000);
  return {
    date: { seconds, nanoseconds: (now - seconds * 1000) * 1_000_000 },
    platform: platformName(),
    v: `${device.version}.${device.buildNumber}`,
  };
}

/** The databases write the names of a moment otherwise than the service. */
export function momentOf(stamp: unknown): string {
  const { date }: Partial<PhotoBookStamp> = Object(stamp);
  if (typeof date !== 'object') return String(date);
  return `${date.seconds ?? date._seconds}.${date.nanoseconds ?? date._nanoseconds}`;
}

const secondsOf = ({ updated }: PhotoBook): number => {
  const date = updated?.date;
  return typeof date === 'object' ? (date.seconds ?? date._seconds ?? -1) : -1;
};

/** The last changed first; books without a time follow. */
export const orderPhotoBooks = (photoBooks: Record<string, PhotoBook>): PhotoBook[] =>
  Object.values(photoBooks).sort((one, other) => secondsOf(other) - secondsOf(one));
