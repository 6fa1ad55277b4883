import { waitFor } from '@testing-library/dom';
import type { PaymentSession } from '../../app/shop/payments/types';
import type { FulfillmentOrder } from '../../app/shop/shop/types';
import { startBackend, type TestBackend } from '../testing';

const DAY = 86_400_000;

type Member = Awaited<ReturnType<TestBackend['guest']>>;

let backend: TestBackend;
let member: Member;

beforeAll(async () => {
  backend = await startBackend();
  // What is planned is done when the waits are set the next time.
  await backend.setWaits({ laterWork: 0 });
});
afterAll(() => backend.stop());
beforeEach(async () => {
  member = await backend.guest();
});

async function order({ uid, request }: Member, content: object, code?: string) {
  const { data } = await request('POST', 'orders/', { userId: uid, ...content });
  return code ? (await request('PUT', `orders/${data.id}/discountCode`, { discountCode: code })).data : data;
}

const pay = ({ request }: Member, orderId: number, more = {}) =>
  request('POST', 'payments/checkout/payment', { orderId, paymentMethod: { type: 'visa' }, ...more });

const placeFree = async ({ request }: Member, orderId: number) =>
  (await request('POST', 'payments/checkout/free', { orderId })).data.status;

test('a refused payment leaves the cart for another attempt', async () => {
  const { id } = await order(member, { products: { 720: 1 } });
  expect((await pay(member, id, { resultCode: 'Refused' })).data.resultCode).toBe('Refused');
  const cart = await member.request('GET', `orders/user/${member.uid}/pending`);
  expect(cart.data).toMatchObject({ id, statusPayment: 'rejected' });
  expect((await pay(member, id)).data.resultCode).toBe('Authorised');
  expect((await pay(member, id, { resultCode: 'Refused' })).data.resultCode).toBe('Authorised');
  expect((await pay(member, id, { resultCode: 'Free' })).data.resultCode).toBe('Authorised');
});

test('an answer to a payment outlives the process that gave it', async () => {
  const { id } = await order(member, { products: { 720: 1 } });
  await pay(member, id);
  await backend.halt('SIGKILL');
  await backend.restart();
  await backend.setWaits({ laterWork: 0 });
  expect((await member.request('GET', `orders/${id}`)).data).toMatchObject({ status: 'fulfilled' });
});

test('the payment sheet pays the price that it has shown, once, and hears the same answer again', async () => {
  const { id } = await order(member, { products: { 720: 1 } });
  const openSession = () => member.request('POST', 'payments/checkout/session', { orderId: id });
  const [{ data: first }, { data: second }] = [await openSession(), await openSession()];
  const end = async ({ sessionData }: PaymentSession, resultCode = 'Authorised') => {
    const outcome = { sessionData, paymentMethod: 'ideal', resultCode };
    const { status, data } = await member.request('POST', 'payments/_dropin/result', outcome);
    return status === 200 ? data.resultCode : status;
  };

  await order(member, { products: { 720: 2 } });
  expect(await end(first)).toBe(409);
  // For the same money.
  await order(member, { products: { 720: 0, 721: 1 } });
  expect(await end(first)).toBe(409);
  await order(member, { products: { 721: 0 } });
  await order(member, { products: { 720: 1 } });
  expect(await end(first, 'Cancelled')).toBe('Cancelled');
  expect(await end(first)).toBe('Authorised');
  expect(await end(first)).toBe('Authorised');
  expect(await end(second)).toBe(409);
  expect(await openSession()).toMatchObject({ status: 409 });
  const paid = await member.request('GET', `payments/payments/order/${id}`);
  expect(paid.data).toMatchObject({ paymentMethod: 'ideal', resultCode: 'Authorised' });
});

test('a set can be filled before its money has arrived, and is printed after', async () => {
  const { id } = await order(member, { products: { 200: 1, 720: 1 } });
  await pay(member, id, { resultCode: 'Pending' });
  const parcels = async () =>
    (await member.request('GET', `api/fulfillment/v2/order/${member.uid}/${id}`)).data;
  const submit = () => member.request('PUT', `api/pictureOrders/${member.uid}/${id}-200-1/submit`);
  await backend.setWaits({});
  expect(await submit()).toMatchObject({ status: 402 });
  expect(await parcels()).toEqual([]);
  await backend.setWaits({ clockAhead: 1.1 * DAY });
  expect(await submit()).toMatchObject({ status: 409 });
  expect(await parcels()).toMatchObject([{ packageId: '720' }]);
  await backend.setWaits({ clockAhead: 0 });
});

test('a gift card makes a code that pays for one membership, whoever is first', async () => {
  const bought = await order(member, { products: { 105: 1 }, metadata: { message: 'For <you>' } });
  await pay(member, bought.id);
  await backend.setWaits({});
  const mail = /the code of your gift card is (\w+)/;
  await waitFor(() => expect(backend.log()).toMatch(mail));
  const [, code] = backend.log().match(mail) ?? [];

  const friends = [await backend.guest(), await backend.guest()] as const;
  const orders = await Promise.all(friends.map((friend) => order(friend, { products: { 5: 1 } }, code)));
  expect(orders.map(({ totalToCharge }) => totalToCharge)).toEqual([1, 1]);
  expect((await pay(friends[0], orders[0].id)).data.resultCode).toBe('Authorised');
  expect(await placeFree(friends[1], orders[1].id)).toBe('pending');
  expect((await friends[1].request('GET', `orders/${orders[1].id}`)).data.totalToCharge).toBe(2595);
});

test('a friend’s code gives a new member one free month, however fast they are', async () => {
  const { code } = (await member.request('GET', `api/mgmIncentives/${member.uid}`)).data;
  const friend = await backend.guest();
  const { id } = await order(friend, { products: { 2: 1 } }, code);
  await pay(friend, id, { resultCode: 'Pending' });
  const second = await order(friend, { products: { 2: 1 } });
  const refused = await friend.request('PUT', `orders/${second.id}/discountCode`, { discountCode: code });
  expect(refused).toMatchObject({ status: 409, data: expect.stringContaining('NEW_MEMBERS_ONLY') });
});

test('who guesses codes is slowed down, and keeps the code that counts already', async () => {
  const { id, totalDiscount } = await order(member, { products: { 720: 1 } }, 'WELCOME20');
  const guess = (code: string) => member.request('GET', `api/coupons/${code}/verify?userId=${member.uid}`);
  for (let number = 0; number < 10; number += 1) await guess(`GUESS${number}`);
  expect((await guess('FIVE')).status).toBe(429);
  expect(await order(member, { products: { 720: 1 }, discountCode: 'START10' })).toMatchObject({
    id,
    totalDiscount,
  });
});

const printedAgain = (reprint: unknown) => ({ products: { 200: 0 }, metadata: { reprint } });

test('a set that is printed again goes to every further address, for its own member', async () => {
  await pay(member, (await order(member, { products: { 200: 1 } })).id);
  await backend.setWaits({});
  const [{ orderId: printId }] = (await member.request('GET', `api/pictureOrders/${member.uid}`)).data;
  const content = printedAgain([{ printId, addresses: ['mother', 'brother'], sku: '200' }]);
  const stranger = await backend.guest();
  const refused = await stranger.request('POST', 'orders/', { userId: stranger.uid, ...content });
  expect(refused.status).toBe(404);

  const { id } = await order(member, { ...content, addressId: 'home' });
  await pay(member, id);
  await backend.setWaits({});
  const parcels: FulfillmentOrder[] = (
    await member.request('GET', `api/fulfillment/v2/order/${member.uid}/${id}`)
  ).data;
  expect(parcels.map(({ address, metadata }) => [address?.addressId, metadata?.printId])).toEqual([
    ['mother', printId],
    ['brother', printId],
  ]);
});

test.each([
  ['a year of membership without a unit', { products: { 9: 0 } }, 400],
  ['two plans', { products: { 2: 1, 9: 1 } }, 409],
  ['the same plan twice', { products: { 2: 2 } }, 409],
  ['more than there is', { products: { 200: 1e300 } }, 400],
  [
    'copies for no list of addresses',
    printedAgain([{ printId: 'x', sku: '200', addresses: { length: -1 } }]),
    400,
  ],
  ['copies that are no list', printedAgain({ length: 1 }), 400],
  ['words that are none', { products: { 105: 1 }, metadata: { message: { length: 1 } } }, 400],
])('nobody gets anything for %s', async (_what, content, status) => {
  const { status: taken, data } = await member.request('POST', 'orders/', { userId: member.uid, ...content });
  const answers = taken === 200 ? [await pay(member, data.id)] : [{ status: taken }];
  expect(answers).toMatchObject([{ status }]);
  await backend.setWaits({});
  expect(await backend.read(`tree/Subscriptions/${member.uid}`)).toBeNull();
});
