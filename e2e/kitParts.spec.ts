/*
 * Tests single components on the kit page in a real browser. One backend serves all tests of the
 * file, and each test opens the page anew, so no test sees what another one pressed. Most find
 * their part by the name of its region, act as a user would, and then wait for what the page
 * shows.
 */
import { expect, type Page, test } from '@playwright/test';
import type { TestBackend } from '../backend/testing';
import { device } from './device';
import { startKitBackend } from './kit/backend';

let backend: TestBackend;

test.beforeAll(async () => {
  backend = await startKitBackend();
});
test.afterAll(() => backend.stop());
test.beforeEach(({ page }) => page.goto(backend.url));

/**
 * The match is exact because names are otherwise compared by substring and without case:
 * 'Carousel' would also find 'Endless carousel'.
 */
const section = (page: Page, name: string) => page.getByRole('region', { name, exact: true });

test('a carousel turns page by page, and an endless one comes round', async ({ page }) => {
  const drafts = section(page, 'Carousel');
  await drafts.scrollIntoViewIfNeeded();
  await drafts.getByRole('tab', { name: '3 / 4' }).click();
  await expect(drafts.getByText('In the middle')).toHaveText('In the middle: Page 7');
  // Nine tenths in sight is enough, so a fraction of a point at the edge does not fail the test.
  await expect(drafts.getByRole('img', { name: 'Page 7' })).toBeInViewport({ ratio: 0.9 });

  const reviews = section(page, 'Endless carousel');
  await reviews.scrollIntoViewIfNeeded();
  const current = () => reviews.getByRole('tab', { selected: true });
  // The wheel turns whatever is under the pointer, so the pointer has to be over the carousel
  // first.
  await reviews.getByRole('img', { name: 'Page 1', exact: true }).hover();
  // Starts on page 1. After '4 / 4' the same turn to the right must give '1 / 4', and one more
  // shows that it goes on from there.
  for (const next of ['2 / 4', '3 / 4', '4 / 4', '1 / 4', '2 / 4']) {
    await page.mouse.wheel(200, 0);
    await expect(current()).toHaveAccessibleName(next);
    // Until it has come to rest on the page.
    await page.waitForTimeout(600);
  }
});

test('a progress bar never runs backwards', async ({ page }) => {
  const progress = section(page, 'Progress');
  const bar = progress.getByRole('progressbar', { name: 'Upload' });
  await expect(bar).toHaveAttribute('aria-valuenow', '40');
  await progress.getByRole('button', { name: 'Further' }).click();
  await expect(bar).toHaveAttribute('aria-valuenow', '80');
  await progress.getByRole('button', { name: 'Back' }).click();
  // 40 went up to 80 before; the press on 'Back' offers less, and the bar has to stay at 80.
  await expect(bar).toHaveAttribute('aria-valuenow', '80');
});

test('one of several choices counts', async ({ page }) => {
  const choice = section(page, 'Single choice');
  await choice.getByRole('radio', { name: '30 days' }).click();
  // Chosen by keyboard after the first was chosen by mouse, so both ways are covered. The check
  // below also fails if two are checked, as an expectation on a locator allows one match.
  await choice.getByRole('radio', { name: '60 days' }).press('Enter');
  await expect(choice.getByRole('radio', { checked: true })).toHaveAccessibleName(
    '60 days, Two sets of photos',
  );
});

test('an order gets a title of twenty characters at most', async ({ page }) => {
  const title = section(page, 'Order title');
  await title.getByRole('button').click();
  await expect(title.getByRole('textbox')).toBeFocused();
  // Types 25 characters. 'Our summer by the ' takes 18 of the 20, so 'se' is the last that fits.
  await page.keyboard.type('Our summer by the seaside');
  await expect(title.getByText('0 characters')).toBeVisible();
  await page.keyboard.press('Enter');
  await expect(title.getByRole('button')).toHaveText('Our summer by the se');
});

test('a header leads to the name of an order, and its buttons answer', async ({ page }) => {
  const headers = section(page, 'Headers');
  // Pressed one after the other, as each writes its name to the same line; 'Next' is the last and
  // has to be the one that stays.
  for (const name of ['Profile', 'save', 'Next']) await headers.getByRole('button', { name }).click();
  await expect(headers.getByText('Last: Next')).toBeVisible();
  await headers.getByRole('button', { name: 'Actions' }).click();
  // Looked up in the whole page and not in the region, unlike the button that opens the actions.
  await page.getByRole('button', { name: 'Rename Order' }).click();
  await headers.getByRole('textbox').fill('Our summer');
  await page.keyboard.press('Enter');
  await expect(headers.getByText('Last: Our summer')).toBeVisible();
});

test('a film of a product plays', async ({ page }) => {
  const film = section(page, 'Filled boxes').locator('video');
  await film.scrollIntoViewIfNeeded();
  // The time moves on only while the film plays, so a film that merely loaded would stay at 0 and
  // fail.
  await expect.poll(() => film.evaluate((it: HTMLVideoElement) => it.currentTime)).toBeGreaterThan(0);
});

test('an image of the web is kept on the device, with a small copy', async ({ page }) => {
  const images = section(page, 'Kept images');
  await images.getByRole('img', { name: 'Copy', exact: true }).waitFor();
  await images.getByRole('button').click();
  const small = images.getByRole('img', { name: 'Small copy' }).last();
  // naturalWidth is the width of the image file itself, whatever size it is drawn at, so this
  // shows that the copy really is smaller.
  await expect.poll(() => small.evaluate((img: HTMLImageElement) => img.naturalWidth)).toBe(200);
});

test('a message can be read while the keyboard is open', async ({ page }) => {
  await section(page, 'Links and toasts').getByRole('button', { name: 'Show a toast' }).click();
  const toast = page.getByRole('alert');
  // The lower edge of the toast, measured anew with each call, so that it can be polled while the
  // toast moves.
  const foot = async () => {
    const { y, height } = (await toast.boundingBox())!;
    return y + height;
  };
  expect(await foot()).toBe(844);
  await device(page, 'showKeyboard', 300);
  // The keyboard takes 300 points, and 844 - 300 = 544: the toast has to stand right on top of it.
  await expect.poll(foot).toBe(544);
});

test('an open sheet holds the focus, and gives it back', async ({ page }) => {
  const opener = page.getByRole('button', { name: 'Open a sheet' });
  // Pressing a key on the opener focuses it first, which gives the sheet an element to return the
  // focus to.
  await opener.press('Enter');
  const sheet = page.getByRole('dialog', { name: 'First sheet' });
  await expect(sheet).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(sheet.getByRole('button')).toBeFocused();
  // Out of the page, and into it again.
  for (let step = 0; step < 4; step += 1) {
    await page.keyboard.press('Tab');
    // Counts focused elements inside the sections behind the sheet. Focus may leave for the
    // browser itself, so the test asks where it is not, instead of where it is.
    expect(await page.locator('[role=region] :focus').count()).toBe(0);
  }
  await page.keyboard.press('Escape');
  await expect(opener).toBeFocused();
  await expect(sheet).toBeHidden();
});

test('another photo set is one press away, and a campaign shows in the price of a plan', async ({ page }) => {
  const shop = section(page, 'Shop');
  await shop.getByRole('button', { name: 'Purchase extra photo set' }).click();
  await expect(shop.getByText('1 in the cart after 1 orders')).toBeVisible();
  // The two prices stand in elements of their own, and their texts are joined without a space when
  // compared.
  await expect(shop.getByRole('button', { name: /Classic Plan/ })).toContainText('€ 6,58€ 7,41');
});
