import { auth } from '../auth';

/**
 * Runs `attempt`, as often as the caller likes, with the token of the member who is signed in now. A token that a
 * service refuses is renewed once; when the session is over, that signs the member out.
 */
export function asMember<Result>(attempt: (token?: string) => Promise<Result>): () => Promise<Result> {
  const member = auth.current();
  let token: string | undefined;
  return async () => {
    token ??= await member?.idToken();
    try {
      return await attempt(token);
    } catch (failure) {
      if (!token || (failure as { status?: number }).status !== 401) throw failure;
      token = await member?.idToken(token);
      return attempt(token);
    }
  };
}
