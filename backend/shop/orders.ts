import type { CheckoutOrder, CheckoutOrderRequest } from '../../app/shop/shop/types';
import type { Context } from '../context';
import { readMember } from '../members';
import { refuse, signedIn } from '../requests';
import { verifyCoupon } from './coupons';
import { orderTotals } from './orderTotals';

const branch = (uid: string) => `Orders/${uid}`;

export const ordersOf = ({ tree }: Context, uid: string): CheckoutOrder[] =>
  Object.values((tree.get(branch(uid)) as Record<string, CheckoutOrder> | null) ?? {});

/** The member's cart: there is one at most, so that an order sent twice exists once. */
export const cartOf = (context: Context, uid: string) =>
  ordersOf(context, uid).find(({ status }) => status === 'pending');

export const findOrder = (context: Context, uid: string, id: number | string | undefined) =>
  ordersOf(context, uid).find((order) => String(order.id) === String(id));

/** An order of the member who asks. */
export function ownOrder(
  request: Parameters<typeof signedIn>[0],
  context: Context,
  id: number | string | undefined,
): CheckoutOrder {
  const { uid } = signedIn(request, context) ?? refuse(401, 'Please sign in again.');
  return findOrder(context, uid, id) ?? refuse(404, 'We cannot find this order.');
}

export function saveOrder({ tree, now }: Context, order: CheckoutOrder): CheckoutOrder {
  const saved = { ...order, updatedAt: new Date(now()).toISOString() };
  tree.set(`${branch(order.userId)}/${order.id}`, saved);
  return saved;
}

function newId({ table }: Context): number {
  const numbers = table<number>('numbers');
  const id = (numbers.get('lastOrder') ?? 1000) + 1;
  numbers.set('lastOrder', id);
  return id;
}

const unitsIn = ({ products }: CheckoutOrder) =>
  Object.fromEntries(products.map(({ sku, units }) => [sku, units]));

/** A code that no longer holds leaves the cart by itself. */
function couponOf(context: Context, { discountCode, userId }: CheckoutOrder) {
  try {
    return discountCode ? verifyCoupon(context, discountCode, userId) : undefined;
  } catch {
    return undefined;
  }
}

type Changes = Partial<Pick<CheckoutOrderRequest, 'products' | 'metadata' | 'addressId' | 'discountCode'>>;

/** Lays what the app may decide over the order and works out everything else. */
export function changeOrder(context: Context, order: CheckoutOrder, changes: Changes): CheckoutOrder {
  if (order.status !== 'pending') refuse(409, 'This order was already placed.');
  const units = changes.products ? Object.fromEntries(Object.entries(changes.products)) : unitsIn(order);
  const isEmpty = Object.keys(units).length === 0;
  const changed = {
    ...order,
    metadata: changes.metadata ?? order.metadata,
    addressId: changes.addressId ?? order.addressId,
    discountCode: isEmpty ? undefined : (changes.discountCode ?? order.discountCode),
  };
  const profile = readMember(context, order.userId)?.profile;
  const buyer = {
    country: profile?.countryCode || order.countryCode,
    language: profile?.languageCode || 'en',
  };
  const coupon = couponOf(context, changed);
  return saveOrder(context, {
    ...changed,
    countryCode: buyer.country,
    discountCode: coupon?.code,
    ...orderTotals({ units, metadata: changed.metadata }, buyer, coupon),
  });
}

export function createOrder(
  context: Context,
  uid: string,
  request: Partial<CheckoutOrderRequest>,
): CheckoutOrder {
  const createdAt = new Date(context.now()).toISOString();
  const cart = cartOf(context, uid) ?? {
    id: newId(context),
    status: 'pending',
    userId: uid,
    countryCode: request.countryCode ?? 'NL',
    userAgent: request.userAgent ?? { source: 'fotella' },
    createdAt,
    updatedAt: createdAt,
    ...orderTotals({ units: {} }, { country: 'NL', language: 'en' }),
  };
  return changeOrder(context, cart, request);
}
