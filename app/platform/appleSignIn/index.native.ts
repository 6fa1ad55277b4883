import * as Apple from 'expo-apple-authentication';
import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';
import { random } from '../random';
import type { AppleCredentialState, AppleSignIn } from './types';

const { FULL_NAME, EMAIL } = Apple.AppleAuthenticationScope;
const { AUTHORIZED, NOT_FOUND, REVOKED, TRANSFERRED } = Apple.AppleAuthenticationCredentialState;

const states: Record<Apple.AppleAuthenticationCredentialState, AppleCredentialState> = {
  [AUTHORIZED]: 'authorized',
  [NOT_FOUND]: 'notFound',
  [REVOKED]: 'revoked',
  [TRANSFERRED]: 'transferred',
};

/** Apple sees only the hash of the nonce, so a token that was caught on its way signs nobody in. */
async function ask(nonce: string): Promise<Apple.AppleAuthenticationCredential | null> {
  const hash = await digestStringAsync(CryptoDigestAlgorithm.SHA256, nonce);
  try {
    return await Apple.signInAsync({ requestedScopes: [FULL_NAME, EMAIL], nonce: hash });
  } catch (error) {
    if ((error as { code?: string }).code === 'ERR_REQUEST_CANCELED') return null;
    throw error;
  }
}

export const appleSignIn: AppleSignIn = {
  request: async () => {
    const nonce = random.uuid();
    const credential = await ask(nonce);
    if (!credential) return null;
    const { user, identityToken, fullName } = credential;
    const { givenName = null, familyName = null } = fullName ?? {};
    return { user, identityToken, nonce, givenName, familyName };
  },
  credentialState: async (user) => states[await Apple.getCredentialStateAsync(user)] ?? 'other',
};
