import type { AppNotification } from '../app/navigation/notifications/types';
import type { PictureOrder } from '../app/pictureOrders/pictureorders/types';
import { startBackend, type TestBackend } from './testing';

const DAY = 86_400_000;

let backend: TestBackend;
let member: Awaited<ReturnType<TestBackend['guest']>>;

beforeEach(async () => {
  backend = await startBackend();
  member = await backend.guest();
});
afterEach(() => backend.stop());

/** Moves the clock; what was due on the way has been done. */
const daysLater = (days: number) => backend.setWaits({ clockAhead: days * DAY });

async function buy(sku: string): Promise<void> {
  const order = { userId: member.uid, products: { [sku]: 1 } };
  const { data } = await member.request('POST', 'orders/', order);
  const payment = { orderId: data.id, paymentMethod: { type: 'ideal' } };
  expect((await member.request('POST', 'payments/checkout/payment', payment)).data.resultCode).toBe(
    'Authorised',
  );
}

const membership = async () => (await member.request('GET', `api/subscriptions/${member.uid}`)).data;
const sets = async (): Promise<PictureOrder[]> =>
  (await member.request('GET', `api/pictureOrders/${member.uid}`)).data;
const monthsOfSets = async () => (await sets()).map(({ createdAt }) => new Date(createdAt).getMonth());

const monthFromNow = (months: number) => {
  const now = new Date();
  return new Date(now.getFullYear(), now.getMonth() + months, 1);
};

test('a membership brings a set each month, but none during a pause, which ends by itself', async () => {
  await buy('2');
  await daysLater(1);
  expect(await monthsOfSets()).toEqual([monthFromNow(0).getMonth()]);

  await daysLater(62);
  const months = await monthsOfSets();
  expect(months).toEqual([0, 1, 2].map((month) => monthFromNow(month).getMonth()));
  expect((await membership()).activeOrder).toBe((await sets()).at(-1)?.orderId);

  await member.request('POST', `api/subscriptions/${member.uid}/pause`, { reason: '', pauseDuration: 90 });
  await daysLater(62 + 89);
  expect(await monthsOfSets()).toEqual(months);
  await daysLater(62 + 91);
  expect(await membership()).toMatchObject({ status: 'active' });
  expect(await monthsOfSets()).toHaveLength(4);
});

test('a family chooses twenty photos each month, in two sets', async () => {
  await buy('8');
  await daysLater(32);
  expect(await monthsOfSets()).toEqual([0, 0, 1, 1].map((month) => monthFromNow(month).getMonth()));
});

test('months that were paid ahead are added up, and are delivered after a cancellation', async () => {
  await buy('5');
  await daysLater(1);
  await buy('4');
  await daysLater(2);
  const { prepaidUntil } = await membership();
  const [year, month] = prepaidUntil.split('-').map(Number);
  expect(new Date(year, month - 1)).toEqual(monthFromNow(9));

  await member.request('POST', `api/subscriptions/${member.uid}/pause`, { reason: 'other' });
  expect(await membership()).toMatchObject({ status: 'active' });
  await daysLater(330);
  expect(await membership()).toMatchObject({ status: 'paused' });
  expect(await sets()).toHaveLength(9);
});

test('a sent set is delivered some days later, and the member is asked how it is', async () => {
  await buy('2');
  await daysLater(1);
  const [set] = await sets();
  const order = `api/pictureOrders/${member.uid}/${set?.orderId}`;
  const slots = Object.values(set?.pictures ?? {}).map((slot) => ({ ...slot, userPictureId: 'photo' }));
  await member.request('PUT', `${order}/pictures/`, slots);
  await member.request('PUT', `${order}/submit`);
  await daysLater(1.1);
  const draft = async () => (await member.request('GET', `api/drafts/${set?.orderId}`)).data.draft;
  expect(await draft()).toMatchObject({ state: 'archived', status: 'inProduction' });
  await daysLater(9);
  expect(await draft()).toMatchObject({ status: 'delivered' });
  const questions = await backend.read<Record<string, AppNotification>>('tables/documents/notifications');
  expect(Object.values(questions)).toMatchObject([{ orderId: set?.orderId, status: 'pending' }]);
});
