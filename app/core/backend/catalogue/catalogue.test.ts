import { startBackend, type TestBackend } from '@/../backend/testing';
import { encryptCypher } from '@/core/crypto/passphraseCipher';
import { auth } from '@/platform/auth';
import { cloudfunctions } from '../cloudfunctions';

const { fotellaAPIRequest: api, v3 } = cloudfunctions;
const address = {
  fullname: 'Robin Vermeer',
  address: 'Kade 1',
  city: 'Leiden',
  zipcode: '2311 AB',
  countryCode: 'NL',
};

let backend: TestBackend;
let uid: string;

beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

let members = 0;
beforeEach(async () => {
  members += 1;
  const email = `member${members}@fotella.test`;
  await backend.addMember({ email, password: 'photos4ever', countryCode: 'NL', languageCode: 'nl' });
  ({ uid } = await auth.signInWithPassword(email, 'photos4ever'));
});

const fillCart = async (products: Record<string, number>) => {
  const order = { userId: uid, products, countryCode: 'NL', userAgent: { source: 'fotella-android' } };
  return (await api.createOrder(order)).data;
};
const payWithIdeal = (orderId: number) =>
  api.onAdyenPaymentMethodSubmit({ orderId: String(orderId), paymentMethod: { type: 'ideal' } });

async function until<T>(read: () => Promise<T>, isThere: (value: T) => boolean): Promise<T> {
  const value = await read();
  return isThere(value) ? value : until(read, isThere);
}

describe('failures', () => {
  it('carry the words of the backend', async () => {
    const { city: _, ...incomplete } = address;
    await expect(
      api.postAddress({ userId: uid, address: incomplete as typeof address }),
    ).rejects.toMatchObject({ status: 400, message: 'The address has no city.' });
    const unknown = { ...address, addressId: 'none' };
    await expect(api.updateAddress({ userId: uid, address: unknown })).rejects.toThrow(
      'We cannot find this address.',
    );
  });

  it('tell a guest apart without a request', async () => {
    await auth.signOut();
    await expect(api.getAddresses()).rejects.toThrow('getAddresses error - no user');
    await expect(api.validateCouponCodeForUser('FIVE')).rejects.toThrow('userId must be defined');
    await expect(api.putFullfillOrder({ orderId: '1' })).resolves.toBeUndefined();
    await expect(api.getSharedPhotos()).resolves.toEqual([]);
  });
});

it.each([
  ['SUMMER', 'RESOURCE_EXPIRED'],
  ['../../countries?', 'RESOURCE_NOT_FOUND'],
  ['..', 'RESOURCE_NOT_FOUND'],
  ['100%', 'RESOURCE_NOT_FOUND'],
])('refuses the code %s with a reason', async (couponCode, code) => {
  await expect(api.validateCouponCode({ couponCode })).rejects.toMatchObject({ data: { code } });
});

it('takes a member’s own invitation code from others only', async () => {
  const { code } = await api.getPersonalCouponCode();
  await expect(api.validateCouponCodeForUser(code)).rejects.toMatchObject({
    data: { code: 'PERMISSION_DENIED' },
  });
  await auth.signOut();
  await expect(api.validateCouponCode({ couponCode: code })).resolves.toMatchObject({ data: { code } });
});

it('shows the catalogue in the member’s words, at the prices of the country', async () => {
  const products = await api.getFormattedProducts('album', 'nl', 'DE');
  expect(products[603]).toMatchObject({ title: 'Groot fotoboek', price: 3495, countryCode: 'EU' });
  expect((await fetch(products[603]?.imageSrc?.[0] ?? '')).headers.get('content-type')).toBe('image/webp');
});

it('has one cart, whose prices are the shop’s', async () => {
  const cart = await fillCart({ 603: 1, 613: 4 });
  expect(cart).toMatchObject({ totalPreDiscount: 3735, totalShipping: 495, totalToCharge: 4230 });
  expect((await fillCart({ 603: 1 })).id).toBe(cart.id);

  const reduced = await api.applyCouponCodeToCheckout(cart.id, 'welcome20');
  expect(reduced.data).toMatchObject({ discountCode: 'WELCOME20', totalDiscount: 747, totalToCharge: 3483 });
  const session = await api.prepareAdyenPaymentWithOrderAndDiscountMultiple(undefined, 'welcome20');
  expect(session.data.amount).toEqual({ value: 3483, currency: 'EUR' });
  const withoutCode = await api.applyCouponCodeToCheckout(cart.id, '');
  expect(withoutCode.data).toMatchObject({ totalDiscount: 0, totalToCharge: 4230 });

  const emptied = await api.updateOrderWithId(cart.id, { ...cart, products: [] });
  expect(emptied.data).toMatchObject({ products: [], totalToCharge: 0 });
});

it('takes the money once when the answer to a payment is lost', async () => {
  const { id } = await fillCart({ 720: 1 });
  await backend.fault({ path: 'checkout/payment', cutAnswer: true });
  await expect(payWithIdeal(id)).rejects.toMatchObject({ isUncertain: true });
  await expect(payWithIdeal(id)).resolves.toMatchObject({ data: { resultCode: 'Authorised' } });

  expect(Object.keys(await backend.read<object>(`tree/Payments/${uid}`))).toEqual([String(id)]);
  expect((await api.getPendingOrderForUser()).data).toBeNull();
  const parcels = await until(
    () => api.getFulfillmentOrdersWithId(id),
    ({ length }) => length > 0,
  );
  expect(parcels).toMatchObject([{ packageId: '720', units: 1 }]);
});

it('opens a membership with a set of prints, which the member fills and sends', async () => {
  const { id } = await fillCart({ 2: 1 });
  await payWithIdeal(id);
  const { data: membership } = await until(api.getUserSubscription, ({ data }) => Boolean(data?.activeOrder));
  expect(membership).toMatchObject({ packageId: '2', status: 'active' });
  const orderId = membership?.activeOrder ?? '';

  const { pictures = {} } = (await api.getPictureOrderWithId(orderId)) ?? {};
  for (const slot of Object.values(pictures)) {
    await api.putOrderPicture({ orderId, pictureOrderPicture: { ...slot, userPictureId: 'photo' } });
  }
  await api.putFullfillOrder({ orderId });
  const sent = await until(
    () => api.getPictureOrderWithId(orderId),
    (order) => order?.status === 'fulfilled',
  );
  expect(Object.keys(sent?.pictures ?? {})).toHaveLength(10);
  expect(sent?.pictures?.['xl-0']?.userPictureId).toBe('photo');

  await api.pauseUserSubscription({ reason: 'other', pauseDuration: 30 });
  expect((await api.getScheduledEvents()).data).toMatchObject({
    activation: { event: 'subscription-activate' },
  });
  expect(await v3.Subscriptions.getFirebaseUserSubscription()).toMatchObject({ status: 'paused' });
  expect((await api.unpauseUserSubscription()).data).not.toHaveProperty('pausedAt');
});

it('shows each shared photo with its own thumbnail and deletes both', async () => {
  for (const name of ['1.jpg', '11.jpg', 'thumb_11.jpg', 'thumb_1.jpg', '2.jpg']) {
    await backend.putFile(`shared/${uid}/${name}`, name);
  }
  await backend.putFile(`user/${uid}/autobooks/holiday/1.jpg`, 'book');

  const requests = jest.spyOn(globalThis, 'fetch');
  const photos = await api.getSharedPhotos();
  // One for each folder, however many photos there are.
  expect(requests).toHaveBeenCalledTimes(3);
  expect(photos.map(({ name, thumbName, folder }) => [folder, name, thumbName])).toEqual([
    ['holiday', '1.jpg', '1.jpg'],
    ['', '2.jpg', '2.jpg'],
    ['', '11.jpg', 'thumb_11.jpg'],
    ['', '1.jpg', 'thumb_1.jpg'],
  ]);

  const gone = { name: 'gone.jpg', source: 'user', folder: '' } as const;
  const all = [gone, ...photos.filter(({ name }) => name !== '11.jpg')];
  expect(await api.deleteSelectedPhotos(all)).toEqual([]);
  expect((await api.getSharedPhotos()).map(({ thumbName }) => thumbName)).toEqual(['thumb_11.jpg']);
  const left = Object.keys(await backend.read<object>('tables/files')).filter((path) => path.includes(uid));
  expect(left.sort()).toEqual([`shared/${uid}/11.jpg`, `shared/${uid}/thumb_11.jpg`]);
});

it('registers a member who can sign in at once', async () => {
  const member = {
    email: 'new@fotella.test',
    name: 'New',
    surname: 'Member',
    countryCode: 'FR',
    languageCode: 'fr',
    password: encryptCypher('pâssword', backend.config.CRYPTO_SECRET ?? ''),
    optinTerms: true,
    optinMarketing: false,
  };
  await api.createUserWithProfile(member);
  await expect(api.createUserWithProfile(member)).rejects.toThrow('already has an account');
  await auth.signInWithPassword('new@fotella.test', 'pâssword');
  expect((await api.getUser()).data).toMatchObject({
    profile: { surname: 'Member' },
    optin: { optinTerms: true },
  });
});

it('says where friends redeem a code', async () => {
  expect(await api.getMGMLink('nl-NL')).toEqual({ url: `${backend.url}/site/nl/redeem` });
});
