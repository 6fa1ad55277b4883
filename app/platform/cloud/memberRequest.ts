import { Abandoned } from './Abandoned';
import { asMember } from './asMember';
import { backoff } from './backoff';
import { CloudError, cloudRequest, NO_CONNECTION } from './request';

const failAsCloud = (failure: unknown): never => {
  // Without a connection an old token cannot be renewed either.
  throw failure instanceof CloudError || failure instanceof Abandoned
    ? failure
    : new CloudError(NO_CONNECTION);
};

/** Sends something in the name of the member who is signed in, if anybody is. Fails with a `CloudError`, or as `asMember` does. */
export const sendAsMember = <T>(attempt: (token?: string) => Promise<T>): Promise<T> =>
  asMember(attempt)().catch(failAsCloud);

/** The same for JSON. What only reads is sent again for some seconds while there is no answer. */
export async function memberRequest<T>(method: string, path: string, body?: object): Promise<T> {
  const next = asMember((token) => cloudRequest<T>(method, path, { body, token }));
  if (method !== 'GET') return next().catch(failAsCloud);
  // Wrapped: a record may have a `status` of its own.
  const { answer } = await backoff(async () => ({ answer: await next() }), { tryUntil: '5sec' }).catch(
    failAsCloud,
  );
  return answer;
}

/** A path in an address: its steps are escaped, its slashes are not. */
export const inAddress = (path: string): string => path.split('/').map(encodeURIComponent).join('/');
