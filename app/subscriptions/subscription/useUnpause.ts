import { useContext } from 'react';
import { trackEvent } from '@/core/analytics/tracker';
import { AppContext } from '@/core/appContext/AppContext';
import { formatDate } from '@/core/dates/dateTexts';
import { formatPrice2 } from '@/core/prices/priceTexts';
import { store } from '@/core/store';
import { useAppDispatch } from '@/core/store/hooks';
import { tellFailure } from '@/core/tellFailure';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { dialogs } from '@/platform/dialogs';
import { productSelector } from '@/shop/shop/selectors';
import { variantGroups } from '@/shop/shop/skuGroups';
import { resumeMembership, StillPausedError } from './changes';
import { isReturnFree } from './chargeDates';
import { subscriptionPackageSelector, subscriptionSelector } from './slice';

interface UnpauseOptions {
  screen: string;
  /** What analytics are told when the call fails, and when the membership rests all the same. */
  failed: string;
  stillPaused: string;
  /** The member has been told how it went. */
  onEnd?: (isActive: boolean) => void;
}

/** What a month of the member's plan costs: whoever comes back pays by the month. */
function priceOfMonth(): string {
  const state = store.getState();
  const packageId = subscriptionPackageSelector(state) ?? '';
  const [monthly = ''] = variantGroups.find((skus) => skus.includes(packageId)) ?? [];
  const plan = productSelector(state, monthly);
  return plan ? formatPrice2(plan.price, plan.currency) : translate('app_alerts:Subscription.Unpause.price');
}

/** The member pays on today's day of the month from now on: that is worth a question. */
export function confirmUnpause(onConfirm: () => void, onCancel?: () => void): void {
  const membership = subscriptionSelector(store.getState());
  // Right after a pause its record may not have arrived: without one, nothing is promised.
  const isFree = membership.pausedAt && isReturnFree(membership);
  const date = formatDate(new Date(), 'Do');
  dialogs.alert(
    translate('app_alerts:Subscription.Unpause.title'),
    isFree
      ? translate('app_alerts:Subscription.Unpause.free')
      : translate('app_alerts:Subscription.Unpause.message', { date, price: priceOfMonth() }),
    [
      { text: translate('app_alerts:Common.cancel.button'), style: 'cancel', onPress: onCancel },
      {
        text: translate('app_alerts:Subscription.Unpause.confirm.button'),
        // It may have been open for long.
        onPress: isFree ? () => confirmReturn(onConfirm) : onConfirm,
      },
    ],
  );
}

/** Takes a cancellation back. Only who pays for that is asked. */
export function confirmReturn(onConfirm: () => void): void {
  if (isReturnFree(subscriptionSelector(store.getState()))) onConfirm();
  else confirmUnpause(onConfirm);
}

/** Lets a paused or cancelled membership go on, and tells the member. */
export function useUnpause({ screen, failed, stillPaused, onEnd }: UnpauseOptions) {
  const dispatch = useAppDispatch();
  const { setDisplayModal } = useContext(AppContext);
  const [isUnpausing, run] = useSingleRun();

  const unpause = () =>
    run(async () => {
      try {
        await dispatch(resumeMembership());
      } catch (error) {
        const problem = error instanceof StillPausedError ? stillPaused : failed;
        trackEvent('user_error', { screen, error_message: problem, message: (error as Error).message });
        tellFailure(error);
        onEnd?.(false);
        return;
      }
      setDisplayModal({ modal: 'subscription-unpaused' });
      onEnd?.(true);
    });
  return { isUnpausing, unpause };
}
