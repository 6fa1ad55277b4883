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
  const localIdentifier = `${asset}/L0/001`;
  return {
    uri: `ph://${asset}`,
    identifier: asset,
    localIdentifier,
    imagePath,
    album: 'Camera',
    width: 1,
    height: 1,
  };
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
  expect(chosen.map(({ imageName }) => imageName)).toEqual(['IMG_0001.jpg', 'B.jpg', 'C-IMG_0001.jpg']);
  expect(await Promise.all(chosen.map(textOf))).toEqual(['A', 'B', 'C']);

  // Chosen again they are the same photos; a copy that nobody owns any more is not taken for a new photo's.
  expect((await choose(photos)).map(({ uri }) => uri)).toEqual(chosen.map(({ uri }) => uri));
  await choose([]);
  const [late] = await choose([await takePhoto('F', 'IMG_0001.jpg')]);
  expect(await textOf(late!)).toBe('F');
});

test('cloud photos whose names begin alike keep copies of their own', async () => {
  const photos = ['2021.05.01 beach.jpg', '2021.06.02 lake.jpg'].map((identifier) => {
    const url = `data:,${identifier}`;
    return { uri: url, url, identifier, imagePath: identifier, album: 'google', width: 1, height: 1 };
  });
  expect(await Promise.all((await choose(photos)).map(textOf))).toEqual([
    '2021.05.01 beach.jpg',
    '2021.06.02 lake.jpg',
  ]);
});
