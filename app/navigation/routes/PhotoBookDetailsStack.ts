import { trackEvent } from '@/core/analytics/tracker';
import type { Stack } from './types';

/** One photo book and the steps of making it. */
export const PhotoBookDetailsStack: Stack = {
  left: 'back',
  gestures: false,
  routes: {
    'photoBook-details-home': {
      screen: () => import('@/screens/PhotoBookDetails').then((it) => it.PhotoBookDetailsScreen),
      left: 'leaveBook',
      right: 'copyBook',
      titleView: 'uploadedBytes',
      beforeLeaving: ({ photoBookId }) => trackEvent('photo_book_dismissed', { photoBookId }),
    },
    'photoBook-details-editSpread': {
      screen: () => import('@/screens/PhotoBookEditSpread').then((it) => it.PhotoBookEditSpreadScreen),
      title: ({ isCover }) =>
        isCover ? 'app_photobooks:edit_cover_label' : 'app_photobooks:edit_spread_label',
      left: 'close',
      right: 'deleteSpread',
      headerEdge: 'none',
      beforeLeaving: ({ photoBookId, pageId }) =>
        trackEvent('edit_spread_dismissed', { photoBookId, pageId }),
    },
    'photoBook-details-editContents': {
      screen: () => import('@/screens/PhotoBookEditContents').then((it) => it.PhotoBookEditContentsScreen),
      title: 'app_photobooks:edit_text_label',
      right: 'done',
      headerBackground: 'background-tertiary',
    },
    'photoBook-details-order': {
      screen: () => import('@/screens/PhotoBookOrder').then((it) => it.PhotoBookOrderScreen),
      title: 'app_photobooks:photo_book_order_label',
      right: 'showPages',
      headerEdge: 'none',
    },
    'photoBook-details-checkout': {
      screen: () => import('@/screens/PhotoBookCheckout').then((it) => it.PhotoBookCheckoutScreen),
      title: 'app_photobooks:photo_book_checkout_label',
      headerEdge: 'none',
    },
    'photoBook-details-checkoutResult': {
      screen: () =>
        import('@/screens/PhotoBookCheckoutResult').then((it) => it.PhotoBookCheckoutResultScreen),
      left: 'none',
      headerEdge: 'none',
    },
  },
};
