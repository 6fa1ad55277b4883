/*
 * Checks the library on a simulated Android phone: photos without a creation time must still stand
 * in order of time across pages, and the address of a photo must lead to its file. The helper
 * `read` follows the page marks to the end and collects the ids, which here are the numbers of the
 * days.
 */
import { phone } from '../../../scripts/jest/phone/phone';
import { takePhoto } from '../../../scripts/jest/phone/photoLibrary';
import { files } from '../files';
import { photoLibrary } from './index';
import type { PhotoQuery } from './types';

const DAY = 86_400_000;

async function read(query: PhotoQuery) {
  const ids: number[] = [];
  let next: string | undefined;
  do {
    const page = await photoLibrary.photos(query, next);
    ids.push(...page.photos.map(({ id }) => Number(id)));
    next = page.next;
  } while (next);
  return ids;
}

test('photos from messengers stand among the others by their time, on every page and in every month', async () => {
  // One of each day, the newest first. Of every third Android does not know when it was taken.
  const days = Array.from({ length: 2500 }, (_, index) => index);
  phone.photos = days.map((day) => {
    const modificationTime = (2500 - day) * DAY;
    // Days 0, 3, 6 and so on get 0, so that only the time of modification can place them.
    const creationTime = day % 3 ? modificationTime : 0;
    const file = `/photos/${day}.jpg`;
    return { id: String(day), uri: file, file, width: 3, height: 2, creationTime, modificationTime };
  });
  // A time before 1970 is below zero but known: this photo belongs after the oldest day, although
  // its time of modification is the newest.
  const scan = { ...phone.photos[0]!, id: '2500', creationTime: -20_000 * DAY };
  phone.photos.push(scan);
  expect(await read({})).toEqual([...days, 2500]);
  // Days 100 to 1400 lie at 2400 down to 1100 days; one millisecond more at each end keeps both
  // end days inside.
  const between = (first: number, last: number) => ({
    takenFrom: (2500 - last) * DAY - 1,
    takenUntil: (2500 - first) * DAY + 1,
  });
  expect(await read(between(100, 1400))).toEqual(days.slice(100, 1401));
  // At once, however many newer ones there are.
  expect((await photoLibrary.photos(between(2000, 2029))).photos).toHaveLength(30);
});

test('a photo is found under the address that the library gives, whatever its name is', async () => {
  phone.photos = [];
  await takePhoto('party #1 100%.jpg');
  const [photo] = (await photoLibrary.photos({})).photos;
  expect(await files.info(photo!.uri)).toBeDefined();
});
