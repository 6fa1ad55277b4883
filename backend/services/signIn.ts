/*
 * Signs members in by password, by provider or anonymously, and answers each time with the same
 * kind of session. The short way back in is the refresh token, which is exchanged for a new
 * session as long as the account's era has not changed. Password checks share one count of guesses
 * per account, whether they come from signing in or from confirming who one is.
 */
import type { Session } from '../../app/platform/cloud/types';
import type { Account } from '../accounts';
import { guessesOf } from '../guesses';
import { readBody, refuse, type Service, signedIn } from '../requests';
import type { AccountToken } from './accountSheets';

interface Credentials {
  email: string;
  password: string;
}

const YEAR = 365 * 86_400_000;

/** The sign-in service. A refusal's text is the code that the app tells failures by. */
export const signIn: Service = (routes, context) => {
  const { accounts, signing, waits } = context;
  const guesses = guessesOf(context, 'passwords');

  // An account without an email address counts as anonymous. The refresh token carries the era and
  // the id token does not, so only the former can be compared with the account in the refresh
  // route.
  const session = ({ uid, email, createdAt, era }: Account): Session => ({
    uid,
    email,
    isAnonymous: email === null,
    createdAt,
    idToken: signing.sign({ idOf: uid }, waits.idToken),
    idTokenLife: waits.idToken,
    refreshToken: signing.sign({ refreshOf: uid, era }, YEAR),
  });

  // The order matters: once there are too many guesses, even the right password is refused, and
  // only a successful check clears the count.
  async function byPassword({ email = '', password = '' }: Partial<Credentials>): Promise<Account> {
    const account = accounts.byEmail(email) ?? refuse(400, 'auth/user-not-found');
    if (guesses.areTooMany(account.uid)) refuse(429, 'auth/too-many-requests');
    // Counted before the check, which takes a while: many guesses at once are many guesses.
    guesses.count(account.uid);
    if (!(await accounts.checkPassword(account, password))) refuse(400, 'auth/wrong-password');
    guesses.forget(account.uid);
    return account;
  }

  function byProvider({ provider, id, email, blocked }: AccountToken, onlyExisting: boolean): Account {
    if (blocked) refuse(403, 'auth/user-disabled');
    // The provider's own id goes first, so a linked member is still found after changing the email
    // address there. Next comes an account with the same address, and only then a new one, unless
    // the caller wants existing accounts only.
    const account =
      accounts.byProvider(provider, id) ??
      accounts.byEmail(email) ??
      (onlyExisting ? refuse(400, 'auth/user-not-found') : accounts.create(email));
    accounts.link(account.uid, provider, id);
    return account;
  }

  routes.post('/password', async (c) => c.json(session(await byPassword(await readBody<Credentials>(c)))));

  routes.post('/anonymous', (c) => c.json(session(accounts.create())));

  routes.post('/provider', async (c) => {
    const {
      token = '',
      nonce,
      onlyExisting = false,
    } = await readBody<{ token: string; nonce: string; onlyExisting: boolean }>(c);
    const claims = signing.read<AccountToken>(token);
    // Sessions are signed with the same signing, so a valid signature is not enough: an id token
    // has no provider and is refused here. The nonce ties the token to the request that it was
    // made for.
    if (!claims?.provider || claims.nonce !== nonce) return refuse(400, 'auth/invalid-credential');
    return c.json(session(byProvider(claims, onlyExisting)));
  });

  routes.post('/refresh', async (c) => {
    const { refreshToken = '' } = await readBody<Session>(c);
    const claims = signing.read<{ refreshOf: string; era: number }>(refreshToken);
    const account = accounts.get(claims?.refreshOf ?? '');
    // A refresh token from an earlier era is refused even within its year.
    if (!account || account.era !== claims?.era) return refuse(401, 'auth/user-token-expired');
    return c.json(session(account));
  });

  routes.post('/reauthenticate', async (c) => {
    const account = await byPassword(await readBody<Credentials>(c));
    // The right password of another account is not enough; it must belong to whoever is signed in.
    if (signedIn(c, context)?.uid !== account.uid) refuse(400, 'auth/user-mismatch');
    return c.json({});
  });

  routes.post('/methods', async (c) => {
    const account = accounts.byEmail((await readBody<Credentials>(c)).email ?? '');
    if (!account) return c.json([]);
    // The word "password" comes first if the account has one, then the names of its linked
    // providers.
    return c.json([...(account.password ? ['password'] : []), ...Object.keys(account.providers)]);
  });
};
