import type { PhotoBook, PhotoBookPage } from '../../app/photoBooks/photoBooks/types';
import type { CheckoutOrder, CheckoutOrderMetadata } from '../../app/shop/shop/types';
import { startBackend, type TestBackend } from '../testing';

let backend: TestBackend;
let uid: string;
let request: Awaited<ReturnType<TestBackend['guest']>>['request'];

beforeAll(async () => {
  backend = await startBackend();
  // What is planned is done when the waits are set the next time.
  await backend.setWaits({ laterWork: 0 });
});
afterAll(() => backend.stop());
beforeEach(async () => {
  ({ uid, request } = await backend.guest());
});

const ok = async <T>(method: string, path: string, body?: unknown): Promise<T> => {
  const { status, data } = await request(method, path, body);
  if (status !== 200) throw new Error(`${status} ${data}`);
  return data;
};

const fileOf = (book: string, name: string) => `user/${uid}/photobookpictures/${book}/${name}.jpg`;
const bookOf = (id: string) => ok<PhotoBook>('GET', `photobooks/${id}`);
const pagesOf = (id: string) => ok<Record<string, PhotoBookPage>>('GET', `photobooks/${id}/pages`);
const addSpreads = async (book: string, count: number) => {
  const e = [
    { id: 'image-01', type: 'image', content: fileOf(book, 'sea'), croppedContent: fileOf(book, 'crop') },
  ];
  for (let left = count; left > 0; left -= 1) {
    await ok('POST', `photobooks/${book}`, { id: crypto.randomUUID(), tId: 'one', e });
  }
};

async function makeBook(spreads: number): Promise<string> {
  const id = crypto.randomUUID();
  const pdfCover = { id: '', tId: 'classic2-cover', e: [{ id: 'text-01', type: 'text', content: 'Sea' }] };
  await ok('POST', 'photobooks', { id, pdfCover, created: { v: '3.10.0.1', platform: 'ios', date: {} } });
  await addSpreads(id, spreads);
  return id;
}

const putInCart = (products: object, storyId?: string, extras?: CheckoutOrderMetadata) =>
  ok<CheckoutOrder>('POST', 'orders/', { userId: uid, products, metadata: { storyId, ...extras } });
const pay = (orderId: number) =>
  request('POST', 'payments/checkout/payment', { orderId, paymentMethod: { type: 'visa' } });
const begin = (orderId: number) => request('POST', 'payments/checkout/session', { orderId });
const cart = () => ok<CheckoutOrder | null>('GET', `orders/user/${uid}/pending`);
const unitsIn = (order: CheckoutOrder | null) =>
  Object.fromEntries(order?.products.map(({ sku, units }) => [sku, units]) ?? []);

test.each([
  [10, { 604: 1 }, { 604: 1, 614: 2 }, 1495 + 2 * 35],
  [12, { 603: 1, 613: 40 }, { 603: 1 }, 3495],
  [13, { 603: 2, 605: 1, 614: 3 }, { 603: 2, 605: 1, 613: 4, 615: 2 }, 2 * 3495 + 4995 + 4 * 60 + 2 * 95],
])('a book of %i spreads, ordered as %j, costs its extra pages', async (spreads, asked, units, price) => {
  const order = await putInCart(asked, await makeBook(spreads));
  expect([unitsIn(order), order.totalPreDiscount]).toEqual([units, price]);
  expect((await pay(order.id)).status).toBe(200);
});

test('the price follows the book, which leaves the cart when it is deleted', async () => {
  const book = await makeBook(9);
  await putInCart({ 202: 1, 604: 2 }, book);
  await addSpreads(book, 1);
  expect(unitsIn(await cart())).toEqual({ 202: 1, 604: 2, 614: 4 });
  await ok('DELETE', `photobooks/${book}`);
  const left = await cart();
  expect([unitsIn(left), left?.metadata]).toEqual([{ 202: 1 }, {}]);
});

test('a payment neither begins nor is taken for a book that cannot be printed', async () => {
  const stranger = await backend.guest();
  const others = crypto.randomUUID();
  await stranger.request('POST', 'photobooks', { id: others });
  const thin = await makeBook(8);
  const thick = await makeBook(31);
  for (const [sku, storyId, reason] of [
    [604, undefined, /cannot find/],
    [604, others, /cannot find/],
    [604, thin, /2 more pages/],
    [604, thick, /2 pages too many/],
  ] as const) {
    const { id } = await putInCart({ [sku]: 1 }, storyId);
    for (const refusal of [await begin(id), await pay(id)]) {
      expect(refusal).toEqual({ status: 409, data: expect.stringMatching(reason) });
    }
  }
});

test('an ordered book is closed, and can be copied', async () => {
  const book = await makeBook(9);
  for (const name of ['sea', 'crop']) await backend.putFile(fileOf(book, name), name);
  const { id } = await putInCart({ 604: 1 }, book);
  await request('POST', 'payments/checkout/payment', {
    orderId: id,
    resultCode: 'Refused',
    paymentMethod: { type: 'visa' },
  });
  expect((await bookOf(book)).status).toBe('ready');
  await pay(id);
  expect((await bookOf(book)).status).toBe('closed');
  expect(await ok('GET', `api/drafts/list/${uid}`)).toMatchObject([
    { editorId: book, state: 'archived', status: 'closed' },
  ]);
  const photo = `cloud/files/content/${fileOf(book, 'sea')}`;
  expect(await request('PATCH', `photobooks/${book}`, { title: 'LATE' })).toMatchObject({ status: 409 });
  expect(await request('DELETE', photo)).toMatchObject({ status: 403 });

  const copyId = crypto.randomUUID();
  const copies = [0, 1].map(() => ok<PhotoBook>('PUT', `photobooks/copy/${book}`, { id: copyId }));
  const [copy] = await Promise.all(copies);
  expect(copy).toMatchObject({ id: copyId, status: 'ready', created: { v: '3.10.0.1' } });
  expect(copy?.order).toHaveLength(9);
  const [pages, originals] = [await pagesOf(copyId), await pagesOf(book)];
  expect(Object.keys(pages)).toEqual(copy?.order);
  expect(Object.keys(originals)).not.toContain(copy?.order[0]);
  const [{ content = '', croppedContent = '' } = {}] = Object.values(pages)[0]?.e ?? [];
  await ok('DELETE', `photobooks/${book}`);
  const stored = await backend.read<object>('tables/files');
  for (const path of [content, croppedContent]) {
    expect(path).toContain(`/photobookpictures/${copyId}/`);
    expect(stored).toHaveProperty([path]);
  }
  expect(await ok<PhotoBook[]>('GET', `photobooks/user/${uid}`)).toMatchObject([{ id: copyId }]);
});

test('a set becomes a photo book once, with its photos, has paid for a part of it, and is not copied', async () => {
  const { id } = await putInCart({ 200: 1 });
  await pay(id);
  await backend.setWaits({});
  const orderId = `${id}-200-1`;
  const photos = ['a', 'b', 'c'].map((userPictureId) => ({
    userPictureId,
    orderId,
    originalRef: `user/${uid}/userpictures/${userPictureId}.jpg`,
    metadata: { width: 800, height: 600 },
  }));
  await ok('POST', `api/userPictures/${uid}`, photos);
  const order = `api/pictureOrders/${uid}/${orderId}`;
  const { pictures } = await ok<{ pictures: object }>('GET', order);
  const filled = Object.keys(pictures).map((pictureOrderPictureId, slot) => ({
    pictureOrderPictureId,
    userPictureId: photos[slot % 3]?.userPictureId,
  }));
  await ok('PUT', `${order}/pictures/`, filled);

  const copies = { reprint: [{ printId: orderId, addresses: ['home'], sku: '200' }] };
  await putInCart({ 200: 0, 720: 1 }, undefined, copies);
  await backend.setWaits({ laterWork: 60_000 });
  const convert = () => ok<{ id: string }>('GET', `api/pictureOrders/convertToPhotobook/${uid}/${orderId}`);
  const [book, again] = [await convert(), await convert()];
  expect(again).toEqual(book);
  const cart = await ok<CheckoutOrder>('GET', `orders/user/${uid}/pending`);
  expect(cart.products).toMatchObject([{ sku: '720', units: 1 }]);
  expect(cart.metadata).toEqual({});
  // Another phone may still show the set.
  const late = await request('PUT', `orders/${cart.id}`, { products: { 200: 0 }, metadata: copies });
  expect(late.status).toBe(409);
  const contents = async () =>
    Object.values(await pagesOf(book.id)).map(({ e }) => e.map(({ content }) => content));
  expect(await bookOf(book.id)).toMatchObject({ status: 'pending', metadata: { pictureOrderId: orderId } });
  expect((await contents()).flat()).toEqual(Array(4).fill('preparing'));
  await backend.setWaits({ laterWork: 0, clockAhead: 60_000 });
  const [a, b, c] = photos.map(({ originalRef }) => originalRef);
  expect(await bookOf(book.id)).toMatchObject({ status: 'ready', pdfCover: { e: [{ content: a }, {}, {}] } });
  expect(await contents()).toEqual([
    [a, b],
    [c, ''],
  ]);
  expect(await ok('GET', `api/drafts/list/${uid}`)).toMatchObject([
    { draftId: orderId, type: 'album', editorId: book.id, state: 'editing' },
  ]);
  expect(await ok('GET', order)).toMatchObject({ status: 'rejected' });

  await addSpreads(book.id, 7);
  await ok('PUT', `orders/${cart.id}`, { products: [] });
  const { totalPreDiscount, totalVoucher, discountCode } = await putInCart({ 604: 1 }, book.id);
  expect([totalPreDiscount, totalVoucher, discountCode]).toEqual([1495, 895, expect.stringMatching(/^UPS-/)]);
});
