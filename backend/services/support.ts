import { randomUUID } from 'node:crypto';
import type { FulfillmentOrder } from '../../app/shop/shop/types';
import type { OrderRating } from '../../app/support/orderFeedback/types';
import type { SupportIssue } from '../../app/support/orderIssues/types';
import { ratingOf } from '../deliveries';
import { idIn, ownMember, readBody, refuse, type Service, signedIn } from '../requests';
import { resolveIssue } from '../shop/issues';
import { findOrder } from '../shop/orders';
import { newestParcel, parcelsOf } from '../shop/parcels';

/** What was sent to the member, how it was liked, and what was wrong with it. */
export const support: Service = (routes, context) => {
  const { tree } = context;
  const memberOf = (c: Parameters<typeof signedIn>[0]) =>
    (signedIn(c, context) ?? refuse(401, 'Please sign in again.')).uid;

  routes.get('/fulfillment/:id', (c) =>
    c.json(newestParcel(context, memberOf(c), c.req.param('id')) ?? null),
  );

  routes.get('/fulfillment/v2/order/:uid/:id', (c) => {
    const { uid } = ownMember(c, context, c.req.param('uid'));
    // Photo sets that were bought have ids of their own.
    const isOfOrder = ({ orderId }: FulfillmentOrder) =>
      findOrder(context, uid, orderId)?.id === Number(c.req.param('id'));
    return c.json(parcelsOf(context, uid).filter(isOfOrder));
  });

  // One rating an order: the app sends it again with the reasons.
  routes.post('/statistics/orders', async (c) => {
    const { userId, ...rating } = await readBody<OrderRating & { userId: string }>(c);
    const { uid } = ownMember(c, context, userId);
    tree.merge(ratingOf(uid, idIn(rating.orderId)), rating);
    return c.json({});
  });

  routes.get('/statistics/orders/:id', (c) =>
    c.json(tree.get(`OrderRatings/${memberOf(c)}/${c.req.param('id')}`)),
  );

  routes.post('/issues', async (c) => {
    const resolution = resolveIssue(context, memberOf(c), await readBody<SupportIssue>(c));
    const unknown = { code: 'RESOURCE_NOT_FOUND', message: 'We cannot find this order.' };
    return resolution ? c.json(resolution) : c.json(unknown, 404);
  });
};

/** The desk at which people answer. It lets anybody in. */
export const supportDesk: Service = (routes, { table }) => {
  routes.post('/conversations', async (c) => {
    const { conversation } = await readBody<{ conversation: object }>(c);
    table('conversations').set(randomUUID(), conversation);
    return c.json({});
  });
};
