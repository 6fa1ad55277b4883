import type { Stack } from './types';

export const OrderFeedbackStack: Stack = {
  routes: { OrderFeedback: { header: 'none', gestures: true } },
};
