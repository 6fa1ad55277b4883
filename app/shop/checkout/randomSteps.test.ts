import { startBackend, type TestBackend } from '@/../backend/testing';
import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { auth } from '@/platform/auth';
import type { OrderPayment, PaymentResultCode } from '../payments/types';
import type { CheckoutOrder, FormattedProduct } from '../shop/types';
import { createCart } from './cart';

const STEPS = 1000;
const SKUS = ['720', '202', '222', '603', '105', '2'];

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
  await auth.signInAnonymously();
});
afterAll(() => backend.stop());

/** The same numbers in every run. */
function dice(seed: number) {
  let state = seed;
  const below = (limit: number) => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return Math.floor((state / 2 ** 32) * limit);
  };
  return { below, oneOf: <Item>(items: Item[]) => items[below(items.length)]! };
}

const productOf = (key: string) =>
  ({ key, title: key, type: 'product', amount: { value: 0, currency: 'EUR' } }) as FormattedProduct;

const settings = {
  configuration: { countryCode: 'NL' },
  environment: { returnUrl: 'fotella://' },
} as Parameters<typeof createCart>[0];

const ignored = () => undefined;

test('whatever a member does, the cart holds what was chosen, and every payment has one order', async () => {
  const { below, oneOf } = dice(15);
  const uid = auth.current()!.uid;
  const ordersOf = async () =>
    Object.values((await backend.read<Record<string, CheckoutOrder>>(`tree/Orders/${uid}`)) ?? {});
  let cart = createCart(settings);
  /** Units by SKU, as the member has pressed them together. */
  let chosen: Record<string, number> = {};

  const changes: (() => Promise<unknown>)[] = [
    () => {
      const [key, units] = [oneOf(SKUS), 1 + below(2)];
      chosen[key] = (chosen[key] ?? 0) + units;
      return cart.operations.addProductToOrder({ product: productOf(key), units });
    },
    () => {
      const [key, units] = [oneOf(SKUS), below(5)];
      chosen[key] = units;
      return cart.operations.addProductToOrder({ product: productOf(key), units, replaceUnits: true });
    },
    () => {
      const key = oneOf(SKUS);
      delete chosen[key];
      return cart.operations.removeProductFromCheckout({ key });
    },
    () => cart.operations.applyCouponCodeToOrder(oneOf(['FIVE', 'WELCOME20', 'SUMMER', 'NOTHING', ''])),
    () => cart.operations.setAddressToOrder({ addressId: oneOf(['home', 'mother']) }),
    () => cart.operations.updateOrderMetadata({ message: 'For you', boxTitle: 'Summer' }),
  ];
  const change = () => oneOf(changes)().catch(ignored);

  const pay = async (resultCode: PaymentResultCode) => {
    await cart.operations.updateCheckoutSession();
    const { paymentSessionData: session, pendingOrder: order } = cart.state();
    if (!session || !order?.products.length) return;
    const { sessionData } = session;
    const payment = { orderId: String(order.id), sessionData, paymentMethod: { type: 'visa' }, resultCode };
    await fotellaAPIRequest.onAdyenPaymentMethodSubmit(payment).catch(ignored);
    await cart.operations.getPendingOrder();
    // Two plans at a time, or nothing at all, are not sold.
    const isPlaced = (await ordersOf()).some(({ id, status }) => id === order.id && status === 'fulfilled');
    if (isPlaced) chosen = {};
  };
  const steps: (() => Promise<unknown>)[] = [
    change,
    change,
    // Presses that do not wait for each other.
    () => Promise.all([change(), change(), change()]),
    () => pay('Refused'),
    () => pay(oneOf(['Authorised', 'Received', 'Pending'])),
    async () => {
      await backend.fault({ path: oneOf(['/orders/', '/checkout/payment']), cutAnswer: true });
      await change();
    },
    async () => {
      cart = createCart(settings);
      await cart.operations.getPendingOrder();
    },
  ];

  for (let step = 0; step < STEPS; step += 1) {
    await oneOf(steps)();
    if (step % 5 > 0) continue;
    const pending = (await ordersOf()).filter(({ status }) => status === 'pending');
    const { lineItems, ...held } = cart.state().pendingOrder ?? {};
    expect(pending).toEqual(lineItems ? [{ ...held, updatedAt: expect.any(String) }] : []);
    expect(Object.fromEntries(lineItems?.map(({ sku, units }) => [sku, units]) ?? [])).toEqual(chosen);
  }

  const payments = await backend.read<Record<string, OrderPayment[]>>(`tree/Payments/${uid}`);
  const placed = (await ordersOf()).filter(({ status }) => status === 'fulfilled');
  expect(placed.length).toBeGreaterThan(STEPS / 25);
  for (const { id, totalToCharge } of placed) {
    const taken = payments[id]!.filter(({ resultCode }) => resultCode !== 'Refused');
    expect(taken.map(({ amount }) => amount.value)).toEqual([totalToCharge]);
  }
}, 120_000);
