import { askForAccount } from '../cloud/accountSheet';
import { random } from '../random';
import type { AppleCredentialState, AppleSignIn } from './types';

const states = new Map<string, AppleCredentialState>();

export const appleSignIn: AppleSignIn = {
  request: async () => {
    const nonce = random.uuid();
    const grant = await askForAccount('apple.com', 'Sign in with Apple', nonce);
    if (!grant) return null;
    const { account, token, known, revoked } = grant;
    states.set(account.id, revoked ? 'revoked' : 'authorized');
    return {
      user: account.id,
      identityToken: token,
      nonce,
      givenName: known ? null : account.givenName,
      familyName: known ? null : account.familyName,
    };
  },
  credentialState: async (user) => states.get(user) ?? 'notFound',
};
