/*
 * Pays for carts through the payment sheet and the bank's page and checks that an order is paid at
 * most once, whatever happens to answers, sheets or devices. The `member` helper fills and reads
 * the cart with requests of its own, apart from the app under test. The tests then compare the
 * words on screen with the stored payment attempts and with how often the app has reported a
 * checkout or a purchase.
 */
import { expect, type Page, test } from '@playwright/test';
import type { TestBackend } from '../backend/testing';
import { robin, startApp, startDemoBackend, timesTold } from './device';
import { atBank, payButton, payForCart, paymentSheet, payWithCard } from './paying';

let backend: TestBackend;
test.beforeEach(async () => {
  backend = await startDemoBackend();
});
test.afterEach(() => backend.stop());

/** What a member does on another device. */
async function member(page: Page) {
  // Signs in by request and not through the page, so the cart can be filled before the app has
  // started.
  const answer = await page.request.post(`${backend.url}/cloud/auth/password`, { data: robin });
  const { uid, idToken } = await answer.json();
  const headers = { authorization: `Bearer ${idToken}` };
  return {
    fillCart: async (content: object) => {
      const data = { userId: uid, ...content };
      return (await page.request.post(`${backend.url}/orders/`, { data, headers })).json();
    },
    cart: async () =>
      (await page.request.get(`${backend.url}/orders/user/${uid}/pending`, { headers })).json(),
    // Reads the stored payments straight from the backend, so a second attempt shows up even where
    // the app says nothing of it.
    attempts: (orderId: number) => backend.read<unknown[]>(`tree/Payments/${uid}/${orderId}`),
  };
}

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const heading = (page: Page, name: string) => page.getByRole('heading', { name });

const openCart = (page: Page) => page.getByRole('tab', { name: /Cart/ }).click();

/**
 * The button pressed at the bank, the heading that follows, and whether the order counts as
 * bought. A pending payment and one whose money arrives later count too.
 */
const ends: [choice: string | RegExp, title: string, isPaid?: boolean][] = [
  ['Refuse the payment', 'Your payment is refused. Please try again with another payment method.'],
  ['Cancel the payment', 'Payment Cancelled'],
  ['Let something go wrong', 'Payment Error'],
  ['Leave the payment pending', 'Your payment is pending', true],
  ['Pay, and let the money arrive later', "We're processing your payment", true],
  [/^Pay €/, 'Thank you for your order!', true],
];

test('each end of a payment has its own words, and what was not paid stays in the cart', async ({ page }) => {
  test.slow();
  const { fillCart, cart } = await member(page);
  await startApp(page, backend, { as: robin });
  let purchases = 0;
  for (const [choice, title, isPaid] of ends) {
    // Runs in each round, because an order that was paid has left the cart. The id is kept to
    // recognise the cart afterwards.
    const { id } = await fillCart({ products: { 720: 1 } });
    await openCart(page);
    await payForCart(page, choice);
    await expect(heading(page, title)).toBeVisible();
    // Three of the six ends count, so the number of purchases goes 0, 0, 0, 1, 2, 3, while a
    // checkout is begun in all six rounds.
    if (isPaid) purchases += 1;
    expect((await cart())?.id).toBe(isPaid ? undefined : id);
    expect(await timesTold(page, 'purchase')).toBe(purchases);
    await button(page, isPaid ? 'Done' : 'try again').click();
  }
  expect(await timesTold(page, 'begin_checkout')).toBe(ends.length);
});

test('whoever leaves the sheet keeps the cart, and two quick presses open one sheet', async ({ page }) => {
  const { fillCart, attempts } = await member(page);
  const { id } = await fillCart({ products: { 720: 1 } });
  await startApp(page, backend, { as: robin });
  await openCart(page);
  await payButton(page).dblclick();
  await expect(paymentSheet(page)).toHaveCount(1);
  // Back closes the sheet before anything is chosen, which the app treats as a cancelled payment.
  await page.goBack();
  await expect(page.getByRole('alertdialog', { name: 'Canceled' })).toBeVisible();
  await button(page, 'OK').click();
  expect(await timesTold(page, 'begin_checkout')).toBe(1);

  await page.reload();
  await openCart(page);
  await payForCart(page);
  await expect(heading(page, 'Thank you for your order!')).toBeVisible();
  // The sheet that was left has made no attempt of its own; the one found here belongs to the
  // payment after the reload.
  expect(await attempts(id)).toHaveLength(1);
});

test('an answer that was lost is asked for again, and nothing is paid twice', async ({ page }) => {
  const { fillCart, attempts } = await member(page);
  const { id } = await fillCart({ products: { 720: 1 } });
  await startApp(page, backend, { as: robin });
  await openCart(page);
  await payButton(page).click();
  await payWithCard(page);
  // The payment is made, and then the service is out of reach for as long as the sheet is open.
  await backend.fault({ path: '_dropin/result', cutAnswer: true });
  await backend.fault({ path: '_dropin/result', status: 503, times: 100 });
  await atBank(page);
  await expect(paymentSheet(page)).toContainText('No answer yet');
  await page.goBack();
  // Back does not count as a cancellation here: the app finds out that the order was paid and says
  // so.
  await expect(heading(page, 'Thank you for your order!')).toBeVisible();
  expect(await attempts(id)).toHaveLength(1);
  expect(await timesTold(page, 'purchase')).toBe(1);
});

test('an order that was paid on one device cannot be paid on another', async ({ page, browser }) => {
  const { fillCart, attempts } = await member(page);
  const { id } = await fillCart({ products: { 720: 1 } });
  // A page made by the browser itself has its own storage and session, which makes it a second
  // device.
  const other = await browser.newPage();
  // Both devices reach the bank's page before either pays, so the second one holds a sheet for an
  // order that was still open.
  for (const each of [page, other]) {
    await startApp(each, backend, { as: robin });
    await openCart(each);
    await payButton(each).click();
    await payWithCard(each);
  }
  await atBank(page);
  await expect(heading(page, 'Thank you for your order!')).toBeVisible();
  await atBank(other);
  await expect(other.getByRole('alertdialog')).toContainText('This order was already placed.');
  expect(await attempts(id)).toHaveLength(1);
  // The device that came too late must not report a purchase.
  expect(await timesTold(other, 'purchase')).toBe(0);
});

test('an order that costs nothing needs no sheet, also when its answer is lost', async ({ page }) => {
  const { fillCart } = await member(page);
  // The discount code brings the price to zero, so the order takes the free checkout and no sheet
  // opens.
  await fillCart({ products: { 200: 1 }, discountCode: 'GIFTPRINTS' });
  await startApp(page, backend, { as: robin });
  await openCart(page);
  await backend.fault({ path: 'checkout/free', cutAnswer: true });
  // Two quick presses and a lost answer together must still end in a single purchase.
  await payButton(page).dblclick();
  await expect(heading(page, 'Thank you for your order!')).toBeVisible();
  expect(await timesTold(page, 'purchase')).toBe(1);
});
