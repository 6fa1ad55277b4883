/*
 * Follows a member who has trouble with a delivered order, from the choice of a parcel and a
 * reason to a reprint, a request to wait, a re-opened set or an email to the service desk. The
 * helpers walk the screens, and `valuesOf` reads what the backend has stored for the member, so a
 * test can check both sides. `uid` is part of those paths and is set before each test, after the
 * backend has started. Several tests cut, delay or refuse answers to show that no issue is filed
 * twice and that no screen leaves the member without a way on.
 */
import { expect, type Page, test } from '@playwright/test';
import type { PictureOrder } from '../app/pictureOrders/pictureorders/types';
import type { LoggedEvent } from '../app/platform/watchers/eventLog';
import type { FulfillmentOrder } from '../app/shop/shop/types';
import type { SupportIssue } from '../app/support/orderIssues/types';
import type { StoredFile } from '../backend/files';
import type { TestBackend } from '../backend/testing';
import { device, expectRoute, robin, startApp, startDemoBackend } from './device';

// Granted in the browser for this whole file, so no permission prompt stands in the way of
// `takePhoto`.
test.use({ permissions: ['camera'] });

let backend: TestBackend;
let uid: string;
test.beforeEach(async () => {
  backend = await startDemoBackend();
  // Takes the member's uid from the key under which the demo parcels are stored.
  [uid = ''] = Object.keys(await backend.read<object>('tree/Parcels'));
});
test.afterEach(() => backend.stop());

/**
 * `exact` matters for short names such as "No", which would otherwise match any name that contains
 * them. The last match is taken because a name can occur more than once in the page.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();
const told = (page: Page) => page.getByRole('alertdialog');

/**
 * A branch that does not exist yet is read as null and gives an empty list, so a test can count
 * issues before the first one is filed.
 */
const valuesOf = async <Value>(branch: string) =>
  Object.values((await backend.read<Record<string, Value> | null>(`tree/${branch}/${uid}`)) ?? {});
const issues = () => valuesOf<SupportIssue>('Issues');
/**
 * Counts the first shipment and its reprints alike, so an order that was sent once and reprinted
 * once has two.
 */
const parcelsOf = async (id: string) =>
  (await valuesOf<FulfillmentOrder>('Parcels')).filter(({ orderId }) => orderId === id);

/** The photo album of the demo member, which was shipped nineteen days ago. */
async function album(): Promise<FulfillmentOrder> {
  return (await valuesOf<FulfillmentOrder>('Parcels')).find(({ packageId }) => packageId === '720')!;
}

/** The way from the service desk to what was sent for the album's order. */
async function openAlbumOrder(page: Page): Promise<void> {
  await page.getByRole('tab', { name: 'Profile' }).click();
  await button(page, 'Customer Service').click();
  await button(page, 'All orders').click();
  await page.getByRole('button', { name: '1x Photo Album - Baby' }).click();
  await button(page, 'Contact us').click();
}

/** The help with a set of prints that was sent, from its page. Resolves with the set's id. */
async function openSentSet(page: Page): Promise<string> {
  const [sent] = (await valuesOf<FulfillmentOrder>('Parcels')).filter(({ type }) => type === 'pictures');
  // The app has to be up before the device can be told to open a route.
  await expect(page.getByRole('tab', { name: 'Shop' })).toBeVisible();
  await device(page, 'go', 'PictureOrderPreview', { pictureOrderId: sent!.orderId });
  await button(page, 'Contact Us').click();
  return sent!.orderId;
}

async function choose(page: Page, reason: string): Promise<void> {
  await page.getByRole('radio', { name: reason }).click();
  await button(page, 'continue').click();
}

async function takePhoto(page: Page): Promise<void> {
  await button(page, 'Tap here to upload a photo').click();
  // Narrows the button to the state in which it is not busy, so the click waits until the camera
  // is ready.
  await button(page, 'Take Photo').and(page.locator('[aria-busy=false]')).click();
}

test('one of three parcels never came: it is asked for at another address, and when to come back', async ({
  page,
}) => {
  const sent = await album();
  const { orderId } = sent;
  // Adds two parcels to the album's order, which then has three. They left three days ago (3 ×
  // 86,400,000 ms), whereas the album left nineteen days ago.
  for (const packageId of ['701', '702']) {
    const parcel = {
      ...sent,
      id: `${orderId}-${packageId}`,
      packageId,
      fulfilledAt: Date.now() - 3 * 86_400_000,
    };
    await backend.write(`tree/Parcels/${uid}/${parcel.id}`, parcel);
  }
  const home = await backend.read<object>(`tree/Addresses/${uid}/home`);
  // Copies the home address under another id and name, so that there is a second one to choose.
  await backend.write(`tree/Addresses/${uid}/anna`, { ...home, addressId: 'anna', fullname: 'Anna' });

  await startApp(page, backend, { as: robin });
  await openAlbumOrder(page);
  const rows = page.getByRole('button', { name: /^1x/ });
  await expect(rows).toHaveCount(3);
  // The second row is parcel 701, as the stored issue shows further down.
  await rows.nth(1).click();
  await choose(page, 'I never received my order');
  await expect(page.getByText('Robin Vermeer').last()).toBeVisible();

  await button(page, 'No').click();
  await expectRoute(page, 'ShippingAddresses');
  // Going back from the addresses brings the question back unanswered, and "No" can be pressed
  // again.
  await device(page, 'pressBack');
  await button(page, 'No').click();
  await page.getByRole('button', { name: 'Anna' }).click();
  // A parcel that left three days ago is not reprinted yet. The album, sent nineteen days ago, is
  // reprinted at once in the next test.
  await expect(page.getByText('Please come back in 7 days')).toBeVisible();
  // The match also fixes the length of the list, so the detour through Back has filed no extra
  // issue.
  expect(await issues()).toMatchObject([
    { fulfillmentID: `${orderId}-701`, reason: 'never_received_order', metadata: { addressId: 'anna' } },
  ]);
  // The second press of the pair must not close one more screen: the order's page has to be what
  // remains.
  await button(page, 'Ok').dblclick();
  await expectRoute(page, 'OrderStatus');
});

test('an answer that is lost and a press on Back make no second reprint', async ({ page }) => {
  const { orderId } = await album();
  await startApp(page, backend, { as: robin });
  await openAlbumOrder(page);
  const rows = page.getByRole('button', { name: /^1x Photo Album/ });
  await rows.last().click();
  await choose(page, 'I never received my order');
  // The first request is carried out but its answer is lost, and a later one is held for two
  // seconds. In that gap the member goes back and presses "Yes" again.
  await backend.fault({ method: 'POST', path: '/issues', cutAnswer: true });
  await backend.fault({ method: 'POST', path: '/issues', delay: 2000 });
  await button(page, 'Yes').click();
  // The issue is stored although the app has had no answer, which is the state in which a repeated
  // request could do harm.
  await expect.poll(issues).toHaveLength(1);
  await device(page, 'pressBack');
  await button(page, 'Yes').click();
  await expect(page.getByText('We will send you a new set of photos free of charge.')).toBeVisible();
  expect(await issues()).toHaveLength(1);
  // Two parcels are the original and one reprint. A request that was taken as new would have made
  // a third.
  expect(await parcelsOf(orderId)).toHaveLength(2);
  await button(page, 'Ok').click();
  await button(page, 'Contact us').click();
  await expect(rows).toHaveCount(2);
});

test('poor prints need a word and a picture, with or without a camera', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  const orderId = await openSentSet(page);
  await choose(page, 'The photo quality was poor');
  const photo = button(page, 'Tap here to upload a photo');
  await takePhoto(page);
  await expect(photo.locator('img')).toBeVisible();
  const taken = await photo.locator('img').getAttribute('src');
  // There is a photo but no comment yet, so this press ends in an alert.
  await button(page, 'continue').click();
  await told(page).getByRole('button').click();
  const comment = page.getByRole('textbox');
  await comment.fill('They are all green.');
  await photo.click();
  await expect(button(page, 'Take Photo')).toBeVisible();
  // Leaving the camera without a picture must keep the words that were already written.
  await device(page, 'pressBack');
  await expect(comment).toHaveValue('They are all green.');

  await device(page, 'setPermission', 'camera', 'blocked');
  await photo.click();
  // The listener has to be in place before the press that opens the chooser, or the event would be
  // missed.
  const chooser = page.waitForEvent('filechooser');
  await told(page).getByRole('button', { name: 'Choose a picture' }).click();
  await (await chooser).setFiles('app/assets/icon.png');
  // A different source proves that the chosen file has replaced the photo from the camera.
  await expect(photo.locator('img')).not.toHaveAttribute('src', taken!);
  // The upload is refused four times in all. The first press ends in an alert and the second gets
  // through, so the photo and the comment have to survive the failure.
  await backend.fault({ method: 'PUT', path: '/files/content/support', status: 400, times: 4 });
  await button(page, 'continue').click();
  await told(page).getByRole('button').click();
  await button(page, 'continue').click();
  await expect(page.getByRole('heading', { name: 'Got it!' })).toBeVisible();

  const [issue] = await issues();
  const { photo: path = '', feedback } = issue!.metadata;
  expect(feedback).toBe('They are all green.');
  // Given a string, `toMatch` looks for it anywhere in the path, so the file name after the
  // order's folder is left open.
  expect(path).toMatch(`support/${uid}/${orderId}/`);
  const stored = await backend.read<Record<string, StoredFile>>('tables/files');
  // The chosen file was a PNG, yet it is stored as a JPEG, so the app converts it before the
  // upload.
  expect(stored[path]).toMatchObject({ contentType: 'image/jpeg' });
});

test('a set with a wrong photo is open again, and printed once more with the right one', async ({ page }) => {
  // Triples the time limit, since this test goes through the help, the editing and the sending.
  test.slow();
  await startApp(page, backend, { as: robin });
  const orderId = await openSentSet(page);
  // Reads which of the member's pictures fills the first XL place. It is called before the change
  // and again after the second printing, to compare the two.
  const firstPrint = async () => {
    const { pictures = {} } = await backend.read<PictureOrder>(`tree/PictureOrders/${uid}/${orderId}`);
    return pictures['xl-0']?.userPictureId;
  };
  const wrong = await firstPrint();
  await choose(page, 'I received the wrong order');
  await takePhoto(page);
  await button(page, 'continue').click();
  await expect(page.getByRole('heading', { name: 'XL photos' }).last()).toBeVisible();
  await button(page, 'Yes').click();
  await expect(page.getByText('We have re-opened your order')).toBeVisible();
  await button(page, 'Ok').click();
  await device(page, 'goBack');

  await page.getByRole('tab', { name: 'Drafts' }).click();
  await page.getByRole('button', { name: /10 photos chosen/ }).click();
  // The screen counts from 1 and the stored set from 0, so "XL 1" is the place `xl-0`.
  await button(page, 'XL 1').click();
  await button(page, 'add photo').click();
  await page.getByRole('tab', { name: 'All', exact: true }).click();
  await page.getByRole('checkbox').first().click();
  await button(page, 'Done').click();
  await page.getByRole('radio', { name: 'photo 1' }).click();
  await button(page, 'Save').click();
  await button(page, 'Print My Photos').click();
  await button(page, 'Send to 1 address').click();
  await expect(page.getByRole('heading', { name: 'All done!' })).toBeVisible({ timeout: 30_000 });
  // The set is sent under the same order id, so the new shipment counts next to the first one.
  await expect.poll(() => parcelsOf(orderId)).toHaveLength(2);
  expect(await firstPrint()).not.toBe(wrong);
});

test('nothing waits for ever: what cannot be loaded or sent says so, and leads to people', async ({
  page,
  context,
}) => {
  await startApp(page, backend, { as: robin });
  await expect(page.getByRole('tab', { name: 'Shop' })).toBeVisible();
  // Renames the parcel's own id to `orderId`. In `order` it then replaces the id of the shop
  // order, which is still found in `sent.orderId`.
  const { id: orderId, ...sent } = await album();
  const order = { ...sent, orderId, metadata: { printId: 'gone' } };
  const open = (route: string, params: object) => device(page, 'go', route, params);
  const email = button(page, 'Send us an email');

  // The refusal comes first because the browser, once offline, stays so until the loop is over.
  for (const failure of ['refused', 'offline']) {
    if (failure === 'offline') await context.setOffline(true);
    else await backend.fault({ path: '/fulfillment/v2/', status: 400 });
    await open('OrderResolution_Modal', { orderId: sent.orderId });
    await expect(button(page, 'Try again')).toBeVisible();
    await expect(email).toBeVisible();
    await open('OrderResolution_ReviewOriginalOrder', { order: { ...order, type: 'pictures' } });
    await expect(email).toBeVisible();
    // The question can be answered even though the original order could not be loaded.
    await expect(button(page, 'No')).toBeEnabled();
    await open('OrderResolution_Submission', { order: { ...order, orderId: 'gone' }, supportReason: 'x' });
    await expect(page.getByText('Please contact our customer support directly')).toBeVisible();
    // The code is part of an answer from the backend, so it can show when the request was refused
    // but not when the device is offline.
    await expect(page.getByText('RESOURCE_NOT_FOUND')).toBeVisible({ visible: failure === 'refused' });
    await button(page, 'Ok').click();
    await expectRoute(page, 'Home_tab');
  }
  await context.setOffline(false);
  // Being online does not help here: an order or a type the app cannot place leads to the email
  // button as well.
  await open('OrderResolution_Modal', { orderId: '77' });
  await expect(email).toBeVisible();
  await open('OrderResolution_ReasonSelectionChoice', { order: { ...order, type: 'wall' } });
  await expect(email).toBeVisible();

  const isOnItsWay = {
    resolutionStatus: 'order_in_progress',
    metadata: { daysToWait: 3, fulfilledAt: null },
  };
  for (const [body, text] of [
    ['', 'Got it!'],
    [JSON.stringify(isOnItsWay), 'Please come back in 3 days'],
  ] as const) {
    // Answers one request in place of the backend, so each round decides for itself what the app
    // is told.
    await page.route('**/issues', (route) => route.fulfill({ body }), { times: 1 });
    await open('OrderResolution_Submission', { order, supportReason: 'x' });
    await expect(page.getByText(text).last()).toBeVisible();
    // A missing date read as zero would show as 1970, which is why `fulfilledAt` is null in the
    // second answer.
    await expect(page.getByText('1970')).toHaveCount(0);
    await button(page, 'Ok').click();
  }
});

test('a guest is led to people, too', async ({ page }) => {
  // No member is passed to `startApp`, and the link skips the onboarding, so the app opens for a
  // guest.
  await startApp(page, backend, { link: 'fotella://skipOnboarding/drafts' });
  await expect(page.getByRole('tab', { name: 'Shop' })).toBeVisible();
  await device(page, 'go', 'FulfillmentOrderList');
  await button(page, 'Send us an email').click();
  const isMail = ({ watcher }: LoggedEvent) => watcher === 'mailComposer';
  expect((await device<LoggedEvent[]>(page, 'events')).filter(isMail)).toHaveLength(1);
});
