export type GoogleSignInCode = 'SIGN_IN_CANCELLED' | 'IN_PROGRESS' | 'PLAY_SERVICES_NOT_AVAILABLE' | 'OTHER';

/** Every failure of the account sheet is one. */
export class GoogleSignInError extends Error {
  constructor(
    readonly code: GoogleSignInCode,
    message: string = code,
  ) {
    super(message);
  }
}

export interface GoogleSignIn {
  configure(options: { webClientId: string; scopes: string[] }): void;
  hasPlayServices(options: { showUpdateDialog: true }): Promise<void>;
  signIn(): Promise<{ givenName: string | null; familyName: string | null; email: string }>;
  tokens(): Promise<{ idToken: string; accessToken: string }>;
  /** Whether somebody signed in here before and did not sign out. */
  remembers(): Promise<boolean>;
  signInSilently(): Promise<void>;
  signOut(): Promise<void>;
}
