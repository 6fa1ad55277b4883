export interface UserProfileData {
  uid: string;
  email: string;
  name: string;
  surname: string;
  phonenumber: string;
  /** Two capitals; may be empty for a member whose record could not be loaded. */
  countryCode: string;
  languageCode: string;
  birthdate: string;
  isAnonymous?: boolean;
}

export interface UserMetadata {
  /** `addressId` of the primary delivery address; empty when none is chosen. */
  activeAddress: string;
  activeOrder: string;
}

export interface UserOptIn {
  optinMarketing: boolean;
  optinTerms: boolean;
}

/** The member's record as the backend keeps it, with what the app adds to it. */
export interface User {
  /** Empty when nobody is signed in. */
  userId: string;
  address: Record<string, unknown>;
  metadata: UserMetadata;
  optin: UserOptIn;
  order: Record<string, unknown>;
  profile: UserProfileData;
  shareLink: string;
  paymentProfile?: Record<string, unknown>;
  isAnonymous?: boolean;
  isAdmin?: boolean;
  notifications?: { tokens: string[] };
}

/** What the backend keeps of it; any part may be missing. */
export type StoredUser = Partial<Omit<User, 'userId' | 'shareLink' | 'isAnonymous' | 'notifications'>>;

/** A new account, as the registration sends it. */
export interface NewUser {
  countryCode: string;
  languageCode: string;
  name: string;
  surname: string;
  email: string;
  /** Enciphered. */
  password: string;
  optinTerms: boolean;
  optinMarketing: boolean;
}
