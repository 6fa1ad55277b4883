import { expect, type Page, test } from '@playwright/test';
import type { CheckoutOrder } from '../app/shop/shop/types';
import { startBackend, type TestBackend } from '../backend/testing';
import { device, startApp, withdrawNotifications } from './device';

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
  await expect(payButton(page)).toHaveText('Confirm payment € 37,90');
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
  await expect(payButton(page)).toHaveText('Confirm payment € 32,90');
  await button(page, 'Remove FIVE').click();
  await expect(payButton(page)).toHaveText('Confirm payment € 37,90');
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
    await expect(sheet.getByRole('heading', { name: '€ 187,65' })).toBeVisible({ timeout: 1000 });
  }).toPass();
  await expect(sheet).toHaveCount(1);
});

test('a restart keeps the cart, its code and its words', async ({ page }) => {
  const metadata = { message: 'For you', boxTitle: 'Summer' };
  const cart = await order(page, { products: { 105: 1, 222: 1 }, discountCode: 'FIVE', metadata });
  await openCart(page);
  await button(page, /^Memory Box: \+1$/).click();
  await page.reload();
  await tab(page, /^3\s*Cart$/).click();
  await expect(payButton(page)).toHaveText('Confirm payment € 65,80');
  await button(page, 'Remove Gift Card 3 months').click();
  await expect(payButton(page)).toHaveText('Confirm payment € 39,85');
  await expect(page.getByText('FIVE')).toBeVisible();
  expect((await ordersOf(cart))[cart.id]?.metadata).toEqual({ boxTitle: 'Summer' });
});

test('a set can be printed again for others, and each of them is paid for', async ({ page }) => {
  const { userId } = await order(page, {});
  await startApp(page, backend, { as: robin });
  await expect(tab(page, /Cart$/)).toBeVisible();
  for (const fullname of ['Anna', 'Bram']) {
    await backend.write(`tree/Addresses/${userId}/${fullname}`, { addressId: fullname, fullname });
  }
  await device(page, 'go', 'PictureOrderPrintAgainAddresses', { pictureOrderId: 'set', productSKU: '200' });
  await page.getByRole('checkbox', { name: /Anna/ }).click();
  await page.getByRole('checkbox', { name: /Bram/ }).click();
  await button(page, 'Send to 2 addresses').click();
  await expect(page.getByRole('checkbox', { name: /Bram/ })).toBeVisible();
  await expect(page.getByText('Copies: 2')).toBeVisible();
  await expect(payButton(page)).toHaveText('Confirm payment € 25,90');
});

test('two tabs fill one order, and each shows it as soon as it is looked at', async ({ page, context }) => {
  const cart = await order(page, { products: { 720: 1 } });
  await openCart(page);
  const other = await context.newPage();
  await other.goto(backend.url);
  await tab(other, /Cart$/).click();
  await button(other, /: \+1$/).click();
  await expect(payButton(other)).toHaveText('Confirm payment € 67,85');
  await button(page, /: \+1$/).click();
  await expect(payButton(page)).toHaveText('Confirm payment € 67,85');
  await tab(page, /Shop$/).click();
  await tab(page, /Cart$/).click();
  await expect(payButton(page)).toHaveText('Confirm payment € 67,85');
  const orders = Object.values(await ordersOf(cart));
  expect(orders.filter(({ status }) => status === 'pending')).toMatchObject([{ id: cart.id }]);
});
