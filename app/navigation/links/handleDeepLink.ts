import { allowWithoutSignIn } from '@/account/session/session';
import { sessionState } from '@/account/session/state';
import { isUserAnonymous } from '@/account/user/slice';
import { postCustomerIoLinkId } from '@/core/analytics/messaging';
import { trackEvent } from '@/core/analytics/tracker';
import { setLinkToOpen } from '@/core/app/slice';
import { withoutCredentials } from '@/core/backend/urls';
import { store } from '@/core/store';
import { selectPhotoBookById } from '@/photoBooks/photoBooks/selectors';
import { auth } from '@/platform/auth';
import { monitoring } from '@/platform/watchers';
import { go, isInApp } from '../go';
import { setInitialNavigation } from '../initialNavigation';
import { type DeepLinkValues, getScreenAndValueFromLink } from './getScreenAndValueFromLink';

const breadcrumb = (message: string, data?: object) =>
  monitoring.breadcrumb({ category: 'App', message, level: 'info', data });

/** What a link without an id opens, and where the signed-in tree starts because of it. */
const screens = {
  photoBooks: { route: 'PhotoBooksHome', start: 'PhotoBooksHome' },
  drafts: { route: 'Drafts', start: 'Drafts' },
  shop: { route: 'Home', start: 'Home' },
  home: { route: 'Home', start: 'Home' },
  cart: { route: 'Cart', start: 'Cart' },
  profile: { route: 'Profile', start: 'Profile' },
  orderHistory: { route: 'OrderHistory_Modal' },
  redeem: { route: 'RedeemCode' },
  manage_subscription: { route: 'ProfileSubscription_Modal' },
  mgm: { route: 'MemberGetMemberScreen_Modal' },
} as const;

/** A code goes with a guest's account, and friends would get nothing for it: the invitation waits for a lasting one. */
const needsAccount = (screen: string) => screen === 'mgm' && isUserAnonymous();

function openScreen(screen: string): void {
  if (!Object.hasOwn(screens, screen)) return;
  if (needsAccount(screen)) {
    go('SignUp_Modal', { fromScreen: 'Menu', onAccountSuccess: () => go('MemberGetMemberScreen_Modal') });
    return;
  }
  const { route, ...more } = screens[screen as keyof typeof screens];
  if ('start' in more) setInitialNavigation(more.start);
  go(route);
}

const openOrder = (orderId: string) => {
  setInitialNavigation('OrderHistory_Modal', `orderId:${orderId}`);
  go('OrderHistory_Modal', { orderId });
};

/** What a link with an id opens. */
const things: Record<string, (id: string) => void> = {
  photoBooks: (photoBookId) => {
    setInitialNavigation('PhotoBooksHome', `id:${photoBookId}`);
    go('PhotoBooks', { photoBookId });
    // Before the first screen nothing opens yet: it is tried again then.
    if (isInApp() && selectPhotoBookById(store.getState(), photoBookId)) {
      trackEvent('photo_book_selected', { photoBookId });
    }
  },
  shop: (productSku) => {
    setInitialNavigation('RootStackScreen', `sku:${productSku}`);
    go('ProductDetail', { productSku });
  },
  orderDetails: openOrder,
  orderHistory: openOrder,
};

/** A session that the service has not confirmed may still end at the sign-in screens. */
function isMemberIn(): boolean {
  const { withoutSignIn, loadedUid } = sessionState();
  return isInApp() && (withoutSignIn || (loadedUid !== undefined && loadedUid === auth.current()?.uid));
}

/** Moves to what a link names. */
export function openLink({ screen = '', id }: DeepLinkValues): void {
  if (!id) openScreen(screen);
  else if (Object.hasOwn(things, screen)) things[screen]?.(id);
}

function navigateWithLinkValues(values: DeepLinkValues): void {
  const { screen, id } = values;
  trackEvent('openDeepLink', values);
  breadcrumb('navigateWithLinkValues', values);
  if (!screen) {
    breadcrumb('navigateWithLinkValues - missing screen or value');
  } else {
    breadcrumb(`navigateWithLinkValues - navigating with screen${id ? ' and id' : ', no id'}`);
    // Who is not in yet is led there afterwards, also when the app was closed meanwhile.
    const isReached = isMemberIn() && (id || !needsAccount(screen));
    store.dispatch(setLinkToOpen(isReached ? undefined : { screen, id }));
    openLink(values);
  }
}

/** Queries carry payment secrets and tokens: they are never written down. */
const withoutQuery = (url: string) => url.split(/[?#]/)[0];

/** Every address that reaches the app from outside. Anybody can make one: what it does not know does nothing. */
export function handleDeepLink(address: string | null): void {
  if (!address) return;
  const url = withoutCredentials(address);
  const link = url.replace('skipOnboarding/', '');
  breadcrumb('handleDeepLink', { url: withoutQuery(url) });
  trackEvent('handleDeepLink', { linkUrl: withoutQuery(link) });

  const values = getScreenAndValueFromLink(link);
  breadcrumb('getScreenAndValueFromLink', values);
  const { domain, link_id } = values;
  if (domain && link_id) {
    trackEvent('post_customerIo_linkId', { linkId: link_id, domain });
    postCustomerIoLinkId(link_id, domain).catch(() => {});
  }
  navigateWithLinkValues(values);
  if (url.includes('skipOnboarding') && !auth.current()) allowWithoutSignIn();
}
