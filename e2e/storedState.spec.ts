import { expect, test } from '@playwright/test';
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

test('the second member after a failed read sees nothing of the first', async ({ page }) => {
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
  const shopTab = page.getByRole('tab', { name: 'Shop' });
  const openAddressBook = async () => {
    await expect(shopTab).toBeVisible();
    await device(page, 'go', 'ProfileAddresses');
  };
  const annasAddress = page.getByRole('checkbox', { name: 'Nieuwe Rijn' });

  await startApp(page, backend, { as: anna });
  await openAddressBook();
  await expect(annasAddress).toBeVisible();

  await page.evaluate(() => sessionStorage.setItem('storage fails', 'true'));
  await startApp(page, backend, { as: ben });
  await expect(shopTab).toBeVisible();

  // Whoever leaves the app finds the work of that moment again.
  await device(page, 'moveTo', 'background');
  await page.evaluate(() => sessionStorage.removeItem('storage fails'));
  // What could not be loaded is shown as it was stored.
  await backend.fault({ path: '/api/addresses', status: 403, times: 99 });
  await page.reload();
  await openAddressBook();
  await expect(page.getByText('Something Went Wrong')).toBeVisible();
  await expect(annasAddress).toBeHidden();
  await backend.stop();
});
