import { expect, type Page, test } from '@playwright/test';
import sharp from 'sharp';
import type { TestBackend } from '../backend/testing';
import { signIn } from './device';
import { startKitBackend } from './kit/backend';
import { photoSize, placedPhotos } from './kit/placedPhotos';

let backend: TestBackend;

test.beforeAll(async () => {
  backend = await startKitBackend();
});
test.afterAll(() => backend.stop());
test.use({ deviceScaleFactor: 3 });

const spread = (page: Page) => page.getByRole('region', { name: 'Photos in their places' });

/** The places on the page, in the units of the layout. */
const places = [
  { width: 355, height: 474 },
  { width: 355, height: 474 },
  { width: 474, height: 355 },
  { width: 474, height: 355 },
];

/** Which point of the photo is to be seen so far from the middle of its place; undefined beside the photo. */
function pointOfPhoto(
  [across, down]: [number, number],
  { x, y, scale, r }: Record<'x' | 'y' | 'scale' | 'r', number>,
) {
  const [right, below] = [across - x, down - y];
  const point = [
    (right * Math.cos(r) + below * Math.sin(r)) / scale / photoSize.width + 0.5,
    (below * Math.cos(r) - right * Math.sin(r)) / scale / photoSize.height + 0.5,
  ];
  return point.every((part) => part >= 0 && part <= 1) ? point : undefined;
}

test('each pixel of a spread is the one that its photo has there', async ({ page }) => {
  await page.goto(backend.url);
  await spread(page).scrollIntoViewIfNeeded();
  await expect(spread(page).locator('img')).toHaveCount(4);
  for (const [index, { pos, isFitted }] of placedPhotos.entries()) {
    const place = places[index]!;
    const ratios = [place.width / photoSize.width, place.height / photoSize.height];
    const scale = isFitted ? Math.min(...ratios) : Math.max(...ratios);
    const picture = await spread(page).getByRole('button').nth(index).screenshot();
    const { data, info } = await sharp(picture).removeAlpha().raw().toBuffer({ resolveWithObject: true });
    for (const across of [0.06, 0.3, 0.5, 0.8, 0.94]) {
      for (const down of [0.06, 0.3, 0.5, 0.8, 0.94]) {
        const at = Math.floor(down * info.height) * info.width + Math.floor(across * info.width);
        const [red = 0, green = 0, blue = 0] = data.subarray(3 * at, 3 * at + 3);
        const from: [number, number] = [(across - 0.5) * place.width, (down - 0.5) * place.height];
        const point = pointOfPhoto(from, pos ?? { x: 0, y: 0, r: 0, scale });
        const where = `place ${index + 1} at ${across}, ${down}`;
        if (!point) expect([red, green, blue], where).toEqual([255, 255, 255]);
        else expect(Math.hypot(red / 255 - point[0]!, green / 255 - point[1]!), where).toBeLessThan(0.02);
      }
    }
  }
});

test('a photo that another device has put into a book is fetched: small for the pages, whole for a crop', async ({
  page,
}) => {
  const member = { email: 'anna@fotella.test', password: 'secret1' };
  await backend.addMember(member);
  await page.goto(`${backend.url}/favicon.ico`);
  await signIn(page, backend, member);
  await page.goto(backend.url);

  const photo = await page.evaluate(async () => {
    const { bookPhotos, cloudFiles, files, takePhotos } = window.media;
    await takePhotos(1, 100_000);
    // What is copied is redrawn as a JPEG, and named so.
    await files.move('/var/documents/0.jpg', '/var/documents/0.heic');
    const chosen = { uri: '/var/documents/0.heic', identifier: 'asset', album: 'Camera' };
    const [copy] = await bookPhotos.addImages('book', [
      chosen,
      { ...chosen, uri: '/var/documents/gone.jpg' },
    ]);
    const name = `${copy!.identifier}.${copy!.extension}`;
    const remoteReference = bookPhotos.getPhotoBooksPicturesRef('book', name);
    const file = `/var/documents/PhotoBook/book/${name}`;
    await cloudFiles.ref(remoteReference).put(file, { contentType: 'image/jpeg' });
    await files.remove('/var/documents/PhotoBook');
    return { ...copy!, remoteReference };
  });
  expect(photo).toMatchObject({
    photoBookId: 'book',
    extension: 'jpg',
    width: 240,
    height: 240,
    localIdentifier: 'asset',
  });
  const small = `thumb_${photo.identifier}.jpg`;
  await expect
    .poll(async () => Object.keys(await backend.read<object>('tables/files')))
    .toContain(photo.remoteReference.replace(photo.identifier, `thumb_${photo.identifier}`));

  const namesAfter = (fetch: 'small' | 'whole') =>
    page.evaluate(
      async ([one, size]) => {
        const { bookPhotos, files } = window.media;
        await (size === 'small' ? bookPhotos.pictureOf(one).fetch() : bookPhotos.fetchWholePhoto(one));
        return files.list('/var/documents/PhotoBook/book');
      },
      [photo, fetch] as const,
    );
  expect(await namesAfter('small')).toEqual([small]);
  expect((await namesAfter('whole')).sort()).toEqual([`${photo.identifier}.jpg`, small].sort());
});
