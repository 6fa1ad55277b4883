import type { UserPicture } from '../../app/pictureOrders/userpictures/types';
import { thumbnailOf } from '../files';
import { idIn, ownMember, readBody, readList, refuse, type Service } from '../requests';

/** The originals of the photos in picture orders; the files themselves go to file storage. */
export const userPictures: Service = (routes, context) => {
  const { tree } = context;

  routes.get('/userPictures/:uid/order/:id', (c) => {
    const { uid } = ownMember(c, context, c.req.param('uid'));
    const pictures = (tree.get(`UserPictures/${uid}`) ?? {}) as Record<string, UserPicture>;
    return c.json(Object.values(pictures).filter(({ orderId }) => orderId === c.req.param('id')));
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
