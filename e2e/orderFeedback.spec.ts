import { expect, test } from '@playwright/test';
import type { OrderRating } from '../app/support/orderFeedback/types';
import { startBackend, type TestBackend } from '../backend/testing';
import { device, robin, startApp } from './device';

let backend: TestBackend;
/** The order that was delivered last. */
let orderId: string;
test.beforeEach(async () => {
  backend = await startBackend({ demo: true });
  const questions = await backend.read<Record<string, { orderId: string }>>('tables/documents/notifications');
  orderId = Object.values(questions)[0]?.orderId ?? '';
});
test.afterEach(() => backend.stop());

/** By order. */
async function ratings(): Promise<Record<string, OrderRating>> {
  const byMember = await backend.read<Record<string, Record<string, OrderRating>> | null>(
    'tree/OrderRatings',
  );
  return Object.values(byMember ?? {})[0] ?? {};
}

test('a member says what was wrong with an order, and is not asked again', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('radio', { name: '2 / 5' }).click();
  await expect.poll(ratings).toEqual({ [orderId]: { orderId, rating: 2 } });

  for (const reason of ['Order was damaged', 'Order not received', 'Order was damaged']) {
    await sheet.getByRole('checkbox', { name: reason }).click();
  }
  await sheet.getByRole('textbox').fill('The envelope was empty.');
  await backend.fault({ method: 'POST', path: '/statistics/orders', status: 400 });
  await sheet.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await sheet.getByRole('button', { name: 'Continue' }).click();
  await expect(sheet).toContainText('Your feedback is valuable');
  expect(Object.values(await ratings())).toEqual([
    { orderId, rating: 2, reason: ['not_received'], comment: 'The envelope was empty.' },
  ]);

  await sheet.getByRole('button', { name: 'Continue' }).click();
  await expect(sheet).toBeHidden();
  expect(await backend.read('tables/documents/notifications')).toEqual({});
});

test('the next order waits its turn, and nobody is asked on the page for ratings', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  const sheet = page.getByRole('dialog');
  await expect(sheet).toBeVisible();
  const [first] = Object.values(await backend.read<Record<string, object>>('tables/documents/notifications'));
  const ask = (id: string) =>
    backend.write(`documents/notifications/${id}`, { ...first, status: 'pending', orderId: id });
  const hasAskedFor = (id: string) =>
    expect.poll(async () => JSON.stringify(await device(page, 'events'))).toContain(`"orderId":"${id}"`);

  await ask('second');
  await hasAskedFor('second');
  await sheet.getByRole('radio', { name: '5 / 5' }).click();
  await expect.poll(async () => Object.keys(await ratings())).toEqual([orderId]);

  await device(page, 'go', 'OrderFeedback', { orderId });
  await expect(sheet).toBeHidden();
  await ask('0-third');
  await hasAskedFor('0-third');
  await expect(sheet).toBeHidden();
});

test('the question goes with the member', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  await expect(page.getByRole('dialog')).toBeVisible();
  await device(page, 'pressQuickAction', 'sign_out');
  await expect(page.getByRole('button', { name: 'SKIP' })).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});
