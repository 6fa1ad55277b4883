import { type Stack, titleParam } from './types';

export const OrderHistoryStack: Stack = {
  routes: {
    OrderHistory: { title: 'app_screens:OrderHistory.title', left: 'close' },
    OrderStatus: { title: titleParam(), left: 'back' },
  },
};
