/*
 * Drives the purchase of a subscription in a browser, against a demo backend that is started
 * before each test and stopped after it. The tests pick a plan, go through checkout and payment
 * and wait for the first set, or look at what happens when a step on that way fails. Results are
 * read in three places: on the page, in the app's own event log and in the orders that the backend
 * holds. Elements are found by role and label, so a changed label breaks the tests that use it.
 */
import { expect, type Page, test } from '@playwright/test';
import type { LoggedEvent } from '../app/platform/watchers/eventLog';
import type { CheckoutOrder } from '../app/shop/shop/types';
import type { TestBackend } from '../backend/testing';
import { device, sam, startApp, startDemoBackend, timesTold } from './device';
import { payForCart } from './paying';

const WAITING = 'We are checking if everything has gone well with the payment.';

let backend: TestBackend;
test.beforeEach(async () => {
  backend = await startDemoBackend();
});
test.afterEach(() => backend.stop());

/**
 * A string has to match the whole name, capitals included. Playwright ignores exact for a pattern,
 * so a pattern may match just a part of a long label.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name });
const plan = (page: Page, name: RegExp) => page.getByRole('radio', { name });
const monthsSet = (page: Page) => button(page, /Choose your product of the month.*subscription/is);

/**
 * The visible tab shows that the app has started; only then is it asked to go to another screen.
 */
async function openPackages(page: Page): Promise<void> {
  await expect(page.getByRole('tab', { name: 'Shop' })).toBeVisible();
  await device(page, 'go', 'SubscriptionPackageTypes');
}

async function startAsSam(page: Page): Promise<string> {
  // The member has to exist before the app starts in his name. His uid is also the key under which
  // his orders are read.
  const { uid } = await backend.addMember(sam);
  await startApp(page, backend, { as: sam });
  return uid;
}

const selectedPlans = async (page: Page) =>
  (await device<LoggedEvent[]>(page, 'events'))
    .filter(({ call }) => call === 'plan_selected')
    .map(({ data }) => data);

test('a newcomer creates an account, chooses, pays what every step has said, and finds the first set', async ({
  page,
}) => {
  await page.goto(backend.url);
  await button(page, 'SKIP').click();
  await openPackages(page);
  await button(page, /Family Plan.*from.*£12\.41/s).click();
  await button(page, 'continue with google').click();
  await page.getByRole('button', { name: /Samuel/ }).click();

  await expect(heading(page, 'Family Subscription')).toBeVisible();
  // The yearly plan is chosen beforehand. £149.00 over 12 months is 12.416..., and the label has
  // it cut off to £12.41, not rounded up to £12.42.
  await expect(plan(page, /£149\.00.*£12\.41 a month/s)).toBeChecked();
  await plan(page, /£14\.95/).click();
  await plan(page, /£149\.00/).click();
  // The plan that was checked from the start leaves no entry; the log holds just the two taps, in
  // their order.
  expect(await selectedPlans(page)).toEqual([{ sku: 2 }, { sku: 3 }]);
  await button(page, 'Continue').click();
  // Slows the backend before the payment, so that the waiting heading stays long enough to be seen
  // before "All done!" replaces it.
  await backend.setWaits({ laterWork: 4000 });
  await expect(button(page, 'Confirm payment £149.00')).toBeVisible();
  await payForCart(page, 'Pay £149.00');
  await expect(heading(page, WAITING)).toBeVisible();
  await expect(heading(page, 'All done!')).toBeVisible();
  expect(await timesTold(page, 'subscription_confirmed')).toBe(1);
  await button(page, "Let's start").click();
  await expect(monthsSet(page).first()).toBeInViewport();
});

test('who only looks at the plans keeps the cart; the chosen plan takes its place, and can be paid again', async ({
  page,
}) => {
  const uid = await startAsSam(page);
  // Gathers the products of all the member's orders in one list, so a second order left behind
  // would show as an additional pair.
  const inCart = async () => {
    const orders = await backend.read<Record<string, CheckoutOrder>>(`tree/Orders/${uid}`);
    return Object.values(orders).flatMap(({ products }) => products.map(({ sku, units }) => [sku, units]));
  };
  await expect(page.getByRole('tab', { name: 'Shop' })).toBeVisible();
  await device(page, 'go', 'ProductDetail', { productSku: '720' });
  await button(page, 'Add to cart').click();
  await button(page, 'Continue Shopping').click();
  await openPackages(page);
  await button(page, /Classic Plan.*from.*€ 7,41/s).click();
  await plan(page, /€ 8,95/).click();
  // Opening the packages and tapping a plan must leave the order alone; it changes with
  // "Continue".
  expect(await inCart()).toEqual([['720', 1]]);

  // The first attempt to save the order is refused. Nothing here lifts the fault, so the test
  // relies on it being spent when the button is pressed again.
  await backend.fault({ path: '/orders', method: 'PUT', status: 400 });
  await button(page, 'Continue').click();
  await page.getByRole('alertdialog', { name: 'Something went wrong' }).getByRole('button').click();
  // A double click must still give one unit of the plan, which the pair ['2', 1] below confirms.
  await button(page, 'Continue').dblclick();
  await expect(button(page, 'Confirm payment € 8,95')).toBeVisible();
  expect(await inCart()).toEqual([['2', 1]]);

  await payForCart(page, 'Refuse the payment');
  await button(page, 'try again').click();
  await payForCart(page, 'Pay € 8,95');
  await expect(heading(page, 'All done!')).toBeVisible();
});

test('nobody has to wait for the first set longer than a minute', async ({ page }) => {
  await startAsSam(page);
  await expect(page.getByRole('tab', { name: 'Shop' })).toBeVisible();
  // The clock is replaced before the result screen opens, so that the timer of that screen runs on
  // it and the minute passes at once.
  await page.clock.install();
  await device(page, 'go', 'PaymentResult', { resultCode: 'Authorised' });
  await expect(heading(page, WAITING)).toBeVisible();
  await expect(button(page, 'Continue')).toBeHidden();
  await page.clock.runFor('01:00');
  await button(page, 'Continue').click();
  await expect(page.getByRole('tab', { name: 'Shop' })).toBeVisible();
});

test('packages that cannot be loaded are asked for again, and one that is not sold says so', async ({
  page,
}) => {
  await startAsSam(page);
  await expect(button(page, /Classic Plan/).first()).toBeVisible();
  // The route reads this variable at each request, so setting it to false is enough to bring the
  // products back.
  let isDown = true;
  await page.route('**/products/', async (route) => {
    if (isDown) return route.fulfill({ status: 403 });
    const response = await route.fetch();
    // Takes products 7 and 8 out of the real answer and passes on the rest, so one plan is still
    // shown but cannot be bought.
    const { 7: _yearly, 8: _monthly, ...sold } = await response.json();
    return route.fulfill({ response, json: sold });
  });
  await openPackages(page);
  await expect(button(page, 'Try again')).toBeVisible();
  isDown = false;
  await button(page, 'Try again').click();
  await button(page, /Family Plan/).click();
  await page.getByRole('alertdialog', { name: 'Coming Soon' }).getByRole('button').click();
  await button(page, /Classic Plan/).click();
  await button(page, 'Go back').click();
  await expect(button(page, /Classic Plan/)).toBeVisible();
});
