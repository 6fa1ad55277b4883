/*
 * Runs against a started backend over HTTP: it lists the sample photos, fetches their small
 * pictures, and looks closely at one photo that is stored on its side.
 */
import sharp from 'sharp';
import type { SamplePhoto } from '../../app/platform/photoLibrary/samples';
import { startBackend, type TestBackend } from '../testing';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

test('each sample photo has its small picture, and one stored on its side says which way is up', async () => {
  const photos: SamplePhoto[] = await (await fetch(`${backend.url}/cloud/samples`)).json();
  const answers = await Promise.all(photos.map(({ thumbnail }) => fetch(thumbnail)));
  expect(answers.filter(({ ok }) => !ok)).toEqual([]);

  const turned = photos.find(({ id }) => id.startsWith('samples/gables/'))!;
  const file = await fetch(`${backend.url}/cloud/${turned.id}`);
  const bytes = Buffer.from(await file.arrayBuffer());
  const { width, height, orientation } = await sharp(bytes).metadata();
  // The metadata gives the pixels as stored, so the sides are swapped: the list says 3000 by 4000,
  // the file has 4000 by 3000.
  expect({ width: height, height: width, orientation }).toEqual({
    width: turned.width,
    height: turned.height,
    orientation: 6,
  });
  const colours = async (picture: Buffer) => (await sharp(picture).stats()).channels.map(({ mean }) => mean);
  const small = await colours(Buffer.from(await (await fetch(turned.thumbnail)).arrayBuffer()));
  for (const [channel, mean] of (await colours(bytes)).entries()) {
    // Means per channel don't depend on size or rotation, so the large file can be compared with
    // its small picture.
    expect(Math.abs(mean - (small[channel] ?? 0))).toBeLessThan(5);
  }
});
