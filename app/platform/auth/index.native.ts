import { AFTER_FIRST_UNLOCK, getItem, setItem } from 'expo-secure-store';
import { monitoring } from '../watchers';
import { createAuth, type KeptSession } from './client';

const KEY = 'fotella.session';

/** A push may start the app while the phone is locked. */
const options = { keychainAccessible: AFTER_FIRST_UNLOCK };

/** Of a keychain that lost its key nothing can be read: the member signs in again. */
function read(): KeptSession | null {
  try {
    return JSON.parse(getItem(KEY, options) || 'null');
  } catch {
    return null;
  }
}

export const auth = createAuth({
  read,
  write: (session) => {
    try {
      setItem(KEY, session ? JSON.stringify(session) : '', options);
    } catch (error) {
      // Nobody is left signed in unasked: the next start would find what is kept.
      if (!session && read()) throw error;
      // The member is in, and signs in again at the next start.
      monitoring.capture(error);
    }
  },
});
