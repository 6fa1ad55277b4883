import { useEffect, useEffectEvent, useState } from 'react';
import { useReturn } from '@/core/appContext/useReturn';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getOrders } from './orders';
import { orderHistorySelector } from './selectors';

/** What the member has bought, loaded anew when the screen opens. The orders known before stay until then. */
export function useOrderHistory() {
  const dispatch = useAppDispatch();
  const orders = useAppSelector(orderHistorySelector);
  const [phase, setPhase] = useState<'loading' | 'loaded' | 'failed'>('loading');

  const load = async () => {
    setPhase('loading');
    try {
      await dispatch(getOrders());
      setPhase('loaded');
    } catch {
      setPhase('failed');
    }
  };
  const open = useEffectEvent(load);
  useEffect(() => {
    open();
  }, []);
  useReturn(load);
  return { orders, phase, load };
}
