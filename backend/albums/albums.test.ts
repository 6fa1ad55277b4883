import sharp from 'sharp';
import type { SamplePhoto } from '../../app/platform/photoLibrary/samples';
import { startBackend, type TestBackend } from '../testing';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

const read = async (address: string) => sharp(Buffer.from(await (await fetch(address)).arrayBuffer()));

test('each sample photo has its small picture, and one stored on its side says which way is up', async () => {
  const photos: SamplePhoto[] = await (await fetch(`${backend.url}/cloud/samples`)).json();
  const answers = await Promise.all(photos.map(({ thumbnail }) => fetch(thumbnail)));
  expect(answers.filter(({ ok }) => !ok)).toEqual([]);

  const turned = photos.find(({ id }) => id.startsWith('samples/gables/'))!;
  const photo = await read(`${backend.url}/cloud/${turned.id}`);
  const { width, height, orientation } = await photo.metadata();
  expect({ width: height, height: width, orientation }).toEqual({
    width: turned.width,
    height: turned.height,
    orientation: 6,
  });
  const [colours, small] = [await photo.stats(), await (await read(turned.thumbnail)).stats()];
  for (const [index, { mean }] of colours.channels.entries()) {
    expect(Math.abs(mean - small.channels[index]!.mean)).toBeLessThan(5);
  }
});
