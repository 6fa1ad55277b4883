import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { ServiceError } from '@/core/backend/ServiceError';
import type { AppThunk } from '@/core/store/types';
import { auth } from '@/platform/auth';
import type { AuthError } from '@/platform/auth/types';
import { keyValueStore } from '@/platform/keyValueStore';
import { monitoring } from '@/platform/watchers';
import { getSessionUserId } from '../user/slice';
import { ownerLeaves } from './owner';
import { forgetMember, signOut } from './session';

export type DeletionResult = { success: true; data: unknown } | { success: false; error: unknown };

/** What a lost answer would have said, the sign-in service can tell. Undefined when that does not answer either. */
async function isAccountGone(uid: string, failure: unknown): Promise<boolean | undefined> {
  // A repeated request was refused since the account is gone, and that has ended the sign-in.
  if (getSessionUserId() !== uid) return true;
  if (!(failure instanceof ServiceError && failure.isUncertain)) return false;
  try {
    await auth.reload();
    return false;
  } catch (error) {
    return (error as AuthError).code === 'auth/user-token-expired' || undefined;
  }
}

/** Once the service has deleted the account, nothing that fails here keeps the member signed in or stored. */
export const deleteUserAccount = (): AppThunk<Promise<DeletionResult>> => async (dispatch) => {
  const uid = getSessionUserId();
  if (!uid) return { success: false, error: new Error('Nobody is signed in') };
  let data: unknown;
  dispatch(ownerLeaves(true));
  try {
    ({ data } = await fotellaAPIRequest.deleteUserAccount(uid));
  } catch (error) {
    const isGone = await isAccountGone(uid, error);
    if (isGone === false) dispatch(ownerLeaves(false));
    if (!isGone) return { success: false, error };
  }
  await signOut().catch(monitoring.capture);
  forgetMember();
  keyValueStore.set('@view_onboarding_promotion', 'false').catch(monitoring.capture);
  return { success: true, data };
};
