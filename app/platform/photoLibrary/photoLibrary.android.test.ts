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
  const count = 2500;
  // One of each day, the newest first; of every third Android does not know when it was taken.
  phone.photos = Array.from({ length: count }, (_, index) => {
    const time = (count - index) * DAY;
    const isDated = index % 3 > 0;
    const file = `/photos/${index}.jpg`;
    const size = { width: 3, height: 2 };
    return {
      id: String(index),
      uri: `file://${file}`,
      file,
      ...size,
      creationTime: isDated ? time : 0,
      modificationTime: time,
    };
  });
  const all = Array.from({ length: count }, (_, index) => index);
  expect(await read({})).toEqual(all);
  const month = { takenFrom: 470 * DAY - 1, takenUntil: 500 * DAY };
  expect(await read(month)).toEqual(all.slice(2001, 2031));
  // The first page has some of them, however many newer ones there are.
  expect((await photoLibrary.photos(month)).photos).toHaveLength(30);
});

test('a photo is found under the address that the library gives, whatever its name is', async () => {
  phone.photos = [];
  await takePhoto('party #1 100%.jpg');
  const [photo] = (await photoLibrary.photos({})).photos;
  expect(await files.info(photo!.uri)).toBeDefined();
});
