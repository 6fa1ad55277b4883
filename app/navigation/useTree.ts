import { useState } from 'react';
import { useSession } from '@/account/session/session';
import { userIdSelector } from '@/account/user/slice';
import {
  type OnboardingProductChoice,
  selectCompletedOnboarding,
  selectOnboardingProductChoice,
  selectShownIOSNotificationsScreen,
} from '@/core/app/slice';
import { useAppSelector } from '@/core/store/hooks';
import { auth } from '@/platform/auth';
import { setInitialNavigation } from './initialNavigation';

export type Tree = 'signedIn' | 'signIn';

const MINUTE = 60_000;

function wasCreatedThisMinute(): boolean {
  const createdAt = Date.parse(auth.current()?.createdAt ?? '') || Date.now();
  return Math.floor(createdAt / MINUTE) === Math.floor(Date.now() / MINUTE);
}

/** A new account stays with the sign-in screens until they are through with it. */
const navigateToApp = (isThrough: boolean): Tree =>
  isThrough || !wasCreatedThisMinute() ? 'signedIn' : 'signIn';

const starts: Record<OnboardingProductChoice, [route: string, action: string]> = {
  'photo-book': ['PhotoBooksHome', 'photobook'],
  subscription: ['Home', 'subscription-package'],
  'redeem-code': ['Home', 'redeem-code'],
};

/**
 * The tree that the person sees; undefined while it is not certain whether somebody is signed in. A choice stands
 * until one of its reasons changes: time alone takes nobody out of the sign-in screens.
 */
export function useTree(): Tree | undefined {
  const { phase, withoutSignIn } = useSession();
  const userId = useAppSelector(userIdSelector);
  const hasCompletedOnboarding = useAppSelector(selectCompletedOnboarding);
  const productChoice = useAppSelector(selectOnboardingProductChoice);
  const hasSeenNotifications = useAppSelector(selectShownIOSNotificationsScreen);
  const [chosen, setChosen] = useState<{ reasons: unknown[]; userLoggedIn?: boolean; tree?: Tree }>({
    reasons: [],
  });

  const isKnown = userId !== '' || phase === 'nobody';
  const userLoggedIn = isKnown ? userId !== '' || withoutSignIn : chosen.userLoggedIn;
  const reasons = [userLoggedIn, hasCompletedOnboarding, productChoice, hasSeenNotifications];
  if (userLoggedIn === undefined || reasons.every((reason, index) => reason === chosen.reasons[index])) {
    return chosen.tree;
  }
  const tree = userLoggedIn ? navigateToApp(hasCompletedOnboarding || withoutSignIn) : 'signIn';
  if (tree === 'signedIn' && hasCompletedOnboarding && productChoice) {
    setInitialNavigation(...starts[productChoice]);
  }
  setChosen({ reasons, userLoggedIn, tree });
  return tree;
}
