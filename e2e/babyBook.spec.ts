import { type Browser, expect, type Page, test } from '@playwright/test';
import type { TestBackend } from '../backend/testing';
import { expectRoute, robin, startApp, startDemoBackend } from './device';

let backend: TestBackend;
test.beforeEach(async () => {
  backend = await startDemoBackend();
});
test.afterEach(() => backend.stop());

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** From the shop to the choice of the first photo. */
async function tellOfMila(page: Page): Promise<void> {
  await startApp(page, backend, { as: robin });
  await page
    .getByRole('button', { name: /Kinderloom/ })
    .first()
    .click();
  await button(page, 'Create photo book').click();
  await button(page, 'next step').click();
  await expect(page.getByText('No Name')).toBeVisible();
  await page.getByRole('textbox', { name: 'Name' }).fill('Mila ');
  await button(page, 'next step').click();
  await button(page, 'Date').click();
  await page.getByRole('combobox', { name: 'day' }).selectOption('5');
  await button(page, 'Confirm').click();
  await button(page, 'Add a photo').click();
  await expectRoute(page, 'PhotoSelector');
}

/** Files of the device have such addresses; the pictures of the cover itself come with the app. */
const drawnPhoto = (page: Page) => page.locator('img[src^="blob:"]').last();

/** As it stands in the book that Drafts leads to. */
async function expectCover(page: Page, photo: string): Promise<void> {
  await page.getByRole('tab', { name: 'Drafts' }).click();
  await button(page, /^New Photo Book/).click();
  await expectRoute(page, 'photoBook-details-home');
  await button(page, 'Edit your cover').click();
  await expect(button(page, 'Edit text: Mila')).toBeVisible();
  await expect(button(page, photo)).toBeVisible();
}

async function onAnotherDevice(browser: Browser, look: (page: Page) => Promise<void>): Promise<void> {
  const context = await browser.newContext();
  const page = await context.newPage();
  await startApp(page, backend, { as: robin });
  await look(page);
  await context.close();
}

test('a new baby book has name and photo on its cover, also after a reload and on another device', async ({
  page,
  browser,
}) => {
  await tellOfMila(page);
  await page.getByRole('checkbox').nth(3).click();
  await button(page, 'Done').click();
  await expectRoute(page, 'photoBook-details-home');
  await expect(drawnPhoto(page)).toBeVisible();
  await page.reload();
  await expectCover(page, 'photo 1');

  const books = async () =>
    Object.values(await backend.read<Record<string, object>>('tables/documents/storiesV2'));
  const birthdate = expect.stringMatching(/^05-\d\d-\d{4}$/);
  const metadata = { childName: 'Mila', birthdate, style: 'kinderloom' };
  await expect.poll(books).toContainEqual(expect.objectContaining({ metadata }));
  await onAnotherDevice(browser, async (other) => {
    await expectCover(other, 'photo 1');
    await expect(drawnPhoto(other)).toBeVisible();
  });
});

test('a baby book opens without a photo, too, and asks about the child only once', async ({ page }) => {
  await tellOfMila(page);
  await button(page, 'Cancel').click();
  await expectRoute(page, 'photoBook-details-home');
  await page.reload();
  await expectCover(page, 'photo 1, add photo');
});
