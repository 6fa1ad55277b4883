import { countryOfDevice } from '@/account/user/homeOfDevice';
import { signInErrorText } from '@/account/user/signInErrors';
import { trackEvent } from '@/core/analytics/tracker';
import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { ServiceError } from '@/core/backend/ServiceError';
import { getSupportedLanguageCodeOfDevice } from '@/core/texts/deviceLanguage';
import { translate } from '@/core/texts/translate';
import { auth } from '@/platform/auth';
import type { AuthError } from '@/platform/auth/types';
import { buildConfig } from '@/platform/buildConfig';
import { monitoring } from '@/platform/watchers';

export const SHORTEST_PASSWORD = 6;

interface EmailAccount {
  email: string;
  password: string;
  /** For an account that is still to be made; both may be empty. */
  name: string;
  surname: string;
}

interface Road {
  fromScreen?: string;
  /** The person is told what takes so long. */
  onStep: (text: string) => void;
}

const codeOf = (error: unknown) => (error as Partial<AuthError>).code;

const note = ({ email }: EmailAccount, message: string, failure?: unknown) =>
  monitoring.breadcrumb({
    category: 'Onboarding Signup',
    message,
    level: 'info',
    data: failure ? { email, errorCode: codeOf(failure) } : { email },
  });

async function signIn(account: EmailAccount, { onStep }: Road): Promise<void> {
  note(account, 'attempting to sign in...');
  try {
    await auth.signInWithPassword(account.email, account.password);
  } catch (error) {
    note(account, 'Sign in unsuccessful', error);
    throw error;
  }
  note(account, 'Sign in successful');
  onStep(translate('app_onboarding_v2:signup.signing_into_account.label'));
}

async function createAccount(account: EmailAccount, { fromScreen, onStep }: Road): Promise<void> {
  note(account, 'attempting to create an account...');
  onStep(translate('app_onboarding_v2:signup.creating_new_account.label'));
  trackEvent('onboarding_password_confirmed', { screen: fromScreen });
  const { email, password, name, surname } = account;
  try {
    const { encryptCypher } = await import('@/core/crypto/passphraseCipher');
    await fotellaAPIRequest.createUserWithProfile({
      countryCode: await countryOfDevice(),
      languageCode: getSupportedLanguageCodeOfDevice(),
      name,
      surname,
      email,
      password: encryptCypher(password, buildConfig.get('CRYPTO_SECRET')),
      optinTerms: true,
      optinMarketing: false,
    });
  } catch (error) {
    note(account, 'Create account unsuccessful', error);
    throw error;
  }
  note(account, 'Create account successful.');
}

/**
 * Some sign-in services do not say whether an address is known: `isNew` tells then whether a refusal means that
 * the account is still to be made.
 */
const hasNoAccount = (error: unknown, isNew: boolean) =>
  codeOf(error) === 'auth/user-not-found' || (isNew && codeOf(error) === 'auth/invalid-credential');

const ADDRESS_HAS_AN_ACCOUNT = 409;

const refusals: Record<string, string> = {
  'auth/user-not-found': 'existing email account not found. So will create new account..',
  'auth/wrong-password': 'existing email account found but password was wrong.',
};

/** Signs in; for an address without an account, makes one first. */
export async function signInWithEmail(account: EmailAccount, isNew: boolean, road: Road): Promise<void> {
  note(account, 'handle submit...');
  try {
    await signIn(account, road);
  } catch (error) {
    const code = codeOf(error) ?? 'unknown';
    note(account, refusals[code] ?? code);
    if (!hasNoAccount(error, isNew)) throw error;
    // There was none just now: the account is this person's own, and the answer is that to a repeated request.
    await createAccount(account, road).catch((failure: ServiceError) => {
      if (failure.status !== ADDRESS_HAS_AN_ACCOUNT) throw failure;
    });
    await signIn(account, road);
  }
}

const passwordTexts: Record<string, string> = {
  'auth/wrong-password': 'app_error:Auth.wrong_password.message',
  'auth/invalid-credential': 'web-app:INVALID_CREDENTIALS',
};

/** The old one is refused. */
export const mayNeedNewPassword = (error: unknown): boolean => (codeOf(error) ?? '') in passwordTexts;

/** What the person reads. Why no account can be made, the backend says in its own words. */
export function emailSignInErrorText(error: unknown): string {
  const code = codeOf(error) ?? '';
  if (passwordTexts[code]) return translate(passwordTexts[code]);
  return error instanceof ServiceError && error.status ? error.message : signInErrorText(error);
}
