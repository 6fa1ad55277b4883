import { expect, type Page, test } from '@playwright/test';
import type { Subscription } from '../app/subscriptions/subscription/types';
import type { TestBackend } from '../backend/testing';
import { device, expectRoute, robin, sam, signIn, startApp, startDemoBackend } from './device';

let backend: TestBackend;
test.beforeEach(async ({ page }) => {
  backend = await startDemoBackend();
  await startApp(page, backend, { as: robin });
  await expect(page.getByRole('tab', { name: 'Shop' })).toBeVisible();
});
test.afterEach(() => backend.stop());

const button = (page: Page, name: string) => page.getByRole('button', { name });
const heading = (page: Page, name: string) => page.getByRole('heading', { name });

async function membership(): Promise<Subscription> {
  const [record] = Object.values(await backend.read<Record<string, Subscription>>('tree/Subscriptions'));
  return record as Subscription;
}

/** The bodies of the requests that pause or cancel. */
function listenForChanges(page: Page): object[] {
  const sent: object[] = [];
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().endsWith('/pause')) sent.push(request.postDataJSON());
  });
  return sent;
}

test('a membership rests for 60 days, and goes on as soon as the member wants', async ({ page }) => {
  const sent = listenForChanges(page);
  await device(page, 'go', 'ProfileSubscription_Modal');
  await device(page, 'go', 'ManageSubscription');
  await button(page, 'Pause subscription').click();
  await page.getByRole('radio', { name: '60 days' }).click();
  await button(page, 'Pause membership').click();
  await expect(page.getByRole('alertdialog')).toContainText('for 60 days');
  await button(page, 'Yes').click();
  await expect(heading(page, 'Your subscription has been paused for 60 days')).toBeVisible();
  expect(sent).toEqual([{ reason: '', comment: '', pauseDuration: 60 }]);
  // On the card of the membership screen, which lies below.
  await expect(page.getByText(/^Paused until/)).toBeAttached();

  await device(page, 'go', 'DeleteUserInfo');
  await button(page, 'Pause my account').click();
  await expect(page.getByRole('alertdialog')).toContainText('you will be charged € 8,95');
  await button(page, 'Cancel').click();

  await device(page, 'go', 'ProfileSubscription_Modal');
  await device(page, 'go', 'PauseMembership', { pausedDuration: '60' });
  await button(page, 'Unpause Subscription').click();
  await expect(page.getByRole('alertdialog')).toContainText('you will be charged € 8,95');
  await button(page, 'resume subscription').click();
  await expect(page.getByRole('dialog', { name: 'Your Membership is Unpaused' })).toBeVisible();
  await expectRoute(page, 'ProfileSubscription');
  await expect(page.getByText(/^Renews/)).toBeVisible();
});

test('who leaves says why, is offered a pause, and leaves once', async ({ page }) => {
  const sent = listenForChanges(page);
  await device(page, 'go', 'DeleteUserInfo');
  await button(page, 'Pause my account').click();
  await page.getByRole('radio', { name: 'Other' }).click();
  await page.getByLabel('Tell us a little more').fill('We are moving house');
  await page.getByRole('radio', { name: 'It was a gift' }).click();
  await button(page, 'continue').click();
  await expect(button(page, 'Pause membership')).toBeVisible();

  const finish = async () => {
    await button(page, 'Finish Cancellation').click();
    await button(page, 'Yes, cancel').dblclick();
  };
  await backend.fault({ path: '/pause', status: 409 });
  await finish();
  await expect(page.getByRole('alertdialog')).toContainText("We couldn't cancel your subscription");
  await button(page, 'OK').click();
  expect(await membership()).toMatchObject({ status: 'active' });

  await backend.fault({ path: '/pause', delay: 500 });
  await finish();
  await expect(heading(page, 'Your subscription has been cancelled!')).toBeVisible();
  expect(sent.slice(1)).toEqual([{ reason: 'was_gift', comment: 'We are moving house' }]);
  await page.clock.setFixedTime(Date.now() + 3_600_000);
  await button(page, 'Reactivate membership').click();
  await expect(page.getByRole('alertdialog')).toContainText('you will be charged € 8,95');
  await button(page, 'Cancel').click();
  await device(page, 'pressBack');
  await expectRoute(page, 'Home_tab');
});

test('nobody pays for coming back without a question, also where no change can be followed live', async ({
  page,
}) => {
  await page.routeWebSocket(/./, (socket) => socket.close());
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Shop' })).toBeVisible();
  await device(page, 'go', 'CancelOffer', { cancelReason: 'other' });
  await button(page, 'Finish Cancellation').click();
  await button(page, 'Yes, cancel').click();
  await expect(heading(page, 'Your subscription has been cancelled!')).toBeVisible();
  await page.clock.setFixedTime(Date.now() + 3_600_000);
  await button(page, 'Reactivate membership').dblclick();
  await expect(page.getByRole('alertdialog')).toContainText('you will be charged € 8,95');
  await button(page, 'Cancel').click();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  expect(await membership()).toMatchObject({ status: 'paused' });
});

test('who signs in on this phone does not leave because somebody else was asked', async ({ page }) => {
  await backend.addMember(sam);
  await device(page, 'go', 'CancelOffer', { cancelReason: 'other' });
  await button(page, 'Finish Cancellation').click();
  await signIn(page, backend, sam);
  await expectRoute(page, 'Home_tab');
  await button(page, 'Yes, cancel').click();
  const events = JSON.stringify(await device(page, 'events'));
  expect(events).toContain('finish_cancellation_yes_selected');
  expect(events).not.toContain('finish_cancellation_handler');
});

test('months that were paid ahead cannot rest, but the membership can end, or go on', async ({ page }) => {
  const { userId } = await membership();
  const payUntil = (month: string) => backend.write(`tree/Subscriptions/${userId}/prepaidUntil`, month);
  await device(page, 'go', 'ManageSubscription');
  await expect(button(page, 'Pause subscription')).toBeVisible();
  await payUntil('2099-05');
  await expect(button(page, 'Pause subscription')).toBeHidden();
  await button(page, 'Cancel subscription').click();
  await page.getByRole('radio', { name: 'It is too expensive' }).click();
  await button(page, 'continue').click();
  await expect(button(page, 'Finish Cancellation')).toBeVisible();
  await expect(button(page, 'Pause membership')).toBeHidden();

  await device(page, 'go', 'ManageSubscription');
  const end = { event: 'subscription-pause', triggerAt: Date.parse('2099-06-05') };
  await backend.write(`tree/ScheduledEvents/${userId}`, { end });
  await payUntil('2099-06');
  await button(page, 'Reactivate subscription').click();
  await expect(page.getByRole('dialog', { name: 'Your Membership is Unpaused' })).toBeVisible();
  expect(await backend.read(`tree/ScheduledEvents/${userId}`)).toBeNull();
});
