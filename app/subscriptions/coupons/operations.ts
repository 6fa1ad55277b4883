import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { getUserId } from '@/core/backend/memberId';
import type { AppThunk } from '@/core/store/types';
import { setCouponCode } from './slice';

/** Loads the code with which the member invites friends. */
export const getPersonalCouponCode = (): AppThunk<Promise<void>> => async (dispatch) => {
  const userId = getUserId();
  const coupon = await fotellaAPIRequest.getPersonalCouponCode();
  if (getUserId() === userId) dispatch(setCouponCode(coupon));
};
