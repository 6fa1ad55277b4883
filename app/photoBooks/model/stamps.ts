import { device, platformName } from '@/platform/device';
import type { CloudTime, PhotoBook, PhotoBookStamp } from '../photoBooks/types';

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

/** Undefined for a stamp without a time. */
export function secondsOf(stamp: unknown): number | undefined {
  const { date }: Partial<PhotoBookStamp> = Object(stamp);
  const { seconds, _seconds = seconds } = Object(date) as CloudTime;
  return _seconds;
}

const changedAt = ({ updated }: PhotoBook): number => secondsOf(updated) ?? -1;

/** The last changed first; books without a time follow. */
export const orderPhotoBooks = (photoBooks: Record<string, PhotoBook>): PhotoBook[] =>
  Object.values(photoBooks).sort((one, other) => changedAt(other) - changedAt(one));
