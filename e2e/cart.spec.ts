import { expect, type Page, test } from '@playwright/test';
import type { CheckoutOrder } from '../app/shop/shop/types';
import { startBackend, type TestBackend } from '../backend/testing';
import { startApp, withdrawNotifications } from './device';

const robin = { email: 'demo@fotella.test', password: 'photos4ever' };

let backend: TestBackend;
test.beforeEach(async () => {
  backend = await startBackend({ demo: true });
  await withdrawNotifications(backend);
});
test.afterEach(() => backend.stop());

const tab = (page: Page, name: RegExp) => page.getByRole('tab', { name });
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const payButton = (page: Page) => page.getByTestId('checkout_button');

/** Fills the member's cart, as from another device. */
async function order(page: Page, content: object): Promise<CheckoutOrder> {
  const { uid, idToken } = await (
    await page.request.post(`${backend.url}/cloud/auth/password`, { data: robin })
  ).json();
  const answer = await page.request.post(`${backend.url}/orders/`, {
    headers: { Authorization: `Bearer ${idToken}` },
    data: { userId: uid, ...content },
  });
  return answer.json();
}

const ordersOf = ({ userId }: CheckoutOrder) =>
  backend.read<Record<string, CheckoutOrder>>(`tree/Orders/${userId}`);

async function openCart(page: Page): Promise<void> {
  await startApp(page, backend, { as: robin });
  await tab(page, /Cart$/).click();
}

test('each code is answered in its own words, and taken away again it leaves the old price', async ({
  page,
}) => {
  await order(page, { products: { 720: 1 } });
  await backend.write('tables/giftCodes/USED', { code: 'USED', discount: 500, gift: true });
  await backend.write('tables/usedGifts/USED', 'somebody');
  await openCart(page);
  await expect(payButton(page)).toHaveText('Confirm payment € 33,90');
  await button(page, 'Have a promo code?').click();
  const answers = [
    ['SUMMER', 'Coupon Code is no longer valid.'],
    ['USED', 'This voucher has already claimed.'],
    ['NOTHING', 'Coupon Code not found. Please check it and try again.'],
    ['START10', "You can't use the code to get a discount on this product."],
  ] as const;
  for (const [code, answer] of answers) {
    await page.getByRole('textbox').fill(code);
    await button(page, 'Add Code').click();
    await expect(page.getByText(answer)).toBeVisible();
  }
  await page.getByRole('textbox').fill('FI VE');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByText('-€ 5,00')).toBeVisible();
  await expect(payButton(page)).toHaveText('Confirm payment € 28,90');
  await button(page, 'Remove FIVE').click();
  await expect(payButton(page)).toHaveText('Confirm payment € 33,90');
});

test('five quick presses and one on the pay button open one sheet, with the new price', async ({ page }) => {
  await order(page, { products: { 720: 1 } });
  await openCart(page);
  await expect(payButton(page)).toBeEnabled();
  const plus = button(page, /: \+1$/);
  for (let press = 0; press < 5; press += 1) await plus.click();
  await expect(page.getByText('6', { exact: true }).first()).toBeVisible();
  const sheet = page.getByRole('dialog');
  // The first presses may come while the price is being worked out.
  await expect(async () => {
    if ((await sheet.count()) === 0) await payButton(page).dblclick();
    await expect(sheet.getByRole('heading', { name: '€ 183,65' })).toBeVisible({ timeout: 1000 });
  }).toPass();
  await expect(sheet).toHaveCount(1);
});

test('a refused payment leaves the cart as it was, and a paid one empties it', async ({ page }) => {
  const metadata = { message: 'For you' };
  const cart = await order(page, { products: { 105: 1, 720: 1 }, discountCode: 'FIVE', metadata });
  await openCart(page);
  const pay = async (end: string | RegExp) => {
    await expect(payButton(page)).toHaveText('Confirm payment € 56,85');
    await payButton(page).click();
    await button(page, /^Pay €/).click();
    await button(page, end).click();
  };
  await pay('Refuse the payment');
  await expect(page.getByText(/Your payment is refused/)).toBeVisible();
  await button(page, 'try again').click();
  await expect(page.getByText('"For you"')).toBeVisible();
  await page.reload();
  await tab(page, /Cart$/).click();
  await pay(/^Pay €/);
  await expect(page.getByText('Thank you for your order!')).toBeVisible();
  expect((await ordersOf(cart))[cart.id]).toMatchObject({
    status: 'fulfilled',
    totalToCharge: 5685,
    metadata,
  });
});

test('two tabs fill one order, and each shows it as soon as it is looked at', async ({ page, context }) => {
  const cart = await order(page, { products: { 720: 1 } });
  await openCart(page);
  const other = await context.newPage();
  await other.goto(backend.url);
  await tab(other, /Cart$/).click();
  await button(other, /: \+1$/).click();
  await expect(payButton(other)).toHaveText('Confirm payment € 63,85');
  await button(page, /: \+1$/).click();
  await expect(payButton(page)).toHaveText('Confirm payment € 63,85');
  await tab(page, /Shop$/).click();
  await tab(page, /Cart$/).click();
  await expect(payButton(page)).toHaveText('Confirm payment € 63,85');
  const orders = Object.values(await ordersOf(cart));
  expect(orders.filter(({ status }) => status === 'pending')).toMatchObject([{ id: cart.id }]);
});
