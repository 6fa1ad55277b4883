import { PhotoBookDetailsStack } from './PhotoBookDetailsStack';
import type { Stack } from './types';

/** A photo book, and what opens over it. */
export const PhotoBookModalStack: Stack = {
  modal: true,
  gestures: false,
  routes: {
    'photoBook-details': { stack: PhotoBookDetailsStack },
    'photoBook-addSpread': { handle: 'add-spread', look: 'sheet', gestures: 'ios' },
    'photoBook-orderFeedback': {
      screen: () => import('@/screens/PhotoBookOrderFeedback').then((it) => it.PhotoBookOrderFeedback),
      header: 'none',
      look: 'sheet',
    },
    'photoBook-deleteSpread': { header: 'none', look: 'transparent' },
  },
};
