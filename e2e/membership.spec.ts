import { expect, type Page, test } from '@playwright/test';
import type { CheckoutOrder } from '../app/shop/shop/types';
import type { Subscription } from '../app/subscriptions/subscription/types';
import type { TestBackend } from '../backend/testing';
import { device, robin, startApp, startDemoBackend, timesTold } from './device';
import { atBank, payButton, payForCart, paymentSheet, payWithCard } from './paying';

let backend: TestBackend;
test.beforeEach(async () => {
  backend = await startDemoBackend();
});
test.afterEach(() => backend.stop());

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const dialog = (page: Page, name: string) => page.getByRole('alertdialog', { name });

/** The demo member's record in a branch of the backend's tree. */
async function ofRobin<Value>(branch: string): Promise<Value> {
  const [value] = Object.values(await backend.read<Record<string, Value>>(`tree/${branch}`));
  return value!;
}

const membership = () => ofRobin<Subscription>('Subscriptions');

async function changeMembership(fields: Partial<Subscription>): Promise<void> {
  const record = await membership();
  await backend.write(`tree/Subscriptions/${record.userId}`, { ...record, ...fields });
}

async function openMembership(page: Page): Promise<void> {
  await startApp(page, backend, { as: robin });
  await expect(page.getByRole('tablist').first()).toBeVisible();
  await device(page, 'go', 'ProfileSubscription');
  await expect(page.getByText('Your Subscription Benefits')).toBeVisible();
}

test('who pays by the month can pay ahead; a paused membership goes on in green', async ({ page }) => {
  await openMembership(page);
  const rows = ['Change payment method', 'Pay ahead and save', 'Earn free prints!', 'Manage subscription'];
  for (const row of rows) await expect(button(page, row)).toBeVisible();

  const pausedUntil = Date.now() + 60 * 86_400_000;
  await changeMembership({ packageId: '8', status: 'paused', pausedAt: Date.now(), pausedUntil });
  await expect(page.getByRole('heading', { name: 'Family Subscription' })).toBeVisible();
  await expect(page.getByText(/^Paused until/)).toBeVisible();
  await expect(button(page, 'Pay ahead and save')).toBeHidden();

  await button(page, 'Manage subscription').click();
  await dialog(page, 'Resume Subscription').getByRole('button', { name: 'resume subscription' }).click();
  await expect(page.getByText('Your Membership is Unpaused')).toBeVisible();
  await expect(page.getByText(/^Renews/)).toBeVisible();
  await expect(page.locator('img[src*=membership_active]')).toBeAttached();
});

test('a year ahead is one press, one sheet and one "Success!"', async ({ page }) => {
  await openMembership(page);
  await button(page, 'Pay ahead and save').click();
  await page.getByRole('tab', { name: '2 / 2' }).click();
  const plan = button(page, 'Switch to annual billing');

  await backend.fault({ path: 'checkout/session', status: 400 });
  await plan.click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(paymentSheet(page)).toBeHidden();

  await plan.dblclick();
  await expect(paymentSheet(page)).toHaveCount(1);
  await expect(paymentSheet(page)).toContainText('€ 89,00');
  await page.goBack();
  await dialog(page, 'Canceled').getByRole('button', { name: 'OK' }).click();
  await device(page, 'go', 'Cart');
  await expect(payButton(page)).toContainText('€ 89,00');
  await expect(paymentSheet(page)).toBeHidden();

  await device(page, 'go', 'UpsellMembership');
  await page.getByRole('tab', { name: '2 / 2' }).click();
  await plan.click();
  await backend.setWaits({ laterWork: 60_000 });
  await payWithCard(page);
  await atBank(page);
  await dialog(page, 'Success!').getByRole('button', { name: 'OK' }).click();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  // The membership has not changed yet, but nobody is asked to pay for the year again.
  await expect(plan).toBeHidden();
  expect((await membership()).packageId).toBe('2');
  await backend.setWaits({ clockAhead: 60_000 });
  await expect(page.getByText(/^Renews .* 2\d{3}$/)).toBeVisible();
  expect((await membership()).packageId).toBe('7');
  expect(await timesTold(page, 'purchase')).toBe(1);
});

test('the plan with a scrapbook goes to the member, who is asked where that is when nothing is known', async ({
  page,
}) => {
  const { userId } = await membership();
  await startApp(page, backend, { as: robin });
  await expect(page.getByRole('tablist').first()).toBeVisible();
  await device(page, 'openLink', 'fotella://manage_subscription');
  await button(page, 'Pay ahead and save').click();
  await button(page, 'Continue!').click();
  await expect(paymentSheet(page)).toContainText('€ 109,00');
  await page.goBack();
  await dialog(page, 'Canceled').getByRole('button', { name: 'OK' }).click();

  const [order] = Object.values(await ofRobin<Record<string, CheckoutOrder>>('Orders')).slice(-1);
  expect(order).toMatchObject({ addressId: 'home', products: [{ sku: '3', units: 1 }] });
  await backend.write(`tree/Orders/${userId}/${order?.id}`, { ...order, addressId: undefined });
  await backend.write(`tree/user/${userId}/metadata/activeAddress`, '');
  await button(page, 'Continue!').click();
  await button(page, /Nieuwe Rijn/).click();
  await payWithCard(page);
  await atBank(page);
  await expect(dialog(page, 'Success!')).toBeVisible();
  expect(await backend.read(`tree/Orders/${userId}/${order?.id}/addressId`)).toBe('home');
});

test('another payment method costs a cent in the cart, and changes nothing else', async ({ page }) => {
  await openMembership(page);
  const before = await membership();
  const change = button(page, 'Change payment method');
  await backend.fault({ path: '/orders', method: 'POST', status: 400 });
  await change.click();
  await expect(page.getByRole('alert')).toBeVisible();

  await change.click();
  await expect(payButton(page)).toContainText('€ 0,01');
  await payForCart(page);
  await expect(page.getByRole('heading', { name: 'Thank you for your order!' })).toBeVisible();
  await backend.setWaits({ clockAhead: 60_000 });
  expect(await membership()).toEqual(before);
});
