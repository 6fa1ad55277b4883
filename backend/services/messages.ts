import { ownMember, readBody, refuse, type Service, signedIn } from '../requests';

interface Chosen {
  ids: string[];
  status: string;
}

/** Notifications inside the app, and the relays to the messaging service, which is not there. */
export const messages: Service = (routes, context) => {
  const { documents } = context;

  /** The member's own among the chosen notifications. */
  const ownOf = (uid: string, ids: string[] = []) =>
    documents
      .find({ collection: 'notifications', where: ['userId', '==', uid] })
      .filter(({ id }) => ids.includes(id));

  routes.on('GET', ['/notifications', '/notifications/'], (c) => {
    const { uid } = signedIn(c, context) ?? refuse(401, 'Please sign in again.');
    const own = documents.find({ collection: 'notifications', where: ['userId', '==', uid] });
    return c.json(own.map(({ id, data }) => ({ ...data, id })));
  });

  routes.put('/notifications/app/:uid/status', async (c) => {
    const { uid } = ownMember(c, context, c.req.param('uid'));
    const { ids, status } = await readBody<Chosen>(c);
    for (const { id, data } of ownOf(uid, ids)) documents.set(`notifications/${id}`, { ...data, status });
    return c.json({});
  });

  routes.delete('/notifications/app/:uid', async (c) => {
    const { uid } = ownMember(c, context, c.req.param('uid'));
    for (const { id } of ownOf(uid, (await readBody<Chosen>(c)).ids)) documents.delete(`notifications/${id}`);
    return c.json({});
  });

  // The member's id is missing in the address while nobody is signed in.
  routes.post('/customerio/*', (c) => c.json({}));
};

/** The messaging service itself. */
export const messagingService: Service = (routes) => {
  routes.post('/push/events', (c) => c.json({}));
};
