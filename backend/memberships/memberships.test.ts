import { format } from 'date-fns/format';
import { isReturnFree } from '@/subscriptions/subscription/chargeDates';
import { membershipDates } from '@/subscriptions/subscription/membershipDates';
import type { AppNotification } from '../../app/navigation/notifications/types';
import type { PictureOrder } from '../../app/pictureOrders/pictureorders/types';
import type { OrderPayment } from '../../app/shop/payments/types';
import type { CheckoutOrder, FulfillmentOrder } from '../../app/shop/shop/types';
import type { Subscription } from '../../app/subscriptions/subscription/types';
import { startBackend, type TestBackend } from '../testing';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

type Member = Awaited<ReturnType<TestBackend['guest']>>;
type Step = (member: Member) => Promise<void>;

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

/** Moves the clock; what was due on the way has been done. */
const moveTo = (time: number) => backend.setWaits({ clockAhead: time - Date.now(), laterWork: 0 });

const noon = (day: string) => new Date(`${day}T12:00`).getTime();

const buy =
  (sku: string, discountCode?: string, method = 'ideal', resultCode = 'Authorised'): Step =>
  async ({ uid, request }) => {
    const order = { userId: uid, products: { [sku]: 1 }, discountCode };
    const { data } = await request('POST', 'orders/', order);
    const payment = { orderId: data.id, paymentMethod: { type: method }, resultCode };
    const answer = await request('POST', 'payments/checkout/payment', payment);
    expect(answer.data.resultCode).toBe(resultCode);
  };

const ask =
  (method: string, what: string, body?: object): Step =>
  async ({ uid, request }) => {
    expect((await request(method, `api/subscriptions/${uid}/${what}`, body)).status).toBe(200);
  };
const pause = (pauseDuration: number) => ask('POST', 'pause', { reason: '', pauseDuration });
const nothing: Step = async () => {};
const cancel = ask('POST', 'pause', { reason: 'other' });
const resume = ask('PUT', 'unpause');

const inviteFriend: Step = async ({ uid, request }) => {
  const { code } = (await request('GET', `api/mgmIncentives/${uid}`)).data;
  await buy('2', code)(await backend.guest());
};

const dayOf = (time: number | string) => format(new Date(time), 'M/d');

/** In a leap year. */
const START = '2028-01-31';

/** Who does nothing else begins with a month. Sets and charges until the middle of June, and what a charge costs. */
const lives: [name: string, steps: Record<string, Step>, sets: string, charges: string, price?: number][] = [
  ['by the month', {}, '1/31 2/29 3/31 4/30 5/31', '2/29 3/31 4/30 5/31', 895],
  [
    'from the day before on',
    { '2028-01-30': buy('2'), [START]: nothing },
    '1/30 2/29 3/30 4/30 5/30',
    '2/29 3/30 4/30 5/30',
    895,
  ],
  ['three months at once', { [START]: buy('5') }, '1/31 2/29 3/31 4/30 5/31', '4/30', 2595],
  [
    'three months as a gift, which go on by the month',
    { [START]: buy('5', 'GIFT3MONTHS') },
    '1/31 2/29 3/31 4/30 5/31',
    '4/30 5/31',
    895,
  ],
  [
    'months that were paid ahead twice',
    { '2028-02-10': buy('5'), '2028-02-11': buy('2') },
    '1/31 2/29 3/31 4/30 5/31',
    '',
  ],
  ['a pause, which ends by itself', { '2028-02-10': pause(60) }, '1/31 4/29 5/29', '4/29 5/29', 895],
  [
    'a pause that the member ends, asking twice',
    { '2028-02-10': pause(60), '2028-02-20': (member) => resume(member).then(() => resume(member)) },
    '1/31 2/20 3/20 4/20 5/20',
    '2/20 3/20 4/20 5/20',
    895,
  ],
  [
    'months paid ahead in a pause, which they end',
    { '2028-02-10': pause(60), '2028-02-20': buy('5') },
    '1/31 2/20 3/20 4/20 5/20',
    '5/20',
    2595,
  ],
  [
    'the family plan in the middle of a month',
    { '2028-02-10': buy('8') },
    '1/31 2/10 2/10 3/10 3/10 4/10 4/10 5/10 5/10 6/10 6/10',
    '3/10 4/10 5/10 6/10',
    1695,
  ],
  ['cancelled', { '2028-02-10': cancel }, '1/31', ''],
  [
    'cancelled, and taken back at once',
    { '2028-02-10': (member) => cancel(member).then(() => resume(member)) },
    '1/31 2/29 3/31 4/30 5/31',
    '2/29 3/31 4/30 5/31',
    895,
  ],
  [
    'cancelled, and back later',
    { '2028-02-10': cancel, '2028-03-20': resume },
    '1/31 3/20 4/20 5/20',
    '3/20 4/20 5/20',
    895,
  ],
  [
    'cancelled with months paid ahead, which still come',
    { [START]: buy('5'), '2028-02-10': cancel },
    '1/31 2/29 3/31',
    '',
  ],
  [
    'cancelled while the money for three months is on its way, which still come',
    { '2028-02-10': (member) => buy('5', undefined, 'ideal', 'Pending')(member).then(() => cancel(member)) },
    '1/31 2/11 3/11 4/11',
    '',
  ],
  [
    'cancelled, and bought again on the last paid day with money that takes a day',
    { [START]: buy('5'), '2028-02-10': cancel, '2028-04-29': buy('2', undefined, 'ideal', 'Pending') },
    '1/31 2/29 3/31 4/30 5/30',
    '5/30',
    895,
  ],
  [
    'a pause while the money for the family plan is on its way',
    {
      '2028-02-10': (member) => buy('8', undefined, 'ideal', 'Pending')(member).then(() => pause(60)(member)),
    },
    '1/31 2/11 2/11 4/29 4/29 5/29 5/29',
    '4/29 5/29',
    1695,
  ],
  [
    'cancelled with months paid ahead, and taken back',
    { [START]: buy('5'), '2028-02-10': cancel, '2028-03-10': resume },
    '1/31 2/29 3/31 4/30 5/31',
    '4/30',
    2595,
  ],
  [
    'a friend who joins, which gives a month',
    { '2028-02-10': inviteFriend },
    '1/31 2/29 3/31 4/30 5/31',
    '3/31 4/30 5/31',
    895,
  ],
  [
    'a friend who joins before the member does',
    { '2028-01-30': inviteFriend },
    '1/31 2/29 3/31 4/30 5/31',
    '3/31 4/30 5/31',
    895,
  ],
  [
    'a friend who joins after the end, which gives a month to who comes back',
    { '2028-02-10': cancel, '2028-02-11': inviteFriend, '2028-03-20': resume },
    '1/31 3/20 4/20 5/20',
    '3/20 5/20',
    895,
  ],
  [
    'a friend who joins before the end, which is taken back in the month that this gives',
    { [START]: buy('5'), '2028-02-10': cancel, '2028-02-11': inviteFriend, '2028-05-10': resume },
    '1/31 2/29 3/31 4/30 5/31',
    '5/31',
    2595,
  ],
  [
    'a month of the classic plan as a gift for a family that has paid ahead',
    { [START]: buy('9'), '2028-02-10': buy('2', 'GIFT1MONTH') },
    '1/31 1/31 2/29 2/29 3/31 3/31 4/30 4/30 5/31 5/31',
    '',
  ],
  [
    'another payment method',
    { '2028-02-10': buy('0') },
    '1/31 2/29 3/31 4/30 5/31',
    '2/29 3/31 4/30 5/31',
    895,
  ],
];

/** The next charge as the member reads it at a moment. */
function namedAt(time: number, membership: Subscription): string {
  jest.useFakeTimers({ now: time });
  const [, day, month] = membershipDates(membership)[1]?.match(/(\d+)-(\d+)-\d+$/) ?? [];
  jest.useRealTimers();
  return `${Number(month)}/${Number(day)}`;
}

test('prints and charges come on their days, and on those that the app has named', async () => {
  const begin = noon('2028-01-30');
  await moveTo(begin);
  const members = await Promise.all(lives.map(() => backend.guest()));
  const named: [place: number, time: number, day: string][] = [];
  for (let time = begin; time < noon('2028-06-15'); time += DAY) {
    await moveTo(time);
    const today = format(time, 'yyyy-MM-dd');
    for (const [place, [, steps]] of lives.entries()) {
      const step = steps[today] ?? (today === START ? buy('2') : undefined);
      await step?.(members[place]!);
    }
    const evening = time + 6 * HOUR;
    await moveTo(evening);
    const memberships = await backend.read<Record<string, Subscription | undefined>>('tree/Subscriptions');
    for (const [place, { uid }] of members.entries()) {
      const membership = memberships[uid];
      // What the member changes afterwards changes the day, too.
      const isSettled = Object.keys(lives[place]![1]).every((day) => day <= today);
      // Who has cancelled reads of no charge.
      if (isSettled && membership?.status === 'active' && !membership.churnedAt)
        named.push([place, evening, namedAt(evening, membership)]);
    }
  }

  const sets = await backend.read<Record<string, Record<string, PictureOrder>>>('tree/PictureOrders');
  const orders = await backend.read<Record<string, Record<string, CheckoutOrder>>>('tree/Orders');
  const setsOf = ({ uid }: Member) => Object.values(sets[uid]!).map(({ createdAt }) => createdAt);
  const renewals = members.map(({ uid }) =>
    Object.values(orders[uid]!).filter(({ userAgent }) => userAgent.source === 'fotella-subscription'),
  );
  const happened = lives.map(([name], place) => [
    name,
    setsOf(members[place]!).sort().map(dayOf).join(' '),
    renewals[place]!.map(({ createdAt }) => dayOf(createdAt)).join(' '),
    renewals[place]![0]?.totalToCharge,
  ]);
  expect(happened).toEqual(lives.map(([name, , days, charges, price]) => [name, days, charges, price]));

  const wrong = named.filter(([place, time, day]) => {
    const charges = renewals[place]!.map(({ createdAt }) => new Date(createdAt).getTime());
    const next = charges.find((charge) => charge > time);
    return next && day !== dayOf(next);
  });
  expect(wrong.map(([place, time, day]) => `${lives[place]![0]}: ${day} on ${dayOf(time)}`)).toEqual([]);
});

test('who pays on one of the last days of a month reads the right day on every day of a year', async () => {
  const members: Member[] = [];
  for (const day of ['2030-01-29', '2030-01-30', '2030-01-31']) {
    await moveTo(noon(day));
    const member = await backend.guest();
    await buy('2')(member);
    members.push(member);
  }
  const begin = noon('2030-02-01');
  await moveTo(begin + 400 * DAY);
  for (const { uid } of members) {
    const membership = await backend.read<Subscription>(`tree/Subscriptions/${uid}`);
    const orders = await backend.read<Record<string, CheckoutOrder>>(`tree/Orders/${uid}`);
    const charges = Object.values(orders).map(({ createdAt }) => new Date(createdAt).getTime());
    const wrong = Array.from({ length: 365 }, (_, day) => begin + day * DAY).filter((time) => {
      const next = charges.find((charge) => charge > time) as number;
      return namedAt(time, membership) !== dayOf(next);
    });
    expect(wrong.map(dayOf)).toEqual([]);
  }
});

test('a year renews for a year with the latest payment method, and its starter set comes once', async () => {
  const start = noon('2028-02-29');
  await moveTo(start);
  const member = await backend.guest();
  await buy('3')(member);
  await moveTo(start + 60_000);
  const request = { reason: '', pauseDuration: 30 };
  const refused = await member.request('POST', `api/subscriptions/${member.uid}/pause`, request);
  expect(refused.status).toBe(409);

  await moveTo(start + 360 * DAY);
  const stored = () => backend.read(`tree/Subscriptions/${member.uid}`);
  expect(await stored()).toMatchObject({ packageId: '3', prepaidUntil: '2029-02' });
  await buy('0', undefined, 'visa')(member);
  await moveTo(noon('2029-02-28'));
  expect(await stored()).toMatchObject({ packageId: '7', prepaidUntil: '2030-02' });
  const payments = await backend.read<Record<string, OrderPayment[]>>(`tree/Payments/${member.uid}`);
  expect(Object.values(payments).at(-1)).toMatchObject([{ paymentMethod: 'visa', amount: { value: 8900 } }]);
  const parcels = await backend.read<Record<string, FulfillmentOrder>>(`tree/Parcels/${member.uid}`);
  expect(Object.values(parcels)).toMatchObject([{ packageId: '3' }]);
});

test('whoever cancels during a pause pays for their return, and the app knows it', async () => {
  await moveTo(noon('2031-01-31'));
  const member = await backend.guest();
  await buy('2')(member);
  await moveTo(noon('2031-02-10'));
  await pause(60)(member);
  // The month that was paid is over.
  const now = noon('2031-03-20');
  await moveTo(now);
  await cancel(member);
  const membership = await backend.read<Subscription>(`tree/Subscriptions/${member.uid}`);
  jest.useFakeTimers({ now });
  const isFree = isReturnFree(membership);
  jest.useRealTimers();
  await resume(member);
  const orders = await backend.read<Record<string, CheckoutOrder>>(`tree/Orders/${member.uid}`);
  expect([isFree, Object.keys(orders).length]).toEqual([false, 2]);
});

test('a family that buys a classic month has it after its paid year, and goes on at the classic price', async () => {
  await moveTo(noon('2032-01-31'));
  const member = await backend.guest();
  await buy('9')(member);
  await moveTo(noon('2032-02-10'));
  await buy('2')(member);
  await moveTo(noon('2033-03-01'));
  const sets = await backend.read<Record<string, PictureOrder>>(`tree/PictureOrders/${member.uid}`);
  const days = Object.values(sets).map(({ createdAt }) => dayOf(createdAt));
  expect(days.slice(20)).toEqual(['11/30', '11/30', '12/31', '12/31', '1/31', '2/28']);
  const orders = await backend.read<Record<string, CheckoutOrder>>(`tree/Orders/${member.uid}`);
  const renewals = Object.values(orders).slice(2);
  expect(renewals.map((it) => [dayOf(it.createdAt), it.totalToCharge])).toEqual([['2/28', 895]]);
});

test('a sent set is delivered some days later, and the member is asked how it is', async () => {
  const start = Date.now();
  await moveTo(start);
  const member = await backend.guest();
  await buy('2')(member);
  await moveTo(start + DAY);
  const [set]: PictureOrder[] = (await member.request('GET', `api/pictureOrders/${member.uid}`)).data;
  const order = `api/pictureOrders/${member.uid}/${set?.orderId}`;
  const slots = Object.values(set?.pictures ?? {}).map((slot) => ({ ...slot, userPictureId: 'photo' }));
  await member.request('PUT', `${order}/pictures/`, slots);
  await member.request('PUT', `${order}/submit`);
  await moveTo(start + 1.1 * DAY);
  const draft = async () => (await member.request('GET', `api/drafts/${set?.orderId}`)).data.draft;
  expect(await draft()).toMatchObject({ state: 'archived', status: 'inProduction' });
  await moveTo(start + 9 * DAY);
  expect(await draft()).toMatchObject({ status: 'delivered' });
  const questions = await backend.read<Record<string, AppNotification>>('tables/documents/notifications');
  expect(Object.values(questions)).toMatchObject([{ orderId: set?.orderId, status: 'pending' }]);
});
