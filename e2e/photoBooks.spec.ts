import { expect, type Page, test } from '@playwright/test';
import sharp from 'sharp';
import type { PhotoBook, PhotoBookPage } from '../app/photoBooks/photoBooks/types';
import type { TestBackend } from '../backend/testing';
import { device, expectRoute, robin, startApp, startDemoBackend } from './device';
import { payButton, payForCart } from './paying';

let backend: TestBackend;
test.beforeEach(async () => {
  backend = await startDemoBackend();
});
test.afterEach(() => backend.stop());

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** What the service has, and does, for the member. */
async function service(page: Page) {
  const answer = await page.request.post(`${backend.url}/cloud/auth/password`, { data: robin });
  const { uid, idToken } = await answer.json();
  const headers = { authorization: `Bearer ${idToken}` };
  const get = async (path: string) => (await page.request.get(`${backend.url}/${path}`, { headers })).json();
  const books = (): Promise<PhotoBook[]> => get(`photobooks/user/${uid}`);
  return {
    books,
    /** A book by its id, or by what stands on its spine. */
    async read(name: string) {
      const book = (await books()).find(({ id, title }) => id === name || title === name);
      const pages: Record<string, PhotoBookPage> = book ? await get(`photobooks/${book.id}/pages`) : {};
      return { book, spreads: (book?.order ?? []).flatMap((id) => pages[id] ?? []) };
    },
    file: async (path: string) =>
      (await page.request.get((await get(`cloud/files/info/${path}`)).url)).body(),
    copy: (photoBookId: string, id: string) =>
      page.request.put(`${backend.url}/photobooks/copy/${photoBookId}`, { headers, data: { id } }),
    /** A book, or one of its pages. */
    remove: (path: string) => page.request.delete(`${backend.url}/photobooks/${path}`, { headers }),
    fillCart: (products: Record<string, number>) =>
      page.request.post(`${backend.url}/orders/`, { headers, data: { userId: uid, products } }),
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
  await expect(page.getByText('Please wait')).toBeHidden({ timeout: 100_000 });
}

async function write(page: Page, texts: Record<string, string>): Promise<void> {
  await button(page, 'Edit text').click();
  for (const [name, text] of Object.entries(texts)) await page.getByRole('textbox', { name }).fill(text);
  await button(page, 'done').click();
}

/** What both pages of the open spread show of their photos. */
async function picturesOf(page: Page): Promise<Buffer[]> {
  // Photos fade in, and bars lie over them until the service has them.
  await expect(page.getByRole('progressbar')).toHaveCount(0, { timeout: 60_000 });
  const left = await button(page, 'photo 1').screenshot();
  await page.getByRole('tab', { name: 'right page' }).click();
  return [left, await button(page, 'photo 2').screenshot()];
}

/** How far a picture is from a photo that fills the same place: 0 for the same, 255 for black and white. */
async function difference(seen: Buffer, photo: Buffer): Promise<number> {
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
  await page.getByRole('img', { name: 'photo' }).hover();
  await page.mouse.wheel(0, -400);
  await button(page, 'done').click();
  await expect(page.getByRole('img', { name: 'photo' })).toBeHidden();
  const first = await picturesOf(page);
  await button(page, 'save spread').click();
  await button(page, 'page 3').click();
  const second = await picturesOf(page);
  await button(page, 'save spread').click();

  await button(page, 'Order book').click();
  const price = await page
    .getByText(/^€\s\d/)
    .first()
    .textContent();
  await button(page, 'Continue').click();
  await expect(page.getByText(price!, { exact: true }).last()).toBeVisible();
  await expect(payButton(page)).toBeVisible();

  const { read, file } = await service(page);
  const { book, spreads } = await read('SUMMER 26');
  expect(spreads).toHaveLength(12);
  expect(spreads[0]?.e).toContainEqual(expect.objectContaining({ type: 'text', content: 'Far away' }));
  const photos = photosOf(spreads.slice(0, 2));
  for (const [index, picture] of [...first, ...second].entries()) {
    const { content, croppedContent } = photos[index]!;
    expect(await difference(picture, await file(croppedContent || content)), content).toBeLessThan(8);
  }
  const words = book?.pdfCover?.e.map(({ id, content }) => [id, content]);
  expect(words).toEqual(
    expect.arrayContaining([
      ['text-01', 'Our summer'],
      ['text-02', 'by sea'],
    ]),
  );
  await payForCart(page);
  await expect(page.getByRole('heading', { name: 'Thank you for your order!' })).toBeVisible();
});

/** A new book with the pages of the one that the demo member has ordered: as few as can be printed. */
async function copyThinBook({ books, copy }: Awaited<ReturnType<typeof service>>): Promise<string> {
  const ordered = (await books()).find(({ status }) => status === 'closed')!;
  const photoBookId = crypto.randomUUID();
  await copy(ordered.id, photoBookId);
  return photoBookId;
}

const photosOf = (spreads: PhotoBookPage[]) =>
  spreads.flatMap(({ e }) => e.filter(({ type, editable }) => type === 'image' && editable !== false));

async function openBook(page: Page, photoBookId: string): Promise<void> {
  await expect(page.getByRole('tablist').first()).toBeVisible();
  await device(page, 'go', 'PhotoBooks', { photoBookId });
}

/** What goes wrong while the member works on a book, and how it ends. */
const troubles: Record<string, (page: Page) => Promise<(photoBookId: string) => Promise<unknown>>> = {
  'the service cannot be reached': async (page) => {
    const addresses = /photobooks|files\/content/;
    await page.route(addresses, (route) => route.abort('internetdisconnected'));
    return () => page.unroute(addresses);
  },
  'answers are lost after the work was done': async () => {
    for (const path of ['/photobooks', '/cloud/files', '/orders']) {
      await backend.fault({ path, cutAnswer: true, times: 2 });
    }
    return async () => {};
  },
  'the app is closed': async (page) => {
    await backend.fault({ path: '/photobooks', delay: 3000, times: 3 });
    return async (photoBookId) => {
      await page.reload();
      await openBook(page, photoBookId);
    };
  },
  'the backend starts again': async () => backend.restart,
};

for (const [trouble, begin] of Object.entries(troubles)) {
  test(`a book is made, ordered and paid once, with all that is in it, though ${trouble}`, async ({
    page,
  }) => {
    test.setTimeout(120_000);
    const server = await service(page);
    const { books, read } = server;
    const photoBookId = await copyThinBook(server);
    await startApp(page, backend, { as: robin });
    await openBook(page, photoBookId);
    await expect(button(page, 'page 1')).toBeVisible();

    const end = await begin(page);
    await button(page, 'Edit your cover').click();
    await write(page, { 'Title Header': 'Once more', 'Spine Title': 'Once more' });
    await button(page, 'save cover').click();
    await addPhotos(page, 2);
    await end(photoBookId);

    await expect.poll(async () => (await read('ONCE MORE')).spreads.length, { timeout: 40_000 }).toBe(10);
    await button(page, 'Order book').click({ timeout: 30_000 });
    await button(page, 'Continue').click();
    await payForCart(page);
    await expect(page.getByRole('heading', { name: 'Thank you for your order!' })).toBeVisible();

    const { book, spreads } = await read('ONCE MORE');
    expect(book).toMatchObject({ id: photoBookId, status: 'closed' });
    expect(photosOf(spreads).filter(({ content }) => !content)).toEqual([]);
    expect(book?.pdfCover?.e.map(({ content }) => content)).toContain('Once more');
    expect(await books()).toHaveLength(4);
  });
}

test('a photo that is gone before it could go up is named, and the book can be ordered without it', async ({
  page,
}) => {
  test.setTimeout(120_000);
  const server = await service(page);
  const photoBookId = await copyThinBook(server);
  await startApp(page, backend, { as: robin });
  await openBook(page, photoBookId);
  await expect(button(page, 'page 1')).toBeVisible();
  const uploads = /files\/content/;
  await page.route(uploads, (route) => route.abort());
  await addPhotos(page, 2);
  await page.evaluate(async (folder) => {
    const opened = indexedDB.open('fotella-files');
    await new Promise((resolve) => opened.addEventListener('success', resolve));
    const files = opened.result.transaction('documents', 'readwrite').objectStore('documents');
    const names = files.getAllKeys();
    await new Promise((resolve) => names.addEventListener('success', resolve));
    const isWhole = (name: unknown) => String(name).startsWith(folder) && /\/[^_/]+\.\w+$/.test(String(name));
    files.delete(names.result.find(isWhole)!);
    await new Promise((resolve) => files.transaction.addEventListener('complete', resolve));
  }, `/var/documents/PhotoBook/${photoBookId}/`);
  // The page that goes would still send what it has in memory.
  await page.reload({ waitUntil: 'commit' });
  await page.unroute(uploads);
  await openBook(page, photoBookId);

  await button(page, 'Order book').click({ timeout: 30_000 });
  await expect(page.getByText('Some of your pages are missing content.')).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'Continue' }).click();
  await button(page, 'Order book').click();
  await button(page, "Yes, I'm happy with my book").click();
  await button(page, 'Continue').click();
  await payForCart(page);
  await expect(page.getByRole('heading', { name: 'Thank you for your order!' })).toBeVisible();
  const { spreads } = await server.read(photoBookId);
  expect(photosOf(spreads).filter(({ content }) => !content)).toHaveLength(1);
});

test('a book that became too short says so in the cart, and holds up nothing else there', async ({
  page,
}) => {
  test.setTimeout(120_000);
  const server = await service(page);
  const photoBookId = await copyThinBook(server);
  await server.fillCart({ 720: 1 });
  await startApp(page, backend, { as: robin });
  await openBook(page, photoBookId);
  await backend.fault({ method: 'PUT', path: '/photobooks/verify', status: 403 });
  await button(page, 'Order book').click();
  const sheet = page.getByRole('dialog', { name: 'Errors uploading photo book' });
  await expect(sheet.getByRole('button', { name: 'Contact Support' })).toBeVisible();
  await sheet.getByRole('button', { name: 'Continue' }).click();
  await button(page, 'Order book').click();
  await button(page, 'Continue').click();
  await expect(payButton(page)).toBeVisible();

  await page.reload();
  await openBook(page, photoBookId);
  await button(page, 'page 1').click();
  await button(page, 'delete spread').click();
  await button(page, 'yes').click();
  const refusal = page.getByText('Pocket Photo Book: your book needs 2 more pages.');
  await device(page, 'go', 'Cart');
  await expect(refusal).toBeVisible();
  await page.reload();
  await page.getByRole('tab', { name: /Cart$/ }).click();
  await expect(refusal).toBeVisible();

  // Long enough again, it waits for a photo that cannot go up. The rest of the cart does not.
  await page.route(/files\/content/, (route) => route.abort());
  await page.getByRole('tab', { name: 'Shop' }).click();
  await openBook(page, photoBookId);
  await addPhotos(page, 2);
  await device(page, 'go', 'Cart');
  await payButton(page).click();
  const failure = page.getByRole('alertdialog', { name: 'Errors uploading photo book' });
  await failure.getByRole('button').click();
  await button(page, 'Pocket Photo Book: −1').click();
  await payForCart(page);
  await expect(page.getByRole('heading', { name: 'Thank you for your order!' })).toBeVisible();
});

test('a photo for one place leaves those of the others, which came from another device', async ({ page }) => {
  const { books, read } = await service(page);
  const { id, order } = (await books()).find(({ title }) => title === 'INTO THE HILLS')!;
  const photos = async () => photosOf((await read(id)).spreads.slice(-1)).map(({ content }) => content);
  const before = await photos();
  await startApp(page, backend, { as: robin });
  await openBook(page, id);
  await button(page, 'Edit your cover').click();
  await expect(button(page, 'Edit text')).toBeVisible();
  await expect(button(page, 'Select images')).toBeHidden();
  await button(page, 'save cover').click();

  await button(page, 'Edit your cover').hover();
  await page.mouse.wheel(0, 5000);
  await button(page, `page ${2 * order.length}`).click();
  await button(page, 'photo 4, add photo').click();
  await expect(page.getByRole('heading', { name: 'Choose 3 photos' })).toBeVisible();
  await choose(page, [5]);
  await expect.poll(async () => (await photos()).filter(Boolean).length).toBe(2);
  expect((await photos())[0]).toBe(before[0]);

  // The next choice begins where this one ended, among thousands.
  await device(page, 'takePhotos', 3000);
  await button(page, 'Select images').click();
  await page.getByRole('checkbox').first().hover();
  for (let turn = 0; turn < 20; turn += 1) await page.mouse.wheel(0, 4000);
  await page.waitForTimeout(500);
  await page.getByRole('checkbox').last().click();
  await button(page, 'Done').click();
  await expect.poll(async () => (await photos()).filter(Boolean).length).toBe(3);
  await button(page, 'Select images').click();
  await expect(page.getByRole('checkbox', { checked: true })).toBeInViewport();
  await expect(page.getByRole('checkbox').nth(5)).not.toBeChecked();
  for (const chosen of await page.getByRole('button', { name: /^Remove photo/ }).all()) {
    const picture = chosen.locator('img');
    await expect.poll(() => picture.evaluate((it: HTMLImageElement) => it.naturalWidth)).toBeGreaterThan(0);
  }
});

test('a long press on a book deletes it, once the member has said so', async ({ page }) => {
  const { books } = await service(page);
  const { id } = (await books()).find(({ title }) => title === 'INTO THE HILLS')!;
  await startApp(page, backend, { as: robin });
  await page.getByRole('tab', { name: 'Drafts' }).click();
  const card = page.getByRole('button', { name: /^into the hills/i }).last();
  for (const answer of ['Cancel', 'Delete']) {
    await card.click({ delay: 700 });
    const question = page.getByRole('alertdialog', { name: 'Delete Photo Book' });
    expect((await books()).map((book) => book.id)).toContain(id);
    await question.getByRole('button', { name: answer }).click();
  }
  await expect(card).toBeHidden();
  await expect.poll(async () => (await books()).map((book) => book.id)).not.toContain(id);
});

test('what was deleted on another device closes, and a book that is nowhere says so', async ({ page }) => {
  const server = await service(page);
  const photoBookId = await copyThinBook(server);
  await startApp(page, backend, { as: robin });
  await openBook(page, photoBookId);
  await button(page, 'page 3').click();
  await button(page, 'Edit text').click();
  const { order } = (await server.books()).find(({ id }) => id === photoBookId)!;
  await server.remove(`${photoBookId}/${order[1]}`);
  await expectRoute(page, 'photoBook-details-home');

  await server.remove(photoBookId);
  await expect(page.getByText('This photo book was deleted on another device.')).toBeVisible();
  await openBook(page, crypto.randomUUID());
  await expect(page.getByText('We cannot find this photo book.')).toBeVisible();
  await expect(page.getByRole('tablist').first()).toBeVisible();
});

test('a photo that cannot be loaded can be tried again, or taken out of its place', async ({ page }) => {
  const photoBookId = await copyThinBook(await service(page));
  await startApp(page, backend, { as: robin });
  await page.route(/files\/content/, (route) => route.abort());
  await openBook(page, photoBookId);
  await button(page, 'page 1').click();
  const retry = button(page, 'photo 1').getByRole('button', { name: /^Tap to attempt/ });
  await retry.click();
  await expect(retry).toBeVisible();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await button(page, 'photo 1').click({ position: { x: 10, y: 10 } });
  await button(page, 'Delete Photo').click();
  await expect(button(page, 'photo 1, add photo')).toBeVisible();
});

test('a page follows the mouse and presses nothing, and keeps to the middle for the keyboard', async ({
  page,
}) => {
  const photoBookId = await copyThinBook(await service(page));
  await startApp(page, backend, { as: robin });
  await openBook(page, photoBookId);
  await button(page, 'page 3').click();
  const [words, photo] = [button(page, 'Edit text: By the sea'), button(page, 'photo 1')];
  const inSight = { ratio: 0.9 };
  await expect(words).toBeInViewport(inSight);
  for (let press = 0; press < 8; press += 1) {
    await page.keyboard.press('Tab');
    await expect(words).toBeInViewport(inSight);
  }

  const drag = async (way: number) => {
    await page.mouse.move(195, 260);
    await page.mouse.down();
    await page.mouse.move(195 + way, 260, { steps: 10 });
    await page.mouse.up();
  };
  await drag(-100);
  await expect(photo).toBeInViewport(inSight);
  await drag(100);
  await expect(words).toBeInViewport(inSight);
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await expectRoute(page, 'photoBook-details-editSpread');
});

test('a photo that an older release has cropped is shown whole, its long title can be made shorter, and a description ends where its place does', async ({
  page,
}) => {
  const { books, read } = await service(page);
  const book = (await books()).find(({ title }) => title === 'INTO THE HILLS')!;
  const { id, pdfCover } = book;
  const title = 'Up into the hills, and down again';
  const withTitle = pdfCover!.e.map((one) => (one.id === 'text-01' ? { ...one, content: title } : one));
  await backend.write(`documents/storiesV2/${id}`, { ...book, pdfCover: { ...pdfCover, e: withTitle } });
  const spread = async () => (await read(id)).spreads[4]!;
  const { id: pageId, e, ...old } = await spread();
  // It did not write down how large the photo is.
  const pos = { x: 0, y: 0, r: 0, scale: 1 };
  const cropped = e.map((one) =>
    one.id === 'image-01' ? { ...one, croppedContent: one.content, pos } : one,
  );
  await backend.write(`documents/storiesV2/${id}/pages/${pageId}`, { ...old, e: cropped });
  await startApp(page, backend, { as: robin });
  await openBook(page, id);
  await button(page, 'page 9').click();
  await button(page, 'photo 1').click();
  await button(page, 'Fit Photo').click();
  const { width = 0, height = 0 } = e[0]!.pos!;
  await expect.poll(async () => (await spread()).e[0]?.pos).toMatchObject({ width, height });
  expect((await spread()).e[0]?.croppedContent).toBeUndefined();

  await button(page, 'Edit text').click();
  const description = page.getByRole('textbox', { name: 'description #1' });
  await description.fill('Ann');
  for (const name of ['Bob', 'Cem', 'Daan', 'Eva', 'Fien', 'Gijs']) {
    await description.press('Enter');
    await description.pressSequentially(name);
  }
  await expect(description).toHaveValue('Ann\nBob\nCem\nDaan\nEvaFienGijs');
  await button(page, 'done').click();
  await button(page, 'save spread').click();

  await button(page, 'Edit your cover').click();
  await button(page, 'Edit text').click();
  const header = page.getByRole('textbox', { name: 'Title Header' });
  await expect(header).toHaveValue(title);
  // iPhones refuse each change of a text that is longer than this.
  await expect(header).toHaveAttribute('maxlength', `${title.length}`);
  await header.press('End');
  await header.press('Backspace');
  await expect(header).toHaveValue(title.slice(0, -1));
});
