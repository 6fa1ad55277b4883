/*
 * Plays the member Robin in a browser, against a backend started afresh before each test, and
 * checks how the app asks for a rating of an order. The question comes in a dialog that opens by
 * itself or on the OrderFeedback page. The demo data holds a question about `album` and one about
 * `prints`; a test that needs a single one withdraws the other before it starts the app. What the
 * screen shows is then compared with the ratings and questions the backend has stored.
 */
import { expect, test } from '@playwright/test';
import type { OrderRating } from '../app/support/orderFeedback/types';
import { startBackend, type TestBackend } from '../backend/testing';
import { device, expectRoute, robin, startApp } from './device';

interface Question {
  id: string;
  orderId: string;
}

let backend: TestBackend;
/** What the demo member is asked about, in the order of the questions. */
let album: Question;
let prints: Question;

/**
 * Rows without an order id are dropped, so a withdrawn question no longer counts. The sort by id
 * gives a fixed order, on which the split into `album` and `prints` relies.
 */
const questions = async () =>
  Object.entries(await backend.read<Record<string, Question>>('tables/documents/notifications'))
    .flatMap(([id, { orderId }]) => (orderId ? { id, orderId } : []))
    .sort((one, other) => (one.id < other.id ? -1 : 1));

test.beforeEach(async () => {
  backend = await startBackend({ demo: true });
  [album, prints] = (await questions()) as [Question, Question];
});
test.afterEach(() => backend.stop());

/**
 * Overwrites the notification with an empty document. It has to happen before the app starts, or
 * the dialog may already show this question.
 */
const withdraw = ({ id }: Question) => backend.write(`documents/notifications/${id}`, {});

/** By order. */
async function ratings(): Promise<Record<string, OrderRating>> {
  // Ratings lie under the member and then under the order. The first member will do, since Robin
  // is the one who rates here. Before the first rating the branch is null, which becomes an empty
  // record.
  const byMember = await backend.read<Record<string, Record<string, OrderRating>> | null>(
    'tree/OrderRatings',
  );
  return Object.values(byMember ?? {})[0] ?? {};
}

test('a member says what was wrong with an order, and is not asked again', async ({ page }) => {
  const { orderId } = album;
  await startApp(page, backend, { as: robin });
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('radio', { name: '2 / 5' }).click();
  // The tap on the face already stores the rating, before Continue is pressed and without a reason
  // or comment.
  await expect.poll(ratings).toEqual({ [orderId]: { orderId, rating: 2 } });

  // The first reason is pressed twice, so it is on, then off again. What remains is
  // `not_received`.
  for (const reason of ['Order was damaged', 'Order not received', 'Order was damaged']) {
    await sheet.getByRole('checkbox', { name: reason }).click();
  }
  await sheet.getByRole('textbox').fill('The envelope was empty.');
  // The first Continue meets this refusal and ends in an alert. The second succeeds with the same
  // entries, so the form has to keep them after a failure.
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
  // The answered question is gone, while the one about the prints is still there for another time.
  expect(await questions()).toEqual([prints]);
});

test('who does not like their prints is led to the help with them', async ({ page }) => {
  await withdraw(album);
  await startApp(page, backend, { as: robin });
  const sheet = page.getByRole('dialog');
  // The photo is there, and so the order is known.
  await expect(sheet.locator('img[src*="/cloud/files/"]')).toBeVisible();
  await sheet.getByRole('radio', { name: '1 / 5' }).click();
  await sheet.getByRole('button', { name: 'Get Help' }).click();
  await expect(sheet).toBeHidden();
  await expectRoute(page, 'OrderResolution_SelectionChoice');
});

test('an order that arrives late does not take away the form in which somebody writes', async ({ page }) => {
  await withdraw(album);
  // For three seconds the details of the order are missing, which leaves time to open the form and
  // start writing.
  await backend.fault({ path: `/fulfillment/${prints.orderId}`, delay: 3000 });
  await startApp(page, backend, { as: robin });
  const sheet = page.getByRole('dialog');
  // Set up before the typing, because `waitForResponse` sees just the responses that come after it
  // is called.
  const arrival = page.waitForResponse(/\/fulfillment\//);
  await sheet.getByRole('radio', { name: '1 / 5' }).click();
  await sheet.getByRole('textbox').fill('They are');
  await arrival;
  await sheet.getByRole('textbox').press('End');
  // Types at the caret, where `fill` would replace the text. Had the form been rebuilt when the
  // order arrived, "They are" would be missing from the result.
  await sheet.getByRole('textbox').pressSequentially(' blue.');
  await expect(sheet.getByRole('textbox')).toHaveValue('They are blue.');
});

test('the next order waits its turn, and nobody is asked on the page for ratings', async ({ page }) => {
  await withdraw(prints);
  await startApp(page, backend, { as: robin });
  const sheet = page.getByRole('dialog');
  await expect(sheet).toBeVisible();
  const [first] = Object.values(await backend.read<Record<string, object>>('tables/documents/notifications'));
  const ask = (id: string) =>
    backend.write(`documents/notifications/${id}`, { ...first, status: 'pending', orderId: id });
  // The order id in the device's events shows that the question has reached the app. Without this
  // wait, a check that nothing has changed could pass too early.
  const hasAskedFor = (id: string) =>
    expect.poll(async () => JSON.stringify(await device(page, 'events'))).toContain(`"orderId":"${id}"`);

  await ask('second');
  await hasAskedFor('second');
  await sheet.getByRole('radio', { name: '5 / 5' }).click();
  // The second question has arrived by now, yet the rating is stored under the album, so the open
  // dialog was not swapped for the newcomer.
  await expect.poll(async () => Object.keys(await ratings())).toEqual([album.orderId]);

  await device(page, 'go', 'OrderFeedback', { orderId: album.orderId });
  await expect(sheet).toBeHidden();
  await ask('0-third');
  await hasAskedFor('0-third');
  await expect(sheet).toBeHidden();
});

test('the page for ratings asks for a face, then for the reasons, and thanks when they have arrived', async ({
  page,
}) => {
  const { id: notificationId, orderId } = album;
  await withdraw(prints);
  await startApp(page, backend, { as: robin });
  await expect(page.getByRole('dialog')).toBeVisible();
  await device(page, 'go', 'MemberGetMemberScreen_Modal');
  await device(page, 'go', 'OrderFeedback', { orderId, notificationId });
  const goOn = page.getByRole('button', { name: 'continue', exact: true });
  const told = page.getByRole('alertdialog');
  await goOn.click();
  await expect(told).toContainText('Please select a rating');
  await told.getByRole('button').click();
  // Continue without a face stores nothing, not even an empty rating.
  expect(await ratings()).toEqual({});

  await page.getByRole('radio', { name: '2 / 5' }).click();
  await goOn.click();
  await page.getByRole('checkbox', { name: 'Order was damaged' }).click();
  await backend.fault({ method: 'POST', path: '/statistics/orders', status: 400, times: 2 });
  await goOn.click();
  await told.getByRole('button').click();
  await goOn.click();
  await page.getByRole('button', { name: 'okay' }).click();
  await expectRoute(page, 'Home_tab');
  expect(await ratings()).toEqual({ [orderId]: { orderId, rating: 2, reason: ['damaged'], comment: '' } });
  expect(await questions()).toEqual([]);
});

test('the question goes with the member', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  await expect(page.getByRole('dialog')).toBeVisible();
  await device(page, 'pressQuickAction', 'sign_out');
  await expect(page.getByRole('button', { name: 'SKIP' })).toBeVisible();
  // The SKIP button is awaited first, so the dialog is counted after the sign-out has taken
  // effect.
  await expect(page.getByRole('dialog')).toHaveCount(0);
});
