import type { PictureOrder } from '../../app/pictureOrders/pictureorders/types';
import type { FulfillmentOrder } from '../../app/shop/shop/types';
import { startBackend, type TestBackend } from '../testing';

const DAY = 86_400_000;

let backend: TestBackend;
let member: Awaited<ReturnType<TestBackend['guest']>>;
let clockAhead = 0;

beforeAll(async () => {
  backend = await startBackend();
  await backend.setWaits({ laterWork: 0 });
});
afterAll(() => backend.stop());
beforeEach(async () => {
  member = await backend.guest();
});

/** Does what is planned until then. */
const pass = (days: number) => {
  clockAhead += days * DAY;
  return backend.setWaits({ clockAhead });
};

async function buy(sku: number): Promise<number> {
  const order = { userId: member.uid, products: { [sku]: 1 }, addressId: 'home' };
  const { data } = await member.request('POST', 'orders/', order);
  await member.request('POST', 'payments/checkout/payment', {
    orderId: data.id,
    paymentMethod: { type: 'visa' },
  });
  await pass(0);
  return data.id;
}

const report = async (fulfillmentID: string, reason: string, metadata = {}) =>
  (await member.request('POST', 'api/issues', { fulfillmentID, reason, metadata })).data;

const parcels = async (orderId: number): Promise<FulfillmentOrder[]> =>
  (await member.request('GET', `api/fulfillment/v2/order/${member.uid}/${orderId}`)).data;

test.each([
  [720, '', 'damaged_photos', 'order_being_reprinted', 2],
  [720, '', 'wrong_photo_uploaded', 'customer_support', 1],
  [720, '', 'wrong_photos', 'customer_support', 1],
  [720, '', 'constructor', 'customer_support', 1],
  [105, '-1', 'wrong_coupon_received_resend', 'order_being_reprinted', 2],
  [105, '-1', 'wrong_coupon_received_contact_customer', 'customer_support', 1],
])('product %s%s with "%s": %s', async (sku, copy, reason, resolutionStatus, sent) => {
  const id = await buy(sku);
  await pass(3);
  const parcel = `${id}-${sku}${copy}`;
  expect(await report(parcel, reason)).toEqual({ resolutionStatus });
  expect(await report(parcel, reason)).toEqual({ resolutionStatus });
  expect(await parcels(id)).toHaveLength(sent);
});

test('a parcel that never came is waited for, and then sent once more, to where the member says', async () => {
  const id = await buy(720);
  const parcel = `${id}-720`;
  const ask = () => report(parcel, 'never_received_order', { addressId: 'work' });
  expect(await ask()).toEqual({ resolutionStatus: 'order_in_progress', metadata: { daysToWait: 10 } });
  await pass(1);
  const { fulfilledAt } = (await parcels(id))[0]!;
  await pass(9.5);
  const { metadata } = await ask();
  expect(metadata).toEqual({ daysToWait: 1, fulfilledAt });
  await pass(1);
  const again = { resolutionStatus: 'order_being_reprinted' };
  expect([await ask(), await ask(), await report(parcel, 'damaged_photos')]).toEqual([again, again, again]);
  // A corrected address reaches what has not left yet.
  expect(await report(parcel, 'never_received_order', { addressId: 'parents' })).toEqual(again);
  expect(await parcels(id)).toMatchObject([
    { id: parcel, status: 'delivered', address: { addressId: 'work' } },
    { packageId: '720', status: 'inProduction', address: { addressId: 'parents' } },
  ]);
  await pass(1);
  expect((await ask()).metadata.daysToWait).toBe(10);
  expect(await member.request('POST', 'api/issues', { fulfillmentID: 'gone' })).toMatchObject({
    status: 404,
    data: expect.stringContaining('RESOURCE_NOT_FOUND'),
  });
});

test('a set with a wrong photo is open again, and its next parcel moves its draft', async () => {
  const id = await buy(200);
  const set = `${id}-200-1`;
  const node = `api/pictureOrders/${member.uid}/${set}`;
  const order = async (): Promise<PictureOrder> => (await member.request('GET', node)).data;
  const draft = async () => (await member.request('GET', `api/drafts/${set}`)).data.draft;
  const send = async (userPictureId: string) => {
    const slots = Object.values((await order()).pictures ?? {}).map((slot) => ({ ...slot, userPictureId }));
    await member.request('PUT', `${node}/pictures/`, slots);
    await member.request('PUT', `${node}/submit`);
  };
  const reopen = () => report(set, 'wrong_photo_uploaded');

  await send('wrong');
  // At the printer's.
  expect((await report(set, 'never_received_order')).metadata).toEqual({ daysToWait: 10 });
  await pass(1);
  expect(await reopen()).toEqual({ resolutionStatus: 'order_reopened' });
  await pass(2);
  // The first parcel is delivered meanwhile.
  expect(await draft()).toMatchObject({ state: 'editing', status: 'open' });

  await send('right');
  await pass(0);
  expect(await reopen()).toEqual({ resolutionStatus: 'order_reopened' });
  expect(await order()).toMatchObject({ status: 'fulfilled' });
  expect(await parcels(id)).toMatchObject([{ id: set, status: 'delivered' }, { status: 'inProduction' }]);
  await pass(1);
  expect(await draft()).toMatchObject({ state: 'archived', status: 'handedToShipping' });
  await reopen();
  // Its prints were made: it is worth nothing for a photo book.
  const book = await member.request('GET', `api/pictureOrders/convertToPhotobook/${member.uid}/${set}`);
  expect(book.status).toBe(409);
  expect(await order()).toMatchObject({ status: 'pending' });
});
