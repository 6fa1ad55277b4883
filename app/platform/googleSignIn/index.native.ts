import { type GoogleSignIn, GoogleSignInError } from './types';

/** The account service comes with a deployment; until then the button says that it failed. */
const refuse = async (): Promise<never> => {
  throw new GoogleSignInError('PLAY_SERVICES_NOT_AVAILABLE', 'This build has no sign-in with Google.');
};

export const googleSignIn: GoogleSignIn = {
  configure: () => {},
  hasPlayServices: refuse,
  signIn: refuse,
  tokens: refuse,
  remembers: async () => false,
  signInSilently: refuse,
  signOut: async () => {},
};
