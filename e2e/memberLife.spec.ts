import { expect, type Page, test } from '@playwright/test';
import { format } from 'date-fns/format';
import type { TestBackend } from '../backend/testing';
import { device, sam, startApp, startDemoBackend } from './device';
import { atBank, payWithCard } from './paying';

const DAY = 86_400_000;

let backend: TestBackend;
test.beforeEach(async () => {
  backend = await startDemoBackend();
  await backend.addMember(sam);
});
test.afterEach(() => backend.stop());

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/** Moves the backend and, once it has started, the phone. */
async function moveTo(page: Page, time: Date): Promise<void> {
  await backend.setWaits({ clockAhead: time.getTime() - Date.now() });
  await page.clock.setSystemTime(time);
}

/** A month of the classic plan. */
async function join(page: Page): Promise<void> {
  const answer = await page.request.post(`${backend.url}/cloud/auth/password`, { data: sam });
  const { uid, idToken } = await answer.json();
  const post = async (path: string, data: object) => {
    const headers = { authorization: `Bearer ${idToken}` };
    return (await page.request.post(`${backend.url}/${path}`, { data, headers })).json();
  };
  const { id } = await post('orders/', { userId: uid, products: { 2: 1 } });
  await post('payments/checkout/payment', { orderId: id, paymentMethod: { type: 'ideal' } });
}

/** The day of the next charge, as the membership card names it. */
async function namedDay(page: Page, course: string): Promise<Date> {
  await device(page, 'go', 'ProfileSubscription');
  await expect(page.getByText(new RegExp(`^${course} `))).toBeVisible();
  const text = await page.getByText(/^Will be charged on/).innerText();
  const [day, month, year] = text.match(/\d+/g)!.map(Number);
  return new Date(year!, month! - 1, day, 12);
}

/** That day has come: the member has paid what they knew of, and has a set to fill. */
async function expectCharge(page: Page, day: Date, price: string, count: number): Promise<void> {
  await device(page, 'go', 'OrderHistory');
  const renewals = button(page, /Subscription Renewal/);
  await expect(renewals).toHaveCount(count);
  await expect(renewals.first()).toContainText(price);
  await expect(page.getByText(format(day, 'dd MMMM yyyy')).first()).toBeVisible();
  await device(page, 'go', 'Drafts');
  await expect(page.getByText(format(day, 'MMMM yyyy')).first()).toBeVisible();
}

test('a month, a pause and a year end on the days that the membership card has named', async ({ page }) => {
  const now = new Date();
  const begin = new Date(now.getFullYear(), now.getMonth() + 1, 10, 12);
  await page.clock.install({ time: begin });
  await moveTo(page, begin);
  await join(page);
  await startApp(page, backend, { as: sam });
  await expect(page.getByRole('tab', { name: 'Shop' })).toBeVisible();

  const month = await namedDay(page, 'Renews');
  expect(month).toEqual(new Date(begin.getFullYear(), begin.getMonth() + 1, 10, 12));
  await moveTo(page, month);
  await expectCharge(page, month, '€ 8,95', 1);

  await device(page, 'go', 'PauseSubscription');
  await page.getByRole('radio', { name: '60 days' }).click();
  await button(page, 'Pause membership').click();
  await button(page, 'Yes').click();
  await button(page, 'Keep it paused').click();
  const end = await namedDay(page, 'Paused until');
  // The month that was just paid is no part of the pause.
  const pauseBegins = new Date(month.getFullYear(), month.getMonth() + 1, 10, 12);
  expect(Math.round((end.getTime() - pauseBegins.getTime()) / DAY)).toBe(60);
  await moveTo(page, new Date(end.getTime() + DAY / 4));
  await expectCharge(page, end, '€ 8,95', 2);

  await namedDay(page, 'Renews');
  await button(page, 'Pay ahead and save').click();
  await page.getByRole('tab', { name: '2 / 2' }).click();
  await button(page, 'Switch to annual billing').click();
  await payWithCard(page);
  await atBank(page);
  await button(page, 'OK').click();
  const year = await namedDay(page, 'Renews');
  expect(year).toEqual(new Date(end.getFullYear() + 1, end.getMonth() + 1, end.getDate(), 12));
  // Nobody stays signed in who is away for a year.
  await moveTo(page, new Date(year.getTime() - 200 * DAY));
  await expectCharge(page, end, '€ 8,95', 2);
  await moveTo(page, year);
  await expectCharge(page, year, '€ 89,00', 3);
});
