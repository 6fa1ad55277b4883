/*
 * Makes a baby book for the demo member Robin in the browser and checks that cover, pages and
 * order survive what may come between. Each test starts with tellOfMila, which ends at the choice
 * of the cover photo; from there the tests go different ways. The state of the book is mostly read
 * through expectCover, which opens it again from Drafts.
 */
import { type Browser, expect, type Page, test } from '@playwright/test';
import type { TestBackend } from '../backend/testing';
import { device, expectRoute, robin, startApp, startDemoBackend } from './device';
import { payForCart } from './paying';

let backend: TestBackend;
// A fresh backend for each test: drafts and orders of the same member would otherwise add up and
// upset the lookups by name and the count of orders.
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
  // Pressing on without a name must be stopped with this message.
  await expect(page.getByText('No Name')).toBeVisible();
  // The space at the end is on purpose: later checks expect "Mila" without it, on the cover as
  // well as in the saved book.
  await page.getByRole('textbox', { name: 'Name' }).fill('Mila ');
  await button(page, 'next step').click();
  await button(page, 'Date').click();
  // Only the day is chosen; month and year stay as the picker offers them.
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
  await button(page, /^Mila/).click();
  await expectRoute(page, 'photoBook-details-home');
  await button(page, 'Edit your cover').click();
  await expect(button(page, 'Edit text: Mila')).toBeVisible();
  // The name tells whether the place is filled: "photo 1" with a picture, "photo 1, add photo"
  // without one. As names match exactly, the one cannot pass for the other.
  await expect(button(page, photo)).toBeVisible();
}

/** The birth, with its day. */
async function addFirstPage(page: Page): Promise<void> {
  // Starts in the cover editor, which is where expectCover ends.
  await button(page, 'save cover').click();
  await button(page, 'Add').click();
  await button(page, 'Layout 4').click();
  await button(page, 'Edit text').click();
  await page.getByRole('textbox', { name: 'Title 1' }).fill('5 december 2026');
  await button(page, 'done').click();
  await button(page, 'save spread').click();
}

/**
 * A new browser context shares no storage with the first, so what it shows of the book must have
 * come from the backend.
 */
async function onAnotherDevice(browser: Browser, look: (page: Page) => Promise<void>): Promise<void> {
  const context = await browser.newContext();
  const page = await context.newPage();
  await startApp(page, backend, { as: robin });
  await look(page);
  await context.close();
}

test('a new baby book keeps cover and pages, also after a reload and on another device', async ({
  page,
  browser,
}) => {
  // Triples the time limit, as this test starts the app twice and reloads it.
  test.slow();
  await tellOfMila(page);
  // The second one takes the place of the first.
  for (const place of [3, 4]) await page.getByRole('checkbox').nth(place).click();
  await button(page, 'Done').click();
  await expectRoute(page, 'photoBook-details-home');
  await expect(drawnPhoto(page)).toBeVisible();
  // What is told of the member's way names no child.
  expect(JSON.stringify(await device(page, 'events'))).not.toContain('Mila');
  await page.reload();
  await expectCover(page, 'photo 1');
  await addFirstPage(page);

  const books = async () =>
    Object.values(await backend.read<Record<string, object>>('tables/documents/storiesV2'));
  // Day 5 is written as "05"; month and year are left open because the test never chose them.
  const birthdate = expect.stringMatching(/^05-\d\d-\d{4}$/);
  const metadata = { childName: 'Mila', birthdate, style: 'kinderloom' };
  // Polls because saving may lag behind the screen, and looks for one match among all the books
  // that are stored.
  await expect.poll(books).toContainEqual(expect.objectContaining({ metadata }));
  await onAnotherDevice(browser, async (other) => {
    await expectCover(other, 'photo 1');
    await expect(drawnPhoto(other)).toBeVisible();
    await button(other, 'save cover').click();
    await expect(other.getByText('Daar ben je!')).toBeVisible();
    await expect(other.getByText('5 december 2026')).toBeVisible();
  });
});

test('a baby book is filled, paid, and stands among the orders', async ({ page }) => {
  test.setTimeout(120_000);
  await tellOfMila(page);
  await page.getByRole('checkbox').nth(3).click();
  await button(page, 'Done').click();
  // The counter picks layout and photo alike: spread 2 gets "Layout 2" and the checkbox at index
  // 2, so each of the nine spreads differs.
  for (let spread = 1; spread <= 9; spread += 1) {
    await button(page, 'Add').click();
    await button(page, `Layout ${spread}`).click();
    await button(page, 'Select images').click();
    await page.getByRole('checkbox').nth(spread).click();
    await button(page, 'Done').click();
    await button(page, 'save spread').click();
  }
  await button(page, 'Order book').click({ timeout: 30_000 });
  // It has no title beside the name.
  await button(page, 'Order anyway').click();
  await button(page, 'Continue').click();
  await payForCart(page);
  await button(page, 'Done').click();

  await device(page, 'go', 'OrderHistory');
  // The demo member had one before.
  await expect(page.getByText('1x Pocket Photo Book')).toHaveCount(2);
});

/** The app is gone as soon as the book shows again. */
async function closeAtOnce(page: Page): Promise<void> {
  await page.getByRole('checkbox').nth(3).click();
  // The timer runs in the page and is set before "Done" is pressed. A reload sent from the test
  // would come later and give the app time to finish saving the photo.
  await page.evaluate(() => {
    const timer = setInterval(() => {
      const route = JSON.stringify(window.device?.currentRoute?.());
      if (!route.includes('photoBook-details-home')) return;
      clearInterval(timer);
      location.reload();
    }, 1);
  });
  // Waited for from before the press, since the reload may be over by the time the click returns.
  const reload = page.waitForEvent('load');
  await button(page, 'Done').click();
  await reload;
}

/**
 * What happens at the choice of the photo, and the name that the photo on the cover must have
 * afterwards. The keys complete the titles of the tests.
 */
const endings: Record<string, [end: (page: Page) => Promise<unknown>, photo: string]> = {
  'without a photo': [
    async (page) => {
      await button(page, 'Cancel').click();
      await expectRoute(page, 'photoBook-details-home');
      await page.reload();
    },
    'photo 1, add photo',
  ],
  'when the app was closed before the photo': [(page) => page.reload(), 'photo 1, add photo'],
  'with its photo when that does not get through': [
    async (page) => {
      // The handler neither answers nor ends the request, so the upload hangs instead of failing.
      // The app must go on to the book by itself, for which it gets 20 seconds, and still have the
      // photo after a reload.
      await page.route(/files\/content/, () => {});
      await page.getByRole('checkbox').nth(3).click();
      await button(page, 'Done').click();
      await expect(button(page, 'Edit your cover')).toBeVisible({ timeout: 20_000 });
      await page.reload();
    },
    'photo 1',
  ],
  'with its photo when the app was closed right after it': [closeAtOnce, 'photo 1'],
};

for (const [how, [end, photo]] of Object.entries(endings)) {
  test(`a baby book opens ${how}, and asks no more about the child`, async ({ page }) => {
    await tellOfMila(page);
    await end(page);
    // Expects Drafts to lead straight to the book; questions about the child on the way would fail
    // its check of the route.
    await expectCover(page, photo);
  });
}
