import { userCountryCodeSelector } from '@/account/user/slice';
import { useLoading } from '@/core/appContext/useLoading';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getSubscriptions } from './operations';
import { subscriptionsSelector } from './slice';

/** What can be subscribed to, at the prices of the member's country; undefined until it is first known. */
export function useSubscriptions() {
  const dispatch = useAppDispatch();
  const subscriptions = useAppSelector(subscriptionsSelector);
  const country = useAppSelector(userCountryCodeSelector);
  const { phase, load } = useLoading(() => dispatch(getSubscriptions()), country);
  return { subscriptions, hasFailed: phase === 'failed', load };
}
