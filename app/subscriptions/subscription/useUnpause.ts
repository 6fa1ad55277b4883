import { useContext } from 'react';
import { trackEvent } from '@/core/analytics/tracker';
import { AppContext } from '@/core/appContext/AppContext';
import { formatDate } from '@/core/dates/dateTexts';
import { showGeneralError } from '@/core/generalError';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { dialogs } from '@/platform/dialogs';
import { unpauseUserSubscription } from './operations';

interface Reports {
  screen: string;
  /** What analytics are told when the call fails, and when the membership rests all the same. */
  failed: string;
  stillPaused: string;
}

/** The member pays on today's day of the month from now on: that is worth a question. */
export function confirmUnpause(onConfirm: () => void, onCancel?: () => void): void {
  const date = formatDate(new Date(), 'Do');
  dialogs.alert(
    translate('app_alerts:Subscription.Unpause.title'),
    translate('app_alerts:Subscription.Unpause.message', { date }),
    [
      { text: translate('app_alerts:Common.cancel.button'), style: 'cancel', onPress: onCancel },
      { text: translate('app_alerts:Subscription.Unpause.confirm.button'), onPress: onConfirm },
    ],
  );
}

/** Lets a paused or cancelled membership go on, and tells the member. Resolves with whether it does. */
export function useUnpause({ screen, failed, stillPaused }: Reports) {
  const { setDisplayModal } = useContext(AppContext);
  const [isUnpausing, run] = useSingleRun();

  async function unpause(): Promise<boolean> {
    let isActive = false;
    await run(async () => {
      const problem = await unpauseUserSubscription().then(
        (subscription) => (subscription.pausedAt ? { error_message: stillPaused } : undefined),
        ({ message }: Error) => ({ error_message: failed, message }),
      );
      if (problem) {
        trackEvent('user_error', { screen, ...problem });
        showGeneralError();
        return;
      }
      isActive = true;
      setDisplayModal({ modal: 'subscription-unpaused' });
    });
    return isActive;
  }
  return { isUnpausing, unpause };
}
