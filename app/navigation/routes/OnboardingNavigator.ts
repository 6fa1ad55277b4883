import { OnboardingStack } from './OnboardingStack';
import { RedeemCodeStack } from './RedeemCodeStack';
import { SignUpStack } from './SignUpStack';
import type { Stack } from './types';

/** What a person sees who is not let into the app. */
export const OnboardingNavigator: Stack = {
  modal: true,
  gestures: false,
  routes: {
    Onboarding: { stack: OnboardingStack, animation: 'none' },
    RedeemCode_Modal: { stack: RedeemCodeStack, gestures: true },
    SignUp_Modal: { stack: SignUpStack },
  },
};
