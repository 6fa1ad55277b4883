import { PhotoBookDetailsStack } from './PhotoBookDetailsStack';
import type { Stack } from './types';

/** A photo book, and what opens over it. */
export const PhotoBookModalStack: Stack = {
  modal: true,
  gestures: false,
  routes: {
    'photoBook-details': { stack: PhotoBookDetailsStack },
    'photoBook-addSpread': {
      screen: () => import('@/screens/PhotoBookAddSpread').then((it) => it.PhotoBookAddSpreadScreen),
      handle: 'add-spread',
      title: ({ context }) =>
        context === 'change_spread'
          ? 'app_photobooks:change_layout_title'
          : 'app_photobooks:add_spread_title',
      look: 'sheet',
      gestures: 'ios',
    },
    'photoBook-orderFeedback': {
      screen: () => import('@/screens/PhotoBookOrderFeedback').then((it) => it.PhotoBookOrderFeedback),
      header: 'none',
      look: 'sheet',
    },
    'photoBook-deleteSpread': {
      screen: () => import('@/screens/PhotoBookDeleteSpread').then((it) => it.PhotoBookDeleteSpreadScreen),
      header: 'none',
      look: 'transparent',
    },
  },
};
