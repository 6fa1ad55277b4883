import { getColor } from '@/components/theme/colors';
import { errorToast, failureToast } from '@/components/toasts/failures';
import { addToast } from '@/components/toasts/slice';
import { loadingEnd, loadingStart } from '@/components/userInterface/slice';
import { recordUser } from '@/core/analytics/sessionRecording';
import { trackEvent } from '@/core/analytics/tracker';
import { fotellaAPIRequest } from '@/core/backend/catalogue';
import type { AppThunk } from '@/core/store/types';
import { getLocale } from '@/core/texts/deviceLanguage';
import { i18n } from '@/core/texts/i18n';
import { translate } from '@/core/texts/translate';
import { auth } from '@/platform/auth';
import type { AuthError, AuthMember } from '@/platform/auth/types';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { monitoring } from '@/platform/watchers';
import { getMGMLink } from '@/shop/codes/operations';
import { homeOfDevice } from './homeOfDevice';
import { signInErrorText } from './signInErrors';
import {
  getSessionUserId,
  setUser,
  startUserLoad,
  updateUser,
  updateUserMeta,
  userError,
  userProfileSelector,
} from './slice';
import type { StoredUser, UserMetadata, UserOptIn, UserProfileData } from './types';

/** The texts follow the device; the member's record only decides on a device that names no language. */
export const updateLocale = (user?: { profile?: Partial<UserProfileData> }) =>
  i18n.changeLanguage(getLocale({ user, i18n }));

const emptyProfile = (uid: string): UserProfileData => ({
  uid,
  email: '',
  name: '',
  surname: '',
  phonenumber: '',
  countryCode: '',
  languageCode: '',
  birthdate: '',
});

/** What a member's record has from the start. It may be changed, but not emptied. */
const firstFields = ['name', 'surname', 'countryCode', 'languageCode'] as const;

/** What was saved meanwhile may not be in the answer, which would bring back the old. */
const readAfterChanges = (): AppThunk<Promise<StoredUser | null>> => async (dispatch, getState) => {
  const before = getState().user;
  const { data } = await fotellaAPIRequest.getUser();
  const { profile, metadata } = getState().user;
  const isKnown = [before.metadata, data?.metadata].some(
    (known) => known?.activeAddress === metadata?.activeAddress,
  );
  return profile === before.profile && isKnown ? data : dispatch(readAfterChanges());
};

/**
 * Loads the member's record and completes it with what is known here: the names that an account service told, and
 * where the device is at home. Resolves with whether it is complete.
 */
export const getUser = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const member = auth.current();
  if (!member) {
    const missing = new Error('Get user missing user id');
    dispatch(userError(missing.message));
    monitoring.capture(missing);
    return false;
  }
  const { uid, isAnonymous } = member;
  dispatch(startUserLoad());
  const home = await homeOfDevice();
  if (getSessionUserId() !== uid) return false;
  // The member is here, whatever the connection does. What was loaded the last time serves on.
  const { profile: last } = getState().user;
  const profile = last.uid === uid ? last : { ...emptyProfile(uid), ...home, email: member.email ?? '' };
  dispatch(setUser({ userId: uid, isAnonymous, profile }));
  updateLocale(getState().user);
  try {
    const stored = await dispatch(readAfterChanges());
    const known = { ...userProfileSelector(getState()), ...home };
    const missing: Partial<UserProfileData> = Object.fromEntries(
      firstFields
        .filter((field) => known[field] && !stored?.profile?.[field])
        .map((field) => [field, known[field]]),
    );
    const email = stored?.profile?.email || member.email || '';
    const profile = { ...emptyProfile(uid), ...stored?.profile, ...missing, email, isAnonymous };
    monitoring.setUser({
      email,
      id: uid,
      extra: { is_admin: false, ...profile },
      profileData: profile,
    });
    dispatch(setUser({ ...stored, isAnonymous, userId: uid, profile }));
    updateLocale(stored ?? undefined);
    dispatch(getMGMLink()).catch((error) => monitoring.capture(error));
    if (Object.keys(missing).length === 0) return true;
    return await dispatch(isAnonymous ? updateUserProfile_anonymous(missing) : updateUserProfile(missing));
  } catch (error) {
    dispatch(userError(error));
    return false;
  }
};

export interface UserNode {
  metadata?: Partial<UserMetadata>;
  recordUser?: boolean;
}

/** What the member's node in the realtime database says. */
export const updateUserDataFromSnapshot =
  (node: UserNode | null): AppThunk<void> =>
  (dispatch) => {
    if (!node) return;
    if (node.metadata) dispatch(updateUserMeta(node.metadata));
    recordUser(Boolean(node.recordUser));
  };

const reportMissingMember = (): AppThunk<void> => (dispatch) => {
  dispatch(userError('Update user profile missing user id'));
  monitoring.breadcrumb({
    category: 'updateUserProfile',
    message: 'update user profile missing user id',
    level: 'info',
  });
};

type ProfileCall = typeof fotellaAPIRequest.putUserProfile;

/** Resolves with whether it worked, if anybody still waits for it. */
const saveProfile =
  (send: ProfileCall, profile: Partial<UserProfileData>): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const userId = getSessionUserId();
    if (!userId) {
      dispatch(reportMissingMember());
      return false;
    }
    try {
      const { data } = await send(profile);
      trackEvent('updateProfile', { userId });
      dispatch(updateUser(data));
      return true;
    } catch (error) {
      if (error instanceof Abandoned) throw error;
      dispatch(userError(error));
      return false;
    }
  };

export const updateUserProfile = (profile: Partial<UserProfileData>) =>
  saveProfile(fotellaAPIRequest.putUserProfile, profile);

/** The first profile of a member without an account. */
export const updateUserProfile_anonymous = (profile: Partial<UserProfileData>) =>
  saveProfile(fotellaAPIRequest.postUserProfile, profile);

export const updateUserOptIn =
  (optIn: Partial<UserOptIn>): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const userId = getSessionUserId();
    if (!userId) {
      dispatch(reportMissingMember());
      return;
    }
    try {
      await fotellaAPIRequest.putUserMarketingOptIn(optIn);
      trackEvent('updateUserOptIn', { userId });
    } catch (error) {
      dispatch(userError(error));
    }
  };

/** Rejects after the failure was shown, so that the caller goes no further. */
export const updateUserEmail =
  (newEmail: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      const { userId } = getState().user;
      const { data } = await fotellaAPIRequest.updateUserEmail({ userId }, { email: newEmail });
      trackEvent('updateEmail', { userId });
      dispatch(updateUser({ email: data.email }));
      // The sign-in service still names the old address, which the next change of password would send.
      await auth.reload().catch(monitoring.capture);
    } catch (error) {
      dispatch(userError(error));
      failureToast(error);
      throw error;
    }
  };

export const wrongPasswordText = () => translate('app_screens:EditPassword_wrongPassword');

/** The address may have been changed on another device, or by a request that was never answered. */
async function withCurrentAddress(): Promise<AuthMember | null> {
  if (auth.current()?.email) await auth.reload().catch(monitoring.capture);
  return auth.current();
}

/** Changes the password of a member who knows the old one. */
export const updateUserAuth =
  ({
    password,
    newPassword,
  }: {
    password: string;
    newPassword: string;
  }): AppThunk<Promise<'changed' | 'wrongPassword' | 'failed'>> =>
  async (dispatch) => {
    const member = await withCurrentAddress();
    if (!member?.email) {
      const missing = new Error('Update user auth missing user id');
      dispatch(userError(missing.message));
      monitoring.capture(missing);
      return 'failed';
    }
    dispatch(loadingStart());
    try {
      await auth.reauthenticate(member.email, password);
    } catch (error) {
      dispatch(loadingEnd());
      const isWrong = (error as AuthError).code === 'auth/wrong-password';
      errorToast(isWrong ? wrongPasswordText() : signInErrorText(error));
      return isWrong ? 'wrongPassword' : 'failed';
    }
    try {
      await fotellaAPIRequest.updateUserAuth(newPassword);
      trackEvent('updatePassword', { userId: member.uid });
      dispatch(
        addToast({
          message: translate('app_screens:EditPassword_changed'),
          backgroundColor: getColor('TINT_GREEN'),
          textColor: '#000',
          expiry: 3000,
        }),
      );
      return 'changed';
    } catch (error) {
      dispatch(userError(error));
      failureToast(error);
      return 'failed';
    } finally {
      dispatch(loadingEnd());
    }
  };

export const updateUserMetadata =
  (metadata: Partial<UserMetadata>): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const userId = getSessionUserId();
    if (!userId) throw new Error('Update user metadata missing user id');
    const { data } = await fotellaAPIRequest.updateUserMetadata(metadata);
    trackEvent('updateActiveAddress', { userId });
    dispatch(updateUserMeta(data));
  };
