import type { CheckoutOrder, CheckoutOrderRequest } from '../../app/shop/shop/types';
import type { Context } from '../context';
import { readMember } from '../members';
import { isFamily } from '../memberships/plans';
import { refuse, signedIn } from '../requests';
import { couponFor, verifyCoupon } from './coupons';
import { checkExtras } from './orderExtras';
import { orderTotals } from './orderTotals';

const branch = (uid: string) => `Orders/${uid}`;

export const ordersOf = ({ tree }: Context, uid: string): CheckoutOrder[] =>
  Object.values((tree.get(branch(uid)) as Record<string, CheckoutOrder> | null) ?? {});

/** The member's cart: there is one at most, so that an order sent twice exists once. */
export const cartOf = (context: Context, uid: string) =>
  ordersOf(context, uid).find(({ status }) => status === 'pending');

/** Also by the id of a photo set that was bought: it begins with the order's. */
export const findOrder = (context: Context, uid: string, id: number | string | undefined) =>
  ordersOf(context, uid).find((order) => String(order.id) === String(id).split('-')[0]);

/** A month's set has no order of the shop: the membership pays for it. */
export const isPaid = (context: Context, uid: string, pictureOrderId: string) =>
  (findOrder(context, uid, pictureOrderId)?.statusPayment ?? 'authorised') === 'authorised';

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

/** What the member put into an order. The order shows what the shop makes of it today. */
interface Content {
  units: Record<string, number>;
  discountCode?: string;
}

const contentNode = ({ userId, id }: CheckoutOrder) => `OrderContents/${userId}/${id}`;

const contentOf = ({ tree }: Context, order: CheckoutOrder) =>
  (tree.get(contentNode(order)) ?? { units: {} }) as Content;

/** Nothing for a code that no longer holds. */
function couponOf(context: Context, code = '', { isNew, uid }: { isNew: boolean; uid: string }) {
  try {
    if (!code) return undefined;
    return isNew ? verifyCoupon(context, code, uid) : couponFor(context, code, uid);
  } catch {
    return undefined;
  }
}

/** Whose prices and words an order has. */
function buyerOf(context: Context, { userId, countryCode }: CheckoutOrder) {
  const profile = readMember(context, userId)?.profile;
  return { country: profile?.countryCode || countryCode, language: profile?.languageCode || 'en' };
}

type Changes = Partial<Pick<CheckoutOrderRequest, 'products' | 'metadata' | 'addressId' | 'discountCode'>>;

/** Lays what the app may decide over the order and works out everything else. */
export function changeOrder(context: Context, order: CheckoutOrder, changes: Changes): CheckoutOrder {
  if (order.status !== 'pending') refuse(409, 'This order was already placed.');
  const old = contentOf(context, order);
  const units = changes.products ? Object.fromEntries(Object.entries(changes.products)) : old.units;
  const isEmpty = Object.keys(units).length === 0;
  const discountCode = isEmpty ? undefined : (changes.discountCode ?? old.discountCode);
  const { metadata = order.metadata, addressId = order.addressId } = changes;
  if (changes.metadata !== undefined) checkExtras(context, order.userId, changes.metadata);
  const buyer = buyerOf(context, order);
  const isNew = discountCode !== old.discountCode;
  const coupon = couponOf(context, discountCode, { isNew, uid: order.userId });
  const totals = orderTotals({ units, metadata }, buyer, coupon);
  // No guess is kept.
  context.tree.set(contentNode(order), { units, discountCode: coupon && discountCode });
  return saveOrder(context, {
    ...order,
    metadata,
    addressId,
    countryCode: buyer.country,
    discountCode: coupon?.code,
    ...totals,
  });
}

function emptyOrder(
  context: Context,
  userId: string,
  { countryCode = 'NL', userAgent = { source: 'fotella' } }: Partial<CheckoutOrderRequest>,
): CheckoutOrder {
  const createdAt = new Date(context.now()).toISOString();
  return {
    id: newId(context),
    status: 'pending',
    userId,
    countryCode,
    userAgent,
    createdAt,
    updatedAt: createdAt,
    ...orderTotals({ units: {} }, { country: 'NL', language: 'en' }),
  };
}

export function createOrder(
  context: Context,
  uid: string,
  request: Partial<CheckoutOrderRequest>,
): CheckoutOrder {
  const cart = cartOf(context, uid);
  if (cart) {
    // What lies in it stays: the app may have missed it.
    const { units, discountCode = request.discountCode } = contentOf(context, cart);
    const products = { ...units, ...request.products };
    const metadata = { ...cart.metadata, ...request.metadata };
    return changeOrder(context, cart, { ...request, products, metadata, discountCode });
  }
  return changeOrder(context, emptyOrder(context, uid, request), request);
}

/** The charge for the next months of a membership, booked as the set that it brings. */
export function bookRenewal(context: Context, uid: string, packageId: string): CheckoutOrder {
  const order = emptyOrder(context, uid, { userAgent: { source: 'fotella-subscription' } });
  const totals = orderTotals({ units: { [packageId]: 1 } }, buyerOf(context, order));
  const set = { sku: '200', key: '200', type: 'pictures', units: isFamily(packageId) ? 2 : 1 };
  const products = totals.products.map((line) => ({ ...line, ...set }));
  return saveOrder(context, {
    ...order,
    ...totals,
    products,
    status: 'fulfilled',
    statusPayment: 'authorised',
  });
}
