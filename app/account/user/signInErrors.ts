import { i18n } from '@/core/texts/i18n';
import { translate } from '@/core/texts/translate';

/** "auth/too-many-requests" has its text under "FirebaseAuth.too_many_requests". */
export const FirebaseAuthErrorCodesFriendlyErrorMessage = (code: string) =>
  `app_error:FirebaseAuth.${code.replaceAll('-', '_').replace('auth/', '')}`;

/** What a person reads when the sign-in service refuses or cannot be reached. */
export function signInErrorText(error: unknown): string {
  const key = FirebaseAuthErrorCodesFriendlyErrorMessage(
    (error as { code?: string } | undefined)?.code ?? '',
  );
  return translate(i18n.exists(key) ? key : 'app_error:SignIn.CouldNotSignInError.message');
}
