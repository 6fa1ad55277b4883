import { isUserAnonymous } from '@/account/user/slice';
import { trackEvent } from '@/core/analytics/tracker';
import { store } from '@/core/store';
import { translate } from '@/core/texts/translate';
import { go } from '@/navigation/go';
import { ClassicYearlyPackageId } from '@/shop/shop/skuGroups';
import { subscriptionSelector } from '@/subscriptions/subscription/slice';

interface Entry {
  /** Who has none is asked to create one. */
  needsAccount?: true;
  open: () => void;
}

const entries = {
  profile: { needsAccount: true, open: () => go('UserProfile') },
  orderHistory: {
    needsAccount: true,
    open: () => go('OrderHistory', { title: translate('app_screens:OrderHistory.title') }),
  },
  subscription: { needsAccount: true, open: () => go('ProfileSubscription') },
  addresses: {
    needsAccount: true,
    open: () => go('ProfileAddresses', { title: translate('app_screens:ProfileAddresses_title') }),
  },
  inbox: { needsAccount: true, open: () => go('Inbox') },
  mgm: { needsAccount: true, open: () => go('MemberGetMemberScreen_Modal') },
  helpDesk: { open: () => go('CustomerService') },
  general_settings: { open: () => go('GeneralSettings') },
  security: { open: () => go('SecurityMenu') },
  notifications: { open: () => go('NotificationsMenu') },
  settings: { open: () => go('Settings', { title: translate('app_screens:Settings_title') }) },
} satisfies Record<string, Entry>;

export type EntryKey = keyof typeof entries;

export function openEntry(key: EntryKey): void {
  const { needsAccount, open }: Entry = entries[key];
  if (needsAccount && isUserAnonymous() !== false) {
    go('SignUp_Modal', { fromScreen: 'Menu' });
    return;
  }
  const { packageId, scenario } = subscriptionSelector(store.getState());
  // Whose membership has not been read yet may have one: its own page waits for it.
  if (key === 'subscription' && !packageId && scenario !== undefined) {
    go('ProductDetail_Modal', { productSku: ClassicYearlyPackageId });
    return;
  }
  trackEvent(`menu_${key}_selected`);
  open();
}
