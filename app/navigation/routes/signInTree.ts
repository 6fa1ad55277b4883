import { onboardingStack } from './onboardingStack';
import { redeemCodeStack } from './redeemCodeStack';
import { signUpStack } from './signUpStack';
import type { Stack } from './types';

/** What a person sees who is not let into the app. */
export const signInTree: Stack = {
  modal: true,
  gestures: false,
  routes: {
    Onboarding: { stack: onboardingStack, animation: 'none' },
    RedeemCode_Modal: { stack: redeemCodeStack, gestures: true },
    SignUp_Modal: { stack: signUpStack },
  },
};
