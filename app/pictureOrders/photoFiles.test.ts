import { store } from '@/core/store';
import { device } from '@/platform/device';
import { contents } from '@/platform/files/contents';
import { createLocalOrder, createLocalPictures } from './localOrders/slice';
import type { LocalOrder, LocalPicture } from './localOrders/types';
import { getImagePathForPicture, updateLocalPhotoPaths } from './photoFiles';

beforeAll(() => {
  device.os = 'ios';
  store.dispatch(
    createLocalOrder({ orderId: 'june', pictures: {}, localPictures: {} } as unknown as LocalOrder),
  );
});

async function takePhoto(asset: string, file: string): Promise<LocalPicture> {
  const imagePath = `/var/library/${asset}/${file}`;
  await contents.write(imagePath, new Blob([asset]));
  const identifier = `album/${asset}`;
  return { uri: `ph://${asset}`, identifier, imagePath, album: 'Camera', width: 1, height: 1 };
}

async function choose(photos: LocalPicture[]) {
  const chosen = await updateLocalPhotoPaths(photos, 'june');
  store.dispatch(createLocalPictures('june', Object.fromEntries(chosen.map((photo) => [photo.uri, photo]))));
  return chosen;
}

const textOf = async (photo: LocalPicture) =>
  (await contents.read(await getImagePathForPicture(photo, 'june')))?.text();

test('photos with the same file name keep copies of their own, in the order of choice', async () => {
  const photos = [
    await takePhoto('A', 'IMG_0001.jpg'),
    await takePhoto('B', 'FullSizeRender.jpg'),
    await takePhoto('C', 'IMG_0001.jpg'),
    { ...(await takePhoto('D', 'IMG_0002.jpg')), imagePath: undefined },
    { ...(await takePhoto('E', 'IMG_0003.jpg')), imagePath: '/var/library/gone.jpg' },
  ];
  const chosen = await choose(photos);
  expect(chosen.map(({ imageName }) => imageName)).toEqual([
    'IMG_0001.jpg',
    'album-B.jpg',
    'album-C-IMG_0001.jpg',
  ]);
  expect(await Promise.all(chosen.map(textOf))).toEqual(['A', 'B', 'C']);

  // Chosen again they are the same photos; a copy that nobody owns any more is not taken for a new photo's.
  expect((await choose(photos)).map(({ uri }) => uri)).toEqual(chosen.map(({ uri }) => uri));
  await choose([]);
  const [late] = await choose([await takePhoto('F', 'IMG_0001.jpg')]);
  expect(await textOf(late!)).toBe('F');
});

test('an Android copies only what is not in its library', async () => {
  device.os = 'android';
  const own = { ...(await takePhoto('G', 'IMG_0004.jpg')), imagePath: undefined };
  const chosen = await choose([own, await takePhoto('H', 'IMG_0005.jpg')]);
  await contents.write('/var/library/H/IMG_0005.jpg', new Blob(['gone']));
  expect(chosen[0]).toBe(own);
  expect(await textOf(chosen[1]!)).toBe('H');
});
