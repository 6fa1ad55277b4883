import { expect, type Page, test } from '@playwright/test';
import type { LoggedEvent } from '../app/platform/watchers/eventLog';
import type { TestBackend } from '../backend/testing';
import { device, expectRoute, robin, sam, signIn, startApp, startDemoBackend } from './device';

let backend: TestBackend;
test.beforeAll(async () => {
  backend = await startDemoBackend();
  await backend.addMember(sam);
});
test.afterAll(() => backend.stop());

const button = (page: Page, name: string) => page.getByRole('button', { name });
const code = (page: Page) => page.getByText(/^FRIEND-\w+$/);

async function openInvitation(page: Page): Promise<void> {
  await page.getByRole('tab', { name: 'Profile' }).click();
  await button(page, 'Print for free!').click();
}

const events = async (page: Page) =>
  (await device<LoggedEvent[]>(page, 'events'))
    .filter(({ watcher, call }) => watcher === 'analytics' && /mgm|user_error/.test(call))
    .map(({ call }) => call);

test('a member copies the code, and a friend who taps the shared link finds it', async ({ page }) => {
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await startApp(page, backend, { as: robin });
  await openInvitation(page);
  const own = await code(page).innerText();
  await button(page, 'Copy code').click();
  await expect(page.getByText('Your code has been copied')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(own);

  // The sheet is used, then closed, and then does not open.
  await page.evaluate(() => {
    const ends = [undefined, new DOMException('', 'AbortError'), new Error('There is no sheet')];
    navigator.share = async ({ text } = {}) => {
      document.title = text ?? '';
      const end = ends.shift();
      if (end) throw end;
    };
  });
  for (const _ of ['used', 'closed']) await button(page, 'Share your code').click();
  const link = `${backend.url}/site/en/redeem?couponCode=${own}`;
  expect(await page.title()).toMatch(/^Hi! .* Visit the website to claim your free month\. http/);
  expect((await page.title()).endsWith(` ${link}`)).toBe(true);
  await button(page, 'Share your code').click();
  await page.getByRole('alertdialog', { name: 'Oops!' }).getByRole('button').click();
  expect(await events(page)).toEqual([
    'menu_mgm_selected',
    'mgm_copy',
    ...['mgm_share', 'mgm_share_select'],
    'mgm_share',
    ...['mgm_share', 'user_error'],
  ]);

  await page.goto(link);
  await expect(page.getByText(own)).toBeVisible();
});

test('no invitation goes out without a code, and a known one serves without a connection', async ({
  page,
}) => {
  await startApp(page, backend, { as: robin });
  await backend.fault({ path: '/mgmIncentives/', status: 403 });
  await openInvitation(page);
  await expect(button(page, 'Share your code')).toBeDisabled();
  await button(page, 'Try again').click();
  const own = await code(page).innerText();

  await page.evaluate(() => {
    navigator.clipboard.writeText = async () => {
      throw new Error('Not allowed');
    };
  });
  await button(page, 'Copy code').click();
  await page.getByRole('alertdialog', { name: 'Something Went Wrong' }).getByRole('button').click();
  await expect(page.getByText('Your code has been copied')).toBeHidden();
  await button(page, 'Close').click();

  await page.context().setOffline(true);
  await openInvitation(page);
  await expect(code(page)).toHaveText(own);
  await expect(button(page, 'Share your code')).toBeEnabled();
  await page.context().setOffline(false);
  await button(page, 'Close').click();

  await signIn(page, backend, sam);
  await expect(page.getByRole('tab', { name: 'Shop' })).toHaveAttribute('aria-selected', 'true');
  await openInvitation(page);
  await expect(code(page)).toBeVisible();
  await expect(code(page)).not.toHaveText(own);
});

test('who has no account is asked to create one', async ({ page }) => {
  await startApp(page, backend, { link: 'fotella://skipOnboarding/drafts' });
  await expect(page.getByRole('tab', { name: 'Drafts' })).toHaveAttribute('aria-selected', 'true');
  await openInvitation(page);
  await expectRoute(page, 'SignUp');
  expect(await events(page)).toEqual([]);
  await device(page, 'goBack');

  // A guest's code would end with the guest: a link waits for the account, too.
  await device(page, 'openLink', 'fotella://mgm');
  await expectRoute(page, 'SignUp');
  // Also when the app was closed on the way, but not at every start from then on.
  await page.evaluate(() => sessionStorage.clear());
  await page.reload();
  await button(page, 'SKIP').click();
  await expectRoute(page, 'SignUp');
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Shop' })).toBeVisible();
  await page.waitForTimeout(1500);
  await expectRoute(page, 'Home_tab');
  await device(page, 'openLink', 'fotella://mgm');
  await button(page, 'sign in with email').click();
  await page.getByRole('textbox', { name: 'Email' }).fill('invites@example.com');
  await button(page, 'Next').click();
  await page.getByLabel('Password', { exact: true }).fill('secret1');
  await button(page, 'Next').click();
  await expect(code(page)).toBeVisible();
});
