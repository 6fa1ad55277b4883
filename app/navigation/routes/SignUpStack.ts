import { trackEvent } from '@/core/analytics/tracker';
import { emailSignIn } from './emailSignIn';
import type { Stack } from './types';
import { webViewScreen } from './webViewScreen';

/** Creating an account on the way to something else. */
export const SignUpStack: Stack = {
  left: 'back',
  routes: {
    SignUp: {
      screen: () => import('@/screens/SignUp').then(({ SignUp }) => SignUp),
      title: 'app_screens:SignUpModal.title',
      left: 'closeStack',
      beforeLeaving: ({ fromScreen = '' }) => trackEvent('login_dismissed', { screen: fromScreen }),
      animation: 'none',
    },
    ...emailSignIn,
    WebViewScreen: webViewScreen,
  },
};
