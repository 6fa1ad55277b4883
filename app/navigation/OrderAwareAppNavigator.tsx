import { useContext, useEffect, useMemo, useState } from 'react';
import { useSession } from '@/account/session/session';
import { userIdSelector } from '@/account/user/slice';
import {
  selectLinkToOpen,
  setLinkToOpen,
  setOnboardingGoal,
  updatedOnboardingProductChoice,
} from '@/core/app/slice';
import { AppContext } from '@/core/appContext/AppContext';
import { useReturn } from '@/core/appContext/useReturn';
import { store } from '@/core/store';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { OrderContext, type OrderInWork } from '@/pictureOrders/OrderContext';
import { getActualSubscriptionStatus } from '@/subscriptions/subscription/operations';
import { loadDrafts } from './drafts/operations';
import { go } from './go';
import { initialNavigation, resetInitialNavigation } from './initialNavigation';
import { openLink } from './links/handleDeepLink';
import { getNotificationsForUser } from './notifications/operations';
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
  'redeem-code': () => go('RedeemCode'),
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

/** Leads to what a link named that was followed before the person was in. */
function useLinkToOpen(): void {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(userIdSelector);
  const isConfirmed = useSession().loadedUid === userId;
  useEffect(() => {
    const link = selectLinkToOpen(store.getState());
    if (!link) return;
    // At once: later it would take the person away from what they have pressed since.
    const timer = setTimeout(openLink, 0, link);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => {
    if (isConfirmed) dispatch(setLinkToOpen(undefined));
  }, [isConfirmed, dispatch]);
}

/** What was asked of one person is not asked of the next. */
function useOwnSheets(): void {
  const { setDisplayModal, setDisplayRedeemCodeBanner } = useContext(AppContext);
  useEffect(
    () => () => {
      setDisplayModal({ modal: 'none' });
      setDisplayRedeemCodeBanner(false);
    },
    [setDisplayModal, setDisplayRedeemCodeBanner],
  );
}

function useLiveNotifications(): void {
  const userId = useAppSelector(userIdSelector);
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (userId) return dispatch(getNotificationsForUser());
  }, [userId, dispatch]);
}

/** What a member sees, and a person whom a link lets in. */
export function OrderAwareAppNavigator() {
  const dispatch = useAppDispatch();
  const [order, setOrder] = useState<OrderInWork | undefined>({});
  const orderInWork = useMemo(() => ({ order, setOrder }), [order]);
  useInitialAction();
  useLinkToOpen();
  useOwnSheets();
  useLiveNotifications();
  useReturn(() => {
    // Of all drafts that changed meanwhile, only the last one is announced.
    dispatch(loadDrafts());
    dispatch(getActualSubscriptionStatus());
  });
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
