import { expect, type Page, test } from '@playwright/test';
import type { LoggedEvent } from '../app/platform/watchers/eventLog';
import type { TestBackend } from '../backend/testing';
import { device, expectRoute, robin, sam, startApp, startDemoBackend } from './device';

let backend: TestBackend;
test.beforeEach(async () => {
  backend = await startDemoBackend();
});
test.afterEach(() => backend.stop());

const button = (page: Page, name: string) => page.getByRole('button', { name });
const dialog = (page: Page) => page.getByRole('alertdialog');

/** Opens a page behind the menu. */
async function open(page: Page, entry: string): Promise<void> {
  await page.getByRole('tab', { name: 'Profile' }).click();
  await button(page, entry).click();
}

/** The addresses and mails that the system was handed. */
async function opened(page: Page): Promise<unknown[]> {
  const events = await device<LoggedEvent[]>(page, 'events');
  return events.flatMap(({ watcher, data }) =>
    watcher === 'systemLinks' || watcher === 'mailComposer' ? [data] : [],
  );
}

test('a question finds an answer, its order, or a person', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  await open(page, 'Customer Service');
  const search = page.getByRole('textbox', { name: 'Search for answers...' });
  await search.fill(' Where & WHEN? ');
  await search.blur();
  expect(await opened(page)).toEqual([]);
  await search.press('Enter');
  await expect(search).toHaveValue('');
  await button(page, 'Where is my order?').click();
  await button(page, 'Contact us').click();
  expect(await opened(page)).toEqual([
    { url: `${backend.url}/site/help/search?q=where%20%26%20when%3F` },
    { url: `${backend.url}/site/contact` },
    { to: 'help@fotella.test', subject: 'Subject' },
  ]);
  await button(page, 'Pocket Photo Book').click();
  await expectRoute(page, 'OrderStatus');
});

test('an order history that cannot be loaded says so, and is loaded again', async ({ page }) => {
  await backend.addMember(sam);
  await startApp(page, backend, { as: sam });
  await page.getByRole('tab', { name: 'Profile' }).click();
  await backend.fault({ path: '/orders/user/', status: 400 });
  await button(page, 'Customer Service').click();
  await button(page, "Your last order: We couldn't load this").click();
  await expect(button(page, 'Your last order')).toBeHidden();
  await expect(button(page, 'All orders')).toBeVisible();
});

test('without an account there is help, but nothing about an account', async ({ page }) => {
  await startApp(page, backend, { link: 'fotella://skipOnboarding/drafts' });
  await open(page, 'Customer Service');
  await expect(button(page, 'Contact us')).toBeVisible();
  await expect(button(page, 'All orders')).toBeHidden();
  await device(page, 'goBack');
  await open(page, 'Security & data');
  await expect(button(page, 'Clear app cache')).toBeVisible();
  for (const name of ['Reset password', 'Data deletion request'])
    await expect(button(page, name)).toBeHidden();
});

test('who has an old version is led to the new one, and can sign out and in again', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  await open(page, 'Customer Service');
  await button(page, 'App support').click();
  await expect(button(page, 'Open the web app')).toBeVisible();
  await expect(button(page, 'Update')).toBeHidden();

  await backend.write('documents/appSettings/general', { latestVersion: '4.11.0' });
  await page.reload();
  await open(page, 'Customer Service');
  await button(page, 'App support').click();
  await expect(page.getByText('Latest: 4.11.0')).toBeVisible();
  await button(page, 'Update').click();
  expect(await opened(page)).toEqual([
    { url: 'https://play.google.com/store/apps/details?id=test.fotella.app' },
  ]);
  await button(page, 'Sign out').click();
  await expectRoute(page, 'Onboarding');
});

test('settings say what they do, and keep what was chosen', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  await open(page, 'Notifications & emails');
  const language = button(page, 'Preferred Language');
  const choose = async (name: string) => {
    await language.click();
    await page.getByRole('radio', { name }).click();
  };
  await backend.fault({ method: 'PUT', path: '/profile', status: 400 });
  await choose('Dutch');
  await dialog(page).getByRole('button').click();
  await expect(language).toHaveAccessibleName(/English/);
  await choose('French');
  const codes = async () =>
    Object.values(await backend.read<Record<string, { profile: object }>>('tree/user')).map(
      ({ profile }) => profile,
    );
  await expect.poll(codes).toEqual([expect.objectContaining({ name: 'Robin', languageCode: 'fr' })]);

  const notifications = button(page, 'Manage Notifications');
  await expect(notifications).toContainText('denied');
  await notifications.click();
  await expect(notifications).toContainText('granted');
  expect(await opened(page)).toEqual([]);
  await notifications.click();
  await expect.poll(() => opened(page)).toHaveLength(1);

  await device(page, 'goBack');
  await button(page, 'General settings').click();
  await page.getByRole('switch', { name: 'Show screenshots' }).click();
  await expect(page.getByRole('switch')).toBeChecked();
  await page.reload();
  await open(page, 'General settings');
  await expect(page.getByRole('switch')).toBeChecked();

  await device(page, 'goBack');
  await device(page, 'sharePicture', 'beach.png', '/favicon.ico');
  await button(page, 'Security & data').click();
  await button(page, 'Clear app cache').click();
  await expect(button(page, 'Clear app cache')).toContainText('Done');
});
