import { OnboardingStack } from './OnboardingStack';
import { SignUpStack } from './SignUpStack';
import type { Stack } from './types';

/** What a person sees who is not let into the app. */
export const OnboardingNavigator: Stack = {
  modal: true,
  gestures: false,
  routes: {
    Onboarding: { stack: OnboardingStack, animation: 'none' },
    SignUp_Modal: { stack: SignUpStack },
  },
};
