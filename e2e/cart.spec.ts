import { expect, type Page, test } from '@playwright/test';
import type { CheckoutOrder } from '../app/shop/shop/types';
import type { TestBackend } from '../backend/testing';
import { device, robin, startApp, startDemoBackend, timesTold } from './device';
import { payForCart } from './paying';

let backend: TestBackend;
test.beforeEach(async () => {
  backend = await startDemoBackend();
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

const inEuros = (amount: number) => `€ ${(amount / 100).toFixed(2).replace('.', ',')}`;
const expectTotal = (page: Page, amount: number) =>
  expect(payButton(page)).toHaveText(`Confirm payment ${inEuros(amount)}`);
const priceIn = ({ products }: CheckoutOrder, sku: string) =>
  products.find((product) => product.sku === sku)?.unitPrice ?? 0;

async function openCart(page: Page): Promise<void> {
  await startApp(page, backend, { as: robin });
  await tab(page, /Cart$/).click();
}

test('each code is answered in its own words, and taken away again it leaves the old price', async ({
  page,
}) => {
  const { totalToCharge } = await order(page, { products: { 720: 1 } });
  await backend.write('tables/giftCodes/USED', { code: 'USED', discount: 500, gift: true });
  await backend.write('tables/usedGifts/USED', 'somebody');
  await openCart(page);
  await expectTotal(page, totalToCharge);
  await button(page, 'Have a promo code?').click();
  const answers = [
    ['SUMMER', 'Coupon Code is no longer valid.'],
    ['USED', 'This voucher has already been claimed.'],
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
  await expectTotal(page, totalToCharge - 500);
  await button(page, 'Remove FIVE').click();
  await expectTotal(page, totalToCharge);
});

test('five quick presses and one on the pay button open one sheet, with the new price', async ({ page }) => {
  const cart = await order(page, { products: { 720: 1 } });
  const price = inEuros(cart.totalToCharge + 5 * priceIn(cart, '720'));
  await openCart(page);
  await expect(payButton(page)).toBeEnabled();
  const plus = button(page, /: \+1$/);
  for (let press = 0; press < 5; press += 1) await plus.click();
  await expect(page.getByText('6', { exact: true }).first()).toBeVisible();
  const sheet = page.getByRole('dialog');
  // The first presses may come while the price is being worked out.
  await expect(async () => {
    if ((await sheet.count()) === 0) await payButton(page).dblclick();
    await expect(sheet.getByRole('heading', { name: price })).toBeVisible({ timeout: 1000 });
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
  await expectTotal(page, cart.totalToCharge + priceIn(cart, '222'));
  await button(page, 'Remove Gift Card 3 months').click();
  await expectTotal(page, cart.totalToCharge + priceIn(cart, '222') - priceIn(cart, '105'));
  await expect(page.getByText('FIVE', { exact: true })).toBeVisible();
  expect((await ordersOf(cart))[cart.id]?.metadata).toEqual({ boxTitle: 'Summer' });
});

test('a set can be printed again for others, and each of them is paid for', async ({ page }) => {
  const cart = await order(page, { products: { 200: 0 } });
  await startApp(page, backend, { as: robin });
  await expect(tab(page, /Cart$/)).toBeVisible();
  for (const fullname of ['Anna', 'Bram']) {
    await backend.write(`tree/Addresses/${cart.userId}/${fullname}`, { addressId: fullname, fullname });
  }
  const [pictureOrderId] = Object.keys(await backend.read<object>(`tree/PictureOrders/${cart.userId}`));
  await device(page, 'go', 'PictureOrderPrintAgainAddresses', { pictureOrderId, productSKU: '200' });
  await page.getByRole('checkbox', { name: /Anna/ }).click();
  await page.getByRole('checkbox', { name: /Bram/ }).click();
  await expect(page.getByText(`+ ${inEuros(priceIn(cart, '200'))}`)).toHaveCount(2);
  await button(page, 'Send to 2 addresses').click();
  await expect(page.getByRole('checkbox', { name: /Bram/ })).toBeVisible();
  await expect(page.getByText('Copies: 2')).toBeVisible();
  await expectTotal(page, 2 * priceIn(cart, '200'));
});

test('two tabs fill one order, and each shows it as soon as it is looked at', async ({ page, context }) => {
  const cart = await order(page, { products: { 720: 1 } });
  const total = cart.totalToCharge + priceIn(cart, '720');
  await openCart(page);
  const other = await context.newPage();
  await other.goto(backend.url);
  await tab(other, /Cart$/).click();
  await button(other, /: \+1$/).click();
  await expectTotal(other, total);
  await button(page, /: \+1$/).click();
  await expectTotal(page, total);
  await tab(page, /Shop$/).click();
  await tab(page, /Cart$/).click();
  await expectTotal(page, total);
  // A press on the open tab looks again, too.
  await button(other, /: \+1$/).click();
  await expectTotal(other, total + priceIn(cart, '720'));
  await tab(page, /Cart$/).click();
  await expectTotal(page, total + priceIn(cart, '720'));
  const orders = Object.values(await ordersOf(cart));
  expect(orders.filter(({ status }) => status === 'pending')).toMatchObject([{ id: cart.id }]);
});

test('the number on the cart comes back by itself after the cart could not be read', async ({ page }) => {
  await order(page, { products: { 720: 2 } });
  await openCart(page);
  const counted = tab(page, /^2\s*Cart$/);
  await expect(counted).toBeVisible();
  await page.clock.install();
  await backend.fault({ method: 'GET', path: '/pending', status: 403, times: 2 });
  await tab(page, /Cart$/).click();
  await expect(counted).toBeHidden();
  await tab(page, /Shop$/).click();
  await expect(async () => {
    await page.clock.runFor('00:30');
    await expect(counted).toBeVisible({ timeout: 500 });
  }).toPass();
});

test('nothing is sent to an address that has left the book', async ({ page }) => {
  const { userId } = await order(page, {});
  await backend.write(`tree/PictureOrders/${userId}/set`, { orderId: 'set' });
  await backend.write(`tree/Addresses/${userId}`, { Anna: { addressId: 'Anna', fullname: 'Anna' } });
  const reprint = [{ printId: 'set', addresses: ['Anna', 'gone'], sku: '200' }];
  const products = { 720: 1, 200: 0 };
  const cart = await order(page, { products, addressId: 'gone', metadata: { reprint } });
  await openCart(page);
  await expect(page.getByText('Copies: 1')).toBeVisible();
  await expect(button(page, 'Choose a delivery address')).toBeVisible();
  await payButton(page).click();
  await button(page, /^Anna/).click();
  await expect(page.getByRole('checkbox', { name: 'Anna' })).toHaveCount(1);
  await payForCart(page);
  await expect(page.getByRole('heading', { name: 'Thank you for your order!' })).toBeVisible();
  const placed = (await ordersOf(cart))[cart.id];
  expect(placed).toMatchObject({ addressId: 'Anna', metadata: { reprint: [{ addresses: ['Anna'] }] } });
});

test('a cart in which everything stands at 0 cannot be paid', async ({ page }) => {
  await order(page, { products: { 720: 1 } });
  await openCart(page);
  await expect(payButton(page)).toBeEnabled();
  await button(page, /: −1$/).click();
  await expectTotal(page, 0);
  await expect(payButton(page)).toBeDisabled();
  await button(page, /: \+1$/).click();
  await expect(payButton(page)).toBeEnabled();
});

test('who pays for a plan is thanked for the membership, wherever the plan was chosen', async ({ page }) => {
  await order(page, { products: { 9: 1 } });
  await openCart(page);
  await payForCart(page);
  await expect(page.getByRole('heading', { name: 'All done!' })).toBeVisible();
  expect(await timesTold(page, 'subscription_confirmed')).toBe(1);
});
