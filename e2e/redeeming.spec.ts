import { expect, type Page, test } from '@playwright/test';
import type { CheckoutOrder } from '../app/shop/shop/types';
import type { TestBackend } from '../backend/testing';
import { device, expectRoute, robin, sam, startApp, startDemoBackend, timesTold } from './device';
import { payButton, payForCart } from './paying';

let backend: TestBackend;
let samId: string;
test.beforeEach(async () => {
  backend = await startDemoBackend();
  ({ uid: samId } = await backend.addMember(sam));
});
test.afterEach(() => backend.stop());

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const heading = (page: Page, name: string) => page.getByRole('heading', { name });
const plan = (page: Page, name: string | RegExp) => page.getByRole('radio', { name });
const field = (page: Page) => page.getByRole('textbox', { name: 'Code' });

async function redeem(page: Page, code: string): Promise<void> {
  await field(page).fill(code);
  await field(page).press('Enter');
}

const openFromHome = (page: Page) => button(page, 'Got a gift code?').first().click();

async function startAndRedeem(page: Page, code: string): Promise<void> {
  await startApp(page, backend, { as: sam });
  await openFromHome(page);
  await redeem(page, code);
}

/** What lies in the cart of Sam. */
async function unitsInCart(): Promise<Record<string, number>> {
  const orders = (await backend.read<Record<string, CheckoutOrder> | null>(`tree/Orders/${samId}`)) ?? {};
  const cart = Object.values(orders).find(({ status }) => status === 'pending');
  return Object.fromEntries(cart?.products.map(({ sku, units }) => [sku, units]) ?? []);
}

test('a gift of one month becomes a membership, once it is paid', async ({ page }) => {
  await startAndRedeem(page, 'gift1 month');
  await expect(page.getByText('€ 8,95', { exact: true })).toBeVisible();
  await button(page, 'Continue').click();
  await expect(plan(page, 'Classic Plan - 1 month')).toBeChecked();
  await expect(page.getByText(/a nominal fee of 1 cents/)).toBeVisible();

  await payForCart(page, 'Refuse the payment');
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await expect(heading(page, 'All done!')).toBeHidden();

  await payForCart(page);
  await expect(heading(page, 'All done!')).toBeVisible();
  expect(await timesTold(page, 'subscription_confirmed')).toBe(1);
  await page.goBack();
  await expectRoute(page, 'Home_tab');
  await expect(page.getByText('GIFT1MONTH')).toBeHidden();
  await expect
    .poll(() => backend.read(`tree/Subscriptions/${samId}`))
    .toMatchObject({ packageId: '2', status: 'active' });
});

test('a gift whose payment is pending is no membership yet', async ({ page }) => {
  await startAndRedeem(page, 'GIFT3MONTHS');
  await button(page, 'Continue').click();
  await expect(page.getByText(/^Automatically renews/)).toBeVisible();
  await payForCart(page, 'Leave the payment pending');
  await expect(heading(page, 'Tick Tock')).toBeVisible();
  await button(page, 'OK').click();
  await expectRoute(page, 'Home_tab');
  await device(page, 'go', 'OrderHistory_Modal');
  await expect(page.getByText('Pending', { exact: true })).toBeVisible();
});

test('each refusal has its own words, and nothing is remembered', async ({ page }) => {
  await startApp(page, backend, { as: sam });
  await openFromHome(page);
  await expect(button(page, 'Redeem code')).toBeDisabled();
  for (const [code, words] of [
    [`friend-${samId.slice(0, 10)}`, "Oops! It looks like you've entered your own referral code."],
    ['GIFTUSED', 'Sorry, this code has already been used.'],
    ['SUMMER', 'Sorry, this code is no longer valid.'],
    ['NOSUCHCODE', 'Invalid Gift Code'],
  ] as const) {
    await redeem(page, code);
    await expect(page.getByText(words)).toBeVisible();
    await expect(field(page)).toHaveValue(code.toUpperCase());
  }
  await page.getByRole('button', { name: 'Close' }).click();
  await device(page, 'go', 'ProductDetail', { productSku: '720' });
  await button(page, 'Add to cart').click();
  await expect.poll(unitsInCart).toEqual({ 720: 1 });
  const [order] = Object.values(await backend.read<CheckoutOrder[]>(`tree/Orders/${samId}`));
  expect(order?.discountCode).toBeUndefined();
});

test('a code for something else than a plan leads there and waits for its order', async ({ page }) => {
  await startApp(page, backend, { as: robin, link: 'fotella://redeem' });
  await redeem(page, 'GIFTBOOK');
  await expect(heading(page, 'Photo Book Discount')).toBeVisible();
  await button(page, 'Continue').click();
  await expectRoute(page, 'Drafts');

  for (const [code, title] of [
    ['GIFTBOOK', 'Photo Book Discount'],
    ['GIFTPRINTS', 'A discount for you'],
  ] as const) {
    await page.getByRole('tab', { name: 'Profile' }).click();
    await button(page, 'Redeem a gift code').click();
    await redeem(page, code);
    await expect(heading(page, title)).toBeVisible();
    await button(page, 'Continue').click();
    await expectRoute(page, 'Home_tab');
    await expect(page.getByText(code)).toBeVisible();
  }
  await device(page, 'go', 'ProfileSubscription');
  await button(page, 'Change payment method').click();
  await payForCart(page);
  await expect(heading(page, 'Thank you for your order!')).toBeVisible();
  await device(page, 'go', 'Home_tab');
  await expect(page.getByText('GIFTPRINTS')).toBeVisible();
});

test('a guest makes an account on the way, and goes on with the plan that a friend abroad gave', async ({
  page,
}) => {
  const gift = { code: 'ABROAD', discount: 2595, discountType: 'fixed', limitToPackages: [5], gift: true };
  await backend.write('tables/giftCodes/ABROAD', gift);
  await page.goto(backend.url);
  await button(page, 'SKIP').click();
  await openFromHome(page);
  await redeem(page, 'ABROAD');
  await button(page, 'Continue').click();
  await button(page, 'continue with google').click();
  await button(page, /Samuel/).click();
  await expect(plan(page, 'Classic Plan - 3 months')).toBeChecked();
  await expect(payButton(page)).toContainText('£0.01');
});

test('who redeems before they have signed in comes back to it with an account', async ({ page }) => {
  await startApp(page, backend);
  await expectRoute(page, 'Onboarding');
  await device(page, 'go', 'RedeemCode_Modal');
  await redeem(page, 'GIFT1MONTH');
  await button(page, 'continue with google').last().click();
  await button(page, /Samuel/).click();
  // Below the page for codes, which has opened again.
  await expect(page.locator('[role=tablist]')).toHaveCount(1);
  await expectRoute(page, 'RedeemGift');
  await redeem(page, 'GIFT1MONTH');
  await expect(page.getByText('£7.95', { exact: true })).toBeVisible();
});

test('who signs in to an account abroad sees the prices of that country', async ({ browser }) => {
  const gwen = { email: 'gwen@fotella.test', password: 'photos4ever' };
  await backend.addMember({ ...gwen, countryCode: 'GB' });
  const page = await browser.newPage({ locale: 'en-NL' });
  await page.goto(backend.url);
  await button(page, 'SKIP').click();
  await openFromHome(page);
  await redeem(page, 'GIFT1MONTH');
  await expect(page.getByText('€ 8,95', { exact: true })).toBeVisible();
  await button(page, 'Continue').click();
  await backend.fault({ path: '/products/', delay: 6000 });
  await button(page, 'Sign in with email').click();
  await page.getByRole('textbox', { name: 'Email' }).fill(gwen.email);
  await page.keyboard.press('Enter');
  await page.getByRole('textbox', { name: 'Password' }).fill(gwen.password);
  await page.keyboard.press('Enter');
  await expect(plan(page, /£0\.00.*£7\.95/)).toBeChecked({ timeout: 20_000 });
  await expect(payButton(page)).toContainText('£0.01');
});

test('a code that is used elsewhere before it is paid with says so, and leaves no plan in the cart', async ({
  page,
}) => {
  await startAndRedeem(page, 'GIFT1MONTH');
  await button(page, 'Continue').click();
  await expect(payButton(page)).toBeVisible();
  await backend.write('tables/usedGifts/GIFT1MONTH', 'somebody');
  await payForCart(page);
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText(/couldn't apply this code/)).toBeVisible();
  await button(page, 'Close').last().click();
  await expectRoute(page, 'Home_tab');
  await expect.poll(unitsInCart).toEqual({});
});

test('a cart that was paid on another phone can be tried again, which says that the code was used', async ({
  page,
}) => {
  await startAndRedeem(page, 'GIFT1MONTH');
  await button(page, 'Continue').click();
  await expect(payButton(page)).toBeVisible();
  const [id] = Object.keys(await backend.read<object>(`tree/Orders/${samId}`));
  await backend.write(`tree/Orders/${samId}/${id}/status`, 'fulfilled');
  await backend.write('tables/usedGifts/GIFT1MONTH', samId);
  await payButton(page).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await button(page, 'Try again').click();
  await expect(page.getByText('This code has already been used.')).toBeVisible();
});

test('a waiting code counts for each new filling of the cart', async ({ page }) => {
  await startAndRedeem(page, 'FIVE');
  await expect(heading(page, 'Congratulations!')).toBeVisible();
  for (let filling = 1; filling <= 3; filling += 1) {
    await device(page, 'go', 'ProductDetail', { productSku: '720' });
    await button(page, 'Add to cart').last().click();
    await button(page, 'Go to Checkout').click();
    await expect(page.getByText('-€ 5,00').last()).toBeVisible();
    await button(page, /^Remove .*Album/)
      .last()
      .click();
    await expect.poll(unitsInCart).toEqual({});
  }
});

test('a waiting code that somebody else has used says so in the cart, and is gone', async ({ page }) => {
  await startAndRedeem(page, 'GIFTPRINTS');
  await expect(heading(page, 'Congratulations!')).toBeVisible();
  await backend.write('tables/usedGifts/GIFTPRINTS', 'somebody');
  await device(page, 'go', 'ProductDetail', { productSku: '200' });
  await button(page, 'Add to cart').last().click();
  await button(page, 'Go to Checkout').click();
  await expect(page.getByText('This voucher has already been claimed.')).toBeVisible();
  await device(page, 'go', 'Home_tab');
  await expect(page.getByText('GIFTPRINTS')).toBeHidden();
});

test('the code that was redeemed last takes the place of an older one, once it is worth something in the cart', async ({
  page,
}) => {
  await startAndRedeem(page, 'FIVE');
  await expect(heading(page, 'Congratulations!')).toBeVisible();
  await device(page, 'go', 'ProductDetail', { productSku: '720' });
  await button(page, 'Add to cart').click();
  await button(page, 'Go to Checkout').click();
  await expect(page.getByText('-€ 5,00')).toBeVisible();
  for (const [code, reduction] of [
    ['GIFTPRINTS', '-€ 5,00'],
    ['WELCOME20', '-€ 5,99'],
  ] as const) {
    await device(page, 'openLink', 'fotella://redeem');
    await redeem(page, code);
    await expect(heading(page, 'Congratulations!')).toBeVisible();
    await device(page, 'go', 'Cart');
    await expect(payButton(page)).toBeVisible();
    await expect(page.getByText(reduction)).toBeVisible();
  }
});

test('a filled cart stays until the given plan is confirmed', async ({ page }) => {
  await startApp(page, backend, { as: sam });
  await expect(page.getByRole('tab', { name: 'Shop' })).toBeVisible();
  await device(page, 'go', 'ProductDetail', { productSku: '720' });
  await button(page, 'Add to cart').click();
  await button(page, 'Continue Shopping').click();
  const openGift = async () => {
    await page.reload();
    await openFromHome(page);
    await redeem(page, 'GIFT1MONTH');
    await button(page, 'Continue').click();
    await expect(plan(page, 'Classic Plan - 1 month')).toBeChecked();
    await expect(button(page, '€ 0,00')).toBeEnabled();
    expect(await unitsInCart()).toEqual({ 720: 1 });
  };
  await backend.fault({ method: 'GET', path: '/pending', status: 403 });
  await openGift();
  await openGift();
  await plan(page, 'Classic Plan - 3 months').click();
  await expect(button(page, '€ 17,00')).toBeVisible();
  expect(await unitsInCart()).toEqual({ 720: 1 });
  await button(page, '€ 17,00').click();
  await expect(payButton(page)).toContainText('€ 17,00');
  expect(await unitsInCart()).toEqual({ 5: 1 });
});

test('of several plans the last one that was pressed is in the cart, also after a failure', async ({
  page,
}) => {
  await startAndRedeem(page, 'WELCOME20');
  await button(page, 'Continue').click();
  await backend.fault({ path: '/orders', method: 'POST', status: 400 });
  await plan(page, 'Classic Plan - 1 year').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await button(page, 'Try again').click();
  await expect(payButton(page)).toContainText('€ 71,20');

  for (const name of ['1 month', '3 months', '1 month', '6 months']) {
    await plan(page, `Classic Plan - ${name}`).click();
  }
  await expect(payButton(page)).toContainText('€ 39,96');
  await expect(page.getByText(/^Automatically renews/)).toBeHidden();
  expect(await unitsInCart()).toEqual({ 4: 1 });
});
