import { expect, type Page, test } from '@playwright/test';
import { startBackend, type TestBackend } from '../backend/testing';

let backend: TestBackend;
test.beforeAll(async () => {
  backend = await startBackend();
});
test.afterAll(() => backend.stop());

const firstScreen = (page: Page) => page.getByRole('button', { name: 'sign in with email' });

test('the splash gives way to the first screen, and the colours follow the device', async ({ page }) => {
  const colors = () => page.screenshot().then((picture) => picture.toString('base64'));
  await page.goto(backend.url, { waitUntil: 'commit' });
  await expect(page.getByTestId('splash_screen')).toBeVisible();
  await expect(firstScreen(page)).toBeVisible();
  const light = await colors();
  await page.emulateMedia({ colorScheme: 'dark' });
  await expect.poll(colors).not.toBe(light);
});

test('a connection lost between splash and app is said, and one press goes on', async ({ page }) => {
  await page.route(/\/App-\w+\.js/, (route) => route.abort());
  await page.goto(backend.url);
  const again = page.getByRole('button', { name: 'Try again' });
  await expect(again).toBeVisible();
  await page.unroute(/\/App-\w+\.js/);
  await again.click();
  await expect(firstScreen(page)).toBeVisible();
});
