import { memberIsReady } from '@/account/session/loadMember';
import { getUser } from '@/account/user/operations';
import {
  getSessionUserId,
  updateUser,
  userFullNameSelector,
  userProfileSelector,
} from '@/account/user/slice';
import { trackEvent } from '@/core/analytics/tracker';
import { store } from '@/core/store';
import type { AppThunk } from '@/core/store/types';
import { until } from '@/core/until';
import { appleSignIn } from '@/platform/appleSignIn';
import { auth } from '@/platform/auth';
import type { AuthMember } from '@/platform/auth/types';
import { googleSignIn } from '@/platform/googleSignIn';
import type { GoogleSignInError } from '@/platform/googleSignIn/types';
import { monitoring } from '@/platform/watchers';
import { forgetAppleNames, keepAppleNames } from './appleNames';
import { writeLastSignInOption } from './lastSignInOption';
import type { Names } from './NameFields';

interface Press {
  fromScreen: string;
  /** From here on the person waits for us. */
  whenBusy: () => void;
}

/** Resolves with whether somebody is signed in: who leaves a sheet has changed their mind, and reads nothing. */
export type SignIn = (press: Press) => AppThunk<Promise<boolean>>;

const note = (category: string, message: string) =>
  monitoring.breadcrumb({ category, message, level: 'info' });

async function enter(category: string, signingIn: Promise<AuthMember>): Promise<void> {
  try {
    await signingIn;
  } catch (error) {
    note(category, 'Failed to signInWithCredential');
    monitoring.capture(error);
    throw error;
  }
}

/**
 * Who has an account already keeps its names. The others take these: they are told once only, by Apple at least, and
 * wait here until the member's record has them.
 */
const settle =
  (told: Names): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const uid = getSessionUserId();
    const isHere = () => userProfileSelector(getState()).uid === uid;
    await Promise.race([until(isHere, store.subscribe), memberIsReady()]);
    if (isHere() && !userFullNameSelector(getState()).trim()) dispatch(updateUser(told));
    await memberIsReady();
  };

async function askGoogle(): Promise<{ idToken: string; person: Names }> {
  try {
    await googleSignIn.hasPlayServices({ showUpdateDialog: true });
    const { givenName, familyName } = await googleSignIn.signIn();
    const { idToken } = await googleSignIn.tokens();
    return { idToken, person: { name: givenName ?? '', surname: familyName ?? '' } };
  } catch (error) {
    const { code } = error as GoogleSignInError;
    note('SignInWithGoogle', `signUpWithGoogleHandler - ${!code || code === 'OTHER' ? 'unknown' : code}`);
    throw error;
  }
}

export const signInWithGoogle: SignIn =
  ({ fromScreen, whenBusy }) =>
  async (dispatch) => {
    trackEvent('social_login_selected', { platform: 'Google', screen: fromScreen });
    writeLastSignInOption('google');
    whenBusy();
    const { idToken, person } = await askGoogle();
    await enter('SignInWithGoogle', auth.signInWithGoogle(idToken));
    await dispatch(settle(person));
    return true;
  };

const refuse = (message: string): never => {
  note('SignInWithApple', message);
  throw new Error(message);
};

export const signInWithApple: SignIn =
  ({ fromScreen, whenBusy }) =>
  async (dispatch) => {
    trackEvent('social_login_selected', { platform: 'Apple', screen: fromScreen });
    writeLastSignInOption('apple');
    const credential = await appleSignIn.request();
    if (!credential) return false;
    whenBusy();
    const { user, identityToken, nonce, givenName, familyName } = credential;
    const state = await appleSignIn.credentialState(user);
    if (state !== 'authorized') {
      return refuse(`CredentialState - ${state.replace(/[A-Z]/, '_$&').toUpperCase()}`);
    }
    if (!identityToken) return refuse('Something went wrong during signInHandler');
    const person = await keepAppleNames(user, { name: givenName ?? '', surname: familyName ?? '' });
    await enter('SignInWithApple', auth.signInWithApple(identityToken, nonce));
    await dispatch(settle(person));
    // Complete is a record that has them.
    dispatch(getUser()).then((isComplete) => {
      if (isComplete) forgetAppleNames(user);
    });
    return true;
  };

/** Whoever is signed in already goes on as they are. */
export const signInWithoutAccount: SignIn =
  ({ whenBusy }) =>
  async () => {
    trackEvent('skip_login');
    whenBusy();
    if (!auth.current()) await auth.signInAnonymously();
    await memberIsReady();
    return true;
  };
