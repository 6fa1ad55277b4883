import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getUserAddresses } from './operations';
import { addressesSelector } from './slice';

/** The member's addresses, loaded anew when the screen opens. Those known before stay until then. */
export function useAddressBook(whenEmpty?: () => void) {
  const dispatch = useAppDispatch();
  const addresses = useAppSelector(addressesSelector);
  const [phase, setPhase] = useState<'loading' | 'loaded' | 'failed'>('loading');

  const load = async () => {
    setPhase('loading');
    const loaded = await dispatch(getUserAddresses());
    setPhase(loaded ? 'loaded' : 'failed');
    if (loaded?.length === 0) whenEmpty?.();
  };
  const open = useEffectEvent(load);
  useEffect(() => {
    open();
  }, []);
  return { addresses, phase, load };
}
