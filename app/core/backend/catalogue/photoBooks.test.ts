import { waitFor } from '@testing-library/react';
import { startBackend, type TestBackend } from '@/../backend/testing';
import type { PhotoBookElement } from '@/photoBooks/photoBooks/types';
import { auth } from '@/platform/auth';
import { random } from '@/platform/random';
import { storiesV2Data } from '../cloudData';
import { photoBookService as service } from '.';

let backend: TestBackend;

beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

const text = (content: string): PhotoBookElement => ({ id: 'text-01', type: 'text', content });
const spread = (content: string) => ({ id: random.uuid(), tId: 'one', e: [text(content)] });

test('a book is written once though every answer is lost, and each change is told', async () => {
  const { uid: userId } = await auth.signInAnonymously();
  const told = jest.fn();
  const stop = storiesV2Data(told);
  const id = random.uuid();
  const [one, two] = [spread('Sun'), spread('Sea')];
  const pdfCover = { id: '', tId: 'cover', e: [text('')] };
  for (const write of [
    () => service.createPhotoBook({ id, userId, title: '', order: [], pdfCover }),
    () => service.createPhotoBookPage(id, one),
    () => service.createPhotoBookPage(id, two),
    () => service.patchPhotoBook({ id, order: [two.id, one.id] }),
    () => service.patchPhotoBookPage(id, one.id, { tId: 'two' }),
    () => service.patchPhotoBookPageElement(id, one.id, 'text-01', text('Sand')),
    () => service.patchPhotoBookPageElement(id, 'cover', 'text-01', text('Summer')),
    () => service.deletePhotoBookPage(id, two.id),
  ]) {
    told.mockClear();
    await backend.fault({ path: '/photobooks', cutAnswer: true });
    await write();
    await waitFor(() => expect(told).toHaveBeenCalled());
  }
  stop();

  const [book] = await service.getPhotoBooks();
  expect(book).toMatchObject({ id, order: [one.id], pdfCover: { tId: 'cover', e: [text('Summer')] } });
  expect(await service.getPhotoBookPages(id)).toEqual({
    [one.id]: { id: one.id, tId: 'two', e: [{ ...text('Sand'), editable: true }] },
  });
  expect(await service.getPhotoBookById(id)).toEqual(book);
});
