import { startBackend, type TestBackend } from '@/../backend/testing';
import { delay } from '@/core/device/delay';
import { auth } from '@/platform/auth';
import { analytics } from '@/platform/watchers';
import type { CheckoutOrder, FormattedProduct } from '../shop/types';
import { type Cart, createCart } from './cart';

let backend: TestBackend;
let cart: Cart;

beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

const newCart = () =>
  createCart({
    configuration: { countryCode: 'NL' },
    environment: { returnUrl: 'fotella://' },
  } as Parameters<typeof createCart>[0]);

beforeEach(async () => {
  await auth.signOut();
  const { uid } = await auth.signInAnonymously();
  // What can be printed again.
  await backend.write(`tree/PictureOrders/${uid}/set`, { orderId: 'set' });
  cart = newCart();
});

const product = (key: string) =>
  ({ key, title: key, type: 'product', amount: { value: 0, currency: 'EUR' } }) as FormattedProduct;
const add = (key: string, units = 1) => cart.operations.addProductToOrder({ product: product(key), units });
const setUnits = (key: string, units: number) =>
  cart.operations.addProductToOrder({ product: product(key), units, replaceUnits: true });

const units = () => {
  const { products = [] } = cart.state().pendingOrder ?? {};
  return Object.fromEntries(products.map((line) => [line.sku, line.units]));
};
const orders = async () =>
  Object.values(await backend.read<Record<string, CheckoutOrder>>(`tree/Orders/${auth.current()?.uid}`));

test('changes that overlap do not undo each other', async () => {
  await add('720');
  await add('202');
  await Promise.all([
    cart.operations.removeProductFromCheckout({ key: '202' }),
    setUnits('720', 2),
    setUnits('720', 3),
    setUnits('720', 6),
    add('222'),
  ]);
  expect(units()).toEqual({ 222: 1, 720: 6 });
  expect(cart.state().checkoutLoading).toBe(false);
});

test('nobody can pay from the first press until the new price is known', async () => {
  await add('720');
  await cart.operations.updateCheckoutSession();
  const price = cart.state().paymentSessionPrice;
  const change = setUnits('720', 2);
  expect(cart.state().checkoutLoading).toBe(true);
  await change;
  expect(cart.state().pendingOrder?.totalToCharge).not.toBe(price?.totalToCharge);
});

test('one order is made when the answer to it is lost', async () => {
  await backend.fault({ method: 'POST', path: '/orders/', cutAnswer: true });
  expect(await add('720')).toMatchObject({ products: [{ sku: '720', units: 1 }] });
  expect(await orders()).toHaveLength(1);
});

test('a cart that cannot be read keeps what lies in it, and the addition fails', async () => {
  await add('720', 3);
  await backend.fault({ method: 'GET', path: '/pending', status: 403 });
  await expect(add('720')).rejects.toThrow();
  await add('202');
  expect(units()).toEqual({ 202: 1, 720: 3 });
});

test('an addition that came to nothing says so', async () => {
  await backend.fault({ method: 'POST', path: '/orders/', status: 403 });
  await expect(add('720')).rejects.toThrow();
  await auth.signOut();
  cart = newCart();
  await expect(add('720')).rejects.toThrow();
});

test('a plan takes the place of every other one, and is bought once', async () => {
  await add('720', 2);
  for (const plan of ['7', '7', '5', '9']) await add(plan);
  expect(units()).toEqual({ 720: 2, 9: 1 });
});

test('copies of another set take the place of those before, with their line', async () => {
  const copy = async (sku: string) => {
    await cart.operations.updateOrderMetadata({ reprint: [{ printId: 'set', addresses: ['mother'], sku }] });
    await add(sku, 0);
  };
  await copy('200');
  await copy('250');
  expect(units()).toEqual({ 250: 0 });
  await add('250');
  await copy('252');
  expect(units()).toEqual({ 250: 1, 252: 0 });
});

test('what was chosen for a product stays over a restart, and goes with the product', async () => {
  const reprint = [{ printId: 'set', addresses: ['mother', 'brother'], sku: '200' }];
  await cart.operations.updateOrderMetadata({ reprint });
  await add('200', 0);
  cart = newCart();
  await add('720');
  expect(cart.state().pendingOrder?.metadata).toEqual({ reprint });
  await cart.operations.removeProductFromCheckout({ key: '200' });
  await add('200', 0);
  expect(cart.state().pendingOrder?.metadata).toEqual({});
});

test('a cart holds one photo book, in sizes that fit it', async () => {
  const order = (photoBookId: string, key: string, sizes: string[]) =>
    cart.operations.orderPhotoBook({ photoBookId, product: product(key), units: 1, sizes });
  await add('720');
  expect(await order('summer', '603', ['603', '604', '605'])).toBe(false);
  expect(await order('summer', '604', ['603', '604', '605'])).toBe(false);
  expect(units()).toEqual({ 603: 1, 604: 1, 720: 1 });
  await order('summer', '604', ['604']);
  expect(units()).toEqual({ 604: 1, 720: 1 });
  expect(await order('winter', '605', ['603', '605'])).toBe(true);
  expect(units()).toEqual({ 605: 1, 720: 1 });
  expect(cart.state().pendingOrder?.metadata).toEqual({ storyId: 'winter' });
});

test('a fresh cart keeps nothing of the old one', async () => {
  const afresh = (key: string) =>
    cart.operations.addProductToOrder({ product: product(key), units: 1, clearOrder: true });
  const reprint = [{ printId: 'set', addresses: ['mother'], sku: '0' }];
  await cart.operations.updateOrderMetadata({ reprint });
  await add('0', 0);
  await add('200');
  await cart.operations.applyCouponCodeToOrder('FIVE');
  await cart.operations.updateOrderMetadata({ storyId: 'book' });
  for (const key of ['0', '7']) {
    const order = await afresh(key);
    expect(units()).toEqual({ [key]: 1 });
    expect(order?.metadata).toEqual({});
    expect(order?.totalDiscount).toBe(0);
  }
});

test.each([
  ['WELCOME20', 7120],
  ['SUMMER', 8900],
])(
  'after the redeemed code %s a fresh cart costs the same, whatever lay in the old one',
  async (code, price) => {
    cart.operations.setInitialCheckoutCode2(code);
    await add('720');
    await cart.operations.applyCouponCodeToOrder('FIVE');
    const plan = { product: product('7'), units: 1, clearOrder: true };
    expect(await cart.operations.addProductToOrder(plan)).toMatchObject({ totalToCharge: price });
    cart.operations.setInitialCheckoutCode2('');
  },
);

test('a fresh cart is not begun while the old one cannot be read', async () => {
  await add('720');
  await backend.fault({ method: 'GET', path: '/pending', status: 403 });
  const plan = { product: product('7'), units: 1, clearOrder: true };
  await expect(cart.operations.addProductToOrder(plan)).rejects.toThrow();
  expect((await orders())[0]?.products).toMatchObject([{ sku: '720' }]);
});

test('whoever buys something else keeps their payment method', async () => {
  await add('0');
  expect(units()).toEqual({ 0: 1 });
  await add('720');
  expect(units()).toEqual({ 720: 1 });
});

test('a free order whose answer is lost is known to be placed, and reported as bought', async () => {
  const purchase = jest.spyOn(analytics, 'purchase');
  await add('200');
  await cart.operations.applyCouponCodeToOrder('GIFTPRINTS');
  cart.operations.beginCheckoutEvent();
  await backend.fault({ path: '/checkout/free', cutAnswer: true });
  expect(await cart.operations.fulfillFreeOrder()).toEqual({ status: 'fulfilled' });
  expect(cart.state().pendingOrder).toBeUndefined();
  cart.operations.fulfilledCheckoutEvent();
  cart.operations.fulfilledCheckoutEvent();
  expect(purchase).toHaveBeenCalledTimes(1);
  expect(purchase).toHaveBeenCalledWith(expect.objectContaining({ value: 0, coupon: 'GIFTPRINTS' }));
});

test('an order that was paid on another device is no cart any more', async () => {
  await add('720');
  const [order] = await orders();
  await backend.write(`tree/Orders/${order!.userId}/${order!.id}/status`, 'fulfilled');
  await cart.operations.updateCheckoutSession();
  expect(cart.state().pendingOrder).toBeUndefined();
});

test('a member’s cart asks for nothing in the name of the next one', async () => {
  await add('720');
  const [first] = await orders();
  await backend.fault({ method: 'GET', path: '/pending', delay: 200 });
  const late = add('202').catch(() => undefined);
  await delay(100);
  await auth.signOut();
  await auth.signInAnonymously();
  await late;
  expect(auth.current()?.uid).not.toBe(first?.userId);
  expect(await backend.read(`tree/Orders/${auth.current()?.uid}`)).toBeNull();
});
