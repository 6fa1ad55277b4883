import { expect, type Page, test } from '@playwright/test';
import type { PictureOrder } from '../app/pictureOrders/pictureorders/types';
import { startBackend, type TestBackend } from '../backend/testing';
import { device, robin, startApp, startDemoBackend } from './device';

const address = {
  addressId: 'home',
  fullname: 'Anna Vermeer',
  address: 'Nieuwe Rijn 12',
  city: 'Leiden',
  zipcode: '2312 JC',
  countryCode: 'NL',
};

async function openAddressBook(page: Page): Promise<void> {
  await expect(page.getByRole('tab', { name: 'Shop' })).toBeVisible();
  await device(page, 'go', 'ProfileAddresses');
}

test('after a failed read a member finds everything again, and the next one nothing of it', async ({
  page,
}) => {
  const backend = await startBackend();
  const anna = { email: 'anna@fotella.test', password: 'secret1' };
  const ben = { ...anna, email: 'ben@fotella.test' };
  const { uid } = await backend.addMember({ ...anna, name: 'Anna' });
  await backend.write(`tree/Addresses/${uid}/home`, address);
  await backend.addMember({ ...ben, name: 'Ben' });
  await page.addInitScript(() => {
    if (!sessionStorage.getItem('storage fails')) return;
    IDBObjectStore.prototype.getAll = () => {
      throw new Error('The storage fails');
    };
  });
  const annasAddress = page.getByRole('checkbox', { name: 'Nieuwe Rijn' });
  const startWithoutStorage = async (member: typeof anna) => {
    await page.evaluate(() => sessionStorage.setItem('storage fails', 'true'));
    await startApp(page, backend, { as: member });
    await expect(page.getByRole('tab', { name: 'Shop' })).toBeVisible();
    // Whoever leaves the app finds the work of that moment again.
    await device(page, 'moveTo', 'background');
    await page.evaluate(() => sessionStorage.removeItem('storage fails'));
  };

  await startApp(page, backend, { as: anna });
  await openAddressBook(page);
  await expect(annasAddress).toBeVisible();

  // From here on the address book can only show what is stored.
  await backend.fault({ path: '/api/addresses', status: 403, times: 99 });
  await startWithoutStorage(anna);
  await page.reload();
  await openAddressBook(page);
  await expect(annasAddress).toBeVisible();

  await startWithoutStorage(ben);
  await page.reload();
  await openAddressBook(page);
  await expect(page.getByText('Something Went Wrong')).toBeVisible();
  await expect(annasAddress).toBeHidden();
  await backend.stop();
});

for (const [way, signIn] of Object.entries({
  email: async (page: Page) => {
    await page.getByRole('textbox', { name: 'Email' }).fill('anna@fotella.test');
    await page.keyboard.press('Enter');
    await page.getByLabel('Password', { exact: true }).fill('secret1');
    await page.keyboard.press('Enter');
  },
  apple: (page: Page) => page.getByRole('button', { name: /Noor/ }).click(),
})) {
  test(`a storage that keeps silent keeps nobody from signing in with ${way}`, async ({ page }) => {
    const backend = await startBackend();
    await backend.addMember({ email: 'anna@fotella.test', password: 'secret1' });
    await page.addInitScript(() => {
      IDBFactory.prototype.open = () => new EventTarget() as IDBOpenDBRequest;
    });
    await page.goto(`${backend.url}?os=ios`);
    // The start itself waits ten seconds for what is stored.
    await page.getByRole('button', { name: new RegExp(`with ${way}`, 'i') }).click({ timeout: 30_000 });
    await signIn(page);
    await expect(page.getByRole('tab', { name: 'Shop' })).toBeVisible();
    await backend.stop();
  });
}

/** Ticks photos and hands them to the set that is open. */
async function choosePhotos(page: Page, count: number): Promise<void> {
  for (let place = 0; place < count; place += 1) await page.getByRole('checkbox').nth(place).click();
  await page.getByRole('button', { name: 'Done', exact: true }).click();
}

async function openSet(page: Page, backend: TestBackend): Promise<void> {
  const members = await backend.read<Record<string, Record<string, PictureOrder>>>('tree/PictureOrders');
  const sets = Object.values(members).flatMap((it) => Object.values(it));
  const { orderId } = sets.sort((a, b) => b.createdAt - a.createdAt)[0]!;
  await expect(page.getByRole('tab', { name: 'Shop' })).toBeVisible();
  await device(page, 'go', 'PictureOrderTemplateSelection', { orderId, title: 'THIS MONTH' });
}

test('a set can be filled where the browser may keep nothing', async ({ page }) => {
  const backend = await startDemoBackend();
  await page.addInitScript(() => {
    for (const name of ['localStorage', 'sessionStorage', 'indexedDB']) {
      const get = () => {
        throw new DOMException('Site data is blocked', 'SecurityError');
      };
      Object.defineProperty(window, name, { get });
    }
  });
  await page.goto(backend.url);
  await page.getByRole('button', { name: 'sign in with email' }).click();
  await page.getByRole('textbox', { name: 'Email' }).fill(robin.email);
  await page.keyboard.press('Enter');
  await page.getByLabel('Password', { exact: true }).fill(robin.password);
  await page.keyboard.press('Enter');
  await openSet(page, backend);
  await choosePhotos(page, 10);
  await expect(page.getByRole('button', { name: 'Print My Photos' })).toBeEnabled();
  await expect(page.getByRole('button', { name: 'XL 1', exact: true }).locator('img')).toBeVisible();
  await backend.stop();
});

test('of two windows side by side, the one without the focus writes nothing over what was chosen in the other', async ({
  page,
  context,
}) => {
  const backend = await startDemoBackend();
  const print = (window: Page) => window.getByRole('button', { name: 'XL 1', exact: true }).locator('img');
  const other = await context.newPage();
  await startApp(page, backend, { as: robin });
  await other.goto(backend.url);
  for (const window of [page, other]) {
    await expect(window.getByRole('tab', { name: 'Shop' })).toBeVisible();
    // Otherwise every page believes that it has the focus.
    const session = await context.newCDPSession(window);
    await session.send('Emulation.setFocusEmulationEnabled', { enabled: false });
  }
  await page.bringToFront();
  await openSet(page, backend);
  await choosePhotos(page, 3);
  await expect(print(page)).toBeVisible();
  await device(other, 'dispatch', { type: '@f-app/app/TOGGLE_HOME_TAB_TOGGLE' });
  await page.reload();
  await openSet(page, backend);
  await expect(print(page)).toBeVisible();

  await other.bringToFront();
  await openSet(other, backend);
  await expect(print(other)).toBeVisible();
  await backend.stop();
});

test('a record that cannot be drawn keeps nobody out, and costs no photo of a set', async ({ page }) => {
  const backend = await startDemoBackend();
  await startApp(page, backend, { as: robin });
  await openSet(page, backend);
  await choosePhotos(page, 3);
  const print = page.getByRole('button', { name: 'XL 1', exact: true }).locator('img');
  await expect(print).toBeVisible();
  const again = page.getByRole('button', { name: 'Start again' });
  // No load takes its place.
  await backend.fault({ path: '/drafts/list/', status: 403, times: 99 });
  await device(page, 'dispatch', { type: 'updateDrafts_S', payload: { draftItems: { broken: null } } });
  await expect(again).toBeVisible();
  await device(page, 'moveTo', 'background');
  await page.reload();
  await again.click();
  // Everything else comes from the service, also what is only told when it changes.
  await expect(page.getByRole('button', { name: /^Into the hills/ }).first()).toBeVisible();
  for (const _start of ['this one', 'the next']) {
    await openSet(page, backend);
    await expect(print).toBeVisible();
    await expect(again).toHaveCount(0);
    await page.reload();
  }
  await backend.stop();
});
