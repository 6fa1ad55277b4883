import { createAction, createReducer, createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/types';
import { auth } from '@/platform/auth';
import { buildConfig } from '@/platform/buildConfig';
import type { User, UserMetadata, UserProfileData } from './types';

export const userError = createAction<unknown>('@f-app/user/ERROR');
export const createUser = createAction('@f-app/user/USER_CREATE');
export const startUserLoad = createAction('@f-app/user/USER_GET');
/** A `profile` in the payload replaces the whole profile: hand over a full one. */
export const setUser = createAction<Partial<User>>('@f-app/user/USER_SET');
export const updateUser = createAction<Partial<UserProfileData>>('@f-app/user/USER_UPDATE');
export const updateUserMeta = createAction<Partial<UserMetadata>>('@f-app/user/USER_UPDATE_METADATA');
export const setPushTokens = createAction<string[]>('@f-app/user/USER_SET_FCM_TOKENS');
/** Nobody is signed in. All else stays until somebody else is: the same member finds it again. */
export const logoutUser = createAction('@f-app/user/USER_LOGOUT');

const placeholderShareLink = buildConfig.get('SHARE_LINK');

export const userInitialState: User = {
  userId: '',
  address: {},
  metadata: { activeAddress: '', activeOrder: '' },
  optin: { optinMarketing: false, optinTerms: false },
  order: {},
  profile: {
    uid: '',
    email: '',
    name: '',
    surname: '',
    phonenumber: '',
    countryCode: 'NL',
    languageCode: 'en',
    birthdate: '',
  },
  shareLink: placeholderShareLink,
};

export const userReducer = createReducer(userInitialState, (builder) =>
  builder
    .addCase(setUser, (user, { payload }) => ({ ...user, ...payload, shareLink: placeholderShareLink }))
    .addCase(updateUser, (user, { payload }) => {
      user.profile = { ...user.profile, ...payload };
    })
    .addCase(updateUserMeta, (user, { payload }) => {
      user.metadata = { ...user.metadata, ...payload };
    })
    .addCase(setPushTokens, (user, { payload }) => {
      user.notifications = { ...user.notifications, tokens: [...payload] };
    })
    .addCase(logoutUser, () => userInitialState),
);

export const getUser = (state: RootState) => state.user;
/** The app's test whether somebody is signed in: not empty. */
export const userIdSelector = (state: RootState) => state.user.userId;
export const userProfileSelector = (state: RootState) => state.user.profile;
export const userMetadataSelector = (state: RootState) => state.user.metadata;
export const userAddressSelector = (state: RootState) => state.user.address;
export const userOptinSelector = (state: RootState) => state.user.optin;
export const userPaymentProfileSelector = (state: RootState) => state.user.paymentProfile;
export const isAdminSelector = (state: RootState) => state.user.isAdmin;
export const isAnonymousSelector = (state: RootState) => state.user.isAnonymous;
export const userShareLink = (state: RootState) => state.user.shareLink;
export const userLanguageCodeSelector = (state: RootState) => state.user.profile.languageCode;
export const userCountryCodeSelector = (state: RootState) => state.user.profile.countryCode;
export const userFirstNameSelector = (state: RootState) => state.user.profile.name;
export const userLastNameSelector = (state: RootState) => state.user.profile.surname;
export const userFullNameSelector = createSelector(
  userProfileSelector,
  ({ name, surname }) => `${name ?? ''} ${surname ?? ''}`,
);
export const userEmailSelector = (state: RootState) => state.user.profile.email;
export const userPhoneNumberSelector = (state: RootState) => state.user.profile.phonenumber;
export const birthDateSelector = (state: RootState) => state.user.profile.birthdate;
export const userActiveAddressSelector = (state: RootState) => state.user.metadata?.activeAddress || '';
export const userActiveOrderSelector = (state: RootState) => state.user.metadata?.activeOrder;

/** The uid that the sign-in service knows now; the store's can lag behind it. */
export function getSessionUserId(): string | null {
  try {
    return auth.current()?.uid ?? null;
  } catch {
    return null;
  }
}

/** By the account that is signed in now; undefined when there is none. */
export const isUserAnonymous = () => auth.current()?.isAnonymous;
