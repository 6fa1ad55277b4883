import { expect, type Page, test } from '@playwright/test';
import type { TestBackend } from '../backend/testing';
import { device, expectRoute, robin, sam, signIn, startApp, startDemoBackend } from './device';
import { signedInRoutes, walk } from './routes';

let backend: TestBackend;
test.beforeAll(async () => {
  backend = await startDemoBackend();
});
test.afterAll(() => backend.stop());

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true }).first();
const openLink = (page: Page, link: string) => device(page, 'openLink', link);

test('every route of the signed-in app opens by name, under its title, and leads back', async ({ page }) => {
  test.slow();
  await startApp(page, backend, { as: robin });
  await expect(tab(page, 'Shop')).toBeVisible();
  await walk(page, await signedInRoutes(page, backend));
});

test('every route of the sign-in screens opens by name, under its title, and leads back', async ({
  page,
}) => {
  await startApp(page, backend);
  await expectRoute(page, 'Onboarding');
  const { signIn } = await device<{ signIn: string[][] }>(page, 'routes');
  await walk(page, signIn);
});

test('the tabs answer a press, and the back key leads to the first one', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  for (const name of ['Drafts', 'Cart', 'Profile']) {
    await tab(page, name).click();
    await expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');
    await expect(tab(page, 'Shop')).toHaveAttribute('aria-selected', 'false');
  }
  await page.goBack();
  await expect(tab(page, 'Shop')).toHaveAttribute('aria-selected', 'true');
});

test('the cross of a flow leaves all of it', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  await expect(tab(page, 'Shop')).toBeVisible();
  await device(page, 'go', 'RedeemCode');
  await device(page, 'go', 'RedeemProductChoice', { code: 'GIFT' });
  await expect(heading(page, 'Choose Your Plan')).toBeInViewport();
  await page.getByRole('button', { name: 'Close' }).last().click();
  await expectRoute(page, 'Home_tab');
});

test('a route can take the place of all that is open', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  await tab(page, 'Profile').click();
  await device(page, 'go', 'UserProfile');
  await device(page, 'changeStack', 'RootStackScreen');
  await expectRoute(page, 'Home_tab');
  await device(page, 'goBack');
  await expect(tab(page, 'Shop')).toHaveAttribute('aria-selected', 'true');
});

test('a double click on what closes a page leaves the tab below alone', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  await expect(tab(page, 'Shop')).toBeVisible();
  await device(page, 'go', 'PauseMembership', { pausedDuration: 30 });
  await page.getByRole('button', { name: 'Keep it paused' }).dblclick();
  await expect(tab(page, 'Shop')).toHaveAttribute('aria-selected', 'true');
});

test.describe('links', () => {
  test('move the signed-in app, from wherever it is', async ({ page }) => {
    const [photoBookId] = Object.keys(await backend.read<object>('tables/documents/storiesV2'));
    await startApp(page, backend, { as: robin });
    await expect(tab(page, 'Shop')).toBeVisible();
    for (const [link, route] of [
      ['fotella://drafts', 'Drafts'],
      ['fotella://orderHistory/O1', 'OrderHistory'],
      ['https://fotella.test/any/page?redirect=cart', 'Cart'],
      ['fotella://redeem', 'RedeemGift'],
      [`fotella://photoBooks/${photoBookId}`, 'photoBook-details-home'],
      ['fotella://photoBooks', 'Drafts'],
      ['fotella://mgm', 'MemberGetMemberScreen_Modal'],
      // Back to the tabs, and to the one that was open.
      ['fotella://home', 'Drafts'],
    ] as const) {
      await openLink(page, link);
      await expectRoute(page, route);
    }
    await expect(tab(page, 'Profile')).toHaveCount(1);
    const events = JSON.stringify(await device(page, 'events'));
    expect(events.split('"photo_book_selected"')).toHaveLength(2);
  });

  test('ask the page that they close', async ({ page }) => {
    await backend.addMember(sam);
    await startApp(page, backend, { as: sam });
    await expect(tab(page, 'Shop')).toBeVisible();
    await device(page, 'go', 'UserProfile');
    const firstName = page.getByRole('textbox', { name: 'First Name' });
    await firstName.fill('Roberta');
    await backend.fault({ method: 'PUT', path: '/profile', status: 403 });
    await openLink(page, 'fotella://drafts');
    await page.getByRole('alertdialog').getByRole('button', { name: 'Stay' }).click();
    await expect(firstName).toHaveValue('Roberta');
    // From a page above it, too.
    await openLink(page, 'fotella://mgm');
    await expectRoute(page, 'MemberGetMemberScreen_Modal');
    await openLink(page, 'fotella://drafts');
    await expectRoute(page, 'Drafts');
    expect(JSON.stringify(await backend.read('tree/user'))).toContain('Roberta');
  });

  test('that nobody knows do nothing, and no link is written down with its secrets', async ({ page }) => {
    const errors: Error[] = [];
    page.on('pageerror', (error) => errors.push(error));
    await startApp(page, backend, { as: robin });
    await expect(tab(page, 'Shop')).toBeVisible();
    for (const link of [
      'fotella://',
      'fotella://constructor/x',
      'fotella://__proto__',
      'fotella://pay/return?MD=secret&PaRes=secret',
      '%%%?%%%=%&&=',
      'javascript:alert(1)',
      'https://',
    ]) {
      await openLink(page, link);
    }
    await expectRoute(page, 'Home_tab');
    expect(errors).toEqual([]);
    expect(JSON.stringify(await device(page, 'events'))).not.toContain('secret');
  });

  test('that come before the first screen wait for it', async ({ page }) => {
    await backend.fault({ method: 'GET', path: '/api/users', delay: 4000, times: 1 });
    await startApp(page, backend, { as: robin });
    await page.waitForFunction(() => window.device?.openLink);
    await openLink(page, 'fotella://orderHistory/O1');
    await expectRoute(page, 'OrderHistory');
  });

  test('decide where the app starts for a person who signs in after them', async ({ page }) => {
    await startApp(page, backend, { link: 'fotella://cart' });
    await expectRoute(page, 'Onboarding');
    await signIn(page, backend, robin);
    await expect(tab(page, 'Cart')).toHaveAttribute('aria-selected', 'true');
  });

  test('with a gift are opened once their reader has made an account', async ({ page }) => {
    await startApp(page, backend, { link: 'fotella://redeem' });
    await expect(page.getByRole('button', { name: 'sign in with email' })).toBeVisible();
    // The app is closed on the way; the next start comes without the link.
    await page.evaluate(() => sessionStorage.clear());
    await page.reload();
    await page.getByRole('button', { name: 'sign in with email' }).click();
    await page.getByRole('textbox', { name: 'Email' }).fill('gifted@example.com');
    await page.getByRole('button', { name: 'Next' }).click();
    await page.getByLabel('Password', { exact: true }).fill('secret1');
    await page.getByRole('button', { name: 'Next' }).click();
    await expectRoute(page, 'RedeemGift');
    await expect(page.getByRole('button', { name: 'redeem code' })).toBeVisible();
    // Once only.
    await page.reload();
    await expect(tab(page, 'Shop')).toBeVisible();
    await page.waitForTimeout(1500);
    await expectRoute(page, 'Home_tab');
  });

  test('can let a person in who has not signed in, at the prices of their country', async ({ page }) => {
    const catalogues: string[] = [];
    page.on('response', async (answer) => {
      if (answer.url().includes('/products')) catalogues.push(await answer.text().catch(() => ''));
    });
    await startApp(page, backend, { link: 'fotella://skipOnboarding/drafts' });
    await expect(tab(page, 'Drafts')).toHaveAttribute('aria-selected', 'true');
    await expect.poll(() => catalogues.at(-1)).toContain('GBP');
  });
});

test('a member signs out from the home screen of the phone', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  await expect(tab(page, 'Shop')).toBeVisible();
  await device(page, 'pressQuickAction', 'sign_out');
  await expectRoute(page, 'Onboarding');
  await expect(page.getByRole('tab')).toHaveCount(0);
  expect(await device(page, 'quickActions')).toEqual([]);
});

test('a member who takes the place of another finds nothing of them open', async ({ page }) => {
  const next = { email: 'next@fotella.test', password: 'secret1' };
  await backend.addMember(next);
  await startApp(page, backend, { as: robin });
  await expect(tab(page, 'Shop')).toBeVisible();
  await device(page, 'go', 'UserProfile');
  await expect(page.getByRole('textbox', { name: 'First Name' })).toHaveValue('Robin');
  await signIn(page, backend, next);
  await expectRoute(page, 'Home_tab');
  await device(page, 'go', 'UserProfile');
  await expect(page.getByRole('textbox', { name: 'First Name' })).toHaveValue('');
});

test('tabs and pages say so while there is no connection', async ({ page, context }) => {
  await startApp(page, backend, { as: robin });
  await expect(tab(page, 'Shop')).toBeVisible();
  const banner = page.getByText('No Internet Access').last();
  await context.setOffline(true);
  await expect(banner).toBeInViewport();
  await device(page, 'go', 'ProductDetail', { productSku: '200' });
  await expect(banner).toBeInViewport();
  await context.setOffline(false);
  await expect(page.getByText('No Internet Access')).toHaveCount(0);
});

test('the browser’s Back still works after one press too many on the first tab', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  // A tab of its own has no page before this one.
  const [app] = await Promise.all([page.waitForEvent('popup'), page.evaluate(() => void open('/'))]);
  await expect(tab(app, 'Shop')).toBeVisible();
  await app.evaluate(() => history.back());
  await tab(app, 'Profile').click();
  await app.getByRole('button', { name: 'My address book' }).click();
  await expectRoute(app, 'ProfileAddresses');
  await app.evaluate(() => history.back());
  await expectRoute(app, 'Profile');
});

test('the sheet that asks for an address holds the focus until it is left', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  await tab(page, 'Profile').click();
  await device(page, 'go', 'ShippingAddressesModal', {});
  const sheet = page.getByRole('dialog', { name: 'Where can we send it to?' });
  await expect(sheet).toBeFocused();
  await sheet.getByRole('button', { name: 'Add a new address' }).click();
  await expectRoute(page, 'EditAddress');
  await expect(sheet.getByLabel('Fill out your new address').last()).toBeFocused();
  // One step at a time, as the back key.
  await page.keyboard.press('Escape');
  await expectRoute(page, 'ShippingAddresses');
  await page.keyboard.press('Escape');
  await expect(tab(page, 'Profile')).toBeFocused();
});

test('a long page ends above the buttons of the phone', async ({ page, context }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  const bar = 48;
  const phone = await context.newCDPSession(page);
  await phone.send('Emulation.setSafeAreaInsetsOverride', { insets: { bottom: bar } });
  await startApp(page, backend, { as: robin });
  await expect(tab(page, 'Shop')).toBeVisible();
  await device(page, 'go', 'ProfileSubscription');
  const last = page.getByRole('button', { name: 'Manage subscription' });
  await last.scrollIntoViewIfNeeded();
  const { y, height } = (await last.boundingBox())!;
  expect(y + height).toBeLessThanOrEqual(640 - bar);
});

test('the keyboard presses tabs by the space bar, and reaches only the one that is shown', async ({
  page,
}) => {
  await startApp(page, backend, { as: robin });
  await tab(page, 'Cart').focus();
  await page.keyboard.press('Space');
  await expect(tab(page, 'Cart')).toHaveAttribute('aria-selected', 'true');
  for (let presses = 0; presses < 5; presses += 1) {
    await page.keyboard.press('Tab');
    await expect(page.locator('[aria-hidden="true"] :focus')).not.toBeAttached();
  }
});
