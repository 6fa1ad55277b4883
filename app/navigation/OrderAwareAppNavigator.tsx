import { useEffect, useMemo, useState } from 'react';
import { userIdSelector } from '@/account/user/slice';
import { setOnboardingGoal, updatedOnboardingProductChoice } from '@/core/app/slice';
import { notificationsData } from '@/core/backend/cloudData';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { OrderContext, type OrderInWork } from '@/pictureOrders/OrderContext';
import { go } from './go';
import { initialNavigation, resetInitialNavigation } from './initialNavigation';
import { setNotifications } from './notifications/slice';
import type { AppNotification } from './notifications/types';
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
    const { initialAction } = initialNavigation();
    const timer = setTimeout(() => initialActions[initialAction]?.(), SCREENS_HAVE_SETTLED);
    return () => {
      clearTimeout(timer);
      // Where one member was to start is no matter of the next.
      resetInitialNavigation();
    };
  }, []);
}

function useLiveNotifications(): void {
  const userId = useAppSelector(userIdSelector);
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!userId) return;
    return notificationsData(({ docs }) => {
      dispatch(setNotifications(docs.map(({ id, data }) => ({ id, ...data }) as AppNotification)));
    });
  }, [userId, dispatch]);
}

/** What a member sees, and a person whom a link lets in. */
export function OrderAwareAppNavigator() {
  const dispatch = useAppDispatch();
  const [order, setOrder] = useState<OrderInWork | undefined>({});
  const orderInWork = useMemo(() => ({ order, setOrder }), [order]);
  useInitialAction();
  useLiveNotifications();
  useOrderFeedbackPrompt();
  useEffect(() => {
    dispatch(setOnboardingGoal(undefined));
    dispatch(updatedOnboardingProductChoice(undefined));
  }, [dispatch]);
  return (
    <OrderContext value={orderInWork}>
      <StackNavigator stack={signedInTree} />
    </OrderContext>
  );
}
