import type { NewUser, UserProfileData } from '../../app/account/user/types';
import type { Account } from '../accounts';
import { addMember, freeAddress, readMember, removeMember, writeProfile } from '../members';
import { decipher, hashPassword, SHORTEST_PASSWORD } from '../passwords';
import { ownMember, readBody, refuse, type Service } from '../requests';

const longEnough = (password = '') =>
  password.length < SHORTEST_PASSWORD
    ? refuse(400, 'A password has at least {{count}} characters.', { count: SHORTEST_PASSWORD })
    : password;

/** The member's record. While nobody is signed in the app asks with an empty uid. */
export const users: Service = (routes, context) => {
  const { accounts, secrets } = context;

  routes.get('/users/:uid{[^/]*}', (c) => {
    const { uid } = ownMember(c, context, c.req.param('uid'));
    return c.json(readMember(context, uid));
  });

  // The app sends the first profile of an anonymous member with POST.
  routes.on(['PUT', 'POST'], '/users/:uid{[^/]*}/profile', async (c) => {
    const account = ownMember(c, context, c.req.param('uid'));
    return c.json(writeProfile(context, account, await readBody<UserProfileData>(c)));
  });

  routes.put('/users/:uid/:part{metadata|optin}', async (c) => {
    const { uid } = ownMember(c, context, c.req.param('uid'));
    const path = `user/${uid}/${c.req.param('part')}`;
    context.tree.merge(path, await readBody(c));
    return c.json(context.tree.get(path));
  });

  routes.post('/users/:uid/change-email', async (c) => {
    const { uid } = ownMember(c, context, c.req.param('uid'));
    const email = freeAddress(context, (await readBody<NewUser>(c)).email, uid);
    accounts.setEmail(uid, email);
    writeProfile(context, accounts.get(uid) as Account, {});
    return c.json({ email });
  });

  routes.post('/users', async (c) => {
    const { password = '', optinTerms = false, optinMarketing = false, ...user } = await readBody<NewUser>(c);
    const account = await addMember(context, {
      ...user,
      email: user.email ?? '',
      password: longEnough(decipher(password, secrets.crypto)),
    });
    context.tree.set(`user/${account.uid}/optin`, { optinTerms, optinMarketing });
    return c.json(readMember(context, account.uid));
  });

  routes.put('/auth/:uid', async (c) => {
    const { uid } = ownMember(c, context, c.req.param('uid'));
    accounts.setPassword(uid, await hashPassword(longEnough((await readBody<NewUser>(c)).password)));
    return c.json({});
  });

  routes.delete('/auth/:uid{[^/]*}', (c) => {
    const { uid } = ownMember(c, context, c.req.param('uid'));
    removeMember(context, uid);
    return c.json({});
  });
};
