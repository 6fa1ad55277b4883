/*
 * Drives the app in a browser through address book, profile, password change and account deletion,
 * against one backend process that all tests here share. Each test first creates its own member,
 * so that no test meets another's data. What the screen shows is then often compared with the
 * backend's tree or with a direct sign-in. Faults are set just before the step that they should
 * hit; the tests count on each one being spent on a single request, so that the next try gets
 * through.
 */
import { expect, type Page, test } from '@playwright/test';
import type { Address } from '../app/account/addresses/types';
import { startBackend, type TestBackend } from '../backend/testing';
import { device, startApp } from './device';

/**
 * The addressId is also the key under which an address is written to the tree, so the addresses of
 * one member need different ones.
 */
const home = {
  addressId: 'home',
  fullname: 'Robin Vermeer',
  address: 'Nieuwe Rijn 12',
  city: 'Leiden',
  zipcode: '2312 JC',
  countryCode: 'NL',
};
const work = { ...home, addressId: 'work', address: 'Oudegracht 158', city: 'Utrecht', zipcode: '3511 AZ' };

let backend: TestBackend;
let members = 0;
test.beforeAll(async () => {
  backend = await startBackend();
});
test.afterAll(() => backend.stop());

const summer = { ...home, addressId: 'summer', address: 'Strandweg 3', city: 'Domburg', zipcode: '4357 AB' };

/** There while nothing covers the first screen. */
const shopTab = (page: Page) => page.getByRole('tab', { name: 'Shop' });

/** Opens the app as a new member. */
async function startAsMember(page: Page, addresses: Address[] = []) {
  members += 1;
  const member = { email: `member${members}@fotella.test`, password: 'secret1', name: 'Robin' };
  const profile = { surname: 'Vermeer', countryCode: 'NL', languageCode: 'en' };
  const { uid } = await backend.addMember({ ...member, ...profile });
  // Written past the app and before it starts, so that it finds the addresses on its first load.
  for (const address of addresses) {
    await backend.write(`tree/Addresses/${uid}/${address.addressId}`, address);
  }
  // The first address given becomes the active one. Without addresses nothing is written, which
  // leaves a member who has none.
  if (addresses[0]) {
    await backend.write(`tree/user/${uid}/metadata/activeAddress`, addresses[0].addressId);
  }
  // The last of what is asked for at the start: faults are meant for later requests.
  const isLoaded = page.waitForResponse(/countries\/redirect/);
  await startApp(page, backend, { as: member });
  await expect(shopTab(page)).toBeVisible();
  // The wait was set up before the app started, as an answer that came earlier would otherwise be
  // missed.
  await isLoaded;
  return { ...member, uid };
}

/**
 * The name must match as a whole when it is a string; "exact" has no effect on a pattern, which
 * may match a part.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
/**
 * A part of the name is enough here, so "Kade 5" finds the row whatever else its label holds.
 */
const addressRow = (page: Page, name: string) => page.getByRole('checkbox', { name });
const answer = (page: Page, choice: string) =>
  page.getByRole('alertdialog').getByRole('button', { name: choice }).click();

/**
 * Waits for the first screen, so it can follow directly on a start or a reload.
 */
async function openAddressBook(page: Page) {
  await expect(shopTab(page)).toBeVisible();
  await device(page, 'go', 'ProfileAddresses');
}

/**
 * Asks the backend itself, so the result does not depend on what the app still remembers of a
 * session.
 */
const canSignIn = async (page: Page, email: string, password: string) =>
  (await page.request.post(`${backend.url}/cloud/auth/password`, { data: { email, password } })).ok();

/**
 * Needs the address form open with manual entry not yet chosen, and leaves the pressing of "add
 * address" to the test. Street and house number are saved as one line: "Kade" and "5" become "Kade
 * 5".
 */
async function fillAddress(page: Page, { zipcode = '1234 AB', street = 'Kade' } = {}) {
  await button(page, 'Enter Address Manually').click();
  await field(page, 'Name *').fill('Robin Vermeer');
  await field(page, 'Address *').fill(street);
  await field(page, 'House Number *').fill('5');
  await field(page, 'Postal Code *').fill(zipcode);
  await field(page, 'City *').fill('Leiden');
}

/** An order flow asks where something goes; what it is told is kept in the page. */
const askForAddress = (page: Page) =>
  page.evaluate(() => {
    // The callback has to be made inside the page, because a function cannot be passed from the
    // test into evaluate.
    const go = window.device?.go as unknown as (route: string, params: object) => void;
    const onAddressSelection = (address: object) => Object.assign(window, { chosen: address });
    go('ShippingAddressesModal', { onAddressSelection });
  });
/**
 * Undefined until the order flow has been told an address, and again after a reload, since it is
 * kept on the window.
 */
const chosenAddress = (page: Page) => page.evaluate(() => (window as { chosen?: Address }).chosen);

test('who has no address yet is led to the form, and comes back with the new one', async ({ page }) => {
  await startAsMember(page);
  await askForAddress(page);
  // Small letters make the postal code invalid: the form has to refuse it, say why and put the
  // focus on that field.
  await fillAddress(page, { zipcode: '1234 ab' });
  await button(page, 'add address').click();
  await expect(page.getByRole('alert')).toContainText('two capital letters');
  await expect(field(page, 'Postal Code *')).toBeFocused();

  await field(page, 'Postal Code *').fill('1234 AB');
  await expect(page.getByRole('alert')).toBeHidden();
  await button(page, 'add address').click();
  await expect(shopTab(page)).toBeVisible();
  expect(await chosenAddress(page)).toMatchObject({ address: 'Kade 5', zipcode: '1234 AB' });

  // Looked up before and after a reload, which shows that the address was saved and not just
  // handed to the order flow.
  await openAddressBook(page);
  await expect(addressRow(page, 'Kade 5')).toBeVisible();
  await page.reload();
  await openAddressBook(page);
  await expect(addressRow(page, 'Kade 5')).toBeVisible();
});

test('who has addresses picks one', async ({ page }) => {
  await startAsMember(page, [home, work]);
  await askForAddress(page);
  await button(page, /Oudegracht 158/).click();
  await expect(shopTab(page)).toBeVisible();
  // Compares the whole address, its addressId included, so a mix of two addresses would fail.
  expect(await chosenAddress(page)).toEqual(work);
});

test('the address that was chosen last becomes the primary one, which cannot be deleted', async ({
  page,
}) => {
  const { uid } = await startAsMember(page, [home, summer, work]);
  await openAddressBook(page);
  await expect(addressRow(page, 'Nieuwe Rijn')).toBeChecked();
  // Holds the first save for a second, so that Oudegracht is pressed while the choice of Strandweg
  // is still under way. The later choice must win, whichever answer comes last.
  await backend.fault({ method: 'PUT', path: `/api/users/${uid}/metadata`, delay: 1000 });
  await addressRow(page, 'Strandweg').click();
  await addressRow(page, 'Oudegracht').click();
  await expect(addressRow(page, 'Oudegracht')).toHaveAttribute('aria-busy', 'true');
  await expect(addressRow(page, 'Oudegracht')).toBeChecked();

  // The reload drops what the page assumed while it was busy; the row that is checked now comes
  // from what was saved.
  await page.reload();
  await openAddressBook(page);
  await expect(addressRow(page, 'Oudegracht')).toBeChecked();
  await expect(addressRow(page, 'Nieuwe Rijn')).not.toBeChecked();

  // The primary address has no delete button, so the first button belongs to Nieuwe Rijn, and to
  // Strandweg once that is gone. After both rounds no button is left, though the row of Oudegracht
  // still is.
  for (const name of ['Nieuwe Rijn', 'Strandweg']) {
    await button(page, 'Delete address').first().click();
    await answer(page, 'OK');
    await expect(addressRow(page, name)).toBeHidden();
  }
  await expect(addressRow(page, 'Oudegracht')).toBeVisible();
  await expect(button(page, 'Delete address')).toBeHidden();
});

test('a found place fills the form, its flat included', async ({ page }) => {
  const { uid } = await startAsMember(page);
  await device(page, 'go', 'EditAddress', { state: 'new' });
  await field(page, 'Fill out your new address').fill('station cambr');
  await button(page, /Station Road 31/).click();
  // The member is from the Netherlands, so this country can only have come from the found place.
  await expect(button(page, 'Country *: United Kingdom')).toBeVisible();
  await field(page, 'Name *').fill('Robin Vermeer');
  await button(page, 'add address').click();
  // Polls because the save may still be running after the press. The values are taken without
  // their keys, as the new id is not known here, and the list must hold exactly one address.
  await expect
    .poll(() => backend.read<object>(`tree/Addresses/${uid}`).then(Object.values))
    .toMatchObject([
      { address: 'Station Road', address2: '31 Flat 4', zipcode: 'CB1 2JW', countryCode: 'GB' },
    ]);
});

test('an address that could not be saved stays in the form, and one more press saves it once', async ({
  page,
}) => {
  const { uid } = await startAsMember(page);
  await device(page, 'go', 'EditAddress', { state: 'new' });
  await fillAddress(page);
  // Fails the first save only. The form must keep what was typed, so that the second press can
  // send it without filling it in again.
  await backend.fault({ method: 'POST', path: `/api/addresses/${uid}`, status: 500 });
  await button(page, 'add address').click();
  await answer(page, 'OK');
  await expect(field(page, 'Address *')).toHaveValue('Kade');
  await button(page, 'add address').click();
  await expect(shopTab(page)).toBeVisible();
  // Counts the keys in the tree: a first try that had been stored after all, or a press that saved
  // twice, would give 2.
  expect(Object.keys(await backend.read<object>(`tree/Addresses/${uid}`))).toHaveLength(1);
});

test('without a list of countries the form says so and tries again', async ({ page }) => {
  await startAsMember(page);
  // Set before the form opens, since opening it is what asks for the countries. The press on
  // "Refresh Page" then asks again and gets them.
  await backend.fault({ path: '/api/countries', status: 403 });
  await device(page, 'go', 'EditAddress', { state: 'new' });
  await button(page, 'Refresh Page').click();
  await expect(field(page, 'Fill out your new address')).toBeVisible();

  // The request fails once more, but now after a list has been received: the form has to offer
  // Belgium without a press on "Refresh Page".
  await backend.fault({ path: '/api/countries', status: 403 });
  await device(page, 'goBack');
  await device(page, 'go', 'EditAddress', { state: 'new' });
  await button(page, 'Enter Address Manually').click();
  await button(page, 'Country *: Netherlands').click();
  await page.getByRole('radio', { name: 'Belgium' }).click();
  await expect(button(page, 'Country *: Belgium')).toBeVisible();
});

test('the profile is saved by its button and on leaving', async ({ page }) => {
  const { uid } = await startAsMember(page);
  await device(page, 'go', 'UserProfile');
  await field(page, 'First Name').fill('Roberta');
  // The first press on save is refused, which must leave the typed name in its field for the
  // second press.
  await backend.fault({ method: 'PUT', path: `/api/users/${uid}/profile`, status: 403 });
  await button(page, 'save').click();
  await expect(page.getByRole('alertdialog', { name: 'Something Went Wrong' })).toBeVisible();
  await answer(page, 'OK');
  await expect(field(page, 'First Name')).toHaveValue('Roberta');
  await button(page, 'save').click();
  await expect(page.getByRole('alertdialog', { name: 'Profile updated' })).toBeVisible();
  await answer(page, 'OK');

  await field(page, 'Surname').fill('Visser');
  // Leaving saves too. This time that save fails, and "Stay" must bring the member back to the
  // form with the surname still in it.
  await backend.fault({ method: 'PUT', path: `/api/users/${uid}/profile`, status: 403 });
  await page.getByTestId('go_back_button').click();
  await answer(page, 'Stay');
  await expect(field(page, 'Surname')).toHaveValue('Visser');
  // Leaves by the browser's own way back instead of the button in the app. The fault is spent by
  // now, so this save goes through.
  await page.goBack();
  await answer(page, 'OK');
  await expect(shopTab(page)).toBeVisible();
  // Holds both changes: the name from the button and the surname from leaving. Other fields of the
  // profile are not compared.
  expect(await backend.read(`tree/user/${uid}/profile`)).toMatchObject({
    name: 'Roberta',
    surname: 'Visser',
  });
});

test('a new password needs the current one', async ({ page }) => {
  const { email } = await startAsMember(page);
  await device(page, 'go', 'EditPassword');
  // The member was created with "secret1", so this one is wrong while the two new ones agree: only
  // the current password can be the reason for the refusal.
  await field(page, 'current password').fill('secret9');
  await field(page, 'new password').fill('secret2');
  await field(page, 'repeat new password').fill('secret2');
  await button(page, 'Save password').click();
  await expect(field(page, 'current password')).toHaveAccessibleDescription('Current password incorrect!');

  await field(page, 'current password').fill('secret1');
  await button(page, 'Save password').click();
  await expect(page.getByText('Password changed!')).toBeVisible();
  // The old password must have stopped working as well; a check of the new one alone would not
  // show that.
  expect([await canSignIn(page, email, 'secret1'), await canSignIn(page, email, 'secret2')]).toEqual([
    false,
    true,
  ]);
});

test('a member who types the word and confirms is gone for good, also when the answer is lost', async ({
  page,
}) => {
  const { email, password, uid } = await startAsMember(page, [home]);
  await openAddressBook(page);
  await expect(addressRow(page, 'Nieuwe Rijn')).toBeVisible();
  await device(page, 'go', 'DeleteUserInfo');
  const word = field(page, 'Type "DELETE" to confirm');
  const confirmation = button(page, 'I want to delete my account');
  // The word counts only in capitals, so the button stays away for "delete".
  await word.fill('delete');
  await expect(confirmation).toBeHidden();
  await word.fill('DELETE');

  // A refused deletion has to be reported and must leave the account usable, which the sign-in
  // after it shows.
  await backend.fault({ method: 'DELETE', path: `/api/auth/${uid}`, status: 403 });
  await confirmation.click();
  await answer(page, 'Delete');
  await expect(page.getByRole('alertdialog', { name: 'Something Went Wrong' })).toBeVisible();
  await answer(page, 'OK');
  expect(await canSignIn(page, email, password)).toBe(true);

  // Here the backend deletes the account but its answer never arrives. The app must end up signed
  // out without an error, instead of taking the lost answer for a failure.
  await backend.fault({ method: 'DELETE', path: `/api/auth/${uid}`, cutAnswer: true });
  await confirmation.click();
  await answer(page, 'Delete');
  await expect(button(page, 'SKIP')).toBeVisible();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  expect(await canSignIn(page, email, password)).toBe(false);

  // The same page goes on with another member, whose address book must show nothing of the one who
  // is gone.
  await startAsMember(page);
  await openAddressBook(page);
  await expect(page.getByText('Your address book is empty')).toBeVisible();
});
