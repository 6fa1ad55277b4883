import { getUserId } from '@/core/backend/memberId';
import { path } from '@/core/backend/path';
import { read } from '@/core/backend/request';
import { SUBSCRIPTIONS_API_V2_PATH } from '@/core/backend/services';
import type { AppThunk } from '@/core/store/types';
import type { Subscription } from '../subscription/types';
import { setSubscriptions } from './slice';

/** Loads every subscription of the member. What is known stays when that fails. */
export const getSubscriptions = (): AppThunk<Promise<void>> => async (dispatch) => {
  const url = `${SUBSCRIPTIONS_API_V2_PATH()}${path`/user/${getUserId()}`}`;
  try {
    const { data } = await read<Subscription[] | null>(url);
    dispatch(setSubscriptions(data));
  } catch (error) {
    console.error('The subscriptions cannot be loaded', error);
  }
};
