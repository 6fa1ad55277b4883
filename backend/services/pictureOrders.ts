/*
 * Serves a member's picture orders from the first description to submission, along with the
 * drafts. Descriptions, pictures and the package can be changed without a payment check here,
 * while submitting an order or turning it into a photo book first needs it to be paid. Most routes
 * name the member in the address and check that through memberOf; a single draft is looked up
 * among those of whoever is signed in.
 */
import type {
  PictureOrder,
  PictureOrderMetadata,
  PictureOrderPicture,
} from '../../app/pictureOrders/pictureorders/types';
import { draftsOf } from '../drafts';
import { turnIntoPhotoBook } from '../photoBooks/conversion';
import {
  changePackage,
  describePictureOrder,
  fillSlots,
  findPictureOrder,
  pictureOrdersOf,
  submitPictureOrder,
} from '../pictureOrders';
import { ownMember, readBody, readList, refuse, type Service, signedIn } from '../requests';
import { isPaid } from '../shop/orders';

/** The member's sets of prints, and the drafts that lead to them. */
export const pictureOrders: Service = (routes, context) => {
  const memberOf = (c: Parameters<typeof signedIn>[0]) => ownMember(c, context, c.req.param('uid')).uid;

  // Works by stopping the request: refuse does not return, so callers ignore the result and simply
  // go on when the order is paid. Call it before the step that needs the payment.
  const checkPaid = (uid: string, id: string) =>
    isPaid(context, uid, id) || refuse(402, 'This order is not paid yet.');

  routes.get('/pictureOrders/:uid', (c) => c.json(Object.values(pictureOrdersOf(context, memberOf(c)))));

  routes.get('/pictureOrders/convertToPhotobook/:uid/:id', (c) => {
    const [uid, id] = [memberOf(c), c.req.param('id')];
    checkPaid(uid, id);
    return c.json(turnIntoPhotoBook(context, uid, id));
  });

  routes.get('/pictureOrders/:uid/:id', (c) =>
    c.json(findPictureOrder(context, memberOf(c), c.req.param('id'))),
  );

  routes.put('/pictureOrders/:uid/:id', async (c) => {
    const fields = await readBody<PictureOrder>(c);
    return c.json(describePictureOrder(context, memberOf(c), c.req.param('id'), fields));
  });

  routes.put('/pictureOrders/:uid/:id/metadata', async (c) => {
    const metadata = await readBody<PictureOrderMetadata>(c);
    // The body is wrapped as metadata, so this route cannot touch the order's other fields,
    // whatever the app sends.
    return c.json(describePictureOrder(context, memberOf(c), c.req.param('id'), { metadata }));
  });

  // With the id of a slot it empties that one.
  routes.put('/pictureOrders/:uid/:id/pictures/:slot{[^/]*}', async (c) => {
    // The pattern for the slot also matches nothing, so one route serves both forms. An address
    // ending in "pictures/" reads a list of pictures from the body; "pictures/abc" ignores the
    // body and passes one entry with the id abc and no picture.
    const uid = memberOf(c);
    const { id, slot } = c.req.param();
    if (slot) fillSlots(context, uid, id, [{ pictureOrderPictureId: slot }]);
    else fillSlots(context, uid, id, await readList<PictureOrderPicture>(c, 'pictureOrderPictureId'));
    // Looked up again after the change, so that the answer shows the slots as they now are; an
    // order without pictures gives an empty list.
    return c.json(Object.values(findPictureOrder(context, uid, id).pictures ?? {}));
  });

  routes.put('/pictureOrders/:uid/:id/change-package', async (c) => {
    const { sku = '' } = await readBody<{ sku: string }>(c);
    return c.json(changePackage(context, memberOf(c), c.req.param('id'), sku));
  });

  routes.put('/pictureOrders/:uid/:id/submit', (c) => {
    const [uid, id] = [memberOf(c), c.req.param('id')];
    checkPaid(uid, id);
    return c.json(submitPictureOrder(context, uid, id));
  });

  routes.get('/drafts/list/:uid', (c) => c.json(Object.values(draftsOf(context, memberOf(c)))));

  routes.get('/drafts/:id', (c) => {
    const { uid } = signedIn(c, context) ?? refuse(401, 'Please sign in again.');
    // Only the member's own drafts are searched, so the id of someone else's draft gives the same
    // 404 as an unknown one.
    const draft = draftsOf(context, uid)[c.req.param('id')] ?? refuse(404, 'We cannot find this draft.');
    return c.json({ draft });
  });
};
