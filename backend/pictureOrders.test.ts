import type { PictureOrder } from '../app/pictureOrders/pictureorders/types';
import { startBackend, type TestBackend } from './testing';

let backend: TestBackend;
let uid: string;
let order: string;
let orderId: string;
let request: Awaited<ReturnType<TestBackend['guest']>>['request'];

beforeAll(async () => {
  backend = await startBackend();
  // What is planned is done when the waits are set the next time.
  await backend.setWaits({ laterWork: 0 });
});
afterAll(() => backend.stop());

/** A member with a bought set of ten. */
beforeEach(async () => {
  ({ uid, request } = await backend.guest());
  const { data } = await request('POST', 'orders/', { userId: uid, products: { 200: 1 } });
  await request('POST', 'payments/checkout/payment', { orderId: data.id, paymentMethod: { type: 'visa' } });
  orderId = `${data.id}-200-1`;
  order = `api/pictureOrders/${uid}/${orderId}`;
  await backend.setWaits({});
});

const node = () => backend.read<PictureOrder>(`tree/PictureOrders/${uid}/${orderId}`);

async function fillAll(): Promise<void> {
  const slots = Object.values((await node()).pictures ?? {});
  const filled = slots.map((slot) => ({ ...slot, userPictureId: 'photo' }));
  expect((await request('PUT', `${order}/pictures/`, filled)).status).toBe(200);
}

test('a slot is stored with its empty texts, newer each time, and without what the set lacks', async () => {
  const before = await node();
  const slot = { pictureOrderPictureId: 'xl-0', templateId: 'xl', userPictureId: 'a', renderedRef: '' };
  await request('PUT', `${order}/pictures/`, [slot, { ...slot, pictureOrderPictureId: 'xl-77' }]);
  const after = await node();
  expect(after.pictures?.['xl-0']).toEqual({ ...slot, thumbnailRef: '' });
  expect(Object.keys(after.pictures ?? {})).toEqual(Object.keys(before.pictures ?? {}));
  expect(after.updatedAt).toBeGreaterThan(before.updatedAt);

  await backend.setWaits({ clockAhead: -60_000 });
  await request('PUT', `${order}/pictures/xl-0`);
  await backend.setWaits({ clockAhead: 0 });
  expect((await node()).pictures?.['xl-0']?.userPictureId).toBe('');
  expect((await node()).updatedAt).toBeGreaterThan(after.updatedAt);
});

test.each(['200', '252'])('the change to set %s makes its slots anew and is announced', async (sku) => {
  await fillAll();
  const announced = () => backend.read('tables/documents/drafts');
  const before = await announced();
  const { data } = await request('PUT', `${order}/change-package`, { sku });
  expect(data).toEqual(await node());
  expect(data.metadata.sku).toBe(sku);
  const slots = Object.values((data as PictureOrder).pictures ?? {});
  expect(slots.map(({ userPictureId }) => userPictureId)).toEqual(Array(10).fill(''));
  expect(await announced()).not.toEqual(before);
});

test('an order is sent once it is complete and paid, and then stays as it is', async () => {
  const submit = () => request('PUT', `${order}/submit`);
  expect(await submit()).toEqual({ status: 409, data: 'Some prints have no photo yet.' });
  await fillAll();
  const payment = `tree/Orders/${uid}/${parseInt(orderId, 10)}/statusPayment`;
  await backend.write(payment, 'rejected');
  expect(await submit()).toEqual({ status: 402, data: 'This order is not paid yet.' });
  await backend.write(payment, 'authorised');

  await request('PUT', order, { addressId: 'home' });
  await backend.setWaits({ laterWork: 60_000 });
  expect([await submit(), await submit()]).toMatchObject([{ status: 200 }, { status: 200 }]);
  // An upload that failed too late must not take a photo out of the print.
  expect(await request('PUT', `${order}/pictures/xl-0`)).toMatchObject({ status: 409 });
  await backend.setWaits({ laterWork: 0, clockAhead: 60_000 });
  const { status, updatedAt } = await node();
  expect(status).toBe('fulfilled');
  expect([await submit(), await request('PUT', order, { addressId: 'home' })]).toMatchObject([
    { status: 200 },
    { status: 200, data: { updatedAt } },
  ]);
  expect(await request('PUT', order, { addressId: 'elsewhere' })).toMatchObject({ status: 409 });
});
