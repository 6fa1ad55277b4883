import { startBackend, type TestBackend } from '@/../backend/testing';
import type { PhotoBook, PhotoBookPage } from '../photoBooks/types';
import { openDevice } from './testDevice';

let backend: TestBackend;

beforeAll(async () => {
  backend = await startBackend();
  const { auth } = require('@/platform/auth') as typeof import('@/platform/auth');
  await auth.signInAnonymously();
});
afterAll(() => backend.stop());

async function atService(id: string) {
  const { photoBookService } =
    require('@/core/backend/catalogue') as typeof import('@/core/backend/catalogue');
  const [book, pages] = await Promise.all([
    photoBookService.getPhotoBookById(id),
    photoBookService.getPhotoBookPages(id),
  ]);
  const content = ({ e }: Pick<PhotoBookPage, 'e'>) =>
    Object.fromEntries(e.map((element) => [element.id, element.content.split('/').at(-1)]));
  return {
    title: book.title,
    cover: content(book.pdfCover as PhotoBookPage),
    pages: book.order.map((pageId) => content(pages[pageId] as PhotoBookPage)),
  } satisfies { title: PhotoBook['title']; cover: object; pages: object[] };
}

test('a book goes up as the member makes it', async () => {
  const device = openDevice();
  const { id } = device.newBook();
  const [one, two] = [device.addPage(id), device.addPage(id)];
  const photo = await device.takePhoto(id);
  device.putPhoto(photo, two.id);
  device.write(id, '', 'Summer');
  device.store.dispatch(device.actions.photoBookChanged({ id, title: 'SUMMER', order: [two.id, one.id] }));
  await device.road.photoBookIsSent(id);
  expect(await atService(id)).toEqual({});
  device.stop();
});
