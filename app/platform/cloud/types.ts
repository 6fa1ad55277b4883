import type { DocumentQuery } from '../documentDb/types';

/** What the cloud services of this build and their clients say to each other. */

export interface Session {
  uid: string;
  email: string | null;
  isAnonymous: boolean;
  /** ISO time. */
  createdAt: string;
  idToken: string;
  /** Milliseconds from the answer on. */
  idTokenLife: number;
  refreshToken: string;
}

export type AccountProvider = 'google.com' | 'apple.com';

/** A person in an account sheet. */
export interface SheetAccount {
  id: string;
  givenName: string;
  familyName: string;
  email: string;
}

/** What an outside account service hands the app when a person agrees. */
export interface AccountGrant {
  account: SheetAccount;
  token: string;
  /** Whether the person had agreed before. */
  known: boolean;
  /** Whether the person has withdrawn the agreement since. */
  revoked: boolean;
}

export interface FileInfo {
  generation: string;
  md5Hash: string;
  contentType: string;
  url: string;
}

export interface FolderInfo {
  files: (FileInfo & { name: string })[];
  folders: string[];
  /** Another one as soon as anything below the folder has changed. */
  version: string;
}

/** What a live listener follows. */
export type LiveSource = { node: string } | { document: string } | { query: DocumentQuery };

/** The token comes first on every connection; `follow: null` ends a listener. */
export type LiveRequest = { token: string | null } | { id: number; follow: LiveSource | null };

export type LiveAnswer = { id: number; value: unknown } | { id: number; refused: string };

/** The connection is closed with it when the token is no longer good. */
export const TOKEN_REFUSED = 4401;
