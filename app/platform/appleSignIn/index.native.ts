import type { AppleSignIn } from './types';

/** The account service comes with a deployment; until then the button says that it failed. */
export const appleSignIn: AppleSignIn = {
  request: async () => {
    throw new Error('This build has no sign-in with Apple.');
  },
  credentialState: async () => 'notFound',
};
