import { startBackend, type TestBackend } from '@/../backend/testing';
import { auth } from '@/platform/auth';
import { updateStoryMetadata } from './cloudData';

let backend: TestBackend;

beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

test("a book's metadata keeps what a change does not name", async () => {
  const { uid: userId } = await auth.signInAnonymously();
  const book = { userId, title: 'Mila', metadata: { style: 'classic', pictureOrderId: 'june' } };
  await backend.write('documents/storiesV2/book', book);
  const metadata = { style: 'kinderloom', pictureOrderId: 'june', childName: 'Mila' };
  expect(await updateStoryMetadata('book', { style: 'kinderloom', childName: 'Mila' })).toEqual(metadata);
  expect(await backend.read('tables/documents/storiesV2')).toEqual({ book: { ...book, metadata } });
  await expect(updateStoryMetadata('no book', {})).rejects.toThrow();
});
