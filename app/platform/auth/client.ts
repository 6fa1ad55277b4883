import { Abandoned } from '../cloud/Abandoned';
import { type CloudError, cloudRequest, NO_CONNECTION } from '../cloud/request';
import type { Session } from '../cloud/types';
import { type Auth, AuthError, type AuthMember } from './types';

/** The session as the device keeps it. */
export interface KeptSession extends Session {
  /** Milliseconds since the epoch. */
  idTokenUntil: number;
}

/** Where the device keeps it: read before anything is drawn, so without waiting. */
export interface SessionStore {
  read(): KeptSession | null;
  write(session: KeptSession | null): void;
  /** Called when another tab has signed in or out, or renewed the token. */
  onOutsideChange?(listener: () => void): void;
}

/** A token that runs out sooner is renewed first: the request that takes it along may be sent again. */
const SPARE_TIME = 60_000;

type Listener = (member: AuthMember | null) => void;

async function call<T>(path: string, body: object, token?: string): Promise<T> {
  try {
    return await cloudRequest<T>('POST', `auth/${path}`, { body, token });
  } catch (error) {
    const { code } = error as CloudError;
    if (code === NO_CONNECTION) throw new AuthError(`auth/${code}`);
    throw new AuthError(code.startsWith('auth/') ? code : 'auth/internal-error');
  }
}

export function createAuth(store: SessionStore): Auth {
  const listeners = new Set<Listener>();
  let session = store.read();
  let member = memberOf(session);
  let renewal: Promise<void> | undefined;

  function memberOf(kept: KeptSession | null): AuthMember | null {
    if (!kept) return null;
    const { uid, email, isAnonymous, createdAt } = kept;
    return { uid, email, isAnonymous, createdAt, idToken: (refused) => idToken(uid, refused) };
  }

  function take(next: KeptSession | null): void {
    const isOther = next?.uid !== session?.uid;
    session = next;
    member = memberOf(next);
    if (isOther) for (const listener of [...listeners]) listener(member);
  }

  function keep(next: KeptSession | null): void {
    store.write(next);
    take(next);
  }

  const kept = (answer: Session): KeptSession => ({
    ...answer,
    idTokenUntil: Date.now() + answer.idTokenLife,
  });

  /** Sign-ins and sign-outs are counted as they are asked for: an answer that comes late undoes no later one. */
  let asked = 0;
  let last = 0;

  /** A guest makes way for whoever comes or goes while the account is on its way. */
  async function signIn(path: string, body: object, isGuest = false): Promise<AuthMember> {
    const turn = isGuest ? last : ++asked;
    const before = member?.uid;
    const answer = await call<Session>(path, body);
    if (isGuest && member && member.uid !== before) return member;
    if (turn < last) throw new Abandoned('Somebody has signed in or out since');
    keep(kept(answer));
    last = turn;
    return member as AuthMember;
  }

  async function renew(): Promise<void> {
    const old = session;
    if (!old) throw new AuthError('auth/no-current-user');
    try {
      const answer = await call<Session>('refresh', { refreshToken: old.refreshToken });
      if (session === old) keep(kept(answer));
    } catch (error) {
      // Only a refusal ends the session. Without a connection the member stays signed in.
      const isOver = (error as AuthError).code === 'auth/user-token-expired';
      if (isOver && session === old) keep(null);
      throw error;
    }
  }

  function reload(): Promise<void> {
    renewal ??= renew().finally(() => {
      renewal = undefined;
    });
    return renewal;
  }

  async function idToken(uid: string, refused?: string): Promise<string | undefined> {
    const isHere = () => session?.uid === uid;
    const isGood = (spare = 0) =>
      session !== null && session.idToken !== refused && session.idTokenUntil - Date.now() > spare;
    if (isHere() && !isGood(SPARE_TIME)) {
      await reload().catch((error) => {
        if (isHere() && !isGood()) throw error;
      });
    }
    return isHere() ? session?.idToken : undefined;
  }

  store.onOutsideChange?.(() => take(store.read()));

  return {
    current: () => member,
    onState: (listener) => {
      let isTold = false;
      const tell: Listener = (current) => {
        isTold = true;
        listener(current);
      };
      listeners.add(tell);
      Promise.resolve().then(() => {
        if (!isTold && listeners.has(tell)) tell(member);
      });
      return () => listeners.delete(tell);
    },
    signInWithPassword: (email, password) => signIn('password', { email, password }),
    signInAnonymously: async () => (member?.isAnonymous ? member : signIn('anonymous', {}, true)),
    signInWithGoogle: (token, options) => signIn('provider', { token, ...options }),
    signInWithApple: (token, nonce) => signIn('provider', { token, nonce }),
    signInMethods: (email) => call('methods', { email }),
    sendPasswordReset: async (email) => {
      await call('password-reset', { email });
    },
    reauthenticate: async (email, password) => {
      await call('reauthenticate', { email, password }, await member?.idToken());
    },
    reload,
    signOut: async () => {
      keep(null);
      last = ++asked;
    },
  };
}
