import { fotellaAPIRequest } from '@/core/backend/catalogue';
import type { AppThunk } from '@/core/store/types';
import { readerOf } from '@/shop/shop/operations';
import { setSubscriptions, subscriptionsSelector } from './slice';

/** Loads the packages of every membership, in the language of the app's texts and at the prices of the member's country. */
export const getSubscriptions = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { language, country } = await readerOf(getState);
  const subscriptions = await fotellaAPIRequest.getFormattedProducts('subscription', language, country);
  // Another member, or the record of this one, may have arrived meanwhile.
  if ((await readerOf(getState)).country !== country) return dispatch(getSubscriptions());
  const isKnown = JSON.stringify(subscriptions) === JSON.stringify(subscriptionsSelector(getState()));
  if (!isKnown) dispatch(setSubscriptions(subscriptions, country));
};
