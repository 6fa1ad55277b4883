export interface AuthMember {
  uid: string;
  email: string | null;
  isAnonymous: boolean;
  /** ISO time. */
  createdAt: string;
  /**
   * A token that is still good, renewed when it is about to run out or when a service has `refused` it. Undefined
   * once the session is over; rejects only when it cannot be renewed now.
   */
  idToken(refused?: string): Promise<string | undefined>;
}

/** Every failure is an `AuthError`, or `Abandoned` where somebody has signed in or out since. */
export class AuthError extends Error {
  constructor(
    /** "auth/user-not-found", "auth/wrong-password", "auth/too-many-requests", "auth/network-request-failed", ... */
    readonly code: string,
    message: string = code,
  ) {
    super(message);
  }
}

export interface Auth {
  /** Known from the first line of the program. */
  current(): AuthMember | null;
  /** Called once soon after attaching, then at each change. */
  onState(listener: (member: AuthMember | null) => void): () => void;
  signInWithPassword(email: string, password: string): Promise<AuthMember>;
  signInAnonymously(): Promise<AuthMember>;
  /** `onlyExisting` makes no account: it fails with "auth/user-not-found". */
  signInWithGoogle(idToken: string, options?: { onlyExisting?: boolean }): Promise<AuthMember>;
  signInWithApple(identityToken: string, nonce: string): Promise<AuthMember>;
  /** An empty list means that the address has no account. */
  signInMethods(email: string): Promise<string[]>;
  sendPasswordReset(email: string): Promise<void>;
  reauthenticate(email: string, password: string): Promise<void>;
  /** Takes over what has changed at the service, such as the e-mail address. */
  reload(): Promise<void>;
  signOut(): Promise<void>;
}
