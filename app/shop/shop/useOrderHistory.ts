import { useLoading } from '@/core/appContext/useLoading';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getOrders } from './orders';
import { orderHistorySelector } from './selectors';

/** What the member has bought. The orders known before stay until they are loaded anew. */
export function useOrderHistory() {
  const dispatch = useAppDispatch();
  const orders = useAppSelector(orderHistorySelector);
  return { orders, ...useLoading(() => dispatch(getOrders())) };
}
