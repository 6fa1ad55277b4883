import { auth } from '../auth';
import { Abandoned } from './Abandoned';

/**
 * A check to make before a request that has waited its turn. It fails with `Abandoned` when another member is signed in
 * by now than at the call, or nobody.
 */
export function holdMember(): () => void {
  const uid = auth.current()?.uid;
  return () => {
    if (auth.current()?.uid !== uid) throw new Abandoned('The member who asked has gone');
  };
}

/**
 * Runs `attempt`, as often as the caller likes, with the token of the member who is signed in now. A token that a
 * service refuses is renewed once; when the session is over, that signs the member out. Once the member has gone,
 * nothing is sent any more in their name, and no answer gets through: it fails with `Abandoned`.
 */
export function asMember<Result>(attempt: (token?: string) => Promise<Result>): () => Promise<Result> {
  const member = auth.current();
  // What is asked without a member is nobody's own.
  const ensureStillHere = member ? holdMember() : () => {};
  let token: string | undefined;
  const ask = async () => {
    ensureStillHere();
    return attempt(token).finally(ensureStillHere);
  };
  return async () => {
    token ??= await member?.idToken();
    try {
      return await ask();
    } catch (failure) {
      if (!token || (failure as { status?: number }).status !== 401) throw failure;
      token = await member?.idToken(token);
      // The refusal tells why the member was signed out.
      if (!token) throw failure;
      return ask();
    }
  };
}
