import { store } from '@/core/store';
import { cloudFiles } from '@/platform/cloudFiles';
import { files } from '@/platform/files';
import { photoLibrary } from '@/platform/photoLibrary';
import { complete, toChosenPhoto } from '@/screens/PhotoSelector/chosenPhotos';
import { startBackend, type TestBackend } from '../../../backend/testing';
import { phone } from '../../../scripts/jest/phone/phone';
import { takePhoto } from '../../../scripts/jest/phone/photoLibrary';
import { photoBookChanged, photoBookPagesAdded } from '../photoBooks/slice';
import { uploadPhotos, uploadsOf } from '../sync/uploads';
import { addImages } from './adding';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
  Object.assign(phone.config, backend.config);
  const { auth } = require('@/platform/auth') as typeof import('@/platform/auth');
  await auth.signInAnonymously();
});
afterAll(() => backend.stop());

test('a HEIC photo of the library comes into the book as it is, and is sent as what it is', async () => {
  await takePhoto('IMG_0007.HEIC');
  const [found] = (await photoLibrary.photos({})).photos;
  const chosen = await complete(toChosenPhoto(found!, { id: 'all', title: 'All' }));
  const photos = await addImages('book', [{ ...chosen, uri: found!.uri }]);
  const { identifier } = photos[0]!;

  const element = { id: 'image-01', type: 'image' as const, content: identifier };
  const pages = [{ id: 'spread', tId: 'classic-page-01', e: [element] }];
  store.dispatch(photoBookChanged({ id: 'book', order: [] }));
  store.dispatch(photoBookPagesAdded({ photoBookId: 'book', pages, photos }));
  uploadPhotos('book', () => {});
  await Promise.all(uploadsOf('book'));
  const { remoteReference = '' } = store.getState().photoBooks.photos[identifier]!;
  expect(remoteReference).toMatch(/\.heic$/);
  expect(await cloudFiles.ref(remoteReference).metadata()).toMatchObject({
    contentType: 'image/heic',
    md5Hash: await files.md5(found!.uri),
  });
});
