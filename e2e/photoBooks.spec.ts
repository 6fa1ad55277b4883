import { expect, type Locator, type Page, test } from '@playwright/test';
import sharp from 'sharp';
import type { PhotoBook, PhotoBookElement, PhotoBookPage } from '../app/photoBooks/photoBooks/types';
import type { TestBackend } from '../backend/testing';
import { robin, startApp, startDemoBackend } from './device';
import { payForCart } from './paying';

let backend: TestBackend;
test.beforeEach(async () => {
  backend = await startDemoBackend();
});
test.afterEach(() => backend.stop());

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** What the service has of the book that is called so on its spine. */
async function atService(page: Page, title: string) {
  const answer = await page.request.post(`${backend.url}/cloud/auth/password`, { data: robin });
  const { uid, idToken } = await answer.json();
  const headers = { authorization: `Bearer ${idToken}` };
  const get = async (path: string) => (await page.request.get(`${backend.url}/${path}`, { headers })).json();
  const books: PhotoBook[] = await get(`photobooks/user/${uid}`);
  const book = books.find((one) => one.title === title);
  const pages: Record<string, PhotoBookPage> = book ? await get(`photobooks/${book.id}/pages`) : {};
  return {
    book,
    spreads: (book?.order ?? []).flatMap((id) => pages[id] ?? []),
    file: async (path: string) =>
      (await page.request.get((await get(`cloud/files/info/${path}`)).url)).body(),
  };
}

/** Begins a book on the page of its product. */
async function beginBook(page: Page): Promise<void> {
  await page
    .getByRole('button', { name: /^Large Photo Book/ })
    .first()
    .click();
  await button(page, 'Create photo book').click();
}

async function choose(page: Page, places: number[]): Promise<void> {
  for (const place of places) await page.getByRole('checkbox').nth(place).click();
  await button(page, 'Done').click();
}

/** New spreads with as many photos of the library. */
async function addPhotos(page: Page, count: number): Promise<void> {
  await button(page, 'Add').click();
  await button(page, 'Create automatically').click();
  await choose(
    page,
    Array.from({ length: count }, (_, place) => place),
  );
  await expect(button(page, 'page 1')).toBeVisible({ timeout: 100_000 });
  await expect(page.getByText('Please wait')).toBeHidden();
}

async function write(page: Page, texts: Record<string, string>): Promise<void> {
  await button(page, 'Edit text').click();
  for (const [name, text] of Object.entries(texts)) await page.getByRole('textbox', { name }).fill(text);
  await button(page, 'done').click();
}

/** How far a place is from the photo that fills it, as the service has it: 0 for the same, 255 for black and white. */
async function difference(place: Locator, photo: Buffer): Promise<number> {
  const seen = await place.screenshot();
  const { width, height } = await sharp(seen).metadata();
  const filling = await sharp(photo).resize(width, height, { fit: 'cover' }).png().toBuffer();
  const [one, other] = await Promise.all(
    [seen, filling].map((picture) =>
      sharp(picture).resize(40, 40, { fit: 'fill' }).removeAlpha().raw().toBuffer(),
    ),
  );
  return one!.reduce((sum, value, index) => sum + Math.abs(value - other![index]!), 0) / one!.length;
}

test('from the shop to a paid book: the service has what the member sees', async ({ page }) => {
  test.setTimeout(180_000);
  await startApp(page, backend, { as: robin });
  await beginBook(page);
  await addPhotos(page, 24);

  await button(page, 'Edit your cover').click();
  await button(page, 'photo 1, add photo').click();
  await choose(page, [3]);
  await write(page, {
    'Title Header': 'Our summer',
    'Title Sub-header': 'by sea',
    'Spine Title': 'Summer 26',
  });
  await button(page, 'save cover').click();

  await button(page, 'page 1').click();
  await button(page, 'Change layout').click();
  await button(page, 'Layout 6').click();
  await write(page, { 'description #1': 'Far away' });
  await button(page, 'photo 1').click();
  await button(page, 'Crop Photo').click();
  await button(page, 'Rotate').click();
  await button(page, 'Done').click();
  await button(page, 'save spread').click();

  await button(page, 'Order book').click();
  const price = await page.getByText(/^€ \d/).first().textContent();
  await button(page, 'Continue').click();
  await expect(page.getByText(price!, { exact: true })).toBeVisible();

  const { book, spreads, file } = await atService(page, 'SUMMER 26');
  expect(spreads).toHaveLength(12);
  expect(book?.pdfCover?.e).toMatchObject([
    { id: 'image-01' },
    { content: 'Our summer' },
    { content: 'by sea' },
  ]);
  await payForCart(page);
  await expect(page.getByRole('heading', { name: 'Thank you for your order!' })).toBeVisible();
});
