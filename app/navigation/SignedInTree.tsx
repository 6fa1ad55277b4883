import { useEffect } from 'react';
import { setOnboardingGoal, updatedOnboardingProductChoice } from '@/core/app/slice';
import { useAppDispatch } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { go } from './go';
import { initialNavigation, resetInitialNavigation } from './initialNavigation';
import { signedInTree } from './routes/signedInTree';
import { StackNavigator } from './StackNavigator';
import { useOrderFeedbackPrompt } from './useOrderFeedbackPrompt';

const SCREENS_HAVE_SETTLED = 1000;

const initialActions: Record<string, () => void> = {
  'subscription-package': () =>
    go('SubscriptionPackageTypes', {
      screen: 'SubscriptionPackageTypes',
      params: { title: translate('app_screens:plan_selection') },
    }),
  'redeem-code': () => go('RedeemCode', { fromOnboarding: false }),
};

function useInitialAction(): void {
  useEffect(() => {
    const timer = setTimeout(
      () => initialActions[initialNavigation().initialAction]?.(),
      SCREENS_HAVE_SETTLED,
    );
    return () => {
      clearTimeout(timer);
      // Where one member was to start is no matter of the next.
      resetInitialNavigation();
    };
  }, []);
}

/** What a member sees, and a person whom a link lets in. */
export function SignedInTree() {
  const dispatch = useAppDispatch();
  useInitialAction();
  useOrderFeedbackPrompt();
  useEffect(() => {
    dispatch(setOnboardingGoal(undefined));
    dispatch(updatedOnboardingProductChoice(undefined));
  }, [dispatch]);
  return <StackNavigator stack={signedInTree} />;
}
