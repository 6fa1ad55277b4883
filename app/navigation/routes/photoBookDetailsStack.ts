import { trackEvent } from '@/core/analytics/tracker';
import type { Stack } from './types';

/** One photo book and the steps of making it. */
export const photoBookDetailsStack: Stack = {
  left: 'back',
  gestures: false,
  flat: true,
  routes: {
    'photoBook-details-home': {
      beforeLeaving: ({ photoBookId }) => trackEvent('photo_book_dismissed', { photoBookId }),
    },
    'photoBook-details-editSpread': {
      title: ({ isCover }) =>
        isCover ? 'app_photobooks:edit_cover_label' : 'app_photobooks:edit_spread_label',
      left: 'close',
      beforeLeaving: ({ photoBookId, pageId }) =>
        trackEvent('edit_spread_dismissed', { photoBookId, pageId }),
    },
    'photoBook-details-editContents': {
      title: 'app_photobooks:edit_text_label',
      beforeLeaving: ({ onBack }) => onBack?.(),
      headerBackground: 'background-tertiary',
    },
    'photoBook-details-order': { title: 'app_photobooks:photo_book_order_label' },
    'photoBook-details-checkout': { title: 'app_photobooks:photo_book_checkout_label' },
    'photoBook-details-checkoutResult': { left: 'none' },
  },
};
