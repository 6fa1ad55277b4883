/*
 * Checks the member's order history, from the list through the page of one order to the help with
 * it, including slow, empty and refused answers. Each test has its own demo backend. Orders are
 * read from or written to its tree before the app starts, and the expected texts are worked out
 * from those same records.
 */
import { expect, test } from '@playwright/test';
import type { CheckoutOrder } from '../app/shop/shop/types';
import type { TestBackend } from '../backend/testing';
import { device, expectRoute, robin, startApp, startDemoBackend } from './device';

let backend: TestBackend;
test.beforeEach(async () => {
  backend = await startDemoBackend();
});
test.afterEach(() => backend.stop());

/** Copies of the photo album that the demo member has bought, numbered from 2001. */
async function buyAgain(count: number): Promise<CheckoutOrder> {
  // Orders lie under the member's uid and then under the order id. The uid found here also leads
  // to the payments.
  const members = await backend.read<Record<string, Record<string, CheckoutOrder>>>('tree/Orders');
  const [uid, orders] = Object.entries(members)[0]!;
  const album = Object.values(orders).find(({ products }) => products[0]?.sku === '720')!;
  const payments = await backend.read(`tree/Payments/${uid}/${album.id}`);
  // With a count of 200 the ids run from 2001 to 2200, so the test below looks for "Order 2200" as
  // the newest.
  const ids = Array.from({ length: count }, (_, place) => 2001 + place);
  const forEach = (value: (id: number) => unknown) => Object.fromEntries(ids.map((id) => [id, value(id)]));
  // The orders the member already had are spread in first. A copy differs from the album in its id
  // alone.
  await backend.write(`tree/Orders/${uid}`, { ...orders, ...forEach((id) => ({ ...album, id })) });
  // The copies get the payments of the album, so that their pages can tell how they were paid.
  await backend.write(
    `tree/Payments/${uid}`,
    forEach(() => payments),
  );
  return album;
}

test('200 orders are there at once, and each opens with all that is known of it', async ({ page }) => {
  const album = await buyAgain(200);
  await startApp(page, backend, { as: robin });
  const history = page.getByRole('button', { name: 'My orders' });
  const newest = page.getByText('Order 2200', { exact: true });
  await page.getByRole('tab', { name: 'Profile' }).click();
  await history.click();
  await expect(newest).toBeVisible();
  await device(page, 'goBack');

  // The phone knows them by now, whatever the backend does.
  await backend.fault({ method: 'GET', path: '/orders/user/', delay: 20_000, times: 9 });
  await history.click();
  // Three seconds is far less than the delay of twenty, so a list that shows in time cannot come
  // from a delayed answer.
  await expect(newest).toBeVisible({ timeout: 3000 });

  // The copies share this name. The heading 2200 on the next line proves that the newest order
  // stands first.
  await page.getByRole('button', { name: '1x Photo Album - Baby' }).first().click();
  await expect(page.getByRole('heading', { name: '2200' })).toBeVisible();
  // Amounts are in cents and are shown with a decimal comma: 2495 becomes "24.95" and then "€
  // 24,95".
  const amounts = [album.products[0]!.total, album.totalShipping, album.totalToCharge].map(
    (amount) => `€ ${(amount / 100).toFixed(2).replace('.', ',')}`,
  );
  for (const text of ['Paid with iDeal', 'Paid', ...amounts, 'Robin Vermeer']) {
    await expect(page.getByText(text, { exact: true }).last()).toBeVisible();
  }
  const picture = page.locator('img').last();
  // The natural width stays 0 until the picture has loaded, and also when it is broken, so this
  // proves more than visibility would.
  await expect.poll(() => picture.evaluate((it: HTMLImageElement) => it.naturalWidth)).toBeGreaterThan(0);

  const contact = page.getByRole('button', { name: 'Contact us' });
  // What the service says where it has nothing.
  await page.route('**/fulfillment/v2/order/**', (route) => route.fulfill({ json: null }), { times: 1 });
  await contact.click();
  const subject = 'Question About Order - 2200';
  // With nothing known of a shipment, the button opens a mail that already names the order in its
  // subject.
  await expect
    .poll(() => device(page, 'events'))
    .toContainEqual(
      expect.objectContaining({ watcher: 'mailComposer', data: expect.objectContaining({ subject }) }),
    );

  // Parcels are on their way for this one.
  await device(page, 'openLink', `fotella://orderHistory/${album.id}`);
  await expect(page.getByRole('heading', { name: String(album.id) })).toBeVisible();
  // The answer comes after the member has gone back.
  await backend.fault({ path: '/fulfillment/v2/order/', delay: 1000 });
  await contact.last().click();
  await device(page, 'goBack');
  // Waits longer than the delay of one second, so the late answer has had its chance to move the
  // member to another screen.
  await page.waitForTimeout(1500);
  await expectRoute(page, 'OrderHistory');
  await device(page, 'openLink', `fotella://orderHistory/${album.id}`);
  // The same press without going back does lead to the list, so it was the leaving that held the
  // navigation back.
  await contact.last().click();
  await expectRoute(page, 'OrderResolution_FulfillmentOrderList');
});

test('only an order of which something is sent names an address', async ({ page }) => {
  const members = await backend.read<Record<string, Record<string, CheckoutOrder>>>('tree/Orders');
  const orders = Object.values(members).flatMap((it) => Object.values(it));
  await startApp(page, backend, { as: robin });
  await expect(page.getByRole('tab', { name: 'Shop' })).toBeVisible();
  for (const [sku, isSent] of [
    ['720', true],
    ['2', false],
  ] as const) {
    const { id } = orders.find(({ products }) => products[0]?.sku === sku)!;
    await device(page, 'go', 'OrderStatus', { orderId: id, title: String(id) });
    await expect(page.getByRole('heading', { name: String(id) })).toBeVisible();
    // Waiting for "Paid" shows that the page is filled. Otherwise the check for a missing address
    // would also pass on a page that is still empty.
    await expect(page.getByText('Paid', { exact: true }).last()).toBeVisible();
    await expect(page.getByText('Delivery address').last()).toBeVisible({ visible: isSent });
  }
});

test('without its orders the screen says why, and loads them when it can', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  await page.getByRole('tab', { name: 'Profile' }).click();
  const history = page.getByRole('button', { name: 'My orders' });
  await expect(history).toBeVisible();
  // Set after the profile has opened, so that the refusal meets the loading of the history itself.
  await backend.fault({ method: 'GET', path: '/orders/user/', status: 403 });
  await history.click();
  await expect(page.getByText('Something Went Wrong')).toBeVisible();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('button', { name: '1x Photo Album - Baby' })).toBeVisible();
});
