import { expect, type Page, test } from '@playwright/test';
import type { TestBackend } from '../backend/testing';
import { device, robin, startApp, startDemoBackend } from './device';

let backend: TestBackend;
test.beforeEach(async () => {
  backend = await startDemoBackend();
});
test.afterEach(() => backend.stop());

const photos = (page: Page) => page.getByRole('button', { name: /\.jpg$/ });
const button = (page: Page, name: string) => page.getByRole('button', { name });

async function openInbox(page: Page): Promise<void> {
  await page.getByRole('tab', { name: 'Profile' }).click();
  await button(page, 'Personal photo inbox').click();
}

test('a member looks at shared photos and deletes two of them for good', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  await openInbox(page);
  await expect(page.getByText('You’ve received 3 photos')).toBeVisible();
  await photos(page).first().click();
  await expect(page.getByRole('img', { name: 'The whole photo' }).last()).toBeVisible();
  await page.goBack();

  await photos(page).first().click({ delay: 700 });
  await button(page, 'Delete Photos').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click();
  const choices = page.getByRole('checkbox');
  await choices.nth(1).click();
  await expect(choices.and(page.locator('[aria-checked=true]'))).toHaveCount(2);
  await button(page, 'Delete Photos').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Delete 2 photos' }).click();
  await expect(choices).toHaveCount(1);

  const stored = async () =>
    Object.keys(await backend.read<object>('tables/files')).filter((path) => path.startsWith('shared/'));
  await expect.poll(stored).toHaveLength(2);
  await page.reload();
  await openInbox(page);
  await expect(page.getByText('You’ve received one photo')).toBeVisible();
  await expect(photos(page)).toHaveCount(1);
});

test('a photo that was brought nearer stays so while it is moved by quick swipes', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  await openInbox(page);
  // The spinner of a photo that is on its way lies where one taps.
  await backend.fault({ path: '/tulips.jpg', delay: 1000 });
  await button(page, 'tulips.jpg').click();
  const photo = page.getByRole('img', { name: 'The whole photo' }).last();
  const width = async () => Math.round((await photo.boundingBox())!.width);
  await expect.poll(width).toBe(390);
  await page.mouse.dblclick(195, 420);
  await expect.poll(width).toBe(975);
  for (const way of [-80, 80]) {
    await page.mouse.move(195, 420);
    await page.mouse.down();
    await page.mouse.move(195 + way, 420, { steps: 4 });
    await page.mouse.up();
  }
  await page.waitForTimeout(500);
  expect(await width()).toBe(975);
});

test('a photo that cannot be deleted comes back, and the member reads so', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  await openInbox(page);
  await photos(page).first().click({ delay: 700 });
  await page.route('**/files/content/shared/**', (route) => route.abort());
  await button(page, 'Delete Photos').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Delete photo' }).click();
  await expect(page.getByText('A photo could not be deleted')).toBeVisible();
  await expect(page.getByRole('checkbox')).toHaveCount(3);
});

test('what other apps hand over is shown until the member clears it', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  await openInbox(page);
  await expect(photos(page)).toHaveCount(3);
  await device(page, 'sharePicture', 'Forest.png', `${backend.url}/favicon.ico`);
  await page.goBack();
  await openInbox(page);
  await expect(button(page, 'Forest.png')).toBeVisible();
  await button(page, 'Clear All').click();
  await expect(button(page, 'Forest.png')).toBeHidden();
  await expect(photos(page)).toHaveCount(3);
});

test('an inbox that cannot be listed says so, and loads when asked again', async ({ page }) => {
  await backend.fault({ path: '/files/list/shared', status: 403, times: 2 });
  await startApp(page, backend, { as: robin });
  await openInbox(page);
  await button(page, 'Try again').click();
  await expect(photos(page)).toHaveCount(3);
});
