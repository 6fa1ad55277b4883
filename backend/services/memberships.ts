/*
 * Lets members read, pause and resume their membership, plan event activations and join programs.
 * The routes take the member's id from the address and pass it through ownMember before it reaches
 * the membership functions or the tree. Joined programs lie in the tree under the member's id,
 * keyed by program. The second service reads the same membership record as the first but answers
 * with a list.
 */
import type { Program } from '../../app/subscriptions/programs/types';
import type { PauseRequest } from '../../app/subscriptions/subscription/types';
import { pauseMembership, planActivation, unpauseMembership } from '../memberships/changes';
import { eventsOf, membershipOf } from '../memberships/records';
import { idIn, ownMember, readBody, type Service, type signedIn } from '../requests';

export const memberships: Service = (routes, context) => {
  const memberOf = (c: Parameters<typeof signedIn>[0]) => ownMember(c, context, c.req.param('uid')).uid;

  routes.get('/subscriptions/:uid', (c) => c.json(membershipOf(context, memberOf(c))));

  routes.post('/subscriptions/:uid/pause', async (c) => {
    pauseMembership(context, memberOf(c), await readBody<PauseRequest>(c));
    return c.json({});
  });

  routes.put('/subscriptions/:uid/unpause', (c) => c.json(unpauseMembership(context, memberOf(c))));

  routes.get('/eventSchedules/user/:uid', (c) => c.json(eventsOf(context, memberOf(c))));

  routes.post('/eventSchedules/subscription/:uid/activate/:id', (c) => {
    planActivation(context, memberOf(c), idIn(c.req.param('id')));
    return c.json({});
  });

  // The tree holds an object keyed by program; the answer is its values as a list, and an empty
  // list before the first program.
  routes.get('/programs/:uid', (c) =>
    c.json(Object.values(context.tree.get(`Programs/${memberOf(c)}`) ?? {})),
  );

  // A member joins a program once.
  routes.post('/programs/:uid', async (c) => {
    const uid = memberOf(c);
    const { program = '', metadata = {} } = await readBody<Program>(c);
    // Encoding turns a slash in a program's name into %2F, so "a/b" stays one key instead of
    // opening a deeper path.
    const path = `Programs/${uid}/${idIn(encodeURIComponent(program))}`;
    const createdAt = new Date(context.now()).toISOString();
    // Joining again returns the stored record, with its first createdAt and metadata; what the new
    // request brings is dropped.
    const joined = context.tree.get(path) ?? {
      programId: program,
      userId: uid,
      program,
      metadata,
      createdAt,
    };
    context.tree.set(path, joined);
    return c.json(joined);
  });
};

/** A service of its own, for everything that a member subscribes to. */
export const subscriptions: Service = (routes, context) => {
  // At most one membership, yet in a list: none gives [] and not null.
  routes.get('/user/:uid', (c) => {
    const membership = membershipOf(context, ownMember(c, context, c.req.param('uid')).uid);
    return c.json(membership ? [membership] : []);
  });
};
