import { expect, type Page, test } from '@playwright/test';
import { startBackend, type TestBackend } from '../backend/testing';
import { device, sam, startApp } from './device';

let backend: TestBackend;
test.beforeAll(async () => {
  backend = await startBackend();
  await backend.addMember(sam);
});
test.afterAll(() => backend.stop());

const firstScreen = (page: Page) => page.getByRole('button', { name: 'sign in with email' });
const tabs = (page: Page) => page.getByRole('tab', { name: 'Profile' });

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

test('a step of the start that fails keeps nobody out, and the watchers are there before the member', async ({
  page,
}) => {
  await page.addInitScript(() => {
    window.FontFace = class {
      constructor() {
        throw new Error('No fonts');
      }
    } as never;
  });
  await startApp(page, backend, { as: sam });
  await expect(tabs(page)).toBeVisible();
  await device(page, 'answerTracking', 3);
  const events = await device<{ watcher: string; call: string }[]>(page, 'events');
  const told = events.map(({ watcher, call }) => `${watcher} ${call}`);
  expect(told.indexOf('messaging initialise')).toBeGreaterThan(told.indexOf('monitoring capture'));
  expect(told.indexOf('messaging identify')).toBeGreaterThan(told.indexOf('messaging initialise'));
  expect(told.indexOf('monitoring capture')).toBeGreaterThan(-1);
  expect(events).toContainEqual(
    expect.objectContaining({ call: 'request_app_tracking_auth_status', data: { status: 3 } }),
  );
});
