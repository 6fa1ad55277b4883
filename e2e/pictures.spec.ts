import { expect, test } from '@playwright/test';
import sharp from 'sharp';
import type { PictureChanges } from '@/platform/pictures/types';
import type { TestBackend } from '../backend/testing';
import { startKitBackend } from './kit/backend';

let backend: TestBackend;

test.beforeAll(async () => {
  backend = await startKitBackend();
});
test.afterAll(() => backend.stop());

const colours = { red: [255, 0, 0], blue: [0, 0, 255], white: [255, 255, 255], black: [0, 0, 0] };

/** Upright it is 400 by 600: red above, blue below, and white in the top left corner. */
async function photoOnItsSide(): Promise<string> {
  const field = (width: number, height: number, background: string) =>
    sharp({ create: { width, height, channels: 3, background } })
      .png()
      .toBuffer();
  const upright = await sharp(await field(400, 600, 'red'))
    .composite([
      { input: await field(400, 300, 'blue'), left: 0, top: 300 },
      { input: await field(100, 100, 'white'), left: 0, top: 0 },
    ])
    .png()
    .toBuffer();
  // The camera was held so that viewers must turn the picture by 90 degrees.
  const stored = await sharp(upright)
    .rotate(270)
    .withMetadata({ orientation: 6 })
    .jpeg({ quality: 100 })
    .toBuffer();
  return stored.toString('base64');
}

const nameAt = ([red = 0, green = 0, blue = 0]: number[]) =>
  Object.entries(colours).find(([, rgb]) =>
    [red, green, blue].every((value, index) => Math.abs(value - (rgb[index] ?? 0)) < 12),
  )?.[0] ?? [red, green, blue];

const cases: [string, PictureChanges, size: [number, number], corners: unknown[]][] = [
  ['as it is', {}, [400, 600], ['white', 'red', 'blue', 'blue']],
  [
    'cropped',
    { crop: { x: 50, y: 50, width: 300, height: 200 } },
    [300, 200],
    ['white', 'red', 'red', 'red'],
  ],
  ['turned', { turn: 90 }, [600, 400], ['blue', 'white', 'blue', 'red']],
  ['flipped', { flip: 'horizontal' }, [400, 600], ['red', 'white', 'blue', 'blue']],
  [
    'turned, flipped and made small',
    { turn: 90, flip: 'vertical', resize: { width: 150, height: 100 } },
    [150, 100],
    ['blue', 'red', 'blue', 'white'],
  ],
];

test('photos are changed upright and to the pixel, and grey ones keep their brightness', async ({ page }) => {
  await page.goto(backend.url);
  await page.evaluate(
    async (photo) => {
      const bytes = Uint8Array.from(atob(photo), (letter) => letter.charCodeAt(0));
      await window.media.contents.write('/photo', new Blob([bytes]));
    },
    await photoOnItsSide(),
  );
  expect(await page.evaluate(() => window.media.pictures.size('/photo'))).toEqual({
    width: 400,
    height: 600,
  });

  const change = async (changes: PictureChanges) => {
    const bytes = await page.evaluate(async (given) => {
      await window.media.pictures.change('/photo', given, '/changed', { type: 'png' });
      const changed = await window.media.contents.read('/changed');
      return [...new Uint8Array((await changed?.arrayBuffer()) ?? [])];
    }, changes);
    const { data, info } = await sharp(Buffer.from(bytes))
      .removeAlpha()
      .raw()
      .toBuffer({ resolveWithObject: true });
    const at = (x: number, y: number) => [
      ...data.subarray((y * info.width + x) * 3, (y * info.width + x) * 3 + 3),
    ];
    const [right, bottom] = [info.width - 4, info.height - 4];
    return {
      size: [info.width, info.height],
      corners: [at(3, 3), at(right, 3), at(3, bottom), at(right, bottom)],
    };
  };

  for (const [name, changes, size, corners] of cases) {
    const changed = await change(changes);
    expect([name, changed.size, changed.corners.map(nameAt)]).toEqual([name, size, corners]);
  }

  const { corners } = await change({ grey: true });
  for (const [red, green, blue] of corners) expect([green, blue]).toEqual([red, red]);
  expect(corners[1]![0]).toBeGreaterThan(corners[2]![0]! + 20);
});

test('a picture that cannot be changed without a connection can be changed later', async ({
  page,
  context,
}) => {
  await page.goto(backend.url);
  const change = () =>
    page.evaluate(async (photo) => {
      const { contents, pictures } = window.media;
      await contents.write('/photo', await (await fetch(`data:image/jpeg;base64,${photo}`)).blob());
      await pictures.change('/photo', {}, '/changed', { type: 'png' });
    }, photo);
  const photo = await photoOnItsSide();
  await context.setOffline(true);
  await expect(change()).rejects.toThrow('cannot be loaded');
  await context.setOffline(false);
  await change();
});

test('copies of a photo fit the screen or the size that is asked for, and stay until they are replaced', async ({
  page,
}) => {
  await page.goto(backend.url);
  const photo = await sharp({ create: { width: 1200, height: 1800, channels: 3, background: 'red' } })
    .jpeg()
    .toBuffer();
  await page.evaluate(
    async (bytes) => {
      await window.media.contents.write('/photo.JPG', new Blob([new Uint8Array(bytes)]));
    },
    [...photo],
  );

  const copies = await page.evaluate(async () => {
    const { describeForBook, files, photoCopies, pictures } = window.media;
    const thumbnail = (width: number, height: number, overwrite = false) =>
      photoCopies.saveThumbnailOfPhoto(
        'PhotoBook/1',
        'thumb_1',
        '/photo.JPG',
        height,
        width,
        undefined,
        overwrite,
      );
    const [isThere, scale, path] = await thumbnail(1200, 1800);
    const size = await pictures.size(path);
    await files.copy('/photo.JPG', path);
    await thumbnail(1200, 1800);
    const kept = await pictures.size(path);
    await thumbnail(1200, 1800, true);
    return {
      made: [isThere, scale, path],
      size,
      kept,
      replaced: await pictures.size(path),
      none: await thumbnail(0, 1800),
      resized: await photoCopies.resizeImage('/photo.JPG', 'small', 500, 500),
      forBook: await describeForBook(
        { uri: '/photo.JPG', identifier: '/0/A', album: '', width: 1200, height: 1800 },
        { width: 600, height: 600 },
      ),
    };
  });
  // Half as wide again as the window of 390 points.
  const onScreen = { width: 585, height: 878 };
  expect(copies).toMatchObject({
    made: [true, 585 / 1200, '/var/documents/PhotoBook/1/thumb_1.jpg'],
    size: onScreen,
    kept: { width: 1200, height: 1800 },
    replaced: onScreen,
    resized: { newPath: '/var/documents/uploads/small.jpg', newWidth: 333, newHeight: 500 },
    forBook: {
      uri: '/var/documents/uploads/0-A.jpg',
      width: 400,
      height: 600,
      originalUri: '/photo.JPG',
      originalFileSize: photo.length,
    },
  });
  expect(copies.none[0]).toBe(false);
});
