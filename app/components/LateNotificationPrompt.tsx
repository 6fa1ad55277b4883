import { useState } from 'react';
import { trackEvent } from '@/core/analytics/tracker';
import { translate } from '@/core/texts/translate';
import { Late } from './Late';
import { NotificationPromptAlert } from './NotificationPromptAlert';

/** In milliseconds: nobody is asked anything before the good news has been read. */
const GOOD_NEWS = 3000;

/** Asks for push messages on a page that says that an order is on its way. */
export function LateNotificationPrompt() {
  const [asks, setAsks] = useState(true);
  const dismiss = () => {
    trackEvent('onboarding_notifications_dismissed');
    setAsks(false);
  };
  if (!asks) return null;
  return (
    <Late after={GOOD_NEWS}>
      <NotificationPromptAlert
        text={translate('app_onboarding_v2:notification_modal.prompt.description')}
        allowHandler={() => setAsks(false)}
        dismissHandler={dismiss}
        positionStyle={{ paddingBottom: 150 }}
      />
    </Late>
  );
}
