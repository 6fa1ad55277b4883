import type { NewUser, StoredUser, UserMetadata, UserOptIn, UserProfileData } from '@/account/user/types';
import { buildConfig } from '@/platform/buildConfig';
import { getUserId } from '../memberId';
import { path } from '../path';
import { read, sendOnce, sendUntilAnswered } from '../request';
import { FOTELLA_API_PATH } from '../services';

const HTTPS_OR_THIS_MACHINE = /^https:|^http:\/\/(localhost|127\.0\.0\.1|\[::1\])([:/]|$)/i;

/** The same base, for calls that carry a password: it never crosses a network in the open. */
function baseForPasswords(): string {
  const base = FOTELLA_API_PATH();
  if (!HTTPS_OR_THIS_MACHINE.test(base) && buildConfig.get('FOTELLA_VARIANT') !== 'debug') {
    throw new Error('A password is only sent over a secure connection');
  }
  return base;
}

const user = (userId = '') => FOTELLA_API_PATH() + path`/users/${userId || getUserId()}`;

export const getUser = () => read<StoredUser | null>(user());

export const createUserWithProfile = async (profile: NewUser) =>
  sendOnce('POST', `${baseForPasswords()}/users`, profile);

export const putUserProfile = (profile: Partial<UserProfileData>) =>
  sendUntilAnswered<UserProfileData>('PUT', `${user()}/profile`, profile);

/** The first profile of a member without an account. */
export const postUserProfile = (profile: Partial<UserProfileData>) =>
  sendUntilAnswered<UserProfileData>('POST', `${user()}/profile`, profile);

export const putUserMarketingOptIn = (optIn: Partial<UserOptIn>) =>
  sendUntilAnswered<UserOptIn>('PUT', `${user()}/optin`, optIn);

export const updateUserEmail = ({ userId }: { userId?: string }, body: { email: string }) =>
  sendUntilAnswered<{ email: string }>('POST', `${user(userId)}/change-email`, body);

export const updateUserAuth = async (password: string) =>
  sendUntilAnswered('PUT', baseForPasswords() + path`/auth/${getUserId()}`, { password });

export const updateUserMetadata = (metadata: Partial<UserMetadata>) =>
  sendUntilAnswered<UserMetadata>('PUT', `${user()}/metadata`, metadata);

/** Sent once: after a lost answer nobody is left in whose name it could be repeated. */
export const deleteUserAccount = (userId: string) =>
  sendOnce('DELETE', FOTELLA_API_PATH() + path`/auth/${userId}`, {});
