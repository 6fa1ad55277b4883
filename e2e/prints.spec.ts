import { expect, type Page, test } from '@playwright/test';
import sharp from 'sharp';
import type { PictureOrder } from '../app/pictureOrders/pictureorders/types';
import type { TestBackend } from '../backend/testing';
import { device, expectRoute, robin, startApp, startDemoBackend } from './device';

let backend: TestBackend;
test.beforeEach(async () => {
  backend = await startDemoBackend();
});
test.afterEach(() => backend.stop());

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

const prints = [
  'XL 1',
  ...['Medium', 'Square', 'Photostrip'].flatMap((it) => [`${it} 1`, `${it} 2`, `${it} 3`]),
];

/** The open sets of the demo member, the newest first: an empty one and a half filled one. */
async function openSets(): Promise<{ node: string; order: PictureOrder }[]> {
  const members = await backend.read<Record<string, Record<string, PictureOrder>>>('tree/PictureOrders');
  return Object.entries(members)
    .flatMap(([uid, orders]) =>
      Object.values(orders).map((order) => ({ node: `tree/PictureOrders/${uid}/${order.orderId}`, order })),
    )
    .filter(({ order }) => order.status === 'pending')
    .sort((a, b) => b.order.createdAt - a.order.createdAt);
}

async function openSet(page: Page, { orderId }: PictureOrder): Promise<void> {
  await expect(page.getByRole('tab', { name: 'Shop' })).toBeVisible();
  await device(page, 'go', 'PictureOrderTemplateSelection', { orderId, title: 'THIS MONTH' });
}

/** A mark of the picture that a print shows, the same whenever its pixels are. */
async function pictureIn(page: Page, name: string): Promise<string> {
  const image = button(page, name).locator('img');
  let mark = '';
  // The picture can change while it is read.
  await expect(async () => {
    await expect(image).toHaveCount(1);
    mark = await image.evaluate(async (it: HTMLImageElement) => {
      const picture = await createImageBitmap(await (await fetch(it.src)).blob());
      const canvas = new OffscreenCanvas(picture.width, picture.height);
      const pen = canvas.getContext('2d')!;
      pen.drawImage(picture, 0, 0);
      const { data } = pen.getImageData(0, 0, canvas.width, canvas.height);
      const digest = await crypto.subtle.digest('SHA-1', data);
      return btoa(String.fromCharCode(...new Uint8Array(digest)));
    });
  }).toPass({ timeout: 15_000 });
  return mark;
}

async function picturesOf(page: Page): Promise<Record<string, string>> {
  const pictures: Record<string, string> = {};
  for (const name of prints) pictures[name] = await pictureIn(page, name);
  return pictures;
}

test('ten photos fill the set in one go, and an edited one stays in its place through a restart', async ({
  page,
  context,
}) => {
  const { order } = (await openSets())[0]!;
  await startApp(page, backend, { as: robin });
  await openSet(page, order);
  for (let place = 0; place < 10; place += 1) await page.getByRole('checkbox').nth(place).click();
  await button(page, 'Done').click();
  const filled = await picturesOf(page);
  expect(new Set(Object.values(filled)).size).toBe(10);

  await button(page, 'Medium 2').click();
  const original = await pictureIn(page, 'Medium');
  await button(page, 'Crop').click();
  await page.getByRole('img', { name: 'photo' }).hover();
  await page.mouse.wheel(0, -400);
  await button(page, 'done').click();
  await expect.poll(() => pictureIn(page, 'Medium')).not.toBe(original);
  const cropped = await pictureIn(page, 'Medium');
  const grey = page.getByRole('checkbox', { name: 'Black & white' });
  await grey.click();
  await expect.poll(() => pictureIn(page, 'Medium')).not.toBe(cropped);
  await expect(grey).toBeChecked();
  await grey.click();
  await expect.poll(() => pictureIn(page, 'Medium')).toBe(cropped);
  await button(page, 'Save').click();

  const edited = { ...filled, 'Medium 2': cropped };
  await expect.poll(() => picturesOf(page)).toEqual(edited);
  await page.reload();
  await openSet(page, order);
  expect(await picturesOf(page)).toEqual(edited);

  await context.setOffline(true);
  await button(page, 'Remove selections').click();
  await button(page, 'Remove Photos').click();
  await expect(button(page, 'XL 1')).toHaveCount(0);
  await button(page, 'Add photos').click();
  for (const name of prints) await expect(button(page, name)).toBeAttached();
});

test('another device shows the same set, can edit it and prints it untouched', async ({ page }) => {
  const { node, order } = (await openSets())[1]!;
  const slots = Object.values(order.pictures ?? {});
  const photos = slots.flatMap(({ userPictureId }) => userPictureId || []);
  const pictures = Object.fromEntries(
    slots.map((slot, place) => [
      slot.pictureOrderPictureId,
      { ...slot, userPictureId: photos[place % photos.length] },
    ]),
  );
  await backend.write(`${node}/pictures`, pictures);

  await startApp(page, backend, { as: robin });
  await openSet(page, order);
  const shown = await picturesOf(page);
  expect(new Set(Object.values(shown)).size).toBe(new Set(photos).size);
  await button(page, 'XL 1').click();
  await expect(button(page, 'Crop')).toBeEnabled();
  await device(page, 'goBack');
  await button(page, 'Print My Photos').click();
  await expect(page.getByRole('heading', { name: 'ADDRESSES' }).first()).toBeVisible();
  expect(await backend.read(`${node}/pictures`)).toEqual(pictures);
});

test('prints that only the service has wait while it is out of reach, and stay once they were seen', async ({
  page,
}) => {
  const { order } = (await openSets())[1]!;
  const missing = page.getByText('No Image Found');
  await startApp(page, backend, { as: robin });
  await expect(page.getByRole('tab', { name: 'Shop' })).toBeVisible();
  // The service is in trouble, then tells of the photo but cannot hand it out.
  const info = '**/files/info/**';
  const content = '**/files/content/**';
  await page.route(info, (route) => route.fulfill({ status: 503 }));
  await openSet(page, order);
  await page.waitForTimeout(3000);
  await expect(button(page, 'XL 1')).toBeVisible();
  await expect(missing).toHaveCount(0);
  await page.route(content, (route) => route.fulfill({ status: 503 }));
  await page.unroute(info);
  await page.waitForTimeout(3000);
  await expect(missing).toHaveCount(0);
  await page.unroute(content);
  const shown = await pictureIn(page, 'XL 1');

  await page.route(info, (route) => route.abort());
  await page.reload();
  await openSet(page, order);
  expect(await pictureIn(page, 'XL 1')).toBe(shown);
  await expect(missing).toHaveCount(0);
});

test('a set is shown, and can be sent, once its prints can be drawn', async ({ page }) => {
  const { order } = (await openSets())[1]!;
  // At the start of the app, and when the set is opened.
  await backend.fault({ path: '/documents/templates', status: 400, times: 2 });
  await startApp(page, backend, { as: robin });
  await openSet(page, order);
  const retry = button(page, 'Try again');
  await expect(retry).toBeVisible();
  await expect(button(page, 'Print My Photos')).toHaveCount(0);
  await retry.click();
  await expect(button(page, 'XL 1')).toBeVisible();
});

test('a set whose payment was refused leads to it, and is looked at again afterwards', async ({ page }) => {
  const { node, order } = (await openSets())[1]!;
  // As one that was bought in the shop.
  await backend.write(`${node.replace('PictureOrders', 'Drafts')}/subscriptionId`, null);
  const readings: string[] = [];
  await startApp(page, backend, { as: robin });
  await expect(page.getByRole('tab', { name: 'Shop' })).toBeVisible();
  await page.route('**/orders/*', (route) => {
    readings.push(route.request().url().split('/').at(-1)!);
    return route.fulfill({ json: { id: 77, statusPayment: 'rejected', products: [] } });
  });
  await openSet(page, order);
  await page.getByRole('alertdialog').getByRole('button', { name: 'Complete payment' }).click();
  await expectRoute(page, 'WebViewScreen');
  expect(readings).not.toContain('77');
  await page.getByTestId('go_back_button').last().click();
  await expect.poll(() => readings).toContain('77');
});

test('a photo that is too small for its print is no secret', async ({ page }) => {
  const { order } = (await openSets())[0]!;
  const photo = { width: 900, height: 900, channels: 3, background: 'teal' } as const;
  const buffer = await sharp({ create: photo }).jpeg().toBuffer();
  await startApp(page, backend, { as: robin });
  await openSet(page, order);
  const picker = page.waitForEvent('filechooser');
  await page.getByRole('tab', { name: 'This computer' }).click();
  await (await picker).setFiles({ name: 'small.jpg', mimeType: 'image/jpeg', buffer });
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(1);
  await button(page, 'Done').click();

  await button(page, 'XL 1').click();
  await page.getByRole('radio', { name: 'photo 1' }).click();
  await button(page, 'Photo too low resolution. (Read more)').click();
  await expect(page.getByRole('heading', { name: 'What does low resolution mean?' })).toBeVisible();
});
