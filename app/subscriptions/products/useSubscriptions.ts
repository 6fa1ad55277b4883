import { useEffect, useEffectEvent, useState } from 'react';
import { userCountryCodeSelector } from '@/account/user/slice';
import { useReturn } from '@/core/appContext/useReturn';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { FormattedProducts } from '@/shop/shop/types';
import { getSubscriptions } from './operations';
import { subscriptionsSelector } from './slice';

interface Subscriptions {
  /** What can be subscribed to; undefined until it is first known. */
  subscriptions?: FormattedProducts;
  hasFailed: boolean;
  load: () => Promise<void>;
}

/** For a screen that sells memberships: what is known is shown at once, and loaded again as the screen opens. */
export function useSubscriptions(): Subscriptions {
  const dispatch = useAppDispatch();
  const subscriptions = useAppSelector(subscriptionsSelector);
  const country = useAppSelector(userCountryCodeSelector);
  const [hasFailed, setFailed] = useState(false);
  const load = async () => {
    setFailed(false);
    await dispatch(getSubscriptions()).catch(() => setFailed(true));
  };
  const open = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each country has its own prices
  useEffect(() => void open(), [country]);
  useReturn(load);
  return { subscriptions, hasFailed, load };
}
