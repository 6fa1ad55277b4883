/*
 * Drives the calls in `cloudfunctions` against a test backend that is started once for the file.
 * Before each test a new member is added and signed in, and the helpers act for that `uid`. Tests
 * put documents and files straight into the backend, make calls as the app would, and then compare
 * the answers or what the backend has stored. The last test goes through the whole API object in
 * one fixed sequence, because many calls need what an earlier one left behind.
 */
import { startBackend, type TestBackend } from '@/../backend/testing';
import { encryptCypher } from '@/core/crypto/passphraseCipher';
import { auth } from '@/platform/auth';
import { cloudfunctions } from '../cloudfunctions';

const { fotellaAPIRequest: api, v3 } = cloudfunctions;
/**
 * Has no `addressId`, as an address that is still to be posted; tests that need an id add one to a
 * copy.
 */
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

/**
 * Counts up over the whole file and is not set back. The backend outlives a single test, so an
 * email used twice would meet an account that is already there.
 */
let members = 0;
beforeEach(async () => {
  members += 1;
  const email = `member${members}@fotella.test`;
  await backend.addMember({ email, password: 'photos4ever', countryCode: 'NL', languageCode: 'nl' });
  // The brackets are needed: a statement that begins with a brace would be read as a block, not as
  // an assignment to the outer `uid`.
  ({ uid } = await auth.signInWithPassword(email, 'photos4ever'));
});

/**
 * `products` maps a product's number to its units, so `{ 202: 1, 222: 1 }` orders one of each.
 * `uid` is read at the call, which makes the cart that of the current test's member.
 */
const fillCart = async (products: Record<string, number>) => {
  const order = { userId: uid, products, countryCode: 'NL', userAgent: { source: 'fotella-android' } };
  return (await api.createOrder(order)).data;
};
const payWithIdeal = (orderId: number) =>
  api.onAdyenPaymentMethodSubmit({ orderId: String(orderId), paymentMethod: { type: 'ideal' } });

/**
 * Reads again and again until the value will do, for work that the backend finishes after it has
 * answered. It has no limit of its own: a value that never comes runs into the time limit of the
 * test. A read that fails ends the wait with its error.
 */
async function until<T>(read: () => Promise<T>, isThere: (value: T) => boolean): Promise<T> {
  const value = await read();
  return isThere(value) ? value : until(read, isThere);
}

describe('failures', () => {
  it('carry the words of the backend', async () => {
    // Takes the city out and keeps the rest. The cast below is there because the type would not
    // let an address without a city through.
    const { city: _, ...incomplete } = address;
    await expect(
      api.postAddress({ userId: uid, address: incomplete as typeof address }),
    ).rejects.toMatchObject({ status: 400, message: 'The address has no city.' });
    // A complete address this time, so that the refusal is about the id and not about a field.
    const unknown = { ...address, addressId: 'none' };
    await expect(api.updateAddress({ userId: uid, address: unknown })).rejects.toThrow(
      'We cannot find this address.',
    );
  });

  // Three refusals with three reasons. The first story belongs to another member (403), the second
  // is the member's own but closed (409), and the third does not exist (404). `summer` is written
  // by the last test of this file, under this same id, so here it must not be there yet.
  it('keep the stories of others, and what was ordered, as they are', async () => {
    await backend.write('documents/storiesV2/theirs', { userId: 'another' });
    await backend.write('documents/storiesV2/ordered', { userId: uid, status: 'closed' });
    await expect(api.patchStory({ id: 'theirs', userId: uid })).rejects.toMatchObject({ status: 403 });
    await expect(api.deleteStoryPage('ordered', 'one')).rejects.toMatchObject({ status: 409 });
    await expect(api.patchStory({ id: 'summer', userId: uid })).rejects.toMatchObject({ status: 404 });
  });

  // Calls differ in what they do for a guest: the first two reject with their own words, sending
  // an order resolves with undefined, and the shared photos are an empty list. A change that made
  // them all alike would alter what their callers get.
  it('tell a guest apart without a request', async () => {
    await auth.signOut();
    await expect(api.getAddresses()).rejects.toThrow('getAddresses error - no user');
    await expect(api.validateCouponCodeForUser('FIVE')).rejects.toThrow('userId must be defined');
    await expect(api.putFullfillOrder({ orderId: '1' })).resolves.toBeUndefined();
    await expect(api.getSharedPhotos()).resolves.toEqual([]);
  });
});

// The last three codes hold what has a meaning in a URL: steps upwards and a question mark, a bare
// `..`, and a percent sign that starts no valid escape. Each must arrive as a code, so that the
// backend answers that it does not know it. Put into the route as it stands, the second would lead
// to the countries instead. `..` is a case of its own, since `encodeURIComponent` leaves dots as
// they are.
it.each([
  ['SUMMER', 'RESOURCE_EXPIRED'],
  ['../../countries?', 'RESOURCE_NOT_FOUND'],
  ['..', 'RESOURCE_NOT_FOUND'],
  ['100%', 'RESOURCE_NOT_FOUND'],
])('refuses the code %s with a reason', async (couponCode, code) => {
  await expect(api.validateCouponCode({ couponCode })).rejects.toMatchObject({ data: { code } });
});

// The same code is tried twice. With the member's id in the request the backend sees that it is
// their own and refuses it; after signing out, the other call sends no id and the code is good. It
// has to be fetched first, as that needs a signed-in member.
it('takes a member’s own invitation code from others only', async () => {
  const { code } = await api.getPersonalCouponCode();
  await expect(api.validateCouponCodeForUser(code)).rejects.toMatchObject({
    data: { code: 'PERMISSION_DENIED' },
  });
  await auth.signOut();
  await expect(api.validateCouponCode({ couponCode: code })).resolves.toMatchObject({ data: { code } });
});

it('shows the catalogue in the member’s words, at the prices of the country', async () => {
  // Asked for in Dutch and for Germany. The price found is the one for `EU`, and `countryCode`
  // tells which entry was used, not which country was asked for.
  const products = await api.getFormattedProducts('album', 'nl', 'DE');
  expect(products[603]).toMatchObject({ title: 'Groot fotoboek', price: 3495, countryCode: 'EU' });
  // Fetches the picture itself, so an address that looks right but leads nowhere fails here.
  expect((await fetch(products[603]?.imageSrc?.[0] ?? '')).headers.get('content-type')).toBe('image/webp');
});

it('has one cart, whose prices are the shop’s', async () => {
  const cart = await fillCart({ 202: 1, 222: 1 });
  // Amounts are in cents: 3490 for the products and 495 for shipping make 3985.
  expect(cart).toMatchObject({ totalPreDiscount: 3490, totalShipping: 495, totalToCharge: 3985 });
  // A member with an open cart gets that cart again, not a second one. The totals further down
  // still start from 3490.
  expect((await fillCart({ 202: 1 })).id).toBe(cart.id);

  const reduced = await api.applyCouponCodeToCheckout(cart.id, 'welcome20');
  // The code is sent in small letters and comes back in capitals. The discount is a fifth of the
  // products only: 3490 × 0.2 = 698. Shipping stays whole, so 3490 − 698 + 495 = 3287.
  expect(reduced.data).toMatchObject({ discountCode: 'WELCOME20', totalDiscount: 698, totalToCharge: 3287 });
  // No order is named, yet the amount is that of this cart: the payment is prepared for the order
  // that the member has open.
  const session = await api.prepareAdyenPaymentWithOrderAndDiscountMultiple(undefined, 'welcome20');
  expect(session.data.amount).toEqual({ value: 3287, currency: 'EUR' });
  const withoutCode = await api.applyCouponCodeToCheckout(cart.id, '');
  // The discount is gone again, and the total is back at 3490 + 495 = 3985.
  expect(withoutCode.data).toMatchObject({ totalDiscount: 0, totalToCharge: 3985 });

  // The spread sends the old totals along with the empty list. They come back as 0, so the backend
  // reckons for itself and charges no shipping for an empty cart.
  const emptied = await api.updateOrderWithId(cart.id, { ...cart, products: [] });
  expect(emptied.data).toMatchObject({ products: [], totalToCharge: 0 });
});

it('takes the money once when the answer to a payment is lost', async () => {
  const { id } = await fillCart({ 720: 1 });
  // The backend handles the payment but its answer never arrives. The app then has an error
  // without a status, which is what `isUncertain` stands for. Paying again must find the first
  // payment and report it as authorised.
  await backend.fault({ path: 'checkout/payment', cutAnswer: true });
  await expect(payWithIdeal(id)).rejects.toMatchObject({ isUncertain: true });
  await expect(payWithIdeal(id)).resolves.toMatchObject({ data: { resultCode: 'Authorised' } });

  // Payments are stored by order id, so this one key shows that nothing else was paid for.
  expect(Object.keys(await backend.read<object>(`tree/Payments/${uid}`))).toEqual([String(id)]);
  expect((await api.getPendingOrderForUser()).data).toBeNull();
  // A parcel is not there at the moment the payment is answered, hence the wait.
  const parcels = await until(
    () => api.getFulfillmentOrdersWithId(id),
    ({ length }) => length > 0,
  );
  expect(parcels).toMatchObject([{ packageId: '720', units: 1 }]);
});

it('opens a membership with a set of prints, which the member fills and sends', async () => {
  const { id } = await fillCart({ 2: 1 });
  await payWithIdeal(id);
  // The membership and its first set of prints also come after the payment. Waiting for
  // `activeOrder`, and not just for a membership, makes sure that there is a set to fill.
  const { data: membership } = await until(api.getUserSubscription, ({ data }) => Boolean(data?.activeOrder));
  expect(membership).toMatchObject({ packageId: '2', status: 'active' });
  const orderId = membership?.activeOrder ?? '';

  const { pictures = {} } = (await api.getPictureOrderWithId(orderId)) ?? {};
  // Each slot goes back with its own fields and only the photo added, which is how the backend
  // knows the place that is filled. All of them are filled before the set is sent.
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

  // A pause plans its own end: an activation event appears among the scheduled ones. The
  // membership is then read through `v3` as well, to show that both ways of asking see the pause.
  await api.pauseUserSubscription({ reason: 'other', pauseDuration: 30 });
  expect((await api.getScheduledEvents()).data).toMatchObject({
    activation: { event: 'subscription-activate' },
  });
  expect(await v3.Subscriptions.getFirebaseUserSubscription()).toMatchObject({ status: 'paused' });
  expect((await api.unpauseUserSubscription()).data).not.toHaveProperty('pausedAt');
});

it('shows each shared photo with its own thumbnail and deletes both', async () => {
  // Stored out of order, with names that contain each other: `thumb_11.jpg` also ends in `1.jpg`.
  // A loose comparison would give photo 1 the thumbnail of photo 11. `2.jpg` has no thumbnail and
  // has to serve as its own.
  for (const name of ['1.jpg', '11.jpg', 'thumb_11.jpg', 'thumb_1.jpg', '2.jpg']) {
    await backend.putFile(`shared/${uid}/${name}`, name);
  }
  // The same name in another folder. It must not be paired with `thumb_1.jpg`, which lies among
  // the shared photos.
  await backend.putFile(`user/${uid}/autobooks/holiday/1.jpg`, 'book');

  // The spy counts the requests and still lets them through to the backend.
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

  // Was never stored. Deleting it along with the others must still give an empty list, so a photo
  // that is already gone does not count as a failure.
  const gone = { name: 'gone.jpg', source: 'user', folder: '' } as const;
  const all = [gone, ...photos.filter(({ name }) => name !== '11.jpg')];
  expect(await api.deleteSelectedPhotos(all)).toEqual([]);
  expect((await api.getSharedPhotos()).map(({ thumbName }) => thumbName)).toEqual(['thumb_11.jpg']);
  // Looks at the stored files themselves, as the list of photos would not show a thumbnail left
  // behind. Other tests share the backend, so only paths with this member's id count.
  const left = Object.keys(await backend.read<object>('tables/files')).filter((path) => path.includes(uid));
  expect(left.sort()).toEqual([`shared/${uid}/11.jpg`, `shared/${uid}/thumb_11.jpg`]);
});

it('registers a member who can sign in at once', async () => {
  // The password travels encrypted with the secret that the backend holds, and signing in below
  // uses the plain one. Its `â` shows that letters outside ASCII survive the way there and back.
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

// `calls` is typed by the keys of the API object, so a call that is added there without an entry
// here does not compile. What comes before it gathers the ids that the entries share.
it('asks for nothing that the backend does not answer', async () => {
  const addressId = (await api.postAddress({ userId: uid, address })).data.addressId;
  const payFor = async (sku: number) => {
    const { id } = await fillCart({ [sku]: 1 });
    await payWithIdeal(id);
    return id;
  };
  const paid = await payFor(2);
  // Must be there before the slots are read, and before the second purchase: its order is how the
  // two drafts are told apart below.
  const membership = await until(api.getUserSubscription, ({ data }) => Boolean(data?.activeOrder));
  const orderId = membership.data?.activeOrder ?? '';
  const slots = Object.values((await api.getPictureOrderWithId(orderId))?.pictures ?? {});
  await payFor(200);
  // One draft comes from the membership and one from product 200. The one whose `editorId` is not
  // the membership's order is the one that was bought, and it is turned into a photo book later.
  const drafts = await until(api.getDrafts, ({ length }) => length > 1);
  const { editorId: bought = '' } = drafts.find((draft) => draft.editorId !== orderId) ?? {};
  // Both earlier orders are paid, so this opens a new cart for the checkout calls.
  const cart = (await fillCart({ 222: 1 })).id;
  const userId = uid;
  const photo = { userPictureId: 'sun', orderId, originalRef: `user/${uid}/userpictures/sun.jpg` };
  const notification = { userId, topic: 'order-feedback', status: 'pending', createdAt: 1, orderId };
  // Written directly, to give the two calls that close and delete notifications one to work on.
  await backend.write('documents/notifications/rate', notification);
  const story = { id: 'summer', userId, title: 'Summer', order: ['beach'] };
  await backend.write('documents/storiesV2/summer', story);
  const page = {
    id: 'beach',
    tId: 'one',
    e: [{ id: 'image-01', type: 'image', content: photo.originalRef }],
  };
  const profile = { email: 'another@fotella.test', name: 'An', surname: 'Other', countryCode: 'NL' };
  const password = encryptCypher('photos4ever', backend.config.CRYPTO_SECRET ?? '');
  const optin = { optinTerms: true, optinMarketing: false };

  /** In this order: what closes something comes after what needs it open. */
  const calls: Record<keyof typeof api, () => unknown> = {
    getUser: api.getUser,
    createUserWithProfile: () =>
      api.createUserWithProfile({ ...profile, ...optin, languageCode: 'nl', password }),
    putUserProfile: () => api.putUserProfile({ name: 'Robin' }),
    postUserProfile: () => api.postUserProfile({ surname: 'Vermeer' }),
    putUserMarketingOptIn: () => api.putUserMarketingOptIn({ optinMarketing: true }),
    updateUserMetadata: () => api.updateUserMetadata({}),
    getAddresses: api.getAddresses,
    postAddress: () => api.postAddress({ userId, address }),
    updateAddress: () => api.updateAddress({ userId, address: { ...address, addressId } }),
    searchPostCodeNL: () => api.searchPostCodeNL('2312JC', '12'),
    getCountries: api.getCountries,
    getMGMLink: () => api.getMGMLink('nl-NL'),
    getProducts: api.getProducts,
    getProduct: () => api.getProduct('603'),
    getSubscriptions: api.getSubscriptions,
    getSubscription: () => api.getSubscription('2'),
    getFormattedProducts: api.getFormattedProducts,
    getProductCategories: api.getProductCategories,
    getNotifications: api.getNotifications,
    updateNotificationsAsFulfilled: () => api.updateNotificationsAsFulfilled(['rate']),
    deleteAllNotifications: () => api.deleteAllNotifications(['rate']),
    addDeviceToCustomerIO: () => api.addDeviceToCustomerIO('device'),
    sendCustomerEvent: () =>
      api.sendCustomerEvent({ name: 'tried', appName: 'fotella', os: 'ios', version: '4', buildNumber: '1' }),
    sendChangedScreen: () =>
      api.sendChangedScreen({ url: 'Home', appName: 'fotella', os: 'ios', version: '4', buildNumber: '1' }),
    sendCustomerIOEvent: () => api.sendCustomerIOEvent({ delivery_id: 'one', device_id: 'two' }),
    getSharedPhotos: api.getSharedPhotos,
    deleteSelectedPhotos: () => api.deleteSelectedPhotos([]),

    validateCouponCode: () => api.validateCouponCode({ couponCode: 'FIVE' }),
    isValidCoupon: () => api.isValidCoupon('FIVE'),
    validateCouponCodeForUser: () => api.validateCouponCodeForUser('FIVE'),
    getPersonalCouponCode: api.getPersonalCouponCode,
    getOrdersForUser: () => api.getOrdersForUser(uid),
    getOrderWithId: () => api.getOrderWithId(paid),
    getPendingOrderForUser: api.getPendingOrderForUser,
    createOrder: () => fillCart({ 222: 2 }),
    updateOrderWithId: () => api.updateOrderWithId(cart, { products: { 222: 1 } }),
    updateAddressForOrder: () => api.updateAddressForOrder(cart, { addressId, invoiceAddressId: addressId }),
    applyCouponCodeToCheckout: () => api.applyCouponCodeToCheckout(cart, 'FIVE'),
    claimCouponCodeToCheckout: () => api.claimCouponCodeToCheckout({ userId, couponCode: 'WELCOME20' }),
    getPaymentMethodsForOrder: () => api.getPaymentMethodsForOrder(cart),
    checkoutWithOrderId: () => api.checkoutWithOrderId(cart),
    prepareAdyenPaymentWithOrderAndDiscount: api.prepareAdyenPaymentWithOrderAndDiscount,
    prepareAdyenPaymentWithOrderAndDiscountMultiple: () =>
      api.prepareAdyenPaymentWithOrderAndDiscountMultiple(undefined),
    checkoutFreeOrderWithOrderId: () => api.checkoutFreeOrderWithOrderId(cart),
    onAdyenPaymentMethodSubmit: () => payWithIdeal(cart),
    onAdyenPaymentMethodDidProvide: () =>
      api.onAdyenPaymentMethodDidProvide({ paymentData: String(cart), details: {} }),
    onValidateCheckout: () => api.onValidateCheckout({ paymentData: String(cart), details: {} }),
    paymentsByOrderId: () => api.paymentsByOrderId(cart),
    getFulfillmentOrderWithId: () => api.getFulfillmentOrderWithId(String(cart)),
    getFulfillmentOrdersWithId: () => api.getFulfillmentOrdersWithId(cart),
    submitOrderFeedback: () => api.submitOrderFeedback({ orderId: String(cart), rating: 5 }),
    getOrderFeedback: () => api.getOrderFeedback(String(cart)),

    getDrafts: api.getDrafts,
    getDraft: () => api.getDraft(drafts[0]?.draftId ?? ''),
    getPictureOrdersByUser: () => api.getPictureOrdersByUser({ userId }),
    getPictureOrder: () => api.getPictureOrder({ userId, orderId }),
    getPictureOrderWithId: () => api.getPictureOrderWithId(orderId),
    postUserPicturesBatch: () =>
      api.postUserPicturesBatch({ userPictures: [{ ...photo, metadata: { width: 4, height: 3 } }] }),
    getUserPicture: () => api.getUserPicture({ userId, pictureId: 'sun' }),
    putUserPicturesForOrderId: () =>
      api.putUserPicturesForOrderId({ userId, orderId, references: [photo.originalRef] }),
    getUserPicturesForOrder: () => api.getUserPicturesForOrder({ userId, orderId }),
    getUserPicturesForOrderId: () => api.getUserPicturesForOrderId({ orderId }),
    updatePictureOrderSet: () => api.updatePictureOrderSet({ orderId, photoPackageSku: '200' }),
    // The `!` only quiets the type check. Without slots, reading the id would throw inside the
    // loop's `try` and be listed under this name.
    putPictureOrderResetPicture: () =>
      api.putPictureOrderResetPicture({ orderId, pictureOrderPictureId: slots[0]!.pictureOrderPictureId }),
    // Fills every slot, the one reset just above included, before `putFullfillOrder` sends the
    // set.
    putOrderPicture: async () => {
      for (const slot of slots) {
        await api.putOrderPicture({ orderId, pictureOrderPicture: { ...slot, userPictureId: 'sun' } });
      }
    },
    deleteUserPicture: () => api.deleteUserPicture({ userId, userPictureId: 'sun' }),
    putPictureOrderPictures: () => api.putPictureOrderPictures({ userId, orderId }),
    putPictureOrderMetadata: () => api.putPictureOrderMetadata(orderId, { name: 'May' }),
    putTitleMetadataOrder: () => api.putTitleMetadataOrder({ title: 'June', orderId }),
    putMessageMetadataOrder: () => api.putMessageMetadataOrder({ message: 'Hello', orderId }),
    putAddressIdOrder: () => api.putAddressIdOrder({ addressId, orderId }),
    putAddressIdAndMetadataOrder: () => api.putAddressIdAndMetadataOrder({ addressId, orderId }),
    convertPictureOrderToPhotoBook: () => api.convertPictureOrderToPhotoBook({ pictureOrderId: bought }),
    putFullfillOrder: () => api.putFullfillOrder({ orderId }),
    postIssue: () => api.postIssue({ reason: 'wrong_photos', fulfillmentID: orderId, metadata: {} }),

    patchStory: () => api.patchStory({ id: story.id, title: 'Sand' }),
    updateStory: () => api.updateStory(story),
    updateStoryPage: () => api.updateStoryPage(story.id, page.id, page),
    patchStoryPage: () => api.patchStoryPage(story.id, page.id, { tId: 'two' }),
    verifyPhotoBookAndPages: () => api.verifyPhotoBookAndPages(story, [page]),
    // After the other story calls, since they need the page.
    deleteStoryPage: () => api.deleteStoryPage(story.id, page.id),

    getPrograms: api.getPrograms,
    createProgram: () => api.createProgram('baby', {}),
    getUserSubscription: api.getUserSubscription,
    getScheduledEvents: api.getScheduledEvents,
    cancelUserSubscription: () => api.cancelUserSubscription({ reason: 'other' }),
    scheduleSubscriptionActivation: () => api.scheduleSubscriptionActivation('again'),
    unpauseUserSubscription: api.unpauseUserSubscription,
    pauseUserSubscription: () => api.pauseUserSubscription({ reason: 'other', pauseDuration: 30 }),

    // The member's number keeps the new email apart from those of other tests.
    updateUserEmail: () => api.updateUserEmail({}, { email: `moved-${members}@fotella.test` }),
    updateUserAuth: () => api.updateUserAuth(password),
    deleteAddress: () => api.deleteAddress({ userId, addressId }),
    // Stays last: the calls above need the account.
    deleteUserAccount: () => api.deleteUserAccount(uid),
  };
  const failures: Record<string, unknown> = {};
  // One after the other, never at once, in the order written above. A failure is kept under the
  // call's name and the rest still run, so one run shows all that is broken. The first name is the
  // one to look at, as later calls may fail only because of it.
  for (const [name, call] of Object.entries(calls)) {
    try {
      await call();
    } catch (error) {
      failures[name] = error;
    }
  }
  expect(failures).toEqual({});
});
