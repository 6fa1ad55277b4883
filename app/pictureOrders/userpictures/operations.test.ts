import { Image } from 'react-native';
import { startBackend, type TestBackend } from '@/../backend/testing';
import { auth } from '@/platform/auth';
import { cloudFiles } from '@/platform/cloudFiles';
import { takePhoto } from '../upload/photos.testing';
import { loadUserPicture } from './operations';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
  jest.spyOn(Image, 'getSize').mockImplementation((_address, tell) => tell?.(4, 3));
});
afterAll(() => backend.stop());

test('the whole photo takes the place of an edited one only where the service says that there is none', async () => {
  const { uid } = await auth.signInAnonymously();
  const { uri } = await takePhoto('sea.jpg');
  const [photo, edited] = [`user/${uid}/userpictures/sea.jpg`, `user/${uid}/pictureorders/sea.jpg`];
  for (const path of [photo, edited]) await cloudFiles.ref(path).put(uri, { contentType: 'image/jpeg' });
  await backend.write(`tree/UserPictures/${uid}/sea`, { originalRef: photo });
  const shown = async () => {
    const slot = { userPictureId: 'sea', renderedRef: edited };
    const { url = '' } = (await loadUserPicture(slot, 'june')) ?? {};
    return url && cloudFiles.refFromUrl(url).path;
  };

  expect(await shown()).toBe(edited);
  await backend.fault({ path: '/files/info/', status: 503 });
  await expect(shown()).rejects.toThrow();
  await cloudFiles.ref(edited).delete();
  expect(await shown()).toBe(photo);
  await cloudFiles.ref(photo).delete();
  expect(await shown()).toBe('');
});
