import { expect, type Page, test } from '@playwright/test';
import type { PhotoBook, PhotoBookPage } from '../app/photoBooks/photoBooks/types';
import type { TestBackend } from '../backend/testing';
import { device, expectRoute, robin, startApp, startDemoBackend } from './device';

let backend: TestBackend;
test.beforeEach(async () => {
  backend = await startDemoBackend();
});
test.afterEach(() => backend.stop());

test('the photos of a month become another set, and no frame yet', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  const month = page.getByRole('button', { name: 'Choose your product of the month' });
  await expect(month).toBeVisible();
  await device(page, 'answerPermission', 'mediaImages', 'blocked');
  await month.click();
  await expect(page.getByText('Allow fotella to see your photos')).toBeVisible();
  await device(page, 'setPermission', 'mediaImages', 'granted');

  const dots = page.getByRole('tablist', { name: 'Swipe to choose' });
  await expect(dots.getByRole('tab')).toHaveCount(7);
  const choose = async (dot: number, title: string) => {
    await dots.getByRole('tab').nth(dot).click();
    const heading = page.getByRole('heading', { name: title });
    await expect(heading).toBeInViewport();
    await heading.locator('xpath=../..').getByRole('button', { name: 'Choose' }).click();
  };
  const dialog = page.getByRole('alertdialog');

  await choose(5, 'Small Classic Frame');
  await expect(dialog).toContainText('Small Classic Frame will be available soon.');
  await dialog.getByRole('button').click();

  await dots.getByRole('tab').nth(4).click();
  const set = page.getByRole('heading', { name: 'Medium & Squares Set' });
  await expect(set).toBeInViewport();
  await set.locator('xpath=../..').getByRole('button', { name: 'Learn more' }).click();
  await expectRoute(page, 'ProductDetail_Modal');
  await page.getByRole('button', { name: 'Close', exact: true }).last().click();
  await expectRoute(page, 'SelectProductCarousel_Modal');
  // What lay under another screen has kept its page.
  await expect(set).toBeInViewport();
  await set.locator('xpath=../..').getByRole('button', { name: 'Choose' }).click();
  await expectRoute(page, 'PhotoSelector');
  await device(page, 'goBack');
  await expect(page.getByRole('button', { name: 'Medium & Squares Set' })).toBeVisible();
});

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('the photos that were chosen for a month become a photo book', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  await page.getByRole('button', { name: 'Choose your product of the month' }).click();
  await button(page, 'Swipe to choose').click();
  await button(page, 'Choose').first().click();
  for (let place = 0; place < 3; place += 1) await page.getByRole('checkbox').nth(place).click();
  await button(page, 'Done').click();
  await button(page, 'Originals Set').click();
  await page.getByRole('tab', { name: 'Photo Books' }).click();
  await page.getByRole('radio', { name: /Pocket Photo Book/ }).click();
  await button(page, 'Convert to photo book').click();
  await expect(page.getByRole('tab', { name: 'Drafts', selected: true })).toBeVisible({ timeout: 30_000 });

  const made = async () => {
    const books = Object.entries(await backend.read<Record<string, PhotoBook>>('tables/documents/storiesV2'));
    const [id, book] = books.find(([, { metadata }]) => metadata?.pictureOrderId) ?? [];
    return { id, status: book?.status };
  };
  await expect.poll(made).toMatchObject({ status: 'ready' });
  const { id } = await made();
  const pages = await backend.read<Record<string, PhotoBookPage>>(`tables/documents/storiesV2/${id}/pages`);
  const contents = Object.values(pages).flatMap(({ e }) => e.map(({ content }) => content));
  const files = await backend.read<object>('tables/files');
  expect(contents.map((content) => content && content in files)).toEqual([true, true, true, '']);

  // It stands for what the member has paid.
  await page.getByRole('button', { name: /^New Photo Book/ }).click({ delay: 700 });
  await expect(page.getByRole('alertdialog')).toContainText('This photo book cannot be deleted');
});
