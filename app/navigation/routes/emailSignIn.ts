import type { Stack } from './types';

/** The steps of signing in with an e-mail address, the same from the first screen and from the modal. */
export const emailSignIn: Stack['routes'] = {
  Onboarding_EmailScreen: {
    screen: () => import('@/screens/Onboarding_Email').then(({ OnboardingEmail }) => OnboardingEmail),
    titleView: 'logo',
  },
  Onboarding_PasswordScreen: {
    screen: () =>
      import('@/screens/Onboarding_Password').then(({ OnboardingPassword }) => OnboardingPassword),
    titleView: 'logo',
  },
  RegisterWithEmail: {
    screen: () => import('@/screens/RegisterWithEmail').then(({ RegisterWithEmail }) => RegisterWithEmail),
    titleView: 'logo',
  },
};
