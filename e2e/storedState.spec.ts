import { expect, type Page, test } from '@playwright/test';
import { startBackend } from '../backend/testing';
import { device, startApp } from './device';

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

test('a storage that keeps silent keeps nobody from signing in', async ({ page }) => {
  const backend = await startBackend();
  await backend.addMember({ email: 'anna@fotella.test', password: 'secret1' });
  await page.addInitScript(() => {
    IDBFactory.prototype.open = () => new EventTarget() as IDBOpenDBRequest;
  });
  await page.goto(backend.url);
  // The start itself waits ten seconds for what is stored.
  await page.getByRole('button', { name: 'sign in with email' }).click({ timeout: 30_000 });
  await page.getByRole('textbox', { name: 'Email' }).fill('anna@fotella.test');
  await page.keyboard.press('Enter');
  await page.getByLabel('Password', { exact: true }).fill('secret1');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('tab', { name: 'Shop' })).toBeVisible();
  await backend.stop();
});
