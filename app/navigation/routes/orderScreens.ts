export const orderHistory = () => import('@/screens/OrderHistory').then(({ OrderHistory }) => OrderHistory);
export const orderStatus = () => import('@/screens/OrderStatus').then(({ OrderStatus }) => OrderStatus);
