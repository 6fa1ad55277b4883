import { emailSignIn } from './emailSignIn';
import type { Stack } from './types';
import { webViewScreen } from './webViewScreen';

export const OnboardingStack: Stack = {
  left: 'back',
  routes: {
    Onboarding: {
      screen: () => import('@/screens/Onboarding').then(({ Onboarding }) => Onboarding),
      header: 'none',
      animation: 'none',
    },
    ...emailSignIn,
    WebViewScreen: webViewScreen,
  },
};
