import type {
  PictureOrder,
  PictureOrderMetadata,
  PictureOrderPicture,
} from '../../app/pictureOrders/pictureorders/types';
import {
  changeMetadata,
  changePackage,
  changePictureOrder,
  draftsOf,
  emptyTheSlot,
  fillSlots,
  findPictureOrder,
  pictureOrdersOf,
  printPictureOrder,
} from '../pictureOrders';
import { ownMember, readBody, readList, refuse, type Service, signedIn } from '../requests';

/** The member's sets of prints, and the drafts that lead to them. */
export const pictureOrders: Service = (routes, context) => {
  const memberOf = (c: Parameters<typeof signedIn>[0]) => ownMember(c, context, c.req.param('uid')).uid;

  routes.get('/pictureOrders/:uid', (c) => c.json(Object.values(pictureOrdersOf(context, memberOf(c)))));

  // Photo books are not served yet, and the photos of the set must not get lost.
  routes.get('/pictureOrders/convertToPhotobook/:uid/:id', () =>
    refuse(409, 'A photo set cannot become a photo book yet.'),
  );

  routes.get('/pictureOrders/:uid/:id', (c) =>
    c.json(findPictureOrder(context, memberOf(c), c.req.param('id'))),
  );

  routes.put('/pictureOrders/:uid/:id', async (c) => {
    const { addressId, metadata = {} } = await readBody<PictureOrder>(c);
    const [uid, id] = [memberOf(c), c.req.param('id')];
    const order = changeMetadata(context, uid, id, metadata);
    return c.json(addressId ? changePictureOrder(context, uid, id, { addressId }) : order);
  });

  routes.put('/pictureOrders/:uid/:id/metadata', async (c) => {
    const fields = await readBody<PictureOrderMetadata>(c);
    return c.json(changeMetadata(context, memberOf(c), c.req.param('id'), fields));
  });

  routes.put('/pictureOrders/:uid/:id/pictures/:slot{[^/]*}', async (c) => {
    const uid = memberOf(c);
    const { id, slot } = c.req.param();
    if (slot) emptyTheSlot(context, uid, id, slot);
    else fillSlots(context, uid, id, await readList<PictureOrderPicture>(c, 'pictureOrderPictureId'));
    return c.json(Object.values(findPictureOrder(context, uid, id).pictures ?? {}));
  });

  routes.put('/pictureOrders/:uid/:id/change-package', async (c) => {
    const { sku = '' } = await readBody<{ sku: string }>(c);
    return c.json(changePackage(context, memberOf(c), c.req.param('id'), sku));
  });

  routes.put('/pictureOrders/:uid/:id/submit', (c) => {
    const [uid, id] = [memberOf(c), c.req.param('id')];
    const order = findPictureOrder(context, uid, id);
    context.later.plan('print picture order', `${uid}/${id}`);
    return c.json(order);
  });

  context.later.on('print picture order', (path) => {
    const [uid = '', id = ''] = path.split('/');
    printPictureOrder(context, uid, id);
  });

  routes.get('/drafts/list/:uid', (c) => c.json(Object.values(draftsOf(context, memberOf(c)))));

  routes.get('/drafts/:id', (c) => {
    const { uid } = signedIn(c, context) ?? refuse(401, 'Please sign in again.');
    const draft = draftsOf(context, uid)[c.req.param('id')] ?? refuse(404, 'We cannot find this draft.');
    return c.json({ draft });
  });
};
