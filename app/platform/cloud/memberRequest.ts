import { auth } from '../auth';
import { cloudRequest } from './request';

/** A request in the name of the member who is signed in, if anybody is. */
export const memberRequest = async <T>(method: string, path: string, body?: object): Promise<T> =>
  cloudRequest<T>(method, path, { body, token: await auth.current()?.idToken() });

/** A path in an address: its steps are escaped, its slashes are not. */
export const inAddress = (path: string): string => path.split('/').map(encodeURIComponent).join('/');
