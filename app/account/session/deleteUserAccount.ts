import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { resetMemberSlices } from '@/core/store/rootReducer';
import type { AppThunk } from '@/core/store/types';
import { keyValueStore } from '@/platform/keyValueStore';
import { monitoring } from '@/platform/watchers';
import { getSessionUserId } from '../user/slice';
import { ownerSignedOut } from './owner';
import { signOut } from './session';

export type DeletionResult = { success: true; data: unknown } | { success: false; error: unknown };

/** Once the service has deleted the account, nothing that fails here keeps the member signed in or stored. */
export const deleteUserAccount = (): AppThunk<Promise<DeletionResult>> => async (dispatch) => {
  const uid = getSessionUserId();
  if (!uid) return { success: false, error: new Error('Nobody is signed in') };
  let data: unknown;
  try {
    ({ data } = await fotellaAPIRequest.deleteUserAccount(uid));
  } catch (error) {
    return { success: false, error };
  }
  await signOut().catch(monitoring.capture);
  // Forgets whose the state was as it empties it: until then it is kept from anybody else.
  dispatch(resetMemberSlices());
  dispatch(ownerSignedOut());
  keyValueStore.set('@view_onboarding_promotion', 'false').catch(monitoring.capture);
  return { success: true, data };
};
