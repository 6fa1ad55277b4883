/*
 * Creates, lists and changes shop orders. Requests about one order fetch it through ownOrder and
 * pass it to changeOrder with only the fields that their address is meant for. Requests about a
 * member, including the creation of an order, go through ownMember instead.
 */
import type { CheckoutOrderRequest } from '../../app/shop/shop/types';
import { ownMember, readBody, type Service } from '../requests';
import { verifyCoupon } from '../shop/coupons';
import { cartOf, changeOrder, createOrder, ordersOf, ownOrder } from '../shop/orders';

/** The orders of the shop, the member's cart among them. */
export const shopOrders: Service = (routes, context) => {
  // The app ends this address with a slash.
  routes.post('/:nothing{.{0}}', async (c) => {
    // The body is read first because it, and not the address, names the member.
    const request = await readBody<CheckoutOrderRequest>(c);
    return c.json(createOrder(context, ownMember(c, context, request.userId).uid, request));
  });

  routes.get('/user/:uid', (c) => c.json(ordersOf(context, ownMember(c, context, c.req.param('uid')).uid)));

  // JSON has no undefined, so a member without a cart gets null.
  routes.get('/user/:uid/pending', (c) =>
    c.json(cartOf(context, ownMember(c, context, c.req.param('uid')).uid) ?? null),
  );

  routes.get('/:id', (c) => c.json(ownOrder(c, context, c.req.param('id'))));

  routes.put('/:id', async (c) => {
    // The app sends the whole order back; only its content may change this way.
    const { products, metadata } = await readBody<CheckoutOrderRequest>(c);
    return c.json(changeOrder(context, ownOrder(c, context, c.req.param('id')), { products, metadata }));
  });

  routes.put('/:id/addresses', async (c) => {
    const { addressId } = await readBody<{ addressId: string }>(c);
    return c.json(changeOrder(context, ownOrder(c, context, c.req.param('id')), { addressId }));
  });

  routes.put('/:id/discountCode', async (c) => {
    const { discountCode = '' } = await readBody<{ discountCode: string }>(c);
    const order = ownOrder(c, context, c.req.param('id'));
    // The order is fetched first because the coupon is checked for its owner. What is kept is the
    // code that verifyCoupon returns, not the text as typed. Without a code there is nothing to
    // verify.
    const code = discountCode && verifyCoupon(context, discountCode, order.userId).code;
    return c.json(changeOrder(context, order, { discountCode: code }));
  });
};
