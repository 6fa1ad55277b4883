import { createHash } from 'node:crypto';
import { files } from '.';
import { contents, smallCopyOf } from './contents';
import { DownloadError } from './DownloadError';
import { folders } from './folders';

const order = `${folders.documents}/PictureOrders/1`;

test('files are copied, moved, listed and removed by their address in either form', async () => {
  const bytes = new Uint8Array(1_200_000).map((_, index) => index % 251);
  await contents.write('library://1', new Blob([bytes]));
  await files.makeFolder(order);
  expect(await files.list(order)).toEqual([]);

  await files.copy('library://1', `file://${order}/a b%#.jpg`);
  expect(await files.info(`${order}/a b%#.jpg`)).toEqual({ isFolder: false, size: bytes.length });
  expect(await files.md5(`${order}/a b%#.jpg`)).toBe(createHash('md5').update(bytes).digest('base64'));

  await files.move(`${order}/a b%#.jpg`, `${order}/deeper/b.jpg`);
  expect(await files.list(order)).toEqual(['deeper']);
  await contents.write(`${order}0/other.jpg`, new Blob(['x']));
  const small = smallCopyOf(`${order}/deeper/b.jpg`);
  await contents.write(small, new Blob(['b']));
  await files.remove(`file://${order}`);
  expect([await files.info(order), await files.info(small)]).toEqual([undefined, undefined]);
  expect(await files.info(`${order}0`)).toMatchObject({ isFolder: true });
  await expect(files.list(order)).rejects.toThrow();
  await expect(files.copy(`${order}/gone.jpg`, `${order}/b.jpg`)).rejects.toThrow();
});

test('a page that stands before the service is not kept as the photo', async () => {
  const photo = `${order}/1.jpg`;
  await expect(files.download('data:text/html,We are back soon', photo)).rejects.toThrow(DownloadError);
  expect(await files.info(photo)).toBeUndefined();
  await files.download('data:image/jpeg,photo', photo);
  expect(await files.info(photo)).toMatchObject({ size: 5 });
});
