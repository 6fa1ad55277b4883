import { AFTER_FIRST_UNLOCK, getItem, setItem } from 'expo-secure-store';
import { monitoring } from '../watchers';
import { createAuth } from './client';

const KEY = 'fotella.session';

/** A push may start the app while the phone is locked. */
const options = { keychainAccessible: AFTER_FIRST_UNLOCK };

export const auth = createAuth({
  read: () => {
    try {
      return JSON.parse(getItem(KEY, options) || 'null');
    } catch {
      // A keychain that lost its key: the member signs in again.
      return null;
    }
  },
  write: (session) => {
    try {
      setItem(KEY, session ? JSON.stringify(session) : '', options);
    } catch (error) {
      // Nobody is left signed in unasked. Who was never kept can leave.
      if (!session && getItem(KEY, options)) throw error;
      // The member is in, and signs in again at the next start.
      monitoring.capture(error);
    }
  },
});
