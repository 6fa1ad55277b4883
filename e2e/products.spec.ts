import { expect, type Page, test } from '@playwright/test';
import type { CheckoutOrder } from '../app/shop/shop/types';
import { products } from '../backend/shop/products';
import type { TestBackend } from '../backend/testing';
import { device, expectRoute, robin, startApp, startDemoBackend } from './device';

let backend: TestBackend;
test.beforeEach(async () => {
  backend = await startDemoBackend();
});
test.afterEach(() => backend.stop());

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const dialog = (page: Page, name: string) => page.getByRole('alertdialog', { name });

async function openProduct(page: Page, productSku: string): Promise<void> {
  await expect(page.getByRole('tablist').first()).toBeVisible();
  await device(page, 'go', 'ProductDetail', { productSku });
}

async function startWithoutAccount(page: Page): Promise<void> {
  await page.goto(backend.url);
  await button(page, 'SKIP').click();
}

async function createAccount(page: Page): Promise<void> {
  await expect(page.getByRole('heading', { name: /^Create an account/ })).toBeVisible();
  await button(page, 'continue with google').click();
  await page.getByRole('button', { name: /Samuel/ }).click();
}

/** What lies in carts, of all members. */
async function unitsInCarts(): Promise<Record<string, number>[]> {
  const members = await backend.read<Record<string, Record<string, CheckoutOrder>> | null>('tree/Orders');
  return Object.values(members ?? {})
    .flatMap((orders) => Object.values(orders))
    .filter(({ status }) => status === 'pending')
    .map(({ products }) => Object.fromEntries(products.map(({ sku, units }) => [sku, units])));
}

test('another size of a wall picture changes all that the page says of it', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  await openProduct(page, '713');
  const picture = () => page.getByRole('img', { name: /^Framed Canvas/ }).first();
  await expect(heading(page, 'Framed Canvas A3')).toBeVisible();
  const before = await picture().getAttribute('src');

  await page.getByRole('radio', { name: /A1.*109,95/ }).click();
  await expect(heading(page, 'Framed Canvas A1')).toBeVisible();
  await expect(page.getByText('€ 109,95', { exact: true })).toHaveCount(2);
  await expect(page.getByText('59.4 x 84.1 cm', { exact: true })).toBeVisible();
  await expect.poll(() => picture().getAttribute('src')).not.toBe(before);

  await button(page, 'Open editor').click();
  await expect(dialog(page, 'Coming soon')).toContainText('Framed Canvas A1 will be available soon.');
});

test('the plan for pocket books has its card and its page as soon as it is sold', async ({ page }) => {
  await backend.fault({ path: '/products/', times: 9, answer: { 20: { ...products[20], active: true } } });
  await startApp(page, backend, { as: robin });
  await page.getByRole('button', { name: 'Subscriptions', exact: true }).click();
  await page.getByRole('button', { name: /^Pocket Book Plan.*12,95/s }).click();
  await expect(heading(page, 'Monthly pocket photo book')).toBeVisible();
  await expect(page.getByText('€ 12,95', { exact: true }).last()).toBeVisible();
  await expect(heading(page, 'Delivery')).toBeVisible();
});

test('a gift card takes 85 characters along, and refuses more in words', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  await openProduct(page, '103');
  await button(page, 'Add to cart').click();
  const field = page.getByRole('textbox', { name: 'Your message' });
  const longest = 'Happy birthday! '.repeat(6).slice(0, 85);
  await field.fill(longest);
  await expect(page.getByText('0 characters left')).toBeVisible();
  const refusal = page.getByText('There is room for 85 characters.');
  await expect(refusal).toBeHidden();
  await field.press('End');
  await field.press('!');
  await expect(refusal).toBeVisible();
  await expect(field).toHaveValue(longest);
  await field.fill('One emoji counts for two 🎂');
  await expect(refusal).toBeHidden();
  await expect(page.getByText('58 characters left')).toBeVisible();

  await field.fill(longest);
  await button(page, 'Save message').click();
  await dialog(page, 'Product Added to Cart').getByRole('button', { name: 'Go to Checkout' }).click();
  await expect(page.getByText(`"${longest}"`)).toBeVisible();
});

test('who has no account makes one, and then the chosen product is in the cart, once', async ({ page }) => {
  await startWithoutAccount(page);
  await openProduct(page, '200');
  await page.getByRole('radio', { name: /Squares only/ }).click();
  await button(page, 'Add to cart').click();
  await createAccount(page);
  await expect(dialog(page, 'Product Added to Cart')).toBeVisible();
  expect(await unitsInCarts()).toContainEqual({ 252: 1 });

  await dialog(page, 'Product Added to Cart').getByRole('button', { name: 'Go to Checkout' }).click();
  await expectRoute(page, 'Cart');
  await expect(page.getByRole('button', { name: 'Squares Only Set', exact: true })).toBeVisible();
});

test('a product that did not get into the cart is not called added, and the press can be repeated', async ({
  page,
}) => {
  await startApp(page, backend, { as: robin });
  await openProduct(page, '201');
  await backend.fault({ path: '/orders', method: 'POST', status: 400 });
  await button(page, 'Add to cart').click();
  await dialog(page, 'Something went wrong').getByRole('button', { name: 'OK' }).click();
  expect(await unitsInCarts()).toEqual([]);

  await button(page, 'Add to cart').click();
  await dialog(page, 'Product Added to Cart').getByRole('button', { name: 'Continue Shopping' }).click();
  await expect(button(page, 'Add to cart')).toBeHidden();
  expect(await unitsInCarts()).toEqual([{ 201: 1 }]);
});

test('frames are made in the browser, books in the app', async ({ page }) => {
  await startWithoutAccount(page);
  await openProduct(page, '701');
  await page.getByRole('radio', { name: /A2/ }).click();
  await button(page, 'Open editor').click();
  const opened = async () => {
    const events = await device<{ call: string; url?: string }[]>(page, 'events');
    return JSON.stringify(events.filter(({ call }) => call === 'open'));
  };
  await expect.poll(opened).toContain('/frames/703');

  await openProduct(page, '604');
  await button(page, 'Create photo book').click();
  await createAccount(page);
  await expectRoute(page, 'photoBook-details-home');
  await expect(page.getByText('Add 18 more pages')).toBeVisible();
});

test('a link to something that is not sold says so', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  await openProduct(page, '9999');
  await expect(heading(page, 'Not available')).toBeVisible();
  await button(page, 'Back to the shop').click();
  await expectRoute(page, 'Home_tab');
});

test('each category of the shop leads to its products, and back', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  await expect(page.getByRole('tablist').first()).toBeVisible();
  await device(page, 'go', 'ProductList');
  await button(page, 'Wall Decor').last().click();
  await expect(page.getByRole('button', { name: /Framed Canvas A1/ })).toBeVisible();
  await device(page, 'goBack');
  await button(page, 'Photo Books').last().click();
  await expect(page.getByRole('button', { name: /Kinderloom/ }).last()).toBeVisible();
});
