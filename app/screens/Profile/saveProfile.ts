import { updateUserEmail, updateUserProfile } from '@/account/user/operations';
import { userProfileSelector } from '@/account/user/slice';
import type { UserProfileData } from '@/account/user/types';
import type { AppThunk } from '@/core/store/types';

export type ProfileEdits = Partial<Pick<UserProfileData, 'name' | 'surname' | 'email' | 'phonenumber'>>;

/** An emptied field is no change: what it held stays. */
const changesIn = (edits: ProfileEdits, stored: UserProfileData): ProfileEdits =>
  Object.fromEntries(
    Object.entries(edits).filter(([field, text]) => text && text !== stored[field as keyof ProfileEdits]),
  );

/** Saves what differs from the member's record. Resolves with whether it worked; rejects when the e-mail address is refused. */
export const saveProfile =
  (edits: ProfileEdits): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { email, ...changes } = changesIn(edits, userProfileSelector(getState()));
    if (Object.keys(changes).length > 0 && !(await dispatch(updateUserProfile(changes)))) return false;
    if (email) await dispatch(updateUserEmail(email));
    return true;
  };
