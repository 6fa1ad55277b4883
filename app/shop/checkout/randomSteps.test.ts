import { startBackend, type TestBackend } from '@/../backend/testing';
import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { dice } from '@/core/dice.testing';
import { auth } from '@/platform/auth';
import type { OrderPayment, PaymentResultCode } from '../payments/types';
import type { CheckoutOrder, FormattedProduct } from '../shop/types';
import { createCart } from './cart';

const STEPS = 1000;
const PLANS = ['2', '7', '9'];
const SKUS = ['720', '202', '222', '702', '105', ...PLANS];

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
  await auth.signInAnonymously();
});
afterAll(() => backend.stop());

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
  const choose = (key: string, units: number) => {
    if (PLANS.includes(key)) for (const plan of PLANS) delete chosen[plan];
    chosen[key] = PLANS.includes(key) ? Math.min(units, 1) : units;
  };

  const changes: (() => Promise<unknown>)[] = [
    () => {
      const [key, units] = [oneOf(SKUS), 1 + below(2)];
      const added = cart.operations.addProductToOrder({ product: productOf(key), units });
      return added.then(() => choose(key, (chosen[key] ?? 0) + units));
    },
    () => {
      const [key, units] = [oneOf(SKUS), below(5)];
      const set = cart.operations.addProductToOrder({ product: productOf(key), units, replaceUnits: true });
      return set.then(() => choose(key, units));
    },
    () => {
      const key = oneOf(SKUS);
      const removed = cart.operations.removeProductFromCheckout({ key });
      return removed.then(() => delete chosen[key]);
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
    // Nothing at all is not sold.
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
      await backend.fault({ method: 'GET', path: '/pending', status: 403 });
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
    while (cart.state().cartPhase !== 'loaded') await cart.operations.getPendingOrder();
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
