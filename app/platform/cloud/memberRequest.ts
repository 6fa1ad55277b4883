import { Abandoned } from './Abandoned';
import { asMember } from './asMember';
import { CloudError, cloudRequest, NO_CONNECTION } from './request';

/** Sends something in the name of the member who is signed in, if anybody is. Fails with a `CloudError`, or as `asMember` does. */
export const sendAsMember = <T>(attempt: (token?: string) => Promise<T>): Promise<T> =>
  asMember(attempt)().catch((failure) => {
    // Without a connection an old token cannot be renewed either.
    throw failure instanceof CloudError || failure instanceof Abandoned
      ? failure
      : new CloudError(NO_CONNECTION);
  });

export const memberRequest = <T>(method: string, path: string, body?: object): Promise<T> =>
  sendAsMember((token) => cloudRequest<T>(method, path, { body, token }));

/** A path in an address: its steps are escaped, its slashes are not. */
export const inAddress = (path: string): string => path.split('/').map(encodeURIComponent).join('/');
