import { trackEvent } from '@/core/analytics/tracker';
import type { Stack } from './types';

/** One photo book and the steps of making it. */
export const PhotoBookDetailsStack: Stack = {
  left: 'back',
  gestures: false,
  routes: {
    'photoBook-details-home': {
      titleView: 'uploadedBytes',
      beforeLeaving: ({ photoBookId }) => trackEvent('photo_book_dismissed', { photoBookId }),
    },
    'photoBook-details-editSpread': {
      title: ({ isCover }) =>
        isCover ? 'app_photobooks:edit_cover_label' : 'app_photobooks:edit_spread_label',
      left: 'close',
      headerEdge: 'none',
      beforeLeaving: ({ photoBookId, pageId }) =>
        trackEvent('edit_spread_dismissed', { photoBookId, pageId }),
    },
    'photoBook-details-editContents': {
      title: 'app_photobooks:edit_text_label',
      beforeLeaving: ({ onBack }) => onBack?.(),
      headerBackground: 'background-tertiary',
    },
    'photoBook-details-order': { title: 'app_photobooks:photo_book_order_label', headerEdge: 'none' },
    'photoBook-details-checkout': { title: 'app_photobooks:photo_book_checkout_label', headerEdge: 'none' },
    'photoBook-details-checkoutResult': { left: 'none', headerEdge: 'none' },
  },
};
