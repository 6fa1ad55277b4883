import { expect, type Page, test } from '@playwright/test';
import type { LoggedEvent } from '../app/platform/watchers/eventLog';
import type { TestBackend } from '../backend/testing';
import { device, expectRoute, robin, sam, startApp, startDemoBackend } from './device';

let backend: TestBackend;
test.beforeAll(async () => {
  backend = await startDemoBackend();
  await backend.addMember(sam);
});
test.afterAll(() => backend.stop());

const openMenu = (page: Page) => page.getByRole('tab', { name: 'Profile' }).click();
const entry = (page: Page, name: string) => page.getByRole('button', { name });

async function expectToOpen(page: Page, name: string, route: string): Promise<void> {
  await test.step(name, async () => {
    await entry(page, name).click();
    await expectRoute(page, route);
    await device(page, 'goBack');
  });
}

async function menuEvents(page: Page): Promise<string[]> {
  const events = await device<LoggedEvent[]>(page, 'events');
  const names = events.map(({ data }) => (data as { name?: string } | undefined)?.name ?? '');
  return names.filter((name) => name.startsWith('menu_'));
}

test('a member finds every page behind the menu', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  await openMenu(page);
  await expect(page.getByText('member since 01 May 2024')).toBeVisible();
  for (const [name, route] of [
    ['Print for free!', 'MemberGetMemberScreen_Modal'],
    ['My orders', 'OrderHistory'],
    ['My subscription', 'ProfileSubscription'],
    ['My address book', 'ProfileAddresses'],
    ['Redeem a gift code', 'RedeemGift'],
    ['Personal photo inbox', 'Inbox'],
    ['Earn free prints!', 'MemberGetMemberScreen_Modal'],
    ['Customer Service', 'CustomerService'],
    ['General settings', 'GeneralSettings'],
    ['Security & data', 'SecurityMenu'],
    ['Notifications & emails', 'NotificationsMenu'],
    ['Debug Settings', 'Settings'],
    // The last: leaving it saves the profile, and says so.
    [robin.email, 'UserProfile'],
  ] as const) {
    await expectToOpen(page, name, route);
  }
});

test('without an account the pages about the member lead to creating one', async ({ page }) => {
  await startApp(page, backend, { link: 'fotella://skipOnboarding/drafts' });
  await expect(page.getByRole('tab', { name: 'Drafts' })).toHaveAttribute('aria-selected', 'true');
  await openMenu(page);
  for (const name of ['Sign in', 'My orders', 'My subscription', 'My address book', 'Earn free prints!']) {
    await expectToOpen(page, name, 'SignUp');
  }
  expect(await menuEvents(page)).toEqual([]);
  await expectToOpen(page, 'Customer Service', 'CustomerService');
  await expectToOpen(page, 'Redeem a gift code', 'RedeemGift');
});

test('a member without a plan is offered one', async ({ page }) => {
  await startApp(page, backend, { as: sam });
  let answer = () => {};
  const isPressed = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route('**/eventSchedules/**', (route) => isPressed.then(() => route.continue()));
  await page.reload();
  await openMenu(page);
  // Until the record is there, nobody knows that there is none.
  await entry(page, 'My subscription').click();
  await expectRoute(page, 'ProfileSubscription');
  answer();
  await expect(page.getByText('Your Subscription Benefits')).toBeVisible();
  await device(page, 'goBack');
  await expectToOpen(page, 'My subscription', 'ProductDetail_Modal');
});

test('the fifth tap on the version, and every later one, shows what support asks for', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  await openMenu(page);
  const version = page.getByText(/^v\d/);
  const config = page.getByRole('alertdialog', { name: 'APP CONFIG' });
  for (let tap = 0; tap < 4; tap += 1) await version.click();
  await expect(config).toBeHidden();
  const closeButton = config.getByRole('button', { name: 'Close' });
  for (const close of [() => closeButton.click(), () => page.goBack()]) {
    await version.click();
    await expect(config).toContainText('User ID');
    await close();
    await expect(config).toBeHidden();
  }
  await expect(version).toBeInViewport();
});

test('signing out leads to the sign-in screens', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  await openMenu(page);
  await entry(page, 'Sign out').click();
  await expect(page.getByRole('tablist')).toBeHidden();
  await page.reload();
  await expect(page.getByRole('button', { name: /email/i })).toBeVisible();
});
