import { askForAccount, grant } from '../cloud/accountSheet';
import { pageStorage } from '../cloud/pageStorage';
import type { AccountGrant } from '../cloud/types';
import { type GoogleSignIn, GoogleSignInError } from './types';

const KEY = 'fotella.google';

let isAsking = false;
let granted: AccountGrant | undefined;

async function ask(): Promise<AccountGrant> {
  if (isAsking) throw new GoogleSignInError('IN_PROGRESS');
  isAsking = true;
  try {
    const answer = await askForAccount('google.com', 'Sign in with Google');
    if (!answer) throw new GoogleSignInError('SIGN_IN_CANCELLED');
    return answer;
  } catch (error) {
    throw error instanceof GoogleSignInError ? error : new GoogleSignInError('OTHER', String(error));
  } finally {
    isAsking = false;
  }
}

export const googleSignIn: GoogleSignIn = {
  configure: () => {},
  hasPlayServices: async () => {},
  signIn: async () => {
    granted = await ask();
    const { id, email, givenName, familyName } = granted.account;
    pageStorage.write(KEY, id);
    return { email, givenName, familyName };
  },
  tokens: async () => {
    if (!granted) throw new GoogleSignInError('OTHER', 'Nobody is signed in.');
    // The last one may have run out.
    granted = await grant('google.com', granted.account.id);
    return { idToken: granted.token, accessToken: granted.token };
  },
  remembers: async () => pageStorage.read(KEY) !== null,
  signInSilently: async () => {
    const id = pageStorage.read<string>(KEY);
    if (id === null) throw new GoogleSignInError('OTHER', 'Nobody signed in here before.');
    granted = await grant('google.com', id);
  },
  signOut: async () => {
    granted = undefined;
    pageStorage.write(KEY, null);
  },
};
