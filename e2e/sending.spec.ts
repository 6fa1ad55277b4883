import { createHash } from 'node:crypto';
import { expect, type Page, test } from '@playwright/test';
import type { PictureOrder } from '../app/pictureOrders/pictureorders/types';
import type { UserPicture } from '../app/pictureOrders/userpictures/types';
import type { CheckoutOrder, FulfillmentOrder } from '../app/shop/shop/types';
import type { StoredFile } from '../backend/files';
import type { TestBackend } from '../backend/testing';
import { device, robin, startApp, startDemoBackend } from './device';
import { payButton, payForCart } from './paying';

let backend: TestBackend;
test.beforeEach(async () => {
  backend = await startDemoBackend();
});
test.afterEach(() => backend.stop());

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** This month's set of the demo member. */
async function thisMonth(): Promise<PictureOrder> {
  const members = await backend.read<Record<string, Record<string, PictureOrder>>>('tree/PictureOrders');
  const orders = Object.values(members).flatMap((it) => Object.values(it));
  return orders.sort((a, b) => b.createdAt - a.createdAt)[0]!;
}

const md5 = (bytes: ArrayBuffer) => createHash('md5').update(new Uint8Array(bytes)).digest('base64');

/** Checksums of the newest photos on the phone. */
async function photosOfPhone(count: number): Promise<string[]> {
  const photos: { id: string }[] = await (await fetch(`${backend.url}/cloud/samples`)).json();
  const files = photos.slice(0, count).map(({ id }) => fetch(`${backend.url}/cloud/${id}`));
  return Promise.all(files.map(async (file) => md5(await (await file).arrayBuffer())));
}

/** Checksums of what each slot prints, in the order of the set, and of everything that was stored for the order. */
async function prints() {
  const { orderId, pictures = {} } = await thisMonth();
  const files = await backend.read<Record<string, StoredFile>>('tables/files');
  const members = await backend.read<Record<string, Record<string, UserPicture>>>('tree/UserPictures');
  const records = Object.values(members).flatMap((it) => Object.values(it));
  const bytesAt = (path = '') => files[path]?.md5Hash;
  const photoOf = (id: string) => records.find(({ userPictureId }) => userPictureId === id)?.originalRef;
  return {
    photos: Object.values(pictures).map(({ userPictureId }) => bytesAt(photoOf(userPictureId))),
    edited: Object.values(pictures).map(({ renderedRef }) => renderedRef && bytesAt(renderedRef)),
    stored: records
      .filter((record) => record.orderId === orderId)
      .map(({ originalRef }) => bytesAt(originalRef)),
  };
}

async function parcelsOf(orderId: string): Promise<FulfillmentOrder[]> {
  const members = await backend.read<Record<string, Record<string, FulfillmentOrder>>>('tree/Parcels');
  const parcels = Object.values(members).flatMap((it) => Object.values(it));
  return parcels.filter((it) => it.orderId === orderId);
}

/** Without the question of what the set is to be. */
async function open(page: Page): Promise<void> {
  const { orderId } = await thisMonth();
  await expect(page.getByRole('tab', { name: 'Shop' })).toBeVisible();
  await device(page, 'go', 'PictureOrderTemplateSelection', { orderId, title: 'THIS MONTH' });
}

async function choosePhotos(page: Page): Promise<void> {
  for (let place = 0; place < 10; place += 1) await page.getByRole('checkbox').nth(place).click();
  await button(page, 'Done').click();
}

test('seven presses and ten photos lead from the tab bar to a set that is printed', async ({ page }) => {
  test.slow();
  await startApp(page, backend, { as: robin });
  await page.getByRole('button', { name: 'Choose your product of the month' }).click();
  await button(page, 'Swipe to choose').click();
  await button(page, 'Choose').first().click();
  await choosePhotos(page);
  await button(page, 'Print My Photos').click();
  const bar = page.getByRole('progressbar', { name: 'Busy uploading your photos... please wait' });
  const steps: number[] = [];
  const step = async () => {
    steps.push(Number(await bar.getAttribute('aria-valuenow')));
    return steps.at(-1);
  };
  await expect.poll(step, { timeout: 40_000 }).toBe(100);
  expect(steps[0]).toBeLessThan(100);
  expect(steps).toEqual([...steps].sort((a, b) => a - b));
  await button(page, 'Send to 1 address').click();
  await expect(page.getByRole('heading', { name: 'All done!' })).toBeVisible();
  await button(page, 'CONTINUE').click();

  // The last photo goes into the first slot.
  const photos = (await photosOfPhone(10)).reverse();
  const { stored, ...printed } = await prints();
  expect(printed).toEqual({ photos, edited: Array(10).fill('') });
  expect(stored.sort()).toEqual([...photos].sort());

  await expect(page.getByRole('tab', { name: 'Ordered', selected: true })).toBeVisible();
  const month = new Date().toLocaleDateString('en-GB', { month: 'long' });
  await page
    .getByRole('button', { name: new RegExp(`^${month}`) })
    .first()
    .click();
  await expect(button(page, 'Print again?')).toBeVisible();
});

/** Crops a print a little, and gives the checksums of all pictures that the phone has made since. */
async function crop(page: Page, print: string): Promise<string[]> {
  await button(page, print).click();
  await button(page, 'Crop').click();
  await page.getByRole('img', { name: 'photo' }).hover();
  await page.mouse.wheel(0, -400);
  await button(page, 'done').click();
  await button(page, 'Save').click();
  await expect(button(page, 'Print My Photos')).toBeEnabled();
  const files = await page.evaluate(async () => {
    const opened = indexedDB.open('fotella-files');
    await new Promise((resolve) => opened.addEventListener('success', resolve));
    const reading = opened.result.transaction('documents').objectStore('documents').getAll();
    await new Promise((resolve) => reading.addEventListener('success', resolve));
    const blobs = reading.result.filter((it): it is Blob => it instanceof Blob);
    return Promise.all(blobs.map(async (blob) => [...new Uint8Array(await blob.arrayBuffer())]));
  });
  return files.map((bytes) => md5(new Uint8Array(bytes).buffer));
}

interface Trouble {
  what: string;
  arrange: (page: Page) => Promise<unknown>;
  presses: string[];
  /** What the member sees of it; the app is closed at that moment with `closes`. */
  shows: string;
  closes?: boolean;
}

const NOT_SENT = 'Your photos are not on their way yet';

const troubles: Trouble[] = [
  {
    what: 'the photos themselves cannot be read',
    arrange: (page) => page.route('**/cloud/samples/*/*', (route) => route.abort()),
    presses: ['Print My Photos'],
    shows: 'They are still in their places. Please check your connection and try again.',
  },
  {
    what: 'no photo gets through',
    arrange: async (page) => {
      await page.unrouteAll();
      await backend.fault({ method: 'PUT', path: '/files/content/', status: 400, times: 36 });
    },
    presses: ['OK', 'Print My Photos'],
    shows: 'There was a problem with some pictures being uploaded',
  },
  {
    what: 'the app is closed while photos go up',
    arrange: () => backend.fault({ method: 'PUT', path: '/files/content/', delay: 10_000, times: 2 }),
    presses: ['OK', 'Print My Photos'],
    shows: 'Busy uploading your photos... please wait',
    closes: true,
  },
  {
    what: 'the answer to a slot is lost',
    arrange: () => backend.fault({ method: 'PUT', path: '/pictures/', cutAnswer: true }),
    presses: ['Print My Photos'],
    shows: 'Send to 1 address',
  },
  {
    what: 'a payment for more copies is refused',
    arrange: (page) =>
      device(page, 'go', 'UploadingCountdown', { paymentResponse: { resultCode: 'Refused' } }),
    presses: [],
    shows: "Payment wasn't successful",
  },
  {
    what: 'the address is not written',
    arrange: () => backend.fault({ method: 'PUT', path: '/api/pictureOrders/', status: 400 }),
    presses: ['Ok', 'Send to 1 address'],
    shows: 'Something went wrong',
  },
  {
    what: 'the order is not taken',
    arrange: () => backend.fault({ method: 'PUT', path: '/submit', status: 400 }),
    presses: ['OK', 'Send to 1 address'],
    shows: NOT_SENT,
  },
  {
    what: 'the backend is gone',
    arrange: () => backend.halt(),
    presses: ['Try again'],
    shows: NOT_SENT,
  },
  {
    what: 'the app is closed while the order goes off',
    arrange: async () => {
      await backend.restart();
      await backend.fault({ method: 'PUT', path: '/submit', delay: 3000, status: 503 });
    },
    presses: ['Try again'],
    shows: 'Finishing up...',
    closes: true,
  },
  {
    what: 'the answer to the order is lost',
    arrange: () => backend.fault({ method: 'PUT', path: '/submit', cutAnswer: true }),
    presses: ['Print My Photos', 'Send to 1 address'],
    shows: 'All done!',
  },
];

test('whatever goes wrong on the way, the same press goes on, and each photo is printed once', async ({
  page,
}) => {
  test.slow();
  await startApp(page, backend, { as: robin });
  await open(page);
  await choosePhotos(page);
  const made = await crop(page, 'Medium 2');

  for (const { what, arrange, presses, shows, closes } of troubles) {
    await test.step(what, async () => {
      await arrange(page);
      for (const name of presses) await button(page, name).click();
      await expect(page.getByText(shows, { exact: true }).last()).toBeVisible({ timeout: 30_000 });
      if (!closes) return;
      await page.reload();
      await open(page);
    });
  }

  const photos = (await photosOfPhone(10)).reverse();
  const { stored, edited, photos: printed } = await prints();
  expect(printed).toEqual(photos);
  expect(stored.sort()).toEqual([...photos].sort());
  expect(edited.filter(Boolean)).toEqual([edited[2]]);
  expect(made).toContain(edited[2]);
  expect(await parcelsOf((await thisMonth()).orderId)).toHaveLength(1);
});

/** What another phone of the member does: it puts a photo into every slot of this month's set. */
async function fillElsewhere(): Promise<{ uid: string; orderId: string }> {
  const order = await thisMonth();
  const members = await backend.read<Record<string, object>>('tree/PictureOrders');
  const [uid = ''] = Object.entries(members).find(([, orders]) => order.orderId in orders) ?? [];
  const filled = Object.entries(order.pictures ?? {}).map(([id, slot]) => [
    id,
    { ...slot, userPictureId: 'sea' },
  ]);
  const updatedAt = order.updatedAt + 1;
  const changed = { ...order, updatedAt, pictures: Object.fromEntries(filled) };
  await backend.write(`tree/PictureOrders/${uid}/${order.orderId}`, changed);
  return { uid, orderId: order.orderId };
}

/** What another phone of the member sends. */
async function postElsewhere(page: Page, path: string, data: object): Promise<void> {
  const session = await page.request.post(`${backend.url}/cloud/auth/password`, { data: robin });
  const { idToken } = await session.json();
  await page.request.post(`${backend.url}/${path}`, {
    headers: { Authorization: `Bearer ${idToken}` },
    data,
  });
}

/** The member reports a wrong photo there: the set can be changed and sent again. */
const reopenElsewhere = (page: Page, orderId: string) =>
  postElsewhere(page, 'api/issues', {
    fulfillmentID: orderId,
    reason: 'wrong_photo_uploaded',
    metadata: {},
  });

const address = (page: Page, name: string | RegExp) => page.getByRole('checkbox', { name });

/** Where the filled set waits for who is to get it: Robin, Anna or Bram. */
async function openAddresses(page: Page): Promise<{ uid: string; orderId: string }> {
  const order = await fillElsewhere();
  const book = `tree/Addresses/${order.uid}`;
  const home = await backend.read<object>(`${book}/home`);
  for (const name of ['Anna', 'Bram']) {
    await backend.write(`${book}/${name}`, { ...home, addressId: name, fullname: name });
  }
  await startApp(page, backend, { as: robin });
  await open(page);
  await button(page, 'Print My Photos').click();
  await expect(address(page, 'Robin Vermeer')).toBeChecked();
  return order;
}

test('a phone that still shows the set as empty opens it as another one has filled it', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  const choose = page.getByRole('button', { name: 'Choose your product of the month' });
  await expect(choose).toBeVisible();
  await fillElsewhere();
  const { pictures } = await thisMonth();
  await choose.click();
  await expect(button(page, 'Print My Photos')).toBeEnabled();
  expect((await thisMonth()).pictures).toEqual(pictures);
});

test('whoever goes back while the set is being sent has not sent it', async ({ page }) => {
  const { orderId } = await openAddresses(page);
  await backend.fault({ path: `/${orderId}`, delay: 1500 });
  await button(page, 'Send to 1 address').click();
  await device(page, 'goBack');
  await page.waitForTimeout(3000);
  await expect(button(page, 'Print My Photos')).toBeEnabled();
  expect(await parcelsOf(orderId)).toEqual([]);
});

test('a copy for somebody else is paid once, however often the set itself has to be sent, until that is opened again', async ({
  page,
}) => {
  test.slow();
  const { orderId } = await openAddresses(page);
  await address(page, 'Robin Vermeer').click();
  await address(page, 'Anna').click();
  await address(page, 'Bram').click();
  await button(page, 'Send to 2 addresses').click();
  await expect(page.getByRole('heading', { name: 'checkout' }).first()).toBeVisible();
  await expect(address(page, 'Anna').last()).toBeVisible();
  await expect(address(page, 'Robin Vermeer').last()).toBeHidden();

  await backend.fault({ method: 'PUT', path: '/submit', status: 400 });
  await payForCart(page);
  await expect(page.getByText(NOT_SENT)).toBeVisible();
  await button(page, 'Back').click();
  await expect(page.getByText('included')).toHaveCount(2);
  await button(page, 'Send to 2 addresses').click();
  await expect(page.getByRole('heading', { name: 'All done!' })).toBeVisible();
  expect(await parcelsOf(orderId)).toMatchObject([{ address: { addressId: 'Anna' } }]);
  const history = await backend.read<Record<string, Record<string, CheckoutOrder>>>('tree/Orders');
  const copies = Object.values(history).flatMap((orders) =>
    Object.values(orders).flatMap(({ metadata }) => metadata?.reprint ?? []),
  );
  expect(copies).toMatchObject([{ printId: orderId, addresses: ['Bram'] }]);

  await reopenElsewhere(page, orderId);
  await button(page, 'CONTINUE').click();
  await page.getByRole('tab', { name: 'Editing' }).click();
  await page.getByRole('button', { name: /10 photos chosen/ }).click();
  await button(page, 'Print My Photos').click();
  await expect(address(page, 'Anna')).toBeChecked();
  await expect(page.getByText('included')).toHaveCount(1);
  await address(page, 'Bram').click();
  await button(page, 'Send to 2 addresses').click();
  await payForCart(page);
  await expect(page.getByRole('heading', { name: 'All done!' })).toBeVisible();
  expect(await parcelsOf(orderId)).toHaveLength(2);
});

test('the set goes to the address that was chosen last, and copies that nobody pays for leave the cart', async ({
  page,
}) => {
  const { uid, orderId } = await openAddresses(page);
  await address(page, 'Bram').click();
  await button(page, 'Send to 2 addresses').click();
  const carts = async () => {
    const orders = await backend.read<Record<string, CheckoutOrder>>(`tree/Orders/${uid}`);
    return Object.values(orders).filter(({ status }) => status === 'pending');
  };
  await expect.poll(carts).toMatchObject([
    {
      products: [{ sku: '200', units: 0 }],
      metadata: { reprint: [{ printId: orderId, addresses: ['Bram'] }] },
    },
  ]);
  await expect(page.getByRole('heading', { name: 'checkout' }).first()).toBeVisible();
  await device(page, 'goBack');

  await backend.fault({ method: 'PUT', path: `/${orderId}`, delay: 1500, times: 2 });
  await address(page, 'Robin Vermeer').click();
  await address(page, 'Anna').click();
  await address(page, 'Bram').click();
  await button(page, 'Send to 1 address').click();
  await expect(page.getByRole('heading', { name: 'All done!' })).toBeVisible();
  expect(await parcelsOf(orderId)).toMatchObject([{ address: { addressId: 'Anna' } }]);
  expect(await carts()).toMatchObject([{ products: [], metadata: {} }]);
});

test('the cart says where the set goes, also when its copies were taken out and something else is paid', async ({
  page,
}) => {
  const { uid, orderId } = await openAddresses(page);
  await postElsewhere(page, 'orders/', { userId: uid, products: { 720: 1 } });
  for (const name of ['Robin Vermeer', 'Anna', 'Bram']) await address(page, name).click();
  await button(page, 'Send to 2 addresses').click();
  await button(page, 'Remove Originals Set').click();
  await expect(address(page, /^Bram.*Originals Set/s)).toBeHidden();
  await expect(address(page, /^Anna.*Originals Set/s)).toBeVisible();
  await payForCart(page);
  await expect(page.getByRole('heading', { name: 'All done!' })).toBeVisible();
  expect(await parcelsOf(orderId)).toMatchObject([{ address: { addressId: 'Anna' } }]);
});

test('nobody pays for a copy to whom the set itself goes since its address was deleted on another phone', async ({
  page,
}) => {
  const { uid, orderId } = await openAddresses(page);
  for (const name of ['Robin Vermeer', 'Anna', 'Bram']) await address(page, name).click();
  await button(page, 'Send to 2 addresses').click();
  await expect(payButton(page)).toBeVisible();
  await backend.write(`tree/Addresses/${uid}/Anna`, null);
  await device(page, 'moveTo', 'background');
  await device(page, 'moveTo', 'active');
  await button(page, 'Browse products').click();
  await button(page, 'Send to 1 address').click();
  await expect(page.getByRole('heading', { name: 'All done!' })).toBeVisible();
  expect(await parcelsOf(orderId)).toMatchObject([{ address: { addressId: 'Bram' } }]);
});

test('another photo set keeps the photos where their sizes match', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  await open(page);
  await choosePhotos(page);
  const mediums = () =>
    page
      .getByRole('button', { name: /^Medium \d$/ })
      .locator('img')
      .evaluateAll((images) => images.map((image) => image.getAttribute('src')));
  await expect.poll(mediums).toHaveLength(3);
  const before = await mediums();
  await button(page, 'Originals Set').click();
  await page.getByRole('radio', { name: 'Medium & Squares Set' }).click();
  await button(page, 'Yes').click();
  await expect.poll(mediums).toHaveLength(5);
  expect(await mediums()).toEqual(expect.arrayContaining(before));
  await expect(page.getByRole('button', { name: /^Square \d$/ }).locator('img')).toHaveCount(5);
  await expect(button(page, 'Print My Photos')).toBeEnabled();
});
