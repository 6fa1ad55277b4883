import { orderHistory, orderStatus } from './orderScreens';
import { type Stack, titleParam } from './types';

export const OrderHistoryStack: Stack = {
  routes: {
    OrderHistory: { screen: orderHistory, title: 'app_screens:OrderHistory.title', left: 'close' },
    OrderStatus: { screen: orderStatus, title: titleParam(), left: 'back' },
  },
};
