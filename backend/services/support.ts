import { randomUUID } from 'node:crypto';
import type { OrderRating } from '../../app/support/orderFeedback/types';
import type { IssueResolution, SupportIssue } from '../../app/support/orderIssues/types';
import { idIn, ownMember, readBody, refuse, type Service, signedIn } from '../requests';
import { findParcel, parcelsOf } from '../shop/parcels';

const resolutions: Record<SupportIssue['reason'], IssueResolution['resolutionStatus']> = {
  never_received_order: 'order_being_reprinted',
  poor_photo_quality: 'order_being_reprinted',
  damaged_photos: 'order_being_reprinted',
  wrong_photo_sent: 'order_being_reprinted',
  wrong_photo_uploaded: 'customer_support',
  wrong_photos: 'customer_support',
  wrong_coupon_received_resend: 'customer_support',
  wrong_coupon_received_contact_customer: 'customer_support',
};

/** What was sent to the member, how it was liked, and what was wrong with it. */
export const support: Service = (routes, context) => {
  const { tree } = context;
  const memberOf = (c: Parameters<typeof signedIn>[0]) =>
    (signedIn(c, context) ?? refuse(401, 'Please sign in again.')).uid;

  routes.get('/fulfillment/:id', (c) => c.json(findParcel(context, memberOf(c), c.req.param('id')) ?? null));

  routes.get('/fulfillment/v2/order/:uid/:id', (c) => {
    const { uid } = ownMember(c, context, c.req.param('uid'));
    return c.json(parcelsOf(context, uid).filter(({ orderId }) => orderId === c.req.param('id')));
  });

  // One rating an order: the app sends it again with the reasons.
  routes.post('/statistics/orders', async (c) => {
    const { userId, ...rating } = await readBody<OrderRating & { userId: string }>(c);
    const { uid } = ownMember(c, context, userId);
    tree.merge(`OrderRatings/${uid}/${idIn(rating.orderId)}`, rating);
    return c.json({});
  });

  // An issue that is sent twice is answered with the first resolution.
  routes.post('/issues', async (c) => {
    const uid = memberOf(c);
    const issue = await readBody<SupportIssue>(c);
    const parcel = findParcel(context, uid, issue.fulfillmentID ?? '');
    if (!parcel || !issue.reason || !Object.hasOwn(resolutions, issue.reason))
      return refuse(404, 'We cannot find this order.');
    const path = `Issues/${uid}/${parcel.id}-${issue.reason}`;
    const resolution: IssueResolution = { resolutionStatus: resolutions[issue.reason] };
    if (!tree.get(path)) tree.set(path, { ...issue, resolution });
    return c.json(resolution);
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
