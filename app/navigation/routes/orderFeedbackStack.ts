import type { Stack } from './types';

export const orderFeedbackStack: Stack = {
  routes: { OrderFeedback: { header: 'none', gestures: true } },
};
