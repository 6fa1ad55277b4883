import { signOut } from '@/account/session/session';
import { trackEvent } from '@/core/analytics/tracker';
import { askSupport } from '@/core/device/supportEmail';
import { translate } from '@/core/texts/translate';
import { appLinks } from '@/platform/appLinks';
import type { QuickAction } from '@/platform/appLinks/types';
import { monitoring } from '@/platform/watchers';
import { atLaunch } from './atLaunch';

const actions: Record<string, () => Promise<void>> = {
  sign_out: signOut,
  contact_support: askSupport,
};

function handleQuickAction(action: QuickAction | null): void {
  if (!action) return;
  trackEvent('quick_action_selected', { shortcut: action.type });
  actions[action.type]?.().catch(monitoring.capture);
}

const runLaunchAction = atLaunch(async () => handleQuickAction(await appLinks.initialQuickAction()));

const icon = 'plainHeart';

/** What a long press on the app's icon offers a member. */
export function offerQuickActions(isSignedIn: boolean): () => void {
  appLinks.setQuickActions(
    isSignedIn
      ? [
          {
            type: 'sign_out',
            title: translate('app_menu:QuickAction.SignOut.title'),
            subtitle: translate('app_menu:QuickAction.SignOut.subtitle'),
            icon,
          },
          {
            type: 'contact_support',
            title: translate('app_menu:QuickAction.ContactCS.title'),
            subtitle: translate('app_menu:QuickAction.ContactCS.subtitle'),
            icon,
          },
        ]
      : [],
  );
  if (isSignedIn) runLaunchAction();
  return appLinks.onQuickAction(handleQuickAction);
}
