import type { Stack } from './types';

export const OrderFeedbackStack: Stack = {
  routes: {
    OrderFeedback: {
      screen: () => import('@/screens/OrderFeedback').then(({ OrderFeedback }) => OrderFeedback),
      header: 'none',
      gestures: true,
    },
  },
};
