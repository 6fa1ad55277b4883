export interface AppleCredential {
  user: string;
  identityToken: string | null;
  nonce: string;
  /** Given only at the first authorisation of an account. */
  givenName: string | null;
  familyName: string | null;
}

export type AppleCredentialState = 'authorized' | 'revoked' | 'notFound' | 'transferred' | 'other';

/** iOS only. */
export interface AppleSignIn {
  /** Asks for name and e-mail address; null when the person leaves it. */
  request(): Promise<AppleCredential | null>;
  credentialState(user: string): Promise<AppleCredentialState>;
}
