import { startBackend, type TestBackend } from '@/../backend/testing';
import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { auth } from '@/platform/auth';
import type { OrderPayment, PaymentResultCode } from '../payments/types';
import type { CheckoutOrder, FormattedProduct } from '../shop/types';
import { createCart } from './cart';

const STEPS = 1000;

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

/** What the member sees of an order. */
const shown = ({ id, products, totalToCharge, discountCode, addressId, metadata }: CheckoutOrder) => ({
  id,
  products,
  totalToCharge,
  discountCode,
  addressId,
  metadata,
});

const settings = {
  configuration: { countryCode: 'NL' },
  environment: { returnUrl: 'fotella://' },
} as Parameters<typeof createCart>[0];

test('whatever a member does, the cart shows the backend’s total and every payment has one order', async () => {
  const { below, oneOf } = dice(15);
  const uid = auth.current()!.uid;
  const product = () => productOf(oneOf(['720', '202', '222', '603', '105', '2']));
  const ignored = () => undefined;
  let cart = createCart(settings);

  const pay = async (resultCode: PaymentResultCode) => {
    await cart.operations.updateCheckoutSession();
    const { paymentSessionData: session, pendingOrder: order } = cart.state();
    if (!session || !order?.products.length) return;
    const { sessionData } = session;
    const paymentMethod = { type: 'visa' };
    const payment = { orderId: String(order.id), sessionData, paymentMethod, resultCode };
    await fotellaAPIRequest.onAdyenPaymentMethodSubmit(payment).catch(ignored);
    await cart.operations.getPendingOrder();
  };
  const steps: (() => Promise<unknown>)[] = [
    () => cart.operations.addProductToOrder({ product: product(), units: 1 + below(2) }),
    () => cart.operations.addProductToOrder({ product: product(), units: below(5), replaceUnits: true }),
    () => cart.operations.removeProductFromCheckout(product()),
    () => cart.operations.applyCouponCodeToOrder(oneOf(['FIVE', 'WELCOME20', 'SUMMER', 'NOTHING', ''])),
    () => cart.operations.setAddressToOrder({ addressId: oneOf(['home', 'mother']) }),
    () => cart.operations.updateOrderMetadata({ message: 'For you', boxTitle: 'Summer' }),
    () => cart.operations.fulfillFreeOrder(),
    () => pay('Refused'),
    () => pay(oneOf(['Authorised', 'Received', 'Pending'])),
    async () => {
      await backend.fault({ path: oneOf(['/orders/', '/payments/checkout/']), cutAnswer: true });
      await cart.operations.addProductToOrder({ product: product(), units: 1 });
    },
    async () => {
      cart = createCart(settings);
    },
  ];

  for (let step = 0; step < STEPS; step += 1) {
    // Some presses do not wait for each other.
    if (below(2)) await oneOf(steps)().catch(ignored);
    else await Promise.all([oneOf(steps)().catch(ignored), oneOf(steps)().catch(ignored)]);
    if (step % 10 > 0) continue;
    const orders = Object.values(
      (await backend.read<Record<string, CheckoutOrder>>(`tree/Orders/${uid}`)) ?? {},
    );
    const pending = orders.filter(({ status }) => status === 'pending');
    expect(pending.length).toBeLessThanOrEqual(1);
    const { pendingOrder } = cart.state();
    if (pendingOrder) expect(shown(pendingOrder)).toEqual(shown(pending[0]!));
  }

  const orders = await backend.read<Record<string, CheckoutOrder>>(`tree/Orders/${uid}`);
  const payments = await backend.read<Record<string, OrderPayment[]>>(`tree/Payments/${uid}`);
  const placed = Object.values(orders).filter(({ status }) => status === 'fulfilled');
  expect(placed.length).toBeGreaterThan(STEPS / 20);
  for (const { id, totalToCharge } of placed) {
    const taken = payments[id]!.filter(({ resultCode }) => resultCode !== 'Refused');
    expect(taken.map(({ amount }) => amount.value)).toEqual([totalToCharge]);
  }
}, 120_000);
