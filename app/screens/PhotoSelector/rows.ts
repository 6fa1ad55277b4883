import { formatDate } from '@/core/dates/dateTexts';
import { inTitleCase } from '@/core/texts/inTitleCase';
import type { LibraryPhoto } from '@/platform/photoLibrary/types';

export type Heading = 'days' | 'month';

type Content = { title: string } | { photos: LibraryPhoto[] };

export type Row = Content & { key: string; top: number; height: number };

export const TITLE_HEIGHT = 44;

/** Each day, or month, as a number of its own. */
function periodOf(time: number, heading: Heading): number {
  const date = new Date(time);
  const month = date.getFullYear() * 12 + date.getMonth();
  return heading === 'month' ? month : month * 31 + date.getDate();
}

/** Where the group ends that begins at `start`. Days are put together until they fill a row. */
function endOfGroup(photos: LibraryPhoto[], start: number, columns: number, heading: Heading): number {
  let end = start;
  do {
    const period = periodOf(photos[end]!.takenAt, heading);
    while (end < photos.length && periodOf(photos[end]!.takenAt, heading) === period) end += 1;
  } while (heading === 'days' && end < photos.length && end - start < columns);
  return end;
}

const day = (time: number) => formatDate(time, 'DD MMMM').replace(/^0/, '');

function titleOf(newest: number, oldest: number, heading: Heading): string {
  if (heading === 'month') return inTitleCase(formatDate(newest, 'MMMM YYYY'));
  if (periodOf(newest, heading) === periodOf(oldest, heading)) return day(newest);
  const isOneMonth = periodOf(newest, 'month') === periodOf(oldest, 'month');
  // The day as it stands beside its month, which every language writes behind it: "30. – 31. Dezember".
  const first = isOneMonth ? day(oldest).split(' ')[0] : day(oldest);
  return `${first} – ${day(newest)}`;
}

/** Where everything stands is known ahead: the list need not measure, and can jump anywhere. */
export function layOut(photos: LibraryPhoto[], columns: number, side: number, heading?: Heading): Row[] {
  const rows: Row[] = [];
  let top = 0;
  const add = (content: Content, key: string, height: number) => {
    rows.push({ ...content, key, top, height });
    top += height;
  };
  for (let start = 0, end = 0; start < photos.length; start = end) {
    end = heading ? endOfGroup(photos, start, columns, heading) : photos.length;
    const [newest, oldest] = [photos[start]!, photos[end - 1]!];
    if (heading)
      add({ title: titleOf(newest.takenAt, oldest.takenAt, heading) }, `above ${newest.id}`, TITLE_HEIGHT);
    for (let index = start; index < end; index += columns) {
      const inRow = photos.slice(index, Math.min(index + columns, end));
      add({ photos: inRow }, inRow[0]!.id, side);
    }
  }
  return rows;
}
