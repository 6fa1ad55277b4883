import type { UserPicture } from '../../app/pictureOrders/userpictures/types';
import { thumbnailOf } from '../files';
import { idIn, ownMember, readBody, readList, readTexts, refuse, type Service } from '../requests';

/** The originals of the photos in picture orders; the files themselves go to file storage. */
export const userPictures: Service = (routes, context) => {
  const { tree } = context;
  const picturesOf = (uid: string) => (tree.get(`UserPictures/${uid}`) ?? {}) as Record<string, UserPicture>;

  routes.get('/userPictures/:uid/order/:id', (c) => {
    const { uid } = ownMember(c, context, c.req.param('uid'));
    return c.json(Object.values(picturesOf(uid)).filter(({ orderId }) => orderId === c.req.param('id')));
  });

  // Exactly the photos at these places in the file storage belong to the order.
  routes.put('/userPictures/:uid/order/:id', async (c) => {
    const { uid } = ownMember(c, context, c.req.param('uid'));
    const id = idIn(c.req.param('id'));
    const references = await readTexts(c);
    for (const [pictureId, picture] of Object.entries(picturesOf(uid))) {
      const isChosen = references.includes(picture.originalRef);
      if (isChosen === (picture.orderId === id)) continue;
      tree.set(`UserPictures/${uid}/${pictureId}`, { ...picture, orderId: isChosen ? id : '' });
    }
    return c.json({});
  });

  routes.get('/userPictures/:uid/:id', (c) => {
    const { uid } = ownMember(c, context, c.req.param('uid'));
    const picture = tree.get(`UserPictures/${uid}/${idIn(c.req.param('id'))}`);
    return c.json(picture ?? refuse(404, 'We cannot find this photo.'));
  });

  routes.post('/userPictures/:uid', async (c) => {
    const { uid } = ownMember(c, context, c.req.param('uid'));
    const pictures = await readList<UserPicture>(c, 'userPictureId');
    if (pictures.some(({ originalRef }) => typeof originalRef !== 'string'))
      refuse(400, 'A photo is nowhere.');
    for (const picture of pictures) {
      const { userPictureId, originalRef } = picture;
      tree.set(`UserPictures/${uid}/${userPictureId}`, {
        ...picture,
        thumbnailRef: thumbnailOf(originalRef),
      });
    }
    return c.json(pictures);
  });

  // A photo book of photos from another program. The service that makes it is not there.
  routes.post('/autobooks', async (c) => {
    ownMember(c, context, (await readBody<{ userId: string }>(c)).userId);
    return c.json({});
  });

  routes.delete('/userPictures/:uid/:id', (c) => {
    const { uid } = ownMember(c, context, c.req.param('uid'));
    tree.set(`UserPictures/${uid}/${idIn(c.req.param('id'))}`, null);
    return c.json({});
  });
};
