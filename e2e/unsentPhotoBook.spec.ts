import { expect, test } from '@playwright/test';
import type { PhotoBook, PhotoBookPage } from '../app/photoBooks/photoBooks/types';
import type { TestBackend } from '../backend/testing';
import { robin, startApp, startDemoBackend } from './device';

let backend: TestBackend;
test.beforeAll(async () => {
  backend = await startDemoBackend();
});
test.afterAll(() => backend.stop());

test('what could not be sent of a photo book goes up at the next start, without being asked', async ({
  page,
}) => {
  const books = await backend.read<Record<string, PhotoBook>>('tables/documents/storiesV2');
  const [id, book] = Object.entries(books).find(([, { title }]) => title === 'INTO THE HILLS')!;
  await startApp(page, backend, { as: robin, link: `fotella://photoBooks/${id}` });
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await button('page 1').click();
  await page.route('**/photobooks/**', (route) => route.abort());
  await button('photo 1').click();
  await button('Delete Photo').click();
  await expect(button('photo 1, add photo')).toBeVisible();
  await page.reload();
  await page.unroute('**/photobooks/**');

  const firstPage = async () =>
    (await backend.read<Record<string, PhotoBookPage>>(`tables/documents/storiesV2/${id}/pages`))[
      book.order[0]!
    ];
  await expect
    .poll(async () => (await firstPage())?.e)
    .toContainEqual(expect.objectContaining({ id: 'image-01', content: '' }));
});
